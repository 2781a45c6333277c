import { recipientIdentityKey } from '../../data/contacts/customerResolution'
import type { EstimateRecord } from '../../data/records/estimate'
import type { TextTable } from '../../locales/types'
import { resolveJobCustomer } from './jobRecipients'

const MAX_DOCUMENTS = 10

/** Why these jobs can't go in one mail. */
export function findBulkMailFault(jobs: readonly EstimateRecord[], t: TextTable) {
  if (jobs.length > MAX_DOCUMENTS) return t.emailBulkTooMany
  const recipients = new Set(jobs.map((job) => recipientIdentityKey(resolveJobCustomer(job))))
  return recipients.size > 1 ? t.emailBulkMixedCustomers : undefined
}
