import type { useOpenJob } from '../../app/state/openJob'
import { byContent } from '../../data/jobs/fieldChecks'
import { migrateCustomerPricingUnit, PRICING_UNIT_VERSION } from '../../data/pricingUnit'
import type { CustomerRecord } from '../../data/records/customer'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import type { TextTable } from '../../locales/types'
import type { EffectiveSettings } from '../effectiveSettings'
import { getJobCustomer, getSelectedCustomer } from '../jobCustomer'

type OpenJob = ReturnType<typeof useOpenJob.getState>

type Sources = {
  customers: readonly CustomerRecord[]
  /** Under which the job is priced: the principal's, where the job is for one. */
  settings: EffectiveSettings
  ownSettings: AppSettings
  texts: TextTable
}

/** What a record says of its customer. */
type RecordedCustomer = Pick<EstimateRecord, 'customerName' | 'city' | 'customerSnapshot'>

/** On what the price of a job depends beside its entries. */
export type PricingContext = Omit<Sources, 'customers'> & {
  /** Whom the job is for: country and VAT id decide on the VAT. */
  customer: CustomerSnapshot | undefined
  /** Set as long as the address book lacks the customer whom the job was stored with. */
  unlistedCustomer: RecordedCustomer | undefined
  /** Whose own rates and discount apply: nobody's where a principal is billed. */
  rateCustomer: CustomerRecord | undefined
  /** The customer as he was when the job was last saved. */
  storedCustomer: CustomerSnapshot | null | undefined
  /** A stored job never takes over changed parking settings. */
  isStored: boolean
}

export function getPricingContext(
  job: OpenJob,
  { customers, ...sources }: Sources,
): PricingContext {
  const selected = getSelectedCustomer(job, customers)
  const unlistedCustomer = selected ? undefined : getUnlistedCustomer(job)
  const snapshot = getStoredTerms(unlistedCustomer, sources.settings.region)
  return {
    ...sources,
    customer: selected ?? snapshot,
    unlistedCustomer,
    rateCustomer: getJobCustomer(job, customers) ?? snapshot,
    storedCustomer: job.openRecord?.customerSnapshot,
    isStored: job.currentEstimateId !== null,
  }
}

/**
 * Customers who are gone from the address book live on in their jobs. Older and imported jobs name
 * theirs beside the entries alone.
 */
function getUnlistedCustomer({ currentEstimate, openRecord }: OpenJob) {
  const stored = openRecord?.estimatePayload ?? {}
  const isUnchanged =
    currentEstimate.customerId === stored.customerId &&
    !byContent(currentEstimate, stored, 'privateCustomer')
  return (isUnchanged && openRecord) || undefined
}

/** The customer as he was, with his rates by the hour. */
function getStoredTerms(stored: RecordedCustomer | undefined, region: string | undefined) {
  const snapshot = stored?.customerSnapshot ?? undefined
  const isByHour = snapshot?.pricingUnitVersion === PRICING_UNIT_VERSION
  return snapshot && !isByHour ? migrateCustomerPricingUnit(snapshot, region) : snapshot
}
