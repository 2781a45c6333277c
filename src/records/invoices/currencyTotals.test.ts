/*
 * Runs one mixed set of invoices through the balances and then through the totals per currency.
 * Each invoice stands for one case: open, credited, written off, overpaid, cancelled or in another
 * currency. Together they show that billed amounts are fully explained by receipts, deductions and
 * what is still owed.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import { computeCurrencyTotals, sumDeductions } from './currencyTotals'
import { balanceInvoices, computeInvoiceBalance } from './invoiceBalance'

const bill = (id: string, gross: number, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id,
  currency: 'CHF',
  invoiceStatus: 'Rechnung zugestellt',
  totals: { gross },
  ...fields,
})

const credit = (creditNoteForInvoiceId: string, gross: number, currency = 'CHF') =>
  bill(`credit of ${creditNoteForInvoiceId}`, gross, {
    currency,
    invoiceType: 'credit_note',
    creditNoteForInvoiceId,
  })

const INVOICES = [
  bill('open', 1081),
  bill('credited in part', 1081, { actualPaymentAmount: 500 }),
  credit('credited in part', 50),
  bill('written off', 200, { actualPaymentAmount: 150, writeOffAmount: 50 }),
  bill('overpaid', 100, { actualPaymentAmount: 120 }),
  bill('cancelled', 999, { invoiceStatus: 'Storniert', actualPaymentAmount: 300 }),
  bill('in euros', 119.01, { currency: 'EUR' }),
  credit('in euros', 19.01, 'EUR'),
]

const list = (invoices: readonly InvoiceRecord[]) => {
  // Balances come from the whole set, so credit notes find their invoices. One outside the set is
  // balanced alone.
  const balances = balanceInvoices(INVOICES, 'CH')
  return invoices.map((invoice) => ({
    invoice,
    balance: balances.get(invoice.id) ?? computeInvoiceBalance(invoice, [], 'CH'),
  }))
}

test('what was billed is what came in, was taken off or is still owed, in each currency', () => {
  const ids = new Set(INVOICES.map(({ id }) => id))
  const { CHF, EUR } = computeCurrencyTotals(list(INVOICES), ids)
  // Invoiced is 1081 + 1081 + 200 + 100, without the cancelled 999. Received is 500 + 150 + 120,
  // and outstanding 1081 + 531, since 500 paid and 50 credited come off the second bill. The 300
  // paid on the cancelled one waits.
  expect(CHF).toEqual({
    invoiced: 2462,
    received: 770,
    outstanding: 1612,
    overpaid: 20,
    waiting: 300,
  })
  // 50 credited and 50 written off.
  expect(sumDeductions(list(INVOICES), 'CHF')).toBe(100)
  expect(EUR).toMatchObject({ invoiced: 119.01, outstanding: 100 })
  expect(sumDeductions(list(INVOICES), 'EUR')).toBe(19.01)
})

test('a credit note for an invoice that is gone has to be paid out', () => {
  // With no known invoice ids, outstanding falls to -50 and is turned into 50 overpaid.
  const { CHF } = computeCurrencyTotals(list([credit('gone', 50)]), new Set())
  expect(CHF).toMatchObject({ outstanding: 0, overpaid: 50 })
})
