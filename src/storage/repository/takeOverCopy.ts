import type { Table } from 'dexie'
import { findChangedParts } from '../../records/merging/fieldRules'
import type { MergeConflict, StampedRow } from '../../records/merging/mergeCopies'
import { RECORD_PARTS, type StampedTable } from '../../records/merging/recordParts'
import { settleCopies } from '../../records/merging/settleCopies'
import { hasStamps } from '../../records/merging/stamps'
import { RECORD_FACTS } from '../../records/recordFacts'
import { recordVersionOf } from '../../records/recordVersions'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import type { WrittenFiles } from '../../records/types/stamp'
import type { Tombstone } from '../../records/types/tombstone'
import { canonicalJson } from '../../utils/json'
import { pickFields } from '../../utils/pickFields'
import { db } from '../database'
import { readAttachedRows } from './attachedRows'
import { noteAwaitedInvoices } from './awaitedInvoices'
import { completeRestored } from './completeRestored'
import { noteDeletedFiles } from './deletedFiles'
import { noteReturned } from './leftFiles'
import { noteQuestions } from './openQuestions'
import { noteUnfollowed } from './unfollowedCopies'
import { noteWaitingFile } from './waitingFiles'
import { isSameList, joinWrittenFiles } from './writtenFiles'

/** A record as its file holds it: a job brings its photos and documents along. */
export type RecordCopy = StampedRow & {
  photos?: PhotoRecord[]
  documents?: DocumentRecord[]
  photoCount?: number
  /** How many there are as files; never stored. */
  documentCount?: number
  writtenFiles?: WrittenFiles
}

export type TakenCopy = {
  /** What became of the row on this device. */
  outcome: 'unchanged' | 'taken' | 'deleted'
  before: RecordCopy | undefined
  /** What stands now; nothing where all copies were deleted. */
  record: RecordCopy | undefined
  conflicts: MergeConflict[]
  /** The file lacks something of the record, or is there although the record was deleted. */
  isFileBehind: boolean
}

const READ_FORMS: { [Name in StampedTable]?: (row: never) => object } = {
  estimates: normalizeEstimateOnRead,
  invoices: normalizeInvoiceOnRead,
}

const asRead = (table: StampedTable, copy: RecordCopy): RecordCopy => ({
  ...copy,
  ...(READ_FORMS[table]?.(copy as never) as RecordCopy | undefined),
})

async function readOwn(table: StampedTable, id: string): Promise<RecordCopy | undefined> {
  const row: RecordCopy | undefined = await db.table(table).get(id)
  if (!row || table !== 'estimates') return row
  const photos = await readAttachedRows(db.photos, id)
  const documents = await readAttachedRows(db.documents, id)
  return { ...row, photos, documents, photoCount: photos.length }
}

type Attached = { id: string; relativePath?: string }

/** Where its bytes are is known to each device by itself. */
const keepBytes = <Row extends Attached>(
  own: readonly Row[] = [],
  rows: readonly Row[] = [],
  inFile: readonly Row[] = [],
) =>
  rows.map((row): Row => {
    const stored = own.find(({ id }) => id === row.id)
    // The file names them where they lie now, whoever has moved the folder.
    const path = inFile.find(({ id }) => id === row.id)?.relativePath ?? row.relativePath
    if (!stored) return row
    const { compressedDataUrl, blob } = stored as { compressedDataUrl?: string; blob?: Blob }
    return {
      ...stored,
      ...row,
      relativePath: path ?? stored.relativePath,
      ...(compressedDataUrl && { compressedDataUrl }),
      ...(blob && { blob }),
    }
  })

/** What only the device knew that made it: earlier releases left it out of what they wrote. */
const KEPT_BY_DEVICE = [
  'abnahmeProtokoll',
  'technicianPaid',
  'demontageTechnicianPaid',
  'technicianPaidWork',
  'demontageTechnicianPaidWork',
  'technicianShareOverride',
  'emailSentAt',
  'emailSentTo',
  'emailSendCount',
  'customerNotifiedAt',
  'customerNotifiedTo',
  'completionReportSentAt',
  'completionReportSentTo',
  'completionSentFinal',
  'completionChangeNote',
  'importPayloadHash',
  'subBookedAt',
  'externBilledAt',
  'externBilledReason',
  'transferredTo',
  'transferOrigin',
] as const satisfies (keyof EstimateRecord)[]

/** An empty list says nothing, one that is too short names only what had arrived. */
const addMissing = <Row extends { id: string }>(
  rows: readonly Row[] = [],
  count = 0,
  own: readonly Row[] = [],
) => {
  const isWhole = rows.length > 0 && rows.length >= count
  return isWhole
    ? [...rows]
    : [...rows, ...own.filter(({ id }) => rows.every((row) => row.id !== id))]
}

/**
 * Earlier releases wrote files without the photos and documents that were still on their way, and
 * without what they didn't know themselves.
 */
function completeOldCopy(own: RecordCopy | undefined, file: RecordCopy): RecordCopy {
  if (!own || hasStamps(file)) return file
  const told = file as EstimateRecord
  const kept = KEPT_BY_DEVICE.filter((name) => told[name] === undefined)
  return {
    ...file,
    ...pickFields(own as EstimateRecord, kept),
    photos: addMissing(file.photos, file.photoCount, own.photos),
    documents: addMissing(file.documents, file.documentCount, own.documents),
  }
}

