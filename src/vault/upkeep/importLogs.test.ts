/*
 * Runs the import of audit logs against a folder in memory and a fake IndexedDB, mostly with
 * several runs in a row, as what counts is what a later run still reads or adds. The folder's read
 * is wrapped to count bytes, which shows whether a log was opened again or only its end. `fs` is
 * set anew before each test and read by the mocked adapter at each call.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { appendVaultRelative, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { APP_STORAGE_KEY_ARCHIVE_CUTOFF } from '../../storage/audit/archiveFiles'
import { verifyChain } from '../../storage/audit/verifyChain'
import { db } from '../../storage/database'
import { setAppStorage } from '../../storage/repository/appStorage'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { importLogs } from './importLogs'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

freshDatabaseForEachTest()

let bytesRead = 0
beforeEach(async () => {
  const memory = createMemoryVaultFs()
  await memory.pickDirectory()
  bytesRead = 0
  fs = {
    ...memory,
    async readVaultFile(request) {
      const reply = await memory.readVaultFile(request)
      // Counts the decoded bytes, not the longer base64 text; a reply without a body adds nothing.
      bytesRead += atob(reply.body.base64 ?? '').length
      return reply
    },
  }
})

/**
 * `fields` comes last, so a test can replace the time or the name.
 */
const event = (id: string, fields: object = {}) =>
  JSON.stringify({ id, timestamp: '2026-05-01T10:00:00.000Z', eventName: 'a', ...fields })

const LOG = '_audit/activity_logs/2026.jsonl'

/**
 * Lists the folder anew each time, because the import judges by the listed files whether there is
 * something to read.
 */
const run = async (settings = {}) =>
  importLogs(await listVaultDirectory('_audit', { recursive: true }), settings)

const idsIn = (table: 'activity_logs' | 'document_versions' | 'document_links') =>
  db.table(table).where('id').notEqual('').primaryKeys()

/**
 * Rows taken over from a log carry `_importedAt`; what is left was written by this device.
 */
async function ownEvents() {
  const rows = await db.activity_logs.toArray()
  return rows.filter(({ metadata }) => !metadata?._importedAt).map(({ eventName }) => eventName)
}

// Each summary takes 1998 bytes, about 1.8 MB in all. Looking at the last row shows that the
// letters of two bytes came through whole.
test('each line is read once, however long the log', async () => {
  const long = Array.from({ length: 900 }, (_, index) =>
    event(`e${index}`, { summary: 'ü'.repeat(999) }),
  )
  await writeVaultRelative(LOG, long.join('\n'))
  expect(await run()).toMatchObject({ auditEventsImported: 900, errorSamples: [] })
  expect(await db.activity_logs.get('e899')).toMatchObject({ summary: 'ü'.repeat(999) })

  bytesRead = 0
  expect((await run()).auditEventsImported).toBe(0)
  // The listing alone tells that nothing was added, so the file isn't even opened.
  expect(bytesRead).toBe(0)
  await appendVaultRelative(LOG, event('new'))
  expect((await run()).auditEventsImported).toBe(1)
  expect(bytesRead).toBeLessThan(1000)
})

// Twenty characters of the second event are no valid JSON. The mark must not pass them, or the
// finished line would be missed.
test('a line that is half written is taken over once it is whole', async () => {
  await writeVaultRelative(LOG, `${event('a')}\n${event('b').slice(0, 20)}`)
  expect((await run()).auditEventsImported).toBe(1)
  await writeVaultRelative(LOG, `${event('a')}\n${event('b')}\n`)
  expect((await run()).auditEventsImported).toBe(1)
})

test('a log that was written anew is read from its beginning', async () => {
  await writeVaultRelative(LOG, [event('a'), event('b'), event('c')].join('\n'))
  await run()
  await writeVaultRelative(
    LOG,
    [event('x'), event('y'), event('z'), event('c'), event('d')].join('\n'),
  )
  // Four of the five lines are new: `c` is in the table already.
  expect((await run()).auditEventsImported).toBe(4)
})

