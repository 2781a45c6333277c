/*
 * Brings rows of an archive file back into the database table that its name tells. The file is
 * read and checked before a single write transaction adds those rows whose id is not stored yet.
 * Events of the activity log are first compared with their stored neighbors, and marked as
 * imported when the hashes do not join. Only after the transaction is the restoring itself logged,
 * provided that at least one row came back.
 */
import { isRecord } from '../../engine/values'
import type { AuditArchiveTable } from '../../host/workFolder/workFolderMirror'
import { auditLog } from '../../locales/de/auditLog'
import type { AuditEvent } from '../../records/types/audit'
import { ascending } from '../../utils/ascending'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { db } from '../database'
import { currentTexts } from '../stores/currentTexts'
import { ARCHIVED_TABLES, isTooLarge, listArchiveFiles, readArchiveFile } from './archiveFiles'
import { isChainBroken, isInChain, lineHashOf } from './auditChain'
import { noteRestored } from './chainHead'
import { logArchiveEvent } from './logArchiveEvent'

type Row = { id: string; timestamp: string }

const isRow = (value: unknown): value is Row =>
  isRecord(value) && typeof value.id === 'string' && typeof value.timestamp === 'string'

/**
 * The table stands after a double hyphen, and a further part may follow: both
 * "x--activity_logs.jsonl" and "x--activity_logs--2.jsonl" give activity_logs.
 */
const FILE_NAME = new RegExp(`--(${ARCHIVED_TABLES.join('|')})(--.*)?\\.jsonl$`)

function tableOfFile(relPath: string) {
  const name = FILE_NAME.exec(relPath)?.[1]
  // Looking the name up again gives the narrow table type, and undefined for a file that belongs
  // to no table.
  return ARCHIVED_TABLES.find((table) => table === name)
}

/** Throws what to tell the user. */
async function readReadableFile(relPath: string) {
  const texts = currentTexts()
  // When the listing fails, the size stays unknown and the reading is tried all the same.
  const files = await listArchiveFiles().catch(() => [])
  const file = files.find((listed) => listed.relPath === relPath)
  if (file && isTooLarge(file, 'restore skipped')) {
    throw new Error(texts.auditRetentionRestoreTooLarge)
  }
  const rows = await readArchiveFile(relPath)
  // None is ever written without a line.
  if (rows.length === 0) throw new Error(texts.auditRetentionRestoreUnreadable)
  return rows
}

/**
 * The id decides between equal timestamps, so the order does not depend on how the rows came in.
 */
const byTime = (a: Row, b: Row) => ascending(a.timestamp, b.timestamp) || ascending(a.id, b.id)

/** The stored events between and beside the restored ones. */
async function listNeighbors(oldest: Row, newest: Row) {
  const stored = db.activity_logs.where('timestamp')
  // Reversed, so that the first hit is the nearest older event of the chain. Both outer searches
  // leave out the boundary times, which the search between includes, so no stored event is listed
  // twice.
  const older = await stored.below(oldest.timestamp).reverse().filter(isInChain).first()
  const between = await stored.between(oldest.timestamp, newest.timestamp, true, true).toArray()
  const newer = await stored.above(newest.timestamp).filter(isInChain).first()
  return [older, ...between, newer].filter((event) => event !== undefined)
}

/** Events of another device, or beside a gap, would look like breaks of this device's chain. */
async function fitIntoChain(restored: readonly AuditEvent[]) {
  const events = [...restored].sort(byTime)
  const [oldest, newest] = [events[0], events.at(-1)]
  if (!oldest || !newest) return true
  // Stored and restored events are laid out in one order of time, with those outside the chain
  // removed, so that neighbors in the list are neighbors in the chain.
  const all = [...(await listNeighbors(oldest, newest)), ...events].filter(isInChain).sort(byTime)
  const added = new Set(restored)
  return all.every((event, index) => {
    const older = all[index - 1]
    // A seam is where a stored event meets a restored one. With stored S1 and S4 and restored R2
    // and R3, the pairs S1-R2 and R3-S4 are compared, while R2-R3 is passed over.
    const isSeam = older && added.has(older) !== added.has(event)
    if (!isSeam) return true
    const { prevLineHash } = event
    // The first line of a device names none.
    if (prevLineHash !== undefined) return prevLineHash === lineHashOf(older)
    return !isChainBroken(event, older)
  })
}

async function markUnlessFitting(events: AuditEvent[]): Promise<AuditEvent[]> {
  // One seam that does not join marks the whole batch, since single events could not be told apart
  // as fitting.
  if (await fitIntoChain(events)) return events
  const _importedAt = new Date().toISOString()
  return events.map((event) => ({ ...event, metadata: { ...event.metadata, _importedAt } }))
}

async function addRow(table: AuditArchiveTable, row: Row) {
  try {
    await db.table(table).add(row)
    // The failure is caught here because one that escaped would abort the whole transaction and
    // take the rows already added with it.
    return true
  } catch (failure) {
    console.warn(`[auditService restoreFromArchive ${table}/${row.id}] failed:`, failure)
    return false
  }
}

/** Gives the number of added rows. */
const addMissingRows = (table: AuditArchiveTable, rows: readonly unknown[]) =>
  db.transaction('rw', db.table(table), db.appStorage, async () => {
    const known = new Set<unknown>(await db.table(table).toCollection().primaryKeys())
    // Set.add returns the set, which is truthy, so the filter also records the id. A second row
    // with the same id in the file is thereby dropped like one that is already stored.
    const missing = rows.filter(isRow).filter(({ id }) => !known.has(id) && known.add(id))
    const isChained = table === 'activity_logs'
    const added: Row[] = []
    for (const row of isChained ? await markUnlessFitting(missing as AuditEvent[]) : missing) {
      if (await addRow(table, row)) added.push(row)
    }
    // This gets the rows that were really added, marks included, and runs inside the transaction,
    // so that it stands or falls with them.
    if (isChained) await noteRestored(added as AuditEvent[])
    return added.length
  })

/** Brings the rows of one archive file back; the file stays. Throws why it can't be read. */
export async function restoreFromArchive(relPath: string) {
  const table = tableOfFile(relPath)
  const rows = table ? await readReadableFile(relPath) : []
  if (!table || rows.length === 0) return { restored: 0, skipped: 0 }
  const restored = await addMissingRows(table, rows).catch((failure) => {
    console.warn(`[auditService restoreFromArchive ${table}] failed:`, failure)
    // A full disk took none of them.
    throw new Error(currentTexts().errorSaving)
  })
  // Skipped covers rows already stored, malformed ones and those that failed to be added: 10 lines
  // with 7 known ids give 3 restored and 7 skipped.
  const result = { restored, skipped: rows.length - restored }
  if (restored > 0) {
    const summary = fillPlaceholders(auditLog.logArchiveRestored, { n: restored, table })
    await logArchiveEvent('audit.archive_restored', summary, { table, relPath, ...result })
  }
  return result
}
