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

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0)

/** Read once a row: a long list compares each of them dozens of times. */
function readTimes(row: InvoiceRow) {
  const time = timeOf(row)
  // Of an invoice that was written by hand, `createdAt` is the day alone.
  return { row, day: startOfDay(time), issued: Date.parse(row.invoice.issuedAt ?? '') || time }
}

type Timed = ReturnType<typeof readTimes>

/** Those of one moment stay in place when one of them changes. */
const compareTimes = (a: Timed, b: Timed) =>
  a.day - b.day || a.issued - b.issued || compareNumbers(a.row, b.row)

export function sortInvoices(rows: readonly InvoiceRow[], { col, dir }: InvoiceTableSort) {
  const inOrder =
    col === 'nr'
      ? rows.toSorted(compareNumbers)
      : rows
          .map(readTimes)
          .sort(compareTimes)
          .map(({ row }) => row)
  return dir === 'asc' ? inOrder : inOrder.reverse()
}
