import type { InvoiceBalance } from '../data/invoices/invoiceBalance'
import type { DamageMix } from '../data/invoices/invoiceDamageMix'
import type { EstimateRecord } from '../data/records/estimate'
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
  /** Missing when it bills several, or none that is known here. */
  job: EstimateRecord | undefined
}

/** The next steps of an invoice, and what else can be done with it. */
export type InvoiceAction = RowAction<InvoiceRow>
