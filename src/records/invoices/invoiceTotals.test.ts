/*
 * Checks whether an invoice keeps its stored totals or takes those of its jobs, and what its cover
 * prints. The table rows change a few fields of a common base. The last two tests hand the
 * resolved totals on to the cover, so they cover both steps together.
 */
import { expect, test } from 'vitest'
import {
  computeInvoiceCoverTotals,
  getPrintedCoverTotals,
  type InvoiceTotalsInput,
  resolveInvoiceTotals,
} from './invoiceTotals'

/**
 * Unchanged, this counts as changed jobs: the gross differs by 20 cents, and two lines tolerate 2
 * × 5 = 10. The fields come last, so that an explicit undefined removes a stored value.
 */
const input = (fields: Partial<InvoiceTotalsInput>): InvoiceTotalsInput => ({
  eligible: true,
  isSplit: false,
  isSubInvoice: false,
  storedNet: 92.5,
  storedVat: 7.5,
  storedGross: 100,
  recalcNet: 92.7,
  recalcVat: 7.5,
  recalcGross: 100.2,
  lineCount: 2,
  ...fields,
})

const stored = { netTotal: 92.5, useStoredTotals: true, shouldPersistRecalc: false }
const fresh = { netTotal: 92.7, useStoredTotals: false, shouldPersistRecalc: true }

// With nothing stored and nothing recalculated, the fresh totals are used, but a difference of 0
// gives no reason to store them. A split half has its stored net of 92.5 as its gross, without
// VAT.
test.each([
  ['a difference that rounding explains', { recalcGross: 100.04 }, stored],
  // In binary the difference is a little more than ten cents.
  ['ten cents on two lines', { storedGross: 1000, recalcGross: 1000.1 }, stored],
  ['changed jobs', {}, fresh],
  ['a paid invoice, whatever its jobs say now', { eligible: false, recalcGross: 500 }, stored],
  ['a credit, stored with the other sign', { storedGross: -100, recalcGross: 100 }, stored],
  ['no stored total', { storedGross: undefined }, fresh],
  ['nothing at all', { storedGross: 0, recalcGross: 0 }, { ...fresh, shouldPersistRecalc: false }],
  ['a split half', { isSplit: true }, { ...stored, vatAmount: 0, gross: 92.5 }],
  ['a subcontractor', { isSubInvoice: true, storedVat: undefined }, { ...stored, vatAmount: 7.5 }],
])('the totals of an invoice with %s', (_, fields, expected) => {
  // Compares only what a row names, so VAT and gross go unchecked where they aren't listed.
  expect(resolveInvoiceTotals(input(fields))).toMatchObject(expected)
})

const swiss = { vatRate: 8.1, currency: 'CHF', isMwstPflichtig: true }

// For francs, 8.10162 of VAT becomes 8.10, and 108.12 becomes 108.10. A stored VAT of 8.11 isn't
// rounded itself, only the sum is: 108.13 becomes 108.15.
test.each([
  ['francs', swiss, 8.1, 108.1],
  ['no currency', { ...swiss, currency: undefined }, 8.1, 108.1],
  ['euros', { ...swiss, currency: 'EUR', vatRate: 19 }, 19, 119.02],
  ['a stored VAT', { ...swiss, storedVatAmount: 8.11 }, 8.11, 108.15],
  ['reverse charge', { ...swiss, suppressVat: true, storedVatAmount: 8.1 }, 0, 100],
  ['a small business', { ...swiss, isMwstPflichtig: false }, 0, 100],
])('the cover of a net of 100.02 with %s', (_, cover, vatAmount, gesamttotal) => {
  const totals = computeInvoiceCoverTotals({ netTotal: 100.02, ...cover })
  expect(totals).toEqual({ vatAmount, gesamttotal })
})

test('a stored total is printed to the centime', () => {
  const credit = { storedNet: 30.85, storedVat: 2.48, storedGross: 33.33 }
  // Not eligible, so the stored totals stand however far the recalculated 100.2 is from them.
  const resolved = resolveInvoiceTotals(input({ ...credit, eligible: false }))
  expect(getPrintedCoverTotals(resolved, swiss)).toEqual({ vatAmount: 2.48, gesamttotal: 33.33 })
})

test('a stored total with VAT that nobody owes is not printed', () => {
  const resolved = resolveInvoiceTotals(input({ eligible: false }))
  // The stored gross of 100 contains 7.5 of VAT. With VAT suppressed it is passed over, and the
  // total is built anew from the net of 92.5.
  const totals = getPrintedCoverTotals(resolved, { ...swiss, suppressVat: true })
  expect(totals).toEqual({ vatAmount: 0, gesamttotal: 92.5 })
})
