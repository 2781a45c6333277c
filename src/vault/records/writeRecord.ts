import { db } from '../../data/database'
import type { WrittenFiles } from '../../data/records/stamp'
import { readAttachments } from '../../data/repository/jobAttachments'
import { type RecordCopy, takeOverCopy } from '../../data/repository/takeOverCopy'
import { followMovedFolder } from '../../data/repository/updateJobFolder'
import { takeOverWrittenFiles } from '../../data/repository/writtenFiles'
import { writeVaultRelativeWithEtag } from '../../host/workFolder/vaultFiles'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { followTakenCopies } from '../scan/followTakenCopies'
import { readMarkers } from '../upkeep/readMarkers'
import { noteFoundRecord, noteWrittenRecord } from './changesFile'
import { isKnownContent, rememberContent } from './contentHashes'
import { inNumberQueue } from './inNumberQueue'
import { writeRecordContent } from './recordContent'
import { numberOfRecord, type RecordTable, recordPathOf } from './recordKinds'
import { findRecordPlace } from './recordPlace'

/** "skipped": the folder holds all of the record. */
export type MirrorOutcome = 'written' | 'skipped' | 'failed'

const MOST_TRIES = 5

async function readCopy(table: RecordTable, id: string): Promise<RecordCopy | undefined> {
  const row: RecordCopy | undefined = await db.table(table).get(id)
  return row && table === 'estimates' ? { ...row, ...(await readAttachments(id)) } : row
}

type FiledCopy = RecordCopy & { lastFolderPath?: string }

/** The folder is stored before anything lies in it, so that a crash never leaves one behind. */
async function settleFolder(record: FiledCopy, path: string): Promise<FiledCopy> {
  const lastFolderPath = parentOf(path)
  if (record.lastFolderPath === lastFolderPath) return record
  await followMovedFolder(record.id, lastFolderPath)
  return { ...record, lastFolderPath, ...(await readAttachments(record.id)) }
}

/** What lies there in print is known to the device that printed last. */
async function settlePrinted(table: RecordTable, record: RecordCopy, told?: WrittenFiles) {
  if (!told || told.change <= (record.writtenFiles?.change ?? 0)) return record
  await takeOverWrittenFiles(table, record.id, told)
  return { ...record, writtenFiles: told }
}

async function tryToWrite<Table extends RecordTable>(
  table: Table,
  id: string,
): Promise<MirrorOutcome | 'conflict'> {
  const row = await readCopy(table, id)
  // A record without number has no place yet.
  if (!row || !numberOfRecord(table, row)) return 'skipped'
  if (isKnownContent(recordPathOf(table, row), writeRecordContent(row))) return 'skipped'
  const place = await findRecordPlace(table, row)
  if (!place) return 'failed'
  const { path, copy, etag } = place
  // What another device wrote meanwhile is stored here before anything replaces it there.
  const taken = await takeOverCopy(table, id, copy?.record, [], { isWriting: true })
  if (!taken.record) return 'skipped'
  if (taken.outcome === 'taken') {
    await followTakenCopies([{ table, taken, file: copy?.record }], await readMarkers([]))
  }
  const file: FiledCopy | undefined = copy?.record
  const told = file?.writtenFiles
  const newest = await settlePrinted(table, taken.record, told)
  const record = table === 'estimates' ? await settleFolder(newest, path) : newest
  const text = writeRecordContent(record)
  // Whoever reads only what was announced looks for a job in the folder that it lay in then.
  const isMoved = table === 'estimates' && file?.lastFolderPath !== parentOf(path)
  const isPrinted = told?.change === record.writtenFiles?.change
  if (copy && !taken.isFileBehind && isPrinted && !isMoved) {
    rememberContent(path, text)
    noteFoundRecord({ path, id, version: record.version ?? 0 })
    return 'skipped'
  }
  const condition = etag === undefined ? { createOnly: true } : { ifMatch: etag }
  const written = await writeVaultRelativeWithEtag(path, text, condition)
  if (!written.ok) return written.conflict ? 'conflict' : 'failed'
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
  const row = await db.table(table).get(id)
  return row
    ? inNumberQueue<RecordTable, MirrorOutcome>(table, row, () => writeNewest(table, id), 'failed')
    : 'skipped'
}
