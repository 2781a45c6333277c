/*
 * Turns a customer record or a snapshot into a name to show or to sort by, and finds the customer
 * of a job. The name functions accept a missing customer and go from field to field until one has
 * text.
 */
import { trimmedText } from '../../engine/values'
import type { CustomerRecord } from '../types/customer'
import type { CustomerSnapshot, EstimateRecord } from '../types/estimate'
import { personFullName } from './personFullName'

type Customer = CustomerRecord | CustomerSnapshot | null | undefined

export const customerFullName = (customer: Customer) => personFullName(customer ?? {})

export function customerDisplayName(
  customer: Customer,
  isPrivate = customer?.customerType === 'private',
) {
  const person = customerFullName(customer)
  const company = trimmedText(customer?.company)
  // The kind of customer only sets the order: a private one without a personal name still shows
  // the company, and `name` is the last resort.
  return (isPrivate ? person || company : company || person) || trimmedText(customer?.name)
}

/** By which the address book sorts private customers. */
export function customerSurnameOrName(customer: Customer) {
  return (
    trimmedText(customer?.surname) ||
    trimmedText(customer?.firstName) ||
    trimmedText(customer?.company) ||
    trimmedText(customer?.name)
  )
}

/** The snapshot comes first: it outlives the customer's deletion from the address book. */
export function resolveEstimateCustomer(
  job: EstimateRecord | null | undefined,
  customers: readonly CustomerRecord[],
): CustomerSnapshot | null {
  if (job?.customerSnapshot) return job.customerSnapshot
  const id = job?.estimatePayload?.customerId
  // Zero is a valid id, so the empty values are listed instead of testing for falsy.
  if (id === undefined || id === null || id === '') return null
  return customers.find((customer) => customer.id === id) ?? null
}
