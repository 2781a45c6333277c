import { invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import { numberOfRecord } from '../../records/recordFacts'
import type { WrittenFiles } from '../../records/types/stamp'
import { db } from '../../storage/database'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import { keepFolderPath } from '../../storage/repository/updateJobFolder'
import { eachInTurns } from '../../utils/eachInTurns'
import {
  RECORD_TABLES,
  type RecordRows,
  type RecordTable,
  recordPathOf,
} from '../records/recordKinds'
import { isUnverified } from '../records/recordWriters'
import { type RecordPath, readRecordPath } from '../scan/recordPaths'
import { walkWorkFolder } from '../walkWorkFolder'
import { createCopyFinder } from './findCopy'

/** A record of which the work folder may hold less than this device. */
export type FolderGap = {
  table: RecordTable
  id: string
  /** Its own file, or only a printed form. */
  missing: 'record' | 'paper' | undefined
  /** By so many milliseconds its file is older than the record. */
  oldBy: number
}

const inFolder = (folder: string, written?: WrittenFiles) =>
  Object.keys(written?.files ?? {}).map((name) => `${folder}/${name}`)

/** Printed forms that were written once. */
const PAPERS: { readonly [Table in RecordTable]: (row: RecordRows[Table]) => readonly string[] } = {
  estimates: (job) => inFolder(jobFolderPathOf(job), job.writtenFiles),
  invoices: (invoice) =>
    inFolder(`${invoiceVaultYear(invoice)}/${INVOICES_DIR}`, invoice.writtenFiles),
  receipts: ({ pdfRelativePath }) => (pdfRelativePath ? [pdfRelativePath] : []),
  rentalAgreements: ({ pdfRelativePath }) => (pdfRelativePath ? [pdfRelativePath] : []),
}

type Listed = ReadonlyMap<string, VaultDirEntry>

type Walk = { files: Listed; beganAt: number }

function compare<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
  { files, beganAt }: Walk,
): FolderGap | undefined {
  const { updatedAt = '' }: { updatedAt?: string } = row
  const savedAt = Date.parse(updatedAt)
  // It is on its way: the walk came too early.
  if (savedAt > beganAt) return undefined
  const gap = { table, id: row.id, oldBy: 0 }
  const file = files.get(recordPathOf(table, row).normalize())
  // A computer that lost its power leaves empty files behind.
  if (!file?.size) return { ...gap, missing: 'record' }
  const isPaperMissing = PAPERS[table](row).some((path) => !files.has(path.normalize()))
  // Not every server tells when a file was written.
  const oldBy = file.mtimeMs > 0 && savedAt > file.mtimeMs ? savedAt - file.mtimeMs : 0
  if (!isPaperMissing && oldBy === 0) return undefined
  return { ...gap, missing: isPaperMissing ? 'paper' : undefined, oldBy }
}

/** So few at a time that nobody who types waits for them. */
const ROWS_AT_ONCE = 50

async function findIn<Table extends RecordTable>(table: Table, walk: Walk) {
  const gaps: FolderGap[] = []
  const rows = db.table<RecordRows[Table], string>(table)
  let slice: RecordRows[Table][]
  let last = ''
  do {
    slice = await rows.where(':id').above(last).limit(ROWS_AT_ONCE).toArray()
    for (const row of slice) {
      last = row.id
      // They have no file yet.
      if (!numberOfRecord(table, row) || isUnverified(row)) continue
      const gap = compare(table, row, walk)
      if (gap) gaps.push(gap)
    }
  } while (slice.length === ROWS_AT_ONCE)
  return gaps
}

/**
 * Another device may have moved the folder of a job, or somebody by hand. Nothing where nobody can tell
 * now.
 */
async function isLost(
  { table, id, missing }: FolderGap,
  findCopy: Awaited<ReturnType<typeof createCopyFinder>>,
) {
  if (missing !== 'record') return true
  const row = await db.table<RecordCopy, string>(table).get(id)
  const found = row && (await findCopy(table, row))
  if (typeof found === 'object' && table === 'estimates') {
    await keepFolderPath(id, parentOf(found.path))
  }
  return found === 'unknown' ? undefined : row !== undefined && !found
}

/** Nothing when the work folder could not be read to its end: then nobody knows what it lacks. */
export async function findMissingFiles() {
  const beganAt = Date.now()
  const { files, unlisted } = await walkWorkFolder()
  // The place of a drive that is switched off looks like an empty folder.
  if (unlisted.length > 0 || files.length === 0) return null
  const listed = new Map<string, VaultDirEntry>()
  const records: RecordPath[] = []
  await eachInTurns(files, (file) => {
    listed.set(file.relativePath.normalize(), file)
    const record = readRecordPath(file.relativePath)
    if (record) records.push(record)
  })
  const walk = { files: listed, beganAt }
  const gaps: FolderGap[] = []
  for (const table of RECORD_TABLES) gaps.push(...(await findIn(table, walk)))
  const lost: FolderGap[] = []
  let unchecked = 0
  if (gaps.length > 0) {
    const findCopy = await createCopyFinder(records)
    for (const gap of gaps) {
      const isGone = await isLost(gap, findCopy)
      if (isGone) lost.push(gap)
      if (isGone === undefined) unchecked += 1
    }
  }
  return { hasRecords: records.length > 0, gaps: lost, unchecked }
}
