import { trimmedText } from '../../engine/values'
import { pickFields } from '../../utils/pickFields'
import { resolveCustomerAddress } from '../contacts/customerAddress'
import { customerFullName } from '../contacts/customerNames'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../types/invoice'

/** What of a customer tells whether two invoices are for the same one. */
export const pickIdentity = (customer: InvoiceCustomerSnapshot) =>
  pickFields(customer, [
    ...(['company', 'firstName', 'surname', 'name', 'email', 'billingEmail'] as const),
    ...(['billingAddress', 'deliveryAddress'] as const),
  ])

const normalized = (text: unknown) => trimmedText(text).toLowerCase().replace(/\s+/g, ' ')

function listMarks({ customerId, customerName, customerSnapshot }: InvoiceRecord) {
  const customer = customerSnapshot ?? {}
  const { street, postalCode } = resolveCustomerAddress(customer, true) ?? {}
  const marks = {
    id: [String(customerId ?? '')],
    name: [customerName, customer.company, customer.name, customerFullName(customer)],
    email: [customer.email, customer.billingEmail],
    address: [normalized(street) && normalized(postalCode) && `${street} ${postalCode}`],
  }
  return Object.entries(marks).flatMap(([kind, texts]) =>
    texts.map(normalized).flatMap((text) => (text ? `${kind} ${text}` : [])),
  )
}

/**
 * Also where his name was corrected, he stands twice in the address book, or he is a company after all. By
 * what the invoices keep alone, so that all devices find the same. One that names nobody is for anybody.
 */
export function isSameCustomer(one: InvoiceRecord, other: InvoiceRecord) {
  const [marks, others] = [listMarks(one), listMarks(other)]
  return marks.length === 0 || others.length === 0 || marks.some((mark) => others.includes(mark))
}
