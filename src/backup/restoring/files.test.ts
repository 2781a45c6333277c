/*
 * Checks what analyzeBackupFile foretells and what importBackup then stores when the given file is
 * old, damaged, foreign or a single record. The tests build their files in memory, with pack for
 * an archive or asJson for plain JSON, and compare the returned counts with what the database
 * holds afterwards. The import of fake-indexeddb stands first because it sets the IndexedDB
 * globals that the database module needs.
 */
import 'fake-indexeddb/auto'
import { BlobReader, BlobWriter, TextReader, ZipWriter } from '@zip.js/zip.js'
import { beforeEach, expect, it, vi } from 'vitest'
import { pngHead } from '../../host/testing/imageHeads'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { JSON_ROW_TOO_LONG } from '../../utils/readJsonRows'
import { analyzeBackupFile } from './analyzeBackupFile'
import { importBackup } from './importBackup'
import { LockedJobError } from './importSingle'

freshDatabaseForEachTest()
beforeEach(() => {
  vi.stubGlobal('window', { dispatchEvent: () => undefined })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
})

const MARKER = { version: 1, appVersion: 'xqb-pdr-vollbackup' }

const asJson = (content: unknown) => new Blob([JSON.stringify(content)])

async function pack(entries: { [path: string]: unknown }) {
  const zip = new ZipWriter(new BlobWriter(), { useWebWorkers: false })
  for (const [path, content] of Object.entries(entries)) {
    const reader =
      content instanceof Blob ? new BlobReader(content) : new TextReader(JSON.stringify(content))
    // Photos are packed without compression, so their bytes stand in the archive as they are; the
    // test with one wrong byte searches for them there.
    await zip.add(path, reader, { level: path.endsWith('.jpg') ? 0 : 6 })
  }
  return new Uint8Array(await (await zip.close()).arrayBuffer())
}

const picture = (text: string) => new Blob([new Uint8Array([255, 216, 255]), text])

it('takes a backup of an early release, with its types, its last mail and equal photo numbers', async () => {
  const payload = { documentType: 'parkschadenrapport', jobType: 'PARKSCHADEN' }
  const zip = await pack({
    'backup.json': {
      ...MARKER,
      settings: {
        company: 'Alt AG',
        region: 'CH',
        smtpPass: 'secret',
        invoiceNextNumberStr: 'RE-7',
      },
      customers: [{ id: 1, company: 'Meier', country: 'Schweiz' }, { id: 2 }],
      estimates: [
        { id: 'a', reportNumber: 'P-1', emailSentAt: '2020-01-01', estimatePayload: payload },
      ],
      invoices: [{ id: 'i', invoiceNumber: 'RE-1', totals: { gross: '108.10' }, lines: [] }],
    },
    'photos/index.json': [
      { id: 'p', estimateId: 'a', sortOrder: 0 },
      { id: 'q', estimateId: 'a', sortOrder: 0 },
      { id: 'lost', estimateId: 'a', sortOrder: 1 },
    ],
    'photos/a/00_first.jpg': picture('1'),
    'photos/a/00_second.jpg': picture('2'),
  })
  // Three photos are listed but two files came, so the job will still lack one.
  expect((await analyzeBackupFile(new Blob([zip]))).merge).toMatchObject({
    photosToRestore: 2,
    estimatesIncompleteAfter: 1,
  })
  const result = await importBackup(new Blob([zip]))
  // The customer without a company is dropped, hence one of two. The file names no tier, yet it is
  // reported as 'vollstaendig'.
  expect(result).toMatchObject({
    ...{ estImported: 1, custImported: 1, invImported: 1, photosImported: 2, filesMissing: 1 },
    ...{ backupTier: 'vollstaendig', documentsPartial: 1, partialDocumentNumbers: ['P-1'] },
  })
  const job = await estimateRepo.get('a')
  expect(job).toMatchObject({
    restoreState: 'partial',
    estimatePayload: { documentType: 'arbeitsrapport' },
  })
  // p and q share sortOrder 0, and so do the names of their files. The last character of each
  // decoded picture shows which file came first.
  const photos = await estimateRepo.getPhotosForEstimate('a')
  expect(
    photos.map(({ compressedDataUrl = '' }) => atob(compressedDataUrl.split(',')[1] ?? '').at(-1)),
  ).toEqual(['1', '2'])
  expect(await db.email_logs.toArray()).toMatchObject([{ entityId: 'a', timestamp: '2020-01-01' }])
})

