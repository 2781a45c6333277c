/*
 * Runs the writers of a job's folder against an in-memory work folder and a fake IndexedDB, then
 * looks at what lies in the folder and in the rows. A test saves a job, runs the writers and reads
 * the outcome: 'done', 'failed' or 'away'. Where a run would replace or remove a file of the job,
 * it ends as 'failed' and leaves an entry in `overwriteTarget`; `answerOverwrite` settles that,
 * and the next run acts on the answer. The open question and the remembered listings live in
 * modules and outlast a test, so they are cleared before each one.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { JOB_FOLDER_SOURCES } from '../../app/jobFolderSources'
import { restPathOf } from '../../host/jobFolders/awayFiles'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { readWaitingFile } from '../../storage/repository/waitingFiles'
import { shortSha256Hex } from '../../utils/sha256'
import { inTurn } from '../inTurn'
import { listWaitingPapers } from '../papers/waitingPapers'
import { forgetContents } from '../records/contentHashes'
import { forgetListings } from '../records/jobFolderSearch'
import { breakOffSave } from '../testing/breakOffSave'
import { removeAwayFiles } from './awayFiles'
import { bringFilesBack, bringFolderBack } from './bringFilesBack'
import { attachJobFolderSources } from './jobFolderFiles'
import { answerOverwrite, overwriteTarget } from './overwriteQuestion'
import { writeDocuments } from './writeDocuments'
import { writePhotos } from './writePhotos'
import { writeReports } from './writeReports'

// Resolves at once, so that no writer is held up by the real one.
vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshDatabaseForEachTest()

let vault: VaultFs
const printPdf = vi.fn()

beforeEach(async () => {
  printPdf.mockClear()
  vault = createMemoryVaultFs()
  await vault.pickDirectory()
  // Set anew for each test, because `mockClear` forgets the calls but keeps an implementation,
  // such as the one that answers 500 further down. The body repeats the HTML, so a test can search
  // a "PDF" for what was printed.
  printPdf.mockImplementation(async ({ html }: { html: string }) => ({
    status: 200,
    headers: { 'Content-Type': 'application/pdf' },
    body: new TextEncoder().encode(`%PDF ${html}`),
  }))
  // Has to follow the creation of the vault: the code under test reaches folder and printer
  // through this object alone.
  vi.stubGlobal('window', { zelvanoHost: { fs: vault, generatePdf: printPdf } })
  attachJobFolderSources(async () => JOB_FOLDER_SOURCES)
  overwriteTarget.close()
  forgetListings()
})

/**
 * The order matters: what has gone elsewhere is brought back before anything is written, and the
 * reports come last, since they show the photos.
 */
const writeJobFiles = inTurn(
  bringFolderBack,
  bringFilesBack,
  writePhotos,
  writeDocuments,
  writeReports,
)

/**
 * Saved with the job as its folder, so the path stays the same when a test changes the plate; only
 * the names of the reports follow the vehicle.
 */
const FOLDER = '2026/Garage Hofer/KV-7 VW Golf - ZH 1'

/**
 * `fields` can replace the id, the number or the folder, but not the payload, which is set after
 * them. `entries` replace whole values of the payload: a `vehicle` with only a plate has neither
 * make nor model, and a second call without `discountUsed` passes none.
 */
const saveJob = (entries: JobPayload = {}, fields: Partial<EstimateRecord> = {}) =>
  estimateRepo.save({
    id: 'job',
    reportNumber: 'KV-7',
    customerSnapshot: { company: 'Garage Hofer' },
    lastFolderPath: FOLDER,
    ...fields,
    estimatePayload: {
      documentDate: '2026-12-01',
      profileId: 'vffs-2025',
      vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
      ...entries,
    },
  })

/**
 * Names relative to the folder. Subfolders are dropped, so `Fotos` and `Dokumente` don't count
 * where a test expects a number of files.
 */
