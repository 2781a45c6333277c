import { computeInvoiceRowFigures } from '../../documents/invoice/rowFigures'
import { formatDate } from '../../engine/format'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { isVatExempt } from '../../engine/taxTreatment'
import { positiveRate, readNumber } from '../../engine/values'
import { billedAmounts } from '../../jobs/pricing/netOfJob'
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import { pickTaxFacts } from '../../jobs/pricing/vat'
import { customerDisplayName, resolveEstimateCustomer } from '../../records/contacts/customerNames'
import { resolveCurrencyForJobs } from '../../records/invoices/invoiceCurrency'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import { buildInvoiceTermsFields } from '../../records/invoices/invoiceTermsFields'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { getJobDay } from '../../records/jobs/jobDates'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import { parseDayValue } from '../../utils/days'
import { joinNameParts } from '../../utils/joinTexts'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'

const jobTime = (job: EstimateRecord) => parseDayValue(getJobDay(job))?.getTime() ?? 0

/** The newest first. */
export const sortByDay = (jobs: readonly EstimateRecord[]) =>
  jobs.toSorted((a, b) => jobTime(b) - jobTime(a))

export function buildJobLine(
  job: EstimateRecord,
  vatRate: number,
  context: BillingContext,
): InvoiceLine & { amount: number } {
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const figures = computeInvoiceRowFigures(job, context)
  return {
    jobId: job.id,
    date: formatDate(getJobDay(job) ?? new Date()),
    vehicle: joinNameParts(make, model),
    reportNumber: job.reportNumber ?? '',
    ...billedAmounts(job, vatRate, context),
    ...(Object.keys(figures).length > 0 && { figures }),
  }
}

export function findCurrency(jobs: readonly EstimateRecord[], context: BillingContext) {
  const { userSettings, t } = context
  const customer = findCustomer(jobs[0], context)
  const found = resolveCurrencyForJobs(jobs, customer, userSettings.region)
  if (!found.mixed) return found.currency
  const currencies = found.currencies.join(' / ')
  throw new Error(t.invoiceMixedCurrencyBlocked.replace('{waehrungen}', currencies))
}

/**
 * A job keeps the VAT rate that it was priced with: work of December is taxed by that of December. One
 * without is billed as before, or as the business does by now. A bill knows one rate alone.
 */
export function findVatRate(
  jobs: readonly EstimateRecord[],
  { userSettings, t }: BillingContext,
  replaced?: InvoiceRecord,
) {
  const usual =
    positiveRate(replaced?.totals?.vatRate) ??
    positiveRate(userSettings.vatRate) ??
    getDefaultVatRate(userSettings.region)
  const rateOf = ({ estimatePayload }: EstimateRecord) =>
    positiveRate(readNumber(estimatePayload?.mwstRateUsed)) ?? usual
  const rates = [...new Set(jobs.map(rateOf))]
  if (rates.length <= 1) return rates[0] ?? usual
  const written = rates.map((rate) => `${rate} %`).join(' / ')
  throw new Error(t.invoiceMixedVatBlocked.replace('{saetze}', written))
}

/**
 * Older jobs carry theirs as typed, and imported ones sometimes no more than a name. He is taxed as he
 * stands in the address book by now, and so he is on the report.
 */
export function findCustomer(
  job: EstimateRecord | undefined,
  { customers }: BillingContext,
): CustomerSnapshot | undefined {
  const { customerName: name, estimatePayload: payload } = job ?? {}
  const found: CustomerSnapshot | undefined =
    resolveEstimateCustomer(job, customers) ??
    payload?.privateCustomer ??
    (name ? { name } : undefined)
  const listed = payload?.customerId && customers.find(({ id }) => id === payload.customerId)
  return found && listed ? patchFields(found, pickTaxFacts(listed)) : found
}

/** What an invoice names of the customer that its job has, and what is agreed with him. */
export function describeRecipient(
  job: EstimateRecord | undefined,
  context: BillingContext,
  createdAtIso: string,
) {
  const customer = findCustomer(job, context)
  return {
    customerId: job?.estimatePayload?.customerId ?? null,
    customerName: customerDisplayName(customer),
    customerSnapshot: customer ?? null,
    kostenStellNr: customer?.kostenStellNr ?? '',
    ...buildInvoiceTermsFields({ customer, userSettings: context.userSettings, createdAtIso }),
  }
}

/** One line a job, the newest first. Throws what to tell the user when they can't share an invoice. */
export function buildInvoiceDraft(
  jobs: readonly EstimateRecord[],
  context: BillingContext,
  replaced?: InvoiceRecord,
): InvoiceRecord {
  const { userSettings } = context
  const sorted = sortByDay(jobs)
  const now = new Date().toISOString()
  const recipient = describeRecipient(sorted[0], context, now)
  const currency = findCurrency(sorted, context)
  const taxContext = buildTaxContext(userSettings, recipient.customerSnapshot)
  const chargesVat = taxContext.sellerIsMwstPflichtig && !isVatExempt(taxContext)
  // Without VAT, no rate sets two jobs apart.
  const vatRate = findVatRate(chargesVat ? sorted : [], context, replaced)
  const lines = sorted.map((job) => buildJobLine(job, vatRate, context))
  return {
    id: generateUUID(),
    invoiceNumber: '',
    invoiceStatus: 'Rechnung erstellt',
    ...recipient,
    jobIds: sorted.map(({ id }) => id),
    lines,
    totals: sumUpLines(lines, { vatRate, chargesVat, currency, region: userSettings.region }),
    currency,
    createdAt: now,
    updatedAt: now,
    ...(replaced && {
      replacesInvoiceId: replaced.id,
      replacesInvoiceNumber: replaced.invoiceNumber,
    }),
  }
}
