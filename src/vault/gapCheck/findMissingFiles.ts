import { db } from '../../data/database'
import type { WrittenFiles } from '../../data/records/stamp'
import { invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import {
  numberOfRecord,
  RECORD_TABLES,
  type RecordRows,
  type RecordTable,
  recordPathOf,
} from '../records/recordKinds'
import { isUnverified } from '../records/recordWriters'
import { walkWorkFolder } from '../walkWorkFolder'

/** A record of which the work folder holds less than this device. */
export type FolderGap = {
  table: RecordTable
  id: string
  /** "paper": a printed form. "old": the file is older than the record, by so many milliseconds. */
  lacks: 'record' | 'paper' | { oldBy: number }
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

function findLack<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
  { files, beganAt }: Walk,
) {
  const { updatedAt = '' }: { updatedAt?: string } = row
  const savedAt = Date.parse(updatedAt)
  // It is on its way: the walk came too early.
  if (savedAt >= beganAt) return undefined
  const file = files.get(recordPathOf(table, row).normalize())
  if (!file) return 'record'
  if (PAPERS[table](row).some((path) => !files.has(path.normalize()))) return 'paper'
  // Not every server tells when a file was written.
  const oldBy = file.mtimeMs > 0 ? savedAt - file.mtimeMs : 0
  return oldBy > 0 ? { oldBy } : undefined
}

/** So few at a time that nobody who types waits for them. */
const ROWS_AT_ONCE = 100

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
      const lacks = findLack(table, row, walk)
      if (lacks) gaps.push({ table, id: row.id, lacks })
    }
  } while (slice.length === ROWS_AT_ONCE)
  return gaps
}

/** Nothing when the work folder could not be read to its end: then nobody knows what it lacks. */
export async function findMissingFiles() {
  const beganAt = Date.now()
  const { files, unlisted } = await walkWorkFolder()
  // The place of a drive that is switched off looks like an empty folder.
  if (unlisted.length > 0 || files.length === 0) return null
  const listed = new Map(files.map((file) => [file.relativePath.normalize(), file]))
  const walk = { files: listed, beganAt }
  const gaps: FolderGap[] = []
  for (const table of RECORD_TABLES) gaps.push(...(await findIn(table, walk)))
  return { files, gaps }
}
