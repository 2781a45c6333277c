/*
 * Follows records from the database into the files of the work folder and back, with both held in
 * memory. A test typically changes records through estimateRepo, lets follow() hand what waits to
 * recordWriters, and then compares files, stored rows and outcomes. The other device is played by
 * writing straight into the folder, past the database. Folder and caches start afresh before each
 * test, and a test that needs a failing or slow folder replaces single methods of it.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import * as jobFolders from '../../host/jobFolders/jobFolders'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { listWaitingFiles, settleWaitingFile } from '../../storage/repository/waitingFiles'
import { mirror } from '../mirror'
import { useWorkFolder } from '../useWorkFolder'
import type { FileOutcome } from '../waitingQueue'
import { BROKEN_FOR_MS } from './brokenFiles'
import { clearContentHashCache } from './mirrorRecords'
import { recordWriters } from './recordWriters'
import { removeDeletedJobs } from './removeDeletedJobs'

// Vitest lifts this above the imports, so modules that load wait() get this one, and their pauses
// cost no time.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))
freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  // The very object is handed over, not a copy, so a spy that a test puts on a method of `fs` is
  // also met by the code under test.
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  attachJobFolders(async () => jobFolders)
  attachWorkFolderMirror(async () => mirror)
  // Hashes and listings live in modules and outlast a test. Left there, they would tell of files
  // in the folder of the test before.
  clearContentHashCache()
})

/** All that waits, as the queue goes through it. */
async function follow() {
  // Gives one outcome for each waiting file, and an empty list when none waits. Nothing is settled
  // here, so a record that is done can be gone through again by the next call.
  const outcomes: FileOutcome[] = []
  for (const kind of ['invoices', 'receipts', 'estimates'] as const) {
    for (const { id } of await listWaitingFiles(kind)) outcomes.push(await recordWriters[kind](id))
  }
  return outcomes
}

const JOB: EstimateRecord = {
  id: 'job',
  reportNumber: 'KV-7',
  customerSnapshot: { company: 'Meier AG' },
  estimatePayload: {
    documentDate: '2025-06-01',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
}
/**
 * Year of the document date, customer, then number, vehicle and plate, as they stand in JOB. A
 * change to one of those fields there needs the same change here.
 */
const FOLDER = '2025/Meier AG/KV-7 VW Golf - ZH 1'
const FILE = `${FOLDER}/_record.json`
const DELETED = '_snapshots/deleted/job'

const readJob = (path = FILE) => readVaultJson(path) as Promise<EstimateRecord>
const put = (path: string, content: object) => writeVaultRelative(path, JSON.stringify(content))

/**
 * Sorted, so that tests can compare whole lists. Folders are left out: one that is empty counts as
 * nothing.
 */
async function filesBelow(folder: string) {
  const entries = await listVaultDirectory(folder, { recursive: true })
  return entries.flatMap(({ isFile, relativePath }) => (isFile ? relativePath : [])).sort()
}

/** Another device had the same copy, and its person changed this part of it. */
function changedElsewhere<Row extends EstimateRecord | InvoiceRecord>(
  copy: Row,
  part: string,
  change: Partial<Row>,
): Row {
  // A copy of version 1 with the part 'status' becomes version 2, with seen.hall = 2 and
  // changes.status = [2, 'hall']. Older stamps stay, so the merge can tell this change from those
  // that both devices know. Without a version, counting starts at 0.
  const version = (copy.version ?? 0) + 1
  const { seen = {}, changes = {} } = copy.stamps ?? {}
  const stamps = {
    version,
    seen: { ...seen, hall: version },
    changes: { ...changes, [part]: [version, 'hall'] as [number, string] },
  }
  return { ...copy, ...change, version, stamps, lastEditedByDeviceId: 'pdr-hall' }
}

test('a job lies in its folder with its photos, and without a change costs no look there', async () => {
  await estimateRepo.save(JOB)
  await estimateRepo.savePhoto({ id: 'a', estimateId: 'job', compressedDataUrl: 'data:a' })
  // One photo has no path yet, the other has one in a foreign folder. Both have to be listed under
  // the folder of the job.
  await estimateRepo.savePhoto({
    id: 'b',
    estimateId: 'job',
    sortOrder: 1,
    relativePath: 'x/b.jpg',
    compressedDataUrl: 'data:b',
  })
  expect(await follow()).toEqual(['done'])
  expect(await readJob()).toMatchObject({
    reportNumber: 'KV-7',
    lastFolderPath: FOLDER,
    photoCount: 2,
    photos: [
      { id: 'a', relativePath: `${FOLDER}/Fotos/a.jpg` },
      { id: 'b', relativePath: `${FOLDER}/Fotos/b.jpg` },
    ],
  })
  expect(await readJob()).not.toHaveProperty('photos.0.compressedDataUrl')
  expect(await db.estimates.get('job')).toHaveProperty('lastFolderPath', FOLDER)
  // Set after the first round, so it sees just the reads of the second, which has nothing new to
  // write.
  const read = vi.spyOn(fs, 'readVaultFile')
  expect(await follow()).toEqual(['done'])
  // What it tells the other devices follows behind.
  const paths = read.mock.calls.map(([{ relativePath }]) => relativePath)
  expect(paths.filter((path) => !path.startsWith('_index/'))).toEqual([])
})

test('what another device wrote meanwhile is in the record and in its file afterwards', async () => {
  await estimateRepo.save(JOB)
  await follow()
  // The first round gave both sides a common copy. From there the file changes in one part and the
  // stored job in another, so neither change may push out the other.
  await put(FILE, changedElsewhere(await readJob(), 'status', { status: 'Erledigt' }))
  await estimateRepo.change('job', (job) => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, notes: 'three dents' },
  }))
  expect(await follow()).toEqual(['done'])
  const both = { status: 'Erledigt', estimatePayload: { notes: 'three dents' } }
  expect(await readJob()).toMatchObject(both)
  expect(await estimateRepo.get('job')).toMatchObject(both)
})

