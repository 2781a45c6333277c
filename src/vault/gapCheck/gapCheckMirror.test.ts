/*
 * Runs gapCheckMirror on a work folder in memory and checks its counts, the files it queues and
 * the rows it leaves in the database. The tests save jobs or invoices, write them by hand through
 * recordWriters, harm the folder behind the application's back and then run the check. beforeEach
 * puts a new folder into fs, and readMarkers is mocked so that a test can decide what was deleted
 * elsewhere.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import * as jobFolders from '../../host/jobFolders/jobFolders'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { markerOf } from '../../records/merging/isDeleted'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { listWaitingFiles, settleWaitingFile } from '../../storage/repository/waitingFiles'
import { mirror } from '../mirror'
import { recordTableOf } from '../records/recordKinds'
import { recordWriters } from '../records/recordWriters'
import { readMarkers } from '../upkeep/readMarkers'
import { walkWorkFolder } from '../walkWorkFolder'
import { gapCheckMirror } from './gapCheckMirror'

vi.mock('../upkeep/readMarkers', () => ({ readMarkers: vi.fn(async () => []) }))
freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
})

/**
 * Stands in for the waiting queue with a single pass; a file whose writer doesn't answer 'done'
 * stays in the list.
 */
async function follow() {
  for (const file of await listWaitingFiles('estimates')) {
    if ((await recordWriters.estimates(file.id)) === 'done') await settleWaitingFile(file)
  }
}

const recordFiles = async () =>
  (await walkWorkFolder()).files.flatMap(({ relativePath: path }) =>
    recordTableOf(path) ? path : [],
  )

/**
 * The slash and the space enclose the number, so KV-1 doesn't find the folder of KV-10. Without a
 * match the path is empty.
 */
const fileOf = async (number: string) =>
  (await recordFiles()).find((path) => path.includes(`/${number} `)) ?? ''

const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/'))

const readText = async (path: string) =>
  new TextDecoder().decode((await readVaultFile(path)) ?? undefined)

const waiting = async () => (await listWaitingFiles('estimates')).map(({ id }) => id)

/** Saved a while ago, as far as the walk can tell. */
async function saveJobs(...numbers: string[]) {
  for (const reportNumber of numbers) await estimateRepo.save({ id: reportNumber, reportNumber })
  await follow()
  // The check passes over rows saved after it began, so the save has to lie clearly before it.
  await new Promise((resolve) => setTimeout(resolve, 2))
}

test('a job whose folder somebody has removed is written again', async () => {
  await saveJobs('KV-1', 'KV-2')
  const lost = await fileOf('KV-1')
  // KV-2 keeps its files: a folder without any would make the check give null instead of a count.
  await fs.removeVaultPath({ relativePath: folderOf(lost) })
  expect(await gapCheckMirror('launch')).toEqual({ missing: 1, old: 0, deleted: 0 })
  // The check itself only queues the job; its file comes back with the next follow.
  expect(await waiting()).toEqual(['KV-1'])
  await follow()
  expect(await fileOf('KV-1')).toBe(lost)
  expect(await gapCheckMirror('launch')).toEqual({ missing: 0, old: 0, deleted: 0 })
})

test('a job whose folder another device has moved is followed there, not written twice', async () => {
  await saveJobs('KV-1', 'KV-2')
  const moved = '2026/Huber AG/KV-1 Golf'
  const oldPath = folderOf(await fileOf('KV-1'))
  // The photo has a path of its own below the old folder, which has to move along with the job's.
  await db.photos.put({ id: 'roof', estimateId: 'KV-1', relativePath: `${oldPath}/Fotos/roof.jpg` })
  await fs.renameVaultPath({ oldPath, newPath: moved })
  expect(await gapCheckMirror('launch')).toEqual({ missing: 0, old: 0, deleted: 0 })
  expect(await waiting()).toEqual([])
  // The copy finder meets the record by its number and id in the new place, so the path is taken
  // over and nothing is queued.
  expect(await db.estimates.get('KV-1')).toHaveProperty('lastFolderPath', moved)
  expect(await db.photos.get('roof')).toHaveProperty('relativePath', `${moved}/Fotos/roof.jpg`)
})

