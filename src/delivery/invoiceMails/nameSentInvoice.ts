import { DUNNING_STATUS_LABEL_KEYS, normalizeDunningLevel } from '../../data/invoices/dunningLevels'
import { isCreditNote } from '../../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'

/** What the customer got: the invoice, a reminder of it or a credit note. */
export function nameSentInvoice(invoice: InvoiceRecord) {
  const t = currentTexts()
  if (isCreditNote(invoice)) return t.gutschrift
  const level = normalizeDunningLevel(invoice.invoiceStatus)
  const labelKey = level && DUNNING_STATUS_LABEL_KEYS[level]
  return labelKey ? t[labelKey] : t.rechnung
}
