import type { InvoiceAction } from '../../jobs/invoiceActions'

/** What the features put into the rows of the invoices, each list in the order of the screen. */
export type InvoiceParts = {
  /** The row itself is the button for it. */
  main: InvoiceAction
  /** The first that an invoice offers is its next step, and stands in the row by name. */
  steps: readonly InvoiceAction[]
  menu: readonly (InvoiceAction | 'separator')[]
}
