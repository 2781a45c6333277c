import { getInvoiceCurrency } from '../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../data/records/invoice'
import { useSettings } from '../data/state/settings'
import { getCurrencyFormat } from '../engine/currencies'

/** Older invoices name no currency: they are in that of the business. */
export const formatOfInvoice = (invoice: InvoiceRecord) =>
  getCurrencyFormat(getInvoiceCurrency(invoice, useSettings.getState().region))
