import { isSameOrNumbered, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { isVaultUnconfiguredLatched } from '../../host/workFolder/unconfiguredLatch'
import { RECORD_FACTS } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import {
  type DeletedFiles,
  listDeletedFiles,
  settleDeletedFiles,
} from '../../storage/repository/deletedFiles'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import {
  bringJobFolder,
  inJobFolderQueue,
  updateJobFolder,
} from '../../storage/repository/updateJobFolder'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import { wait } from '../../utils/wait'
import { explainFailure } from '../explainFailure'
import { useWorkFolder } from '../useWorkFolder'
import type { FileOutcome, FileWriter } from '../waitingQueue'
import { logMirrorEvent } from './logMirrorEvent'
import { RECORD_KINDS, type RecordRows, type RecordTable, recordPathOf } from './recordKinds'
import { removeInvoicePdfFromVault } from './removeInvoiceFiles'
import { removeRecord } from './removeRecord'
import { removeSnapshotsFromVault } from './removeSnapshots'
import { writeRecord } from './writeRecord'

/** Virus scanners and programs that synchronise hold a file for a moment. */
export const RECORD_WRITE_RETRY_DELAYS_MS = [250, 1000, 3000]

/** Tries until it is sure that the record itself has a problem. */
async function tryAgain(write: (isLast: boolean) => Promise<boolean>): Promise<FileOutcome> {
  const pauses = [0, ...RECORD_WRITE_RETRY_DELAYS_MS]
  for (const [index, pause] of pauses.entries()) {
    if (isVaultUnconfiguredLatched()) return 'away'
    if (pause > 0) await wait(pause)
    if (await write(index === pauses.length - 1)) {
      if (useWorkFolder.getState().reason) useWorkFolder.setState({ reason: undefined })
      return 'done'
    }
    if ((await explainFailure()) === 'away') return 'away'
  }
  return 'failed'
}

/** Told once, however often it is tried. */
const told = new Set<string>()

function tellFailure<Table extends RecordTable>(table: Table, row: RecordRows[Table]) {
  logMirrorEvent(table, row, {
    eventName: 'vault.mirror_failed',
    severity: 'warning',
    text: 'auditCopyFailed',
    metadata: {
      relPath: RECORD_KINDS[table].pathOf(row),
      attempts: RECORD_WRITE_RETRY_DELAYS_MS.length + 1,
    },
  })
}

async function removeInvoicePdf(invoice: InvoiceRecord) {
  const others = await estimateRepo.findInvoices(({ id }) => id !== invoice.id)
  const numbers = others.flatMap(({ invoiceNumber }) => invoiceNumber ?? [])
  const { customers } = useMasterLists.getState()
  return removeInvoicePdfFromVault(invoice, customers, readStoredSettings(), numbers)
}

/** A job that was deleted and is here again keeps the files that it had. */
async function takeBackFiles(job: EstimateRecord, before: EstimateRecord, isLast: boolean) {
  const folder = jobFolderPathOf(before)
  if (isSameOrNumbered(folder, jobFolderPathOf(job))) return true
  return (await bringJobFolder(job, folder)) || isLast
}

/** What an earlier state of a record has left in the folder. */
async function removeFiles<Table extends RecordTable>(
  table: Table,
  { row, deletedAt }: DeletedFiles<RecordRows[Table]>,
  stored: RecordRows[Table] | undefined,
) {
  // It has its number again.
  if (stored && recordPathOf(table, stored) === recordPathOf(table, row)) return true
  const removal = await removeRecord(table, row, stored ? undefined : deletedAt)
  if (removal !== 'removed') return removal === 'alive'
  if (table === 'invoices' && !(await removeInvoicePdf(row as InvoiceRecord))) return false
  const { marker: kind } = RECORD_FACTS[table]
  // The customer still has his invoice, and the law asks for it for years.
  const isKept = kind === 'rental' || kind === 'invoice'
  return stored !== undefined || isKept || removeSnapshotsFromVault(kind, row.id)
}

async function writeRow(table: RecordTable, id: string, isLast: boolean) {
  if (table !== 'estimates') return (await writeRecord(table, id)) !== 'failed'
  const updated = await updateJobFolder(id)
  // Two documents of one name stay apart until the user has settled that.
  return updated === 'done' || (updated === 'partly' && isLast)
}

/**
 * Until a number is known to be free in the work folder, only its issue writes there: another device
 * may have an invoice under it.
 */
export const isUnverified = (row: RecordRows[RecordTable]) =>
  'issueIncomplete' in row && row.issueIncomplete === true

/** Lets the file of a record follow: written as the record stands, or removed. */
const followRecord =
  <Table extends RecordTable>(table: Table): FileWriter =>
  async (id) => {
    const rows = db.table<RecordRows[Table], string>(table)
    const [row, deleted] = await db.transaction('r', rows, db.appStorage, () =>
      Promise.all([rows.get(id), listDeletedFiles<RecordRows[Table]>(table, id)]),
    )
    for (const files of deleted) {
      const outcome = await tryAgain((isLast) => {
        if (table !== 'estimates') return removeFiles(table, files, row)
        if (row) return takeBackFiles(row, files.row, isLast)
        return inJobFolderQueue(id, () => removeFiles(table, files, row))
      })
      if (outcome !== 'done') return outcome
      await settleDeletedFiles(files)
    }
    if (!row || isUnverified(row)) return 'done'
    const outcome = await tryAgain((isLast) => writeRow(table, id, isLast))
    if (outcome === 'done') told.delete(id)
    if (outcome === 'failed' && !told.has(id)) {
      told.add(id)
      tellFailure(table, row)
    }
    return outcome
  }

/** The record files alone; the folder of a job is brought to where its data want it first. */
export const recordWriters = {
  invoices: followRecord('invoices'),
  receipts: followRecord('receipts'),
  rentalAgreements: followRecord('rentalAgreements'),
  estimates: followRecord('estimates'),
} satisfies { [Table in RecordTable]: FileWriter }
