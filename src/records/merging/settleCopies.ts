import { keepCancelled } from '../invoices/keepLasting'
import { addPayments } from '../invoices/payments'
import { compareRecordVersions, recordVersionOf } from '../recordVersions'
import type { InvoiceRecord } from '../types/invoice'
import type { Tombstone } from '../types/tombstone'
import { isDeleted } from './isDeleted'
import { type MergedCopy, mergeCopies, type StampedRow } from './mergeCopies'
import type { StampedTable } from './recordParts'
import { isRevived } from './revivers'
import { hasStamps, readStamps, stampJoined } from './stamps'

/**
 * Earlier releases go by the version alone: they would write a copy that was deleted, or that somebody
 * has seen and changed, over the one that stands, again and again.
 */
function raiseVersion<Row extends StampedRow>(row: Row, beaten: readonly { version?: number }[]) {
  const version = Math.max(...beaten.map(recordVersionOf)) + 1
  if (recordVersionOf(row) >= version) return row
  return { ...row, version, ...(hasStamps(row) && { stamps: { ...readStamps(row), version } }) }
}

/**
 * Brings to an invoice that outlives its deletion that it was cancelled, and which payments were taken
 * back: the copies that knew of it are gone. Whoever fetched it out of a backup gets it as it was there.
 * Gives it back where nothing is lacking.
 */
export function keepTold<Row extends StampedRow>(row: Row, markers: readonly Tombstone[]): Row {
  const told = markers.filter((marker) => marker.id === row.id && !isRevived(row, marker))
  const invoice: InvoiceRecord = row
  const cancelled = keepCancelled(invoice, [invoice, ...told.flatMap((one) => one.cancelled ?? [])])
  const takenBack = told.flatMap((one) => one.takenBack ?? [])
  const kept = takenBack.length > 0 ? addPayments(cancelled, takenBack) : cancelled
  return kept === invoice ? row : stampJoined(kept as Row, [row])
}

/** What stands of the copy here and the one in the work folder. Nothing when all of it was deleted. */
export function settleCopies<Row extends StampedRow>(
  table: StampedTable,
  local: Row | undefined,
  file: Row | undefined,
  markers: readonly Tombstone[],
): MergedCopy<Row> | undefined {
  const copies = [...new Set([local, file])].filter((copy) => copy !== undefined)
  const deleted = copies.filter((copy) => isDeleted(copy, markers))
  const [first, second] = copies.filter((copy) => !deleted.includes(copy))
  if (!first) return undefined
  const merged = second ? mergeCopies(table, first, second) : { record: first, conflicts: [] }
  const record = keepTold(merged.record, markers)
  const beaten = copies.filter((copy) => compareRecordVersions(record, copy) < 0)
  const outlived = markers.filter(({ id }) => id === first.id)
  return { ...merged, record: raiseVersion(record, [...deleted, ...beaten, ...outlived]) }
}
