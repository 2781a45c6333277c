import { isSwissOrEmpty, normalizeCountry } from '../../engine/regions/countries'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { findQrAccount, isCreditorAddressIncomplete } from './account'
import { cleanQrField } from './cleanQrField'

export type QrBillParty = {
  name: string
  /** As typed, with the house number. */
  street?: string | undefined
  postalCode: string
  city: string
  /** Two letters. */
  country: string
}

export type QrBillData = {
  creditor: QrBillParty
  creditorIban: string
  /** Missing where nobody is named: the payer fills in the box. */
  debtor: QrBillParty | undefined
  amount: number
  currency: 'CHF' | 'EUR'
  invoiceNumber: string
  useQrReference: boolean
  invoiceLabel: string
}

const QR_COUNTRY_NAME_CODES: { readonly [name: string]: string } = {
  schweiz: 'CH',
  suisse: 'CH',
  svizzera: 'CH',
  switzerland: 'CH',
  deutschland: 'DE',
  allemagne: 'DE',
  germania: 'DE',
  germany: 'DE',
  österreich: 'AT',
  osterreich: 'AT',
  autriche: 'AT',
  austria: 'AT',
  frankreich: 'FR',
  francia: 'FR',
  france: 'FR',
  italien: 'IT',
  italie: 'IT',
  italia: 'IT',
  italy: 'IT',
  liechtenstein: 'LI',
}

export function normalizeQrCountry(typed: string | undefined) {
  const text = typed?.trim() ?? ''
  if (/^[a-z]{2}$/i.test(text)) return text.toUpperCase()
  const code = ownEntry(QR_COUNTRY_NAME_CODES, text.toLowerCase()) ?? normalizeCountry(text)
  return /^[A-Z]{2}$/.test(code) ? code : 'CH'
}

type PartyFields = { [Field in keyof QrBillParty]?: string | undefined }

/** Banks refuse a party without name or town, so such a one counts as not named. */
function readParty({ name, street, postalCode, city, country }: PartyFields) {
  const party: QrBillParty = {
    name: cleanQrField(name, 70),
    street: cleanQrField(street, 70),
    postalCode: cleanQrField(postalCode, 16),
    city: cleanQrField(city, 35),
    country: normalizeQrCountry(country),
  }
  return party.name && party.postalCode && party.city ? party : undefined
}

type EligibilityInput = {
  /** Of the issuer. */
  settings: AppSettings
  customerCountry: string
  invoice: InvoiceRecord
  currency: string
  isCopy: boolean
}

/** Whether the invoice is one that a Swiss bank can be paid with. */
export function shouldAppendQrSlip(input: EligibilityInput) {
  const { settings, customerCountry, invoice, currency, isCopy } = input
  return Boolean(
    settings.qrSlipEnabled &&
      getRegionCapabilities(settings.region).hasQrSlip &&
      (isSwissOrEmpty(customerCountry) || customerCountry === 'LI') &&
      ['CHF', 'EUR'].includes(currency) &&
      !isCreditNote(invoice) &&
      invoice.invoiceStatus !== 'Storniert' &&
      invoice.invoiceNumber &&
      !isCopy,
  )
}

type BillInput = {
  settings: AppSettings
  /** The insurer of a split invoice is not named: his claims department pays. */
  debtor: PartyFields | undefined
  amount: number
  currency: string
  invoiceNumber: string
}

const MOST_PAYABLE = 999_999_999.99

/** Nothing when no valid bill can be made; the invoice then goes out without one. */
export function buildQrBillData(
  { settings, debtor, amount, currency, invoiceNumber }: BillInput,
  texts: Pick<TextTable, 'qrInvoiceLabel'>,
): QrBillData | undefined {
  if (currency !== 'CHF' && currency !== 'EUR') return undefined
  if (!(amount > 0 && amount <= MOST_PAYABLE) || isCreditorAddressIncomplete(settings)) {
    return undefined
  }
  const { qrCreditorName, company, firstName, surname } = settings
  const name = qrCreditorName || company || [firstName, surname].filter(Boolean).join(' ')
  const creditor = readParty({ ...settings, name })
  const account = findQrAccount(settings, currency)
  return (
    creditor &&
    account && {
      creditor,
      creditorIban: account.iban,
      useQrReference: account.hasReference,
      debtor: debtor && readParty(debtor),
      amount,
      currency,
      invoiceNumber,
      invoiceLabel: texts.qrInvoiceLabel || 'Rechnung',
    }
  )
}
