/*
 * Tests how waiting audit lines go from the outbox in the database to the files of the work
 * folder. Each test fills the outbox, drains it against a folder in memory and compares the files
 * with what still waits. The host can be swapped for one that refuses or is away, which shows when
 * a line is kept, counted as refused or given up. Deletion markers have the strictest rule: they
 * wait until they are written.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import type { AuditEvent, AuditLine } from '../../records/types/audit'
import { db } from '../../storage/database'
import { addAuditOutbox } from '../../storage/repository/auditOutbox'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { drainAuditOutbox } from './drainAuditOutbox'
import { setJsonlMigrationInProgress } from './migrationFlag'
import { readTombstones } from './readTombstones'

freshDatabaseForEachTest()

let fs: VaultFs
/**
 * The stubbed window keeps this one object, so a test changes the host by setting its fs, while
 * the plain fs stays at hand for passing calls on.
 */
const host = { fs: undefined as unknown as VaultFs }

beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  host.fs = fs
  vi.stubGlobal('window', { zelvanoHost: host })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const event = (id: string) => ({ id }) as AuditEvent
const global = (id: string): AuditLine => ({ kind: 'global', event: event(id) })
const ofJob = (estimateId: string, id: string): AuditLine => ({
  kind: 'estimate',
  estimateId,
  event: event(id),
})
const marker = (id: string): AuditLine => ({
  kind: 'tombstone',
  event: { type: 'estimate', id, deletedAt: '2026-01-05T08:00:00Z' },
})

const year = new Date().toISOString().slice(0, 4)
const ACTIVITY = `_audit/activity_logs/${year}.jsonl`

async function idsIn(path: string) {
  const text = new TextDecoder().decode((await readVaultFile(path)) ?? undefined)
  return text.split('\n').flatMap((line) => (line ? [JSON.parse(line).id] : []))
}

/** What the folder refuses, by the text of an append. */
function refuse(isRefused: (text: string, path: string) => boolean) {
  const appended: string[] = []
  host.fs = {
    ...fs,
    appendVaultFile: async (request) => {
      // Noted before the decision, so refused appends are in the list too.
      appended.push(request.relativePath)
      const { line, relativePath } = request
      return isRefused(line, relativePath)
        ? { status: 500, body: { success: false } }
        : fs.appendVaultFile(request)
    },
  }
  return appended
}

test('all history since the first day reaches each file at once, in its order', async () => {
  const appended = refuse(() => false)
  await db.estimates.put({ id: 'a', reportNumber: 'ARB-1', lastFolderPath: '2026/Garage/ARB-1' })
  const ids = Array.from({ length: 400 }, (_, index) => `${index}`)
  await addAuditOutbox(...ids.flatMap((id) => [global(id), ofJob('a', id)]), marker('gone'))
  expect(await drainAuditOutbox()).toBe('done')
  expect(await idsIn(ACTIVITY)).toEqual(ids)
  expect(await idsIn(`2026/Garage/ARB-1/_history/${year}.jsonl`)).toEqual(ids)
  expect((await readTombstones()).map(({ id }) => id)).toEqual(['gone'])
  // 801 lines wait and a page holds 500. The first page gives 250 global and 250 job lines, so two
  // appends; the second gives 150 of each and the marker, so three more.
  expect(appended).toHaveLength(5)
  expect(await db.auditOutbox.count()).toBe(0)
})

test('two windows write no line twice', async () => {
  const ids = Array.from({ length: 50 }, (_, index) => `${index}`)
  const [first, second] = [ids.slice(0, 25), ids.slice(25)]
  await addAuditOutbox(...first.map(global))
  // Not awaited on purpose: the second half is added while this run is under way, and the two
  // later calls meet a run that may still be going.
  const running = drainAuditOutbox()
  await addAuditOutbox(...second.map(global))
  await Promise.all([running, drainAuditOutbox(), drainAuditOutbox()])
  expect(await idsIn(ACTIVITY)).toEqual(ids)
})

test('a folder that is away costs no line, and a migration holds them back', async () => {
  await addAuditOutbox(global('a'), marker('b'))
  // The host still names its stored folder, so the lines aren't skipped as having nowhere to go,
  // but all other calls fail.
  host.fs = new Proxy(fs, {
    get: (target, name) =>
      name === 'getStoredPath' ? target.getStoredPath : async () => ({ status: 503, body: {} }),
  })
  // Twenty rounds are well above the 8 attempts a line has, so the lines would be gone if an
  // absent folder counted as a refusal.
  for (let round = 0; round < 20; round += 1) expect(await drainAuditOutbox()).toBe('away')
  host.fs = fs
  setJsonlMigrationInProgress(true)
  expect(await drainAuditOutbox()).toBe('failed')
  setJsonlMigrationInProgress(false)
  expect(await db.auditOutbox.count()).toBe(2)
  // The marker is still in the outbox at this point, and reading the tombstones already finds it
  // there.
  expect((await readTombstones()).map(({ id }) => id)).toEqual(['b'])
  expect(await drainAuditOutbox()).toBe('done')
  expect(await idsIn(ACTIVITY)).toEqual(['a'])
})

test('a line that the folder refuses holds up no other, and is given up unless it is a marker', async () => {
  refuse((text) => text.includes('bad'))
  // Both logs are refused as a whole and then tried line by line. Since others of the same log get
  // through, the fault is put on "bad" alone.
  await addAuditOutbox(global('a'), global('bad'), global('b'), marker('bad'), marker('c'))
  expect(await drainAuditOutbox()).toBe('failed')
  expect(await idsIn(ACTIVITY)).toEqual(['a', 'b'])
  for (let round = 0; round < 10; round += 1) {
    // A line that waits alone isn't counted as refused, so each round adds a good one to each log.
    // Ten rounds then use up the 8 attempts of the global line, while the marker stays.
    await addAuditOutbox(global(`${round}`), marker(`${round}`))
    await drainAuditOutbox()
  }
  expect(await db.auditOutbox.toArray()).toMatchObject([marker('bad')])
})

test('a file that takes nothing keeps its lines, and the others go on', async () => {
  // Refused by path and not by text: after three refusals in a row from the start the file itself
  // is taken to be at fault, so no attempt is counted and all nine lines outlast ten rounds.
  refuse((_, path) => path === ACTIVITY)
  const ids = Array.from({ length: 9 }, (_, index) => `${index}`)
  await addAuditOutbox(...ids.map(global), marker('c'))
  for (let round = 0; round < 10; round += 1) await drainAuditOutbox()
  expect(await db.auditOutbox.count()).toBe(9)
  expect(await readTombstones()).toHaveLength(1)
})

test('without a chosen folder only the markers wait', async () => {
  await fs.clearStoredPath()
  await addAuditOutbox(global('a'), marker('b'))
  // Having no folder is no failure: the global line is dropped as skipped, and the marker stays
  // although the run reports "done".
  expect(await drainAuditOutbox()).toBe('done')
  expect(await db.auditOutbox.toArray()).toMatchObject([marker('b')])
})

test('the history of a job waits for its record, which decides where its folder lies', async () => {
  await db.estimates.put({ id: 'a', reportNumber: 'ARB-1' })
  await noteWaitingFile('estimates', 'a')
  // Job "a" has a record that still waits, so its history is held back. Job "gone" isn't in the
  // database, so its line is skipped and deleted.
  await addAuditOutbox(ofJob('a', 'x'), ofJob('gone', 'y'))
  expect(await drainAuditOutbox()).toBe('failed')
  expect(await db.auditOutbox.toArray()).toMatchObject([{ estimateId: 'a' }])
})
