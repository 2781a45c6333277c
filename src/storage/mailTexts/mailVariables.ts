/*
 * Collects the values that fill the placeholders of a mail, for one job, one invoice or several
 * documents at once. Customer, salutation, date and company come from one shared helper; each
 * resolver adds its own numbers, amount and payment term, then hands the whole to
 * withEnglishTemplateAliases. Values that don't apply are given as empty texts instead of being
 * left out, because a placeholder without a value would stay visible in the mail.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatNumber } from '../../engine/format'
import type { Maybe } from '../../engine/types'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { getTranslations } from '../../records/getTranslations'
import { getInvoiceCurrency, isCreditNote } from '../../records/invoices/invoiceFacts'
import { resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { buildEmailSalutation } from '../../records/mailTexts/mailSalutation'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { joinNameParts } from '../../utils/joinTexts'
import { type TemplateVariables, withEnglishTemplateAliases } from '../../utils/templateVariables'
import { type MailVoice, ownMailTexts } from './writeMail'

type Customer = Maybe<CustomerRecord>

/** A company is named before its contact person, however it stands in the address book. */
const sharedVariables = (customer: Customer, addressee: Customer, voice: MailVoice) => ({
  Kunde: customerDisplayName(customer, false),
  Anrede: buildEmailSalutation(
    addressee,
    voice.tone,
    getTranslations(voice.language).t,
    ownMailTexts(voice),
  ),
  Datum: formatDate(new Date()),
  FirmaName: voice.settings.company ?? '',
})

/**
 * A term of 0 counts as not set, so it gives 30 as well.
 */
const usualTerms = ({ settings }: MailVoice) => String(settings.paymentTermsDays || 30)

const termsOf = (invoice: InvoiceRecord, { settings }: MailVoice) =>
  String(resolvePaymentTerms(invoice, settings).termsDays)

/** Of the address book alone where the job names one of its customers. */
function customerOf(job: EstimateRecord, customers: readonly CustomerRecord[]) {
  // The customer chosen in the job goes before the one in its snapshot. If the id is no longer in
  // the address book, the result is undefined and not the snapshot, which is used only where
  // neither place has an id.
  const id = job.estimatePayload?.customerId || job.customerSnapshot?.id
  return id ? customers.find((customer) => customer.id === id) : job.customerSnapshot
}

/**
 * `customers` has to be the list to search, since customerOf looks nowhere else. Without `invoice`
 * its number stays empty and the payment term is the usual one.
 */
type JobMail = {
  customers: readonly CustomerRecord[]
  invoice?: Maybe<InvoiceRecord>
  /** Who is greeted, where that is not the customer; null for nobody by name. */
  addressee?: Customer
  /** They win over the values of the job. */
  extra?: TemplateVariables
}

/**
 * A missing `addressee` means the customer, while null is passed on, so the two must not be merged
 * with `??`. `extra` is spread last but before the aliases are added, so they are made from the
 * values that won.
 */
export function resolveJobTemplateVars(
  job: EstimateRecord,
  voice: MailVoice,
  { customers, invoice, addressee, extra }: JobMail,
) {
  const { vehicle, auftragsNr = '' } = job.estimatePayload ?? {}
  // Also stands in for the number of the estimate where the job has none of its own.
  const reportNumber = getOutsideNumber(job)
  const invoiceNumber = invoice?.invoiceNumber ?? ''
  const customer = customerOf(job, customers)
  return withEnglishTemplateAliases({
    ...sharedVariables(customer, addressee === undefined ? customer : addressee, voice),
    RapportNr: reportNumber,
    RapportNrs: reportNumber,
    KVANr: job.kvaNr || reportNumber,
    RechnungNr: invoiceNumber,
    Fahrzeug: joinNameParts(vehicle?.make, vehicle?.model),
    Kennzeichen: vehicle?.licensePlate ?? '',
    Betrag: formatNumber(job.totalCHF ?? 0, getJobCurrencyFormat(job)),
    Anzahl: '1',
    Zahlungsfrist: invoice ? termsOf(invoice, voice) : usualTerms(voice),
    AuftragsNr: auftragsNr,
    ChassisNr: vehicle?.chassisNr ?? '',
    reportNumber,
    invoiceNumber,
    invoiceDate: formatDate(invoice?.createdAt),
    ...extra,
  })
}

export function resolveInvoiceTemplateVars(
  invoice: InvoiceRecord,
  customer: Customer,
  voice: MailVoice,
) {
  const ownNumber = invoice.invoiceNumber ?? ''
  const isCredit = isCreditNote(invoice)
  // For a credit note this is the invoice being credited: GS-1 for RE-9 gives RechnungNr RE-9 and
  // GutschriftNr GS-1. Where that invoice isn't named the number stays empty, so that the credit
  // note's own never passes for it.
  const billedNumber = isCredit ? (invoice.creditNoteForInvoiceNumber ?? '') : ownNumber
  return withEnglishTemplateAliases({
    ...sharedVariables(customer, customer, voice),
    RapportNr: '',
    RapportNrs: '',
    KVANr: '',
    RechnungNr: billedNumber,
    GutschriftNr: isCredit ? ownNumber : '',
    Fahrzeug: '',
    Kennzeichen: '',
    Betrag: formatNumber(
      invoice.totals?.gross ?? 0,
      getCurrencyFormat(getInvoiceCurrency(invoice, voice.settings.region)),
    ),
    Anzahl: '1',
    Zahlungsfrist: termsOf(invoice, voice),
    AuftragsNr: '',
    ChassisNr: '',
    reportNumber: '',
    invoiceNumber: billedNumber,
    invoiceDate: formatDate(invoice.createdAt ?? new Date()),
  })
}

/** For one mail with several documents, by their numbers. */
export function resolveBulkTemplateVars(
  numbers: readonly string[],
  customer: Customer,
  voice: MailVoice,
) {
  // Each kind of number gets the same list, so a template may use whichever it likes: R-1 and R-2
  // give "R-1, R-2" and an Anzahl of 2. There is no single amount, so Betrag stays empty.
  const joined = numbers.join(', ')
  return withEnglishTemplateAliases({
    ...sharedVariables(customer, customer, voice),
    RapportNr: joined,
    RapportNrs: joined,
    KVANr: joined,
    RechnungNr: joined,
    Fahrzeug: '',
    Kennzeichen: '',
    Betrag: '',
    Anzahl: String(numbers.length),
    Zahlungsfrist: usualTerms(voice),
    AuftragsNr: '',
    ChassisNr: '',
  })
}