test('an old backup that was put back gets what was saved since', async () => {
  // Only Date is faked: the wait in saveJobs needs a setTimeout that really fires.
  vi.useFakeTimers({ toFake: ['Date'] })
  const at = (hour: number) => vi.setSystemTime(Date.UTC(2026, 2, 1, hour))
  const write = (relativePath: string, content: string) =>
    fs.writeVaultFile({ relativePath, content, encoding: 'text' })
  at(8)
  await saveJobs('KV-1', 'KV-2')
  const path = await fileOf('KV-1')
  const backup = await readText(path)
  at(17)
  await estimateRepo.save({ ...(await estimateRepo.get('KV-1')), id: 'KV-1', rego: 'ZH 1' })
  await follow()
  // The backup is written with the clock at 8, while the row was last saved at 17, so the file is
  // nine hours older than its record.
  at(8)
  await write(path, backup)
  // The check must begin after 17, or the row would count as saved during the walk and be skipped.
  at(18)
  expect(await gapCheckMirror('launch')).toEqual({ missing: 0, old: 1, deleted: 0 })
  await follow()
  expect(await readText(path)).toContain('ZH 1')
  vi.useRealTimers()
})

async function deleteElsewhere(id: string) {
  const row = await db.estimates.get(id)
  // The marker is made from the row as it is now, so it covers this state and not what may be
  // saved later.
  vi.mocked(readMarkers).mockResolvedValue([
    { type: 'estimate', ...markerOf(row ?? { id }), deletedAt: new Date().toISOString() },
  ])
}

test('what another device has deleted goes here too, once it is sure that its file is gone', async () => {
  await saveJobs('KV-1', 'KV-2')
  await deleteElsewhere('KV-1')
  // Its path bears the number KV-1 but its text breaks off, so nobody can tell whether this is the
  // job in a new place. While it lies there, the job is neither deleted nor written again.
  const moved = { relativePath: '2026/Huber AG/KV-1 Golf/_record.json', content: '{"id":"KV-' }
  await fs.removeVaultPath({ relativePath: folderOf(await fileOf('KV-1')) })
  await fs.writeVaultFile({ ...moved, encoding: 'text' })
  expect(await gapCheckMirror('launch')).toEqual({ missing: 0, old: 0, deleted: 0 })
  expect(await waiting()).toEqual([])
  await fs.removeVaultPath(moved)
  // With the doubtful file gone, no copy is left, and the marker decides: the job counts as
  // deleted, not as missing.
  expect(await gapCheckMirror('launch')).toEqual({ missing: 0, old: 0, deleted: 1 })
  expect(await db.estimates.toCollection().primaryKeys()).toEqual(['KV-2'])
  expect(await waiting()).toEqual([])
})

test('half a bill that was deleted elsewhere stays while somebody went on with its other half', async () => {
  const halves = { own: 'insurer', insurer: 'own' }
  const save = async (id: string, splitPairInvoiceId: string) => {
    await estimateRepo.saveInvoice({ id, splitPairInvoiceId, invoiceNumber: `RE-${id}` })
    for (const file of await listWaitingFiles('invoices')) {
      if ((await recordWriters.invoices(file.id)) === 'done') await settleWaitingFile(file)
    }
  }
  for (const [id, other] of Object.entries(halves)) await save(id, other)
  const deletedAt = new Date().toISOString()
  // Read before the insurer's half is saved again, so its marker is outdated by then, while the
  // one of the own half still fits.
  const rows = await db.invoices.toArray()
  const markers = rows.map((row) => ({ type: 'invoice' as const, ...markerOf(row), deletedAt }))
  vi.mocked(readMarkers).mockResolvedValue(markers)
  await save('insurer', 'own')
  const path = (await recordFiles()).find((file) => file.includes('RE-own')) ?? ''
  await fs.removeVaultPath({ relativePath: path })
  // The own half has lost its file and has a fitting marker, but it is written again, because its
  // pair lives on.
  expect(await gapCheckMirror('launch')).toEqual({ missing: 1, old: 0, deleted: 0 })
  expect(await db.invoices.count()).toBe(2)
})

test('a folder that looks empty or can not be read to its end proves nothing', async () => {
  await saveJobs('KV-1', 'KV-2')
  await deleteElsewhere('KV-1')
  const lost = folderOf(await fileOf('KV-1'))
  await fs.removeVaultPath({ relativePath: lost })
  // Only listings below the customer's folder fail. The root is asked for without a path or with
  // another one and still answers, so the walk ends with a part unlisted.
  const listVaultDir: VaultFs['listVaultDir'] = async (request) =>
    request.relativePath?.startsWith(folderOf(lost))
      ? { status: 500, body: { error: 'ETIMEDOUT' } }
      : fs.listVaultDir(request)
  // Two folders that prove nothing: one that breaks off partway and one with no files at all. Both
  // have to give null, though KV-1 has a marker and its file is gone.
  for (const folder of [{ ...fs, listVaultDir }, createMemoryVaultFs()]) {
    vi.stubGlobal('window', { zelvanoHost: { fs: folder } })
    expect(await gapCheckMirror('launch')).toBeNull()
  }
  expect(await db.estimates.count()).toBe(2)
  expect(await waiting()).toEqual([])
})
