import { hasHostFileSystem } from '../../host/detect'
import { numberOfRecord } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { withinTime } from '../../utils/withinTime'
import { forgetContents } from './contentHashes'
import { forgetListings } from './jobFolderSearch'
import { readRecordFile } from './readRecordFile'
import { type RecordRows, type RecordTable, recordPathOf } from './recordKinds'
import { isGone } from './recordPlace'
import { removeRecord } from './removeRecord'
import { writeRecord } from './writeRecord'

/** For those who can't wait until it is the record's turn. None of it throws. */
async function soon<Result>(name: string, action: () => Promise<Result>, failed: Result) {
  if (!hasHostFileSystem()) return failed
  try {
    return await action()
  } catch (failure) {
    console.warn(`[vault ${name}] failed:`, failure)
    return failed
  }
}

/** Writes the record as it is stored by now. */
const mirrorRecord =
  <Table extends RecordTable>(table: Table, name: string) =>
  (row: RecordRows[Table]) =>
    soon(name, async () => (await writeRecord(table, row.id)) !== 'failed', false)

export const mirrorEstimate: (job: EstimateRecord) => Promise<boolean> = mirrorRecord(
  'estimates',
  'mirrorEstimate',
)
export const mirrorInvoice = mirrorRecord('invoices', 'mirrorInvoice')
export const mirrorReceipt = mirrorRecord('receipts', 'mirrorReceipt')
export const mirrorRental = mirrorRecord('rentalAgreements', 'mirrorRental')

/** What tells where the file of a record lies. */
type Named<Table extends RecordTable> = Partial<RecordRows[Table]>

async function readOwner<Table extends RecordTable>(table: Table, named: Named<Table>) {
  const row = { id: '', ...named } as RecordRows[Table]
  if (!numberOfRecord(table, row)) return null
  const file = await readRecordFile<RecordRows[Table]>(recordPathOf(table, row))
  return file.kind === 'ok' && !(await isGone(table, file.record.id)) ? file.record : null
}

/** Whoever issues a document waits for it: a folder that answers later counts as out of reach. */
const LONGEST_ANSWER_MS = 5000

/** The number belongs to the record in the first file, whoever else has it. */
const readRecord =
  <Table extends RecordTable>(table: Table, name: string) =>
  (named: Named<Table>) =>
    soon(name, () => withinTime(readOwner(table, named), LONGEST_ANSWER_MS, null), null)

export const readInvoiceRecordFromVault = readRecord('invoices', 'readInvoiceRecordFromVault')
export const readReceiptRecordFromVault = readRecord('receipts', 'readReceiptRecordFromVault')
export const readRentalRecordFromVault = readRecord('rentalAgreements', 'readRentalRecordFromVault')

/** Takes back what was written of a record that has lost its number. */
const takeBack =
  <Table extends RecordTable>(table: Table, name: string) =>
  (row: RecordRows[Table]) =>
    soon(name, async () => (await removeRecord(table, row)) !== 'failed', false)

export const removeInvoiceFromVault = takeBack('invoices', 'removeInvoiceFromVault')
export const removeReceiptFromVault = takeBack('receipts', 'removeReceiptFromVault')
export const removeRentalFromVault = takeBack('rentalAgreements', 'removeRentalFromVault')

/** For another work folder. */
export function clearContentHashCache() {
  forgetContents()
  forgetListings()
}
