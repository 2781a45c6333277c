import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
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

test('an invoice is open from its delivery to its payment, however many jobs it bills', () => {
  const jobs = ['sent', 'sent', 'reminded', 'new', 'paid', 'credited'].map((invoiceId, index) => ({
    id: `${index}`,
    invoiceId,
  }))
  const invoices: InvoiceRecord[] = [
    { id: 'sent', invoiceStatus: 'Rechnung zugestellt' },
    { id: 'reminded', invoiceStatus: '1. Mahnung' },
    { id: 'new', invoiceStatus: 'Rechnung erstellt' },
    { id: 'paid', invoiceStatus: 'Rechnung bezahlt' },
    { id: 'credited', invoiceStatus: 'Rechnung zugestellt', creditedByInvoiceId: 'g' },
    { id: 'of a deleted job', invoiceStatus: 'Rechnung zugestellt' },
  ]
  expect(listOpenInvoices(jobs, invoices).map(({ id }) => id)).toEqual(['sent', 'reminded'])
})
