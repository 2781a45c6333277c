import {
  INVOICE_BACKUP_DIR,
  INVOICE_BACKUP_SUFFIX,
  invoiceBackupPath,
  receiptRecordPath,
  rentalRecordPath,
} from '../../host/jobFolders/documentFolders'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import { jobRecordPath, RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { INVOICES_DIR, RECEIPTS_DIR, RENTALS_DIR } from '../../host/workFolder/workFolderLayout'
import type { StampedRows } from '../../records/merging/recordParts'
import type { FiledTable } from '../../records/recordFacts'

/** The records that travel between devices in a file of their own. One without its number has none. */
export type RecordRows = Pick<StampedRows, FiledTable>

export type RecordTable = FiledTable

type RecordKind<Row> = {
  /** In the folder of its year, beside those of the customers. Jobs lie in theirs. */
  folder: string | undefined
  /** Where its file lies, unless another record was there first. */
  pathOf: (row: Row) => string
  /** A path may be followed by " (2)". */
  isPath: (path: string) => boolean
}

const yearOf = ({ createdAt }: { createdAt?: string }) =>
  (createdAt || new Date().toISOString()).slice(0, 4)

const numberedFolders = (folder: string) => (path: string) => {
  const [year = '', parent, name, file, ...rest] = path.split('/')
  const isHere = /^\d{4}$/.test(year) && parent === folder && Boolean(name)
  return isHere && file === RECORD_FILE_NAME && rest.length === 0
}

/** Documents before the jobs that name them. */
export const RECORD_KINDS: { readonly [Table in RecordTable]: RecordKind<RecordRows[Table]> } = {
  invoices: {
    folder: INVOICES_DIR,
    pathOf: (invoice) => invoiceBackupPath(yearOf(invoice), invoice.invoiceNumber ?? ''),
    isPath(path) {
      const [year = '', folder, backup, file = '', ...rest] = path.split('/')
      const isHere =
        /^\d{4}$/.test(year) && folder === INVOICES_DIR && backup === INVOICE_BACKUP_DIR
      return isHere && file.endsWith(INVOICE_BACKUP_SUFFIX) && rest.length === 0
    },
  },
  receipts: {
    folder: RECEIPTS_DIR,
    pathOf: (receipt) => receiptRecordPath(yearOf(receipt), receipt.receiptNumber ?? ''),
    isPath: numberedFolders(RECEIPTS_DIR),
  },
  rentalAgreements: {
    folder: RENTALS_DIR,
    pathOf: (agreement) => rentalRecordPath(yearOf(agreement), agreement.rentalNumber ?? ''),
    isPath: numberedFolders(RENTALS_DIR),
  },
  estimates: {
    folder: undefined,
    pathOf: (job) => jobRecordPath(jobFolderOf(job)),
    isPath(path) {
      const [year = '', company = '', folder, file, ...rest] = path.split('/')
      const isJob = /^\d{4}$/.test(year) && !isDocumentsFolder(company) && Boolean(folder)
      return isJob && file === RECORD_FILE_NAME && rest.length === 0
    },
  },
}

export const RECORD_TABLES = Object.keys(RECORD_KINDS) as RecordTable[]

const isDocumentsFolder = (name: string) =>
  RECORD_TABLES.some((table) => RECORD_KINDS[table].folder === name)

/** The kind of record that the file at a path holds; nothing for any other file. */
export const recordTableOf = (path: string) =>
  RECORD_TABLES.find((table) => RECORD_KINDS[table].isPath(path))

/** Where its file lies, unless another record was there first. */
export const recordPathOf = <Table extends RecordTable>(table: Table, row: RecordRows[Table]) =>
  RECORD_KINDS[table].pathOf(row)
