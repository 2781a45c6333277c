/*
 * Gathers in one object what the pieces of a report read, with the job already priced. Order
 * matters here: options are applied to the payload first, then the billed taxes are settled, and
 * only then is the price computed.
 */
import { getMoneyRules } from '../../engine/moneyRules'
import { getVatExemptionReason } from '../../engine/taxTreatment'
import type { Maybe } from '../../engine/types'
import { keepBilledTaxes } from '../../jobs/pricing/vat'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { JobReportContext } from './jobReportModel'
import { type JobReportOptions, leaveOut } from './jobReportOptions'
import { priceReport, type ReportPricing } from './priceReport'

/** What every piece of a report reads. */
export function getReportContext(
  job: EstimateRecord,
  input: ReportPricing,
  options: JobReportOptions,
): JobReportContext & { hasDiscount: boolean } {
  // Pricing and printing both use this reduced payload, so the totals match what the report shows.
  const payload = leaveOut(job.estimatePayload ?? {}, options)
  const customer: Maybe<CustomerSnapshot> = input.customer ?? payload.privateCustomer
  const { texts, withDiscount } = input
  // Pricing, exemption and printed settings all read this result, which keeps them on the same tax
  // terms.
  const taxed = keepBilledTaxes(input, job)
  return {
    ...priceReport(payload, taxed, options.hourlyRateOverride),
    job,
    payload,
    withDiscount,
    customer,
    vatExemption: getVatExemptionReason(buildTaxContext(taxed.settings, taxed.customer)),
    settings: taxed.settings,
    texts,
    currency: getMoneyRules({ ...job, estimatePayload: payload }, 'job').currency,
    options,
  }
}
