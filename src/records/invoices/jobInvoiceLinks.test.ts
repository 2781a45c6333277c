/*
 * Follows a job through billing and back: markJobInvoiced links it to its invoice and may finish
 * it, clearOrRepointJobInvoiceLink undoes that or links it to another invoice. The status noted at
 * billing connects the two, as it is what a freed job returns to.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { clearOrRepointJobInvoiceLink, markJobInvoiced } from './jobInvoiceLinks'

// Otherwise the fixed date of one test would carry over into the next.
afterEach(() => void vi.useRealTimers())

const workReport = (status: DocumentStatus): EstimateRecord => ({
  id: 'a',
  status,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    documentDate: '2024-01-01',
    listDisplayDate: '2024-01-01',
  },
})

test('billing finishes a work report, and taking the invoice back restores its status', () => {
  // Months count from zero, so this is 4 March. Noon is local time, and only Date is faked.
  vi.useFakeTimers({ now: new Date(2025, 2, 4, 12), toFake: ['Date'] })
  const billed = markJobInvoiced(workReport('In Arbeit'), { id: 'bill' })
  expect(billed).toMatchObject({
    invoiceId: 'bill',
    status: 'Erledigt',
    statusBeforeInvoiced: 'In Arbeit',
    // The day that the bill prints.
    estimatePayload: { repairDate: '2024-01-01', listDisplayDate: '2025-03-04' },
  })
  // The list of invoices is empty, so no other one can take over the link and it is cleared.
  const freed = clearOrRepointJobInvoiceLink(billed, 'bill', [])
  expect(freed).toMatchObject({ status: 'In Arbeit' })
  expect(freed).not.toHaveProperty('invoiceId')
  // The key itself has to be gone, not just its value.
  expect(freed).not.toHaveProperty('statusBeforeInvoiced')
})

const estimate: EstimateRecord = {
  id: 'a',
  status: 'Akzeptiert',
  estimatePayload: { documentType: 'kostenvoranschlag' },
}

// A bill to a principal never finishes a job. Any other subtype does, whatever the document is;
// without a subtype or a split pair, the kind of document decides.
test.each<[string, EstimateRecord, Partial<InvoiceRecord>, DocumentStatus]>([
  ['finished work', workReport('Erledigt'), {}, 'Erledigt'],
  ['work for a principal', workReport('In Arbeit'), { invoiceSubType: 'sub_invoice' }, 'In Arbeit'],
  ['an estimate', estimate, {}, 'Akzeptiert'],
  ['an estimate that the insurer pays', estimate, { invoiceSubType: 'insurance_full' }, 'Erledigt'],
])('after the billing of %s', (_, job, invoice, status) => {
  expect(markJobInvoiced(job, { id: 'bill', ...invoice })).toMatchObject({
    invoiceId: 'bill',
    status,
  })
})

// The noted status is only restored while the job is still 'Erledigt', else a later decision would
// be overwritten.
test('a status that was changed by hand after billing stays', () => {
  const job: EstimateRecord = { ...workReport('Storniert'), statusBeforeInvoiced: 'Neu' }
  expect(clearOrRepointJobInvoiceLink(job, 'x', []).status).toBe('Storniert')
})

test('the job of an invoice that goes is linked to the first other live one with a number', () => {
  const job: EstimateRecord = {
    ...workReport('Erledigt'),
    invoiceId: '10',
    statusBeforeInvoiced: 'Neu',
  }
  const jobIds = ['a']
  // For job a only 09 is left: 08 is cancelled, 10 is the one that goes, the credit note doesn't
  // bill the work, and the draft has no number.
  const invoices: InvoiceRecord[] = [
    { id: '08', invoiceNumber: 'RECH-008', jobIds, invoiceStatus: 'Storniert' },
    { id: '09', invoiceNumber: 'RECH-009', jobIds },
    { id: '10', invoiceNumber: 'RECH-001', jobIds: ['a', 'b'] },
    { id: 'credit', invoiceNumber: 'GS-001', jobIds, invoiceType: 'credit_note' },
    { id: 'draft', invoiceNumber: '', jobIds },
  ]
  // The job is still billed, so it stays finished and doesn't return to 'Neu'.
  expect(clearOrRepointJobInvoiceLink(job, '10', invoices)).toMatchObject({
    invoiceId: '09',
    status: 'Erledigt',
  })
  // Only invoice 10 lists job b. With no other to link to, it loses the link and gets back its
  // earlier status.
  const other = clearOrRepointJobInvoiceLink({ ...job, id: 'b' }, '10', invoices)
  expect(other).toEqual({ ...workReport('Neu'), id: 'b' })
})