test('a log that has only lost its old lines is not read again', async () => {
  const lines = Array.from({ length: 40 }, (_, index) => event(`e${index}`))
  await writeVaultRelative(LOG, lines.join('\n'))
  await run()
  // The 20 lines left take 1359 bytes, so staying below 1000 proves that they weren't all read.
  await writeVaultRelative(LOG, lines.slice(20).join('\n'))
  bytesRead = 0
  await run()
  expect(bytesRead).toBeLessThan(1000)
  await run()
  // The counter isn't reset in between: both runs together stay below the limit.
  expect(bytesRead).toBeLessThan(1000)
  await appendVaultRelative(LOG, event('new'))
  expect((await run()).auditEventsImported).toBe(1)
})

test('own rows stay as they are, and archived ones away, unless all are kept', async () => {
  const stored = { ...JSON.parse(event('own')), summary: 'mine' }
  await db.activity_logs.add(stored)
  await setAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF, '2024-01-01T00:00:00.000Z')
  const old = event('old', { timestamp: '2023-12-31T00:00:00.000Z' })
  // None of the three may come in: the first id is stored already, the second event lies before
  // the cutoff, and the third id is not a text.
  await writeVaultRelative(LOG, [event('own', { summary: 'theirs' }), old, '{"id":7}'].join('\n'))
  expect((await run()).auditEventsImported).toBe(0)
  expect(await db.activity_logs.toArray()).toEqual([stored])
  // It needs a file of its own, since the first log is already marked as read to its end and would
  // be skipped.
  await writeVaultRelative('_audit/activity_logs/2023.jsonl', old)
  expect((await run({ auditRetentionMonths: null })).auditEventsImported).toBe(1)
})

test('an empty table is filled again', async () => {
  await writeVaultRelative('_audit/document_versions/2026.jsonl', event('v'))
  expect((await run()).auditStreamsImported).toEqual({ document_versions: 1 })
  // The marks still say that the file was read; only the empty table makes the import start over.
  await db.document_versions.clear()
  expect((await run()).auditStreamsImported).toEqual({ document_versions: 1 })
})

test('old logs and the copies of cloud clients are read too, links without a time', async () => {
  // The name begins with a year and ends in .jsonl, which is enough for it to be read as a log of
  // that year.
  const copy = "_audit/document_links/2026 (PC-2's conflicted copy 2026-01-05).jsonl"
  await writeVaultRelative(copy, '{"id":"a","createdAt":"2026"}')
  await writeVaultRelative('_audit/document_links.jsonl', '{"id":"b","createdAt":"2020"}')
  await run()
  expect(await idsIn('document_links')).toEqual(['a', 'b'])
})

test('one log that cannot be read holds up no other', async () => {
  await writeVaultRelative('_audit/email_logs/2026.jsonl', event('m'))
  await writeVaultRelative(LOG, event('a'))
  const { readVaultFile } = fs
  fs = {
    ...fs,
    readVaultFile: (request) =>
      request.relativePath === LOG
        ? Promise.resolve({ status: 500, body: {} })
        : readVaultFile(request),
  }
  const { errorSamples, auditStreamsImported } = await run()
  // The failure is reported under its table, while the logs that follow are still read.
  expect(errorSamples).toEqual([`activity_logs: read-failed: ${LOG}`])
  expect(auditStreamsImported).toEqual({ email_logs: 1 })
})

test('the history tells once an hour that others have joined it', async () => {
  // Only the date stands still; real timers keep running for the database.
  vi.useFakeTimers({ toFake: ['Date'] })
  await writeVaultRelative(
    LOG,
    [event('a'), event('s', { eventName: 'audit.chain_resealed' })].join('\n'),
  )
  // Two rows are stored, but the resealing event of the other device doesn't count.
  expect((await run()).auditEventsImported).toBe(1)
  for (const id of ['b', 'c']) {
    await appendVaultRelative(LOG, event(id))
    await run()
  }
  // The first run wrote this entry. `b` and `c` came within the same hour and add none yet.
  expect(await ownEvents()).toEqual(['audit.chain_resealed'])
  vi.setSystemTime(Date.now() + 3_600_000)
  await run()
  const newest = await db.activity_logs.orderBy('timestamp').last()
  // Nothing new came with this last run: the 2 are `b` and `c`, held back until the hour was over.
  expect(newest?.metadata).toEqual({ cause: 'vault_sync', importedAuditEntries: 2 })
  expect(await verifyChain()).toMatchObject({ valid: true })
})
