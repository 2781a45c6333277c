/*
 * Checks that a valid stored sort is read back and that an unknown column, an unknown direction or
 * an empty text gives newest first.
 */
import { expect, test } from 'vitest'
import { INVOICE_TABLE_SORT_KEY, readInvoiceTableSort } from './invoiceTableSort'

const USUAL = { col: 'date', dir: 'desc' }

test.each([
  ['nr:asc', { col: 'nr', dir: 'asc' }],
  ['customer:asc', USUAL],
  ['nr:up', USUAL],
  ['', USUAL],
])('%j is remembered as %j', (stored, sort) => {
  localStorage.setItem(INVOICE_TABLE_SORT_KEY, stored)
  expect(readInvoiceTableSort()).toEqual(sort)
})
