import { isDesktopHost } from '../../host/detect'
import { INVOICE_BACKUP_SUFFIX } from '../../host/jobFolders/documentFolders'
import { wantedJobFolder } from '../../host/jobFolders/jobFolderOf'
import { jobRecordPath, RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { parentOf } from '../../host/workFolder/vaultPaths'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { listDeletedFiles } from '../../storage/repository/deletedFiles'
import { keepFolderPath } from '../../storage/repository/updateJobFolder'
import { askOwners } from './askOwners'
import { isToBeReplaced } from './brokenFiles'
import { findMovedFolder, hasDeletedFolder, takeBackDeletedFolder } from './jobFolderSearch'
import { readRecordFile } from './readRecordFile'
import { type RecordRows, type RecordTable, recordPathOf } from './recordKinds'
import { takeOverOtherInvoice } from './takeOverOtherInvoice'

/** Where the file of a record lies, or is to be written. */
export type RecordPlace<Row> = {
  path: string
  /** The record as it stands there; nothing where the file is new, or holds what nobody needs. */
  copy?: { record: Row; text: string }
  /** Under which the file may be written; undefined where there must be none yet. */
  etag?: string | null
}

/** More devices than this never gave out one number. */
export const MOST_COPIES = 9

/** "RE-7 - Backup.json", "RE-7 (2) - Backup.json" …; of other records the folder is numbered. */
export function numberedPath(path: string, number: number) {
  if (number === 1) return path
  const end = path.endsWith(INVOICE_BACKUP_SUFFIX) ? INVOICE_BACKUP_SUFFIX : `/${RECORD_FILE_NAME}`
  return `${path.slice(0, -end.length)} (${number})${end}`
}

/** Its number was free again before its file was removed. */
export const isGone = async (table: RecordTable, id: string) =>
  !(await db.table(table).get(id)) && (await listDeletedFiles(table, id)).length > 0

/** "other": another record lies there. "unknown": nobody can tell, so nothing may be written. */
export async function lookAt<Table extends RecordTable>(
  table: Table,
  id: string,
  path: string,
): Promise<RecordPlace<RecordRows[Table]> | 'other' | 'unknown'> {
  const file = await readRecordFile<RecordRows[Table]>(path)
  if (file.kind === 'absent') return { path }
  if (file.kind === 'error') return 'unknown'
  const { text, etag } = file
  if (file.kind === 'broken') {
    if (!(await isToBeReplaced(path, text))) return 'unknown'
    // It may have been that of another record under the same number.
    await askOwners(table, path)
    return { path, etag }
  }
  const { record } = file
  if (record.id === id) return { path, copy: { record, text }, etag }
  // In the folder of a job lie its photos too.
  if (table !== 'estimates' && (await isGone(table, record.id))) return { path, etag }
  if (table === 'invoices') await takeOverOtherInvoice(record as InvoiceRecord)
  return 'other'
}

/** Nothing when it can't be found out now. */
async function findNumberedPlace<Table extends RecordTable>(
  table: Table,
  id: string,
  first: string,
) {
  let free: RecordPlace<RecordRows[Table]> | undefined
  for (let number = 1; number <= MOST_COPIES; number += 1) {
    const place = await lookAt(table, id, numberedPath(first, number))
    if (place === 'unknown') return undefined
    if (place === 'other') continue
    if (place.copy) return place
    free ??= place
    // The record may be the second one, and the first is gone since.
    if (number > 1) break
  }
  return free
}

/**
 * Nobody has to look first: the desktop itself does before it creates a file, and the next try sees what
 * lies there. Not every server does.
 */
const isSurelyCreated = async ({ id, lastFolderPath }: RecordRows['estimates']) =>
  isDesktopHost() && !lastFolderPath && (await hasDeletedFolder(id)) === false

async function findJobPlace(job: RecordRows['estimates']) {
  const path = recordPathOf('estimates', job)
  const folder = parentOf(path)
  if (await isSurelyCreated(job)) {
    await keepFolderPath(job.id, folder)
    return { path }
  }
  const place = await lookAt('estimates', job.id, path)
  if (place === 'unknown') return undefined
  if (place === 'other') {
    return findNumberedPlace('estimates', job.id, jobRecordPath(wantedJobFolder(job)))
  }
  if (place.copy) return place
  // Before anything lies there, so that neither a crash nor a lost answer leaves it behind.
  await keepFolderPath(job.id, folder)
  const moved = (await findMovedFolder(job)) ?? (await takeBackDeletedFolder(job.id, folder))
  if (!moved) return place
  const found = await lookAt('estimates', job.id, `${moved}/${RECORD_FILE_NAME}`)
  return typeof found === 'string' ? undefined : found
}

/** Readers go by the id: two devices can have given out one number. Nothing when nobody can tell now. */
export async function findRecordPlace<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
): Promise<RecordPlace<RecordRows[Table]> | undefined> {
  if (table === 'estimates') {
    return findJobPlace(row as RecordRows['estimates']) as Promise<
      RecordPlace<RecordRows[Table]> | undefined
    >
  }
  return findNumberedPlace(table, row.id, recordPathOf(table, row))
}
