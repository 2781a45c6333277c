/*
 * Gives the marks that a job shows on account of its subcontractor: one for the state of his
 * payment, one while a correction is still to be told. Both give undefined where they don't apply,
 * and both open the same report through openSubReport.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { JobMark, JobTask, MarkSource } from '../../jobs/jobMarks'
import { getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import { isSubCorrectionPending } from '../../records/subWork/subJobs'
import { isReportPaid } from '../../records/subWork/subState'
import { toIsoDay } from '../../utils/days'
import { joinSearchDetails } from '../../utils/joinTexts'
import { openSubReport } from './subReportTarget'

/** A subcontractor wrote the report, and this is what he gets for it. */
export const subReportMark: MarkSource<JobMark> = (job, t) => {
  if (!job.originatedBySub) return undefined
  const { subCompany = '', paidAt } = job.originatedBySub
  const { amount, open, currencyCode } = getVonSubDue(job, job.region)
  const isPaid = isReportPaid(job.originatedBySub)
  // A paid report shows the whole amount, an unpaid one only what is still open. At zero or below
  // the money is left empty, and trim takes off the space that would remain after the state.
  const shown = isPaid ? amount : open
  const money = shown > 0 ? formatMoney(shown, getCurrencyFormat(currencyCode)) : ''
  const payment = isPaid ? `${t.subPaidOn} ${toIsoDay(paidAt)}` : undefined
  return {
    text: `SUB ${isPaid ? t.subStateBezahlt : `${t.subStateOffen} ${money}`}`.trim(),
    title: joinSearchDetails([`${t.subOriginatedFrom}: ${subCompany}`, payment, money]),
    open: openSubReport,
  }
}

/** He still has the figures from before a change. */
export const correctionTask: MarkSource<JobTask> = (job, t) =>
  isSubCorrectionPending(job)
    ? {
        text: t.subCorrectionPendingBadge,
        tone: 'amber',
        title: t.subCorrectionPendingHint,
        open: openSubReport,
      }
    : undefined
