import type { InvoiceBalance } from '../data/invoices/invoiceBalance'
import type { DamageMix } from '../data/invoices/invoiceDamageMix'
import type { InvoiceRecord } from '../data/records/invoice'
import type { RowAction } from './jobActions'

/** An invoice or a credit note as it is listed. */
export type InvoiceRow = {
  id: string
  invoice: InvoiceRecord
  /** With all its credit notes. */
  balance: InvoiceBalance
  isOverdue: boolean
  damage: DamageMix | null
}

/** The next steps of an invoice, and what else can be done with it. */
export type InvoiceAction = RowAction<InvoiceRow>
