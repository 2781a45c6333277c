/*
 * Packs a filled database with buildBackupZipBlob, loses it, and checks that analyzeBackupFile
 * announces and importBackup brings back what was there. Other tests disturb this round trip with
 * failing reads and writes, a user who works on meanwhile, settings of another business, a demo or
 * too little room. fillWorkshop makes the data and loseEverything plays the new computer; the
 * archive has to be built between the two, since it is the sole copy afterwards. settleLeftRestore
 * stands for the next start after an import that broke off. fake-indexeddb is imported first
 * because it sets the IndexedDB globals that the database module needs.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, it, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { readVaultJson, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { DEMO_FILE } from '../../host/workFolder/workFolderLayout'
import { defaultSettings } from '../../records/defaultSettings'
import { auditService } from '../../storage/audit/auditService'
import { CHAIN_HEAD_KEY } from '../../storage/audit/chainHead'
import { verifyChain } from '../../storage/audit/verifyChain'
import { db } from '../../storage/database'
import { putDemoMark, readDemoMark } from '../../storage/demoMark'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { storeSettings as changeSettings, readStoredSettings } from '../../storage/stores/settings'
import { buildBackupZipBlob } from '../writing/buildBackupZipBlob'
import { admitDemo, DemoBackupError } from './admitDemo'
import { analyzeBackupFile } from './analyzeBackupFile'
import { importBackup } from './importBackup'
import { settleLeftRestore } from './settleLeftRestore'

freshDatabaseForEachTest()

/**
 * What the stubbed localStorage holds. Its methods look up this variable at each call, so
 * loseEverything can swap the whole map for a new one.
 */
let texts = new Map<string, string>()

beforeEach(() => {
  texts = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => void texts.set(key, text),
    removeItem: (key: string) => void texts.delete(key),
  })
})

/**
 * Puts the settings straight into the stubbed storage, past the store that changeSettings goes
 * through.
 */
const storeSettings = (settings: object) => texts.set('xqb_pdr_settings', JSON.stringify(settings))

const picture = (text: string) => `data:image/jpeg;base64,${btoa(`\xFF\xD8\xFF${text}`)}`

const photosOf = async (jobId: string) =>
  (await estimateRepo.getPhotosForEstimate(jobId)).map(({ compressedDataUrl }) => compressedDataUrl)

/**
 * With disableAutoOpen false, Dexie opens the deleted database again at the next access. The
 * customers are emptied separately because their store lives in memory and would outlast the
 * database.
 */
async function loseEverything() {
  await db.delete({ disableAutoOpen: false })
  texts = new Map([['xqb_pdr_device_id', 'pdr-new']])
  editMasterList('customers', () => [])
}

async function fillWorkshop() {
  storeSettings({
    company: 'Dellen AG',
    iban: 'CH1',
    hourlyRate: 190,
    lastAutoBackupAt: 'x',
    reportCounters: {},
  })
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-7',
    status: 'Neu',
    estimatePayload: { notiz: 'Dach' },
  })
  await estimateRepo.save({ id: 'b', reportNumber: 'ARB-8' })
  await estimateRepo.saveInvoice({ id: 'i', invoiceNumber: 'RE-1', jobIds: ['a'] })
  // Both photos have sortOrder 0, so that number alone cannot give the order, front before roof,
  // which the first test expects back.
  await estimateRepo.bulkSavePhotos([
    { id: 'p1', estimateId: 'a', sortOrder: 0, compressedDataUrl: picture('front') },
    { id: 'p2', estimateId: 'a', sortOrder: 0, compressedDataUrl: picture('roof') },
  ])
  await estimateRepo.saveDocument({
    id: 'd',
    estimateId: 'a',
    filename: 'Police.pdf',
    blob: new Blob(['%PDF']),
  })
  // Gives the history an entry, so that verifyChain has something to check after the import.
  await auditService.logActivity({
    entityType: 'estimate',
    entityId: 'a',
    eventCategory: 'lifecycle',
    eventName: 'document.created',
    actorId: 'user',
    actorName: 'A',
    actorType: 'user',
    region: 'CH',
    severity: 'info',
    summary: 'Erstellt',
  })
  editMasterList('customers', () => [{ id: 'c', company: 'Meier AG' }] as never)
}

