import type { SubAssignment } from '../../records/types/subAssignment'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** What can't be read fails here: a script would count it as not found, and never look again. */

/** Older jobs have their number among the entries alone. */
export async function findEstimateIdsByReportNumber(reportNumber: string) {
  const ids: string[] = []
  for await (const page of estimateRepo.iterateChunked()) {
    const found = page.filter((job) =>
      [job.reportNumber, job.estimatePayload?.reportNumber].includes(reportNumber),
    )
    ids.push(...found.map(({ id }) => id))
  }
  return ids
}

export const isCancelled = ({ workStatus }: SubAssignment) => workStatus === 'Storniert'

/** Of the jobs with this number, and of work orders that carry it. */
export async function findSubAssignmentsForReportNumber(
  reportNumber: string,
  excludeCancelled: boolean,
) {
  const jobIds = await findEstimateIdsByReportNumber(reportNumber)
  const rows = await db.sub_assignments.toArray()
  return rows.filter(
    (row) =>
      (jobIds.includes(row.estimateId ?? '') || row.workOrderNumber === reportNumber) &&
      !(excludeCancelled && isCancelled(row)),
  )
}
