import { normalizeCountry } from '../../engine/regions/countries'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { customerFullName } from '../../records/contacts/customerNames'
import { isInAddressBook } from '../../records/contacts/isInAddressBook'
import type { CustomerRecord } from '../../records/types/customer'
import { patchFields } from '../../utils/patchFields'
import { normalizeName } from '../../utils/textMatching'

/** What a part of the form needs: the customer as entered so far, and the way to change him. */
export type FormPartProps = {
  form: CustomerRecord
  onChange: (changes: CustomerRecord) => void
}

const EMPTY_ADDRESS = { street: '', postalCode: '', city: '' }

const NEW_CUSTOMER: CustomerRecord = {
  salutation: null,
  firstName: '',
  surname: '',
  company: '',
  email: '',
  billingEmail: '',
  werkstattEmail: '',
  officeTel: '',
  mobile: '',
  perDu: false,
  notiz: '',
  website: '',
  deliveryAddress: EMPTY_ADDRESS,
  billingAddress: { ...EMPTY_ADDRESS, sameAsDelivery: true },
  discountPercent: 0,
  kostenStellNr: '',
}

/** A company's contact person is one text; imports bring it in two fields. */
const withContactPerson = (customer: CustomerRecord): CustomerRecord => ({
  ...customer,
  firstName: customerFullName(customer),
  surname: '',
})

export function startForm(customer: CustomerRecord): CustomerRecord {
  const isCompany = isCompanyCustomer(customer)
  const form: CustomerRecord = {
    ...(customer.id === undefined && NEW_CUSTOMER),
    ...customer,
    customerType: isCompany ? 'company' : 'private',
    country: normalizeCountry(customer.country),
  }
  return isCompany ? withContactPerson(form) : form
}

export const switchToCompany = (form: CustomerRecord): CustomerRecord => ({
  ...withContactPerson(form),
  customerType: 'company',
})

export const switchToPrivate = (form: CustomerRecord): CustomerRecord => ({
  ...form,
  customerType: 'private',
  company: '',
})

export const isNamed = ({ firstName, surname, company }: CustomerRecord) =>
  [firstName, surname, company].some((name) => name?.trim())

/** Only companies can leave their contact person out of invoices. */
export const finishForm = (form: CustomerRecord) =>
  form.customerType === 'company'
    ? form
    : patchFields(form, { showContactPersonOnInvoice: undefined })

const nameKey = (customer: CustomerRecord) =>
  normalizeName(customer.company) || normalizeName(customerFullName(customer))

/** Who is entered anew may stand in the address book already. */
export function findNamesake(form: CustomerRecord, customers: readonly CustomerRecord[]) {
  const name = form.id === undefined && nameKey(form)
  return name
    ? customers.find((customer) => nameKey(customer) === name && isInAddressBook(customer))
    : undefined
}