test('of two devices that write one job at the same moment none loses its change', async () => {
  await estimateRepo.save(JOB)
  await follow()
  const copy = await readJob()
  await estimateRepo.change('job', (job) => ({ ...job, notes: 'here' }))
  // The foreign copy lands when the request is already made but has not reached the folder, so the
  // request rests on a file that has been replaced. It is then passed on unchanged. The spy is
  // taken off first, so that put() meets the real method.
  const { writeVaultFile } = fs
  const writing = vi.spyOn(fs, 'writeVaultFile').mockImplementationOnce(async (request) => {
    writing.mockRestore()
    await put(FILE, changedElsewhere(copy, 'status', { status: 'Erledigt' }))
    return writeVaultFile(request)
  })
  expect(await follow()).toEqual(['done'])
  expect(await readJob()).toMatchObject({ status: 'Erledigt', notes: 'here' })
  expect(await estimateRepo.get('job')).toHaveProperty('status', 'Erledigt')
})

test('until a number is known to be free, only its issue writes to the folder', async () => {
  const invoice = { id: 'bill', invoiceNumber: 'RE-7', createdAt: '2025-06-01T08:00:00.000Z' }
  await estimateRepo.saveInvoice({ ...invoice, issueIncomplete: true })
  // Done, though nothing was written: the queue has no work with a number whose issue is still
  // open.
  expect(await follow()).toEqual(['done'])
  expect(await filesBelow('2025')).toEqual([])
  // mirrorInvoice passes on just the id, so what gets written is the stored row, which still has
  // issueIncomplete.
  expect(await mirror.mirrorInvoice(invoice)).toBe(true)
  expect(await filesBelow('2025')).toHaveLength(1)
})

test('two devices that gave out one number both keep their records', async () => {
  const createdAt = '2025-06-01T08:00:00.000Z'
  // The numbers are the same as those saved below, but the ids differ: the places are taken before
  // this device writes there.
  const others = {
    [FILE]: { ...JOB, id: 'other', version: 1 },
    '2025/Rechnungen/backup/RE-7 - Backup.json': {
      id: 'other bill',
      invoiceNumber: 'RE-7',
      createdAt,
    },
    '2025/Quittungen/Q-7/_record.json': { id: 'other receipt', receiptNumber: 'Q-7', createdAt },
  }
  for (const [path, content] of Object.entries(others)) await put(path, content)
  await estimateRepo.save(JOB)
  await estimateRepo.saveInvoice({ id: 'bill', invoiceNumber: 'RE-7', createdAt })
  await estimateRepo.saveReceipt({ id: 'receipt', receiptNumber: 'Q-7', createdAt })
  // The second round has lost the hashes and must look again. It has to find its own files at
  // "(2)" and not move on to a further number.
  for (let times = 0; times < 2; times += 1) {
    clearContentHashCache()
    // A set, because it matters that each outcome is 'done', not how many there are.
    expect(new Set(await follow())).toEqual(new Set(['done']))
  }
  for (const [path, content] of Object.entries(others)) {
    expect(await readVaultJson(path)).toEqual(content)
  }
  // Three files of the other device and three of this one.
  expect(await filesBelow('2025')).toHaveLength(6)
  expect(await readJob(`${FOLDER} (2)/_record.json`)).toHaveProperty('id', 'job')
  expect(await readVaultJson('2025/Rechnungen/backup/RE-7 (2) - Backup.json')).toHaveProperty(
    'id',
    'bill',
  )
  expect(await readVaultJson('2025/Quittungen/Q-7 (2)/_record.json')).toHaveProperty(
    'id',
    'receipt',
  )
  // Both are shown, so that somebody can give one of them another number.
  expect(await estimateRepo.getInvoice('other bill')).toHaveProperty('invoiceNumber', 'RE-7')

  // The number leads to two files. The id decides that the one at "(2)" goes and the other stays.
  await mirror.removeInvoiceFromVault({ id: 'bill', invoiceNumber: 'RE-7', createdAt })
  expect(await filesBelow('2025/Rechnungen')).toEqual(['2025/Rechnungen/backup/RE-7 - Backup.json'])
})