const namesIn = async (folder: string) =>
  (await listVaultDirectory(folder)).flatMap(({ isFile, relativePath }) =>
    isFile ? relativePath.slice(folder.length + 1) : [],
  )

/**
 * The host hands out base64. `atob` gives one character for each byte, which is enough for the
 * plain ASCII that is compared here.
 */
const readText = async (name: string) => {
  const { body } = await vault.readVaultFile({ relativePath: `${FOLDER}/${name}` })
  return atob(body.base64 ?? '')
}

const REPORT = 'KV-7 - VW Golf - ZH 1.pdf'
/**
 * Made of the number alone, so this name survives a new plate, while that of the report does not.
 */
const COPY = 'KV-7 - Backup.json'

test('a job has its reports in its folder, and only names that we wrote ever go', async () => {
  await saveJob({ discountUsed: 10 })
  // Starts with the job's number and ends in .pdf like a report, yet no writer made it, so it has
  // to outlast everything below.
  await writeVaultRelative(`${FOLDER}/KV-7 Gutachten.pdf`, 'of the insurer')
  expect(await writeJobFiles('job')).toBe('done')
  const customers = 'KV-7 - VW Golf - ZH 1 - Kunde.pdf'
  expect(await namesIn(FOLDER)).toEqual(['KV-7 Gutachten.pdf', REPORT, customers, COPY])
  expect(JSON.parse(await readText(COPY))).toMatchObject({ id: 'job' })

  // Two things change at once: the plate gives the report another name, and without the discount
  // there is no report for the customer any more. Both old files should go, hence the question
  // first.
  await saveJob({ vehicle: { make: 'VW', model: 'Golf', licensePlate: 'BE 2' } })
  expect(await writeJobFiles('job')).toBe('failed')
  await answerOverwrite(true, false)
  expect(await writeJobFiles('job')).toBe('done')
  expect(await namesIn(FOLDER)).toEqual(['KV-7 Gutachten.pdf', COPY, 'KV-7 - VW Golf - BE 2.pdf'])
})

test('what changes nothing that is printed writes no report and asks nothing', async () => {
  await saveJob()
  await writeJobFiles('job')
  printPdf.mockClear()
  // Neither field is among those that `describePrinted` reads, so its text stays the same.
  await estimateRepo.change('job', (job) => ({ ...job, status: 'Erledigt', invoiceId: 'bill' }))
  expect(await writeJobFiles('job')).toBe('done')
  // The rates by which it has been priced all along.
  const pin = ({ estimatePayload, ...job }: EstimateRecord) => ({
    ...job,
    estimatePayload: { ...estimatePayload, hourlyRateUsed: 145 },
  })
  // The rate lies in `estimatePayload`, which is printed. Still the text of `describePrinted` must
  // not change for what the program itself did; it takes only the whole part of a version.
  await estimateRepo.change('job', pin, { isAutomatic: true })
  expect(await writeJobFiles('job')).toBe('done')
  expect(printPdf).not.toHaveBeenCalled()
  expect(overwriteTarget.get()).toBeNull()
})

test('reports that a crash leaves half written are finished without a question', async () => {
  await saveJob({ discountUsed: 10 })
  breakOffSave(vault)
  expect(await writeJobFiles('job')).toBe('failed')
  // One of three files has arrived: report, customer's report and copy are due. The next run must
  // know that one as its own, or it would ask before it goes on.
  expect(await namesIn(FOLDER)).toHaveLength(1)
  expect(await writeJobFiles('job')).toBe('done')
  expect(await namesIn(FOLDER)).toHaveLength(3)
})

