import { round2 } from '../../engine/money'
import { numberOrZero } from '../../engine/values'
import { sumCreditNotesForInvoice } from '../../records/invoices/creditNotes'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { computeBilledAmount } from './agreedShare'
import type { SubPricing } from './subAmountOfJob'

/** What the bill asks for a report that was changed after it, and what that gives by now. Nothing where both agree. */
export function findOutdatedAmount(
  job: EstimateRecord,
  { lines = [] }: InvoiceRecord,
  pricing: SubPricing,
) {
  const line = job.changedAfterInvoice && lines.find(({ jobId }) => jobId === job.id)
  if (!line) return undefined
  const billed = numberOrZero(line.amount)
  const { amount } = computeBilledAmount(job, pricing)
  return billed === amount ? undefined : { billed, amount }
}

type Stored = { jobs: readonly EstimateRecord[]; invoices: readonly InvoiceRecord[] }

/**
 * Whether credit notes have brought a bill to what its reports give by now. One for a part names no job, so
 * the whole bill is compared.
 */
export function isCreditedToReports(
  { id, lines = [], totals = {}, currency = 'CHF' }: InvoiceRecord,
  { jobs, invoices }: Stored,
  pricing: SubPricing,
) {
  const credited = sumCreditNotesForInvoice(id, invoices)
  if (credited === 0) return false
  const reported = lines.map((line) => {
    const job = jobs.find((one) => one.id === line.jobId)
    return job ? { ...line, amount: computeBilledAmount(job, pricing).amount } : line
  })
  const vatRate = numberOrZero(totals.vatRate)
  const { region } = pricing.userSettings
  const { gross } = sumUpLines(reported, { vatRate, chargesVat: vatRate > 0, currency, region })
  return round2(gross + credited) === round2(numberOrZero(totals.gross))
}
