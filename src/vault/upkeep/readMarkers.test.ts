/*
 * Checks how deletion markers are gathered from the logs of a work folder, and when one that a log
 * has lost is queued in the outbox to be written again. Every reading leaves its marks and markers
 * in the local database, and the next one goes on from there. The order of writes and readings
 * within a test therefore matters: a first reading often serves only to set the mark.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { appendVaultRelative, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { settleCopies } from '../../records/merging/settleCopies'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RecordStamps } from '../../records/types/stamp'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import {
  readLateMarkers,
  readMarkers,
  rememberMarkers,
  tellCancelledElsewhere,
} from './readMarkers'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

freshDatabaseForEachTest()

beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
})

const LOG = '_audit/tombstones/2026.jsonl'
const ARCHIVE = '_audit/archive/2024--tombstones.jsonl'

/**
 * The time is made from the id, so an id always gives the same line and key, and ids of one letter
 * give lines of the same length.
 */
const marker = (id: string) => JSON.stringify({ type: 'estimate', id, deletedAt: `2026 ${id}` })

/**
 * Lists the folder anew each time, since the listed size and time decide what is read. Waiting
 * markers are added to the known ones without merging, so an id that is queued again can appear
 * twice.
 */
async function idsRead() {
  const files = await listVaultDirectory('_audit', { recursive: true })
  return (await readMarkers(files)).map(({ id }) => id).sort()
}

const idsWaiting = async () => (await db.auditOutbox.toArray()).map(({ event }) => event.id)

test('deletions are known for good, also those that were archived', async () => {
  await writeVaultRelative(ARCHIVE, marker('old'))
  await writeVaultRelative(
    '_audit/tombstones.jsonl',
    `${marker('flat')}\n{"type":"photo","id":"x"}`,
  )
  await writeVaultRelative(LOG, marker('a'))
  expect(await idsRead()).toEqual(['a', 'flat', 'old'])
  await appendVaultRelative(LOG, marker('b'))
  const read = vi.spyOn(fs, 'readVaultFile')
  expect(await idsRead()).toEqual(['a', 'b', 'flat', 'old'])
  // Only the log has grown. The archive and the flat file are skipped because their size and time
  // still match their marks.
  expect(read).toHaveBeenCalledOnce()
  expect(await readMarkers([])).toHaveLength(4)
})

test('deletions that a folder has lost are written again, those that were archived are not', async () => {
  await writeVaultRelative(LOG, [marker('a'), marker('b'), marker('c')].join('\n'))
  await idsRead()
  await writeVaultRelative(ARCHIVE, marker('a'))
  await writeVaultRelative(LOG, marker('b'))
  // The shrunken log no longer fits its mark, so all files are searched: a is in the archive, b in
  // the log, and c nowhere. It comes back twice, as known and as waiting.
  expect(await idsRead()).toEqual(['a', 'b', 'c', 'c'])
  expect(await idsWaiting()).toEqual(['c'])
  // Nothing has changed since, so c is not queued a second time.
  await idsRead()
  expect(await idsWaiting()).toEqual(['c'])
})

test('deletions that cannot be read are not taken for none', async () => {
  await writeVaultRelative(LOG, marker('a'))
  const files = await listVaultDirectory('_audit', { recursive: true })
  fs = { ...fs, readVaultFile: async () => ({ status: 500, body: {} }) }
  await expect(readMarkers(files)).rejects.toThrow('read-failed')
})

test('a cloud client that replaces our line by one of the same length loses none of both', async () => {
  await appendVaultRelative(LOG, marker('a'))
  await rememberMarkers([JSON.parse(marker('a'))])
  await idsRead()
  // With the size unchanged, only the time of the last change can show that the log was replaced.
  vi.setSystemTime(Date.now() + 1000)
  await writeVaultRelative(LOG, `${marker('b')}\n`)
  expect(await idsRead()).toEqual(['a', 'a', 'b'])
  expect(await idsWaiting()).toEqual(['a'])
})

test('deletions that a cloud brings in front of our own are known too', async () => {
  await writeVaultRelative(LOG, `${marker('own')}\n`)
  await idsRead()
  // The log is larger, but its first bytes differ from those remembered, so it is read from the
  // start again.
  await writeVaultRelative(LOG, `${marker('other')}\n${marker('own')}\n`)
  expect(await idsRead()).toEqual(['other', 'own'])
})

test.each([
  ['a log that was just begun', ''],
  ['a log that was read before', `${marker('a')}\n`],
])(
  'what this device has written into %s is written again when a cloud loses it unread',
  async (_, log) => {
    if (log) await writeVaultRelative(LOG, log)
    await idsRead()
    // Only remembered, never put into the log, as if its line had been lost before any reading.
    await rememberMarkers([JSON.parse(marker('own'))])
    // With a log read before, this looks like plain growth and the mark still fits. Only the list
    // of written keys reveals that the own line is missing.
    await writeVaultRelative(LOG, `${log}${marker('other')}\n`)
    await idsRead()
    expect(await idsWaiting()).toEqual(['own'])
    await appendVaultRelative(LOG, `${marker('own')}\n`)
    await db.auditOutbox.clear()
    await idsRead()
    expect(await idsWaiting()).toEqual([])
  },
)

test('what was deleted in another folder stays in this one, but is no open bill if it was cancelled', async () => {
  // Known markers are kept under a key made from the folder's path, so changing the path is enough
  // to change folders.
  await fs.setStoredPath({ path: 'elsewhere' })
  const invoiceStatus = 'Storniert'
  const seen = { office: 2 }
  const deleted = { type: 'invoice', deletedAt: '2026', version: 2, seen } as const
  await rememberMarkers([
    { ...deleted, id: 'cancelled', cancelled: { invoiceStatus, cancelledAt: '2025' } },
    { ...deleted, id: 'never sent' },
  ])
  expect(await readLateMarkers('never sent')).toHaveLength(1)
  await fs.setStoredPath({ path: 'at home' })
  // The marker was told in the other folder, so it does not count as a late deletion here.
  expect(await readLateMarkers('never sent')).toEqual([])
  await tellCancelledElsewhere()
  // Chosen once more, it is told nothing new.
  await tellCancelledElsewhere()
  const markers = await readMarkers([])
  // Only the cancelled invoice is passed on. The other one stays unknown in this folder.
  expect(markers.map(({ id }) => id)).toEqual(['cancelled'])
  const stamps = { version: 1, seen: { office: 1 }, changes: { '': [1, 'office'] } } as RecordStamps
  const bill: InvoiceRecord = { id: 'cancelled', version: 1, stamps, invoiceStatus: 'Bezahlt' }
  // The marker does not remove the bill, it turns its status from paid into cancelled.
  expect(settleCopies('invoices', undefined, bill, markers)?.record).toMatchObject({
    invoiceStatus,
  })
})
