import { writeVaultRelativeWithEtag } from '../../host/workFolder/vaultFiles'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { numberOfRecord } from '../../records/recordFacts'
import { db } from '../../storage/database'
import { readAttachments } from '../../storage/repository/jobAttachments'
import { type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import {
  keepFolderPath,
  noteLeftFolder,
  readLastFolderPath,
} from '../../storage/repository/updateJobFolder'
import { isSameList, takeOverWrittenFiles } from '../../storage/repository/writtenFiles'
import { followTakenCopies } from '../scan/followTakenCopies'
import { noteMetCopy } from '../scan/metCopies'
import { readMarkers } from '../upkeep/readMarkers'
import { noteFoundRecord, noteWrittenRecord } from './changesFile'
import { contentHash64, findKnownHash, rememberContent } from './contentHashes'
import { inNumberQueue } from './inNumberQueue'
import { finishLeaving, isLeaving, leaveFolder } from './leaveFolder'
import { writeRecordContent } from './recordContent'
import { type RecordTable, recordPathOf } from './recordKinds'
import { findRecordPlace } from './recordPlace'

/** "skipped": the folder holds all of the record. */
export type MirrorOutcome = 'written' | 'skipped' | 'failed'

const MOST_TRIES = 5

const readRow = (table: RecordTable, id: string) => db.table<RecordCopy, string>(table).get(id)

/** With what its file holds beside the row. */
const readCopy = async (table: RecordTable, id: string) =>
  table === 'estimates'
    ? db.transaction('r', db.estimates, db.photos, db.documents, async () => {
        const row = await readRow(table, id)
        return row && { ...row, ...(await readAttachments(id)) }
      })
    : readRow(table, id)

/** For most files that is unknown, and then nobody has to write their text to compare it. */
async function isJustWritten(table: RecordTable, row: RecordCopy) {
  const hash = findKnownHash(recordPathOf(table, row))
  const copy = hash && (await readCopy(table, row.id))
  return copy && contentHash64(writeRecordContent(copy)) === hash
}

type FiledCopy = RecordCopy & { lastFolderPath?: string }

/** The folder is stored before anything lies in it, so that a crash never leaves one behind. */
async function settleFolder(
  record: FiledCopy,
  before: FiledCopy,
  lastFolderPath: string,
): Promise<FiledCopy> {
  const isMoved = before.lastFolderPath && before.lastFolderPath !== lastFolderPath
  await finishLeaving(record.id, lastFolderPath)
  if (record.lastFolderPath === lastFolderPath && !isMoved) return record
  await keepFolderPath(record.id, lastFolderPath)
  await leaveFolder(before, lastFolderPath)
  return { ...record, lastFolderPath, ...(await readAttachments(record.id)) }
}

async function tryToWrite<Table extends RecordTable>(
  table: Table,
  id: string,
): Promise<MirrorOutcome | 'conflict'> {
  const row = await readRow(table, id)
  // A record without number has no place yet.
  if (!row || !numberOfRecord(table, row)) return 'skipped'
  if ((await isJustWritten(table, row)) && !(await isLeaving(id))) return 'skipped'
  const place = await findRecordPlace(table, row)
  if (!place) return 'failed'
  const { path, copy, etag } = place
  // What another device wrote meanwhile is stored here before anything replaces it there.
  const taken = copy && (await takeOverCopy(table, id, copy.record, [], { isWriting: true }))
  const stored = taken ? taken.record : await readCopy(table, id)
  if (!stored) return 'skipped'
  const file: FiledCopy | undefined = copy?.record
  if (taken?.outcome === 'taken') {
    noteMetCopy({ table, taken, file })
    await followTakenCopies([{ table, taken, file }], await readMarkers([]))
  }
  // What lies there in print is known to the device that printed last.
  const newest = file ? await takeOverWrittenFiles(table, stored, file) : stored
  const record = table === 'estimates' ? await settleFolder(newest, row, parentOf(path)) : newest
  const text = writeRecordContent(record)
  // Whoever reads only what was announced looks for a job in the folder that it lay in then.
  const isMoved = table === 'estimates' && file?.lastFolderPath !== parentOf(path)
  const isPrinted = isSameList(file?.writtenFiles, record.writtenFiles)
  if (taken && !taken.isFileBehind && isPrinted && !isMoved) {
    rememberContent(path, text)
    noteFoundRecord({ path, id, version: record.version ?? 0 })
    return 'skipped'
  }
  const condition = etag === undefined ? { createOnly: true } : { ifMatch: etag }
  const written = await writeVaultRelativeWithEtag(path, text, condition)
  if (!written.ok) return written.conflict ? 'conflict' : 'failed'
  if (table === 'estimates') {
    const now = await readLastFolderPath(id)
    if (now && now !== parentOf(path)) await noteLeftFolder(id, parentOf(path))
  }
  rememberContent(path, text)
  noteWrittenRecord({ path, id, version: record.version ?? 0 })
  return 'written'
}

async function writeNewest(table: RecordTable, id: string): Promise<MirrorOutcome> {
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    const outcome = await tryToWrite(table, id)
    if (outcome !== 'conflict') return outcome
  }
  return 'failed'
}

/** Brings the newest state of a record into its file. */
export async function writeRecord(table: RecordTable, id: string) {
  const row = await readRow(table, id)
  return row
    ? inNumberQueue<RecordTable, MirrorOutcome>(table, row, () => writeNewest(table, id), 'failed')
    : 'skipped'
}
