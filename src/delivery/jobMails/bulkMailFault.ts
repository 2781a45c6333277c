/*
 * Tells why a selection of documents can't share one mail, as a text for the user, or gives
 * undefined when it can. The number is checked first, then whether the customers share one
 * identity key.
 */
import type { TextTable } from '../../locales/types'
import {
  type ResolvedCustomer,
  recipientIdentityKey,
} from '../../records/contacts/customerResolution'
import type { EstimateRecord } from '../../records/types/estimate'
import { resolveJobCustomer } from './jobRecipients'

const MAX_DOCUMENTS = 10

/** Why documents for these customers can't go in one mail. */
export function findRecipientsFault(customers: readonly ResolvedCustomer[], t: TextTable) {
  // 10 documents still pass, 11 are refused.
  if (customers.length > MAX_DOCUMENTS) return t.emailBulkTooMany
  const recipients = new Set(customers.map(recipientIdentityKey))
  return recipients.size > 1 ? t.emailBulkMixedCustomers : undefined
}

export const findBulkMailFault = (jobs: readonly EstimateRecord[], t: TextTable) =>
  findRecipientsFault(jobs.map(resolveJobCustomer), t)
