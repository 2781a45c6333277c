/*
 * Checks the order by date when an invoice's creation time is only a day.
 */
import { expect, test } from 'vitest'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import type { InvoiceRecord } from '../../records/types/invoice'
import { sortInvoices } from './invoiceSort'

/**
 * Sorting reads nothing but the invoice, so the cast row needs no balance.
 */
const row = (invoiceNumber: string, times: Partial<InvoiceRecord>) =>
  ({ invoice: { id: invoiceNumber, invoiceNumber, ...times } }) as InvoiceRow

test('the newest invoice stands first, also when it was written by hand and has only a day', () => {
  // Built from local parts because days are compared in local time; a fixed UTC text could fall on
  // another day elsewhere.
  const midnight = new Date(2026, 4, 7).toISOString()
  const [morning, noon] = [9, 12].map((hour) => new Date(2026, 4, 7, hour).toISOString())
  // By creation time alone RE-1 would beat RE-2; by issue time alone RE-3 would tie with it.
  const rows = [
    row('RE-1', { createdAt: morning, issuedAt: morning }),
    row('RE-2', { createdAt: midnight, issuedAt: noon }),
    row('RE-3', { createdAt: new Date(2026, 4, 1).toISOString(), issuedAt: noon }),
  ]
  const sorted = sortInvoices(rows, { col: 'date', dir: 'desc' })
  expect(sorted.map(({ invoice }) => invoice.invoiceNumber)).toEqual(['RE-2', 'RE-1', 'RE-3'])
})
