import { formatMoney, formatNumber } from '../engine/format'
import { getRegionCurrency } from '../engine/regions/regions'
import { customerFullName } from '../records/contacts/customerNames'
import { getJobCurrencyFormat } from '../records/jobs/jobCurrency'
import type { EstimateRecord } from '../records/types/estimate'
import { fuzzyIncludes } from '../utils/textMatching'

/** The empty text when the job has no customer. */
export function getCustomerName(job: EstimateRecord): string {
  const { customerSnapshot: customer, estimatePayload: payload } = job
  const typed = payload?.customerId ? undefined : payload?.privateCustomer
  const isPrivate = customer?.customerType === 'private'
  if (!isPrivate && !typed) {
    return customer?.company || job.customerName || customerFullName(customer)
  }
  return (isPrivate && customerFullName(customer)) || customer?.company || typed?.name || ''
}

export const getVin = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.vehicle?.chassisNr?.trim() ?? ''

/** Its last digits are those that people compare. */
export const shortenVin = (vin: string) => (vin.length > 6 ? `…${vin.slice(-6)}` : vin)

/** Without one the end of the VIN. */
export const getPlate = (job: EstimateRecord) =>
  job.rego || job.estimatePayload?.vehicle?.licensePlate || shortenVin(getVin(job))

/** The VIN of a job that was found by it; without a plate it stands in the row anyway. */
export function getMatchedVin(job: EstimateRecord, search: string) {
  const vin = getVin(job)
  return job.rego?.trim() && fuzzyIncludes(vin, search) ? vin : ''
}

/** The heading tells the currency of the region, so that only others stand beside the figure. */
export function getAmountText(job: EstimateRecord, total: number | undefined, region: string) {
  const currency = getJobCurrencyFormat(job)
  const isForeign = currency.code !== getRegionCurrency(region).code
  return (isForeign ? formatMoney : formatNumber)(total ?? 0, currency)
}
