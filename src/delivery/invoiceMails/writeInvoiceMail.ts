import type { ResolvedCustomer } from '../../data/contacts/customerResolution'
import { resolveDocumentLanguage } from '../../data/documentLanguage'
import { normalizeDunningLevel } from '../../data/invoices/dunningLevels'
import { resolveInvoiceDocumentLanguage } from '../../data/invoices/invoiceDocumentLanguage'
import { isCreditNote } from '../../data/invoices/invoiceFacts'
import {
  resolveBulkTemplateVars,
  resolveInvoiceTemplateVars,
} from '../../data/mailTexts/mailVariables'
import { writeMail } from '../../data/mailTexts/writeMail'
import type { InvoiceRecord } from '../../data/records/invoice'
import { useSettings } from '../../data/state/settings'
import { writeInTones } from '../writeInTones'

const REMINDERS = {
  Zahlungserinnerung: 'zahlungserinnerung',
  '1. Mahnung': '1mahnung',
  '2. Mahnung': '2mahnung',
  '3. Mahnung': 'rechnung',
}

/** A reminder goes out with its own words as soon as the invoice stands at its level. */
function documentTypeOf(invoice: InvoiceRecord) {
  if (isCreditNote(invoice)) return 'gutschrift'
  const level = normalizeDunningLevel(invoice.invoiceStatus)
  return level ? REMINDERS[level] : 'rechnung'
}

export async function writeInvoiceMail(invoice: InvoiceRecord, customer: ResolvedCustomer) {
  const settings = useSettings.getState()
  const language = await resolveInvoiceDocumentLanguage(invoice, settings)
  const documentType = documentTypeOf(invoice)
  const { invoiceSubType } = invoice
  return writeInTones(customer, { settings, language, invoiceSubType }, (tone) => {
    const voice = { settings, language, tone }
    return writeMail(
      { documentType },
      voice,
      resolveInvoiceTemplateVars(invoice, customer.cust, voice),
    )
  })
}

/** In the language of the business. */
export function writeInvoicesMail(invoices: readonly InvoiceRecord[], customer: ResolvedCustomer) {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  const numbers = invoices.map(({ invoiceNumber = '' }) => invoiceNumber)
  const isRecipientAmbiguous = customer.via === 'snapshot'
  return writeInTones(customer, { settings, language, isRecipientAmbiguous }, (tone) => {
    const voice = { settings, language, tone }
    const values = resolveBulkTemplateVars(numbers, customer.cust, voice)
    return writeMail({ documentType: 'rechnung' }, voice, values)
  })
}