it('brings a whole workshop back after its computer was lost, and a second time nothing', async () => {
  await fillWorkshop()
  const before = await estimateRepo.get('a')
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()

  expect(await analyzeBackupFile(zip)).toMatchObject({
    ...{ tier: 'archiv', hasNews: true, conflicts: [], warnings: [] },
    backup: { estimates: 2, invoices: 1, customers: 1, photosEmbedded: 2, photosReferenced: 2 },
    merge: { estimatesNew: 2, photosToRestore: 2, customersNew: 1, estimatesIncompleteAfter: 0 },
  })
  const result = await importBackup(zip)
  expect(result).toMatchObject({
    ...{ estImported: 2, invImported: 1, custImported: 1, photosImported: 2, filesMissing: 0 },
    ...{ documentsPartial: 0, documentsComplete: 2, backupTier: 'archiv', settingsRestored: true },
  })
  const after = await estimateRepo.get('a')
  // toEqual compares the whole record, so a field that gets lost or changed on the way fails here.
  // Beside the link to invoice i, the two restore fields are all that may be new.
  expect(after).toEqual({
    ...before,
    invoiceId: 'i',
    restoredAt: expect.any(String),
    restoreState: 'complete',
  })
  expect(await photosOf('a')).toEqual([picture('front'), picture('roof')])
  const [document] = await estimateRepo.getDocumentsForEstimate('a')
  expect(await document?.blob?.text()).toBe('%PDF')
  expect(useMasterLists.getState().customers).toMatchObject([{ company: 'Meier AG' }])
  expect(readStoredSettings()).toMatchObject({ company: 'Dellen AG', iban: 'CH1' })
  // The 'x' from fillWorkshop tells of the lost computer's last backup and must not come along.
  expect(readStoredSettings().lastAutoBackupAt).toBeUndefined()
  expect((await verifyChain()).valid).toBe(true)
  // Whatever was laid aside under such keys has to be gone once the import is through.
  expect(await estimateRepo.listAppStorageKeys('restore:')).toEqual([])

  // The same file holds nothing new now: both jobs count as the same, and neither photo is wanted
  // a second time.
  expect(await analyzeBackupFile(zip)).toMatchObject({
    hasNews: false,
    age: { estimatesSame: 2, estimatesNew: 0 },
    merge: { estimatesNew: 0, estimatesDuplicate: 2, photosToRestore: 0 },
  })
  expect(await importBackup(zip)).toMatchObject({
    ...{ estImported: 0, estSkipped: 2, invImported: 0, photosImported: 0, custImported: 0 },
  })
  expect(await photosOf('a')).toHaveLength(2)
})

it('saves what can be saved: beside a damaged photo, ids that lead elsewhere and a restore under way', async () => {
  // Used as part of a path, this id would climb two folders up. It has to come back unchanged all
  // the same.
  const id = '../../a'
  await estimateRepo.save({ id, reportNumber: 'ARB-7', status: 'Neu' })
  const photo = (photoId: string, estimateId: string) => ({
    ...{ id: photoId, estimateId, sortOrder: 0, compressedDataUrl: picture(photoId) },
  })
  // Photo l hangs on restore:b, as if a restore were under way. It is neither brought back nor
  // counted as missing; the one missing photo is x.
  await estimateRepo.bulkSavePhotos([photo('p', id), photo('x', id), photo('l', 'restore:b')])
  const blob = new Blob(['%PDF'])
  await estimateRepo.saveDocument({ id: '..', estimateId: id, filename: 'Police.pdf', blob })
  // Bound before the spy is set, so that reads of the other photos reach the real table and not
  // the mock itself.
  const read = db.photos.get.bind(db.photos) as unknown as (key: string) => never
  // The bulk read fails for all photos together, so p has to be fetched another way; through get,
  // just x fails.
  vi.spyOn(db.photos, 'bulkGet').mockRejectedValue(new Error('large value lost'))
  vi.spyOn(db.photos, 'get').mockImplementation(((key: string) =>
    key === 'x' ? Promise.reject(new Error('large value lost')) : read(key)) as never)
  const { zip, missingPhotos } = await buildBackupZipBlob('archiv')
  expect(missingPhotos).toBe(1)
  vi.restoreAllMocks()
  await loseEverything()
  // x was already missed while the archive was written, so the import itself finds no file
  // missing.
  expect(await importBackup(zip)).toMatchObject({ photosImported: 1, filesMissing: 0 })
  expect(await photosOf(id)).toEqual([picture('p')])
  const [document] = await estimateRepo.getDocumentsForEstimate(id)
  expect(await document?.blob?.text()).toBe('%PDF')
})

