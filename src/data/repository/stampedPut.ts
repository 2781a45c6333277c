import type { Table } from 'dexie'
import { db } from '../database'
import { getDeviceId } from '../deviceIdentity'
import type { RecordStamp } from '../records/stamp'
import { nextVersion } from '../recordVersions'

export type StampedRecord = RecordStamp & { id: string }

export function withTimes<Row extends StampedRecord>(record: Row, updatedAt?: string): Row {
  const now = new Date().toISOString()
  return { ...record, updatedAt: updatedAt || now, createdAt: record.createdAt || now }
}

/** Reads and puts in one transaction, so that two saves at once never get one version. */
export function putNextVersion<Row extends StampedRecord>(
  table: Table<Row, string>,
  record: Row,
  /** What the stored row knows better. */
  keep?: (stored: Row) => Partial<Row>,
) {
  return db.transaction('rw', table, async () => {
    // A copy that cannot be read must not keep the user from saving.
    const stored = await table.get(record.id).catch(() => undefined)
    const next: Row = {
      ...record,
      ...(stored && keep?.(stored)),
      version: nextVersion(record, stored),
      lastEditedByDeviceId: getDeviceId(),
    }
    await table.put(next)
    return next
  })
}

export const putStamped = <Row extends StampedRecord>(table: Table<Row, string>, record: Row) =>
  putNextVersion(table, withTimes(record))

/** The caller's own record then carries the stamp too. */
export async function putStampedInPlace<Row extends StampedRecord>(
  table: Table<Row, string>,
  record: Row,
) {
  const { createdAt, updatedAt, version, lastEditedByDeviceId } = await putStamped(table, record)
  return Object.assign(record, { createdAt, updatedAt, version, lastEditedByDeviceId })
}