async function storeAttached<Row extends Attached>(
  table: Table<Row, string>,
  jobId: string,
  before: readonly Row[] = [],
  rows: readonly Row[] = [],
) {
  const kept = new Set(rows.map(({ id }) => id))
  const known = new Set(before.map(({ id }) => id))
  await noteReturned(
    jobId,
    rows.filter(({ id }) => !known.has(id)),
  )
  await table.bulkDelete(before.flatMap(({ id }) => (kept.has(id) ? [] : id)))
  await table.bulkPut(rows.map((row) => ({ ...row, estimateId: jobId })))
}

/** As it came: the stamps of a merged record are already right. */
async function store(table: StampedTable, before: RecordCopy | undefined, record: RecordCopy) {
  await noteAwaitedInvoices(record)
  if (table !== 'estimates') {
    await db.table(table).put(record)
    return
  }
  const { photos, documents, photoCount, documentCount, ...row } = record
  await db.estimates.put(row)
  await storeAttached(db.photos, row.id, before?.photos, photos)
  await storeAttached(db.documents, row.id, before?.documents, documents)
}

async function remove(table: StampedTable, id: string) {
  await db.table(table).delete(id)
  if (table !== 'estimates') return
  await db.photos.where('estimateId').equals(id).delete()
  await db.documents.where('estimateId').equals(id).delete()
}

/** Whether both were written by one save; only others cost a transaction. */
export const isSameSave = (a: StampedRow, b: StampedRow) =>
  recordVersionOf(a) === recordVersionOf(b) &&
  a.updatedAt === b.updatedAt &&
  a.lastEditedByDeviceId === b.lastEditedByDeviceId &&
  canonicalJson(a.stamps) === canonicalJson(b.stamps)

/** By what somebody entered, and when: what follows from other records differs while files are on their way. */
function isSameRecord(table: StampedTable, a: RecordCopy, b: RecordCopy) {
  return isSameSave(a, b) && findChangedParts(RECORD_PARTS[table], a, b).size === 0
}

const withoutFiles = (copy: RecordCopy | undefined) =>
  copy && { ...copy, photos: undefined, documents: undefined }

async function noteForFollowing(
  table: StampedTable,
  id: string,
  taken: TakenCopy,
  file: RecordCopy | undefined,
): Promise<TakenCopy> {
  if (!RECORD_FACTS[table].isLinked) return taken
  const [before, record] = [withoutFiles(taken.before), withoutFiles(taken.record)]
  const copy = { table, taken: { ...taken, before, record }, file: withoutFiles(file) }
  await noteUnfollowed({ table, id, ...(before && { copy }) })
  return taken
}

/**
 * Brings together the row on this device and its copy in the work folder, all or nothing: what stands
 * is stored with the questions that it leaves open, and the folder follows where its copy lacks
 * something. Only the folder itself, which is about to write, says that nobody has to wait for it.
 */
export function takeOverCopy(
  table: StampedTable,
  id: string,
  file: RecordCopy | undefined,
  markers: readonly Tombstone[],
  { isWriting = false } = {},
): Promise<TakenCopy> {
  const { estimates, photos, documents, invoices, appStorage } = db
  const tables = [db.table(table), estimates, photos, documents, invoices, appStorage]
  return db.transaction('rw', tables, async () => {
    const before = await readOwn(table, id)
    const stored = before && asRead(table, before)
    const told = file && asRead(table, file)
    const own = stored && completeRestored(stored, told)
    const isJob = table === 'estimates'
    const other = told && isJob ? completeOldCopy(own, told) : told
    const settled = settleCopies(table, own, other, markers)
    if (!settled) {
      if (before) await remove(table, id)
      const isFileBehind = file !== undefined
      if (file && !isWriting) await noteDeletedFiles(table, file)
      const nothing = { before, record: undefined, conflicts: [], isFileBehind }
      if (!before) return { ...nothing, outcome: 'unchanged' }
      return noteForFollowing(table, id, { ...nothing, outcome: 'deleted' }, other)
    }
    const { conflicts } = settled
    const isOwn = settled.record === stored
    const attached = isJob && {
      photos: keepBytes(own?.photos, settled.record.photos, other?.photos),
      documents: keepBytes(own?.documents, settled.record.documents, other?.documents),
    }
    const writtenFiles = joinWrittenFiles(own?.writtenFiles, other?.writtenFiles)
    const kept = { ...attached, ...(writtenFiles && { writtenFiles }) }
    const record = { ...settled.record, ...kept }
    const isTaken = !isOwn && !(stored && isSameRecord(table, stored, record))
    // A copy that stands whole is stored as it came, so that all devices hold the same.
    const whole = settled.record === told ? file : undefined
    if (isTaken) await store(table, before, whole ? { ...whole, ...kept } : record)
    if (own && other && isTaken) {
      await noteQuestions({ table, own, other, merged: record }, conflicts)
    }
    const isFileBehind =
      !told ||
      !isSameRecord(table, told, record) ||
      (isTaken && !isSameList(told.writtenFiles, writtenFiles))
    if (isFileBehind && !isWriting) await noteWaitingFile(table, id)
    if (!isTaken) return { outcome: 'unchanged', before, record: before, conflicts, isFileBehind }
    const taken: TakenCopy = { outcome: 'taken', before, record, conflicts, isFileBehind }
    return noteForFollowing(table, id, taken, other)
  })
}
