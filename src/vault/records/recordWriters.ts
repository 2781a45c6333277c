import { auditService } from '../../data/audit/auditService'
import { db } from '../../data/database'
import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import type { RentalAgreementRecord } from '../../data/records/rental'
import {
  type DeletedFiles,
  listDeletedFiles,
  settleDeletedFiles,
} from '../../data/repository/deletedFiles'
import { inJobFolderQueue, updateJobFolder } from '../../data/repository/updateJobFolder'
import { useMasterLists } from '../../data/state/masterLists'
import { readStoredSettings } from '../../data/state/settings'
import { isVaultUnconfiguredLatched } from '../../host/workFolder/unconfiguredLatch'
import { wait } from '../../utils/wait'
import { explainFailure } from '../explainFailure'
import { useWorkFolder } from '../useWorkFolder'
import type { FileOutcome, FileWriter } from '../waitingQueue'
import {
  numberOfRecord,
  RECORD_KINDS,
  type RecordRows,
  type RecordTable,
  recordPathOf,
} from './recordKinds'
import { removeInvoicePdfFromVault } from './removeInvoiceFiles'
import { removeRecord } from './removeRecord'
import { removeSnapshotsFromVault } from './removeSnapshots'
import { settingsRegion } from './settingsRegion'
import { writeRecord } from './writeRecord'

/** Virus scanners and programs that synchronise hold a file for a moment. */
export const RECORD_WRITE_RETRY_DELAYS_MS = [250, 1000, 3000]

/** Tries until it is sure that the record itself has a problem. */
async function tryAgain(write: () => Promise<boolean>): Promise<FileOutcome> {
  for (const pause of [0, ...RECORD_WRITE_RETRY_DELAYS_MS]) {
    if (isVaultUnconfiguredLatched()) return 'away'
    if (pause > 0) await wait(pause)
    if (await write()) {
      if (useWorkFolder.getState().reason) useWorkFolder.setState({ reason: undefined })
      return 'done'
    }
    if ((await explainFailure()) === 'away') return 'away'
  }
  return 'failed'
}

const KIND_NAMES = {
  estimate: 'Rapport',
  invoice: 'Rechnung',
  receipt: 'Quittung',
  rental: 'Mietvertrag',
}

/** Told once, however often it is tried. */
const told = new Set<string>()

function tellFailure<Table extends RecordTable>(table: Table, row: RecordRows[Table]) {
  const { kind } = RECORD_KINDS[table]
  const entity =
    kind === 'rental'
      ? ({
          entityType: 'estimate',
          entityId: (row as RentalAgreementRecord).rapportId ?? row.id,
        } as const)
      : ({ entityType: kind, entityId: row.id } as const)
  void auditService.logActivity({
    ...entity,
    eventCategory: 'lifecycle',
    eventName: 'vault.mirror_failed',
    actorId: 'system',
    actorName: 'Vault sync',
    actorType: 'system',
    region: settingsRegion(),
    severity: 'warning',
    summary: `Sicherungskopie für ${KIND_NAMES[kind]} ${numberOfRecord(table, row)} konnte nicht in den Arbeitsordner geschrieben werden (4 Versuche). Beim nächsten Speichern oder Abgleich wird der Schreibvorgang wiederholt.`,
    metadata: {
      relPath: RECORD_KINDS[table].pathOf(row),
      attempts: RECORD_WRITE_RETRY_DELAYS_MS.length + 1,
    },
  })
}

async function removeInvoicePdf(invoice: InvoiceRecord) {
  const others = (await db.invoices.toArray()).filter(({ id }) => id !== invoice.id)
  const numbers = others.flatMap(({ invoiceNumber }) => invoiceNumber ?? [])
  const { customers } = useMasterLists.getState()
  return removeInvoicePdfFromVault(invoice, customers, readStoredSettings(), numbers)
}

/** What an earlier state of a record has left in the folder. */
async function removeFiles<Table extends RecordTable>(
  table: Table,
  { row, deletedAt }: DeletedFiles<RecordRows[Table]>,
  stored: RecordRows[Table] | undefined,
) {
  // It came back, or has its number again.
  const isBack = stored && recordPathOf(table, stored) === recordPathOf(table, row)
  if (isBack || (stored && table === 'estimates')) return true
  const removal = await removeRecord(table, row, stored ? undefined : deletedAt)
  if (removal !== 'removed') return removal === 'alive'
  if (table === 'invoices' && !(await removeInvoicePdf(row as InvoiceRecord))) return false
  const { kind } = RECORD_KINDS[table]
  return stored !== undefined || kind === 'rental' || removeSnapshotsFromVault(kind, row.id)
}

const writeRow = async (table: RecordTable, id: string) =>
  table === 'estimates' ? updateJobFolder(id) : (await writeRecord(table, id)) !== 'failed'

/**
 * Until a number is known to be free in the work folder, only its issue writes there: another device
 * may have an invoice under it.
 */
const isUnverified = (row: InvoiceRecord | EstimateRecord) =>
  'issueIncomplete' in row && row.issueIncomplete === true

/** Lets the file of a record follow: written as the record stands, or removed. */
const followRecord =
  <Table extends RecordTable>(table: Table): FileWriter =>
  async (id) => {
    const row: RecordRows[Table] | undefined = await db.table(table).get(id)
    for (const files of await listDeletedFiles<RecordRows[Table]>(table, id)) {
      const remove = () => removeFiles(table, files, row)
      const outcome = await tryAgain(
        table === 'estimates' ? () => inJobFolderQueue(id, remove) : remove,
      )
      if (outcome !== 'done') return outcome
      await settleDeletedFiles(files)
    }
    if (!row || isUnverified(row)) return 'done'
    const outcome = await tryAgain(() => writeRow(table, id))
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