test('what another device has printed is neither printed again nor asked about', async () => {
  // This test needs the real mirror, because the job starts without a folder and gets one only
  // when its record is written.
  attachJobFolders(() => import('../../host/jobFolders/jobFolders'))
  attachWorkFolderMirror(async () => (await import('../mirror')).mirror)
  const { fileWriters } = await import('../writers')
  await saveJob({}, { lastFolderPath: undefined })
  const write = inTurn(fileWriters.estimates, writeReports)
  for (const _ of [1, 2]) expect(await write('job')).toBe('done')

  // As a device has the job that took it over before the other one had printed it.
  await db.estimates.update('job', { writtenFiles: undefined })
  // With `writtenFiles` gone from the row and the remembered contents gone too, only the work
  // folder can still tell that the reports are printed.
  forgetContents()
  printPdf.mockClear()
  await estimateRepo.change('job', (job) => ({ ...job, status: 'Erledigt' }))
  expect(await write('job')).toBe('done')
  expect(printPdf).not.toHaveBeenCalled()
})

test('a folder of an earlier release keeps its reports until somebody changes the job', async () => {
  const { stamps, ...old } = await saveJob()
  // Put past the repository, which would stamp the row again. Without stamps no printed part has a
  // writer, and that is what `isPrintedAsBefore` looks for.
  await db.estimates.put(old)
  await writeVaultRelative(`${FOLDER}/${REPORT}`, 'as it was sent')
  await writeVaultRelative(`${FOLDER}/${COPY}`, '{}')
  // Gives a stamp to the status only, which is on no report, so the report that was sent stays.
  await estimateRepo.change('job', (job) => ({ ...job, status: 'Erledigt' }))
  expect(await writeJobFiles('job')).toBe('done')
  expect(await readText(REPORT)).toBe('as it was sent')
  // A note is part of the payload, so now a printed part has a writer and the old report no longer
  // counts as current.
  await saveJob({ notiz: 'Hagel' })
  expect(await writeJobFiles('job')).toBe('failed')
  expect(overwriteTarget.get()).toHaveLength(1)
})

test('one answer counts for all jobs that wait, and a no until the next change', async () => {
  for (const id of ['job', 'other']) {
    await saveJob({}, { id, reportNumber: id, lastFolderPath: `2026/A/${id}` })
    await writeJobFiles(id)
    await saveJob({ notiz: '1' }, { id, reportNumber: id })
    expect(await writeJobFiles(id)).toBe('failed')
  }
  // One entry for each job, not for each file.
  expect(overwriteTarget.get()).toHaveLength(2)
  printPdf.mockClear()
  await answerOverwrite(false, false)
  // The no leaves both papers listed as waiting, although the runs that follow end as 'done' and
  // print nothing.
  expect(await listWaitingPapers()).toHaveLength(2)
  expect([await writeJobFiles('job'), await writeJobFiles('other')]).toEqual(['done', 'done'])
  expect(printPdf).not.toHaveBeenCalled()
  // The no was given to the state of that moment; another note makes another state, so the
  // question comes back.
  await saveJob({ notiz: '2' }, { reportNumber: 'job' })
  expect(await writeJobFiles('job')).toBe('failed')
})

test('a report that can not be printed leaves the last one, under whatever name', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  await saveJob()
  await writeJobFiles('job')
  printPdf.mockImplementation(async () => ({ status: 500, body: {} }))
  // The new vehicle changes the name as well, so the old report would be due for removal. It may
  // go only once its successor exists, and the printer gives none.
  await saveJob({ vehicle: { licensePlate: 'BE 2' } })
  await writeJobFiles('job')
  await answerOverwrite(true, false)
  expect(await writeJobFiles('job')).toBe('failed')
  expect(await namesIn(FOLDER)).toContain(REPORT)
})

test('a report that was printed before a photo came is printed again once that is there', async () => {
  await saveJob()
  const photo = { id: 'p', estimateId: 'job', filename: 'p.jpg' }
  await db.photos.put(photo)
  // The row has no bytes yet. The first round prints the report without the picture, the second
  // must not print it again just because the picture is still missing.
  for (const status of ['Neu', 'Erledigt'] as const) {
    await estimateRepo.change('job', (job) => ({ ...job, status }))
    expect(await writeReports('job')).toBe('done')
  }
  expect(printPdf).toHaveBeenCalledOnce()
  // Now the bytes are there, so the report that was noted as made without them is out of date, and
  // replacing it needs a yes.
  await db.photos.put({ ...photo, compressedDataUrl: 'data:image/jpeg;base64,cGhvdG8=' })
  expect(await writeReports('job')).toBe('failed')
  await answerOverwrite(true, false)
  expect(await writeReports('job')).toBe('done')
  expect(await readText(REPORT)).toContain('cGhvdG8=')
})