it('finds nothing in lists of another kind, and mends amounts that are texts', async () => {
  const receipt = {
    id: 'r',
    receiptNumber: 'Q-1',
    rapportId: 'a',
    grossTotal: '1081.50',
    paymentAmount: 'viel',
  }
  // Here estimates is no list, so it counts as empty. Of four receipts one is left: x lacks the
  // receiptNumber and rapportId that checkRow needs, and null and 7 are no records.
  const file = asJson({
    ...MARKER,
    estimates: { id: 'a' },
    receipts: [receipt, { id: 'x' }, null, 7],
  })
  const { merge } = await analyzeBackupFile(file)
  expect(merge).toMatchObject({ estimatesNew: 0, receiptsNew: 1 })
  await importBackup(file)
  // '1081.50' becomes the number 1081.5; 'viel' is no amount, so that field goes and the receipt
  // stays.
  expect(await db.receipts.toArray()).toMatchObject([{ id: 'r', grossTotal: 1081.5 }])
  expect(await db.receipts.get('r')).not.toHaveProperty('paymentAmount')
  expect(await estimateRepo.list()).toEqual([])
})

it('loses one photo to one wrong byte, one to its size, and nothing else', async () => {
  const zip = await pack({
    'backup.json': {
      ...MARKER,
      tier: 'vollstaendig',
      estimates: [{ id: 'a', reportNumber: 'ARB-1' }],
    },
    'photos/index.json': [
      { id: 'p', estimateId: 'a', sortOrder: 0 },
      { id: 'q', estimateId: 'a', sortOrder: 1 },
      { id: 'r', estimateId: 'a', sortOrder: 2 },
    ],
    'photos/a/00_x.jpg': picture('the first one'),
    'photos/a/01_x.jpg': picture('another'),
    'photos/a/02_x.jpg': new Blob([pngHead(23_000, 23_000)]),
  })
  // This decoding gives one character for each byte, so a position in the text is also the
  // position in the archive.
  const text = new TextDecoder('latin1').decode(zip)
  const damaged = zip.slice()
  // Offset 4 is the f of 'first'. The checksum kept in the archive no longer fits this one entry.
  // The change goes into a copy, as the cuts below need the whole bytes.
  damaged.set([0], text.indexOf('the first one') + 4)
  const result = await importBackup(new Blob([damaged]))
  // q comes, p counts as missing, and r, whose head claims 23,000 by 23,000 or 529 million pixels,
  // counts as oversized.
  expect(result).toMatchObject({
    photosImported: 1,
    filesMissing: 1,
    photosOversized: 1,
    partialDocumentNumbers: ['ARB-1'],
  })

  // A ZIP archive has its directory at the end, so even losing the last thousandth must make both
  // calls fail instead of bringing a part.
  for (const part of [0.1, 0.4, 0.7, 0.95, 0.999]) {
    const cut = new Blob([zip.slice(0, zip.length * part)])
    await expect(analyzeBackupFile(cut)).rejects.toThrow()
    await expect(importBackup(cut)).rejects.toThrow()
  }
})

it('refuses a small file that would fill the memory', async () => {
  // A single row whose id is 80 times 1 MiB of one letter. The marker loses its closing brace so
  // that the list can follow inside the same object.
  const long = new Blob([
    JSON.stringify(MARKER).slice(0, -1),
    ',"estimates":[{"id":"',
    ...Array(80).fill('x'.repeat(1 << 20)),
    '"}]}',
  ])
  const zip = new Blob([await pack({ 'backup.json': long })])
  expect(zip.size).toBeLessThan(300_000)
  await expect(analyzeBackupFile(zip)).rejects.toThrow(JSON_ROW_TOO_LONG)
})

