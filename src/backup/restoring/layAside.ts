/*
 * Writes a backup's photos, documents, history and records into the database in pages, ahead of
 * the move, and answers with what the move and the final result need. The photos come before the
 * records, because the jobs they find lacking decide which records are marked partial. Rows for a
 * job that is new here carry its own id, while those for a job already stored go under laidFor of
 * that id and wait for joinStoredJob. Known photos and documents are skipped unless their file is
 * lost; then they come again, with lostId naming the old row.
 */
import { sniffImageType } from '../../host/photos/imageBytes'
import { hasTooManyPixels } from '../../host/photos/imageSize'
import type { StampedTable } from '../../records/merging/recordParts'
import { reviveCopy } from '../../records/merging/reviveCopy'
import { newReviver } from '../../records/merging/revivers'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { sentMail } from '../../storage/databaseUpgrades'
import {
  type BesideTable,
  type LaidRow,
  laidFor,
  layBeside,
  layRecords,
} from '../../storage/repository/restoring'
import type { StampedRecord } from '../../storage/repository/stampedPut'
import { bytesToBase64 } from '../../utils/base64'
import { shortSha256Hex } from '../../utils/sha256'
import { generateUUID } from '../../utils/uuid'
import { createFileLookup, type FileLookup, type OwnFile } from './fileLookup'
import { createPages } from './inPages'
import { createDocumentLookup } from './knownDocuments'
import { createPhotoLookup } from './knownPhotos'
import { createFolderPhotoLookup } from './photosInFolder'
import type { BackupContent } from './readBackup'
import type { FiledRow } from './readPhotos'
import { readMarkersById } from './restoreMarkers'
import type { RestoreProgressEvent } from './types'

export type Report = (event: RestoreProgressEvent) => void

/** Few of them, so that the memory holds no more than that. */
const PHOTO_PAGES = { mostRows: 50, mostSize: 8 * 1024 * 1024 }
/**
 * Rows of these pages come without a size, so their number alone ends a page.
 */
const HISTORY_PAGES = { mostRows: 1_000 }
const RECORD_PAGES = { mostRows: 200 }

/** The jobs of the file with photos, and what became of these. */
type LaidPhotos = {
  /** How many the file names and doesn't hold whole. */
  missing: number
  /** How many no device could show. */
  oversized: number
  /** The jobs that lack some of them. */
  lacking: Set<string>
  /** For jobs that were here before. */
  joining: Set<string>
  /**
   * Neither number holds photos for jobs stored before; those are counted when they join. Here
   * replaced means that the file also holds the job, inserted that it doesn't.
   */
  inserted: number
  replaced: number
}

/** A job without all of its photos. */
type PartialJob = { id: string; number: string }

/**
 * Undefined stands both for a row without bytes in the file and for bytes that can't be read, so
 * one damaged photo doesn't end the restore.
 */
const readBytes = <Row>({ read }: FiledRow<Row>) =>
  read?.().catch((failure) => {
    console.warn('[restore] a file of the backup is damaged', failure)
    return undefined
  })

type Known = { stored: ReadonlySet<string>; filed: ReadonlySet<string>; files: FileLookup }

/**
 * A lost file is mended just when its job was here at the start; otherwise the known row is left
 * as it is.
 */
const isToMend = ({ isLost, estimateId = '' }: OwnFile, stored: ReadonlySet<string>) =>
  isLost && stored.has(estimateId)

/** Its own id is taken until it joins the job. */
const mend = ({ id }: OwnFile) => ({ id: generateUUID(), lostId: id })

