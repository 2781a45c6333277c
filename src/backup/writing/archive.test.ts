/*
 * Checks the ZIP archive from the database to the unpacked files. Each test fills a fake IndexedDB
 * and a stubbed localStorage, then builds the archive with buildBackupZipBlob. The first test
 * writes it to a temporary folder and reads it with unzip and python3, so both programs must be
 * installed. The others check that a cancelled or too large backup is rejected.
 */
import 'fake-indexeddb/auto'
import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList } from '../../storage/stores/masterLists'
import { createBackupRunGuard } from '../runGuard'
import { BACKUP_TIERS, type BackupTier } from '../tiers'
import { buildBackupZipBlob } from './buildBackupZipBlob'

freshDatabaseForEachTest()

let folder = ''
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'backup-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

const SETTINGS = { company: 'Dellen AG', smtpPass: 'secret', docScanApiKey: 'key-1' }

function storeSettings() {
  const texts: { [key: string]: string } = {
    xqb_pdr_device_id: 'pdr-office',
    xqb_pdr_settings: JSON.stringify(SETTINGS),
  }
  // Gives null for an unknown key, as the real localStorage does, and ignores writes.
  vi.stubGlobal('localStorage', { getItem: (key: string) => texts[key] ?? null, setItem() {} })
}

/**
 * 255, 216, 255 is how a JPEG begins; the last byte tells the pictures apart.
 */
const picture = (byte: number) => Buffer.from([255, 216, 255, byte]).toString('base64')

const photo = (id: string, sortOrder: number, byte: number, caption?: string) => ({
  id,
  estimateId: 'a',
  sortOrder,
  rotation: 90,
  compressedDataUrl: `data:image/jpeg;base64,${picture(byte)}`,
  ...(caption && { caption }),
})

/** The names of its entries, as a program reads them that others wrote. */
function listEntries(path: string) {
  // The doubled backslash leaves \n for Python to read, so each name gets its own line.
  const names = 'import sys, zipfile; print(*zipfile.ZipFile(sys.argv[1]).namelist(), sep="\\n")'
  return execFileSync('python3', ['-c', names, path], { encoding: 'utf8' }).trim().split('\n')
}

async function write(tier: BackupTier) {
  const { zip, ...gaps } = await buildBackupZipBlob(tier)
  const path = join(folder, `${tier}.zip`)
  writeFileSync(path, Buffer.from(await zip.arrayBuffer()))
  // The o lets unzip overwrite without asking: the first test writes 'archiv' twice into the same
  // folder. A non-zero exit code throws and fails the test.
  execFileSync('unzip', ['-qo', path, '-d', join(folder, tier)])
  return { gaps, names: listEntries(path) }
}

