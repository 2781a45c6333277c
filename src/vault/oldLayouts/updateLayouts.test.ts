/*
 * Runs updateLayouts and bringPhotos against a folder in memory and a fake IndexedDB.
 * fillOldFolder builds the old state, startAnew gives the folder a new path and runs the update,
 * and expectTodaysLayout waits for the photo marker before it compares the files and the photo
 * rows. leaveAfter wraps the folder so that it stops answering after a chosen number of changes,
 * which lets one test cut the update short at one point after another.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import * as jobFolders from '../../host/jobFolders/jobFolders'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { attachJobFolders } from '../../host/workFolder/workFolderMirror'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { getAppStorage } from '../../storage/repository/appStorage'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { joinRun } from '../../utils/joinedRuns'
import { bringPhotos } from './flattenPhotoFileNames'
import { updateLayouts } from './updateLayouts'

// Pauses pass at once, so no test sits through them.
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))

freshDatabaseForEachTest()

let fs: VaultFs

function openFolder(opened: VaultFs) {
  vi.stubGlobal('window', { zelvanoHost: { fs: opened } })
}

beforeEach(async () => {
  fs = createMemoryVaultFs()
  await fs.pickDirectory()
  openFolder(fs)
  attachJobFolders(async () => jobFolders)
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

/** They follow behind, and would go on in the next test. */
afterEach(() => joinRun('photo names', async () => undefined))

/** Each is looked at once in a run of the application, so a new name stands for a new start. */
async function startAnew() {
  await fs.setStoredPath({ path: crypto.randomUUID() })
  openFolder(fs)
  return updateLayouts()
}

/**
 * Photos are started after the other two steps, so their marker tells that the whole chain is
 * through. The path comes from the plain folder, which answers even while a test has opened a
 * wrapped one.
 */
const areDone = async () => {
  const { path } = (await fs.getStoredPath()).body
  return getAppStorage(`vaultPhotoRenameMigrationDone:${path}`)
}

/**
 * Company, car and date are the same for all jobs, so two of them differ by id and number alone
 * and had one folder between them in the old layout.
 */