async function layPhotos(
  content: BackupContent,
  { stored, filed, files }: Known,
  report: Report,
): Promise<LaidPhotos> {
  const laid: LaidPhotos = {
    missing: 0,
    oversized: 0,
    lacking: new Set(),
    joining: new Set(),
    inserted: 0,
    replaced: 0,
  }
  const { photos, tier } = content
  const findOwn = await createPhotoLookup(files)
  const isInFolder = createFolderPhotoLookup(content, files)
  const pages = createPages<'photos', LaidRow<PhotoRecord>>(layBeside, PHOTO_PAGES)
  for (const [index, filedPhoto] of photos.entries()) {
    if (index % 5 === 0) report({ stage: 'photos', processed: index, total: photos.length })
    const { row } = filedPhoto
    const own = await findOwn(row)
    if (own && !isToMend(own, stored)) continue
    // The job that holds the photo here counts, not the one the file names.
    const jobId = own?.estimateId ?? row.estimateId
    const bytes = await readBytes(filedPhoto)
    const isJoining = stored.has(jobId)
    if (!bytes?.length) {
      // For a new job the picture may still lie in the work folder; the row then goes in without
      // bytes, and the job doesn't count as lacking for it.
      if (!isJoining && (await isInFolder(row))) {
        await pages.add('photos', row)
        continue
      }
      // A file of this tier isn't expected to hold photos, so none is counted as missing, yet the
      // job still lacks them.
      if (tier !== 'ohne-fotos') laid.missing += 1
      laid.lacking.add(jobId)
      continue
    }
    if (hasTooManyPixels(bytes)) {
      laid.oversized += 1
      laid.lacking.add(jobId)
      continue
    }
    // The order of the spreads matters: mend puts a fresh id over the one of the file, and lostId
    // lets giveBack return the bytes to the old row.
    const photo: LaidRow<PhotoRecord> = {
      ...row,
      ...(own && mend(own)),
      estimateId: isJoining ? laidFor(jobId) : jobId,
      // By the bytes themselves: a photo that is here must not come twice.
      contentHash: isJoining ? shortSha256Hex(bytes) : (row.contentHash ?? shortSha256Hex(bytes)),
      compressedDataUrl: `data:image/${sniffImageType(bytes) ?? 'jpeg'};base64,${bytesToBase64(bytes)}`,
    }
    if (isJoining) laid.joining.add(jobId)
    else if (filed.has(jobId)) laid.replaced += 1
    else laid.inserted += 1
    // The page counts raw bytes: 8 MiB of them become about 10.7 MiB of base64.
    await pages.add('photos', photo, bytes.length)
  }
  // Writes the last rows and throws a write failure that no later page has told.
  await pages.close()
  return laid
}

/** In the work folder it lies where it lay; without that and without bytes nobody can open it. */
async function layDocuments({ documents, tier }: BackupContent, { stored, files }: Known) {
  const joining = new Set<string>()
  let missing = 0
  const findOwn = createDocumentLookup(files)
  const pages = createPages<'documents', LaidRow<DocumentRecord>>(layBeside, PHOTO_PAGES)
  for (const document of documents) {
    const own = await findOwn(document.row)
    if (own && !isToMend(own, stored)) continue
    const row = { ...document.row, ...(own && mend(own)) }
    const isJoining = stored.has(row.estimateId)
    const bytes = await readBytes(document)
    // A new job keeps a document without bytes if it has a relativePath; a stored job gets nothing
    // from such a row.
    if (!bytes && (isJoining || !row.relativePath)) {
      // Backups without photos leave it to the work folder.
      if (document.read || tier === 'vollstaendig' || tier === 'archiv') missing += 1
      continue
    }
    // With bytes the row loses its relativePath and carries the blob; without them it keeps the
    // path.
    const { relativePath: _, ...rest } = row
    const blob = bytes && new Blob([bytes], { type: row.mimeType || 'application/pdf' })
    if (isJoining) joining.add(row.estimateId)
    const estimateId = isJoining ? laidFor(row.estimateId) : row.estimateId
    await pages.add(
      'documents',
      blob ? { ...rest, estimateId, blob } : { ...row, estimateId },
      bytes?.length,
    )
  }
  await pages.close()
  return { joining, missing }
}

