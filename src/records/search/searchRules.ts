/*
 * Says for jobs, invoices, receipts, rentals and customers which fields a search reads and which
 * of them a hit shows. Each rule is a plain object of functions over one record, so code that
 * takes a rule needs no knowledge of the kind of record behind it. To describe a hit, the first
 * filled of the rule's names is trimmed and then handed to the same rule's details, which can so
 * leave out what the name says already. The rules keep no state and change no record.
 */
import type { TextKey } from '../../locales/types'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { lettersAndDigits } from '../../utils/textMatching'
import { customerDisplayName } from '../contacts/customerNames'
import { getCustomerPhone } from '../contacts/customerPhone'
import { isInAddressBook } from '../contacts/isInAddressBook'
import { personFullName } from '../contacts/personFullName'
import { reportNumbersOf } from '../invoices/invoiceFacts'
import type { CustomerRecord } from '../types/customer'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'
import { listJobTexts } from './listJobTexts'
import { recordSortTime } from './searchRanking'

export type SearchedText = string | null | undefined

/** How records of one kind are found, whatever is remembered of them, and what names a hit. */
export type SearchRule<Item> = {
  heading: TextKey
  isOffered?: (item: Item) => boolean
  /** Each word that is looked for stands in one of them. */
  texts: (item: Item) => readonly SearchedText[]
  /** Who types one of these means this very record. Without it all texts count alike. */
  keys?: (item: Item) => readonly SearchedText[]
  /** The first that is filled stands for the record. */
  names: (item: Item) => readonly SearchedText[]
  /**
   * The name is the trimmed one that nameHit found, so a rule that compares a field with it has to
   * trim that field too.
   */
  details: (item: Item, name: string) => readonly SearchedText[]
  /** Among equal hits the newest comes first; without it they are sorted by name. */
  time?: (item: Item) => number
}

type Customer = { company?: string; firstName?: string; surname?: string } | null | undefined

/**
 * The order matters wherever the first filled one is taken: the name on the record itself wins
 * over the company, and the company over the person. A record without a customer still gives three
 * entries, because personFullName then gets an empty object.
 */
const listCustomerNames = (name: string | undefined, customer: Customer) => [
  name,
  customer?.company,
  personFullName(customer ?? {}),
]

/**
 * Blanks alone don't count as filled, but the text comes back untrimmed, and undefined when there
 * is none.
 */
const firstFilled = (texts: readonly SearchedText[]) => texts.find((text) => text?.trim())

export const jobRule: SearchRule<EstimateRecord> = {
  heading: 'dashAuftraege',
  texts: listJobTexts,
  // Being listed here makes no field searchable: the words still have to stand in the texts above.
  keys: (job) => [
    job.reportNumber,
    job.kvaNr,
    job.rego,
    job.estimatePayload?.vehicle?.chassisNr,
    job.estimatePayload?.vehicle?.schadenNr,
    ...listCustomerNames(job.customerName, job.customerSnapshot),
  ],
  // From the most telling to the least. The id stands last, so that a job with neither numbers nor
  // a customer still has a name.
  names: (job) => [
    job.reportNumber,
    job.kvaNr,
    ...listCustomerNames(job.customerName, job.customerSnapshot),
    job.id,
  ],
  details: ({ customerName, customerSnapshot, estimatePayload, rego }) => [
    firstFilled(listCustomerNames(customerName, customerSnapshot)),
    joinNameParts(estimatePayload?.vehicle?.make, estimatePayload?.vehicle?.model),
    rego,
  ],
  time: recordSortTime,
}

export const invoiceRule: SearchRule<InvoiceRecord> = {
  heading: 'rechnungen',
  texts: (invoice) => [
    invoice.invoiceNumber,
    ...listCustomerNames(invoice.customerName, invoice.customerSnapshot),
    invoice.customerSnapshot?.claimNumber,
    invoice.customerSnapshot?.policyNumber,
    ...reportNumbersOf(invoice),
    ...(invoice.lines ?? []).map(({ vehicle }) => vehicle),
  ],
  names: (invoice) => [
    invoice.invoiceNumber,
    ...listCustomerNames(invoice.customerName, invoice.customerSnapshot),
    invoice.id,
  ],
  // Without a number the customer already names the hit, as names goes on to him, so he is left
  // out here. With the number "RE-1" the hit is called "RE-1" and the customer stands below it.
  details: (invoice) => [
    invoice.invoiceNumber &&
      firstFilled(listCustomerNames(invoice.customerName, invoice.customerSnapshot)),
    reportNumbersOf(invoice).join(', '),
  ],
  time: recordSortTime,
}

