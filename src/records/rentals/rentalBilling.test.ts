/*
 * Checks the rules by which invoice and receipt rows block a rental. Rows are classified singly
 * first, then collected per rental, where the order of rows must not matter. The receipt cases
 * cover both ways to a receipt: the rental's own link and a row that names the rental.
 */
import { expect, test } from 'vitest'
import {
  classifyRentalInvoiceRow,
  collectRentalInvoiceBlocks,
  isRentalBilledByReceipt,
} from './rentalBilling'

const draft = { invoiceId: 'draft', rentalAgreementId: 'car' }
const issued = { ...draft, invoiceId: 'issued', invoiceNumber: 'RE-1' }
/**
 * One half of a split; rentalBilledAmount, added per case, tells whether this half carries the
 * car.
 */
const half = { ...issued, splitPairInvoiceId: 'other' }

test.each([
  [draft, 'draft_pending'],
  [issued, 'already_invoiced'],
  [{ ...issued, cancelled: true }, undefined],
  [{ ...issued, fullyCredited: true }, undefined],
  [{ ...half, rentalBilledAmount: 0 }, undefined],
  [{ ...half, rentalBilledAmount: 80 }, 'already_invoiced'],
  [{ ...half, rentalBilledAmount: 80, invoiceNumber: '' }, 'billed_by_pending_split'],
])('%o blocks its rental as %s', (row, block) => {
  expect(classifyRentalInvoiceRow(row)).toBe(block)
})

// Both orders are tried because a stronger block must replace a weaker one and a weaker one must
// not replace a stronger: 'already_invoiced' has 3, 'draft_pending' 1.
test('the strongest reason wins, and the own invoices of a split block nothing', () => {
  const expected = new Map([['car', 'already_invoiced']])
  expect(collectRentalInvoiceBlocks([draft, issued], [])).toEqual(expected)
  expect(collectRentalInvoiceBlocks([issued, draft], [])).toEqual(expected)
  expect(collectRentalInvoiceBlocks([draft, issued], ['draft', 'issued'])).toEqual(new Map())
})

const live = { receiptId: 'q1', rentalAgreementId: 'car' }
const cancelled = { ...live, receiptId: 'q2', cancelled: true }

// A link counts as billed unless its receipt is known to be cancelled. Even then another live
// receipt for the same car still bills it.
test.each([
  ['no scan', { receiptId: 'q1' }, null, true],
  ['a receipt that the scan lacks', { receiptId: 'gone' }, [cancelled], true],
  ['a cancelled receipt', { receiptId: 'q2' }, [cancelled], false],
  ['a cancelled receipt beside a live one', { receiptId: 'q2' }, [cancelled, live], true],
  ['no receipt of its own', {}, [live], true],
  ['receipts of other rentals', {}, [{ ...live, rentalAgreementId: 'bus' }], false],
])('a rental with %s', (_, rental, receipts, isBilled) => {
  expect(isRentalBilledByReceipt({ id: 'car', ...rental }, receipts)).toBe(isBilled)
})