test('a photo that another device has turned later is not turned back', async () => {
  await saveJob()
  // The hash names the picture that is in the folder, while the row still carries the bytes of an
  // older one. The hash decides: the file stays and the bytes are dropped.
  const photo = { id: 'a', estimateId: 'job', contentHash: shortSha256Hex('upright') }
  const compressedDataUrl = `data:image/jpeg;base64,${btoa('lying')}`
  await db.photos.put({ ...photo, compressedDataUrl })
  await writeVaultRelative(`${FOLDER}/Fotos/a.jpg`, 'upright')
  expect(await writeJobFiles('job')).toBe('done')
  expect(await readText('Fotos/a.jpg')).toBe('upright')
  expect(await db.photos.get('a')).not.toHaveProperty('compressedDataUrl')
})

test('a photo that another device turns at the same moment stands as the record tells', async () => {
  await saveJob()
  const path = `${FOLDER}/Fotos/a.jpg`
  const compressedDataUrl = `data:image/jpeg;base64,${btoa('to the left')}`
  const contentHash = shortSha256Hex('to the left')
  await db.photos.put({ id: 'a', estimateId: 'job', contentHash, compressedDataUrl })
  await writeVaultRelative(path, 'lying')
  // Taken before the spy is set; the mock would otherwise call itself without end.
  const write = vault.writeVaultFile.bind(vault)
  let isTurned = false
  vi.spyOn(vault, 'writeVaultFile').mockImplementation(async (request) => {
    // Steps in just before the first write to this path: the other device stores its picture and
    // its hash, then our write goes on with what it knew before. Later writes pass untouched, so a
    // second attempt can succeed.
    if (request.relativePath === path && !isTurned) {
      isTurned = true
      await write({ relativePath: path, content: 'to the right', encoding: 'text' })
      await db.photos.update('a', { contentHash: shortSha256Hex('to the right') })
    }
    return write(request)
  })
  expect(await writePhotos('job')).toBe('done')
  // `isTurned` is compared too, since the test would prove nothing if the other device had never
  // stepped in.
  expect([isTurned, await readText('Fotos/a.jpg')]).toEqual([true, 'to the right'])
  expect(await db.photos.get('a')).not.toHaveProperty('compressedDataUrl')
})

test('a turned photo waits where the server never lets it take the place of the one before', async () => {
  await saveJob()
  const path = `${FOLDER}/Fotos/a.jpg`
  const compressedDataUrl = `data:image/jpeg;base64,${btoa('turned')}`
  const contentHash = shortSha256Hex('turned')
  await db.photos.put({ id: 'a', estimateId: 'job', contentHash, compressedDataUrl })
  await writeVaultRelative(path, 'lying')
  const write = vault.writeVaultFile.bind(vault)
  // 412 means that a precondition failed, here at every attempt. The row must then keep its bytes,
  // because the folder holds only the picture from before the turn.
  vi.spyOn(vault, 'writeVaultFile').mockImplementation(async (request) =>
    request.relativePath === path ? { status: 412, body: { success: false } } : write(request),
  )
  expect(await writePhotos('job')).toBe('failed')
  expect(await db.photos.get('a')).toHaveProperty('compressedDataUrl')
})

