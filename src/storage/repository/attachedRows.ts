import type { Table } from 'dexie'
import { shallow } from 'zustand/shallow'
import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS } from '../../records/merging/recordParts'
import { db } from '../database'
import { getJob } from './jobs'
import { documentPathInJob, noteLeftFiles, photoPathInJob } from './leftFiles'
import { softRead } from './softRead'
import { putNextVersion } from './stampedPut'
import { noteWaitingFile } from './waitingFiles'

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

/** Rows of one job, in the same order before and after. */
type Written<Row> = { jobId: string | undefined; before: readonly Row[]; after: readonly Row[] }

/** The time of the job stays: the save that these rows belong to has set or kept it. */
async function noteInJob<Row>(list: string, { jobId, before, after }: Written<Row>) {
  const job = jobId ? await getJob(jobId) : undefined
  if (!job) return undefined
  const parts = findChangedParts(RECORD_PARTS.estimates, { [list]: before }, { [list]: after })
  if (parts.size > 0) return putNextVersion(db.estimates, job, { changedBeside: parts })
  // A turned photo is the same one with other bytes.
  const isSame = before.length === after.length && before.every((row, i) => shallow(row, after[i]))
  if (!isSame) await noteWaitingFile('estimates', job.id)
  return undefined
}

/** What the rows are called in the folder of their job. */
const PATHS_IN_JOB: { [table: string]: (row: never) => string } = {
  photos: photoPathInJob,
  documents: documentPathInJob,
}

async function noteGoneFiles<Row extends AttachedRow>(
  list: string,
  { jobId, before, after }: Written<Row>,
) {
  const pathOf = PATHS_IN_JOB[list] as ((row: Row) => string) | undefined
  if (!jobId || !pathOf) return
  const kept = new Set(after.map(pathOf))
  const gone = before.map((row) => ({ path: pathOf(row), id: row.id }))
  await noteLeftFiles(
    jobId,
    gone.filter(({ path }) => !kept.has(path)),
  )
}

/**
 * Writes photos or documents, all or nothing. What somebody changed of them is noted in their job, so
 * that two devices can do so at once; a job that isn't stored yet needs no note.
 */
async function writeAttachedRows<Row extends AttachedRow>(
  table: Table<Row, string>,
  write: () => Promise<Written<Row>>,
) {
  await db.transaction('rw', table, db.estimates, async () => {
    const written = await write()
    await noteGoneFiles(table.name, written)
    await noteInJob(table.name, written)
  })
}

export const putAttachedRow = <Row extends AttachedRow>(table: Table<Row, string>, row: Row) =>
  writeAttachedRows(table, async () => {
    const stored = await table.get(row.id)
    await table.put(row)
    return { jobId: row.estimateId, before: stored ? [stored] : [], after: [row] }
  })

export const deleteAttachedRow = <Row extends AttachedRow>(table: Table<Row, string>, id: string) =>
  writeAttachedRows(table, async () => {
    const stored = await table.get(id)
    await table.delete(id)
    return { jobId: stored?.estimateId, before: stored ? [stored] : [], after: [] }
  })

async function replaceRows<Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
  rows: readonly Row[],
) {
  await table.where('estimateId').equals(jobId).delete()
  await table.bulkPut(rows)
}

/** A failure leaves the job with the rows that it had. */
export const replaceAttachedRows = <Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
  rows: readonly Row[],
) =>
  writeAttachedRows(table, async () => {
    const before = await readAttachedRows(table, jobId)
    await replaceRows(table, jobId, rows)
    return { jobId, before, after: rows }
  })

/** What was entered, laid over the row as it is stored by now: its file may have moved. */
export function layOver<Row extends { id: string }>(
  stored: Row | undefined,
  row: Row,
  before?: Row,
): Row {
  if (!stored) return row
  const entered = Object.entries(row).filter(
    ([name, value]) => value !== before?.[name as keyof Row],
  )
  return { ...stored, ...Object.fromEntries(entered) }
}

/**
 * Stores what was entered in the list of a job since it was read. Rows that another window has added
 * meanwhile stay behind them, those that it has removed stay away unless they were changed here, and
 * rows without a change aren't written again.
 */
export const changeAttachedRows = <Row extends AttachedRow>(
  table: Table<Row, string>,
  jobId: string,
  before: readonly Row[],
  now: readonly Row[],
) =>
  writeAttachedRows(table, async () => {
    const listed = new Set([...before, ...now].map(({ id }) => id))
    const stored = await readAttachedRows(table, jobId)
    const others = stored.filter(({ id }) => !listed.has(id))
    const isGone = (row: Row) =>
      !stored.some(({ id }) => id === row.id) && before.some((old) => shallow(old, row))
    const rows = [...now.filter((row) => !isGone(row)), ...others].map((row, sortOrder) => ({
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
    return { jobId, before: stored, after: rows }
  })
