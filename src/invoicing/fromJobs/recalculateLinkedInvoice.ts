import { getInvoiceTaxes } from '../../documents/invoicePdf/invoiceTaxes'
import { hasStaleLineVat, isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { positiveRate } from '../../engine/values'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import { storeRecalculation } from '../../jobs/storeRecalculation'
import {
  getInvoiceCurrency,
  isBesideJobs,
  isInvoiceCancelled,
  isPrincipalBill,
} from '../../records/invoices/invoiceFacts'
import { wasVatLiable } from '../../records/invoices/invoiceTaxes'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readJobs } from './billedJobs'
import { buildJobLine, findCurrency, findVatRate } from './buildInvoiceDraft'
import { findToldPrice, withVatStatus } from './chooseVatStatus'
import { takeNewRecipient } from './newRecipient'

/** A changed job changes its invoice. Gives why it does not, in the words of the user. */
export async function recalculateLinkedInvoice(id: string): Promise<string | undefined> {
  const invoice = await estimateRepo.getInvoice(id)
  // The bill to a principal is replaced together with his report, as the user is told when he saves it.
  if (!invoice || isInvoiceCancelled(invoice) || isPrincipalBill(invoice)) return undefined
  const context = await withStatusOf(invoice, getBillingContext())
  const { t } = context
  const refuse = (text: string) => text.replace('{number}', invoice.invoiceNumber || t.draftBadge)
  if (isSplitOrSubTypeInvoice(invoice)) return refuse(t.invoiceRecalcBlockedSplitSub)
  if (invoice.creditedByInvoiceId) return refuse(t.invoiceRecalcBlockedCredited)

  const fresh = await recalculate(invoice, context)
  if (!fresh) return refuse(t.invoiceRecalcBlockedRentalVatFlip)
  await storeRecalculation(invoice, fresh)
  return undefined
}

/**
 * What has a number, or whose customer was told a price before, charges VAT as the business did then. Any
 * other draft is taxed as things are now.
 */
async function withStatusOf(invoice: InvoiceRecord, context: BillingContext) {
  const { invoiceNumber, replacesInvoiceId, jobIds = [] } = invoice
  const isKept =
    invoiceNumber || replacesInvoiceId || (await findToldPrice(jobIds, async () => invoice))
  if (!isKept) return context
  const mwstPflichtig = wasVatLiable(invoice, context.userSettings)
  return withVatStatus(context, { mwstPflichtig })
}

/** Nothing where an amount with VAT that was fixed once no longer fits. */
async function recalculate(
  invoice: InvoiceRecord,
  context: BillingContext,
): Promise<Partial<InvoiceRecord> | undefined> {
  const { userSettings } = context
  const { region } = userSettings
  const { lines: stored = [], totals, customerSnapshot } = invoice
  const jobs = await readJobs(invoice.jobIds ?? [])
  const recipient = takeNewRecipient(invoice, jobs, context)
  // Else it stays taxed as its customer was billed.
  const isTaxedAnew = !invoice.invoiceNumber || recipient !== undefined
  const billed = isTaxedAnew
    ? { id: invoice.id, customerSnapshot: recipient?.customerSnapshot ?? customerSnapshot }
    : invoice
  const { chargesVat, vatExemptionType } = getInvoiceTaxes(billed, userSettings, undefined)
  const billedRate = invoice.invoiceNumber ? positiveRate(totals?.vatRate) : undefined
  const rate = billedRate ?? findVatRate(chargesVat ? jobs : [], context, invoice)
  const vatRate = chargesVat ? rate : 0
  if (hasStaleLineVat(stored, totals?.vatRate, chargesVat, vatRate)) return undefined
  const lines = stored.map((line) => refreshLine(line, jobs, rate, context))
  const isDraft = !invoice.invoiceNumber && jobs.length > 0
  const currency = isDraft ? findCurrency(jobs, context) : getInvoiceCurrency(invoice, region)
  return {
    ...recipient,
    lines,
    totals: { ...totals, ...sumUpLines(lines, { vatRate: rate, chargesVat, currency, region }) },
    currency,
    ...(vatExemptionType && { vatExemptionType }),
  }
}

function refreshLine(
  line: InvoiceLine,
  jobs: readonly EstimateRecord[],
  vatRate: number,
  context: BillingContext,
): InvoiceLine {
  const job = jobs.find(({ id }) => id === line.jobId)
  if (!job || isBesideJobs(line)) return line
  const { figures, vatOfReport, ...kept } = line
  const fresh = buildJobLine(job, vatRate, context)
  return {
    ...kept,
    ...fresh,
    vehicle: fresh.vehicle || line.vehicle,
    reportNumber: fresh.reportNumber || line.reportNumber,
  }
}
