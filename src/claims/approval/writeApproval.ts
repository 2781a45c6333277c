/*
 * Puts what a job stores about the customer's approval into one labelled line: name, date, place,
 * amount and version. The amount comes from the approved snapshot, in its own currency, and not
 * from the job as it stands now.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import type { TextTable } from '../../locales/types'
import type { ApprovalSnapshot } from '../../records/types/customerApproval'
import type { EstimateRecord } from '../../records/types/estimate'
import { joinSearchDetails } from '../../utils/joinTexts'

/**
 * A snapshot without a total is written as an amount of 0.
 */
export const writeApprovedAmount = ({ total = 0, currency }: ApprovalSnapshot) =>
  formatMoney(total, getCurrencyFormat(currency))

/** Who has approved what, on one line. */
export function writeApproval(job: EstimateRecord, t: TextTable) {
  const { customerApprovalSnapshot: approved, customerApprovalVersion: version } = job
  // Version 3 becomes "v3"; version 0 or none gives an empty text.
  const details = [
    job.customerApprovedBy || '—',
    formatDate(job.customerApprovedAt),
    job.customerApprovalPlace,
    approved && writeApprovedAmount(approved),
    version ? `v${version}` : '',
  ]
  return `${t.currentApprovalLabel}: ${joinSearchDetails(details)}`
}
