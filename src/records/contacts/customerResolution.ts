/*
 * Finds the customer that a document is meant for and derives a key that tells addressees apart.
 * The lookup goes from the surest evidence to the weakest: the id, then an unambiguous match by
 * name or address, then the document's own snapshot. The result records which way succeeded, and
 * recipientIdentityKey relies on that.
 */
import { trimmedText } from '../../engine/values'
import { foldCase, normalizeName } from '../../utils/textMatching'
import type { CustomerRecord } from '../types/customer'
import type { CustomerSnapshot } from '../types/estimate'
import type { PartyId } from '../types/stamp'
import { customerFullName } from './customerNames'

/** The customer of a document, and how it was found. */
export type ResolvedCustomer = {
  /** "heal": the stored customer has another id by now and was recognised by name and address. */
  via: 'live' | 'heal' | 'snapshot'
  /**
   * Null only when nobody was found and the document has no snapshot either.
   */
  cust: CustomerSnapshot | null
  snapshot: CustomerSnapshot | null
  healed?: CustomerRecord
}

export function customerHasEmail(customer: CustomerRecord, address: string | null | undefined) {
  const wanted = foldCase(address)
  const own = [customer.email, customer.billingEmail, customer.werkstattEmail]
  // Without the first check, an empty address would match a customer whose own field is empty.
  return wanted !== '' && own.some((email) => foldCase(email) === wanted)
}

/** Only a match without doubt: a bill must never move to a namesake. */
export function matchCustomerByIdentity(
  snapshot: CustomerSnapshot | null | undefined,
  customers: readonly CustomerRecord[],
): CustomerRecord | undefined {
  const company = normalizeName(snapshot?.company)
  const email = trimmedText(snapshot?.email)
  const live = customers.filter((customer) => !customer.archivedAt)
  // With a company, the address isn't looked at yet. Two customers of one name thus stay
  // ambiguous, even if only one of them has the address.
  const matches = live.filter((customer) =>
    company ? normalizeName(customer.company) === company : customerHasEmail(customer, email),
  )
  const [match] = matches
  if (!match || matches.length > 1) return undefined
  // An address in the snapshot must be among the three of the match; without one, the unique
  // company name is enough.
  return !email || customerHasEmail(match, email) ? match : undefined
}

const isGiven = (id: PartyId | null | undefined) => id !== undefined && id !== null && id !== ''

export function resolveCustomer(document: {
  customerId?: PartyId | null
  snapshot?: CustomerSnapshot | null
  customers: readonly CustomerRecord[]
  allowIdentityMatch?: boolean
}): ResolvedCustomer {
  const { customerId, customers, allowIdentityMatch = true } = document
  const snapshot = document.snapshot ?? null
  // A given customerId replaces that of the snapshot, which isn't tried afterwards even if the
  // first finds nobody.
  const id = isGiven(customerId) ? customerId : snapshot?.id
  // Archived customers are found here too; only the match by identity leaves them out.
  const live = isGiven(id) ? customers.find((customer) => customer.id === id) : undefined
  if (live) return { via: 'live', cust: live, snapshot }

  const healed = allowIdentityMatch ? matchCustomerByIdentity(snapshot, customers) : undefined
  if (healed) return { via: 'heal', cust: healed, snapshot, healed }
  return { via: 'snapshot', cust: snapshot, snapshot }
}

/** Documents with different keys go to different addressees. */
export function recipientIdentityKey({ via, cust }: ResolvedCustomer) {
  if (via !== 'snapshot') return `id:${cust?.id}`
  // Case is evened out, so that a mere difference in spelling doesn't split one addressee in two.
  const parts = [
    normalizeName(cust?.company),
    foldCase(cust?.email),
    foldCase(customerFullName(cust)),
  ]
  return `snap:${parts.join('|')}`
}