it('holds everything that the tier promises, and no password', async () => {
  storeSettings()
  const stamps = { version: 3, seen: { x: 3 }, changes: { '': [3, 'x'] } }
  await db.estimates.bulkAdd([
    { id: 'a', updatedAt: '2026-01-01', version: 3, stamps, transferKey: 'k' } as never,
    { id: 'undated' },
    { id: 'b', updatedAt: '2026-02-01' },
  ])
  await db.receipts.add({ id: 'r', createdAt: '2026-01-01' } as never)
  editMasterList('customers', () => [{ id: 'c', company: 'Müller "GmbH"' }] as never)
  // p1 and p2 share a sortOrder, p3 has no picture, and 'unsaved' belongs to no estimate.
  await db.photos.bulkAdd([
    photo('p1', 0, 1, 'Tür: links/vorne...'),
    photo('p2', 0, 2),
    { id: 'p3', estimateId: 'a', sortOrder: 7 },
    { id: 'unsaved', estimateId: '', compressedDataUrl: 'x' },
  ])
  await db.documents.add({
    id: 'd',
    estimateId: 'a',
    filename: 'Police.pdf',
    blob: new Blob(['%PDF']),
  })
  // The ids run down from e1200 to e1 while the timestamps go up, so an order by id would show.
  // Padding to four digits makes the order of the text equal that of the numbers.
  const events = Array.from({ length: 1200 }, (_, index) => ({
    id: `e${1200 - index}`,
    timestamp: `2026-01-01T00:00:00.${String(index).padStart(4, '0')}Z`,
    summary: 'Zeile\nzwei',
  }))
  await db.activity_logs.bulkAdd(events as never)
  await db.pdf_snapshots.add({ id: 's', timestamp: '1' } as never)

  const { names, gaps } = await write('archiv')
  const read = (name: string) => readFileSync(join(folder, 'archiv', name))
  const json = (name: string) => JSON.parse(read(name).toString())
  expect(names).toEqual([
    'backup.json',
    'photos/index.json',
    'photos/a/00_Tür_ links_vorne..jpg',
    'photos/a/01_photo.jpg',
    'documents/index.json',
    'documents/a/d_Police.pdf',
    'audit/activity_logs.json',
    'audit/pdf_snapshots.json',
  ])
  // Only p3 counts as missing; the photo without an estimate is neither counted nor listed.
  expect(gaps).toEqual({ missingPhotos: 1, unreadableRows: 0 })
  const manifest = json('backup.json')
  expect(Object.keys(manifest)).toEqual([
    ...['version', 'exportedAt', 'appVersion', 'tier', 'settings', 'customers', 'estimates'],
    ...['invoices', 'receipts', 'rentalAgreements', 'insuranceCompanies', 'subcontractors'],
    ...['auftraggeber', 'auftraggeberCustomers'],
  ])
  expect(manifest).toMatchObject({
    ...{ version: 1, appVersion: 'xqb-pdr-vollbackup', tier: 'archiv', invoices: [] },
    ...{ customers: [{ company: 'Müller "GmbH"' }], receipts: [{ id: 'r' }] },
  })
  // The password and the API key from SETTINGS must be gone, while the company stays.
  expect(manifest.settings).toEqual({ company: 'Dellen AG' })
  // Newest first by updatedAt, with the estimate that has no date at the end.
  expect(manifest.estimates.map(({ id }: { id: string }) => id)).toEqual(['b', 'a', 'undated'])
  expect(manifest.estimates[1].stamps).toEqual(stamps)
  expect(read('photos/a/01_photo.jpg')).toEqual(Buffer.from([255, 216, 255, 2]))
  // The positions are numbered afresh: 0, 0 and 7 become 0, 1 and 2. p3 stays in the index
  // although it has no file.
  expect(json('photos/index.json')).toEqual([
    {
      ...{ id: 'p1', estimateId: 'a', sortOrder: 0 },
      caption: 'Tür: links/vorne...',
      rotation: 90,
    },
    { id: 'p2', estimateId: 'a', sortOrder: 1, rotation: 90 },
    { id: 'p3', estimateId: 'a', sortOrder: 2 },
  ])
  expect(json('documents/index.json')).toEqual([
    { id: 'd', estimateId: 'a', filename: 'Police.pdf' },
  ])
  expect(read('documents/a/d_Police.pdf').toString()).toBe('%PDF')
  // Compared as text, so the order, the indentation and the escaped line break must match
  // JSON.stringify exactly, even if the list was written in pieces.
  expect(read('audit/activity_logs.json').toString()).toBe(JSON.stringify(events, null, 2))

  const counts = await Promise.all(
    BACKUP_TIERS.map(async (tier) => (await write(tier)).names.length),
  )
  // In the order of BACKUP_TIERS. 'archiv' has the 8 entries named above; 5 is what remains of
  // them without the three under photos/.
  expect(counts).toEqual([1, 5, 7, 8])
})

it('ends where it was given up, also in the middle of the history', async () => {
  storeSettings()
  await db.activity_logs.bulkAdd([{ id: 'e', timestamp: '1' }] as never)
  // A million milliseconds, over a quarter of an hour, so that neither limit ends the run before
  // cancel does.
  const guard = createBackupRunGuard({ idleMs: 1e6, ceilingMs: 1e6 })
  let ticks = 0
  // ++ticks is at least 1 and thus truthy, so the first tick already cancels. A count that stays
  // at 1 shows that the work went no further.
  const onTick = () => ++ticks && guard.cancel()
  const progress = { ...guard.progress, onTick }
  await expect(buildBackupZipBlob('archiv', progress)).rejects.toThrow('BACKUP_TIMEOUT')
  expect(ticks).toBe(1)
})

it('is refused for a phone before it is built in full', async () => {
  storeSettings()
  await db.photos.bulkAdd([photo('p1', 0, 1), photo('p2', 1, 2)])
  // 200 bytes are too few for this archive. The text expected below is the middle part of
  // TOO_LARGE_FOR_DEVICE.
  const building = buildBackupZipBlob('archiv', undefined, { maxBytes: 200 })
  await expect(building).rejects.toThrow('zu gross für dieses Gerät')
})
