import { isCreditNote } from '../../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { invoiceCivilDateIso } from '../../host/jobFolders/documentFolders'

/** Files are named for the user, so in his language and not in that of the document. */
export function getInvoicePdfName(invoice: InvoiceRecord, isCopy = false) {
  const t = currentTexts()
  const creditNote = isEuEngineRegion(useSettings.getState().region)
    ? t.stornorechnungLabel
    : t.gutschrift
  const kind = isCreditNote(invoice) ? creditNote : t.rechnung
  const copy = isCopy ? ` - ${t.kopieFilenameSuffix}` : ''
  return `${invoiceCivilDateIso(invoice)} [ ${kind} ] ${invoice.invoiceNumber}${copy}.pdf`
}
