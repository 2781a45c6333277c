/*
 * Tests that a work folder is given the history that the database has and its logs lack. Rows are
 * put into the database and some of them also into files or the outbox; then fillLogs runs and the
 * files are compared line by line. What matters is that no line is written twice, that each lands
 * in the file of its year, and that a job's history which can't be written yet follows later
 * without another call.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { AuditEvent, DocumentVersion } from '../../records/types/audit'
import { db } from '../../storage/database'
import { addAuditOutbox } from '../../storage/repository/auditOutbox'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { parseJsonlLines } from '../jsonLines'
import { drainAuditOutbox } from './drainAuditOutbox'
import { fillLogs } from './fillLogs'

freshDatabaseForEachTest()

const fs = { current: createMemoryVaultFs() }

beforeEach(async () => {
  fs.current = createMemoryVaultFs()
  await fs.current.pickDirectory()
  vi.stubGlobal('window', {
    zelvanoHost: {
      // A getter, so that the host follows when the folder is replaced before a test.
      get fs() {
        return fs.current
      },
    },
  })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

/**
 * The events name job "a" unless told otherwise, so they belong to the global log and to the
 * history in that job's folder.
 */
const event = (id: string, year: number, entityId = 'a') =>
  ({ id, timestamp: `${year}-05-01T00:00:00Z`, entityType: 'estimate', entityId }) as AuditEvent

async function idsIn(path: string) {
  const text = new TextDecoder().decode((await readVaultFile(path)) ?? undefined)
  return parseJsonlLines(text).map(({ row }) => row?.id)
}

test('a folder gets the history that it lacks, each line once and in its year', async () => {
  const year = new Date().getUTCFullYear()
  const folder = `${year}/Garage/ARB-1 VW`
  await db.estimates.put({ id: 'a', reportNumber: 'ARB-1', lastFolderPath: folder })
  // "odd" carries 1970, which is more than 25 years back and counts as a wrong clock, so it goes
  // to the current year. "old" keeps the year before.
  await db.activity_logs.bulkAdd([
    event('old', year - 1),
    event('there', year),
    event('flat', year),
    event('new', year),
    event('late', year),
    event('odd', 1970),
  ])
  await db.document_versions.add({
    ...event('v', year),
    versionNumber: 1,
  } as never as DocumentVersion)
  // Without any timestamp the link is put into the current year as well.
  await db.document_links.add({ id: 'l' } as never)
  // "there" stands in the yearly file and "flat" in the single file of the older layout, so
  // neither may be added to the global log. The job's folder has no history yet and gets both.
  await writeVaultRelative(`_audit/activity_logs/${year}.jsonl`, '{"id":"there"}')
  await writeVaultRelative('_audit/activity_logs.jsonl', '{"id":"flat"}')
  // "late" is in the database and also waits in the outbox, and must still end up in the log once.
  await addAuditOutbox({ kind: 'global', event: event('late', year) })

  // The second round finds everything in place and must add nothing.
  for (let round = 0; round < 2; round += 1) {
    expect(await fillLogs()).toBe(true)
    await drainAuditOutbox()
  }
  expect(await idsIn(`_audit/activity_logs/${year - 1}.jsonl`)).toEqual(['old'])
  expect(await idsIn(`_audit/activity_logs/${year}.jsonl`)).toEqual(['there', 'odd', 'new', 'late'])
  expect(await idsIn(`_audit/document_versions/${year}.jsonl`)).toEqual(['v'])
  expect(await idsIn(`_audit/document_links/${year}.jsonl`)).toEqual(['l'])
  expect(await idsIn(`${folder}/_history/${year - 1}.jsonl`)).toEqual(['old'])
  // Sorted, because only the content of the job's history is checked here and not its order.
  expect((await idsIn(`${folder}/_history/${year}.jsonl`)).sort()).toEqual([
    'flat',
    'late',
    'new',
    'odd',
    'there',
  ])
})

test('what a folder can not take now follows by itself', async () => {
  // Only setTimeout is held, so the test can trigger the later attempt itself while other timers
  // and the clock go on.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const year = new Date().getUTCFullYear()
  await db.estimates.put({ id: 'a', reportNumber: 'ARB-1' })
  await db.activity_logs.add(event('e', year))
  await noteWaitingFile('estimates', 'a')
  // False because the job's record still waits and its history with it; the global log doesn't
  // depend on that and is filled at once.
  expect(await fillLogs()).toBe(false)
  expect(await idsIn(`_audit/activity_logs/${year}.jsonl`)).toEqual(['e'])
  await db.estimates.update('a', { lastFolderPath: `${year}/Garage/ARB-1 VW` })
  await db.appStorage.where('key').startsWith('folder:').delete()
  // Sets off the attempt that was put off, after the job has got its folder path. Real timers come
  // back before the wait below, which checks again and again until the file is there.
  vi.advanceTimersByTime(60_000)
  vi.useRealTimers()
  await vi.waitFor(async () =>
    expect(await idsIn(`${year}/Garage/ARB-1 VW/_history/${year}.jsonl`)).toEqual(['e']),
  )
})
