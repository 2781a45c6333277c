/*
 * Runs dateDeliveries against an in-memory IndexedDB, with undated invoices, a dated one and an id
 * that has no row.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { db } from '../database'
import { dateDeliveries } from './dateDeliveries'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

test('old invoices get their date of delivery, all but those that have one by now', async () => {
  const paid = (id: string) =>
    ({ id, invoiceStatus: 'Rechnung bezahlt', updatedAt: '2019-03-04T08:00:00.000Z' }) as const
  const dated = { ...paid('dated'), deliveredAt: '2019-02-01', version: 4 }
  // 250 ids are more than the 200 dated at once, so the second transaction is covered too.
  const ids = Array.from({ length: 250 }, (_, index) => `${index}`)
  await db.invoices.bulkAdd([...ids.map(paid), dated])
  await dateDeliveries([...ids, 'dated', 'deleted'])
  for (const id of ids) {
    const date = { deliveredAt: paid(id).updatedAt, updatedAt: paid(id).updatedAt }
    expect(await db.invoices.get(id)).toMatchObject(date)
  }
  // Equal to the last field: neither version nor updatedAt moved, so the row was skipped.
  expect(await db.invoices.get('dated')).toEqual(dated)
  expect(await db.invoices.count()).toBe(251)
})
