/*
 * Sums up the PDF snapshots of database and archive, and deletes database rows past their
 * retention. `getPdfSnapshotStats` merges both sources by id and hands them to `computeStats` in
 * order of time. Neither exported function passes a failure on: they log it and give empty stats
 * or 0.
 */
import type { PdfSnapshot } from '../../records/types/audit'
import { db } from '../database'
import { listArchiveFiles, readArchive } from './archiveFiles'
import { newestFirst } from './readActivityLog'

const RETENTION_YEARS = 10

export type PdfSnapshotStats = {
  /** Of the PDFs whose files are there. */
  totalCount: number
  /**
   * Removed files are included: two PDFs of 10 bytes, one of them removed, give 20 here and 10 in
   * `deletedBytes`.
   */
  totalSizeBytes: number
  /** Of the files that were removed since. */
  deletedBytes: number
  oldestTimestamp: string | null
  newestTimestamp: string | null
  expiredCount: number
  expiredIds: string[]
}

function yearsAgo(years: number) {
  const date = new Date()
  // A day that doesn't exist rolls over: 29 February 2024 less ten years becomes 1 March 2014.
  date.setFullYear(date.getFullYear() - years)
  return date.toISOString()
}

const sumOfSizes = (rows: readonly PdfSnapshot[]) =>
  rows.reduce((sum, { sizeBytes }) => sum + (sizeBytes || 0), 0)

/** The data of e-invoices stand here too. */
const isPdf = ({ mimeType }: PdfSnapshot) => mimeType === 'application/pdf'

/**
 * Needs the rows sorted from oldest to newest, since it takes both timestamps from the ends of the
 * list.
 */
function computeStats(allRows: readonly PdfSnapshot[]): PdfSnapshotStats {
  const cutoff = yearsAgo(RETENTION_YEARS)
  const rows = allRows.filter(isPdf)
  const expiredIds = rows.filter((row) => row.timestamp < cutoff).map((row) => row.id)
  return {
    totalCount: rows.filter(({ filePath, fileDeletedAt }) => filePath && !fileDeletedAt).length,
    totalSizeBytes: sumOfSizes(rows),
    deletedBytes: sumOfSizes(rows.filter((row) => row.fileDeletedAt)),
    oldestTimestamp: rows[0]?.timestamp ?? null,
    newestTimestamp: rows.at(-1)?.timestamp ?? null,
    expiredCount: expiredIds.length,
    expiredIds,
  }
}

/** Nobody marks an archived entry whose file is removed: those `sweptBefore` then are gone. */
async function listArchived(sweptBefore: string) {
  // Rows for which this gives undefined are dropped. With the default of an empty string no
  // timestamp is smaller, so all stay.
  const keep = (row: PdfSnapshot) => (row.timestamp < sweptBefore ? undefined : row)
  const files = await listArchiveFiles()
  return (await readArchive(files, 'pdf_snapshots', keep, 'not counted among the PDFs')).rows
}

export async function getPdfSnapshotStats(sweptBefore = '') {
  try {
    const rows = [...(await listArchived(sweptBefore)), ...(await db.pdf_snapshots.toArray())]
    // The last row of an id wins, so database rows must come after the archived ones.
    const byId = new Map(rows.map((row) => [row.id, row]))
    return computeStats([...byId.values()].sort(newestFirst).reverse())
  } catch (failure) {
    console.warn('[AuditService] Failed to get PDF snapshot stats:', failure)
    return computeStats([])
  }
}

/** The rows alone; the files have their own retention. Gives the number of deleted rows. */
export async function deleteExpiredPdfSnapshots(years = RETENTION_YEARS) {
  try {
    // Covers rows of any MIME type, while the stats look at PDFs alone. A row exactly at the
    // cutoff stays.
    const expired = db.pdf_snapshots.where('timestamp').below(yearsAgo(years))
    const deleted = await expired.delete()
    const what = `${deleted} expired PDF snapshot metadata records (older than ${years} years)`
    if (deleted > 0) console.log(`[PdfArchive] Deleted ${what}`)
    return deleted
  } catch (failure) {
    console.warn('[PdfArchive] Failed to delete expired snapshots:', failure)
    return 0
  }
}
