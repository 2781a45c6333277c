import type { EstimateRecord } from '../data/records/estimate'
import type { InvoiceRecord } from '../data/records/invoice'
import { estimateRepo } from '../data/repository/estimateRepo'
import { currentTexts } from '../data/state/currentTexts'
import { STORED_INVOICES } from './changeStoredInvoice'
import { changeInEditor, STORED_JOBS } from './changeStoredJob'
import { prepareChange, type StoredChange } from './writeChange'

/** Nothing locks it, and it tells nothing, unless it says so. */
type Change<Row> = Pick<StoredChange<Row>, 'change'> &
  Partial<Omit<StoredChange<Row>, 'preserveUpdatedAt'>> & { id: string }

type Billing = {
  newInvoices?: readonly InvoiceRecord[]
  invoices?: readonly Change<InvoiceRecord>[]
  jobs?: readonly Change<EstimateRecord>[]
  removedInvoices?: readonly string[]
}

const withDefaults = <Row>(change: Change<Row>): StoredChange<Row> => ({
  right: 'always',
  event: () => undefined,
  ...change,
})

/**
 * Changes invoices and jobs together or not at all, each as `changeStoredInvoice` and
 * `changeStoredJob` do. Throws what to tell the user when one is locked or an invoice is gone; a job
 * that is gone is left out.
 */
export async function storeBilling(billing: Billing) {
  const { newInvoices = [], removedInvoices = [] } = billing
  const invoices = (billing.invoices ?? []).map(async (change) => {
    const prepared = await prepareChange(STORED_INVOICES, change.id, withDefaults(change))
    if (!prepared) throw new Error(currentTexts().invoiceNotFound)
    return prepared
  })
  const jobs = (billing.jobs ?? []).map((change) =>
    prepareChange(STORED_JOBS, change.id, withDefaults(change)),
  )
  const prepared = {
    invoices: await Promise.all(invoices),
    jobs: (await Promise.all(jobs)).filter((job) => job !== undefined),
  }
  const stored = await estimateRepo.changeBillingRows({ newInvoices, removedInvoices, ...prepared })
  for (const { id, finish } of prepared.invoices) {
    const after = stored.invoices.find((invoice) => invoice.id === id)
    if (after) finish(after)
  }
  for (const { id, finish } of prepared.jobs) {
    const after = stored.jobs.find((job) => job.id === id)
    if (after) changeInEditor(id, finish(after).change)
  }
  return stored
}
