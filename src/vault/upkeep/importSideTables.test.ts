/*
 * Checks how the table file of the work folder is merged with the local assignments: what comes
 * in, what goes, and which records are then waiting to be written back. Rows of another device are
 * made by saving them here and taking them out again. Deletions are passed in as markers beside
 * the path of the file. The local storage is cleared before the import, so that the waiting list
 * shows only what the import itself put there.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { markerOf } from '../../records/merging/isDeleted'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { listWaitingFiles } from '../../storage/repository/waitingFiles'
import { importSideTables } from './importSideTables'

let fs: VaultFs
vi.mock('../../host/workFolder/vaultAdapter', () => ({ getVaultAdapter: () => fs }))

freshDatabaseForEachTest()

beforeEach(async () => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
})

const PATH = '_tables/assignments.json'

/**
 * A text is written as it is, which lets a test store broken JSON.
 */
const write = (rows: unknown) =>
  writeVaultRelative(PATH, typeof rows === 'string' ? rows : JSON.stringify(rows))

const run = (markers: Parameters<typeof importSideTables>[0] = []) =>
  importSideTables(markers, [PATH])

const own = async () => (await db.assignments.toArray()).map(({ id }) => id)
const waiting = async () => (await listWaitingFiles('assignments')).map(({ id }) => id)

/** A row as a device stored it, which this one doesn't have. */
async function rowOfOther(id: string, estimateId = 'job') {
  // Saved through the repository, so that the row has the form that a device really stores.
  await estimateRepo.saveAssignment({ id, estimateId })
  const row = await db.assignments.get(id)
  await db.assignments.delete(id)
  await db.appStorage.clear()
  if (!row) throw new Error('not stored')
  return row
}

/**
 * `fields` comes last and can add to the marker or replace parts of it.
 */
const deletion = (row: Parameters<typeof markerOf>[0], fields: object = {}) =>
  ({
    type: 'assignment',
    ...markerOf(row),
    deletedAt: new Date().toISOString(),
    ...fields,
  }) as const

test('rows of others come in, and own ones that the file lacks are written there', async () => {
  const theirs = await rowOfOther('theirs')
  await estimateRepo.saveAssignment({ id: 'mine' })
  await db.appStorage.clear()
  // The two entries that are no proper rows are passed over without an error.
  await write([theirs, { id: 7 }, null])
  expect(await run()).toEqual({
    tableRowsImported: 1,
    tableRowsByTable: { assignments: 1 },
    deleted: [],
    errorSamples: [],
    read: [PATH],
  })
  expect(await own()).toEqual(['mine', 'theirs'])
  expect(await db.assignments.get('theirs')).toEqual(theirs)
  // `theirs` came from the file, so only the row that the file lacks has to be written.
  expect(await waiting()).toEqual(['mine'])
})

test('where two devices had a claim signed, the folder gets the page of the one that counts', async () => {
  // `a` and `mine` belong to the same job, `b` to another one that has no rival.
  const theirs = [await rowOfOther('a'), await rowOfOther('b', 'other job')]
  await estimateRepo.saveAssignment({ id: 'mine', estimateId: 'job' })
  await db.appStorage.clear()
  await write(theirs)
  await run()
  expect(await estimateRepo.readAssignmentOfJob('job')).toMatchObject({ id: 'a' })
  // Only the job with two claims is written anew; the other one stays out of the list.
  expect((await listWaitingFiles('estimates')).map(({ id }) => id)).toEqual(['job'])
})

test('half a file changes nothing, and the whole one is read', async () => {
  const row = await rowOfOther('a')
  await write(JSON.stringify([row]).slice(0, -9))
  // The path is missing from `read`, so the file doesn't pass for read and the whole one is taken
  // later.
  expect(await run()).toMatchObject({ tableRowsImported: 0, read: [] })
  await write([row])
  expect((await run()).tableRowsImported).toBe(1)
})

test('a row that was deleted elsewhere goes, here and in the file', async () => {
  const row = await rowOfOther('a')
  await db.assignments.put(row)
  const marker = deletion(row)
  // No file exists yet: the marker alone removes the local row.
  expect((await run([marker])).deleted).toEqual([marker])
  expect(await own()).toEqual([])
  await write([row])
  expect((await run([marker])).tableRowsImported).toBe(0)
  expect(await own()).toEqual([])
  // The file still holds the deleted row. It isn't taken over, but waits to be written so that it
  // disappears there too.
  expect(await waiting()).toEqual(['a'])
})

test('what was deleted with a job comes back with it', async () => {
  const row = await rowOfOther('a')
  // Ties the deletion to the job: it holds as long as the job is missing here.
  const marker = deletion(row, { withJob: 'job' })
  await write([row])
  await run([marker])
  expect(await own()).toEqual([])
  await estimateRepo.save({ id: 'job' })
  // Same marker and same file as before; only the job is there now, and the row comes in from the
  // file.
  await run([marker])
  expect(await own()).toEqual(['a'])
})
