import type { TextTable } from '../../locales/types'
import type { CustomerRecord } from '../../records/types/customer'
import type { CustomerSnapshot } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import type { useOpenJob } from '../../state/openJob'
import type { EffectiveSettings } from '../effectiveSettings'
import {
  getJobCustomer,
  getSelectedCustomer,
  getStoredTerms,
  getUnlistedCustomer,
  type RecordedCustomer,
} from '../jobCustomer'
import { keepBilledTaxes } from './vat'

type OpenJob = ReturnType<typeof useOpenJob.getState>

type Sources = {
  customers: readonly CustomerRecord[]
  /** Under which the job is priced: the principal's, where the job is for one. */
  settings: EffectiveSettings
  ownSettings: AppSettings
  texts: TextTable
}

/** On what the price of a job depends beside its entries. */
export type PricingContext = Omit<Sources, 'customers'> & {
  /** Whom the job is for: country and VAT id decide on the VAT. */
  customer: CustomerSnapshot | undefined
  /** Set as long as the address book lacks the customer whom the job was stored with. */
  unlistedCustomer: RecordedCustomer | undefined
  /** Whose own rates and discount apply: nobody's where a principal is billed. */
  rateCustomer: CustomerRecord | undefined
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
  const context: PricingContext = {
    ...sources,
    customer: selected ?? snapshot,
    unlistedCustomer,
    rateCustomer: getJobCustomer(job, customers) ?? snapshot,
    isStored: job.currentEstimateId !== null,
  }
  return keepBilledTaxes(context, job.openRecord)
}
