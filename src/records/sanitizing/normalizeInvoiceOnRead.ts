import { readEarlierInvoice } from '../invoices/payments'
import type { InvoiceRecord } from '../types/invoice'
import { fitInvoiceShape } from './invoiceShape'

/** Older releases stored the VAT rate as a fraction; to four places, since 0.07 × 100 is not 7. */
export function normalizeInvoiceOnRead(row: InvoiceRecord): InvoiceRecord {
  const invoice = readEarlierInvoice(fitInvoiceShape(row))
  const { vatRate = 0 } = invoice.totals ?? {}
  if (vatRate <= 0 || vatRate >= 1) return invoice
  return { ...invoice, totals: { ...invoice.totals, vatRate: Math.round(vatRate * 1e6) / 1e4 } }
}
