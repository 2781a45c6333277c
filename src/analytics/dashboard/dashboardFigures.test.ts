import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { listOpenInvoices } from './openInvoices'
import { sortForDashboard } from './sortForDashboard'

const report = (reportNumber: string, repairDate?: string): EstimateRecord => ({
  id: reportNumber,
  reportNumber,
  estimatePayload: { repairDate },
})

test.each([
  ['repairDate', false, ['ARB-10', 'ARB-9', 'ARB-11', 'ARB-2']],
  ['repairDate', true, ['ARB-9', 'ARB-10', 'ARB-11', 'ARB-2']],
  ['rapportNr', false, ['ARB-2', 'ARB-9', 'ARB-10', 'ARB-11']],
])('by %s, descending: %s', (by, descending, numbers) => {
  const reports = [
    report('ARB-11'),
    report('ARB-9', '2026-02-01'),
    report('ARB-10', '2026-01-01'),
    report('ARB-2', ''),
  ]
  const sorted = sortForDashboard(reports, { by, descending })
  expect(sorted.map((job) => job.reportNumber)).toEqual(numbers)
})

test('an invoice is open from its delivery until nothing is left to pay, however many jobs it bills', () => {
  const totals = { gross: 1081 }
  const delivered = { invoiceStatus: 'Rechnung zugestellt', totals } as const
  const old = { ...delivered, deliveredAt: '2025-01-01' }
  const invoices: InvoiceRecord[] = [
    { ...delivered, id: 'sent', deliveredAt: new Date().toISOString() },
    { ...old, id: 'reminded', invoiceStatus: '1. Mahnung' },
    { ...delivered, id: 'new', invoiceStatus: 'Rechnung erstellt' },
    { ...old, id: 'archived', isArchived: true },
    { ...old, id: 'recorded as paid', actualPaymentAmount: 1081 },
    { ...old, id: 'credited', creditedByInvoiceId: 'all' },
    { ...old, id: 'credited in part', creditedByInvoiceId: 'part' },
    { id: 'all', creditNoteForInvoiceId: 'credited', totals },
    { id: 'part', creditNoteForInvoiceId: 'credited in part', totals: { gross: 50 } },
    { ...old, id: 'by hand', invoiceType: 'manual' },
    { ...old, id: 'of the customer', splitPairInvoiceId: 'sent' },
  ]
  const jobs = ['sent', 'reminded', 'reminded', 'new', undefined].map((invoiceId) => ({
    id: '',
    invoiceId,
  }))
  const open = listOpenInvoices(jobs, invoices, { region: 'CH' })
  expect(open.map((one) => [one.invoice.id, one.isOverdue, one.jobs.length])).toEqual([
    ['reminded', true, 2],
    ['credited in part', true, 0],
    ['by hand', true, 0],
    ['of the customer', true, 1],
    ['sent', false, 1],
  ])
})
