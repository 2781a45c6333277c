/*
 * Checks rows and counts together, from stored invoices to the numbers beside the filters.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { countStatuses } from './filterInvoices'
import { listInvoiceRows } from './invoiceRows'

/**
 * Delivered, with 300 to pay, unless a test says otherwise.
 */
const invoice = (id: string, fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id,
  invoiceNumber: id,
  invoiceStatus: 'Rechnung zugestellt',
  totals: { gross: 300 },
  ...fields,
})

const list = (...invoices: InvoiceRecord[]) =>
  listInvoiceRows(invoices, [{ id: 'job' }], { region: 'DE' })

test('a repair stands with its car, also when a replacement car is on the bill', () => {
  // The second line has no job, and must not keep the first from being the only one.
  const lines = [{ jobId: 'job' }, { jobId: '', reportNumber: 'RENTAL' }]
  expect(list(invoice('1', { lines }))).toMatchObject([{ job: { id: 'job' } }])
})

test('whoever has paid too much has paid', () => {
  const rows = list(
    invoice('1', { actualPaymentAmount: 350 }),
    invoice('2', { actualPaymentAmount: 300 }),
    invoice('3', { actualPaymentAmount: 100 }),
  )
  // All three have the same stored status, so the 2 can only come from the payments: 350 and 300
  // cover the bill, 100 does not.
  const counts = Object.fromEntries(countStatuses(rows, 'all'))
  expect(counts).toMatchObject({ 'Rechnung bezahlt': 2 })
})
