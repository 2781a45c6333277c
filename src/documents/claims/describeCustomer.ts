import { normalizeCountry } from '../../engine/regions/countries'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import { joinNameParts } from '../../utils/joinTexts'

export const getInsured = ({
  customerSnapshot,
  estimatePayload,
}: EstimateRecord): CustomerSnapshot => customerSnapshot ?? estimatePayload?.privateCustomer ?? {}

/** As papers about his claim name him: whoever is the company's contact is told nowhere. */
export function describeCustomer(job: EstimateRecord, { forBilling = false } = {}) {
  const customer = getInsured(job)
  const { street, postalCode, city } = resolveCustomerAddress(customer, forBilling) ?? {}
  return {
    customerName: customerDisplayName(customer, false) || job.customerName,
    customerAddress:
      [street, joinNameParts(postalCode, city)].filter(Boolean).join('\n') || customer.address,
    customerCountry: normalizeCountry(customer.country),
  }
}
