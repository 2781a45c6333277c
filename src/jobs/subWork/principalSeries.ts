import { generateUniqueSubPrefix } from '../../records/subWork/subPrefix'
import { formatSubReportNumber } from '../../records/subWork/subReportNumber'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import { takeSharedNumber } from '../../storage/numbering/sharedNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** A job in the archive doesn't hold its number, but for one that was handed on: it can be taken back. */
export async function isNumberTaken(number: string) {
  const jobs = await estimateRepo.listJobsNumbered(number)
  return jobs.some(
    ({ isArchived, reportNumber, subJobOrigin }) =>
      reportNumber === number && (!isArchived || subJobOrigin?.forwardedTo),
  )
}

export const findPrincipal = (id: PartyId | undefined) =>
  readStoredAuftraggeber().find((row) => row.id !== undefined && row.id === id)

/** A series for a principal whom no other one shares. */
export function drawPrincipalPrefix(principalId: PartyId | undefined) {
  const others = readStoredAuftraggeber().filter((row) => row.id !== principalId && !row.archivedAt)
  return generateUniqueSubPrefix(others.map(({ actualRapportPrefix }) => actualRapportPrefix))
}

/**
 * The next number of the series that was agreed with a principal; without one it begins here. `count`
 * notes that the number is in use, once it is. Only while nobody else gets a number.
 */
export async function takeFromSeries(principalId: PartyId) {
  const counterOf = () => findPrincipal(principalId)?.subRapportCounter ?? 0
  const known = findPrincipal(principalId)?.actualRapportPrefix
  const prefix = known || drawPrincipalPrefix(principalId)
  async function findFree(from: number) {
    let next = from
    while (await isNumberTaken(formatSubReportNumber(prefix, next))) next += 1
    return next
  }
  const counter = await findFree(await takeSharedNumber(prefix, await findFree(counterOf() + 1)))
  return {
    number: formatSubReportNumber(prefix, counter),
    count(also: Partial<AuftraggeberRecord> = {}) {
      patchAuftraggeberRecord(readStoredAuftraggeber(), principalId, {
        ...also,
        subRapportCounter: Math.max(counterOf(), counter),
        ...(!known && { actualRapportPrefix: prefix }),
      })
    },
  }
}
