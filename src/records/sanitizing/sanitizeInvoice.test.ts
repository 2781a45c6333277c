/*
 * Checks which imports count as an invoice and what becomes of the numbers in one that does. The
 * fields come in damaged on purpose, and the expectations show three outcomes: cut to the limit,
 * replaced by a fallback, or gone.
 */
import { expect, test } from 'vitest'
import { sanitizeImportedInvoice } from './sanitizeInvoice'

test('an invoice needs an id and a number, which is empty on drafts', () => {
  const refused = [
    null,
    [],
    { id: 'a' },
    { id: '', invoiceNumber: 'R' },
    { id: 1, invoiceNumber: 'R' },
  ]
  // The arrow passes the value alone: handed to map directly, the sanitizer would get the index as
  // its second parameter, the region.
  expect(refused.map((value) => sanitizeImportedInvoice(value))).toEqual(refused.map(() => null))
  expect(sanitizeImportedInvoice({ id: 'a', invoiceNumber: '' })).toEqual({
    id: 'a',
    invoiceNumber: '',
  })
})

test('totals, payments and lines become numbers that can be summed', () => {
  const invoice = sanitizeImportedInvoice({
    id: 'a',
    invoiceNumber: 'RE-1',
    actualPaymentAmount: 1e308,
    payments: [{ id: 'p', amount: 1e308 }],
    writeOffAmount: 'x',
    customerSnapshot: { name: 'Urs', deductibleAmount: -1e308 },
    totals: { netTotal: 1e9, vatAmount: '7', vatRate: 300 },
    lines: [
      { amount: 'x', vatAmount: '7.5', quantity: '2', unitPrice: 'x' },
      { amount: -20, vatAmount: -1.5 },
      null,
    ],
  })
  expect(invoice).toMatchObject({
    actualPaymentAmount: 1e7,
    payments: [{ id: 'p', amount: 1e7 }],
    customerSnapshot: { name: 'Urs', deductibleAmount: -1e7 },
  })
  expect(invoice).not.toHaveProperty('writeOffAmount')
  // Text isn't read in the totals, so '7' becomes 0, and the missing gross is filled in with 0.
  expect(invoice?.totals).toEqual({ netTotal: 1e7, vatAmount: 0, gross: 0, vatRate: 100 })
  // A quantity may come as text, but the VAT amount of a line may not: '2' becomes 2 while '7.5'
  // goes.
  expect(invoice?.lines).toEqual([
    { amount: 0, quantity: 2 },
    { amount: -20, vatAmount: -1.5 },
    null,
  ])
})

test.each([
  ['AT', undefined, 20],
  [undefined, 'DE', 19],
  ['AT', 'DE', 20],
  [undefined, undefined, 8.1],
])('an unreadable VAT rate of region %s in a business of %s is %s', (region, own, vatRate) => {
  const value = { id: 'a', invoiceNumber: 'R', region, totals: { vatRate: 'x' } }
  expect(sanitizeImportedInvoice(value, own)?.totals?.vatRate).toBe(vatRate)
})
