/*
 * Checks how long the history and the sent PDFs are kept: how the settings become months, when a
 * run is due, and what a run moves, deletes or refuses to touch. The history tests work on rows in
 * the local database and replace the mirror that archives them. The PDF tests need files in the
 * in-memory folder as well as entries in the database, because a sweep has to keep both in step.
 */
import 'fake-indexeddb/auto'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { db } from '../../storage/database'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { attachMirror, freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { readAuditRetentionDegraded, runAuditRetention } from './auditRetention'
import {
  getAuditRetentionMonths,
  getSnapshotRetentionMonths,
  isAuditArchiveDue,
  monthsAgoIso,
} from './retentionMonths'
import {
  parseSnapshotFileTime,
  runSnapshotRetention,
  sweepSnapshotFiles,
} from './snapshotRetention'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

freshDatabaseForEachTest()

beforeEach(async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  for (const kind of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, kind).mockImplementation(() => undefined)
  }
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
})

// A setting that was never made means 24 months for the history but no limit for the PDFs. Null
// and 0 set no limit for either.
test.each([
  [undefined, 24, undefined],
  [null, undefined, undefined],
  [0, undefined, undefined],
  [36, 36, 36],
])('%s months keep the history for %s and the PDFs for %s', (months, history, pdfs) => {
  expect(getAuditRetentionMonths({ auditRetentionMonths: months } as object)).toBe(history)
  expect(getSnapshotRetentionMonths({ snapshotFileRetentionMonths: months } as object)).toBe(pdfs)
})

test('the history is archived once a calendar day', () => {
  const now = new Date(2026, 4, 31, 0, 30)
  expect(isAuditArchiveDue(undefined, now)).toBe(true)
  // The calendar day counts, not the hours passed: 23:59 of the day before is only 31 minutes ago
  // and yet due, while 00:01 of the same day is not.
  expect(isAuditArchiveDue(new Date(2026, 4, 30, 23, 59).toISOString(), now)).toBe(true)
  expect(isAuditArchiveDue(new Date(2026, 4, 31, 0, 1).toISOString(), now)).toBe(false)
  // Three months before 31 May would be 31 February. As that month has 28 days in 2026, the date
  // rolls over to 3 March.
  expect(monthsAgoIso(3, now)).toBe(new Date(2026, 2, 3, 0, 30).toISOString())
})

const event = { eventName: 'a', entityType: 'estimate', entityId: 'x' } as never as { id: string }

describe('history', () => {
  beforeEach(async () => {
    // One month to either side of the 24 that apply without a setting.
    const old = { ...event, id: 'old', timestamp: monthsAgoIso(25) }
    const young = { ...event, id: 'young', timestamp: monthsAgoIso(23) }
    await db.activity_logs.bulkAdd([old, young] as never[])
  })
  const idsLeft = async () => (await db.activity_logs.toArray()).map(({ id }) => id)

  test('what is older than the settings say moves to the archive', async () => {
    // The archive accepts the rows while the rewriting of the log shards fails. The old row must
    // leave the database all the same.
    attachMirror({
      appendAuditArchive: async () => true,
      rewriteAuditStreamShardsBelowCutoff: async () => {
        throw new Error('away')
      },
    })
    // Null switches archiving off, so nothing moves although the old row is past the default.
    expect(await runAuditRetention({ userSettings: { auditRetentionMonths: null } })).toBeNull()
    expect(await idsLeft()).toContain('old')
    const lastAuditArchiveAt = await runAuditRetention({ userSettings: {} })
    expect(await idsLeft()).not.toContain('old')
    expect(await idsLeft()).toContain('young')
    const userSettings = { lastAuditArchiveAt: lastAuditArchiveAt ?? '' }
    // With the time of the run just made, no other is due on the same day.
    expect(await runAuditRetention({ userSettings })).toBeNull()
  })

  test('since when it cannot be archived is known until it can', async () => {
    attachMirror({ appendAuditArchive: async () => false })
    await runAuditRetention({ userSettings: {} })
    const first = await readAuditRetentionDegraded()
    expect(first?.lastError).toContain('activity_logs')
    // A start time that no run would produce shows whether the next failure overwrites it.
    await setAppStorage('audit_retention_degraded', { since: 'long ago', lastError: '' })
    await runAuditRetention({ userSettings: {} })
    // The error is written anew, but the start of the trouble stays until a run succeeds, which
    // removes the entry.
    expect(await readAuditRetentionDegraded()).toEqual({ ...first, since: 'long ago' })
    attachMirror({ appendAuditArchive: async () => true })
    await runAuditRetention({ userSettings: {} })
    expect(await readAuditRetentionDegraded()).toBeUndefined()
  })
})

