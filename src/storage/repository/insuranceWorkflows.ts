import { listCaseInvoiceIds } from '../../records/insurance/caseBilling'
import { markerOf } from '../../records/merging/isDeleted'
import { fitInsuranceCaseShape } from '../../records/sanitizing/insuranceCaseShape'
import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import { ascending } from '../../utils/ascending'
import { generateUUID } from '../../utils/uuid'
import { db } from '../database'
import { useSettings } from '../stores/settings'
import type { WrittenIds } from '../writtenRows'
import { deleteRowsOfJob, deleteSideRow } from './deleteSideRows'
import type { DeletedRow } from './noteDeletion'
import { listLinks } from './relinkRecords'
import { softRead } from './softRead'
import { putStamped, putStampedInPlace } from './stampedPut'

export const getInsuranceWorkflow = (id: string) =>
  softRead(() => db.insurance_workflows.get(id), undefined)

/**
 * Fails when it can't be read. Two devices may each have begun one for a job: that of the bill which the
 * job names counts, else the lower id, everywhere.
 */
export async function readInsuranceCase(jobId: string): Promise<InsuranceWorkflow | undefined> {
  const found = await db.insurance_workflows.where('estimateId').equals(jobId).toArray()
  const cases = found.map(fitInsuranceCaseShape)
  if (cases.length < 2) return cases[0]
  const { invoiceId = '' } = (await db.estimates.get(jobId)) ?? {}
  return cases.find((row) => listCaseInvoiceIds(row).includes(invoiceId)) ?? cases[0]
}

export const getInsuranceWorkflowForEstimate = (jobId: string) =>
  softRead(() => readInsuranceCase(jobId), undefined)

export const listInsuranceWorkflows = () =>
  softRead(
    async () => (await db.insurance_workflows.toArray()).map(fitInsuranceCaseShape),
    [] as InsuranceWorkflow[],
  )

/** The cases that these invoices may have billed. One that was deleted doesn't tell of which it was. */
async function listCasesOf(invoiceIds: ReadonlySet<string>) {
  const invoices = await db.invoices.bulkGet([...invoiceIds])
  if (invoices.includes(undefined)) return db.insurance_workflows.toArray()
  const links = invoices.flatMap((invoice) => (invoice ? listLinks(invoice) : []))
  return db.insurance_workflows.where('estimateId').anyOf(links).toArray()
}

/**
 * Whether the bills of each case still count, by the id of its job; or of those alone that these invoices
 * may have billed. From the indexes of the invoices alone: this is read anew with each one that is stored.
 */
export async function listCaseStates(invoiceIds: WrittenIds = 'all') {
  const isAll = invoiceIds === 'all'
  const stored = await (isAll ? db.insurance_workflows.toArray() : listCasesOf(invoiceIds))
  const cases = stored.map(fitInsuranceCaseShape)
  if (cases.length === 0) return new Map<string, 'active' | 'complete'>()
  // All at once: to look up those of thousands of cases takes longer.
  const billing = isAll
    ? db.invoices.toCollection()
    : db.invoices.where('id').anyOf(cases.flatMap(listCaseInvoiceIds))
  const there = await billing.primaryKeys()
  const cancelled = await db.invoices.where('invoiceStatus').equals('Storniert').primaryKeys()
  const live = new Set(there)
  for (const id of cancelled) live.delete(id)
  const stateOf = (row: InsuranceWorkflow): 'active' | 'complete' =>
    listCaseInvoiceIds(row).some((id) => live.has(id)) ? 'complete' : 'active'
  // Of two cases the one that is billed counts.
  const openFirst = cases.map((row) => [row.estimateId ?? '', stateOf(row)] as const)
  return new Map(openFirst.sort(([, a], [, b]) => ascending(a, b)))
}

const NO_STEPS = {
  insuranceCaseConfirmed: false,
  assignmentReady: false,
  sentToInsurance: false,
  splitInvoiceCreated: false,
}

/** The case of a job, begun with the first change. Belongs into the transaction that stores it. */
export const readCaseToChange = async (jobId: string): Promise<InsuranceWorkflow> =>
  (await readInsuranceCase(jobId)) ?? {
    id: generateUUID(),
    estimateId: jobId,
    steps: NO_STEPS,
    region: useSettings.getState().region || 'CH',
  }

/** Changes the case of a job as it is stored by now. Nothing when the job is gone. */
export const changeInsuranceCase = (
  jobId: string,
  change: (insuranceCase: InsuranceWorkflow) => InsuranceWorkflow,
) =>
  db.transaction('rw', [db.insurance_workflows, db.estimates], async () => {
    const hasJob = (await db.estimates.where('id').equals(jobId).count()) > 0
    if (!hasJob) return undefined
    return putStamped(db.insurance_workflows, change(await readCaseToChange(jobId)))
  })

export const saveInsuranceWorkflow = (workflow: InsuranceWorkflow) =>
  putStampedInPlace(db.insurance_workflows, workflow)

export async function bulkSaveInsuranceWorkflows(workflows: readonly InsuranceWorkflow[]) {
  await db.insurance_workflows.bulkPut(workflows)
}

export const deletedWorkflow = (row: InsuranceWorkflow): DeletedRow => ({
  type: 'insurance_workflow',
  ...markerOf(row),
  estimateId: row.estimateId,
  label: row.estimateId,
})

export const deleteInsuranceWorkflow = (id: string) =>
  deleteSideRow(db.insurance_workflows, { type: 'insurance_workflow', id }, deletedWorkflow)

export const deleteInsuranceWorkflowForEstimate = (jobId: string) =>
  deleteRowsOfJob(db.insurance_workflows, jobId, deletedWorkflow)
