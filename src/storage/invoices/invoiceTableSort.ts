/*
 * Reads the remembered sort of the invoice table and falls back to date, newest first, unless the
 * stored text is wholly valid.
 */
import { readLocalStorage } from '../safeLocalStorage'

/** The invoice table remembers its sort here: column, colon, direction. */
export const INVOICE_TABLE_SORT_KEY = 'xqb_pdr_invoice_table_sort'

export type InvoiceTableSort = { col: 'date' | 'nr'; dir: 'asc' | 'desc' }

export function readInvoiceTableSort(): InvoiceTableSort {
  // A third part lands in rest, so 'nr:asc:x' is refused too.
  const [col, dir, ...rest] = readLocalStorage(INVOICE_TABLE_SORT_KEY)?.split(':') ?? []
  const isColumn = col === 'date' || col === 'nr'
  const isDirection = dir === 'asc' || dir === 'desc'
  return isColumn && isDirection && rest.length === 0 ? { col, dir } : { col: 'date', dir: 'desc' }
}
