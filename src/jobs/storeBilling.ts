import type { TextKey } from '../locales/types'
import type { BillingKind, BillingRecords, BillingRows } from '../storage/repository/billingRows'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { STORED_INVOICES } from './changeStoredInvoice'
import { changeInEditor, STORED_JOBS } from './changeStoredJob'
import { STORED_RECEIPTS, STORED_RENTALS } from './changeStoredReceipt'
import { STORED_SUB_ASSIGNMENTS } from './subWork/changeSubAssignment'
import { prepareChange, type StoredChange, type StoredKind, type Written } from './writeChange'

/** Nothing locks it, and it tells nothing, unless it says so. */
type Change<Row> = Pick<StoredChange<Row>, 'change'> &
  Partial<Omit<StoredChange<Row>, 'preserveUpdatedAt' | 'isAutomatic'>> & { id: string }

/** What changes, by kind, and what is new or goes. */
type Billing = {
  readonly [Name in Exclude<BillingKind, 'cases' | 'subStatements'>]?: readonly Change<
    BillingRecords[Name]
  >[]
} & {
  /** By the id of the job; the documents tell what became of them. */
  cases?: BillingRows['changed']['cases']
  /** What became of them is told by their assignments. */
  subStatements?: BillingRows['changed']['subStatements']
  added?: BillingRows['added']
  /** Statements stay: a subcontractor may hold them. */
  removed?: Omit<BillingRows['removed'], 'subStatements'>
  markerFields?: BillingRows['markerFields']
}

/** All changes of one kind, made ready. One that is gone is told, or left out where no text says so. */
async function prepareKind<Row extends { id: string }>(
  kind: StoredKind<Row>,
  changes: readonly Change<Row>[] = [],
  goneText?: TextKey,
) {
  const prepared = changes.map(async (change) => {
    const defaults = { right: 'always', event: () => undefined } as const
    const one = await prepareChange(kind, change.id, { ...defaults, ...change })
    if (!one && goneText) throw new Error(currentTexts()[goneText])
    return one
  })
  return (await Promise.all(prepared)).filter((one) => one !== undefined)
}

type Prepared<Row> = { id: string; finish: (after: Row) => Written<Row> }

/** Tells the history of what was written. */
const finishKind = <Row extends { id: string }>(
  prepared: readonly Prepared<Row>[],
  stored: readonly Row[],
) =>
  prepared.flatMap(({ id, finish }) => {
    const after = stored.find((row) => row.id === id)
    return after ? { id, ...finish(after) } : []
  })

/**
 * Changes documents and the jobs that they bill together or not at all, each as `changeStoredInvoice`
 * and its like do. Throws what to tell the user when one is locked or gone; a job that is gone is left
 * out.
 */
export async function storeBilling(billing: Billing) {
  const { added = {}, removed = {}, markerFields } = billing
  const [invoices, receipts, rentals, subAssignments, jobs] = await Promise.all([
    prepareKind(STORED_INVOICES, billing.invoices, 'invoiceNotFound'),
    prepareKind(STORED_RECEIPTS, billing.receipts, 'quittungNichtGefunden'),
    prepareKind(STORED_RENTALS, billing.rentals, 'rentalNotFound'),
    prepareKind(STORED_SUB_ASSIGNMENTS, billing.subAssignments, 'subAssignmentGone'),
    prepareKind(STORED_JOBS, billing.jobs),
  ])
  const { cases = [], subStatements = [] } = billing
  const changed = { invoices, receipts, rentals, cases, subAssignments, subStatements, jobs }
  const stored = await estimateRepo.changeBillingRows({ added, changed, removed, markerFields })
  finishKind(invoices, stored.invoices)
  finishKind(receipts, stored.receipts)
  finishKind(rentals, stored.rentals)
  finishKind(subAssignments, stored.subAssignments)
  for (const { id, change } of finishKind(jobs, stored.jobs)) changeInEditor(id, change)
  return stored
}
