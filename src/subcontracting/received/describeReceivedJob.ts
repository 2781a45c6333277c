import { numberOrZero } from '../../engine/values'
import { buildSubInvoiceDraft } from '../../invoicing/principals/buildSubInvoiceDraft'
import { findOutdatedAmount, isCreditedToReports } from '../../jobs/pricing/outdatedBill'
import { computeJobFigures } from '../../jobs/pricing/receivedJobFigures'
import {
  computeSubAmountFromTerms,
  computeSubCalcInput,
  type SubPricing,
} from '../../jobs/pricing/subAmountOfJob'
import {
  findAuftraggeberOfOrigin,
  resolveAuftraggeberEmail,
} from '../../records/contacts/emailRecipients'
import { isRapportModified } from '../../records/jobFiles/payloadHash'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'

/** What is asked for this car: it may have changed since, and stand on the bill among others. */
function findBill({ id, invoiceId }: EstimateRecord, invoices: readonly InvoiceRecord[] = []) {
  const invoice = invoices.find((one) => one.id === invoiceId)
  const line = invoice?.lines?.find(({ jobId }) => jobId === id)
  return invoice && { invoice, amount: numberOrZero(line?.amount) }
}

/** All that is between this business and the principal of a job. Nothing where it has none. */
export function describeReceivedJob(
  job: EstimateRecord,
  invoices: readonly InvoiceRecord[] | undefined,
  pricing: SubPricing,
  jobs: readonly EstimateRecord[] = [],
) {
  const { subJobOrigin: origin } = job
  if (!origin) return undefined
  const { paymentModel, parkPaymentModel } = origin.assignmentTerms ?? {}
  const isOwnReport = origin.subOriginKind === 'sub_originated'
  // Before anything goes out, the user sees what his principal will see.
  const { totals, currency, lines } = buildSubInvoiceDraft([job], pricing)
  const amount = numberOrZero(lines?.[0]?.amount)
  const isBilled = Boolean(job.invoiceId)
  /** Missing too while the invoice is on its way from another device. */
  const bill = findBill(job, invoices)
  const { recomputed: isByModel } = computeSubAmountFromTerms(job, pricing)
  const hasOwnAmount = origin.ownTerms === 'amount' && !isByModel
  return {
    job,
    origin,
    isOwnReport,
    principal: findAuftraggeberOfOrigin(origin, pricing.principals),
    principalEmail: resolveAuftraggeberEmail(origin, pricing.principals),
    figures: computeJobFigures(job, pricing),
    input: computeSubCalcInput(job, pricing),
    model: pickPaymentModel(job, paymentModel, parkPaymentModel),
    /** Else the amount was agreed on apart from it. */
    isByModel,
    currency,
    amount,
    totals,
    isBilled,
    bill,
    /** The report was changed after it, and gives another amount by now. */
    isBillOutdated:
      bill !== undefined &&
      findOutdatedAmount(job, bill.invoice, pricing) !== undefined &&
      !isCreditedToReports(
        bill.invoice,
        { jobs: [job, ...jobs], invoices: invoices ?? [] },
        pricing,
      ),
    /** A mail that failed, or was called off, leaves its bill behind. */
    isBillSent: isBilled && bill?.invoice.invoiceStatus !== 'Rechnung erstellt',
    /** What was entered here can be mended until it is billed; the principal's own terms stand. */
    isAmountOpen: !isBilled && (amount <= 0 || hasOwnAmount || origin.ownTerms === 'model'),
    isChanged: !isOwnReport && (Boolean(job.completionChangeNote) || isRapportModified(job)),
  }
}

export type ReceivedJob = NonNullable<ReturnType<typeof describeReceivedJob>>
