/*
 * Works out the lines and totals of a stored invoice anew from its jobs and stores them with an
 * entry for its history. recalculateLinkedInvoice first sorts out invoices that may not change,
 * recalculate then builds the new fields, and changeStoredInvoice writes them. A returned text
 * means that nothing was written; undefined stands for success, but also for an invoice that
 * doesn't exist.
 */
import { isInvoiceDelivered } from '../data/invoices/invoiceFacts'
import { buildTaxContext } from '../data/invoices/invoiceTaxes'
import type { EstimateRecord } from '../data/records/estimate'
import type { InvoiceLine, InvoiceRecord } from '../data/records/invoice'
import { estimateRepo } from '../data/repository/estimateRepo'
import { hasStaleLineVat, isSplitOrSubTypeInvoice } from '../engine/invoiceTotals'
import { getDefaultVatRate } from '../engine/regions/regions'
import { getVatExemptionType, isVatExempt } from '../engine/taxTreatment'
import { positiveRate } from '../engine/values'
import { changeStoredInvoice } from '../jobs/changeStoredInvoice'
import type { BillingContext } from '../jobs/pricing/priceStoredJob'
import type { HistoryLine } from '../jobs/writeChange'
import { readJobs } from './billedJobs'
import { buildJobLine, findCurrency, sumUpLines } from './buildInvoiceDraft'
import { getBillingContext } from './createInvoice'

/** What stands beside the jobs of an invoice keeps its amount. */
const MARKERS: readonly (string | undefined)[] = ['DEDUCTION', 'INSURANCE_COVER', 'RENTAL']

/** A changed job changes its invoice. Gives why it does not, in the words of the user. */
export async function recalculateLinkedInvoice(id: string): Promise<string | undefined> {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) return undefined
  const context = getBillingContext()
  const { t } = context
  // A draft has an empty number, so the message names it by the badge for drafts.
  const refuse = (text: string) => text.replace('{number}', invoice.invoiceNumber || t.draftBadge)
  if (isSplitOrSubTypeInvoice(invoice)) return refuse(t.invoiceRecalcBlockedSplitSub)
  if (invoice.creditedByInvoiceId) return refuse(t.invoiceRecalcBlockedCredited)

  const fresh = await recalculate(invoice, context)
  if (!fresh) return refuse(t.invoiceRecalcBlockedRentalVatFlip)
  const before = invoice.totals?.gross ?? 0
  // Differences up to 0.001 come from floating-point sums and don't count as a new amount. The
  // invoice is written even then, since texts on its lines may have changed.
  const amountsChanged = Math.abs(before - (fresh.totals?.gross ?? 0)) > 0.001
  const changes = { oldGross: before, newGross: fresh.totals?.gross, amountsChanged }
  await changeStoredInvoice(id, {
    right: 'always',
    // The old vatExemptionType is taken out first, because the fresh fields name one only where an
    // exemption applies. Otherwise it would stay on an invoice that has VAT again.
    change: ({ vatExemptionType, ...newest }) => ({
      ...newest,
      ...fresh,
      // The customer has other figures on paper.
      ...(isInvoiceDelivered(newest) && { changedAfterSend: true }),
    }),
    keep: () => ({ trigger: 'pre_recalc', metadata: changes }),
    event: (_, after) => describeChange(after, changes),
  })
  return undefined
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
  // The rate of the invoice comes first, so one at 7.7 keeps it when the settings say 8.1 by now.
  // The settings and then the region step in where positiveRate gives nothing.
  const rate =
    positiveRate(totals?.vatRate) ?? positiveRate(userSettings.vatRate) ?? getDefaultVatRate(region)
  const taxContext = buildTaxContext(userSettings, customerSnapshot)
  const chargesVat = taxContext.sellerIsMwstPflichtig && !isVatExempt(taxContext)
  // What is really charged now: 0 for an exempt sale, while rate keeps the nominal percentage for
  // the lines and the sum.
  const vatRate = chargesVat ? rate : 0
  // Marker lines keep their stored VAT below, so a misfit has to end the work before anything is
  // summed up.
  if (hasStaleLineVat(stored, totals?.vatRate, chargesVat, vatRate)) return undefined
  const lines = stored.map((line) => refreshLine(line, jobs, rate, context))
  // A draft with jobs follows their currency; a numbered invoice keeps its own, as does a draft
  // without jobs.
  const isDraft = !invoice.invoiceNumber && jobs.length > 0
  const currency = (isDraft ? findCurrency(jobs, context) : invoice.currency) ?? 'CHF'
  const vatExemptionType = getVatExemptionType(taxContext)
  // The stored totals come first, so that fields which the new sum doesn't name are kept.
  return {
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
  // A line also stays as it is when its job can't be found, so a deleted job doesn't take its
  // amount off the invoice.
  if (!job || MARKERS.includes(line.reportNumber)) return line
  // The old figures are left out, or they would remain beside new amounts whenever the fresh line
  // brings none.
  const { figures, ...kept } = line
  const fresh = buildJobLine(job, vatRate, context)
  // Fresh values win, except that an empty vehicle or report number falls back on the stored one.
  return {
    ...kept,
    ...fresh,
    vehicle: fresh.vehicle || line.vehicle,
    reportNumber: fresh.reportNumber || line.reportNumber,
  }
}

function describeChange(
  { id, invoiceNumber }: InvoiceRecord,
  { oldGross, newGross = 0, amountsChanged }: Changes,
): HistoryLine {
  // A change from 635 to 587.4 reads "RE-001 neuberechnet: 635.00 → 587.40". A missing new gross
  // counts as 0.
  return {
    eventCategory: 'document',
    eventName: 'invoice.recalculated',
    severity: 'audit',
    summary: amountsChanged
      ? `${invoiceNumber} neuberechnet: ${oldGross.toFixed(2)} → ${newGross.toFixed(2)}`
      : `${invoiceNumber} aktualisiert (Betrag unverändert)`,
    metadata: {
      invoiceId: id,
      invoiceNumber,
      oldAmount: oldGross,
      newAmount: newGross,
      amountsChanged,
    },
  }
}

type Changes = { oldGross: number; newGross: number | undefined; amountsChanged: boolean }
