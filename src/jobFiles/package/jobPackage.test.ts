/*
 * Runs the whole export against an in-memory IndexedDB. Each export test stores records through
 * estimateRepo, replaces fetch to decide how the PDF service answers, and unpacks the archive that
 * the mocked download received. The names, backups and readme in it are then compared with what
 * was stored. The last test checks the naming functions alone, without a database.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { downloadBlob } from '../../host/downloads'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { exportJobPackage } from './exportJobPackage'
import { nameInvoice, namePhoto, nameReport, nameRootFolder } from './packageNames'

// Nothing is saved to disk; exportAll takes the archive from the arguments of this mock.
vi.mock('../../host/downloads', () => ({ downloadBlob: vi.fn() }))

freshDatabaseForEachTest()

async function unzip(zip: Blob) {
  const { BlobReader, TextWriter, ZipReader } = await import('@zip.js/zip.js')
  // The paths keep the order of the archive, which the tests compare as well. A folder appears as
  // a path with an empty text.
  const files: { [path: string]: string } = {}
  for (const entry of await new ZipReader(new BlobReader(zip)).getEntries()) {
    files[entry.filename] = entry.directory ? '' : await entry.getData(new TextWriter())
  }
  return files
}

/** The files of the package, without the folder around them. */
async function exportAll(id: string) {
  await exportJobPackage(id)
  // The last call belongs to the export just awaited, so exports must not run side by side.
  const [zip, filename = ''] = vi.mocked(downloadBlob).mock.lastCall ?? []
  const root = `${filename.replace(/\.zip$/, '')}/`
  const files = Object.entries(await unzip(zip ?? new Blob()))
  // Checked before the root is cut off, as the cut goes by length and would hide a path outside of
  // the folder.
  expect(files.every(([path]) => path.startsWith(root))).toBe(true)
  return Object.fromEntries(files.map(([path, text]) => [path.slice(root.length), text]))
}

/**
 * Each event carries a planned reminder date, the field that the history leaves out.
 */
const log = (entityId: string, summary: string, entityType = 'estimate') =>
  auditService.logActivity({
    actorId: 'u',
    actorName: 'Anna',
    actorType: 'user',
    entityType,
    entityId,
    eventCategory: 'document',
    eventName: 'document.edited',
    severity: 'info',
    region: 'CH',
    summary,
    metadata: { nextNoticeDateIso: '2026-09-01' },
  })

test('all of one job goes in, and nothing of other customers or outside of its folder', async () => {
  vi.stubGlobal('fetch', answerWithPdf)
  // The encryption key is here to be searched for at the end: it must not turn up in any file.
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    customerName: 'Garage: Meier',
    transferredTo: { transferId: 't', encryptionKey: 'PDR-secret' },
    estimatePayload: { documentType: 'arbeitsrapport', vehicle: { make: 'VW' } },
  })
  await estimateRepo.saveAssignment({ id: 'as', estimateId: 'a', assignmentNumber: 'ABT-1' })
  await estimateRepo.savePhoto({
    id: 'p',
    estimateId: 'a',
    originalFilename: 'Dach links.JPEG',
    compressedDataUrl: `data:image/jpeg;base64,${btoa('picture')}`,
  })
  // Four cases: a name that leads out of the folder, two names that differ only in case, and a
  // document with neither name nor content. They should give '.-x.txt', 'a.txt', 'A (2).txt' and
  // one missing attachment.
  for (const [id, filename] of [
    ['1', '../x.txt'],
    ['2', 'a.txt'],
    ['3', 'A.txt'],
    ['4', undefined],
  ] as const) {
    await estimateRepo.saveDocument({
      id,
      estimateId: 'a',
      filename,
      ...(filename && { blob: new Blob([id]) }),
    })
  }
  await log('a', 'own')
  // No record of this job has the id 'b', so neither the history nor the audit data may show this
  // event.
  await log('b', 'of another customer')

  const files = await exportAll('a')
  // Compared with its order. There is no '02_' file, since the job has no invoice, and 'fotos/'
  // has no entry of its own because addPhotos adds no folder.
  expect(Object.keys(files)).toEqual([
    '01_Hagelschadenrapport_ARB-1.pdf',
    '03_Abtretungserklaerung_ABT-1.pdf',
    'fotos/001_Dach_links.jpeg',
    'dokumente/',
    'dokumente/.-x.txt',
    'dokumente/a.txt',
    'dokumente/A (2).txt',
    'backup/',
    'backup/job_backup.json',
    'backup/historie.json',
    'backup/audit.json',
    'README.txt',
  ])
  const backup = JSON.parse(files['backup/job_backup.json'] ?? '')
  // All four documents are listed, also the one whose content is missing: the backup holds the
  // records, not the files.
  expect(backup).toMatchObject({
    reportNumber: 'ARB-1',
    photos: [{ id: 'p' }],
    documents: [{}, {}, {}, {}],
  })
  expect(JSON.parse(files['backup/historie.json'] ?? '')).toMatchObject({
    entryCount: 1,
    entries: [{ summary: 'own', metadata: {} }],
  })
  const all = Object.values(files).join()
  expect(all).not.toMatch(/secret|another customer/)
  expect(files['README.txt']).toContain('⚠ 1 Anhang/Anhänge konnten nicht gelesen werden')
  expect(files['README.txt']).toContain('Hash-Kette geprüft')
})

