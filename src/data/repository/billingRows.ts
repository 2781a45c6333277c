import { db } from '../database'
import type { EstimateRecord } from '../records/estimate'
import type { InvoiceRecord } from '../records/invoice'
import { getInvoice, mirrorInvoice } from './invoices'
import { followToFolder, getJob } from './jobs'
import { putStamped } from './stampedPut'

export type RowChange<Row> = { id: string; change: (row: Row) => Row }

export type BillingRows = {
  newInvoices: readonly InvoiceRecord[]
  /** With one that is gone, nothing is stored. */
  invoices: readonly RowChange<InvoiceRecord>[]
  /** One that is gone stays gone. */
  jobs: readonly RowChange<EstimateRecord>[]
  removedInvoices: readonly string[]
}

async function changeInvoiceRow({ id, change }: RowChange<InvoiceRecord>) {
  const invoice = await getInvoice(id)
  if (!invoice) throw new Error(`Invoice ${id} is gone`)
  return putStamped(db.invoices, change(invoice))
}

async function changeJobRow({ id, change }: RowChange<EstimateRecord>) {
  const job = await getJob(id)
  return job && putStamped(db.estimates, change(job))
}

/** Invoices and the jobs on them change together or not at all. */
export async function changeBillingRows(rows: BillingRows) {
  const stored = await db.transaction('rw', db.invoices, db.estimates, async () => {
    const invoices: InvoiceRecord[] = []
    const jobs: EstimateRecord[] = []
    for (const invoice of rows.newInvoices) invoices.push(await putStamped(db.invoices, invoice))
    for (const change of rows.invoices) invoices.push(await changeInvoiceRow(change))
    for (const change of rows.jobs) jobs.push(...[(await changeJobRow(change)) ?? []].flat())
    await db.invoices.bulkDelete([...rows.removedInvoices])
    return { invoices, jobs }
  })
  for (const invoice of stored.invoices) mirrorInvoice(invoice)
  for (const job of stored.jobs) void followToFolder(job, {})
  return stored
}