test('the folder of a deleted job is put away whenever it is reached, and comes back with the job', async () => {
  await estimateRepo.save(JOB)
  await follow()
  // No record knows of this file, so it can come along only if the folder moves as a whole or is
  // merged.
  await writeVaultRelative(`${FOLDER}/Gutachten.pdf`, 'of the expert')
  const stored = await estimateRepo.get('job')
  // Reading fails while the other methods still work. Whose file lies there can't be told then, so
  // the removal may not count as done and is tried again below.
  vi.stubGlobal('window', { zelvanoHost: { fs: { ...fs, readVaultFile: async () => OFF } } })
  await estimateRepo.remove('job')
  expect(await follow()).not.toEqual(['done'])
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  expect(await follow()).toEqual(['done'])
  expect(await filesBelow('2025')).toEqual([])
  expect(await filesBelow(DELETED)).toEqual([`${DELETED}/Gutachten.pdf`, `${DELETED}/_record.json`])

  // Who brings it back may not know where it lay.
  for (const lastFolderPath of [FOLDER, undefined]) {
    await estimateRepo.remove('job')
    await follow()
    // The first round names the old folder and the second doesn't; both have to end with the same
    // two files in the same place.
    await estimateRepo.save({ ...JOB, ...stored, lastFolderPath })
    expect(await follow()).toEqual(['done'])
    expect(await filesBelow('2025')).toEqual([`${FOLDER}/Gutachten.pdf`, FILE])
  }
})

test('the files of a deleted job go for good after a month', async () => {
  for (const id of ['a', 'b']) await estimateRepo.save({ ...JOB, id, reportNumber: id })
  await follow()
  for (const id of ['a', 'b']) await estimateRepo.remove(id)
  await follow()
  // Just deleted, so both files must outlast this first call.
  await removeDeletedJobs()
  expect(await filesBelow('_snapshots')).toHaveLength(2)
  // Faking Date alone moves the clock 31 days on and leaves real timers running, on which pending
  // work may depend.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 31 * 24 * 60 * 60 * 1000 })
  // No follow() after this: the files of 'b' still lie among the deleted ones when the clearing
  // comes, and the job that is back has to protect them.
  await estimateRepo.save({ ...JOB, id: 'b', reportNumber: 'b' })
  await removeDeletedJobs()
  expect(await filesBelow('_snapshots')).toEqual(['_snapshots/deleted/b/_record.json'])
})

/**
 * Stands below its first use, which works because the tests run after the whole module has loaded.
 */
const OFF = { status: 500, body: { error: 'ETIMEDOUT' } }

test('a deletion leaves the file of another job, and of one that somebody went on with', async () => {
  for (const path of [FILE, `${FOLDER} (2)/_record.json`]) {
    await estimateRepo.save(JOB)
    await follow()
    const copy = await readJob()
    const left =
      path === FILE
        ? changedElsewhere(copy, 'status', { status: 'Erledigt' })
        : { ...copy, id: 'other' }
    // Put there past the database, before the deletion: first the same job in a newer version,
    // then a record with another id. Neither is what this device wrote, so neither may go.
    await put(FILE, left)
    await estimateRepo.remove('job')
    expect(await follow()).toEqual(['done'])
    expect(await readJob()).toEqual(left)
    // Both rounds share one folder and one database; what the first leaves would otherwise decide
    // the second.
    await fs.removeVaultPath({ relativePath: '2025' })
    clearContentHashCache()
  }
})

