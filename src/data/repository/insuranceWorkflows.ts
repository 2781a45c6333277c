import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { InsuranceWorkflow } from '../records/insuranceWorkflow'
import { announceDeletion, type DeletedRow } from './announceDeletion'
import { deleteRowsOfJob } from './deleteRowsOfJob'
import { remirrorTable } from './remirrorTable'
import { softRead } from './softRead'
import { putStampedInPlace } from './stampedPut'

export const getInsuranceWorkflow = (id: string) =>
  softRead(() => db.insurance_workflows.get(id), undefined)

export const getInsuranceWorkflowForEstimate = (jobId: string) =>
  softRead(() => db.insurance_workflows.where('estimateId').equals(jobId).first(), undefined)

export const listInsuranceWorkflows = () => softRead(() => db.insurance_workflows.toArray(), [])

export async function saveInsuranceWorkflow(workflow: InsuranceWorkflow) {
  await putStampedInPlace(db.insurance_workflows, workflow)
  void remirrorTable('insurance_workflows')
  return workflow
}

export async function bulkSaveInsuranceWorkflows(workflows: readonly InsuranceWorkflow[]) {
  await db.insurance_workflows.bulkPut(workflows)
}

export const deletedWorkflow = (row: InsuranceWorkflow): DeletedRow => ({
  type: 'insurance_workflow',
  ...markerOf(row),
  estimateId: row.estimateId,
  label: row.estimateId,
})

export async function deleteInsuranceWorkflow(id: string) {
  const row = await getInsuranceWorkflow(id)
  await db.insurance_workflows.delete(id)
  const marker = row ? deletedWorkflow(row) : ({ type: 'insurance_workflow', id } as const)
  await announceDeletion('insurance_workflows', [marker])
}

export const deleteInsuranceWorkflowForEstimate = (jobId: string) =>
  deleteRowsOfJob(db.insurance_workflows, jobId, deletedWorkflow)
