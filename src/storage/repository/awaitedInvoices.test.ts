/*
 * Follows awaited invoices from a list in the storage of an earlier release, through new jobs that
 * join it, until each wait has ended and nothing is left stored.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { endAwaiting, listAwaitedInvoices, noteAwaitedInvoices } from './awaitedInvoices'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

test('invoices that an earlier release was waiting for are awaited on beside new ones', async () => {
  const since = Date.now() - 1000
  const old = (invoiceId: string, ...namedBy: string[]) => ({ invoiceId, since, namedBy })
  const value = [old('came', 'job 1'), old('away', 'job 2')]
  await db.appStorage.put({ key: 'xqb_pdr_awaited_invoices', value })
  // Job 3 waits for the same invoice as job 2, so four jobs make three ids.
  for (const [id, invoiceId] of Object.entries({ 'job 3': 'away', 'job 4': 'new' })) {
    await noteAwaitedInvoices({ id, invoiceId } as { id: string })
  }
  expect(await listAwaitedInvoices()).toEqual(new Set(['came', 'away', 'new']))

  // Once stored, the invoice ends its wait even though the callback says no.
  await db.invoices.add({ id: 'came' })
  expect(await endAwaiting(() => false)).toEqual(['job 1'])
  expect(await listAwaitedInvoices()).toEqual(new Set(['away', 'new']))
  // Here the callback alone ends the wait, for both jobs; sorting keeps their order out of the
  // check.
  expect((await endAwaiting((id) => id === 'away')).sort()).toEqual(['job 2', 'job 3'])
  expect(await endAwaiting(() => true)).toEqual(['job 4'])
  expect(await db.appStorage.count()).toBe(0)
})
