import {
  DUNNING_STATUS_LABEL_KEYS,
  normalizeDunningLevel,
} from '../../records/invoices/dunningLevels'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'

/** What the customer got: the invoice, a reminder of it or a credit note. */
export function nameSentInvoice(invoice: InvoiceRecord) {
  const t = currentTexts()
  if (isCreditNote(invoice)) return t.gutschrift
  const level = normalizeDunningLevel(invoice.invoiceStatus)
  const labelKey = level && DUNNING_STATUS_LABEL_KEYS[level]
  return labelKey ? t[labelKey] : t.rechnung
}
