import { trimmedText } from '../../engine/values'
import type { CustomerAddress, CustomerRecord } from '../types/customer'

type Customer = CustomerRecord | null | undefined

const isFilled = (address: CustomerAddress | undefined) =>
  Boolean(address?.street || address?.postalCode || address?.city)

/** The address that a document shows: that of its purpose, else the other one. */
export function resolveCustomerAddress(
  customer: Customer,
  forBilling = false,
): CustomerAddress | undefined {
  const { billingAddress, deliveryAddress } = customer ?? {}
  const own = forBilling ? billingAddress : deliveryAddress
  const other = forBilling ? deliveryAddress : billingAddress
  const isSameAsOther = forBilling ? own?.sameAsDelivery : own?.sameAsBilling
  return (isSameAsOther ? [other, own] : [own, other]).find(isFilled)
}

/** Only companies can do without it. */
export const shouldShowContactPerson = (customer: Customer) =>
  customer?.showContactPersonOnInvoice !== false || trimmedText(customer.company) === ''
