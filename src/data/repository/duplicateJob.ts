import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { generateUUID } from '../../utils/uuid'
import { EMAIL_DELIVERY_FIELDS } from '../jobs/emailDeliveryFields'
import type { Delivery, EstimateRecord } from '../records/estimate'
import { each } from '../sanitizing/shape'
import { hasSubConnection } from '../subWork/subJobs'
import { getJob, saveJob } from './jobs'

/**
 * What happened to the first job did not happen to its copy: with the receipt it would count as
 * paid, with the signature as approved. The compiler asks about a new field.
 */
const GOES_ALONG: { readonly [Name in Exclude<keyof EstimateRecord, keyof Delivery>]: boolean } = {
  ...each(
    true,
    'id createdAt updatedAt lastEditedByDeviceId kvaNr reportNumber previousDocumentNumber',
    'documentType jobType region status customerName rego insurance city restoredAt',
    'restoreState lastAssetRepairAt subcontractorAssignmentId subDeviationReceivedAt',
    'subDeviationSender subDeviationChangeNote version currentVersion totalCHF selbstbehalt',
    'photoCount subDeviationRapportModified estimatePayload customerSnapshot currencyOverride',
    'technicianShareDerived subJobOrigin originatedBySub photos documents',
  ),
  ...each(
    false,
    'invoiceId quittungId statusBeforeInvoiced externBilledAt externBilledReason subBookedAt',
    'technicianPaid demontageTechnicianPaid technicianShareOverride abnahmeProtokoll',
    'customerApprovedAt customerApprovedBy customerApprovalPlace customerApprovalVersion',
    'customerApprovalSignature customerApprovalSignatureType',
    'changedAfterSend changedAfterInvoice changedAfterApproval',
    'isArchived archivedAt cancelledAt cancellationReason',
    'subRapportEdited subUpdateBaselineHash transferredTo transferOrigin lastFolderPath',
  ),
}

const HISTORY = [
  ...Object.entries(GOES_ALONG).flatMap(([name, goesAlong]) => (goesAlong ? [] : name)),
  ...EMAIL_DELIVERY_FIELDS,
]

function withoutHistory(job: EstimateRecord): EstimateRecord {
  const copy = { ...job }
  for (const field of HISTORY) Reflect.deleteProperty(copy, field)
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
