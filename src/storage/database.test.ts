/*
 * Tests the local database against an in-memory IndexedDB: creating it, upgrading from older
 * versions, the index for reading by time, the revision counter, durable writes, and recovery
 * after a failed or lossy opening. The tests share the one `db` of the module, which is deleted
 * after each of them and opens again on next use. Old installations are imitated by declaring the
 * same database with fewer versions, filling it and then opening `db` over it.
 */
import 'fake-indexeddb/auto'
import Dexie from 'dexie'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { databaseLost, db, declareDatabase, getDataRevision, type LocalDatabase } from './database'

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
})
// Mocks go first, so that the deletion does not run into a mocked `open`. With `disableAutoOpen:
// false` the same instance can open again in the next test.
afterEach(async () => {
  vi.restoreAllMocks()
  await db.delete({ disableAutoOpen: false })
})

/** The database of an installation that stopped at an old version. */
async function leaveOldDatabase(version: number, fill: (old: LocalDatabase) => Promise<unknown>) {
  const old = declareDatabase(version)
  await fill(old)
  // Both instances use the same database name; a connection left open at the old version could
  // block the upgrade.
  old.close()
  await db.open()
}

test('a first start creates all tables at once and migrates nothing', async () => {
  await db.open()
  expect(db.verno).toBe(16)
  expect(db.tables).toHaveLength(18)
  expect(await db.activity_logs.count()).toBe(0)
})

test('a database of an earlier release gets the indexes that it lacks, and keeps its version', async () => {
  // Declared with plain Dexie at the current version but without the index on `jobIds`, so no
  // upgrade step can be what adds it.
  const old = new Dexie(db.name, { indexedDB })
  old.version(16).stores({ invoices: 'id, invoiceNumber', estimates: 'id' })
  await old.table('invoices').add({ id: 'bill', jobIds: ['a', 'b'] })
  old.close()
  vi.spyOn(console, 'warn').mockReturnValue()
  // `jobIds` is a multi-entry index: the row is found by 'b' although its value is the array ['a',
  // 'b'].
  expect(await db.invoices.where('jobIds').equals('b').count()).toBe(1)
  expect(db.verno).toBe(16)
})

test('sendings known from jobs and invoices move to the e-mail log', async () => {
  await leaveOldDatabase(5, async (old) => {
    await old.estimates.bulkAdd([
      { id: 'sent', reportNumber: 'ARB-001', emailSentAt: '2023-05-01T08:00:00.000Z' },
      { id: 'unsent' },
    ])
    await old.invoices.add({
      id: 'bill',
      invoiceNumber: 'RE-001',
      emailSentAt: '2023-05-02T08:00:00.000Z',
      emailSentTo: 'a@b.ch',
    })
  })
  // Ordered by the time of sending: the job of 1 May comes before the invoice of 2 May. A job
  // without a known recipient gets an empty one.
  expect(await db.email_logs.orderBy('timestamp').toArray()).toMatchObject([
    {
      entityType: 'estimate',
      entityId: 'sent',
      recipients: { to: [''] },
      subject: '(migriert) ARB-001',
    },
    { entityType: 'invoice', entityId: 'bill', recipients: { to: ['a@b.ch'] } },
  ])
  expect(await db.estimates.get('sent')).toHaveProperty('emailSentAt')
  const events = await db.activity_logs.where('eventName').equals('migration.completed').toArray()
  // From version 5 both upgrade steps run. `sort()` without a comparator compares as text, which
  // puts 12 before 6.
  expect(events.map((event) => event.metadata?.toVersion).sort()).toEqual([12, 6])
  expect(events[0]).toMatchObject({ region: 'CH', entityId: 'system' })
})

test('park reports and receipts among the jobs become work reports', async () => {
  // Starting at 11 leaves just step 12 to run, so the log holds a single entry.
  await leaveOldDatabase(11, (old) =>
    old.estimates.bulkAdd([
      { id: 'a', documentType: 'parkschadenrapport' },
      {
        id: 'b',
        status: 'Neu',
        estimatePayload: { documentType: 'parkschadenrapport', notiz: 'x' },
      },
      { id: 'c', status: 'Neu', estimatePayload: { documentType: 'quittung' } },
      { id: 'd', status: 'Neu', estimatePayload: { documentType: 'kostenvoranschlag' } },
    ]),
  )
  const documentType = 'arbeitsrapport'
  // Row 'a' has no payload and gets none, 'b' keeps its status and note, 'c' turns to 'Erledigt'
  // as a former receipt, and 'd' is of another type and stays untouched.
  expect(await db.estimates.toArray()).toEqual([
    { id: 'a', documentType },
    {
      id: 'b',
      documentType,
      status: 'Neu',
      estimatePayload: { documentType, jobType: 'PARKSCHADEN', notiz: 'x' },
    },
    {
      id: 'c',
      documentType,
      status: 'Erledigt',
      estimatePayload: { documentType, jobType: 'HAGEL' },
    },
    { id: 'd', status: 'Neu', estimatePayload: { documentType: 'kostenvoranschlag' } },
  ])
  expect(await db.activity_logs.toArray()).toMatchObject([
    { metadata: { fromVersion: 11, toVersion: 12, parkMigrated: 2, quittungMigrated: 1 } },
  ])
})

