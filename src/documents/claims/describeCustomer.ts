/*
 * Works out under which name, address and country a customer appears on papers about his claim.
 */
import { normalizeCountry } from '../../engine/regions/countries'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'

/**
 * The snapshot wins as a whole; its gaps aren't filled from the estimate. Without either, the
 * empty object lets callers read fields unchecked.
 */
export const getInsured = ({
  customerSnapshot,
  estimatePayload,
}: EstimateRecord): CustomerSnapshot => customerSnapshot ?? estimatePayload?.privateCustomer ?? {}

/** As papers about his claim name him: whoever is the company's contact is told nowhere. */
export function describeCustomer(job: EstimateRecord, { forBilling = false } = {}) {
  const customer = getInsured(job)
  // The address as one text is used when the resolved one yields no lines.
  const address = resolveCustomerAddress(customer, forBilling)
  return {
    customerName: customerDisplayName(customer, false) || job.customerName,
    customerAddress: listAddressLines(address, job.region).join('\n') || customer.address,
    customerCountry: normalizeCountry(customer.country),
  }
}
