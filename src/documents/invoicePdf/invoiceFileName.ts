/*
 * Names the file of an invoice and the kind of document it is, with the words taken from the
 * user's language.
 */
import { isEuEngineRegion } from '../../engine/regions/regions'
import { invoiceCivilDateIso } from '../../host/jobFolders/documentFolders'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'

/** What the user calls it, in his language and not in that of the document. */
export function nameInvoiceKind(invoice: InvoiceRecord) {
  const t = currentTexts()
  if (!isCreditNote(invoice)) return t.rechnung
  // The region of the user's settings decides here, not the one on the invoice.
  return isEuEngineRegion(useSettings.getState().region) ? t.stornorechnungLabel : t.gutschrift
}

export function getInvoicePdfName(invoice: InvoiceRecord, isCopy = false) {
  const copy = isCopy ? ` - ${currentTexts().kopieFilenameSuffix}` : ''
  const kind = nameInvoiceKind(invoice)
  // A copy gives, for example, "2026-06-01 [ Rechnung ] RE-7 - Kopie.pdf".
  return `${invoiceCivilDateIso(invoice)} [ ${kind} ] ${invoice.invoiceNumber}${copy}.pdf`
}
