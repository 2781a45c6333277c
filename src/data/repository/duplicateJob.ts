import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { generateUUID } from '../../utils/uuid'
import { EMAIL_DELIVERY_FIELDS } from '../jobs/emailDeliveryFields'
import type { EstimateRecord } from '../records/estimate'
import { hasSubConnection } from '../subWork/subJobs'
import { getJob, saveJob } from './jobs'

/**
 * What happened to the first job did not happen to its copy: with the receipt it would count as
 * paid, with the signature as approved.
 */
const HISTORY = [
  'invoiceId',
  'quittungId',
  'statusBeforeInvoiced',
  'externBilledAt',
  'externBilledReason',
  'subBookedAt',
  'technicianPaid',
  'demontageTechnicianPaid',
  'technicianShareOverride',
  'abnahmeProtokoll',
  'customerApprovedAt',
  'customerApprovedBy',
  'customerApprovalPlace',
  'customerApprovalVersion',
  'customerApprovalSignature',
  'customerApprovalSignatureType',
  'changedAfterSend',
  'changedAfterInvoice',
  'changedAfterApproval',
  'isArchived',
  'archivedAt',
  'cancelledAt',
  'cancellationReason',
  'subRapportEdited',
  'subUpdateBaselineHash',
  'transferredTo',
  'transferOrigin',
  'lastFolderPath',
  ...EMAIL_DELIVERY_FIELDS,
] as const satisfies (keyof EstimateRecord)[]

function withoutHistory(job: EstimateRecord): EstimateRecord {
  const copy = { ...job }
  for (const field of HISTORY) delete copy[field]
  return copy
}

function newDraftOf(job: EstimateRecord): EstimateRecord {
  const now = new Date().toISOString()
  const { subJobOrigin, estimatePayload } = job
  return {
    ...withoutHistory(job),
    id: generateUUID(),
    kvaNr: '',
    reportNumber: '',
    createdAt: now,
    updatedAt: now,
    status: 'Entwurf',
    ...(subJobOrigin && { subJobOrigin: { ...subJobOrigin, forwardedTo: undefined } }),
    ...(estimatePayload && {
      estimatePayload: { ...estimatePayload, reportNumber: '', auftragsNr: '' },
    }),
  }
}

/** Assignments of technicians are the business of the workshop that made them. */
const withoutTechnicians = (job: EstimateRecord): EstimateRecord => ({
  ...job,
  estimatePayload: stripTechnicianFields(job.estimatePayload),
  technicianShareDerived: undefined,
})

export async function duplicateJob(id: string) {
  const job = await getJob(id)
  if (!job) throw new Error('Estimate not found')
  const draft = newDraftOf(job)
  return saveJob(hasSubConnection(job) ? withoutTechnicians(draft) : draft)
}
