import { isCreditNote } from '../../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { invoiceCivilDateIso } from '../../host/jobFolders/documentFolders'

/** What the user calls it, in his language and not in that of the document. */
export function nameInvoiceKind(invoice: InvoiceRecord) {
  const t = currentTexts()
  if (!isCreditNote(invoice)) return t.rechnung
  return isEuEngineRegion(useSettings.getState().region) ? t.stornorechnungLabel : t.gutschrift
}

export function getInvoicePdfName(invoice: InvoiceRecord, isCopy = false) {
  const copy = isCopy ? ` - ${currentTexts().kopieFilenameSuffix}` : ''
  const kind = nameInvoiceKind(invoice)
  return `${invoiceCivilDateIso(invoice)} [ ${kind} ] ${invoice.invoiceNumber}${copy}.pdf`
}
