import type { TaxTreatment } from '../../records/invoices/exportTaxTreatment'
import type { InvoiceRecord } from '../../records/types/invoice'

/** A bill as the VAT return sees it. Amounts stand as on paper: those of a credit note are above 0. */
export type BillRow = {
  id: string
  kind: 'invoice' | 'credit_note' | 'receipt'
  number: string
  /** Calendar day, the empty text when it has none. */
  day: string
  /** On which it was taken back. */
  cancelledDay: string | undefined
  customerName: string
  currency: string
  netTotal: number
  vatAmount: number
  gross: number
  /** Percentage. */
  vatRate: number
  taxTreatment: TaxTreatment
  creditNoteForInvoiceId?: string | undefined
  creditNoteForNumber?: string | undefined
  /** It takes back another row, on the day when that was cancelled. */
  isCancellationReversal?: true
}

/** An invoice or a credit note. */
export type InvoiceExportRow = BillRow & {
  invoice: InvoiceRecord
  dueDate: string
  /** A company is known by its name, not by that of its boss. */
  shownName: string
  /** Net and VAT were worked out from the gross. */
  vatDerivedFromGross: boolean
}
