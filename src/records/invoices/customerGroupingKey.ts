/*
 * Derives a text key from a job, tried in a fixed order: the sender of a passed-on job, then the
 * customer of a job that came from a subcontractor, then the customer chosen in the estimate. The
 * prefixes keep keys from different sources apart.
 */
import { trimmedText } from '../../engine/values'
import { personFullName } from '../contacts/personFullName'
import type { CustomerRecord } from '../types/customer'
import type { CustomerSnapshot, EstimateRecord } from '../types/estimate'

/**
 * Case and runs of spaces don't separate two spellings of a name.
 */
const normalized = (text: unknown) => trimmedText(text).toLowerCase().replace(/\s+/g, ' ')

/** A subcontractor knows the customer by name alone. Of two with one name, neither is meant. */
function findIdByCompany(
  snapshot: CustomerSnapshot | null | undefined,
  customers: readonly CustomerRecord[],
) {
  // An empty company matches nobody, and archived customers are left out.
  const company = normalized(snapshot?.company)
  const found = customers.filter(
    (customer) => company && !customer.archivedAt && normalized(customer.company) === company,
  )
  return found.length === 1 ? found[0]?.id : undefined
}

/** Equal for jobs that can stand on one invoice. */
export function getCustomerGroupingKey(
  job: EstimateRecord,
  customers: readonly CustomerRecord[],
): string {
  // A recorded origin decides alone: the customer of such a job is not looked at.
  const { subJobOrigin: origin, originatedBySub, customerSnapshot, estimatePayload } = job
  if (origin) {
    const sender = origin.auftraggeberId
      ? `id-${origin.auftraggeberId}`
      : normalized(origin.senderCompany) || normalized(origin.senderEmail)
    return `auf-${sender || 'unknown'}`
  }
  if (originatedBySub) {
    const id = findIdByCompany(customerSnapshot, customers)
    // The same key as for a directly chosen customer, so both kinds of job can share an invoice.
    if (id) return `cust-${id}`
    const name = customerSnapshot?.company || personFullName(customerSnapshot ?? {})
    const identity = normalized(name || job.customerName)
    if (identity) return `ident-${identity}`
  }
  const { customerId, privateCustomer } = estimatePayload ?? {}
  if (customerId) return `cust-${customerId}`
  return privateCustomer?.name ? `priv-${privateCustomer.name}` : 'none'
}
