/*
 * Follows writes from a transaction to the listeners: they are told after it completes, in
 * batches, and in other windows through a BroadcastChannel.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from './database'
import { estimateRepo } from './repository/estimateRepo'
import { freshDatabaseForEachTest } from './repository/testDatabase'
import { listenToWrites } from './writtenRows'

freshDatabaseForEachTest()

const TOLD_BY = { timeout: 1000 }

test('listeners hear of stored rows only, and of many writes at once', async () => {
  const told = vi.fn()
  const stop = listenToWrites('invoices', told)
  const undone = db.transaction('rw', db.invoices, async () => {
    await db.invoices.put({ id: 'undone' })
    expect(told).not.toHaveBeenCalled()
    throw new Error('the second step failed')
  })
  await expect(undone).rejects.toThrow()
  await db.estimates.put({ id: 'a job' })

  const ids = Array.from({ length: 50 }, (_, index) => `${index}`)
  for (const id of ids) await estimateRepo.saveInvoice({ id })
  // Joins the ids of all calls, since how the 50 writes fall into batches depends on timing.
  const heard = () => new Set(told.mock.calls.flatMap(([written]) => [...written]))
  await vi.waitFor(() => expect(heard()).toEqual(new Set(ids)), TOLD_BY)
  expect(told.mock.calls.length).toBeLessThan(ids.length)

  await db.invoices.clear()
  await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith('all'), TOLD_BY)
  stop()
})

test('another window hears of it too', async () => {
  const told = vi.fn()
  vi.resetModules()
  // A second copy of the module has listeners and a channel of its own, as another window would.
  const otherWindow = await import('./writtenRows')
  const stopOther = otherWindow.listenToWrites('estimates', told)
  // Needed though it does nothing: the first listener opens the channel, and without one nothing
  // is posted to others.
  const stop = listenToWrites('estimates', () => undefined)
  await estimateRepo.save({ id: 'a' })
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith(new Set(['a'])), TOLD_BY)
  stop()
  stopOther()
})

test('a window behind others tells of each write, though it is hardly ever called idle', async () => {
  vi.stubGlobal('document', { hidden: true })
  // This callback never comes, so waiting for an idle moment would last until its timeout; a
  // hidden window skips that wait.
  vi.stubGlobal('requestIdleCallback', () => undefined)
  const told = vi.fn()
  const stop = listenToWrites('estimates', told)
  for (const id of ['first', 'second', 'third']) {
    await estimateRepo.save({ id })
    // Waiting here keeps each write in a telling of its own.
    await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith(new Set([id])), TOLD_BY)
  }
  stop()
})
