/*
 * Checks against an in-memory IndexedDB that `storeBilling` writes invoices and jobs together or
 * not at all, and that an open job follows in the editor.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { InvoiceRecord } from '../records/types/invoice'
import { useOpenJob } from '../state/openJob'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { openRecordInEditor } from './openRecord'
import { storeBilling } from './storeBilling'

freshDatabaseForEachTest()
beforeEach(async () => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  await db.invoices.add({ id: 'r', invoiceNumber: 'RE-1', invoiceStatus: 'Rechnung erstellt' })
  await db.estimates.add({ id: 'a', status: 'Neu', estimatePayload: { notiz: 'x' } })
})
// The store outlives a single test; `true` replaces its whole state instead of merging into it.
afterEach(() => useOpenJob.setState(useOpenJob.getInitialState(), true))

/**
 * Generic over the row, so that the failing case below can use the same change for an invoice.
 */
const bill = { id: 'a', change: <Row>(job: Row) => ({ ...job, invoiceId: 'r' }) }
const draft: InvoiceRecord = { id: 'new', invoiceNumber: '', jobIds: ['a'] }

test('invoices and jobs are stored together, also in the editor', async () => {
  await openRecordInEditor('a')
  const pay = (invoice: InvoiceRecord) => ({ ...invoice, actualPaymentAmount: 50 })
  // The job 'gone' does not exist and is left out without an error, unlike a missing invoice.
  await storeBilling({
    added: { invoices: [draft] },
    invoices: [{ id: 'r', change: pay }],
    jobs: [bill, { ...bill, id: 'gone' }],
  })
  expect(await estimateRepo.getInvoice('r')).toMatchObject({ actualPaymentAmount: 50, version: 1 })
  expect(await estimateRepo.getInvoice('new')).toMatchObject({ jobIds: ['a'], version: 1 })
  expect(await db.estimates.toArray()).toMatchObject([{ id: 'a', invoiceId: 'r' }])
  expect(useOpenJob.getState().openRecord).toHaveProperty('invoiceId', 'r')
})

test.each<[string, Parameters<typeof storeBilling>[0], string]>([
  ['an invoice is gone', { invoices: [{ ...bill, id: 'gone' }] }, 'nicht gefunden'],
  [
    'a change fails at the last moment',
    { invoices: [{ id: 'r', change: failSecondTime() }] },
    'too late',
  ],
])('when %s, nothing is stored', async (_, failing, message) => {
  // Adds, changes and removes at once, so that each kind of write would show if it were kept.
  // `failing` replaces or adds the `invoices` to change.
  const billing = { added: { invoices: [draft] }, jobs: [bill], removed: { invoices: ['r'] } }
  await expect(storeBilling({ ...billing, ...failing })).rejects.toThrow(message)
  expect(await db.invoices.toArray()).toMatchObject([{ id: 'r', invoiceNumber: 'RE-1' }])
  expect(await db.estimates.get('a')).not.toHaveProperty('invoiceId')
})

/**
 * Passes on its first run and throws on the next, so the error comes only after the change has
 * been made ready once.
 */
function failSecondTime() {
  let runs = 0
  return (invoice: InvoiceRecord) => {
    runs += 1
    if (runs > 1) throw new Error('too late')
    return invoice
  }
}