it('brings the settings also to somebody who works on while they come, but for what he changes', async () => {
  await fillWorkshop()
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  let saving: Promise<unknown> | undefined
  // Progress may be reported many times; the check of saving keeps the change and the new job to
  // the first report.
  const result = await importBackup(zip, () => {
    if (saving) return
    changeSettings((now) => ({ ...now, company: 'Dellen GmbH' }))
    saving = estimateRepo.save({ id: 'own', reportNumber: 'ARB-1', status: 'Neu' })
  })
  await saving
  expect(result).toMatchObject({ estImported: 2 })
  // The name typed meanwhile stays, while the rate that nobody touched comes from the file.
  expect(readStoredSettings()).toMatchObject({ company: 'Dellen GmbH', hourlyRate: 190 })
})

/** The old bank had a QR-IBAN; the new one has none. */
const OLD_FILE = {
  ...{
    company: 'Dellen AG',
    iban: 'CH1',
    qrIban: 'CH30',
    hourlyRate: 170,
    kleinmaterialPercent: 0,
  },
  ...{ autoBackupEnabled: false, technicians: ['Anna'], technicianPayoutPercent: { anna: 40 } },
  reportCounters: { arbeitsrapport: { HAGEL: 80 } },
}

// now is what the device has before the import, hadJobs whether a job is stored too, after what
// must hold and without what must be absent. A business at work keeps its values and gains the
// technicians it lacks. On a new computer the file's rate of 170 and its 0 percent replace the
// defaults, but a typed IBAN stays. The QR-IBAN belongs to its account: CH2 against CH1 leaves it
// out, while 'CH 1' and CH1 count as equal. Of two counters the higher stays: 90 here and 80 in
// the file give 90.
it.each([
  {
    where: 'a business at work',
    now: { company: 'Dellen AG', iban: 'CH2', hourlyRate: 190 },
    hadJobs: true,
    after: { iban: 'CH2', hourlyRate: 190, technicians: ['Anna'] },
    without: ['qrIban', 'autoBackupEnabled', 'kleinmaterialPercent'],
  },
  {
    where: 'a new computer on which the company was typed first',
    now: { ...defaultSettings(), company: 'Dellen GmbH', iban: 'CH2', vatNumber: 'CHE-1' },
    hadJobs: false,
    after: { iban: 'CH2', vatNumber: 'CHE-1', hourlyRate: 170, kleinmaterialPercent: 0 },
    without: ['qrIban'],
  },
  {
    where: 'a new computer with an account and numbers as in the file',
    now: {
      ...{ ...defaultSettings(), iban: 'CH 1' },
      reportCounters: { arbeitsrapport: { HAGEL: 90 }, quittung: 1 },
    },
    hadJobs: false,
    after: { qrIban: 'CH30', reportCounters: { arbeitsrapport: { HAGEL: 90 } } },
    without: [],
  },
  {
    where: 'another business',
    now: { ...defaultSettings(), company: 'Beulen AG' },
    hadJobs: false,
    after: { company: 'Beulen AG', hourlyRate: 145, iban: '' },
    without: ['qrIban', 'technicians'],
  },
])('the settings of an old file in $where', async ({ where, now, hadJobs, after, without }) => {
  storeSettings(OLD_FILE)
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  changeSettings(() => now)
  const { business } = await analyzeBackupFile(zip)
  expect(business).toMatchObject({ name: 'Dellen AG' })
  // Dellen GmbH and Dellen AG count as the same business, so a name is reported in the last case
  // alone.
  expect(business.otherHere).toBe(where === 'another business' ? 'Beulen AG' : undefined)
  if (hadJobs) await estimateRepo.save({ id: 'own', reportNumber: 'ARB-1', status: 'Neu' })
  await importBackup(zip)
  expect(readStoredSettings()).toMatchObject(after)
  for (const name of without) expect(readStoredSettings()).not.toHaveProperty(name)
})