it.each([
  ['a photo', picture('x'), SyntaxError],
  ['other settings', asJson({ company: 'Meier' }), 'Not a full backup file'],
  ['an archive of something else', null, 'backup.json not found'],
])('refuses %s', async (_, file, reason) => {
  const picked = file ?? new Blob([await pack({ 'manifest.json': {} })])
  await expect(analyzeBackupFile(picked)).rejects.toThrow(reason)
})

it('takes one job alone: a new one as it is, a newer one into the stored one', async () => {
  const job = {
    ...{
      id: 'a',
      reportNumber: 'ARB-1',
      status: 'Erledigt',
      updatedAt: '2026-01-01T00:00:00.000Z',
    },
    estimatePayload: { documentType: 'arbeitsrapport', notiz: 'first' },
  }
  expect((await analyzeBackupFile(asJson(job))).singleImport).toEqual({
    ...{ type: 'single_estimate', id: 'a', label: 'ARB-1', isDuplicate: false },
  })
  expect(await importBackup(asJson(job))).toMatchObject({ estImported: 1, settingsRestored: false })
  expect(await importBackup(asJson(job))).toMatchObject({ estImported: 0, estSkipped: 1 })

  // The invoice names job a, while the job files below carry no invoiceId; taking them in must not
  // cost the stored job its link.
  await estimateRepo.saveInvoice({ id: 'i', invoiceNumber: 'RE-1', jobIds: ['a'] })
  const newer = {
    ...{ ...job, version: 5, updatedAt: '2026-02-01T00:00:00.000Z' },
    estimatePayload: { ...job.estimatePayload, notiz: 'second' },
  }
  expect(await importBackup(asJson(newer))).toMatchObject({ estImported: 1 })
  expect(await estimateRepo.get('a')).toMatchObject({
    invoiceId: 'i',
    estimatePayload: { notiz: 'second' },
  })

  // Despite its name this one is the newest so far: its time is one second ahead of the clock. The
  // total of 111 comes in, but 'In Arbeit' does not set the billed job back from 'Erledigt'.
  const older = { ...newer, version: 7, status: 'In Arbeit', totalCHF: 111 }
  expect(
    await importBackup(asJson({ ...older, updatedAt: new Date(Date.now() + 1000).toISOString() })),
  ).toMatchObject({ estImported: 1 })
  expect(await estimateRepo.get('a')).toMatchObject({
    ...{ invoiceId: 'i', status: 'Erledigt', totalCHF: 111, changedAfterInvoice: true },
  })

  // Once the stored job is 'Storniert' it takes nothing more, not even a higher version with a
  // later time.
  await db.estimates.update('a', { status: 'Storniert' })
  const newest = { ...newer, version: 9, updatedAt: '2030-01-01T00:00:00.000Z', city: 'Bern' }
  await expect(importBackup(asJson(newest))).rejects.toThrow(LockedJobError)
})

it('leaves a stored invoice alone', async () => {
  await estimateRepo.saveInvoice({ id: 'i', invoiceNumber: 'RE-1', totals: { gross: 100 } })
  const file = {
    id: 'i',
    invoiceNumber: 'RE-1',
    invoiceStatus: 'Rechnung erstellt',
    lines: [],
    totals: { gross: 5 },
    updatedAt: '2099-01-01',
  }
  // Unlike a job, a stored invoice is not brought up to date: the later updatedAt does not help,
  // and the total stays 100 instead of 5.
  expect(await importBackup(asJson(file))).toMatchObject({ invSkipped: 1, invImported: 0 })
  expect((await estimateRepo.getInvoice('i'))?.totals?.gross).toBe(100)
})
