import type { Table } from 'dexie'
import { db } from '../database'
import type { EstimateRecord } from '../records/estimate'
import type { InvoiceRecord } from '../records/invoice'
import type { ReceiptRecord } from '../records/receipt'
import type { RentalAgreementRecord } from '../records/rental'
import { getInvoice, mirrorInvoice } from './invoices'
import { followToFolder, getJob } from './jobs'
import { getReceipt, mirrorReceipt } from './receipts'
import { getRental, mirrorRental } from './rentals'
import { putStamped } from './stampedPut'

/** All that a job is billed with. */
export type BillingRecords = {
  invoices: InvoiceRecord
  receipts: ReceiptRecord
  rentals: RentalAgreementRecord
  jobs: EstimateRecord
}

export type BillingKind = keyof BillingRecords

type Kind<Row> = {
  table: Table<Row, string>
  read: (id: string) => Promise<Row | undefined>
  /** What is stored is copied to the work folder. */
  mirror: (row: Row) => unknown
  /** Parts that count as changed though their values stay. */
  confirms?: (before: Row, after: Row) => readonly string[]
}

/** A job is billed in the state in which it stands: whoever cancels it elsewhere has to be asked. */
function confirmStatus(before: EstimateRecord, { invoiceId, quittungId }: EstimateRecord) {
  const isBilled = invoiceId && invoiceId !== before.invoiceId
  const isSettled = quittungId && quittungId !== before.quittungId
  return isBilled || isSettled ? ['status'] : []
}

const KINDS: { readonly [Name in BillingKind]: Kind<BillingRecords[Name]> } = {
  invoices: { table: db.invoices, read: getInvoice, mirror: mirrorInvoice },
  receipts: { table: db.receipts, read: getReceipt, mirror: mirrorReceipt },
  rentals: { table: db.rentalAgreements, read: getRental, mirror: mirrorRental },
  jobs: {
    table: db.estimates,
    read: getJob,
    mirror: (job) => followToFolder(job, {}),
    confirms: confirmStatus,
  },
}

export type RowChange<Row> = { id: string; change: (row: Row) => Row }

/** By kind. */
export type BillingRows = {
  added: { readonly [Name in BillingKind]?: readonly BillingRecords[Name][] }
  /** With one that is gone nothing is stored; but a job that is gone stays gone. */
  changed: { readonly [Name in BillingKind]?: readonly RowChange<BillingRecords[Name]>[] }
  removed: { readonly [Name in BillingKind]?: readonly string[] }
}

export type StoredBilling = { [Name in BillingKind]: BillingRecords[Name][] } & {
  /** The invoices that were deleted, as they stood then. */
  removedInvoices: InvoiceRecord[]
}

/** The new ones first, then the changed ones, each in the order in which they came. */
async function writeKind<Name extends BillingKind>(
  name: Name,
  { table, read, confirms }: Kind<BillingRecords[Name]>,
  { added, changed, removed }: BillingRows,
) {
  const stored: BillingRecords[Name][] = []
  for (const row of added[name] ?? []) stored.push(await putStamped(table, row))
  for (const { id, change } of changed[name] ?? []) {
    const row = await read(id)
    if (row) {
      const next = change(row)
      stored.push(await putStamped(table, next, { changedBeside: confirms?.(row, next) }))
    } else if (name !== 'jobs') throw new Error(`One of the ${name} is gone: ${id}`)
  }
  await table.bulkDelete([...(removed[name] ?? [])])
  return stored
}

/** Documents and the jobs that they bill change together or not at all. */
export async function changeBillingRows(rows: BillingRows): Promise<StoredBilling> {
  const { invoices, receipts, rentals, jobs } = KINDS
  const tables = Object.values(KINDS).map(({ table }) => table)
  const stored = await db.transaction('rw', tables, async () => ({
    removedInvoices: (await db.invoices.bulkGet([...(rows.removed.invoices ?? [])])).filter(
      (invoice) => invoice !== undefined,
    ),
    invoices: await writeKind('invoices', invoices, rows),
    receipts: await writeKind('receipts', receipts, rows),
    rentals: await writeKind('rentals', rentals, rows),
    jobs: await writeKind('jobs', jobs, rows),
  }))
  stored.invoices.forEach(invoices.mirror)
  stored.receipts.forEach(receipts.mirror)
  stored.rentals.forEach(rentals.mirror)
  stored.jobs.forEach(jobs.mirror)
  return stored
}