test('the number of a deleted invoice is free at once, and what was sent under it stays', async () => {
  const createdAt = '2025-06-01T08:00:00.000Z'
  const PATH = '2025/Rechnungen/backup/RE-7 - Backup.json'
  await estimateRepo.saveInvoice({ id: 'a', invoiceNumber: 'RE-7', createdAt })
  await follow()
  await writeVaultRelative('2025/Rechnungen/RE-7 - Kein Kunde.pdf', 'printed')
  const SENT = '_snapshots/invoice/a/2025-06-01T08-00-00-000Z_rechnung.pdf'
  await writeVaultRelative(SENT, 'as the customer has it')
  await estimateRepo.removeInvoice('a')
  // The old file is still there, as nothing has followed yet. The reader gives null because the
  // record in it counts as gone.
  expect(await mirror.readInvoiceRecordFromVault({ invoiceNumber: 'RE-7', createdAt })).toBeNull()
  await estimateRepo.saveInvoice({ id: 'b', invoiceNumber: 'RE-7', createdAt })
  // The removal has found the old file when the new one is written.
  const { removeVaultPath } = fs
  let issued: Promise<boolean> | undefined
  // The first removal starts the issue of 'b' and then holds still for 20 ms. Without the queue
  // for each number, the new file could be written in that gap and be removed right after.
  vi.spyOn(fs, 'removeVaultPath').mockImplementation(async (request) => {
    issued ??= mirror.mirrorInvoice({ id: 'b' })
    await new Promise((resolve) => setTimeout(resolve, 20))
    return removeVaultPath(request)
  })
  // Called for 'a' directly, not through follow(), so that 'b' is written by its issue alone.
  expect(await recordWriters.invoices('a')).toBe('done')
  expect(await issued).toBe(true)
  expect(await readVaultJson(PATH)).toHaveProperty('id', 'b')

  await estimateRepo.changeInvoice('b', (invoice) => ({ ...invoice, invoiceNumber: 'RE-8' }))
  await follow()
  expect(await filesBelow('2025')).toEqual(['2025/Rechnungen/backup/RE-8 - Backup.json'])
  expect(await filesBelow('_snapshots')).toEqual([SENT])
})

test('half a file under a number that two receipts have is written anew for both', async () => {
  const createdAt = '2026-06-01T08:00:00.000Z'
  const path = '2026/Quittungen/Q-1/_record.json'
  await estimateRepo.saveReceipt({ id: 'a', receiptNumber: 'Q-1', createdAt })
  await follow()
  // Nothing about 'a' waits any more when its file breaks, so its rewriting can't come from an
  // entry left over.
  for (const file of await listWaitingFiles('receipts')) await settleWaitingFile(file)
  await writeVaultRelative(path, '{ "id": "a", "rec')
  await estimateRepo.saveReceipt({ id: 'b', receiptNumber: 'Q-1', createdAt })
  clearContentHashCache()
  await follow()
  vi.setSystemTime(Date.now() + BROKEN_FOR_MS + 1000)
  await follow()
  await follow()
  const files = [path, '2026/Quittungen/Q-1 (2)/_record.json']
  const records = (await Promise.all(files.map(readVaultJson))) as { id: string }[]
  // Which of the two gets the plain number is left open, hence the sorting.
  expect(records.map(({ id }) => id).sort()).toEqual(['a', 'b'])
})

test('half a file is only replaced when it stays like that, and is kept beside the new one', async () => {
  await estimateRepo.save(JOB)
  await writeVaultRelative(FILE, '{"id":')
  // The first look can't tell a broken file from one that is still arriving, so it leaves it
  // alone. One millisecond past the limit it may be replaced.
  expect(await follow()).toEqual(['failed'])
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + BROKEN_FOR_MS + 1 })
  expect(await follow()).toEqual(['done'])
  expect(await readJob()).toHaveProperty('id', 'job')
  const [kept] = (await filesBelow(FOLDER)).filter((path) => path.includes('_unreadable_'))
  expect(kept).toBeTruthy()
})

test.each([
  ['ENOSPC: no space left on device', 'full'],
  ['EACCES: permission denied', 'readOnly'],
  ['Der Arbeitsordner ist nicht erreichbar', 'unreachable'],
])('the user learns why the folder takes nothing: %s', async (error, reason) => {
  await estimateRepo.save(JOB)
  // The trial file of findFolderFailure meets this error too, and its text decides the reason. The
  // status 500 says nothing by itself, so a message that fits neither pattern ends as
  // 'unreachable'.
  const writeVaultFile = async () => ({ status: 500, body: { error } })
  vi.stubGlobal('window', { zelvanoHost: { fs: { ...fs, writeVaultFile } } })
  expect(await follow()).toEqual(['away'])
  expect(useWorkFolder.getState()).toHaveProperty('reason', reason)
})