it('a demo business comes back as one, and never beside own records', async () => {
  await fillWorkshop()
  await putDemoMark({ region: 'CH', jobIds: ['a'] })
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  // A company name of one's own is enough to refuse the demo, even without any record; default
  // settings with another rate, as below, are not.
  changeSettings(() => ({ ...defaultSettings(), company: 'Zweite Firma' }))
  await expect(analyzeBackupFile(zip)).rejects.toThrow(DemoBackupError)
  changeSettings(() => ({ ...defaultSettings(), hourlyRate: 1 }))
  expect(await analyzeBackupFile(zip)).toMatchObject({ isDemo: true })
  await importBackup(zip)
  expect(await readDemoMark()).toEqual({ region: 'CH', jobIds: ['a'] })
  expect(readStoredSettings()).toMatchObject({ company: 'Dellen AG', hourlyRate: 190 })

  await loseEverything()
  await estimateRepo.save({ id: 'own', reportNumber: 'ARB-1', status: 'Neu' })
  // Now one own job stands in the way. Both calls refuse, and the table still holds that job
  // alone.
  await expect(analyzeBackupFile(zip)).rejects.toThrow(DemoBackupError)
  await expect(importBackup(zip)).rejects.toThrow(DemoBackupError)
  expect(await db.estimates.toCollection().primaryKeys()).toEqual(['own'])
})

it('a window that ends before its demo has come leaves no folder that says so', async () => {
  const fs = createMemoryVaultFs()
  await fs.setStoredPath({ path: '/folder' })
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  const write = (path: string) => writeVaultRelative(path, '{}')
  // Another device works there too.
  await write('_index/folder.json')
  // beforeEach names this device pdr-office, so pdr-hall is another one and the folder may not
  // turn into a demo. The device's own file, written below, is no hindrance.
  await write('_devices/pdr-hall.json')
  await expect(admitDemo({ region: 'CH', jobIds: [] })).rejects.toThrow(DemoBackupError)
  await removeVaultPath('_devices/pdr-hall.json')
  await write('_devices/pdr-office.json')
  await admitDemo({ region: 'CH', jobIds: [] })
  expect(await readVaultJson(DEMO_FILE)).toEqual({ region: 'CH', jobIds: [] })
  // admitDemo has marked the folder but no demo followed. The next start takes the mark away, and
  // the one after that finds nothing to do.
  expect(await settleLeftRestore()).toBe('removed')
  expect(await readVaultJson(DEMO_FILE)).toBeNull()
  expect(await settleLeftRestore()).toBe('nothing')
  // Otherwise the window with its work folder would last into the tests below; beforeEach stubs
  // localStorage anew.
  vi.unstubAllGlobals()
})

/** What a user could see of the database; the history may tell of the attempt. */
async function readAll() {
  const tables = db.tables.filter(({ name }) => name !== 'activity_logs')
  // The head of the chain moves with the history, so it is left out like activity_logs. Rows of
  // tables without a key field pass, as undefined differs from that key.
  const isSeen = ({ key }: { key?: string }) => key !== CHAIN_HEAD_KEY
  const rows = await Promise.all(
    tables.map(async (table) => [table.name, (await table.toArray()).filter(isSeen)]),
  )
  return Object.fromEntries(rows)
}

/**
 * Each entry names the first write that fails, counted from fillDisk on: with call 5, four puts
 * get through and the fifth does not.
 */
const CRASHES = [
  { where: 'photos are laid aside', table: 'photos', write: 'bulkAdd', call: 1 },
  { where: 'records are laid aside', table: 'appStorage', write: 'put', call: 5 },
  { where: 'the records move into their tables', table: 'estimates', write: 'bulkAdd', call: 1 },
  { where: 'the settings are stored', table: 'appStorage', write: 'bulkPut', call: 2 },
] as const

/** Every write from the given one on fails. */
function fillDisk({ table: name, write, call }: (typeof CRASHES)[number]) {
  const table = name === 'appStorage' ? db.appStorage : db.table(name)
  // Bound before the spy replaces the method, so that the calls let through reach the real table.
  const original = table[write].bind(table) as (...args: unknown[]) => never
  let calls = 0
  vi.spyOn(table, write).mockImplementation((...args: unknown[]) => {
    calls += 1
    // A full disk stays full: later calls fail too, so tidying up cannot count on this write.
    if (calls >= call) throw new DOMException('full', 'QuotaExceededError')
    return original(...args)
  })
}

it.each(CRASHES)('changes nothing when the disk is full while $where', async (crash) => {
  await fillWorkshop()
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  // A record of the user's own, so that tidying up too much would show as well.
  await estimateRepo.save({ id: 'own', reportNumber: 'ARB-9', status: 'Neu' })
  const before = await readAll()
  fillDisk(crash)
  // The error thrown by fillDisk says 'full', so the word quota has to come from the import's own
  // wording.
  await expect(importBackup(zip)).rejects.toThrow('quota')
  vi.restoreAllMocks()
  expect(await readAll()).toEqual(before)
  // Nothing left over from the first try may hinder a second one with the same archive.
  expect(await importBackup(zip)).toMatchObject({ estImported: 2, photosImported: 2 })
})