test('a step that fails does not keep the database from opening', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  await leaveOldDatabase(5, async (old) => {
    await old.estimates.add({ id: 'a', emailSentAt: '2023-05-01T08:00:00.000Z' })
    // Set only after the old row is in, and still active when `db` opens, so that the failure hits
    // the upgrade steps.
    vi.spyOn(crypto, 'randomUUID').mockImplementation(() => {
      throw new Error('no source of chance')
    })
  })
  expect(log).toHaveBeenCalledTimes(2)
  expect(db.verno).toBe(16)
  expect(await db.estimates.count()).toBe(1)
})

test('rows of one document come in the order of time', async () => {
  const row = (id: string, entityId: string, timestamp: string) => ({
    id,
    entityType: 'estimate',
    entityId,
    timestamp,
    versionNumber: 1,
    trigger: 'pre_edit',
  })
  // The times run against the ids: document 'a' has '3' for row 1 and '2' for row 3, so the
  // expected order is row 3, then row 1.
  await db.document_versions.bulkAdd([row('1', 'a', '3'), row('2', 'b', '1'), row('3', 'a', '2')])
  const rows = await db.document_versions
    .where('[entityType+entityId+timestamp]')
    .between(['estimate', 'a', Dexie.minKey], ['estimate', 'a', Dexie.maxKey])
    .toArray()
  expect(rows.map(({ id }) => id)).toEqual(['3', '1'])
})

test('writes to business records change the data revision, also failed ones', async () => {
  await db.estimates.add({ id: 'a' })
  let revision = getDataRevision()
  // Neither a write to photos, which are not tracked, nor a read may move the counter.
  await db.photos.add({ id: 'p' })
  await db.estimates.get('a')
  expect(getDataRevision()).toBe(revision)
  // The id 'a' exists already, so the add fails, yet the counter goes up by one.
  await expect(db.estimates.add({ id: 'a' })).rejects.toThrow()
  expect(getDataRevision()).toBe(revision + 1)
  revision = getDataRevision()
  await db.transaction('rw', db.sub_assignments, () => db.sub_assignments.clear())
  expect(getDataRevision()).toBeGreaterThan(revision)
})

test('what people entered is on the disk before its save is reported', async () => {
  const begin = vi.spyOn(IDBDatabase.prototype, 'transaction')
  for (const table of [db.invoices, db.photos, db.appStorage]) {
    // The log alone would not be flushed; one more table that needs it makes the whole transaction
    // strict.
    await db.transaction('rw', db.activity_logs, table, () => table.clear())
    expect(begin.mock.lastCall?.[2]).toEqual({ durability: 'strict' })
  }
  await db.activity_logs.clear()
  // The write lock adds `appStorage` to this transaction too, but durability is decided by the
  // tables that were asked for.
  expect(begin.mock.lastCall?.[2]).not.toEqual({ durability: 'strict' })
})

test('after an opening that failed, the next use tries again', async () => {
  const open = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('The disk is full')
  })
  await expect(db.estimates.count()).rejects.toThrow('The disk is full')
  open.mockRestore()
  // The failed instance is closed in a later timer tick, so the first tries may still meet the old
  // error.
  await vi.waitFor(async () => expect(await db.estimates.count()).toBe(0))
})

test('a database that the browser had to delete is not taken for a new one', async () => {
  const { open } = indexedDB
  vi.spyOn(indexedDB, 'open').mockImplementation((...args) => {
    const request = open.apply(indexedDB, args)
    // Registered inside `open`, hence before the listener of the database module, which then sees
    // `dataLoss` already set on the same event.
    request.addEventListener('upgradeneeded', (event) =>
      Object.assign(event, { dataLoss: 'total' }),
    )
    return request
  })
  await db.open()
  // One promise for the whole module that has no failing outcome: if the loss went unnoticed, the
  // test would end by timeout.
  await databaseLost
})
