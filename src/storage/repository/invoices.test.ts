/*
 * Runs the invoice queries on an in-memory IndexedDB, against rows that are put straight into
 * `db.invoices`, past the repository's own saving. Dexie looks for the global `indexedDB` when it
 * loads, so the fake has to be imported before the database module. What is checked is which
 * invoices come back, in what order, and how a stored rate reads.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { estimateRepo } from './estimateRepo'
import { listNearInvoices } from './listNearInvoices'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

// A fraction reads as a percentage, while 1 and above stay: 1 is one percent, not a hundred. In
// floating point 0.07 * 100 gives 7.000000000000001, so the exact 7 also asks for rounding.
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

test('an invoice for two of the jobs is found once', async () => {
  await db.invoices.bulkPut([
    { id: 'a', jobIds: ['1', '2'] },
    { id: 'b', jobIds: ['1'], invoiceStatus: 'Storniert' },
    { id: 'c', jobIds: ['3'] },
  ])
  const found = await estimateRepo.findInvoicesForJobs(['2', '1'])
  expect(found.map(({ id }) => id)).toEqual(['a'])
})

// Reached step by step: `both` shares job 1, `old` its job 2, `car alone` the rental agreement of
// `old`, and `credit` belongs to `car alone`.
test('the invoices among which payments go over are found from any of them', async () => {
  const invoice = { id: 'new', jobIds: ['1'] }
  await db.invoices.bulkPut([
    invoice,
    { id: 'both', jobIds: ['1', '2'] },
    { id: 'old', estimateId: '2', rentalAgreementId: 'car' },
    { id: 'car alone', rentalAgreementId: 'car' },
    { id: 'credit', creditNoteForInvoiceId: 'car alone' },
    { id: 'other', jobIds: ['3'] },
    { id: 'none' },
  ])
  const ids = (await listNearInvoices([invoice])).map(({ id }) => id)
  expect(ids.sort()).toEqual(['both', 'car alone', 'credit', 'new', 'old'])
})

// Two full pages of 200 and a third with one row. With equal times, the higher id comes first.
test('all invoices are read, however many pages they fill', async () => {
  const ids = Array.from({ length: 401 }, (_, index) => `${1000 + index}`)
  await db.invoices.bulkPut(ids.map((id) => ({ id, updatedAt: '2025' })))
  expect((await estimateRepo.listInvoices()).map(({ id }) => id)).toEqual(ids.reverse())
})