/** In its list it stands with the plate or VIN of its only job, and is found by that, its claim and its former number too. */
export const listInvoiceTexts = (invoice: InvoiceRecord, job: EstimateRecord | undefined) => [
  ...invoiceRule.texts(invoice),
  job?.previousDocumentNumber,
  job?.rego,
  job?.rego && lettersAndDigits(job.rego),
  job?.estimatePayload?.vehicle?.chassisNr,
  job?.estimatePayload?.vehicle?.schadenNr,
  job?.estimatePayload?.vehicle?.policyNumber,
]

export const receiptRule: SearchRule<ReceiptRecord> = {
  heading: 'tabQuittungen',
  texts: (receipt) => [
    receipt.receiptNumber,
    receipt.customerCompany,
    receipt.customerName,
    receipt.rapportNumber,
    receipt.vehicleSummary,
  ],
  // The company comes before the person, and details keeps the same order with its own fallback.
  names: ({ receiptNumber, customerCompany, customerName, id }) => [
    receiptNumber,
    customerCompany,
    customerName,
    id,
  ],
  details: ({ customerCompany, customerName, rapportNumber }) => [
    customerCompany || customerName,
    rapportNumber,
  ],
  time: recordSortTime,
}

export const rentalRule: SearchRule<RentalAgreementRecord> = {
  heading: 'tabMietvertraege',
  // The plate is listed twice, as it was written and reduced by lettersAndDigits, so that it is
  // found in either spelling. Without a plate the second entry stays empty and the helper isn't
  // called.
  texts: ({ vehicleSnapshot: vehicle, ...rental }) => [
    rental.rentalNumber,
    rental.customerCompany,
    rental.customerName,
    rental.rapportNumber,
    vehicle?.make,
    vehicle?.model,
    vehicle?.plate,
    vehicle?.plate && lettersAndDigits(vehicle.plate),
  ],
  names: ({ rentalNumber, customerCompany, customerName, id }) => [
    rentalNumber,
    customerCompany,
    customerName,
    id,
  ],
  // The inner call joins make and model, the outer one adds the plate, so all three become one
  // detail instead of three.
  details: ({ vehicleSnapshot: vehicle, ...rental }) => [
    rental.customerCompany || rental.customerName,
    joinNameParts(joinNameParts(vehicle?.make, vehicle?.model), vehicle?.plate),
    rental.rapportNumber,
  ],
  time: recordSortTime,
}

export const customerRule: SearchRule<CustomerRecord> = {
  heading: 'addressBook.customerCount',
  isOffered: isInAddressBook,
  // Places and postal codes of both addresses count, so a customer is also found by the town that
  // his bills go to.
  texts: (customer) => [
    customer.company,
    personFullName(customer),
    customer.surname,
    customer.mobile,
    customer.officeTel,
    customer.deliveryAddress?.city,
    customer.deliveryAddress?.postalCode,
    customer.billingAddress?.city,
    customer.billingAddress?.postalCode,
    customer.email,
  ],
  names: (customer) => [customerDisplayName(customer)],
  // Where the company is the name already, it isn't repeated: "Garage " is trimmed to "Garage",
  // equals the name and gives an empty text. The town of the delivery address goes before that of
  // the billing address.
  details: (customer, name) => [
    customer.company?.trim() === name ? '' : customer.company,
    getCustomerPhone(customer),
    customer.deliveryAddress?.city || customer.billingAddress?.city,
  ],
}

/**
 * Gives an empty text when none of the names is filled. Rules whose names end with the id avoid
 * that for records that have one.
 */
export const nameHit = <Item>(rule: SearchRule<Item>, item: Item) =>
  firstFilled(rule.names(item))?.trim() ?? ''

/** What a hit says: its name, and below it what else tells it from others. */
export function describeHit<Item>(rule: SearchRule<Item>, item: Item) {
  // The name has to be known first, since details depends on it.
  const name = nameHit(rule, item)
  return { name, details: joinSearchDetails(rule.details(item, name)) }
}
