/*
 * Writes the texts of mails that bring invoices or remind of them. One invoice gets the template
 * of its document type in the language resolved for that invoice; several share one letter filled
 * from their numbers. Both read the settings once and hand writeInTones a callback that writes the
 * mail for a given tone, so the versions differ in tone but share language and settings.
 */
import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { REMINDERS, type Reminder } from '../../records/invoices/dunningLevels'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { getSeveralReminder } from '../../records/mailTexts/severalReminders'
import type { InvoiceRecord } from '../../records/types/invoice'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { resolveInvoiceDocumentLanguage } from '../../storage/invoices/invoiceDocumentLanguage'
import {
  resolveBulkTemplateVars,
  resolveInvoiceTemplateVars,
} from '../../storage/mailTexts/mailVariables'
import { writeMail, writeUsualMail } from '../../storage/mailTexts/writeMail'
import { useSettings } from '../../storage/stores/settings'
import type { MailTexts } from '../mailDraft'
import { writeInTones } from '../writeInTones'

const LETTERS = {
  Zahlungserinnerung: 'zahlungserinnerung',
  '1. Mahnung': '1mahnung',
  '2. Mahnung': '2mahnung',
}

function documentTypeOf(invoice: InvoiceRecord, reminder: Reminder | undefined) {
  // Comes first, so a credit note keeps its own template even when a reminder is passed.
  if (isCreditNote(invoice)) return 'gutschrift'
  return reminder ? LETTERS[reminder] : 'rechnung'
}

/** Only for whoever is reminded at all. */
export const writeLetters = async (
  proposed: Reminder | undefined,
  write: (reminder: Reminder) => MailTexts | Promise<MailTexts>,
) =>
  proposed &&
  Promise.all(REMINDERS.map(async (reminder) => ({ ...(await write(reminder)), reminder })))

export async function writeInvoiceMail(
  invoice: InvoiceRecord,
  customer: ResolvedCustomer,
  reminder: Reminder | undefined,
) {
  const settings = useSettings.getState()
  const language = await resolveInvoiceDocumentLanguage(invoice, settings)
  const documentType = documentTypeOf(invoice, reminder)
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
export function writeInvoicesMail(
  invoices: readonly InvoiceRecord[],
  customer: ResolvedCustomer,
  reminder: Reminder | undefined,
) {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  // An invoice without a number stays in the list as '', so the list is as long as the selection.
  const numbers = invoices.map(({ invoiceNumber = '' }) => invoiceNumber)
  const isRecipientAmbiguous = customer.via === 'snapshot'
  return writeInTones(customer, { settings, language, isRecipientAmbiguous }, (tone) => {
    const voice = { settings, language, tone }
    const values = resolveBulkTemplateVars(numbers, customer.cust, voice)
    // Without a reminder the mail takes the same 'rechnung' document type as a single invoice,
    // filled with the values for several.
    if (!reminder) {
      return writeMail({ documentType: 'rechnung' }, voice, values)
    }
    // A reminder for several invoices brings its own letter, picked by reminder, region, tone and
    // language, and so goes through writeUsualMail instead of a document type.
    const letter = getSeveralReminder(reminder, settings.region, tone, language)
    return writeUsualMail(letter, voice, values)
  })
}
