/*
 * Fills a job with a customer of the principal: it clears the ids of the own address book, stores
 * a snapshot and copies the prices that the customer has.
 */
import { isLegacyDemontageRate } from '../../engine/regions/regionDefaults'
import { positiveRate } from '../../engine/values'
import { auftraggeberCustomerToSnapshot } from '../../records/contacts/auftraggeberCustomers'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import type { JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'

/** He is not in the own address book: the job keeps what is known of him, with the principal's prices. */
export function takeAuftraggeberCustomer(job: JobPayload, customer: AuftraggeberCustomerRecord) {
  const { standardrabatt, hourlyRate, parkschadenAnsatz } = customer
  const demontageAnsatz = positiveRate(customer.demontageAnsatz)
  // A value of 0 counts as given: standardrabatt 0 writes 0 into both discounts, while undefined
  // leaves those of the job. demontageAnsatz is stricter: it needs a truthy result from
  // positiveRate and a job without a legacy rate.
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
