import { db } from '../../data/database'
import type { WrittenFiles } from '../../data/records/stamp'
import { invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import {
  numberOfRecord,
  RECORD_TABLES,
  type RecordRows,
  type RecordTable,
  recordPathOf,
} from '../records/recordKinds'
import { walkWorkFolder } from '../walkWorkFolder'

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

async function findIn<Table extends RecordTable>(table: Table, there: ReadonlySet<string>) {
  const rows: RecordRows[Table][] = await db.table(table).toArray()
  const isMissing = (path: string) => !there.has(path.normalize())
  return rows
    .filter(
      (row) =>
        numberOfRecord(table, row) !== '' &&
        [recordPathOf(table, row), ...PAPERS[table](row)].some(isMissing),
    )
    .map(({ id }) => ({ table, id }))
}

/** Records that the work folder lacks a file of. Nothing when it could not be read to its end. */
export async function findMissingFiles() {
  const { files, unlisted } = await walkWorkFolder()
  // The place of a drive that is switched off looks like an empty folder.
  if (unlisted.length > 0 || files.length === 0) return null
  const there = new Set(files.map(({ relativePath }) => relativePath.normalize()))
  return (await Promise.all(RECORD_TABLES.map((table) => findIn(table, there)))).flat()
}
