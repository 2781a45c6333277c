/*
 * Checks that `noteDeletion` shares the fate of the transaction it is called in: the row and its
 * marker go through together or are both undone. The same removal runs twice, first broken off and
 * then completed, and a listener on the outbox has to hear of it.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { db } from '../database'
import { listenToAuditOutbox } from './auditOutbox'
import { noteDeletion } from './noteDeletion'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { zelvanoHost: {} })
})

test('a row is deleted together with its marker, or not at all', async () => {
  const told = vi.fn()
  const stop = listenToAuditOutbox(told)
  await db.receipts.put({ id: 'a' })
  const remove = (breaksOff: boolean) =>
    db.transaction('rw', [db.receipts, db.auditOutbox], async () => {
      await db.receipts.delete('a')
      await noteDeletion({ type: 'receipt', id: 'a', seen: { pc: 3 }, label: 'Q-1' })
      // Thrown behind both writes, so the rollback has something to undo in each table.
      if (breaksOff) throw new Error('the disk is full')
    })
  await expect(remove(true)).rejects.toThrow()
  expect([await db.receipts.count(), await db.auditOutbox.count()]).toEqual([1, 0])
  await remove(false)
  expect(await db.receipts.count()).toBe(0)
  expect(await db.auditOutbox.toArray()).toMatchObject([
    { kind: 'tombstone', event: { type: 'receipt', id: 'a', seen: { pc: 3 }, label: 'Q-1' } },
  ])
  await vi.waitFor(() => expect(told).toHaveBeenCalled())
  stop()
})
