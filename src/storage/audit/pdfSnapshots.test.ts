/*
 * Follows a sent PDF from `auditService` into the work folder and the `pdf_snapshots` table, or
 * into the waiting list when the folder refuses it, and finally through retention. The folder is
 * replaced by a writer that fills the map `written`, and `takesFiles` decides whether it accepts.
 * Clock, map and switch are reset before each test. `fake-indexeddb/auto` supplies the global
 * IndexedDB, so its import has to stay ahead of the database's.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import {
  clearVaultUnconfiguredLatch,
  latchIfUnconfigured,
} from '../../host/workFolder/unconfiguredLatch'
import { attachJobFolders } from '../../host/workFolder/workFolderMirror'
import type { PdfSnapshot } from '../../records/types/audit'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { auditService } from './auditService'
import { deleteExpiredPdfSnapshots } from './pdfSnapshotRetention'
import { useWaitingPdfs, writeWaitingPdfs } from './waitingPdfs'

freshDatabaseForEachTest()

const written = new Map<string, string>()
let takesFiles = true

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  // Only `Date` is faked. Real timers go on running, so asynchronous database work isn't held up.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2025-03-01T08:15:00.123Z') })
  written.clear()
  takesFiles = true
  attachJobFolders(async () => ({
    migrateJobFolder: async () => undefined,
    async writeVaultRelative(path, content) {
      if (!takesFiles) return false
      written.set(path, typeof content === 'string' ? content : new TextDecoder().decode(content))
      return true
    },
  }))
})

/**
 * Entity and file name stay the same in each call; only the content, the variant and the version
 * can differ.
 */
const snapshot = (content: string, more: { variant?: string; versionId?: string } = {}) =>
  auditService.snapshotPdfToVault({
    entityType: 'invoice',
    entityId: 're',
    pdfBlob: new Blob([content]),
    filename: 'RE-1.pdf',
    ...more,
  })

test('a sent PDF is kept in the work folder, and described', async () => {
  const row = await snapshot('%PDF', { variant: 'rapport kunde/1', versionId: 'v' })
  // Colons and the dot of the time become hyphens, and the blank and slash of the variant become
  // underscores, so the variant adds no folder level. The row below keeps the variant as it was
  // given.
  const filePath = '_snapshots/invoice/re/2025-03-01T08-15-00-123Z_rapport_kunde_1.pdf'
  expect([...written]).toEqual([[filePath, '%PDF']])
  expect(row).toEqual({
    id: row?.id,
    timestamp: '2025-03-01T08:15:00.123Z',
    entityType: 'invoice',
    entityId: 're',
    variant: 'rapport kunde/1',
    versionId: 'v',
    filename: 'RE-1.pdf',
    mimeType: 'application/pdf',
    sizeBytes: 4,
    filePath,
    hash: '315d429b7714cedb6ad04ac31240145257692630457f3c88253c5beceac76027',
  })
  expect(await auditService.getPdfSnapshotsForEntity('invoice', 're')).toEqual([row])
})

test('the same PDF within a minute is one snapshot', async () => {
  // Both calls start together, so the second has to join the first even while that one is under
  // way. Its `versionId` is added to the shared row.
  const [first, again] = await Promise.all([snapshot('a'), snapshot('a', { versionId: 'v' })])
  expect(again).toEqual({ ...first, versionId: 'v' })
  expect(await auditService.getPdfSnapshot(first?.id ?? '')).toEqual(again)
  // One second past the minute, the same content counts as a new snapshot, and its path differs by
  // the new time.
  vi.setSystemTime(Date.now() + 61_000)
  expect((await snapshot('a'))?.id).not.toBe(first?.id)
  expect(written.size).toBe(2)
})

test('no file, no row', async () => {
  expect(await snapshot('')).toBeUndefined()
  // Without a job folder there is nowhere to write, so no row may claim that a file exists.
  attachJobFolders(null)
  expect(await snapshot('a')).toBeUndefined()
  expect(await db.pdf_snapshots.count()).toBe(0)
})

