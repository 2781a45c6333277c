import { formatMoney } from '../../engine/format'
import { isEuEngineRegion } from '../../engine/regions/regions'
import {
  getInvoiceTitle,
  getOutOfScopeExportNotice,
  getSmallBusinessNotice,
} from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { isCreditNote, isInvoiceCancelled, isSplitHalf } from '../../records/invoices/invoiceFacts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withEnglishTemplateAliases } from '../../utils/templateVariables'
import type { InvoicePdfInput } from './invoicePdfInput'

/** What the document is called. In the EU a credit note by that name would be something else. */
export function nameInvoice(input: InvoicePdfInput, t: TextTable) {
  const { invoice, chargesVat, splitVat } = input
  const { region, language } = input.userSettings
  const number = invoice.invoiceNumber || t.draftPdfLabel
  if (isCreditNote(invoice)) {
    return isEuEngineRegion(region)
      ? { number, title: t.pdfStornorechnungTitle, heading: t.stornorechnungNrLabel }
      : { number, title: t.pdfGutschriftTitle, heading: t.gutschriftNrLabel }
  }
  const hasVat = chargesVat || numberOrZero(splitVat?.vatAmount) > 0
  const nameOr = (usual: string) => getInvoiceTitle(region, language, hasVat, usual)
  return { number, title: nameOr(t.rechnung), heading: nameOr(t.pdfRechnungNrLabel) }
}

/** Cancelled, or paid by now. */
export const asksForNothing = ({ invoice, outstanding }: InvoicePdfInput) =>
  isInvoiceCancelled(invoice) || outstanding === 0

/** Some businesses write the days themselves. */
const NAMES_TERM = /\{(Zahlungsfrist|PaymentTerms)\}|\d\s*(Tag|jour|giorn|dag|d[ií]a|day)/i

/** Greeting and closing, with their places filled. */
export function writeLetterTexts(input: InvoicePdfInput, t: TextTable) {
  const { userSettings, introText, customClosingText } = input
  const values = withEnglishTemplateAliases({
    Kunde: input.customerCompany || input.customerName || '',
    RechnungNr: nameInvoice(input, t).number,
    Datum: input.invoiceDate,
    FirmaName: userSettings.company || '',
    Betrag: formatMoney(input.coverTotals.gesamttotal, input.currency),
    Zahlungsfrist: String(input.paymentTermsDays),
  })
  const usualIntro = userSettings.invoiceIntroCompany || t.pdfDefaultCompanyIntroText
  const closing = customClosingText ?? (userSettings.invoiceClosingText || t.pdfDefaultClosingText)
  // Whoever owes nothing gets no term, not even one that was typed on an invoice that counts no more.
  const isPastTerm =
    asksForNothing(input) &&
    (NAMES_TERM.test(closing) || (closing && isInvoiceCancelled(input.invoice)))
  return {
    intro: fillPlaceholders(introText ?? usualIntro, values),
    closing: fillPlaceholders(isPastTerm ? t.pdfCreditNoteClosingText : closing, values),
  }
}

/** Why no VAT is charged, as the law wants it to be said. */
export function vatNotice(input: InvoicePdfInput, t: TextTable) {
  const { region } = input.userSettings
  switch (input.vatExemptionType) {
    case 'out_of_scope_export':
      return getOutOfScopeExportNotice(t, region)
    case 'reverse_charge':
      return t.pdfReverseChargeNotice
    case 'small_business':
      // Elsewhere no law asks for it.
      return isSplitHalf(input.invoice) || !isEuEngineRegion(region)
        ? ''
        : getSmallBusinessNotice(t, region)
    default:
      return ''
  }
}

export function damageKindLabel({ invoice, userSettings, lines }: InvoicePdfInput, t: TextTable) {
  if (!userSettings.invoiceShowDamageType || isCreditNote(invoice) || isSplitHalf(invoice)) {
    return ''
  }
  const kinds = lines.map(({ damageKind }) => damageKind).filter(Boolean)
  if (kinds.length === 0) kinds.push(invoice.manualDamageType)
  const hasHail = kinds.includes('hagel')
  if (!kinds.includes('park')) return hasHail ? t.invoiceDamageTypeHagel : ''
  return hasHail ? t.invoiceDamageTypeMixed : t.invoiceDamageTypePark
}
