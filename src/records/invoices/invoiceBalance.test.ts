/*
 * Runs computeInvoiceBalance on one invoice and its credit notes and compares the amounts and the
 * state that come out. The rows go from plain payment through credits that were paid back, sums
 * below zero, rounding by currency and write-offs to reverse charge. Each names only the parts of
 * the balance that matter to it.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import { computeInvoiceBalance, type InvoiceBalance } from './invoiceBalance'

/**
 * The balance finds its credit notes by creditNoteForInvoiceId, so this has to be the id that the
 * test gives the invoice.
 */
const creditNote = (fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id: 'credit',
  creditNoteForInvoiceId: 'bill',
  ...fields,
})

/**
 * Paid by status alone, without a recorded amount: what is owed then counts as received. With a
 * credit of 200 that is 800, and after a full write-off it is 0.
 */
const paid = { invoiceStatus: 'Rechnung bezahlt' } as const
/**
 * Makes the net count, for the invoice and its credit notes alike, as long as the invoice has a
 * net total.
 */
const reverseCharge = { vatExemptionType: 'reverse_charge' } as const

// With a payment after the repayment, 1050 came in and 200 was credited. By 2 March only 900 was
// there, which is 100 too much (1000 - 900 - 200), so 100 was given back: 950 remain received and
// -150 is open. Francs round to five centimes, so 0.03 too much becomes 0.05 and 0.02 becomes 0,
// while euros keep the 0.02. A recorded amount beats the status, even when it is 0. Credited in
// full without any payment is still 'open', because 'paid' needs money received.
test.each<[string, Partial<InvoiceRecord>, InvoiceRecord[], Partial<InvoiceBalance>]>([
  ['untouched', {}, [], { outstanding: 1000, paymentState: 'open' }],
  [
    'paid, with a credit note',
    paid,
    [
      creditNote({ totals: { gross: -200 } }),
      creditNote({ invoiceStatus: 'Storniert', totals: { gross: 50 } }),
    ],
    { received: 800, credited: 200, outstanding: 0, paymentState: 'paid' },
  ],
  [
    'paid before it was credited',
    { actualPaymentAmount: 1000 },
    [creditNote({ totals: { gross: 200 } })],
    { received: 1000, outstanding: -200, paymentState: 'overpaid' },
  ],
  [
    'paid before it was credited, and paid back',
    { actualPaymentAmount: 1000 },
    [creditNote({ invoiceStatus: 'Gutschrift bezahlt', totals: { gross: 200 } })],
    { received: 800, credited: 200, outstanding: 0, paymentState: 'paid' },
  ],
  [
    'credited and paid back, with a payment since',
    {
      actualPaymentAmount: 1050,
      payments: [
        { id: 'a', amount: 900, day: '2026-03-01' },
        { id: 'b', amount: 150, day: '2026-03-03' },
      ],
    },
    [
      creditNote({
        ...{ invoiceStatus: 'Gutschrift bezahlt', paidBackOn: '2026-03-02' },
        totals: { gross: 200 },
      }),
    ],
    { received: 950, returned: { amount: 100, day: '2026-03-02' }, outstanding: -150 },
  ],
  [
    'credited and paid back, known by the sum of an earlier release',
    {
      actualPaymentAmount: 1000,
      payments: [{ id: 'bill:earlier', amount: 1000, day: '2026-03-03' }],
    },
    [
      creditNote({
        ...{ invoiceStatus: 'Gutschrift bezahlt', paidBackOn: '2026-03-02' },
        totals: { gross: 200 },
      }),
    ],
    { received: 800, outstanding: 0 },
  ],
  [
    'credited before anything was paid',
    {},
    [creditNote({ invoiceStatus: 'Gutschrift bezahlt', totals: { gross: 200 } })],
    { received: 0, outstanding: 800, paymentState: 'open' },
  ],
  [
    'below zero, from an older release',
    { totals: { gross: -108.1 } },
    [],
    { invoiced: -108.1, outstanding: -108.1, paymentState: 'overpaid' },
  ],
  [
    'below zero, and taken back',
    { totals: { gross: -108.1 } },
    [creditNote({ totals: { gross: 108.1 } })],
    { outstanding: 0 },
  ],
  [
    'below zero and paid out',
    { ...paid, totals: { gross: -108.1 } },
    [],
    { received: -108.1, outstanding: 0, paymentState: 'paid' },
  ],
  [
    'overpaid in francs',
    { actualPaymentAmount: 1000.03 },
    [],
    { outstanding: -0.05, paymentState: 'overpaid' },
  ],
  [
    'paid with two centimes too much',
    { actualPaymentAmount: 1000.02 },
    [],
    { outstanding: 0, paymentState: 'paid' },
  ],
  [
    'overpaid in euros',
    { actualPaymentAmount: 1000.02, currency: 'EUR' },
    [],
    { outstanding: -0.02, paymentState: 'overpaid' },
  ],
  [
    'paid but for two centimes',
    { actualPaymentAmount: 999.98 },
    [],
    { outstanding: 0, paymentState: 'paid' },
  ],
  [
    'recorded with nothing although marked as paid',
    { ...paid, actualPaymentAmount: 0 },
    [],
    { received: 0, outstanding: 1000, paymentState: 'open' },
  ],
  [
    'cut, the rest written off',
    { writeOffAmount: 50, actualPaymentAmount: 950 },
    [],
    { outstanding: 0, paymentState: 'written_off' },
  ],
  [
    'cut, a part written off',
    { writeOffAmount: 50, actualPaymentAmount: 900 },
    [],
    { outstanding: 50, paymentState: 'partial' },
  ],
  [
    'written off in full, which marks it as paid',
    { ...paid, writeOffAmount: 1000 },
    [],
    { received: 0, writtenOff: 1000, outstanding: 0, paymentState: 'written_off' },
  ],
  [
    'under reverse charge',
    { ...reverseCharge, totals: { netTotal: 840, gross: 1000 }, actualPaymentAmount: 840 },
    [],
    { invoiced: 840, outstanding: 0, paymentState: 'paid' },
  ],
  [
    'under reverse charge and credited',
    { ...reverseCharge, totals: { netTotal: 840, gross: 1000 } },
    [creditNote({ totals: { netTotal: -840, gross: -1000 } })],
    { credited: 840, outstanding: 0, paymentState: 'open' },
  ],
  [
    'taxed and credited: the gross counts',
    { totals: { netTotal: 840, gross: 1000 } },
    [creditNote({ totals: { netTotal: 840, gross: 1000 } })],
    { credited: 1000, outstanding: 0 },
  ],
  [
    'a credit note itself',
    { invoiceType: 'credit_note' },
    [],
    { invoiced: 0, outstanding: 0, paymentState: 'paid' },
  ],
])('an invoice of 1000, %s', (_name, fields, others, balance) => {
  // The fields come last, so a row with its own totals replaces the 1000 altogether.
  const invoice = { id: 'bill', totals: { gross: 1000 }, ...fields }
  // The invoice stands in the list as well and must not count as its own credit note. 'CH'
  // supplies the currency where a row names none.
  expect(computeInvoiceBalance(invoice, [invoice, ...others], 'CH')).toMatchObject(balance)
})
