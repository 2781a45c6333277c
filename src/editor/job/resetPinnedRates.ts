import { getCustomerHourlyRate } from '../../engine/regions/regionDefaults'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'

/** What the tariff before had pinned and the next one works out again; a patch that removes it. */
export function resetPinnedRatesForCustomer(
  job: JobPayload,
  customers: readonly CustomerRecord[],
  newProfileId: string,
): JobPayload {
  return {
    consumablesOverride: undefined,
    vorrichtenStd: undefined,
    kleinmaterialPercent: undefined,
    preparationAWOverride: undefined,
    preparationManual: undefined,
    ...(!keepsHourlyRate(job, customers, newProfileId) && { hourlyRateUsed: undefined }),
  }
}

/** A rate that was agreed for this job alone holds under every tariff. */
function keepsHourlyRate(
  { documentType, customerId, customerSnapshot, subJobOrigin }: JobPayload,
  customers: readonly CustomerRecord[],
  profileId: string,
) {
  if (documentType === 'sub_arbeitsrapport') return true
  const customer = customers.find(({ id }) => id === customerId)
  if (getCustomerHourlyRate(customer, profileId)) return false
  const isFromPrincipal =
    subJobOrigin ||
    customerSnapshot?.auftraggeberCustomerId ||
    customerSnapshot?._auftraggeberSource
  return Boolean(customerId || isFromPrincipal)
}
