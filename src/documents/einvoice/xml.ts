/*
 * Writes an invoice as Cross Industry Invoice XML, put together from plain strings. `element`
 * gives a leaf that is written in any case, `filled` one that vanishes with its text, and `group`
 * a parent that vanishes once nothing is left in it, so missing data drop whole branches without
 * conditions in the builders. `buildZugferdXml` settles one VAT category and hands it to the lines
 * and to the settlement. The schema fixes the order of the children, so a new element has to go in
 * its proper place.
 */
import { round2 } from '../../engine/money'
import { countryCodeOrEmpty } from '../../engine/regions/countries'
import { isFiniteNumber, trimmedText } from '../../engine/values'
import { shouldShowContactPerson } from '../../records/contacts/customerAddress'
import { customerFullName } from '../../records/contacts/customerNames'
import { personFullName } from '../../records/contacts/personFullName'
import {
  einvoiceBuyerAddress,
  einvoiceBuyerName,
  einvoicePartyName,
  einvoiceVatId,
  invoiceTypeCode,
  type SentinelLineLabels,
} from '../../records/invoices/einvoiceTexts'
import type { CustomerRecord } from '../../records/types/customer'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { escapeXml, formatXmlAmount, formatXmlDate, formatXmlDecimal } from '../../utils/xmlText'
import { einvoiceLineName, latestLineDate } from './lineTexts'
import { getZugferdVatCategory, type ZugferdVatCategory } from './vatCategory'

export type ZugferdInput = {
  invoice: InvoiceRecord
  /** Of the issuer. */
  userSettings: AppSettings
  /** Missing: as he was when the invoice was written. */
  customer?: CustomerRecord | null | undefined
  /** Where part of the total was paid, credited or written off. */
  outstanding?: number | undefined
  /**
   * Without them, the lines that stand for no job can't get their names in the document's
   * language.
   */
  sentinelLineLabels?: SentinelLineLabels | undefined
}

type Attributes = { [name: string]: string }

/**
 * Values and attribute texts are escaped, but names are not, so names must be constants of the
 * code. The element is written even for an empty value.
 */
function element(name: string, value: unknown, attributes: Attributes = {}) {
  const written = Object.entries(attributes).map(([key, text]) => ` ${key}="${escapeXml(text)}"`)
  return `<${name}${written.join('')}>${escapeXml(value)}</${name}>`
}

/** Left out when there is nothing to say. */
const filled = (name: string, text: string, attributes?: Attributes) =>
  text && element(name, text, attributes)

/** Left out when nothing stands in it. */
function group(name: string, ...content: readonly string[]) {
  // Arguments are evaluated first, so the children are finished text by now. Empty ones are
  // dropped before joining and leave no blank lines.
  const inner = content.filter(Boolean).join('\n')
  return inner && `<${name}>\n${inner}\n</${name}>`
}

/**
 * When `formatXmlDate` gives no text, the inner element goes and takes the outer one with it, so
 * no empty date is written.
 */
const day = (name: string, value: string | undefined) => {
  const text = formatXmlDate(value)
  return group(name, filled('udt:DateTimeString', text, { format: '102' }))
}

/**
 * Unlike `filled`, this also writes an amount of 0, which the totals need.
 */
const amount = (name: string, value: unknown, attributes?: Attributes) =>
  element(name, formatXmlAmount(value), attributes)

/**
 * One line of the invoice. `index` counts from 0 but the line id from 1, and that same number
 * serves `einvoiceLineName` as its last resort. A VAT rate or category on the line itself wins
 * over that of the invoice.
 */
