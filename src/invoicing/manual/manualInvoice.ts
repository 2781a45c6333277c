/*
 * Turns what is entered in the dialog for an invoice by hand into the fields of a stored invoice,
 * and back again. `readManualInvoice` fills the input from a record or for a new one,
 * `priceManualInvoice` derives exemption, rate, currency and totals from it, and
 * `describeManualInvoice` puts the priced result together with customer and terms. Nothing here is
 * saved: the functions return new values, and the caller passes in settings, address book and the
 * earlier invoice. The small checks beside them tell whether an input can be billed.
 */
import { computeInvoiceLineTotals } from '../../engine/invoiceTotals'
import { countryCodeOrEmpty, isEuCountry } from '../../engine/regions/countries'
import {
  getDefaultCurrencyCode,
  getDefaultVatRate,
  getRegionCapabilities,
} from '../../engine/regions/regions'
import { getVatExemptionReason } from '../../engine/taxTreatment'
import { numberOrZero, positiveRate } from '../../engine/values'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerFullName } from '../../records/contacts/customerNames'
import { buildTaxContext, wasVatLiable } from '../../records/invoices/invoiceTaxes'
import { buildInvoiceTermsFields } from '../../records/invoices/invoiceTermsFields'
import type { CustomerRecord } from '../../records/types/customer'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import type { PartyId } from '../../records/types/stamp'
import { parseIsoDayLocal, todayIso, toIsoDay } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import type { Marks } from '../categories/categories'

/** Whom the invoice goes to; without an id he is not from the address book. */
export type ManualCustomer = {
  customerId: PartyId | null
  company: string
  name: string
  street: string
  postalCode: string
  city: string
  /** In Australia. */
  state?: string | undefined
  /** ISO code. */
  country: string
  vatId: string
  billingEmail: string
  buyerReference: string
}

export type ManualLine = {
  /** Calendar day. */
  date: string | undefined
  description: string
  /**
   * May be undefined while the user types; pricing checks and storing then count it as 0.
   */
  quantity: number | undefined
  unitPrice: number | undefined
  /** Fixed on an imported line until its price changes. */
  vatAmount?: number | undefined
}

/** An invoice by hand as it is entered. */
export type ManualInvoiceInput = Marks & {
  invoiceDate: string | undefined
  customer: ManualCustomer
  lines: readonly ManualLine[]
  customIntroText: string
  customClosingText: string
  /** Picked by hand; else it follows the customer. */
  currency: string | undefined
}

/**
 * With a quantity of 1 but no price and no text it counts as empty, so an untouched row is dropped
 * by `withoutEmptyLines`.
 */
export const emptyLine = (date: string | undefined): ManualLine => ({
  date,
  description: '',
  quantity: 1,
  unitPrice: undefined,
})

/**
 * Serves for an entry of the address book as well as for the snapshot in an invoice. A snapshot
 * brings no id, so `readManualInvoice` sets the id of the invoice afterwards.
 */
export const readCustomer = (customer: CustomerRecord): ManualCustomer => {
  // The address may be missing altogether, hence the empty object. The customer's own country goes
  // before that of the address, and missing texts become empty strings so that the fields of the
  // dialog have a value.
  const { street, postalCode, city, state, country } = resolveCustomerAddress(customer, true) ?? {}
  return {
    customerId: customer.id ?? null,
    company: customer.company ?? '',
    name: customerFullName(customer) || customer.name || '',
    street: street ?? '',
    postalCode: postalCode ?? '',
    city: city ?? '',
    ...(state && { state }),
    country: countryCodeOrEmpty(customer.country || country),
    vatId: customer.kundeUstIdNr ?? '',
    billingEmail: customer.billingEmail || customer.email || '',
    buyerReference: customer.buyerReference ?? '',
  }
}

type Texts = { intro: string; closing: string }

