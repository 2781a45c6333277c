import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { InsuranceWorkflow } from '../records/insuranceWorkflow'
import { deleteRowsOfJob, deleteSideRow } from './deleteSideRows'
import type { DeletedRow } from './noteDeletion'
import { softRead } from './softRead'
import { putStampedInPlace } from './stampedPut'

export const getInsuranceWorkflow = (id: string) =>
  softRead(() => db.insurance_workflows.get(id), undefined)

export const getInsuranceWorkflowForEstimate = (jobId: string) =>
  softRead(() => db.insurance_workflows.where('estimateId').equals(jobId).first(), undefined)

export const listInsuranceWorkflows = () => softRead(() => db.insurance_workflows.toArray(), [])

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