/** Rows of another log: no event of this device follows on them. */
async function layHistory({ history, historyCount: total }: BackupContent, report: Report) {
  const _importedAt = new Date().toISOString()
  let events = 0
  const pages = createPages<BesideTable, { id: string }>(async (table, rows) => {
    const added = await layBeside(table, rows)
    // Rows of the other history tables don't count: restore hands this number to logReseal.
    if (table === 'activity_logs') events += added
  }, HISTORY_PAGES)
  let processed = 0
  for await (const { table, row } of history()) {
    const marked = { ...row, metadata: { ...row.metadata, _importedAt } }
    if (processed % 50 === 0) report({ stage: 'audit', processed, total })
    processed += 1
    await pages.add(table, table === 'activity_logs' ? marked : row)
  }
  await pages.close()
  return events
}

/** Also of those that the file holds twice: the first one counts. */
function createRecordLookup() {
  const known = new Map<StampedTable, Set<string>>()
  return async (name: StampedTable, id: string) => {
    const table = db.table<object, string>(name)
    // The keys are read once per table and then kept up in memory, so an id that comes twice is
    // new the first time and known the second.
    const ids = known.get(name) ?? new Set(await table.toCollection().primaryKeys())
    known.set(name, ids)
    if (ids.has(id)) return true
    ids.add(id)
    return false
  }
}

/** As they were written: what was saved since on other devices is newer. */
async function layAllRecords(
  content: BackupContent,
  photos: LaidPhotos,
  { filed: { size: total } }: Known,
  report: Report,
) {
  let processed = 0
  const markersOf = await readMarkersById()
  const restoredAt = new Date().toISOString()
  const writer = newReviver()
  const partial: PartialJob[] = []
  const pages = createPages<StampedTable, StampedRecord>(layRecords, RECORD_PAGES)
  const mails = createPages<'email_logs', { id: string }>(layBeside, HISTORY_PAGES)
  const isHere = createRecordLookup()
  for await (const { table, row } of content.records()) {
    if (!row || (await isHere(table, row.id))) continue
    const isJob = table === 'estimates'
    // Reports at the 1st, 11th and 21st job laid, and so on; jobs already here are passed over
    // above, so processed can end below total.
    if (isJob && ++processed % 10 === 1) report({ stage: 'estimates', processed, total })
    const { emailSentAt, reportNumber } = row as EstimateRecord
    // For files from before the mail log, an entry is made from the emailSentAt of the job or
    // invoice.
    if (emailSentAt && content.isBeforeMailLog && (isJob || table === 'invoices')) {
      const number = isJob ? reportNumber : (row as InvoiceRecord).invoiceNumber
      await mails.add('email_logs', sentMail(isJob ? 'estimate' : 'invoice', row, number))
    }
    // With the standard tier each job is partial, whatever became of its photos.
    const isPartial = isJob && (content.tier === 'standard' || photos.lacking.has(row.id))
    if (isPartial) partial.push({ id: row.id, number: reportNumber ?? '' })
    const restored = isJob
      ? { ...row, restoredAt, restoreState: isPartial ? 'partial' : 'complete' }
      : row
    await pages.add(table, reviveCopy(table, restored, markersOf(row.id), writer))
  }
  await pages.close()
  await mails.close()
  return partial
}

export type Laid = {
  photos: LaidPhotos
  documentsMissing: number
  /** Jobs that were here before, and get photos or documents. */
  joining: string[]
  events: number
  partial: PartialJob[]
}

/** Brings everything into the database, where no list shows it yet. */
export async function layAside(
  content: BackupContent,
  filed: ReadonlySet<string>,
  report: Report,
): Promise<Laid> {
  // Read before anything is laid, so through the steps below it means the jobs from before they
  // began.
  const stored = new Set(await db.estimates.toCollection().primaryKeys())
  const known = { stored, filed, files: await createFileLookup() }
  const photos = await layPhotos(content, known, report)
  report({ stage: 'documents', processed: 0, total: 0 })
  const documents = await layDocuments(content, known)
  const events = await layHistory(content, report)
  const partial = await layAllRecords(content, photos, known, report)
  const joining = [...photos.joining, ...documents.joining]
  return { photos, documentsMissing: documents.missing, joining, events, partial }
}
