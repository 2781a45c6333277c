import type { Table } from 'dexie'
import { settlePayments } from '../../records/invoices/payments'
import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS, type StampedTable, withoutCopies } from '../../records/merging/recordParts'
import { nameWriter, stampSave } from '../../records/merging/stamps'
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import { nextVersion } from '../../records/recordVersions'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { RecordStamp } from '../../records/types/stamp'
import { db } from '../database'
import { getDeviceId } from '../deviceIdentity'
import { noteDeletedFiles } from './deletedFiles'
import { noteWaitingFile } from './waitingFiles'

export type StampedRecord = RecordStamp & { id: string }

export type SaveKind = {
  /** Nobody did this: what a person entered on another device wins over it. */
  isAutomatic?: boolean
  /** Parts that somebody changed in rows of their own: photos and documents. */
  changedBeside?: Iterable<string>
  /** As a deleted row was known here: it comes back as its successor, not as another copy. */
  revives?: StampedRecord | undefined
}

const newWriter = () => crypto.randomUUID().slice(0, 8)

/**
 * Names this window in the stamps of its saves. Never stored: with an old database or a copied disk it
 * would come back, and give the same stamps twice.
 */
const WRITER = newWriter()

/** Version and writer: none is given twice, even when a record was deleted and comes back. */
const lastSaves = new Map<string, readonly [number, string]>()

/** For another database in the same window. */
export const forgetVersions = () => lastSaves.clear()

/** A stored row as its readers get it: only a change of that is somebody's change. */
const READ_FORMS: { [table: string]: ((row: never) => unknown) | undefined } = {
  estimates: normalizeEstimateOnRead,
  invoices: normalizeInvoiceOnRead,
} satisfies { [Name in StampedTable]?: unknown }

/** What follows from the rest of a record. */
const WRITE_FORMS: { [table: string]: ((row: never) => unknown) | undefined } = {
  invoices: settlePayments,
} satisfies { [Name in StampedTable]?: unknown }

export function withTimes<Row extends StampedRecord>(record: Row, updatedAt?: string): Row {
  const now = new Date().toISOString()
  return { ...record, updatedAt: updatedAt || now, createdAt: record.createdAt || now }
}

function findChanges(table: string, stored: StampedRecord, next: StampedRecord) {
  const read = READ_FORMS[table]
  const parts = RECORD_PARTS[table as StampedTable]
  const settle = (row: unknown) => (table === 'estimates' ? withoutCopies(row as never) : row)
  const compare = (before: unknown) => findChangedParts(parts, settle(before), settle(next))
  const changed = compare(stored)
  // Reading a row anew takes longer than comparing it.
  return read && changed.size > 0 ? compare(read(stored as never)) : changed
}

const placeOf = (name: StampedTable, row: StampedRecord) =>
  `${row.createdAt?.slice(0, 4)} ${numberOfRecord(name, row)}`

/** Files lie under the year and number of their record; those of a job follow its folder. */
const isFiledAnew = (name: StampedTable, stored: StampedRecord, next: StampedRecord) =>
  RECORD_FACTS[name].hasOwnFile &&
  name !== 'estimates' &&
  numberOfRecord(name, stored) !== '' &&
  placeOf(name, stored) !== placeOf(name, next)

/** Reads and puts in one transaction, so that two saves at once never get one version. */
export function putNextVersion<Row extends StampedRecord>(
  table: Table<Row, string>,
  record: Row,
  {
    isAutomatic,
    changedBeside = [],
    revives,
    keep,
  }: SaveKind & {
    /** What the stored row knows better. */
    keep?: (stored: Row) => Partial<Row>
  } = {},
) {
  return db.transaction('rw', table, async () => {
    // A copy that cannot be read must not keep the user from saving.
    const stored = await table.get(record.id).catch(() => undefined)
    const key = `${table.name} ${record.id}`
    const before = stored ?? revives
    const last = lastSaves.get(key)
    const version = Math.max(nextVersion(record, before), (last?.[0] ?? 0) + 1)
    const writer = nameWriter(before, last, () => (last ? newWriter() : WRITER))
    lastSaves.set(key, [version, writer])
    const settled = (WRITE_FORMS[table.name]?.(record as never) ?? record) as Row
    const next: Row = {
      ...settled,
      ...(stored && keep?.(stored)),
      version,
      lastEditedByDeviceId: getDeviceId(),
    }
    const stampsBefore = before && { version: before.version, stamps: before.stamps }
    const changed = before ? findChanges(table.name, before, next) : []
    next.stamps = stampSave({
      stored: stampsBefore,
      changed: [...changed, ...changedBeside],
      version,
      writer,
      isAutomatic,
    })
    await table.put(next)
    const name = table.name as StampedTable
    if (stored && isFiledAnew(name, stored, next)) await noteDeletedFiles(name, stored)
    else await noteWaitingFile(name, next.id)
    return next
  })
}

export const putStamped = <Row extends StampedRecord>(
  table: Table<Row, string>,
  record: Row,
  kind?: SaveKind,
) => putNextVersion(table, withTimes(record), kind)

/** The caller's own record then carries the stamp too. */
export async function putStampedInPlace<Row extends StampedRecord>(
  table: Table<Row, string>,
  record: Row,
) {
  const stored = await putStamped(table, record)
  const { createdAt, updatedAt, version, lastEditedByDeviceId, stamps } = stored
  return Object.assign(record, { createdAt, updatedAt, version, lastEditedByDeviceId, stamps })
}