test('what the work folder did not take is made up for, as of the day when it was sent', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  // A function, since the store's count has to be read anew for each check.
  const count = () => useWaitingPdfs.getState().count
  const sentAt = new Date().toISOString()
  takesFiles = false
  expect(await snapshot('a')).toBeUndefined()
  // The same content again adds no second waiting PDF, but brings the `versionId` that the row
  // must bear in the end.
  expect(await snapshot('a', { versionId: 'v' })).toBeUndefined()
  // The disk is full for the database too.
  const put = vi.spyOn(db.appStorage, 'put')
  // Only the next `put` fails; later ones reach the database again. The PDF `b` must survive this
  // too, so two are waiting below.
  put.mockRejectedValueOnce(new DOMException('Full', 'QuotaExceededError'))
  await snapshot('b', { variant: 'copy' })
  await writeWaitingPdfs()
  expect([count(), await db.pdf_snapshots.count()]).toEqual([2, 0])

  takesFiles = true
  // A day later the folder accepts again, yet both rows must bear the time of sending, not that of
  // writing.
  vi.setSystemTime(Date.now() + 86_400_000)
  await writeWaitingPdfs()
  expect([...written.values()].sort()).toEqual(['a', 'b'])
  expect(await auditService.getPdfSnapshotsForEntity('invoice', 're')).toMatchObject([
    { timestamp: sentAt },
    { timestamp: sentAt },
  ])
  // Only `a` was given a version, so exactly one of the two rows has one.
  expect((await db.pdf_snapshots.toArray()).filter(({ versionId }) => versionId)).toHaveLength(1)
  expect([count(), await db.appStorage.count()]).toEqual([0, 0])
})

test('a window that dies while the folder takes its time leaves the PDF to the next one', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  let waiting: object[] = []
  attachJobFolders(async () => ({
    migrateJobFolder: async () => undefined,
    async writeVaultRelative() {
      // Looks into the database from within the write: the PDF has to be stored there before the
      // folder has answered, or it would be lost with the window.
      waiting = await db.appStorage.toArray()
      return true
    },
  }))
  await snapshot('%PDF')
  expect(waiting).toMatchObject([{ value: { row: { entityId: 're' } } }])
  expect(await db.appStorage.count()).toBe(0)
})

test('a PDF that is still being written counts as none that the folder has refused', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  // Collects each count that the store announces, so that even a brief 1 would show up in the
  // final check.
  const counts = new Set<number>()
  const stop = useWaitingPdfs.subscribe(({ count }) => void counts.add(count))
  const quick = { entityType: 'invoice', entityId: 'other', filename: 'RE-2.pdf' }
  attachJobFolders(async () => ({
    migrateJobFolder: async () => undefined,
    async writeVaultRelative(path) {
      // Sends a second PDF while the first is still being written. The path of the second lacks
      // `slow`, so this doesn't call itself endlessly.
      if (path.includes('slow'))
        await auditService.snapshotPdfToVault({ ...quick, pdfBlob: new Blob(['b']) })
      return true
    },
  }))
  await snapshot('a', { variant: 'slow' })
  stop()
  expect([...counts]).toEqual([0])
})

test('without a chosen work folder no PDF waits', async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  takesFiles = false
  // Marks the work folder as not configured; a refused PDF then isn't kept for later.
  latchIfUnconfigured({ status: 400, body: { error: 'Kein Vault-Ordner konfiguriert' } })
  await snapshot('a')
  // The latch is module state and would carry over to later tests, so it is released before the
  // check that may fail.
  clearVaultUnconfiguredLatch()
  expect(await db.appStorage.count()).toBe(0)
})

const stored = (id: string, timestamp: string, more: Partial<PdfSnapshot> = {}): PdfSnapshot => ({
  id,
  timestamp,
  entityType: 'invoice',
  entityId: 're',
  variant: 'rechnung',
  filename: 'RE-1.pdf',
  mimeType: 'application/pdf',
  sizeBytes: 10,
  filePath: `_snapshots/${id}`,
  hash: '',
  ...more,
})

// The clock stands at 08:15:00.123 on 1 March 2025, so the cutoff is the same moment in 2015.
// `old` lies one millisecond before it and is expired; `kept` lies exactly on it and is not.
test('snapshots older than ten years are counted, and deleted on request', async () => {
  const empty = { totalCount: 0, totalSizeBytes: 0, deletedBytes: 0, expiredCount: 0 }
  expect(await auditService.getPdfSnapshotStats()).toMatchObject({ ...empty, expiredIds: [] })
  await db.pdf_snapshots.bulkAdd([
    stored('old', '2015-03-01T08:15:00.122Z'),
    stored('kept', '2015-03-01T08:15:00.123Z'),
  ])
  // The unknown id is passed over, so one row is marked. Its 10 bytes then count as deleted but
  // stay in the total of 20.
  expect(await auditService.markPdfSnapshotFilesDeleted(['old', 'unknown'])).toBe(1)
  expect(await auditService.getPdfSnapshotStats()).toEqual({
    totalCount: 1,
    totalSizeBytes: 20,
    deletedBytes: 10,
    oldestTimestamp: '2015-03-01T08:15:00.122Z',
    newestTimestamp: '2015-03-01T08:15:00.123Z',
    expiredCount: 1,
    expiredIds: ['old'],
  })
  expect(await deleteExpiredPdfSnapshots()).toBe(1)
  expect(await auditService.listPdfSnapshotFileRefs()).toEqual([
    { id: 'kept', filePath: '_snapshots/kept', fileDeletedAt: undefined },
  ])
})
