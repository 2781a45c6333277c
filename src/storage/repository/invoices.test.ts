import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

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
