import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings } from '../../storage/stores/settings'
import { shortSha256Hex } from '../../utils/sha256'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'
import { readVaultFile } from '../workFolder/vaultFiles'
import type { VaultFs } from '../workFolder/vaultFs'
import { listVaultDirectory } from '../workFolder/vaultListing'
import { removeVaultPath } from '../workFolder/vaultMoving'
import { attachJobFolders } from '../workFolder/workFolderMirror'
import * as jobFolders from './jobFolders'

freshDatabaseForEachTest()

let fs: VaultFs
beforeEach(() => {
  fs = createMemoryVaultFs()
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  attachJobFolders(async () => jobFolders)
})

const OLD = '2025/Alt AG/KV-7 VW Golf - ZH 1'
const NEW = '2025/Neu AG/KV-7 VW Golf - ZH 1'

const job = (changes: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id: 'j',
  reportNumber: 'KV-7',
  lastFolderPath: OLD,
  customerSnapshot: { company: 'Neu AG' } as EstimateRecord['customerSnapshot'],
  estimatePayload: {
    customerId: 5,
    documentDate: '2025-06-01',
    vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
  },
  ...changes,
})

/** Returns when the folder is where it belongs. */
const save = (saved = job()) => estimateRepo.save(saved, { awaitMirror: true })

const recordOf = (id: string) => JSON.stringify({ ...job(), id })

/** By their path below the folder. */
type Files = { [name: string]: string }

async function put(folder: string, files: Files) {
  for (const [name, content] of Object.entries(files)) {
    await fs.writeVaultFile({ relativePath: `${folder}/${name}`, content, encoding: 'text' })
  }
}

async function filesIn(folder: string) {
  const entries = await listVaultDirectory(folder, { recursive: true })
  const files: Files = {}
  for (const { relativePath, isFile } of entries) {
    if (!isFile) continue
    const bytes = await readVaultFile(relativePath)
    files[relativePath.slice(folder.length + 1)] = new TextDecoder().decode(bytes ?? undefined)
  }
  return files
}

