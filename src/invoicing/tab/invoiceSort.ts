import { create } from 'zustand'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { compareInvoiceNumbers } from '../../records/invoices/invoiceFacts'
import {
  INVOICE_TABLE_SORT_KEY,
  type InvoiceTableSort,
  readInvoiceTableSort,
} from '../../storage/invoices/invoiceTableSort'
import { setLocalStorageSafe } from '../../storage/safeLocalStorage'

export const useInvoiceSort = create<InvoiceTableSort>(() => readInvoiceTableSort())

/** The newest first; a second time turns the order round. */
export function sortInvoicesBy(col: InvoiceTableSort['col']) {
  const current = useInvoiceSort.getState()
  const dir = current.col === col && current.dir === 'desc' ? 'asc' : 'desc'
  useInvoiceSort.setState({ col, dir })
  setLocalStorageSafe(INVOICE_TABLE_SORT_KEY, `${col}:${dir}`)
}

const timeOf = ({ invoice }: InvoiceRow) =>
  new Date(invoice.createdAt ?? invoice.updatedAt ?? 0).getTime()

/** Drafts count as the newest numbers. */
function compareNumbers(a: InvoiceRow, b: InvoiceRow) {
  const [one, other] = [a.invoice.invoiceNumber, b.invoice.invoiceNumber]
  if (one && other) return compareInvoiceNumbers(one, other)
  return one || other ? (one ? -1 : 1) : timeOf(a) - timeOf(b)
}

/** Of an invoice that was written by hand, `createdAt` is the day alone. */
const dayOf = (row: InvoiceRow) => new Date(timeOf(row)).setHours(0, 0, 0, 0)

const issuedAt = (row: InvoiceRow) => Date.parse(row.invoice.issuedAt ?? '') || timeOf(row)

/** Those of one moment stay in place when one of them changes. */
const compareTimes = (a: InvoiceRow, b: InvoiceRow) =>
  dayOf(a) - dayOf(b) || issuedAt(a) - issuedAt(b) || compareNumbers(a, b)

export function sortInvoices(rows: readonly InvoiceRow[], { col, dir }: InvoiceTableSort) {
  const compare = col === 'nr' ? compareNumbers : compareTimes
  return rows.toSorted((a, b) => (dir === 'asc' ? compare(a, b) : compare(b, a)))
}