test('photos and documents move into the folder, and leave it when the user removes them', async () => {
  await saveJob()
  const photo = (id: string) => ({
    id,
    estimateId: 'job',
    compressedDataUrl: `data:image/jpeg;base64,${btoa(id)}`,
  })
  const letter = (id: string, filename: string) => ({
    id,
    estimateId: 'job',
    filename,
    blob: new Blob([id]),
  })
  await estimateRepo.replacePhotosForEstimate('job', [photo('a'), photo('b')])
  await estimateRepo.replaceDocumentsForEstimate('job', [letter('1', 'Brief.pdf')])
  // Has the name that the job's letter wants. The letter gets it, and this file moves aside to
  // `Brief (2).pdf` with its content intact.
  await writeVaultRelative(`${FOLDER}/Dokumente/Brief.pdf`, 'put there by hand')
  await writeVaultRelative(`${FOLDER}/Fotos/Vorher.jpg`, 'put there by hand')
  expect(await writeJobFiles('job')).toBe('done')
  const { photos, documents } = await estimateRepo.readAttachments('job')
  // Once the file has arrived, the row holds its path in place of the bytes.
  expect(photos[0]).toEqual({ id: 'a', estimateId: 'job', relativePath: `${FOLDER}/Fotos/a.jpg` })
  expect(documents[0]?.blob).toBeUndefined()
  expect(await readText('Dokumente/Brief.pdf')).toBe('1')
  expect(await readText('Dokumente/Brief (2).pdf')).toBe('put there by hand')

  await estimateRepo.changePhotosOfEstimate('job', photos, photos.slice(1))
  await estimateRepo.changeDocumentsOfEstimate('job', documents, [])
  await writeJobFiles('job')
  // A removed photo stays in the folder until the question is answered.
  expect(await namesIn(`${FOLDER}/Fotos`)).toContain('a.jpg')
  await answerOverwrite(true, false)
  expect(await writeJobFiles('job')).toBe('done')
  expect(await namesIn(`${FOLDER}/Fotos`)).toEqual(['Vorher.jpg', 'b.jpg'])
  expect(await namesIn(`${FOLDER}/Dokumente`)).toEqual(['Brief (2).pdf'])

  // Somebody takes that back, here or on another device: the rows come without any bytes.
  await estimateRepo.changePhotosOfEstimate('job', photos.slice(1), photos)
  await estimateRepo.changeDocumentsOfEstimate('job', [], documents)
  // The rows carry only paths, so the files have to come from where removed ones are kept.
  // Afterwards nothing of them may remain there.
  await writeJobFiles('job')
  expect(await readText('Fotos/a.jpg')).toBe('a')
  expect(await readText('Dokumente/Brief.pdf')).toBe('1')
  await removeAwayFiles()
  expect(await namesIn('_snapshots/removed/job')).toEqual([])
})

test('files that left a job stay for a month, also when its folder is joined with another one', async () => {
  await saveJob()
  const photo = { id: 'a', estimateId: 'job', relativePath: `${FOLDER}/Fotos/a.jpg` }
  await estimateRepo.savePhoto(photo)
  await writeVaultRelative(photo.relativePath, 'jpeg')
  await estimateRepo.deletePhoto('a')
  await writeJobFiles('job')
  await answerOverwrite(true, false)
  await writeJobFiles('job')
  // The application ended before the folder was gone.
  const rest = restPathOf(FOLDER)
  await writeVaultRelative(`${rest}/Brief.txt`, 'mine')
  // Both files have just been put away, so this first round must leave them.
  await removeAwayFiles()
  expect(await namesIn('_snapshots/removed/job')).toHaveLength(1)
  expect(await namesIn(rest)).toHaveLength(1)
  // Only `Date` is faked, 31 days ahead; the timers stay real, so that the database and the
  // promises go on working.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 31 * 24 * 60 * 60 * 1000 })
  await removeAwayFiles()
  vi.useRealTimers()
  expect([await namesIn('_snapshots/removed/job'), await namesIn(rest)]).toEqual([[], []])
})