test('the folder of a job follows its customer, and its rows follow the folder', async () => {
  await put(OLD, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await db.photos.put({ id: 'p', estimateId: 'j', relativePath: `${OLD}/Fotos/p.jpg` })
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
  expect(await filesIn('2025')).toEqual({
    [`${NEW.slice(5)}/_record.json`]: recordOf('j'),
    [`${NEW.slice(5)}/Fotos/p.jpg`]: 'photo',
  })
  expect(await db.photos.get('p')).toHaveProperty('relativePath', `${NEW}/Fotos/p.jpg`)
})

test('a move that ended with its window is made up by the next save', async () => {
  await put(NEW, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await db.photos.put({ id: 'p', estimateId: 'j', relativePath: `${OLD}/Fotos/p.jpg` })
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
  expect(await db.photos.get('p')).toHaveProperty('relativePath', `${NEW}/Fotos/p.jpg`)
})

test.each([
  ['another customer', 'Dritte AG'],
  ['the customer from before', 'Alt AG'],
])('a move that ended with its window is made up by a job with %s too', async (_, company) => {
  await put(OLD, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await db.photos.put({ id: 'p', estimateId: 'j', relativePath: `${OLD}/Fotos/p.jpg` })
  await db.estimates.put(job())
  async function moveAndDie(
    ...args: Parameters<typeof jobFolders.migrateJobFolder>
  ): Promise<never> {
    await jobFolders.migrateJobFolder(...args)
    throw new Error('killed')
  }
  attachJobFolders(async () => ({ ...jobFolders, migrateJobFolder: moveAndDie }))
  await save()
  expect(await filesIn(NEW)).toHaveProperty('Fotos/p.jpg')
  expect(await estimateRepo.get('j')).toHaveProperty('lastFolderPath', OLD)

  attachJobFolders(async () => jobFolders)
  const folder = `2025/${company}/KV-7 VW Golf - ZH 1`
  expect(await save(job({ customerSnapshot: { company } }))).toHaveProperty(
    'lastFolderPath',
    folder,
  )
  expect(await filesIn('2025')).toEqual({
    [`${folder.slice(5)}/_record.json`]: recordOf('j'),
    [`${folder.slice(5)}/Fotos/p.jpg`]: 'photo',
  })
  expect(await db.photos.get('p')).toHaveProperty('relativePath', `${folder}/Fotos/p.jpg`)
  // Nothing is looked for any more.
  expect(await estimateRepo.listAppStorageKeys('movingFolder:')).toEqual([])
})

test('a merge loses nothing that the user put into the folder', async () => {
  editSettings((settings) => ({ ...settings, filenameTemplateRapport: '{Fahrzeug} {Kennzeichen}' }))
  await db.photos.put({ id: 'p', estimateId: 'j' })
  await put(OLD, {
    '_record.json': recordOf('j'),
    '_history.jsonl': '{}',
    '_history/2025.jsonl': '{}',
    'KV-7 - Backup.json': '{}',
    'KV-7 Gutachten.pdf': 'of the expert',
    'KV-7 VW Golf.pdf': 'report under an earlier name',
    'VW Golf ZH 1.pdf': 'report by the template',
    'VW Golf.pdf': 'manual of the car',
    'Kundenbestätigung.pdf': 'written',
    'Abtretungserklärung_A-1.pdf': 'written',
    'Abtretungserklärung_Scan.pdf': 'signed on paper',
    'Brief.pdf': 'from the insurer',
    'Gleich.pdf': 'the same',
    'KV-70 Notiz.pdf': 'of another number',
    'Thumbs.db': 'old',
    'Belege/1.txt': 'old receipt',
    'Fotos/p.jpg': 'turned',
    'Fotos/q.jpg': 'only here',
    'Fotos/Thumbs.db': 'old',
    'Fotos/roh/1.raw': 'raw',
    'Dokumente/Offerte.pdf': 'the same',
    'Dokumente/Police.pdf': 'only here',
  })
  await put(NEW, {
    '_record.json': recordOf('j'),
    'Brief.pdf': 'to the insurer',
    'Brief (2).pdf': 'to the customer',
    'Gleich.pdf': 'the same',
    'Thumbs.db': 'new',
    'Belege/1.txt': 'new receipt',
    'Fotos/p.jpg': 'photo',
    'Fotos/Thumbs.db': 'new',
    'Dokumente/Offerte.pdf': 'the same',
  })
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
  expect(await filesIn(OLD)).toEqual({})
  expect(await filesIn(NEW)).toEqual({
    '_record.json': recordOf('j'),
    'KV-7 Gutachten.pdf': 'of the expert',
    'KV-7 VW Golf.pdf': 'report under an earlier name',
    'VW Golf.pdf': 'manual of the car',
    'Abtretungserklärung_Scan.pdf': 'signed on paper',
    'Brief.pdf': 'to the insurer',
    'Brief (2).pdf': 'to the customer',
    'Brief (3).pdf': 'from the insurer',
    'Gleich.pdf': 'the same',
    'KV-70 Notiz.pdf': 'of another number',
    'Thumbs.db': 'new',
    'Belege/1.txt': 'new receipt',
    'Belege (2)/1.txt': 'old receipt',
    'Fotos/p.jpg': 'photo',
    'Fotos/q.jpg': 'only here',
    'Fotos/Thumbs.db': 'new',
    'Fotos/roh/1.raw': 'raw',
    'Dokumente/Offerte.pdf': 'the same',
    'Dokumente/Police.pdf': 'only here',
  })
})

test('what another device brings back while its folder is merged away is lost by nobody', async () => {
  const turned = { id: 'p', estimateId: 'j', contentHash: shortSha256Hex('turned') }
  await db.photos.put({ ...turned, relativePath: `${OLD}/Fotos/p.jpg` })
  await put(OLD, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'turned' })
  await put(NEW, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'as it was', 'Brief.txt': 'mine' })
  const { renameVaultPath: rename, removeVaultPath: remove } = { ...fs }
  const bringBack = async () => {
    for (const name of ['Fotos', 'Brief.txt']) {
      await rename({ oldPath: `${NEW}/${name}`, newPath: `${OLD}/${name}` })
    }
  }
  vi.spyOn(fs, 'renameVaultPath').mockImplementation(async (request) => {
    if (request.oldPath === OLD && request.newPath !== NEW) await bringBack()
    return rename(request)
  })
  vi.spyOn(fs, 'removeVaultPath').mockImplementation(async (request) => {
    if (request.relativePath === OLD) await bringBack()
    return remove(request)
  })
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
  expect(await filesIn(NEW)).toEqual({
    '_record.json': recordOf('j'),
    'Fotos/p.jpg': 'turned',
    'Brief.txt': 'mine',
  })
  expect(await filesIn(OLD)).toEqual({})
})

test('a record that another device writes into a folder while that is merged away stays', async () => {
  await put(OLD, { '_record.json': recordOf('j'), 'Brief.txt': 'mine' })
  await put(NEW, { '_record.json': recordOf('j') })
  const newer = JSON.stringify({ ...job(), status: 'Erledigt' })
  const rename = fs.renameVaultPath.bind(fs)
  vi.spyOn(fs, 'renameVaultPath').mockImplementation(async (request) => {
    const isLast = request.oldPath === OLD && request.newPath !== NEW
    if (isLast) await put(OLD, { '_record.json': newer, 'Notiz.txt': 'new' })
    const reply = await rename(request)
    if (isLast) await put(OLD, { 'Fotos/q.jpg': 'later still' })
    return reply
  })
  await save()
  expect(await filesIn(OLD)).toEqual({ '_record.json': newer, 'Fotos/q.jpg': 'later still' })
  expect(await filesIn(NEW)).toMatchObject({ 'Brief.txt': 'mine', 'Notiz.txt': 'new' })
})

test('two documents of one name both stay, and the merge ends once that is settled', async () => {
  await put(OLD, {
    '_record.json': recordOf('j'),
    'Notiz.txt': 'mine',
    'Dokumente/Offerte.pdf': 'first',
    'Dokumente/Police.pdf': 'policy',
  })
  await put(NEW, { '_record.json': recordOf('j'), 'Dokumente/Offerte.pdf': 'other' })
  await db.documents.bulkPut([
    { id: 'o', estimateId: 'j', relativePath: `${OLD}/Dokumente/Offerte.pdf` },
    { id: 'p', estimateId: 'j', relativePath: `${OLD}/Dokumente/Police.pdf` },
  ])
  const paths = async () =>
    (await estimateRepo.getDocumentsForEstimate('j')).map((row) => row.relativePath)

  expect(await save()).toHaveProperty('lastFolderPath', OLD)
  expect(await filesIn(OLD)).toMatchObject({
    'Dokumente/Offerte.pdf': 'first',
    'Notiz.txt': 'mine',
  })
  expect(await paths()).toEqual([`${OLD}/Dokumente/Offerte.pdf`, `${NEW}/Dokumente/Police.pdf`])

  await removeVaultPath(`${NEW}/Dokumente/Offerte.pdf`)
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
  expect(await filesIn(NEW)).toMatchObject({
    'Dokumente/Offerte.pdf': 'first',
    'Notiz.txt': 'mine',
  })
  expect(await paths()).toEqual([`${NEW}/Dokumente/Offerte.pdf`, `${NEW}/Dokumente/Police.pdf`])
})

test.each<{ why: string; files: Files }>([
  { why: 'the record in the target cannot be read', files: { '_record.json': '{"id":' } },
  { why: 'a photo in the target is empty', files: { 'Fotos/p.jpg': '' } },
])('what lies in the old folder stays when $why', async ({ files }) => {
  await db.photos.put({ id: 'p', estimateId: 'j' })
  await put(OLD, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await put(NEW, files)
  const before = await filesIn('2025')
  expect(await save()).toHaveProperty('lastFolderPath', OLD)
  expect(await filesIn('2025')).toEqual(before)
})

test('where another job lies, the folder comes to lie beside it', async () => {
  await put(OLD, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await put(NEW, { '_record.json': recordOf('other') })
  expect(await save()).toHaveProperty('lastFolderPath', `${NEW} (2)`)
  expect(await filesIn(`${NEW} (2)`)).toHaveProperty(['Fotos/p.jpg'], 'photo')
  expect(await filesIn(NEW)).toEqual({ '_record.json': recordOf('other') })
  expect(await save()).toHaveProperty('lastFolderPath', `${NEW} (2)`)
})

test.each([
  { disk: 'letter case', last: NEW.toUpperCase(), fold: (path: string) => path.toLowerCase() },
  {
    disk: 'dots at the end',
    last: `${NEW}.`,
    fold: (path: string) => path.replace(/\.(\/|$)/, '$1'),
  },
])('one folder under two names is not merged into itself: $disk', async ({ last, fold }) => {
  const disk = createMemoryVaultFs()
  const at = ({ relativePath = '', ...request }) => ({
    ...request,
    relativePath: fold(relativePath),
  })
  fs = {
    ...disk,
    readVaultFile: (request) => disk.readVaultFile(at(request)),
    writeVaultFile: (request) => disk.writeVaultFile({ ...request, ...at(request) }),
    removeVaultPath: (request) => disk.removeVaultPath(at(request)),
    listVaultDir: (request) => disk.listVaultDir(at(request)),
    renameVaultPath: ({ oldPath, newPath }) =>
      disk.renameVaultPath({ oldPath: fold(oldPath), newPath: fold(newPath) }),
  }
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  await put(NEW, { '_record.json': recordOf('j'), 'Fotos/p.jpg': 'photo' })
  await db.photos.put({ id: 'p', estimateId: 'j', relativePath: `${last}/Fotos/p.jpg` })
  expect(await save(job({ lastFolderPath: last }))).toHaveProperty('lastFolderPath', NEW)
  expect(await db.photos.get('p')).toHaveProperty('relativePath', `${NEW}/Fotos/p.jpg`)
  const { body } = await disk.listVaultDir({ relativePath: fold(NEW), recursive: true })
  expect(body.entries?.filter((entry) => entry.isFile)).toHaveLength(2)
})

const RECORD = { '_record.json': recordOf('j') }
const NO_CUSTOMER = OLD.replace('Alt AG', 'Kein Kunde')
const customerless = job({ estimatePayload: { ...job().estimatePayload, customerId: null } })

test.each<[string, { from: string; files?: Files; saved?: EstimateRecord }]>([
  ['has its record beside the new place', { from: NEW.replace('KV-7', 'KV-6') }],
  ['is from before there was a customer', { from: NO_CUSTOMER, saved: customerless }],
  ['has no record, but only photos of the job', { from: OLD, files: { 'Fotos/p.jpg': '1' } }],
])('a folder comes along when it %s', async (_, { from, files = RECORD, saved = job() }) => {
  await db.photos.put({ id: 'p', estimateId: 'j' })
  await put(from, files)
  expect(await save(saved)).toHaveProperty('lastFolderPath', NEW)
  expect([await filesIn(NEW), await filesIn(from)]).toEqual([files, {}])
})

test.each<[string, { at: string; files: Files; last: string }]>([
  ['is of another job', { at: OLD, files: { '_record.json': recordOf('x') }, last: NEW }],
  ['lies where a job with a customer never was', { at: NO_CUSTOMER, files: RECORD, last: NEW }],
  [
    'may be of another job',
    { at: OLD, files: { 'Fotos/p.jpg': '1', 'Fotos/x.jpg': '2' }, last: OLD },
  ],
])('a folder stays when it %s', async (_, { at, files, last }) => {
  await db.photos.put({ id: 'p', estimateId: 'j' })
  await put(at, files)
  expect(await save()).toHaveProperty('lastFolderPath', last)
  expect([await filesIn(at), await filesIn(NEW)]).toEqual([files, {}])
})

test('where a folder cannot be listed, the next save looks again', async () => {
  const list = vi.spyOn(fs, 'listVaultDir').mockResolvedValue({ status: 500, body: {} })
  expect(await save()).toHaveProperty('lastFolderPath', OLD)
  list.mockRestore()
  expect(await save()).toHaveProperty('lastFolderPath', NEW)
})

test('the folders of other jobs are read once, and again after they have changed', async () => {
  const neighbour = NEW.replace('KV-7', 'KV-8')
  await put(neighbour, { '_record.json': recordOf('x') })
  const read = vi.spyOn(fs, 'readVaultFile')
  const saveMoved = async () => {
    await db.estimates.put(job())
    await save()
  }
  await saveMoved()
  await saveMoved()
  const paths = read.mock.calls.map(([{ relativePath }]) => relativePath)
  expect(paths.filter((path) => path.startsWith(neighbour))).toHaveLength(1)
  await removeVaultPath(neighbour)
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 1000 })
  await put(neighbour, RECORD)
  await saveMoved()
  expect(await filesIn(NEW)).toEqual(RECORD)
})