describe('PDFs as they were sent', () => {
  const OLD = '_snapshots/invoice/a/2020-03-07T14-05-09-120Z_pdf.pdf'
  const YOUNG = `_snapshots/invoice/a/${monthsAgoIso(1).replace(/[:.]/g, '-')}_pdf.pdf`
  // There is no 30 February, so this name gives no time, and the file must stay however old it
  // looks.
  const NEVER = '_snapshots/invoice/a/2020-02-30T10-00-00-000Z_pdf.pdf'
  // An old entry whose file does not exist.
  const GONE = '_snapshots/invoice/b/2020-01-01T00-00-00-000Z_pdf.pdf'

  beforeEach(async () => {
    for (const path of [OLD, YOUNG, NEVER]) await writeVaultRelative(path, '12345')
    // A young entry without a file. It must not be marked, because its time is not past the
    // cutoff.
    const missing = YOUNG.replace('/a/', '/b/')
    const rows = [OLD, YOUNG, NEVER, GONE, missing].map((filePath) => ({ id: filePath, filePath }))
    await db.pdf_snapshots.bulkAdd(rows as never[])
  })
  const pathsLeft = async () =>
    (await listVaultDirectory('_snapshots', { recursive: true }))
      .filter(({ isFile }) => isFile)
      .map(({ relativePath }) => relativePath)

  test('only old ones go, and their entries say so', async () => {
    // Of three files only the old one goes, which frees its 5 bytes. Two entries are marked: the
    // one of the deleted file and the old one whose file was gone before.
    expect(await sweepSnapshotFiles(monthsAgoIso(24))).toEqual({
      filesDeleted: 1,
      bytesFreed: 5,
      skippedUnparseable: 1,
      markedAbsent: 2,
      errors: [],
    })
    expect((await pathsLeft()).sort()).toEqual([NEVER, YOUNG].sort())
    const marked = await db.pdf_snapshots.filter(({ fileDeletedAt }) => !!fileDeletedAt).toArray()
    expect(marked.map(({ filePath }) => filePath).sort()).toEqual([GONE, OLD].sort())
  })

  test('nothing goes while the folder cannot be read as a whole', async () => {
    const { listVaultDir } = fs
    fs = {
      ...fs,
      async listVaultDir(request) {
        const reply = await listVaultDir(request)
        // The listing itself succeeds but reports that a part could not be read. A sweep must not
        // take such a list for the whole folder.
        return { ...reply, body: { ...reply.body, partialFailureCount: 1 } }
      },
    }
    expect(await sweepSnapshotFiles(monthsAgoIso(24))).toMatchObject({ blocked: 'partial-listing' })
    fs = { ...fs, listVaultDir: async () => ({ status: 500, body: {} }) }
    expect(await sweepSnapshotFiles(monthsAgoIso(24))).toMatchObject({ blocked: 'listing-failed' })
    fs = { ...fs, listVaultDir }
    // The real listing is back, so this counts what is truly there: neither refused sweep has
    // deleted a file.
    expect(await pathsLeft()).toHaveLength(3)
  })

  test('a try is made once a week, also when it was refused', async () => {
    const run = (snapshotFileRetentionMonths: number) =>
      runSnapshotRetention({ userSettings: { snapshotFileRetentionMonths } })
    expect(await run(0)).toBeNull()
    // Six months are refused as too short. The try is still noted, which is why the next call with
    // 24 months returns null.
    expect(await run(6)).toMatchObject({ blocked: 'cutoff-too-young' })
    expect(await run(24)).toBeNull()
    expect(await getAppStorage('last_snapshot_file_sweep_at')).toBeTruthy()
    // Moves the last try far into the past, so that a sweep is due again.
    await setAppStorage('last_snapshot_file_sweep_at', '2020-01-01T00:00:00.000Z')
    expect(await run(24)).toMatchObject({ filesDeleted: 1 })
  })

  // Dashes in the time become colons and a dot again. A day that does not exist gives no time
  // instead of rolling over to 1 March, and neither does a month 13 or a name without a time.
  test.each([
    [OLD, '2020-03-07T14:05:09.120Z'],
    [NEVER, undefined],
    ['2020-13-01T00-00-00-000Z_a.pdf', undefined],
    ['scan.pdf', undefined],
  ])('%s was sent at %s', (path, time) => {
    expect(parseSnapshotFileTime(path)).toBe(time)
  })
})