test('a job finds its files with another one of its number, and where it was deleted before', async () => {
  const second = `${FOLDER} (2)`
  await saveJob()
  await saveJob({}, { id: 'second', lastFolderPath: second })
  // Six bytes is also the length of 'theirs', so name and size both fit the file in the other
  // job's folder.
  const letter = { filename: 'Brief.pdf', sizeBytes: 6 }
  await estimateRepo.saveDocument({ id: 'd', estimateId: 'second', ...letter })
  for (const id of ['a', 'b']) {
    await estimateRepo.savePhoto({
      id,
      estimateId: 'second',
      relativePath: `${second}/Fotos/${id}`,
    })
  }
  // This record lists the letter under its own id 'e', so the file belongs to 'job' and must not
  // be taken for 'd'. Photo 'a' is in no such list and may move over.
  const record = { id: 'job', documents: [{ id: 'e', ...letter }] }
  await writeVaultRelative(`${FOLDER}/_record.json`, JSON.stringify(record))
  await writeVaultRelative(`${FOLDER}/Dokumente/Brief.pdf`, 'theirs')
  await writeVaultRelative(`${FOLDER}/Fotos/a.jpg`, 'a')
  await writeVaultRelative(`${second}/_record.json`, '{"id":"second"}')
  await writeVaultRelative('_snapshots/deleted/second/Fotos/b.jpg', 'b')
  expect(await writeJobFiles('second')).toBe('done')
  expect(await namesIn(`${second}/Fotos`)).toEqual(['b.jpg', 'a.jpg'])
  expect(await readText('Dokumente/Brief.pdf')).toBe('theirs')
})

test('a folder that is away is told apart from a file that fails', async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  await saveJob()
  const failing = async () => ({ status: 500, body: { error: 'EIO' } })
  // With only `saveFiles` failing, the folder can still be written to, so it is 'failed'. Once
  // `writeVaultFile` fails as well, it is 'away', on which `migratePhotosToWorkFolder` stops
  // instead of trying the other jobs.
  vi.spyOn(vault, 'saveFiles').mockImplementation(failing)
  expect(await writeJobFiles('job')).toBe('failed')
  vi.spyOn(vault, 'writeVaultFile').mockImplementation(failing)
  expect(await writeJobFiles('job')).toBe('away')
})

test('what the customer signed lies there as it was that day, until it is deleted', async () => {
  // Tells two notes of the same waiting job apart. An assignment is added and deleted apart from
  // the job's own row, yet each time the job has to be noted anew.
  const readChange = async () => (await readWaitingFile('estimates', 'job'))?.change
  const customerApproval = { customerApprovedAt: '2026-07-01', customerApprovalSignature: 'Anna' }
  await saveJob({}, { ...customerApproval, totalCHF: 100 })
  const before = await readChange()
  const row = { id: 'claim', estimateId: 'job', assignmentNumber: 'ABT/1', signedAt: '2026-07-01' }
  await estimateRepo.addAssignment(row)
  const signed = await readChange()
  expect(signed).not.toBe(before)
  await writeJobFiles('job')
  // The slash of 'ABT/1' is left out, as it would otherwise open a subfolder.
  const papers = ['Abtretungserklärung_ABT1.pdf', 'Kundenbestätigung.pdf']
  expect(await namesIn(FOLDER)).toEqual(expect.arrayContaining(papers))

  printPdf.mockClear()
  // The signed amount was 100. A new total must not reach a signed paper, and the reports don't
  // depend on this field either.
  await estimateRepo.change('job', (job) => ({ ...job, totalCHF: 200, currentVersion: 9 }))
  await writeJobFiles('job')
  expect(printPdf).not.toHaveBeenCalled()

  await estimateRepo.deleteAssignment('claim')
  expect(await readChange()).not.toBe(signed)
  await writeJobFiles('job')
  await answerOverwrite(true, false)
  await writeJobFiles('job')
  expect(await namesIn(FOLDER)).toEqual(expect.arrayContaining(papers.slice(1)))
  // Only the paper of the deleted assignment goes; the customer's confirmation stays.
  expect(await namesIn(FOLDER)).not.toContain(papers[0])
})