test('of a bill that was split, both halves go in, and what was credited of them', async () => {
  // With status 503 there is no PDF, so the bills are expected as HTML pages.
  vi.stubGlobal('fetch', async () => new Response('', { status: 503 }))
  // The job names only invoice 'i'. The half 'k' must be found through splitPairInvoiceId.
  await estimateRepo.save({ id: 'a', reportNumber: 'ARB-1', invoiceId: 'i', estimatePayload: {} })
  const half = { jobIds: ['a'], totals: { netTotal: 100 } }
  await estimateRepo.saveInvoice({
    ...half,
    id: 'i',
    invoiceNumber: 'RE-1',
    splitPairInvoiceId: 'k',
  })
  await estimateRepo.saveInvoice({
    ...half,
    id: 'k',
    invoiceNumber: 'RE-2',
    splitPairInvoiceId: 'i',
  })
  // Both credit notes belong to the second half, so looking only at the job's own invoice would
  // miss them. The one without a number is a draft and must appear neither as a page nor in the
  // backup.
  for (const [id, invoiceNumber] of [
    ['g', 'GS-1'],
    ['draft', ''],
  ] as const)
    await estimateRepo.saveInvoice({
      id,
      invoiceNumber,
      invoiceType: 'credit_note',
      creditNoteForInvoiceId: 'k',
      totals: { netTotal: 10 },
    })
  // Logged for the second half and not for the job, to show that events are gathered by the ids of
  // the bills too.
  await log('k', 'of the other half', 'invoice')

  const files = await exportAll('a')
  expect(Object.keys(files).filter((name) => name.startsWith('02_'))).toEqual([
    '02_Rechnung_RE-1.html',
    '02_Rechnung_RE-2.html',
    '02_Gutschrift_GS-1.html',
  ])
  expect(JSON.parse(files['backup/job_backup.json'] ?? '')).toMatchObject({
    invoice: { id: 'i' },
    splitPairInvoice: { id: 'k' },
    creditNotes: [{ id: 'g' }],
  })
  for (const name of ['historie', 'audit'])
    expect(files[`backup/${name}.json`]).toContain('of the other half')
})

test('without the PDF service the pages go in, and the table of contents says so', async () => {
  vi.stubGlobal('fetch', async () => new Response('', { status: 503 }))
  // Without a report number the label is made of 'JOB-' and the first eight characters of the id.
  await estimateRepo.save({ id: '12345678-9', estimatePayload: {} })
  const files = await exportAll('12345678-9')
  expect(files['01_Hagelschadenrapport_JOB-12345678.html']).toContain('<html')
  expect(files['README.txt']).toContain('⚠ 01_Hagelschadenrapport_JOB-12345678.html  — PDF-Konv')
  expect(files['README.txt']).toContain('• Rapport: PDF API unavailable, HTML fallback used')
})

test('names tell what a file is', () => {
  // The slash would open a folder and becomes an underscore. Spaces at the ends go, and several in
  // a row become one underscore.
  const job: EstimateRecord = { id: '12345678-9', reportNumber: 'a/b', customerName: ' A  B ' }
  expect(nameRootFolder(job)).toBe('a_b-A_B')
  expect(nameReport({ ...job, estimatePayload: { jobType: 'PARKSCHADEN' } })).toBe(
    '01_Parkschadenrapport_a_b',
  )
  // The same credit note has another name in each region, so the region has to be passed in.
  const creditNote = { id: 'g', invoiceNumber: 'G-1', invoiceType: 'credit_note' } as const
  expect(['DE', 'CH'].map((region) => nameInvoice(creditNote, region))).toEqual([
    '02_Stornorechnung_G-1',
    '02_Gutschrift_G-1',
  ])
  // The index counts from zero: 1 gives '002' and, without a file name, 'foto_2'. A name without
  // an ending gets '.jpg'.
  expect(
    [{}, { originalFilename: 'scan' }].map((photo) => namePhoto({ id: 'p', ...photo }, 1)),
  ).toEqual(['002_foto_2.jpg', '002_scan.jpg'])
})