const job = (id: string, reportNumber: string): EstimateRecord => ({
  id,
  updatedAt: '2021-06-02T00:00:00.000Z',
  reportNumber,
  customerSnapshot: { company: 'Garage AG' } as EstimateRecord['customerSnapshot'],
  estimatePayload: {
    documentDate: '2021-06-01',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
})

const COMPANY = '2021/Garage AG'
const OLD = `${COMPANY}/VW Golf - ZH 1`

async function put(path: string, content: string) {
  await fs.writeVaultFile({ relativePath: path, content, encoding: 'text' })
}

async function readFiles() {
  const { entries = [] } = (await fs.listVaultDir({ recursive: true })).body
  const files: { [path: string]: string } = {}
  for (const { relativePath, isFile } of entries) {
    // The index is the application's own and no part of the layout that is compared.
    if (!isFile || relativePath.startsWith('_index/')) continue
    const { base64 = '' } = (await fs.readVaultFile({ relativePath })).body
    files[relativePath] = atob(base64)
  }
  return files
}

/**
 * The content of the file is the id of the photo, so a mix-up between two jobs shows as a wrong
 * text.
 */
async function putPhoto(id: string, estimateId: string, name: string) {
  const relativePath = `${OLD}/Fotos/${name}`
  await put(relativePath, id)
  await db.photos.put({ id, estimateId, relativePath })
}

/**
 * The version tells afterwards which of several files with one number was kept.
 */
const invoice = (id: string, version: number) =>
  JSON.stringify({ id, invoiceNumber: 'RE-7', version })

/** As a business left it that had two jobs for one car, and one number on two invoices. */
async function fillOldFolder() {
  await db.estimates.bulkPut([job('a', 'KV-7'), job('b', 'KV-8')])
  // The record in the shared folder is that of job b, so the folder itself is expected to become
  // the one of KV-8, with the user's own file in it. Job a gets a folder beside it.
  await put(`${OLD}/_record.json`, JSON.stringify(job('b', 'KV-8')))
  await put(`${OLD}/Gutachten.pdf`, 'of the user')
  await putPhoto('a1', 'a', '01-0a1b2c3d.jpg')
  await putPhoto('b1', 'b', '01-FFFFFFFF.jpg')
  await putPhoto('b2', 'b', '02.jpg')
  await put(`${OLD}/Dokumente/Offerte.pdf`, 'offer')
  // The row belongs to job a although the file lies in the shared folder. It is expected under
  // both jobs.
  await db.documents.put({ id: 'd', estimateId: 'a', filename: 'Offerte.pdf' })
  await put('2021/Rechnungen/Alt/_record.json', invoice('x', 3))
  await put('2021/Rechnungen/Alt/_history.jsonl', '{}\n')
  // Invoice y exists twice, as version 1 here and version 2 in the backup folder. Version 2 is the
  // one expected to remain.
  await put('2021/Rechnungen/Behind/_record.json', invoice('y', 1))
  await put('2021/Rechnungen/RE-7/factur-x.xml', '<x/>')
  await put('2021/Rechnungen/backup/RE-7 - Backup.json', invoice('y', 2))
}

/**
 * The name 'RE-7 - Backup.json' is taken by invoice y, so invoice x, which has the same number, is
 * expected as 'RE-7 (2)'. Files beside the invoice records stay where they were.
 */
const IN_TODAYS_LAYOUT = {
  [`${COMPANY}/KV-7 VW Golf - ZH 1/Fotos/a1.jpg`]: 'a1',
  [`${COMPANY}/KV-7 VW Golf - ZH 1/Dokumente/Offerte.pdf`]: 'offer',
  [`${COMPANY}/KV-8 VW Golf - ZH 1/_record.json`]: JSON.stringify(job('b', 'KV-8')),
  [`${COMPANY}/KV-8 VW Golf - ZH 1/Gutachten.pdf`]: 'of the user',
  [`${COMPANY}/KV-8 VW Golf - ZH 1/Dokumente/Offerte.pdf`]: 'offer',
  [`${COMPANY}/KV-8 VW Golf - ZH 1/Fotos/b1.jpg`]: 'b1',
  [`${COMPANY}/KV-8 VW Golf - ZH 1/Fotos/b2.jpg`]: 'b2',
  '2021/Rechnungen/Alt/_history.jsonl': '{}\n',
  '2021/Rechnungen/RE-7/factur-x.xml': '<x/>',
  '2021/Rechnungen/backup/RE-7 - Backup.json': invoice('y', 2),
  '2021/Rechnungen/backup/RE-7 (2) - Backup.json': invoice('x', 3),
}

async function expectTodaysLayout() {
  // updateLayouts answers before the photos are done, so the comparison has to wait for them.
  await vi.waitFor(async () => expect(await areDone()).toBe(true))
  const files = await readFiles()
  // A photo that has a number for its name keeps it as long as nothing else moves it.
  const named = Object.entries(files).map(([path, text]) => [path.replace('/02.', '/b2.'), text])
  expect(Object.fromEntries(named)).toEqual(IN_TODAYS_LAYOUT)
  // The path in the row must lead to the file whose content is that photo's id, so rows and files
  // are checked against each other.
  for (const { id, relativePath = '' } of await db.photos.toArray()) {
    expect([id, files[relativePath]]).toEqual([id, id])
  }
}

test('a folder of an earlier release comes into the layout of today, and each job keeps its photos', async () => {
  await fillOldFolder()
  expect(await startAnew()).toBe(true)
  await expectTodaysLayout()
  // A file put under the old path shows whether the folder is gone through again: the path is the
  // same as before, so update returns at once and the file stays.
  await put(`${OLD}/_record.json`, 'once done, nobody looks again')
  await updateLayouts()
  expect(await readFiles()).toHaveProperty([`${OLD}/_record.json`])
})

const CHANGING = ['writeVaultFile', 'renameVaultPath', 'removeVaultPath'] as const

/** Goes away with the given change: it is made, and nobody hears of it. */
function leaveAfter(changes: number) {
  const away = async () => ({ status: 500, body: {} })
  let left = changes
  const leaving = Object.fromEntries(
    Object.entries(fs).map(([name, operation]: [string, (request: never) => unknown]) => [
      name,
      async (request: never) => {
        // Which folder is chosen stays known while the folder itself is away.
        if (name === 'getStoredPath') return operation(request)
        if (left === 0) return away()
        const reply = await operation(request)
        if (CHANGING.some((changing) => changing === name)) left -= 1
        // With changes = 1 the first write, rename or removal does happen, but its caller gets a
        // 500, and so do all later requests except the one for the path. The next start thus finds
        // a change that was never confirmed.
        return left === 0 ? away() : reply
      },
    ]),
  )
  return { opened: leaving as VaultFs, isLeft: () => left === 0 }
}

test('whenever the folder goes away in between, the next start goes on', async () => {
  let isEverCut = true
  // Each round lets one more change through than the last. The loop ends with the first round that
  // finishes before its cut, so no point in between is left out.
  for (let changes = 1; isEverCut; changes += 1) {
    await fillOldFolder()
    await fs.setStoredPath({ path: `cut after ${changes}` })
    const { opened, isLeft } = leaveAfter(changes)
    openFolder(opened)
    await updateLayouts()
    // A round is over when the cut has come or the photos are done, whichever is first.
    await vi.waitFor(async () => expect(isLeft() || (await areDone())).toBe(true))
    isEverCut = isLeft()
    await startAnew()
    await expectTodaysLayout()
    for (const path of ['2021', '_index']) await fs.removeVaultPath({ relativePath: path })
    // The jobs need no clearing, as fillOldFolder puts the same ids over them.
    await Promise.all([db.appStorage, db.photos, db.documents].map((table) => table.clear()))
  }
})

test('a year that could not be listed is looked through again at the next start', async () => {
  await fillOldFolder()
  openFolder({
    ...fs,
    // Only the listing of the year itself fails; other requests still reach the folder.
    listVaultDir: async (request) =>
      request.relativePath === '2021' ? { status: 500, body: {} } : fs.listVaultDir(request),
  })
  await updateLayouts()
  expect(await getAppStorage('vaultLayoutMigrationDone:memory')).toBeNull()
})

// No job is stored here, so the record in the folder has no row to go with. The answer is true all
// the same, but the marker must stay unset.
test('a device that knows no job yet looks again at its next start', async () => {
  await put(`${OLD}/_record.json`, JSON.stringify(job('a', 'KV-7')))
  expect(await updateLayouts()).toBe(true)
  expect(await getAppStorage('vaultLayoutMigrationDone:memory')).toBeNull()
})

test('a photo that lies where it belongs stays there, although its row names the folder before', async () => {
  const folder = `${COMPANY}/KV-7 VW Golf - ZH 1`
  await db.estimates.put({ ...job('a', 'KV-7'), lastFolderPath: folder })
  await db.photos.put({ id: 'a1', estimateId: 'a', relativePath: `${OLD}/Fotos/a1.jpg` })
  await put(`${folder}/Fotos/a1.jpg`, 'a1')
  // The file is already in the job's folder, so the one change that is counted moves nothing on
  // disk.
  expect(await bringPhotos('a')).toEqual({ changed: 1, failed: 0 })
  expect(await readFiles()).toEqual({ [`${folder}/Fotos/a1.jpg`]: 'a1' })
})
