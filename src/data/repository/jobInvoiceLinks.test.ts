import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import { db } from '../database'
import type { EstimateRecord } from '../records/estimate'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

const workReport = (status: DocumentStatus): EstimateRecord => ({
  id: 'a',
  status,
  estimatePayload: { documentType: 'arbeitsrapport', listDisplayDate: '2024-01-01' },
})

test('billing finishes a work report, and taking the invoice back restores its status', async () => {
  vi.useFakeTimers({ now: new Date(2025, 2, 4, 12), toFake: ['Date'] })
  await db.estimates.put(workReport('In Arbeit'))
  await estimateRepo.markJobsInvoiced(['gone', 'a'], 'bill', { setErledigt: 'rapportTypesOnly' })
  expect(await db.estimates.get('a')).toMatchObject({
    invoiceId: 'bill',
    status: 'Erledigt',
    statusBeforeInvoiced: 'In Arbeit',
    estimatePayload: { listDisplayDate: '2025-03-04' },
  })
  await estimateRepo.clearJobsInvoiceLink(['a'])
  const job = await db.estimates.get('a')
  expect(job).toMatchObject({ status: 'In Arbeit', version: 2 })
  expect(job).not.toHaveProperty('invoiceId')
  expect(job).not.toHaveProperty('statusBeforeInvoiced')
})

test.each([
  { job: workReport('Erledigt'), mode: 'always' },
  { job: workReport('In Arbeit'), mode: 'never' },
  {
    job: { id: 'a', status: 'Akzeptiert', estimatePayload: { documentType: 'kostenvoranschlag' } },
    mode: 'rapportTypesOnly',
  },
] as const)('billing only links: $job.status, $mode', async ({ job, mode }) => {
  await db.estimates.put(job)
  await estimateRepo.markJobsInvoiced(['a'], 'bill', { setErledigt: mode })
  const linked = await db.estimates.get('a')
  expect(linked).toMatchObject({ ...job, invoiceId: 'bill' })
  expect(linked).not.toHaveProperty('statusBeforeInvoiced')
})

test('a status that was changed by hand after billing stays', async () => {
  await db.estimates.put({
    ...workReport('Storniert'),
    statusBeforeInvoiced: 'Neu',
    invoiceId: 'x',
  })
  await estimateRepo.clearJobsInvoiceLink(['a'])
  expect(await db.estimates.get('a')).toMatchObject({ status: 'Storniert' })
})

test('jobs of a deleted invoice are linked to the first other one that has a number', async () => {
  await db.estimates.bulkPut([
    { ...workReport('Erledigt'), invoiceId: '10', statusBeforeInvoiced: 'Neu' },
    { ...workReport('Erledigt'), id: 'b', invoiceId: '10', statusBeforeInvoiced: 'Neu' },
  ])
  const jobIds = ['a']
  await db.invoices.bulkPut([
    { id: '08', invoiceNumber: 'RECH-008', jobIds, invoiceStatus: 'Storniert' },
    { id: '09', invoiceNumber: 'RECH-009', jobIds },
    { id: '10', invoiceNumber: 'RECH-010', jobIds: ['a', 'b'] },
    { id: 'credit', invoiceNumber: 'GS-001', jobIds, invoiceType: 'credit_note' },
    { id: 'draft', invoiceNumber: '', jobIds },
  ])
  await estimateRepo.clearOrRepointJobsInvoiceLink(['a', 'b'], '10')
  expect(await db.estimates.get('a')).toMatchObject({ invoiceId: '09', status: 'Erledigt' })
  expect(await db.estimates.get('b')).toMatchObject({ status: 'Neu' })
  expect(await db.estimates.get('b')).not.toHaveProperty('invoiceId')
})

test('invoices that cannot be read do not unlink a job', async () => {
  await db.estimates.put({ ...workReport('Erledigt'), invoiceId: '10' })
  vi.spyOn(db.invoices, 'toArray').mockRejectedValue(new Error('unreadable'))
  await expect(estimateRepo.clearOrRepointJobsInvoiceLink(['a'], '10')).rejects.toThrow()
  expect(await db.estimates.get('a')).toHaveProperty('invoiceId', '10')
})

test.each([
  [0.081, 8.1],
  [0.07, 7],
  [8.1, 8.1],
  [1, 1],
  [0, 0],
])('a stored VAT rate of %f reads as %f', async (stored, read) => {
  await db.invoices.put({ id: 'a', updatedAt: '2025', totals: { vatRate: stored, gross: 5 } })
  expect(await estimateRepo.getInvoice('a')).toHaveProperty('totals', { vatRate: read, gross: 5 })
  expect(await estimateRepo.listInvoices()).toHaveProperty('0.totals.vatRate', read)
})

test('numbers that stand on two invoices are found', async () => {
  await db.invoices.bulkPut([
    { id: 'a', invoiceNumber: 'RE-1' },
    { id: 'b', invoiceNumber: ' RE-1 ' },
    { id: 'c', invoiceNumber: 'RE-2' },
    { id: 'd', invoiceNumber: '' },
    { id: 'e' },
  ])
  const found = await estimateRepo.findDuplicateInvoiceNumbers()
  expect([...found].map(([number, list]) => [number, list.map(({ id }) => id)])).toEqual([
    ['RE-1', ['a', 'b']],
  ])
})
