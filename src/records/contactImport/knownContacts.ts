import { foldCase } from '../../utils/textMatching'
import { customerMatchName, customerMatchNameFolded } from '../contacts/customerMatchNames'
import { isInAddressBook } from '../contacts/isInAddressBook'
import type { CustomerRecord } from '../types/customer'

/**
 * Says who stands in the address book already, by id, name or, without a name, by mail address. Whom
 * nobody sees there counts as missing.
 */
export function createKnownContacts(customers: readonly CustomerRecord[]) {
  const shown = customers.filter(isInAddressBook)
  const ids = new Set(shown.map(({ id }) => String(id)))
  const names = new Set(shown.map(customerMatchName))
  const folded = new Set(shown.filter(customerMatchName).map(customerMatchNameFolded))
  const emails = new Set(shown.map(({ email }) => foldCase(email)))
  const unnamed = shown.filter((customer) => !customerMatchName(customer))
  const unnamedEmails = new Set(unnamed.map(({ email }) => foldCase(email)))
  return (customer: CustomerRecord) => {
    const name = customerMatchName(customer)
    const email = foldCase(customer.email)
    if (ids.has(String(customer.id))) return true
    if (name && (names.has(name) || folded.has(customerMatchNameFolded(customer)))) return true
    return email !== '' && (name ? unnamedEmails : emails).has(email)
  }
}
