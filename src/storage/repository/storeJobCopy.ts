import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { EMAIL_DELIVERY_FIELDS } from '../../records/jobs/emailDeliveryFields'
import { each } from '../../records/sanitizing/shape'
import { hasSubConnection } from '../../records/subWork/subJobs'
import type { Delivery, EstimateRecord, JobPayload } from '../../records/types/estimate'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { getJob, saveJob } from './jobs'

/**
 * What happened to the first job did not happen to its copy: with the receipt it would count as
 * paid, with the signature as approved. The compiler asks about a new field.
 */
const GOES_ALONG: { readonly [Name in Exclude<keyof EstimateRecord, keyof Delivery>]: boolean } = {
  ...each(
    true,
    'id createdAt updatedAt lastEditedByDeviceId version kvaNr reportNumber documentType jobType',
    'region status customerName rego insurance city totalCHF selbstbehalt estimatePayload',
    'customerSnapshot currencyOverride technicianShareDerived subJobOrigin',
  ),
  ...each(
    false,
    'invoiceId quittungId statusBeforeInvoiced externBilledAt externBilledReason subBookedAt',
    'technicianPaid demontageTechnicianPaid technicianShareOverride abnahmeProtokoll',
    'technicianPaidWork demontageTechnicianPaidWork',
    'customerApprovedAt customerApprovedBy customerApprovalPlace customerApprovalVersion',
    'customerApprovalSignature customerApprovalSignatureType customerApprovalSnapshot',
    'changedAfterSend changedAfterInvoice changedAfterApproval',
    'isArchived archivedAt cancelledAt cancellationReason',
    'currentVersion previousDocumentNumber restoredAt restoreState lastAssetRepairAt',
    'subcontractorAssignmentId originatedBySub subRapportEdited subUpdateBaselineHash',
    'subDeviationReceivedAt subDeviationSender subDeviationRapportModified subDeviationChangeNote',
    'transferredTo transferOrigin lastFolderPath writtenFiles photoCount photos documents stamps',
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

function newDraftOf(job: EstimateRecord, { reportNumber = '', ...settled }: JobPayload) {
  const now = new Date().toISOString()
  const { estimatePayload = {} } = job
  const subJobOrigin = settled.subJobOrigin ?? job.subJobOrigin
  return patchFields(withoutHistory(job), {
    id: generateUUID(),
    kvaNr: '',
    reportNumber,
    createdAt: now,
    updatedAt: now,
    status: 'Entwurf',
    subJobOrigin: subJobOrigin && patchFields(subJobOrigin, { forwardedTo: undefined }),
    estimatePayload: patchFields(estimatePayload, {
      reportNumber,
      auftragsNr: '',
      previousDocumentNumber: undefined,
      status: undefined,
      documentDate: todayIso(),
      repairDate: undefined,
      listDisplayDate: undefined,
      ...settled,
    }),
  })
}

/** The copy of a report that came back from a subcontractor is work of this business. */
const asOwnWork = (job: EstimateRecord): EstimateRecord =>
  patchFields(job, {
    subJobOrigin: undefined,
    estimatePayload: patchFields(job.estimatePayload ?? {}, { subJobOrigin: undefined }),
  })

/** Assignments of technicians are the business of the workshop that made them. */
const withoutTechnicians = (job: EstimateRecord): EstimateRecord => ({
  ...job,
  estimatePayload: stripTechnicianFields(job.estimatePayload),
  technicianShareDerived: undefined,
})

/**
 * `fields` say under which number it stands, and for which principal where that is settled anew;
 * `adapt` what else is new in it.
 */
export async function duplicateJob(
  id: string,
  fields: Pick<JobPayload, 'reportNumber' | 'subJobOrigin'> = {},
  adapt = (copy: EstimateRecord) => copy,
) {
  const job = await getJob(id)
  if (!job) throw new Error('Estimate not found')
  const draft = newDraftOf(job.originatedBySub ? asOwnWork(job) : job, fields)
  return saveJob(adapt(hasSubConnection(job) ? withoutTechnicians(draft) : draft))
}
