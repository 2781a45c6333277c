import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { normalizeDunningLevel } from '../../records/invoices/dunningLevels'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { resolveInvoiceDocumentLanguage } from '../../storage/invoices/invoiceDocumentLanguage'
import {
  resolveBulkTemplateVars,
  resolveInvoiceTemplateVars,
} from '../../storage/mailTexts/mailVariables'
import { writeMail } from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'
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