/** Of a stored invoice, or of a new one. */
export function readManualInvoice(
  invoice: InvoiceRecord | undefined,
  { region = 'CH' }: AppSettings,
  usual: Texts,
): ManualInvoiceInput {
  // The day of the invoice is kept in `createdAt`; without a readable one it is today.
  const invoiceDate = toIsoDay(invoice?.createdAt) ?? todayIso()
  const { customerId = null, customerSnapshot, buyerReference } = invoice ?? {}
  // Only a new invoice begins with the country of the business. A stored one without a country
  // must not be given one here, as that could change its VAT.
  const customer = readCustomer({ ...customerSnapshot, ...(!invoice && { country: region }) })
  // A line without a quantity counts as one piece, and without a unit price its amount takes that
  // place: an amount of 50 alone comes back as 1 × 50. A missing or unreadable day becomes the day
  // of the invoice.
  const lines = (invoice?.lines ?? []).map((line) => ({
    date: line.date && parseIsoDayLocal(line.date) ? line.date : invoiceDate,
    description: line.description ?? '',
    quantity: line.quantity ?? 1,
    unitPrice: line.unitPrice ?? line.amount,
    vatAmount: line.vatAmount,
  }))
  // The buyer reference of the invoice wins over that in the snapshot. Texts fall back only when
  // they are missing, so one that was deliberately emptied stays empty. The currency stays
  // undefined for a new invoice and can follow the customer.
  return {
    invoiceDate,
    customer: { ...customer, customerId, ...(buyerReference && { buyerReference }) },
    lines: lines.length > 0 ? lines : [emptyLine(invoiceDate)],
    customIntroText: invoice?.manualIntroText ?? usual.intro,
    customClosingText: invoice?.manualClosingText ?? usual.closing,
    invoiceCategory: invoice?.invoiceCategory ?? '',
    manualDamageType: invoice?.manualDamageType,
    currency: invoice?.currency,
  }
}

/**
 * The settings under which a stored one is edited. Its customer was told the price before where it replaces
 * another one or bills a lent car; with any other, a new business also mends its VAT status.
 */
export const settingsOfEdit = (invoice: InvoiceRecord, settings: AppSettings): AppSettings =>
  invoice.replacesInvoiceId || invoice.rentalAgreementId
    ? { ...settings, mwstPflichtig: wasVatLiable(invoice, settings) }
    : settings

/**
 * The tax rules know the VAT id under the field name of the customer record.
 */
const toTaxedCustomer = ({ country, vatId }: ManualCustomer) => ({ country, kundeUstIdNr: vatId })

/** Customers in the EU pay in euros, where the region bills in more than its own currency. */
function findCurrency({ country }: ManualCustomer, isExempt: boolean, { region }: AppSettings) {
  const own = getDefaultCurrencyCode(region)
  // Comes first, so that a region limited to its own currency gets it whatever the customer's
  // country is.
  if (!getRegionCapabilities(region).allowForeignCurrency) return own
  // An exemption is asked before the country: an exempt customer in Switzerland gets euros, and
  // the francs below are for one without an exemption.
  if (isExempt || isEuCountry(country)) return 'EUR'
  return country === 'CH' ? 'CHF' : own
}

/** What the dialog shows is what is stored. An edited invoice keeps its VAT rate. */
export function priceManualInvoice(
  { customer, lines, currency: picked }: ManualInvoiceInput,
  settings: AppSettings,
  storedRate?: number,
) {
  const { region } = settings
  // The exemption depends on the customer's country and VAT id as typed, so each change of them
  // can change the totals.
  const context = buildTaxContext(settings, toTaxedCustomer(customer))
  const exemption = getVatExemptionReason(context)
  // Two separate reasons lead to no VAT: the business is not liable, or the sale is exempt. In the
  // first case `exemption` may well be null, so `chargesVat` is what tells whether VAT is added.
  const chargesVat = context.sellerIsMwstPflichtig && !exemption
  // The stored rate goes first, then the settings, then the region. An invoice stored with 7.7
  // keeps it when the settings say 8.1; one stored with 0 had no VAT and takes 8.1 if it now
  // becomes taxable.
  const vatRate =
    positiveRate(storedRate) ?? positiveRate(settings.vatRate) ?? getDefaultVatRate(region)
  const currency = picked ?? findCurrency(customer, exemption !== null, settings)
  const totals = computeInvoiceLineTotals({ lines, vatRate, chargesVat, region, currency })
  // `vatRate` is the rate that would apply, even when none is charged. Whoever stores it has to
  // look at `chargesVat` as well.
  return { ...totals, exemption, chargesVat, vatRate, currency }
}

/**
 * A deduction counts too: 1 × -5 is an amount, while 0 × 80 or a missing price is not.
 */
export const hasAmount = ({ quantity, unitPrice }: ManualLine) =>
  numberOrZero(quantity) * numberOrZero(unitPrice) !== 0

/** Rows that were left empty fall away. */
export const withoutEmptyLines = (input: ManualInvoiceInput): ManualInvoiceInput => ({
  ...input,
  lines: input.lines.filter((line) => line.description.trim() || hasAmount(line)),
})

/**
 * At least one line must ask for money. This alone does not rule out a negative sum: 50 and -150
 * pass here and are stopped by `isRefund`, which looks at the net total.
 */
