import type { InvoiceAction, InvoiceRow } from '../../jobs/invoiceActions'
import type { BatchAction } from '../../jobs/jobActions'
import type { JobSign, MarkSource } from '../../jobs/jobMarks'

/** What the features put into the rows of the invoices, each list in the order of the screen. */
export type InvoiceParts = {
  /** The row itself is the button for it. */
  main: InvoiceAction
  /** Of the job that an invoice bills alone. */
  signs: readonly MarkSource<JobSign>[]
  /** The first that an invoice offers is its next step, and stands in the row by name. */
  steps: readonly InvoiceAction[]
  menu: readonly (InvoiceAction | 'separator')[]
  /** For the selected invoices together. */
  batch: readonly BatchAction<InvoiceRow>[]
}
