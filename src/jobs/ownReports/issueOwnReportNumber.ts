import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import type { Named } from '../../records/contacts/customerMatchNames'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { JobPayload } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import { holdReportNumbers } from '../../storage/numbering/nextReportNumber'
import { issueReportNumber } from '../issueReportNumber'
import { findPrincipal, takeFromSeries } from '../subWork/principalSeries'
import { settleOwnReport } from './ownReport'

type Store<Result> = (fields: JobPayload) => Promise<Result>

/** The customer has his report: the next one for this principal is paid by other terms. */
function noteUse({ pendingDelegations }: AuftraggeberRecord, { subJobOrigin }: JobPayload) {
  const id = subJobOrigin?.delegationId
  if (!id || !pendingDelegations) return {}
  const usedAt = new Date().toISOString()
  return {
    pendingDelegations: pendingDelegations.map((one) =>
      one.delegationId === id && !one.usedAt ? { ...one, usedAt } : one,
    ),
  }
}

const numberInSeries = <Result>(
  job: JobPayload,
  customer: Named | undefined,
  principalId: PartyId,
  store: Store<Result>,
) =>
  holdReportNumbers(async () => {
    const { number: reportNumber, count } = await takeFromSeries(principalId)
    // Another window may have used the delegation meanwhile, or brought new terms.
    const principal = findPrincipal(principalId) ?? {}
    const { subJobOrigin } = settleOwnReport({ ...job, reportNumber }, principal, customer)
    const result = await store({ reportNumber, subJobOrigin })
    count(noteUse(findPrincipal(principalId) ?? {}, { subJobOrigin }))
    return result
  })

/**
 * Settles a new report for a principal: its number in his series and its pay. `store` saves it and must
 * not wait for the user. One whose principal is gone is numbered as any other job.
 */
export function issueOwnReportNumber<Result>(
  job: JobPayload,
  customer: Named | undefined,
  store: Store<Result>,
): Promise<Result> {
  const { subJobOrigin } = job
  const { auftraggeberId } = subJobOrigin ?? {}
  if (auftraggeberId !== undefined && findPrincipal(auftraggeberId)) {
    return numberInSeries(job, customer, auftraggeberId, store)
  }
  return issueReportNumber(DOCUMENT_TYPES.SUB_WORK_REPORT, job.jobType, (reportNumber) =>
    store({
      reportNumber,
      subJobOrigin: { ...subJobOrigin, originalReportNumber: reportNumber },
    }),
  )
}
