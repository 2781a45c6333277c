/*
 * Feeds one stored invoice with many misfits through the fitting and compares the whole result, so
 * a change to a shared kind shows up here.
 */
import { expect, test } from 'vitest'
import { fitInvoiceShape } from './invoiceShape'

test('what an old release stored otherwise is fitted or left out, and what is new stays', () => {
  const stored = {
    id: 'a',
    invoiceNumber: 41,
    createdAt: null,
    customerId: 7,
    customerSnapshot: { company: 'Hofer', hourlyRate: '120', rentalDays: {} },
    jobIds: null,
    lines: [null, { amount: '100.5', vehicle: 5, figures: { teile: 10 } }],
    totals: { gross: '108.65', netTotal: 'x' },
    issueIncomplete: 1,
    ofLaterRelease: { a: [1] },
  }
  // The customer id stays the number 7 while the invoice number becomes text, since they have
  // different kinds. The null line is gone from the list.
  expect(fitInvoiceShape(stored)).toEqual({
    id: 'a',
    invoiceNumber: '41',
    customerId: 7,
    customerSnapshot: { company: 'Hofer', hourlyRate: 120 },
    lines: [{ amount: 100.5, vehicle: '5', figures: { teile: 10 } }],
    totals: { gross: 108.65 },
    issueIncomplete: true,
    ofLaterRelease: { a: [1] },
  })
})
