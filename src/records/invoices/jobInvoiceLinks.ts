import { type DocumentStatus, isOwnWorkReport } from '../../engine/documentTypes'
import { todayIso, toIsoDay } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { getJobDay, statusDatePatch } from '../jobs/jobDates'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { firstOtherNumberedInvoice, isCreditNote, isInvoiceCancelled } from './invoiceFacts'

/** Whether billing finishes the job: the insurer pays whatever stage it has reached. */
function isSettledByBilling(job: EstimateRecord, { invoiceSubType, splitPairInvoiceId }: Invoice) {
  if (invoiceSubType === 'sub_invoice') return false
  if (invoiceSubType || splitPairInvoiceId) return true
  return isOwnWorkReport(job.estimatePayload?.documentType)
}

type Invoice = Pick<InvoiceRecord, 'id' | 'invoiceSubType' | 'splitPairInvoiceId'>

/** A bill or a receipt finishes the work: from then on it has the repair date that is printed there. */
export function finishBilledJob(job: EstimateRecord): EstimateRecord {
  if (job.status === 'Erledigt') return job
  const payload = job.estimatePayload
  const today = todayIso()
  const dates = statusDatePatch(payload, 'Erledigt', today, toIsoDay(getJobDay(job)) ?? today)
  return {
    ...job,
    status: 'Erledigt',
    ...(payload && { estimatePayload: { ...payload, ...dates } }),
  }
}

export function markJobInvoiced(job: EstimateRecord, invoice: Invoice): EstimateRecord {
  const isToSettle = job.status !== 'Erledigt' && isSettledByBilling(job, invoice)
  const before = isToSettle && { statusBeforeInvoiced: job.status }
  const billed = { ...(isToSettle ? finishBilledJob(job) : job), ...before, invoiceId: invoice.id }
  // A new bill names the job as it is by now.
  return job.changedAfterInvoice ? { ...billed, changedAfterInvoice: false } : billed
}

/** Work that hadn't begun has no repair date again: beginning it sets the day. */
function reopenedJob(job: EstimateRecord, status: DocumentStatus): EstimateRecord {
  const { estimatePayload: payload } = job
  const isFromBilling = status !== 'In Arbeit' && payload?.repairDate === payload?.documentDate
  return {
    ...job,
    status,
    ...(payload &&
      isFromBilling && { estimatePayload: patchFields(payload, { repairDate: undefined }) }),
  }
}

export function clearJobInvoiceLink({
  invoiceId,
  statusBeforeInvoiced,
  ...job
}: EstimateRecord): EstimateRecord {
  const isStillSettled = statusBeforeInvoiced && job.status === 'Erledigt'
  return isStillSettled ? reopenedJob(job, statusBeforeInvoiced) : job
}

/** When an invoice goes, its job is linked to another invoice that bills it too. */
export function clearOrRepointJobInvoiceLink(
  job: EstimateRecord,
  invoiceId: string,
  invoices: readonly InvoiceRecord[],
): EstimateRecord {
  const others = invoices.filter(
    (invoice) =>
      invoice.jobIds?.includes(job.id) && !isInvoiceCancelled(invoice) && !isCreditNote(invoice),
  )
  const other = firstOtherNumberedInvoice(others, invoiceId)
  return other ? { ...job, invoiceId: other.id } : clearJobInvoiceLink(job)
}
