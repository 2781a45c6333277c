/*
 * Composes the words that open an invoice. Manual invoices return early with their own text;
 * others get a greeting, followed for subcontractor invoices by a notice that the work was
 * reported as finished. The language is passed down to both parts, while customers and own texts
 * come from the current state of the stores.
 */
import { formatDate } from '../../engine/format'
import { isPrivateCustomer } from '../../records/contacts/customerKind'
import { getTranslations } from '../../records/getTranslations'
import type { InvoiceRecord } from '../../records/types/invoice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { resolveDocumentLanguage, settingsLanguageIs } from '../documentLanguage'
import { useMasterLists } from '../stores/masterLists'
import { useSettings } from '../stores/settings'

/** The greeting and the first words of an invoice. A credit note has its own. */
export function resolveInvoiceIntroText(
  invoice: InvoiceRecord,
  language = resolveDocumentLanguage(useSettings.getState()),
) {
  const { t } = getTranslations(language)
  if (invoice.invoiceType === 'manual') {
    // Only a missing text falls back to the default; an empty one is kept.
    return invoice.manualIntroText ?? t.pdfManualInvoiceIntroText
  }
  // Without a notice the second part is empty, and trim removes the blank lines left by the join.
  return [greet(invoice, language), tellCompletion(invoice, language)].join('\n\n').trim()
}

/**
 * The snapshot on the invoice wins over the master list, so later edits to the customer do not
 * alter the greeting.
 */
function findCustomer({ customerSnapshot, customerId }: InvoiceRecord) {
  const { customers } = useMasterLists.getState()
  return customerSnapshot ?? customers.find(({ id }) => id === customerId)
}

function greet(invoice: InvoiceRecord, language: string | undefined) {
  const { t } = getTranslations(language)
  const settings = useSettings.getState()
  // What the business wrote itself is in one language only.
  const own = settingsLanguageIs(settings, language) ? settings : {}
  const customer = findCustomer(invoice)
  if (!customer?.salutation || !isPrivateCustomer(customer)) {
    // An own text left empty also falls through to the translation.
    return own.invoiceIntroCompany || t.pdfDefaultCompanyIntroText
  }
  // Any salutation other than 'mrs' gets the male greeting.
  const text =
    customer.salutation === 'mrs'
      ? own.invoiceIntroPrivateFemale || t.pdfDefaultFemaleIntroText
      : own.invoiceIntroPrivateMale || t.pdfDefaultMaleIntroText
  const surname = customer.surname ?? ''
  // Both placeholder names stand for the surname, so texts may use either.
  return fillPlaceholders(text, { Nachname: surname, LastName: surname }).trim()
}

/** The principal sees on the invoice that he has been told of the finished work, and of its changes. */
function tellCompletion(
  { invoiceSubType, subCompletionInfo }: InvoiceRecord,
  language: string | undefined,
) {
  if (invoiceSubType !== 'sub_invoice' || !subCompletionInfo) return ''
  const { t } = getTranslations(language)
  const { sentAt, rapportModified, changeNote } = subCompletionInfo
  const notice = rapportModified ? t.pdfSubDeviationNoticeModified : t.pdfSubDeviationNotice
  const changes = rapportModified && changeNote ? `\n${t.subChangesLabel}: ${changeNote}` : ''
  // The changes are added after the date is filled in, so a '{datum}' typed in the note stays as
  // it is.
  return notice.replace('{datum}', formatDate(sentAt)) + changes
}
