import { isRecord, trimmedText } from '../../engine/values'
import {
  type AttachmentDir,
  countFilesInSiblingFolder,
  DOCUMENTS_DIR,
  isJpegFileName,
  PHOTOS_DIR,
} from '../../host/jobFolders/attachmentFiles'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { isDeleted } from '../../records/merging/isDeleted'
import { hasStamps } from '../../records/merging/stamps'
import { RECORD_FACTS } from '../../records/recordFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { Tombstone } from '../../records/types/tombstone'
import { db } from '../../storage/database'
import { lacksAttached } from '../../storage/repository/completeRestored'
import { isSameSave, type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import { takeOverWrittenFiles } from '../../storage/repository/writtenFiles'
import { invalidateContentHashes } from '../records/contentHashes'
import { readRecordFile } from '../records/readRecordFile'
import type { RecordTable } from '../records/recordKinds'
import { readLateMarkers } from '../upkeep/readMarkers'
import type { FollowedCopy } from './followTakenCopies'

/** What became of one record file. */
export type TakenFile =
  | {
      kind: 'read'
      copy: RecordCopy
      /** The row on this device, as it was and as it is now. */
      before: RecordCopy | undefined
      stands: RecordCopy | undefined
      followed?: FollowedCopy
    }
  /** No record that anybody could use. */
  | { kind: 'refused'; id: string; reason: string }
  /** Nobody can tell what is in it, or nothing lies there any more. */
  | { kind: 'broken' | 'error' | 'absent' }

/** Whether an invoice says who owes how much; nobody can do anything with another one. */
export function isInvoiceRecordStructurallyComplete(record: unknown) {
  if (!isRecord(record)) return false
  const { totals, totalCHF, customerSnapshot, lines } = record as InvoiceRecord & {
    totalCHF?: unknown
  }
  const hasTotal = (totals?.gross ?? totalCHF ?? null) !== null
  const { company, surname } = customerSnapshot ?? {}
  return hasTotal && (Boolean(company || surname) || Array.isArray(lines))
}

function findRefusal(table: RecordTable, record: RecordCopy) {
  const fields: { [name: string]: unknown } = record
  const { numberField } = RECORD_FACTS[table]
  if (!trimmedText(fields[numberField])) return `no ${numberField}`
  return table === 'invoices' && !isInvoiceRecordStructurallyComplete(record)
    ? 'invoice not structurally complete (total/lines) — refusing'
    : undefined
}

/** Lists show only what has a time. */
function withTimes(record: RecordCopy, mtimeMs: number | undefined): RecordCopy {
  const updatedAt = record.updatedAt || new Date(mtimeMs || Date.now()).toISOString()
  return { ...record, updatedAt, createdAt: record.createdAt || updatedAt }
}

/** What earlier releases didn't say: how many photos and documents there are beside the file. */
async function countAttachments(path: string, job: RecordCopy): Promise<RecordCopy> {
  if (hasStamps(job)) return job
  const count = async (name: AttachmentDir, isCounted?: (file: string) => boolean) =>
    countFilesInSiblingFolder(
      await listVaultDirectory(`${parentOf(path)}/${name}`),
      path,
      name,
      isCounted,
    )
  return {
    ...job,
    photoCount: job.photoCount ?? (await count(PHOTOS_DIR, isJpegFileName)),
    documentCount: await count(DOCUMENTS_DIR),
  }
}

/** Reads a record file, and brings what is new in it together with the row on this device. */
export async function takeOverFile(
  table: RecordTable,
  path: string,
  mtimeMs: number | undefined,
  markersOf: (id: string) => readonly Tombstone[],
): Promise<TakenFile> {
  const file = await readRecordFile<RecordCopy>(path)
  if (file.kind !== 'ok') return file
  const { id } = file.record
  const reason = findRefusal(table, file.record)
  if (reason) return { kind: 'refused', id, reason }
  const copy = withTimes(file.record, mtimeMs)
  const own = await db.table<RecordCopy, string>(table).get(id)
  const markers = [...markersOf(id), ...(own ? [] : await readLateMarkers(id))]
  // What was deleted is let go by `deleteByMarkers`, which tells the history too.
  const isGone = own && isDeleted(own, markers) && isDeleted(copy, markers)
  const isKnown = own && isSameSave(own, copy) && !(await lacksAttached(own, copy))
  if (own && isKnown) await takeOverWrittenFiles(table, own, copy)
  if (own && (isKnown || isGone)) {
    return { kind: 'read', copy, before: own, stands: isGone ? undefined : own }
  }
  const told = own && table === 'estimates' ? await countAttachments(path, copy) : copy
  // Somebody else wrote it: this device has to look at it before it writes there again.
  invalidateContentHashes(path)
  const taken = await takeOverCopy(table, id, told, markers)
  const followed = { table, taken, file: told }
  return { kind: 'read', copy, before: own, stands: taken.record, followed }
}
