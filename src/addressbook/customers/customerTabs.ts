/*
 * Describes the two customer tabs of the address book, companies and private persons. Both share
 * one base for card, form, removal and search texts, and add their own filter, sorting, naming and
 * way to start a new entry. The text typed into the search is reused for that new entry, as a
 * phone number if it looks like one and as a name otherwise.
 */
import { trimmedText } from '../../engine/values'
import { isCompanyCustomer, isPrivateCustomer } from '../../records/contacts/customerKind'
import {
  customerDisplayName,
  customerFullName,
  customerSurnameOrName,
} from '../../records/contacts/customerNames'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import { isInAddressBook } from '../../records/contacts/isInAddressBook'
import { customerRule } from '../../records/search/searchRules'
import type { CustomerRecord } from '../../records/types/customer'
import type { ContactTab } from '../contactTab'
import { ImportContactsButton } from '../import/ContactsMenu'
import { PrincipalCustomers } from '../partners/PrincipalCustomers'
import { CustomerEditor } from './CustomerEditor'
import { CustomerPreview } from './CustomerPreview'
import { onDeleteCustomer } from './deleteCustomer'

const customerTab = {
  countLabels: ['kunde', 'addressBook.customerCount'],
  texts: customerRule.texts,
  opens: 'form',
  Card: CustomerPreview,
  Form: CustomerEditor,
  remove: onDeleteCustomer,
  Above: PrincipalCustomers,
  EmptyAction: ImportContactsButton,
} satisfies Partial<ContactTab<CustomerRecord>>

/**
 * An empty delivery city falls through to the billing city, since || also passes over empty text.
 */
const getReach = (customer: CustomerRecord) => [
  getCustomerPhone(customer),
  customer.deliveryAddress?.city || customer.billingAddress?.city,
]

export const companyTab: ContactTab<CustomerRecord> = {
  ...customerTab,
  kind: 'company',
  label: 'companyCustomers',
  emptyLabel: 'noCompanyCustomers',
  list: ({ customers }) =>
    customers.filter((customer) => isInAddressBook(customer) && isCompanyCustomer(customer)),
  // A company without a company name is sorted by its contact person, surname before first name.
  sortKey: (customer) =>
    trimmedText(customer.company) ||
    trimmedText(customer.surname) ||
    trimmedText(customer.firstName),
  name: (customer) => customerDisplayName(customer, false),
  // The contact person is added only if there is a company name.
  details: (customer) => [customer.company && customerFullName(customer), ...getReach(customer)],
  create: {
    label: 'neuerFirmenkunde',
    // "+41 79 123 45 67" starts a company with that mobile number, "Huber AG" one with that
    // company name. A number needs at least six digits, spaces or signs such as brackets and
    // dashes, so "12345" is still taken as a name.
    row: (text) => ({ customerType: 'company', ...(readPhone(text) ?? { company: text }) }),
  },
}

export const privateTab: ContactTab<CustomerRecord> = {
  ...customerTab,
  kind: 'private',
  label: 'privateCustomers',
  emptyLabel: 'noPrivateCustomers',
  list: ({ customers }) =>
    customers.filter((customer) => isInAddressBook(customer) && isPrivateCustomer(customer)),
  sortKey: customerSurnameOrName,
  name: (customer) => customerDisplayName(customer, true),
  details: getReach,
  create: {
    label: 'neuerPrivatkunde',
    row: (text) => ({ customerType: 'private', ...(readPhone(text) ?? splitName(text)) }),
  },
}

/** Who calls for the first time was looked for by his number. */
const readPhone = (text: string) =>
  /^\s*\+?[\d\s()/.-]{6,}$/.test(text) ? { mobile: text.trim() } : undefined

/** "Anna Keller": the last word is the surname. */
function splitName(name: string) {
  // "Anna Maria Keller" gives the first name "Anna Maria" and the surname "Keller". A single word
  // becomes the surname with an empty first name, and empty text leaves both empty.
  const words = name.trim().split(/\s+/)
  return { firstName: words.slice(0, -1).join(' '), surname: words.at(-1) ?? '' }
}
