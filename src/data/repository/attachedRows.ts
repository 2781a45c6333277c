import type { Table } from 'dexie'
import { shallow } from 'zustand/shallow'
import { db } from '../database'
import { softRead } from './softRead'

type AttachedRow = { id: string; estimateId?: string; sortOrder?: number }

/** In display order; rows without one come first. */
export async function readAttachedRows<Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
) {
  const rows = await table.where('estimateId').equals(jobId).toArray()
  return rows.sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0))
}

export const listAttachedRows = <Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
) => softRead(() => readAttachedRows(table, jobId), [])

/** All or nothing: a failure leaves the job with the rows that it had. */
export const replaceAttachedRows = <Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
  rows: readonly Row[],
) =>
  db.transaction('rw', table, async () => {
    await table.where('estimateId').equals(jobId).delete()
    await table.bulkPut(rows)
  })

/** What was entered, laid over the row as it is stored by now: its file may have moved. */
function layOver<Row extends AttachedRow>(stored: Row | undefined, row: Row, before?: Row): Row {
  if (!stored) return row
  const entered = Object.entries(row).filter(
    ([name, value]) => value !== before?.[name as keyof Row],
  )
  return { ...stored, ...Object.fromEntries(entered) }
}

/**
 * Stores what was entered in the list of a job since it was read: all or nothing. Rows that another
 * window has added meanwhile stay behind them, and rows without a change aren't written again.
 */
export const changeAttachedRows = <Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
  before: readonly Row[],
  now: readonly Row[],
) =>
  db.transaction('rw', table, async () => {
    const listed = new Set([...before, ...now].map(({ id }) => id))
    const stored = await readAttachedRows(table, jobId)
    const others = stored.filter(({ id }) => !listed.has(id))
    const rows = [...now, ...others].map((row, sortOrder) => ({
      ...layOver(
        stored.find(({ id }) => id === row.id),
        row,
        before.find(({ id }) => id === row.id),
      ),
      estimateId: jobId,
      sortOrder,
    }))
    const kept = new Set(rows.map(({ id }) => id))
    await table.bulkDelete(stored.map(({ id }) => id).filter((id) => !kept.has(id)))
    await table.bulkPut(rows.filter((row) => !stored.some((other) => shallow(other, row))))
  })
