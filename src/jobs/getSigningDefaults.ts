/*
 * Proposes a signer and a place by trying sources in order and taking the first that isn't blank.
 */
import { trimmedText } from '../engine/values'
import { resolveCustomerAddress } from '../records/contacts/customerAddress'
import { customerFullName } from '../records/contacts/customerNames'
import type { CustomerSnapshot, EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'

/** Who is likely to sign a paper of the job, and where. */
export function getSigningDefaults(job: EstimateRecord) {
  const { customerSnapshot, estimatePayload, customerName } = job
  const customer: CustomerSnapshot = customerSnapshot ?? estimatePayload?.privateCustomer ?? {}
  // Empty without a first name, so that a company goes before its contact's surname: 'Garage
  // Seeblick AG' signs, not 'Huber'. With 'Anna' filled in, the person goes before the company.
  const person = trimmedText(customer.firstName) && customerFullName(customer)
  const { city } = resolveCustomerAddress(customer, true) ?? {}
  return {
    signedBy: firstFilled(person, customer.company, customer.name, customerName),
    place: firstFilled(city, job.city, useSettings.getState().city),
  }
}

const firstFilled = (...texts: (string | undefined)[]) =>
  texts.map((text) => trimmedText(text)).find(Boolean) ?? ''