it.each(CRASHES)('the next start tidies up when the browser dies while $where', async (crash) => {
  await fillWorkshop()
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  const before = await readAll()
  fillDisk(crash)
  // Nobody gets to remove anything.
  vi.spyOn(db.appStorage, 'delete').mockRejectedValue(new Error('dead'))
  await expect(importBackup(zip)).rejects.toThrow()
  vi.restoreAllMocks()
  // None of the four stages is late enough for the restore to be completed, so what is left is
  // taken back.
  expect(await settleLeftRestore()).not.toBe('finished')
  expect(await readAll()).toEqual(before)
  expect(await settleLeftRestore()).toBe('nothing')
})

it('gives stored jobs the photos that they lack, as new ones, also after a crash', async () => {
  await fillWorkshop()
  const { zip } = await buildBackupZipBlob('vollstaendig')
  await estimateRepo.deletePhoto('p1')
  await estimateRepo.bulkSavePhotos([
    { id: 'p3', estimateId: 'a', sortOrder: 2, compressedDataUrl: picture('since') },
  ])
  await db.estimates.update('a', { restoreState: 'partial', status: 'Erledigt' })
  // The job still has roof and lacks front, so one of the file's two photos is to come.
  expect((await analyzeBackupFile(zip)).merge).toMatchObject({ photosToRestore: 1 })

  // Just the first where on photos fails. finishRestore catches what breaks while photos are
  // joined and leaves the rest to the next start, so the import still resolves.
  vi.spyOn(db.photos, 'where').mockImplementationOnce(() => {
    throw new Error('dead')
  })
  const result = await importBackup(zip)
  expect(result).toMatchObject({ estImported: 0, estSkipped: 2 })
  await settleLeftRestore()
  // front had sortOrder 0 in the file but now goes behind the photos that are already there.
  expect(await photosOf('a')).toEqual([picture('roof'), picture('since'), picture('front')])
  expect(await estimateRepo.get('a')).toMatchObject({
    restoreState: 'repaired',
    status: 'Erledigt',
  })
  // p1 was deleted on this device, so its picture has to come back under another id.
  expect((await estimateRepo.getPhotosForEstimate('a')).map(({ id }) => id)).not.toContain('p1')
})

it('asks for room first, where the browser tells how much there is', async () => {
  await fillWorkshop()
  const { zip } = await buildBackupZipBlob('archiv')
  await loseEverything()
  const withRoom = (quota: number) =>
    vi.stubGlobal('navigator', { storage: { estimate: async () => ({ quota, usage: 100 }) } })
  // 1,000 less the 100 in use leaves 900 bytes, too few for this import, which must stop before a
  // job is stored.
  withRoom(1_000)
  await expect(importBackup(zip)).rejects.toThrow('quota')
  expect(await estimateRepo.list()).toEqual([])
  // One that tells every page the same.
  withRoom(1024 ** 3 + 100)
  // 1024 ** 3 + 100 less 100 in use leaves exactly 1 GiB, and the import goes ahead.
  expect(await importBackup(zip)).toMatchObject({ estImported: 2 })
})

it('a restored job is billed by the invoice that counts by now, not by the draft of then', async () => {
  await estimateRepo.save({ id: 'a', reportNumber: 'ARB-1', status: 'Neu', invoiceId: 'draft' })
  await estimateRepo.saveInvoice({ id: 'draft', invoiceNumber: '', jobIds: ['a'] })
  const { zip } = await buildBackupZipBlob('archiv')
  await db.estimates.clear()
  await db.invoices.clear()
  // Stored while job a is gone; jobIds is what ties the two together later.
  await estimateRepo.saveInvoice({ id: 'issued', invoiceNumber: 'RE-9', jobIds: ['a'] })
  expect(await importBackup(zip)).toMatchObject({ estImported: 1, invImported: 1 })
  // The file brings the job with invoiceId draft, and the draft as well. setLinks runs once the
  // records are in place and looks again at which bill names the job, so the issued one wins.
  expect((await estimateRepo.get('a'))?.invoiceId).toBe('issued')
})
