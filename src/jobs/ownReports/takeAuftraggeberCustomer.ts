import { auftraggeberCustomerToSnapshot } from '../../data/contacts/auftraggeberCustomers'
import type { AuftraggeberCustomerRecord } from '../../data/records/auftraggeber'
import type { JobPayload } from '../../data/records/estimate'
import { isLegacyDemontageRate } from '../../engine/regions/regionDefaults'
import { positiveRate } from '../../engine/values'
import { patchFields } from '../../utils/patchFields'

/** He is not in the own address book: the job keeps what is known of him, with the principal's prices. */
export function takeAuftraggeberCustomer(job: JobPayload, customer: AuftraggeberCustomerRecord) {
  const { standardrabatt, hourlyRate, parkschadenAnsatz } = customer
  const demontageAnsatz = positiveRate(customer.demontageAnsatz)
  return patchFields<JobPayload>(job, {
    customerId: null,
    privateCustomer: null,
    customerSnapshot: auftraggeberCustomerToSnapshot(customer),
    ...(standardrabatt !== undefined && {
      discountUsed: standardrabatt,
      parkDiscountPercent: standardrabatt,
    }),
    ...(hourlyRate !== undefined && { hourlyRateUsed: hourlyRate }),
    ...(parkschadenAnsatz !== undefined && { parkAnsatz: parkschadenAnsatz }),
    ...(demontageAnsatz && !isLegacyDemontageRate(job) && { demontageRateUsed: demontageAnsatz }),
  })
}
