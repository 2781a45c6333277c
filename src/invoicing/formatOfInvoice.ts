import { getCurrencyFormat } from '../engine/currencies'
import { getInvoiceCurrency } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { useSettings } from '../storage/stores/settings'

/** Older invoices name no currency: they are in that of the business. */
export const formatOfInvoice = (invoice: InvoiceRecord) =>
  getCurrencyFormat(getInvoiceCurrency(invoice, useSettings.getState().region))
