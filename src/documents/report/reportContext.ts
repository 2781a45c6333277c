import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import { getMoneyRules } from '../../engine/moneyRules'
import { normalizeCountry } from '../../engine/regions/countries'
import { getVatExemptionReason } from '../../engine/taxTreatment'
import type { Maybe } from '../../engine/types'
import type { JobReportContext } from './jobReportModel'
import { type JobReportOptions, leaveOut } from './jobReportOptions'
import { priceReport, type ReportPricing } from './priceReport'

/** What every piece of a report reads. */
export function getReportContext(
  job: EstimateRecord,
  input: ReportPricing,
  options: JobReportOptions,
): JobReportContext & { hasDiscount: boolean } {
  const payload = leaveOut(job.estimatePayload ?? {}, options)
  const customer: Maybe<CustomerSnapshot> = input.customer ?? payload.privateCustomer
  const { settings, texts, withDiscount } = input
  return {
    ...priceReport(job, payload, input, options.hourlyRateOverride),
    job,
    payload,
    withDiscount,
    customer,
    vatExemption: getVatExemptionReason({
      sellerRegion: settings.region,
      sellerIsMwstPflichtig: settings.mwstPflichtig !== false,
      customerCountry: normalizeCountry(customer?.country),
      customerVatId: customer?.kundeUstIdNr,
    }),
    settings,
    texts,
    currency: getMoneyRules({ ...job, estimatePayload: payload }, 'job').currency,
    options,
  }
}