export const isBillable = ({ lines }: ManualInvoiceInput) =>
  lines.some(({ quantity, unitPrice }) => numberOrZero(quantity) * numberOrZero(unitPrice) > 0)

/** Single lines may take something off; an invoice that pays the customer is a credit note. */
export const isRefund = (input: ManualInvoiceInput, settings: AppSettings) =>
  priceManualInvoice(input, settings).netTotal < 0

export const hasCustomer = ({ customer: { company, name } }: ManualInvoiceInput) =>
  Boolean(company.trim() || name.trim())

/** `listed`: as he stands in the address book, which knows more of him than the dialog. */
function toSnapshot(customer: ManualCustomer, listed: CustomerRecord | null | undefined) {
  const { company, name, street, postalCode, city, state, country, billingEmail } = customer
  // The dialog has a single field for the name. It is stored whole as the surname with an empty
  // first name, so that reading it back gives the same name.
  const snapshot: InvoiceCustomerSnapshot = {
    company,
    firstName: '',
    surname: name,
    name,
    email: billingEmail,
    billingEmail,
    kostenStellNr: listed?.kostenStellNr ?? '',
    kundeUstIdNr: customer.vatId,
    country,
    buyerReference: customer.buyerReference,
    billingAddress: { street, postalCode, city, country, ...(state && { state }) },
  }
  // The dialog does not show these two, so they come from the listed customer; one typed in by
  // hand goes without them and gets the terms of the settings.
  const { showContactPersonOnInvoice, paymentTermsDays } = listed ?? {}
  return patchFields(snapshot, { showContactPersonOnInvoice, paymentTermsDays })
}

/** The fields of the invoice; those that it no longer has are `undefined`. */
export function describeManualInvoice(
  input: ManualInvoiceInput,
  settings: AppSettings,
  customers: readonly CustomerRecord[],
  before: Partial<InvoiceRecord> = {},
): Partial<InvoiceRecord> & Pick<InvoiceRecord, 'totals'> {
  const { customer, lines, invoiceDate } = input
  const priced = priceManualInvoice(input, settings, before.totals?.vatRate)
  const { perLine, netTotal, vatAmount, gross, chargesVat, vatRate, currency } = priced
  // Two customers without an id are not the same one, though both ids are null. Without the null
  // check, a typed customer would inherit the terms of another.
  const isSame = customer.customerId !== null && customer.customerId === before.customerId
  // The address book goes first, so new terms reach an edited invoice. The earlier snapshot steps
  // in when the same customer is no longer listed.
  const listed =
    customers.find(({ id }) => id === customer.customerId) ??
    (isSame ? before.customerSnapshot : undefined)
  const customerSnapshot = toSnapshot(customer, listed)
  const day = parseIsoDayLocal(invoiceDate)
  // An unreadable day leaves an edited invoice on its old date; a new one is dated now.
  const createdAt = day?.toISOString() ?? before.createdAt ?? new Date().toISOString()
  // Lines match `perLine` by index, so neither list may be filtered or sorted in between. The rate
  // is stored as 0 when no VAT is charged. The fields set to undefined stand before the spread of
  // the terms: what the terms give overwrites them, and what they leave out is cleared from the
  // earlier invoice, such as the exemption of a customer who moved home.
  return {
    customerId: customer.customerId,
    customerName: (customer.company || customer.name).trim(),
    customerSnapshot,
    kostenStellNr: customerSnapshot.kostenStellNr,
    createdAt,
    lines: lines.map(
      ({ date = invoiceDate, description, vatAmount: fixedVat, ...line }, index) => ({
        jobId: '',
        date: date ?? '',
        vehicle: '',
        reportNumber: '',
        amount: perLine[index],
        description: description.trim(),
        quantity: numberOrZero(line.quantity),
        unitPrice: numberOrZero(line.unitPrice),
        ...(fixedVat !== undefined && { vatAmount: fixedVat }),
      }),
    ),
    totals: { netTotal, vatAmount, gross, vatRate: chargesVat ? vatRate : 0 },
    manualIntroText: input.customIntroText,
    manualClosingText: input.customClosingText,
    invoiceCategory: input.invoiceCategory.trim() || undefined,
    manualDamageType: input.manualDamageType,
    currency,
    vatExemptionType: undefined,
    paymentTermsDays: undefined,
    dueDate: undefined,
    buyerReference: undefined,
    ...buildInvoiceTermsFields({
      customer: customerSnapshot,
      userSettings: settings,
      createdAtIso: createdAt,
      buyerReferenceOverride: customer.buyerReference,
    }),
  }
}
