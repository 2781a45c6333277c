import type { Table } from 'dexie'
import type { FiledTable } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { db } from '../database'
import { deleteInsuranceWorkflowForEstimate, readCaseToChange } from './insuranceWorkflows'
import { getInvoice } from './invoices'
import { getJob } from './jobs'
import { type MarkerFields, noteRemoval } from './noteRemoval'
import { getReceipt } from './receipts'
import { getRental } from './rentals'
import { putStamped } from './stampedPut'
import { deleteSubAssignment } from './subAssignments'

/** All that a job is billed with. A job has one insurance case at most, known by the id of the job. */
export type BillingRecords = {
  invoices: InvoiceRecord
  receipts: ReceiptRecord
  rentals: RentalAgreementRecord
  cases: InsuranceWorkflow
  subAssignments: SubAssignment
  subStatements: SubBillingStatement
  jobs: EstimateRecord
}

export type BillingKind = keyof BillingRecords

type Kind<Row> = {
  table: Table<Row, string>
  read: (id: string) => Promise<Row | undefined>
  /** Parts that count as changed though their values stay. */
  confirms?: (before: Row, after: Row) => readonly string[]
  /** Where it is no record with a file of its own. */
  remove?: (id: string) => Promise<unknown>
}

/** A job is billed in the state in which it stands: whoever cancels it elsewhere has to be asked. */
function confirmStatus(before: EstimateRecord, { invoiceId, quittungId }: EstimateRecord) {
  const isBilled = invoiceId && invoiceId !== before.invoiceId
  const isSettled = quittungId && quittungId !== before.quittungId
  return isBilled || isSettled ? ['status'] : []
}

const KINDS: { readonly [Name in BillingKind]: Kind<BillingRecords[Name]> } = {
  invoices: { table: db.invoices, read: getInvoice },
  receipts: { table: db.receipts, read: getReceipt },
  rentals: { table: db.rentalAgreements, read: getRental },
  cases: {
    table: db.insurance_workflows,
    read: readCaseToChange,
    remove: deleteInsuranceWorkflowForEstimate,
  },
  subAssignments: {
    table: db.sub_assignments,
    read: (id) => db.sub_assignments.get(id),
    remove: deleteSubAssignment,
  },
  subStatements: {
    table: db.sub_billing_statements,
    read: (id) => db.sub_billing_statements.get(id),
  },
  jobs: {
    table: db.estimates,
    read: getJob,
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
  /** What the other devices are told of the number of a deleted one. */
  markerFields?: ((row: InvoiceRecord) => MarkerFields) | undefined
}

export type StoredBilling = { [Name in BillingKind]: BillingRecords[Name][] }

/** The new ones first, then the changed ones, each in the order in which they came. */
async function writeKind<Name extends BillingKind>(
  name: Name,
  { table, read, confirms, remove }: Kind<BillingRecords[Name]>,
  { added, changed, removed, markerFields }: BillingRows,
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
  const removedIds = [...(removed[name] ?? [])]
  if (remove) for (const id of removedIds) await remove(id)
  const gone = (await table.bulkGet(removedIds)).filter((row) => row !== undefined)
  for (const row of gone) {
    await table.delete(row.id)
    const fields = name === 'invoices' ? markerFields?.(row as InvoiceRecord) : undefined
    await noteRemoval(table.name as FiledTable, row, fields)
  }
  return stored
}

/** Documents and the jobs that they bill change together or not at all. */
export async function changeBillingRows(rows: BillingRows): Promise<StoredBilling> {
  const { invoices, receipts, rentals, cases, subAssignments, subStatements, jobs } = KINDS
  const tables = [...Object.values(KINDS).map(({ table }) => table), db.auditOutbox]
  return db.transaction('rw', tables, async () => ({
    invoices: await writeKind('invoices', invoices, rows),
    receipts: await writeKind('receipts', receipts, rows),
    rentals: await writeKind('rentals', rentals, rows),
    cases: await writeKind('cases', cases, rows),
    subAssignments: await writeKind('subAssignments', subAssignments, rows),
    subStatements: await writeKind('subStatements', subStatements, rows),
    jobs: await writeKind('jobs', jobs, rows),
  }))
}
