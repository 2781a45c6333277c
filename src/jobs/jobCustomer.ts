import { byContent } from '../records/jobs/fieldChecks'
import { migrateCustomerPricingUnit, PRICING_UNIT_VERSION } from '../records/pricingUnit'
import type { CustomerRecord } from '../records/types/customer'
import type { CustomerSnapshot, EstimateRecord, JobPayload } from '../records/types/estimate'
import type { useOpenJob } from '../state/openJob'
import { getSubFlags } from './subFlags'

type OpenJob = ReturnType<typeof useOpenJob.getState>

function findCustomer({ customerId }: JobPayload, customers: readonly CustomerRecord[]) {
  return customerId ? customers.find(({ id }) => id === customerId) : undefined
}

/** Whose own rates and discount apply: nobody's where a principal is billed. */
export function getJobCustomer(job: OpenJob, customers: readonly CustomerRecord[]) {
  return getSubFlags(job).isSubDevice ? undefined : findCustomer(job.currentEstimate, customers)
}

/** Whom the job is for. Customers of other workshops are not in the own address book. */
export function getSelectedCustomer(
  job: OpenJob,
  customers: readonly CustomerRecord[],
): CustomerSnapshot | undefined {
  const { isSubDevice, isVonSub } = getSubFlags(job)
  const { customerSnapshot } = job.currentEstimate
  const own = findCustomer(job.currentEstimate, customers)
  return own ?? (((isSubDevice || isVonSub) && customerSnapshot) || undefined)
}

/** What a record says of its customer. */
export type RecordedCustomer = Pick<EstimateRecord, 'customerName' | 'city' | 'customerSnapshot'>

/**
 * Customers who are gone from the address book live on in their jobs. Older and imported jobs name
 * theirs beside the entries alone.
 */
export function getUnlistedCustomer({
  currentEstimate,
  openRecord,
}: OpenJob): RecordedCustomer | undefined {
  const stored = openRecord?.estimatePayload ?? {}
  const isUnchanged =
    currentEstimate.customerId === stored.customerId &&
    !byContent(currentEstimate, stored, 'privateCustomer')
  return (isUnchanged && openRecord) || undefined
}

/** The customer as he was, with his rates by the hour. */
export function getStoredTerms(stored: RecordedCustomer | undefined, region: string | undefined) {
  const snapshot = stored?.customerSnapshot ?? undefined
  const isByHour = snapshot?.pricingUnitVersion === PRICING_UNIT_VERSION
  return snapshot && !isByHour ? migrateCustomerPricingUnit(snapshot, region) : snapshot
}