export function buildZugferdLineItemXml(
  line: InvoiceLine,
  index: number,
  category: ZugferdVatCategory,
  labels?: SentinelLineLabels,
) {
  // A missing, zero or negative quantity becomes 1, which also keeps the division below from
  // dividing by zero.
  const quantity = isFiniteNumber(line.quantity) && line.quantity > 0 ? line.quantity : 1
  // A given price is taken as it is, 0 included. Otherwise it is worked out from the amount: 100
  // for 4 pieces gives 25.
  const unitPrice = isFiniteNumber(line.unitPrice)
    ? line.unitPrice
    : round2((line.amount ?? 0) / quantity)
  // A line rate of 0 is a real rate and is kept; only a missing or unusable one falls back to that
  // of the invoice.
  const rate = isFiniteNumber(line.vatRate) ? line.vatRate : category.rate
  return group(
    'ram:IncludedSupplyChainTradeLineItem',
    group('ram:AssociatedDocumentLineDocument', element('ram:LineID', index + 1)),
    group(
      'ram:SpecifiedTradeProduct',
      element('ram:Name', einvoiceLineName(line, index + 1, labels)),
    ),
    group(
      'ram:SpecifiedLineTradeAgreement',
      group('ram:NetPriceProductTradePrice', amount('ram:ChargeAmount', unitPrice)),
    ),
    group(
      'ram:SpecifiedLineTradeDelivery',
      element('ram:BilledQuantity', quantity, { unitCode: line.unitCode || 'C62' }),
    ),
    group(
      'ram:SpecifiedLineTradeSettlement',
      group(
        'ram:ApplicableTradeTax',
        element('ram:TypeCode', 'VAT'),
        element('ram:CategoryCode', line.vatCategoryCode || category.categoryCode),
        element('ram:RateApplicablePercent', formatXmlDecimal(rate)),
      ),
      group(
        'ram:SpecifiedTradeSettlementLineMonetarySummation',
        amount('ram:LineTotalAmount', line.amount),
      ),
    ),
  )
}

/**
 * What `buildParty` can tell of either side. Name, postal code, street, town and country are
 * written even when empty; the other fields vanish with their text.
 */
type Party = {
  id?: string
  name: string
  person: string
  phone?: string
  email: string
  street: string | undefined
  postalCode: string | undefined
  city: string | undefined
  country: string
  vatId: string
  taxNumber?: string
}

/**
 * The email is written twice, as part of the contact and as the electronic address of the party.
 * VAT id and tax number each get a registration of their own, so either can be missing without
 * touching the other.
 */
const buildParty = (role: string, party: Party) =>
  group(
    role,
    filled('ram:ID', party.id ?? ''),
    element('ram:Name', party.name),
    group(
      'ram:DefinedTradeContact',
      filled('ram:PersonName', party.person),
      group('ram:TelephoneUniversalCommunication', filled('ram:CompleteNumber', party.phone ?? '')),
      group('ram:EmailURIUniversalCommunication', filled('ram:URIID', party.email)),
    ),
    group(
      'ram:PostalTradeAddress',
      element('ram:PostcodeCode', party.postalCode),
      element('ram:LineOne', party.street),
      element('ram:CityName', party.city),
      element('ram:CountryID', party.country),
    ),
    group('ram:URIUniversalCommunication', filled('ram:URIID', party.email, { schemeID: 'EM' })),
    group('ram:SpecifiedTaxRegistration', filled('ram:ID', party.vatId, { schemeID: 'VA' })),
    group(
      'ram:SpecifiedTaxRegistration',
      filled('ram:ID', party.taxNumber ?? '', { schemeID: 'FC' }),
    ),
  )

/**
 * Without a VAT id the tax number also becomes the `ram:ID` of the seller, so that he can still be
 * identified; with one, that element is left out. The country is the one in the settings if it is
 * known, then the region, then `DE`.
 */
function buildSeller(settings: AppSettings) {
  const vatId = einvoiceVatId(settings.vatNumber)
  const taxNumber = trimmedText(settings.steuernummer)
  return buildParty('ram:SellerTradeParty', {
    ...(!vatId && { id: taxNumber }),
    name: einvoicePartyName(settings),
    person: personFullName(settings) || trimmedText(settings.inhaber),
    phone: trimmedText(settings.phone),
    email: trimmedText(settings.email),
    street: settings.street,
    postalCode: settings.postalCode,
    city: settings.city,
    country: countryCodeOrEmpty(settings.country) || (settings.region || 'DE').toUpperCase(),
    vatId,
    taxNumber,
  })
}

/**
 * The address is spread first so that the country below can replace its own: an empty one is
 * written as `DE`, though `validateZugferdInput` still reports it. An address for bills wins over
 * the general email.
 */
