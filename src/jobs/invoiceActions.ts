import type { InvoiceBalance } from '../records/invoices/invoiceBalance'
import type { DamageMix } from '../records/invoices/invoiceDamageMix'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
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