function buildBuyer(customer: CustomerRecord) {
  const address = einvoiceBuyerAddress(customer)
  return buildParty('ram:BuyerTradeParty', {
    ...address,
    name: einvoiceBuyerName(customer),
    person: shouldShowContactPerson(customer) ? customerFullName(customer) : '',
    email: trimmedText(customer.billingEmail) || trimmedText(customer.email),
    country: address.country || 'DE',
    vatId: einvoiceVatId(customer.kundeUstIdNr),
  })
}

function buildPaymentMeans(settings: AppSettings) {
  // IBANs are often typed in groups of four, so the spaces inside are taken out as well.
  const iban = trimmedText(settings.iban).replace(/\s/g, '')
  const owner = trimmedText(settings.accountName) || einvoicePartyName(settings)
  // Needed because `element` would write the type code and the text even without an account.
  if (!iban) return ''
  return group(
    'ram:SpecifiedTradeSettlementPaymentMeans',
    element('ram:TypeCode', '58'),
    element('ram:Information', 'SEPA-Überweisung'),
    group(
      'ram:PayeePartyCreditorFinancialAccount',
      element('ram:IBANID', iban),
      filled('ram:AccountName', owner),
    ),
    group(
      'ram:PayeeSpecifiedCreditorFinancialInstitution',
      filled('ram:BICID', trimmedText(settings.swift)),
    ),
  )
}

/**
 * The terms in words. Credit notes are told apart first, since a number of days would make no
 * sense where the recipient has nothing to pay.
 */
function describePaymentTerms(invoice: InvoiceRecord) {
  const { paymentTermsDays, dueDate } = invoice
  if (isCredit(invoice)) {
    return 'Gutschrift — Verrechnung, keine Zahlung durch den Rechnungsempfänger'
  }
  if (isFiniteNumber(paymentTermsDays)) return `Zahlbar innerhalb von ${paymentTermsDays} Tagen`
  // With a due date the text stays empty, because the date is written beside it. Without one, this
  // sentence keeps the terms from vanishing altogether.
  return formatXmlDate(dueDate) ? '' : 'Zahlbar sofort nach Rechnungserhalt'
}

/**
 * Follows the same `invoiceTypeCode` that is written as the type of the document, so note, terms
 * and reference can't disagree with it.
 */
const isCredit = (invoice: InvoiceRecord) => invoiceTypeCode(invoice) === '381'

/**
 * Payment, VAT and totals of the whole invoice. Charges and allowances are written as 0, so the
 * sum of the lines and the tax basis are both the net total. The reference to an earlier invoice
 * appears on credit notes alone.
 */
function buildSettlement(
  { invoice, userSettings: settings, outstanding }: ZugferdInput,
  category: ZugferdVatCategory,
) {
  const { netTotal, vatAmount, gross } = invoice.totals ?? {}
  // `??` keeps an outstanding amount of 0, as for a paid invoice. With 119 gross and 19
  // outstanding, 100 is written as prepaid and 19 as due; with nothing given, 0 is prepaid and all
  // of it due.
  const due = outstanding ?? gross
  const currency = invoice.currency || 'EUR'
  return group(
    'ram:ApplicableHeaderTradeSettlement',
    element('ram:PaymentReference', invoice.invoiceNumber),
    element('ram:InvoiceCurrencyCode', currency),
    buildPaymentMeans(settings),
    group(
      'ram:ApplicableTradeTax',
      amount('ram:CalculatedAmount', vatAmount),
      element('ram:TypeCode', 'VAT'),
      filled('ram:ExemptionReason', category.exemptionReason ?? ''),
      amount('ram:BasisAmount', netTotal),
      element('ram:CategoryCode', category.categoryCode),
      filled('ram:ExemptionReasonCode', category.exemptionReasonCode ?? ''),
      element('ram:RateApplicablePercent', formatXmlDecimal(category.rate)),
    ),
    group(
      'ram:SpecifiedTradePaymentTerms',
      filled('ram:Description', describePaymentTerms(invoice)),
      day('ram:DueDateDateTime', invoice.dueDate),
    ),
    group(
      'ram:SpecifiedTradeSettlementHeaderMonetarySummation',
      amount('ram:LineTotalAmount', netTotal),
      amount('ram:ChargeTotalAmount', 0),
      amount('ram:AllowanceTotalAmount', 0),
      amount('ram:TaxBasisTotalAmount', netTotal),
      amount('ram:TaxTotalAmount', vatAmount, { currencyID: currency }),
      amount('ram:GrandTotalAmount', gross),
      amount('ram:TotalPrepaidAmount', round2((gross ?? 0) - (due ?? 0))),
      amount('ram:DuePayableAmount', due),
    ),
    group(
      'ram:InvoiceReferencedDocument',
      filled(
        'ram:IssuerAssignedID',
        isCredit(invoice) ? trimmedText(invoice.creditNoteForInvoiceNumber) : '',
      ),
    ),
  )
}

/**
 * A prefix that is used in an element name has to be declared here, or parsers that heed
 * namespaces refuse the document.
 */
const NAMESPACES = Object.entries({
  rsm: 'CrossIndustryInvoice',
  ram: 'ReusableAggregateBusinessInformationEntity',
  qdt: 'QualifiedDataType',
  udt: 'UnqualifiedDataType',
}).map(([prefix, name]) => `xmlns:${prefix}="urn:un:unece:uncefact:data:standard:${name}:100"`)

/** The invoice as accounting programs read it. What it needs is checked by `validateZugferdInput`. */
export function buildZugferdXml(input: ZugferdInput): string {
  const { invoice, userSettings: settings, sentinelLineLabels: labels } = input
  // The empty record as last resort lets the builders read fields without asking whether there is
  // a customer.
  const customer: CustomerRecord = input.customer ?? invoice.customerSnapshot ?? {}
  const { invoiceNumber, createdAt, creditNoteReason, manualClosingText } = invoice
  const category = getZugferdVatCategory(
    invoice,
    settings.region || invoice.region,
    settings.mwstPflichtig !== false,
  )
  // The reason counts for credit notes only. When it is blank, the closing text takes its place,
  // and without either the note is left out.
  const note =
    (isCredit(invoice) && trimmedText(creditNoteReason)) || trimmedText(manualClosingText)
  const { buyerReference, kostenStellNr } = customer
  // The first that isn't blank wins, from the most specific to the most general. The invoice
  // number comes last, so the reference is empty only when that is missing too.
  const references = [invoice.buyerReference, buyerReference, kostenStellNr, invoiceNumber]
  // Context, document and transaction, in this order. Inside the transaction the lines come before
  // agreement, delivery and settlement. When no line tells a day, the day of the invoice stands
  // for the delivery.
  const content = [
    group(
      'rsm:ExchangedDocumentContext',
      group(
        'ram:BusinessProcessSpecifiedDocumentContextParameter',
        element('ram:ID', 'urn:fdc:peppol.eu:2017:poacc:billing:01:1.0'),
      ),
      group(
        'ram:GuidelineSpecifiedDocumentContextParameter',
        element('ram:ID', 'urn:cen.eu:en16931:2017'),
      ),
    ),
    group(
      'rsm:ExchangedDocument',
      element('ram:ID', invoiceNumber),
      element('ram:TypeCode', invoiceTypeCode(invoice)),
      day('ram:IssueDateTime', createdAt),
      group('ram:IncludedNote', filled('ram:Content', note)),
    ),
    group(
      'rsm:SupplyChainTradeTransaction',
      ...(invoice.lines ?? []).map((line, index) =>
        buildZugferdLineItemXml(line, index, category, labels),
      ),
      group(
        'ram:ApplicableHeaderTradeAgreement',
        element('ram:BuyerReference', references.map(trimmedText).find(Boolean)),
        buildSeller(settings),
        buildBuyer(customer),
      ),
      group(
        'ram:ApplicableHeaderTradeDelivery',
        group(
          'ram:ActualDeliverySupplyChainEvent',
          day('ram:OccurrenceDateTime', latestLineDate(invoice) ?? createdAt),
        ),
      ),
      buildSettlement(input, category),
    ),
  ]
  // The root is put together by hand because it carries the namespaces, and `group` takes no
  // attributes.
  return [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<rsm:CrossIndustryInvoice ${NAMESPACES.join(' ')}>`,
    ...content,
    '</rsm:CrossIndustryInvoice>\n',
  ].join('\n')
}
