import { isParkingPayload } from '../../engine/documentTypes'
import { canonicalProfileId } from '../../engine/profiles'
import {
  mergeTechnicianFields,
  stripTechnicianFields,
} from '../../engine/technicians/technicianFields'
import { mixEntries } from '../../records/jobFiles/exchangedEntries'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import { withoutPrincipalPrices } from '../../records/jobFiles/principalPrices'
import { isWorkBegun } from '../../records/jobs/jobDates'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import type { KeptState } from '../writeChange'

/** Which file changed a job, as its kept versions name it. */
export type ImportSource =
  | 'delegated_resend_import'
  | 'auftraggeber_correction_import'
  | 'sub_forward_update'
  | 'sub_originated_reimport'
  | 'completion_import'

/** The state before a file changes the content of a job. */
export const keepBeforeImport = (source: ImportSource): KeptState => ({
  trigger: 'pre_edit',
  metadata: { source },
})

/** Others know the job as it was: they have it in a mail, on a bill, or have agreed to it. */
export function markReimportChangedAfterIssue(job: EstimateRecord): EstimateRecord {
  return {
    ...job,
    ...(job.emailSentAt && { changedAfterSend: true }),
    ...(job.invoiceId && { changedAfterInvoice: true }),
    ...(job.customerApprovedAt && { changedAfterApproval: true }),
  }
}

type Job = Pick<EstimateRecord, 'estimatePayload' | 'reportNumber' | 'status'>

/**
 * The work of the incoming job. Number, customer and technicians stay those of this workshop, and so does the
 * day on which it worked. What it has entered of the car stays where the file says nothing.
 */
export function buildCorrectedPayload(
  { estimatePayload: local = {}, reportNumber, status }: Job,
  { estimatePayload: incoming = {} }: Pick<EstimateRecord, 'estimatePayload'>,
): JobPayload {
  const days = [incoming.repairDate, local.repairDate]
  const [day, otherDay] = isWorkBegun(status ?? local.status) ? days.toReversed() : days
  const merged = patchFields(withoutPrincipalPrices(incoming), {
    ...mixEntries({ own: incoming, reported: local, before: undefined }),
    auftragsNr: incoming.auftragsNr || local.auftragsNr,
    repairDate: day || otherDay,
    // The list here shows when something was done here.
    listDisplayDate: local.listDisplayDate,
    profileId: canonicalProfileId(incoming.profileId),
    subJobOrigin: local.subJobOrigin,
    reportNumber: reportNumber || local.reportNumber,
    documentType: local.documentType ?? incoming.documentType,
    status: status ?? local.status,
    customerId: local.customerId,
    privateCustomer: local.privateCustomer,
    customerSnapshot: local.customerSnapshot,
    techniker: local.techniker,
    demontageTechniker: local.demontageTechniker,
    // Hail is counted in the currency of its tariff; a principal may note his own beside it.
    parkCurrencyCode: (isParkingPayload(incoming) ? incoming : local).parkCurrencyCode,
  })
  return mergeTechnicianFields(stripTechnicianFields(merged), local)
}

type Incoming = Pick<EstimateRecord, 'estimatePayload' | 'totalCHF'>

/** Whether the file brings other work, or another price for it. */
export function isChangedByUpdate(job: EstimateRecord, incoming: Incoming) {
  const { totalCHF: total } = incoming
  return (
    computeAssignmentBlindPayloadHash(job.estimatePayload) !==
      computeAssignmentBlindPayloadHash(buildCorrectedPayload(job, incoming)) ||
    (total !== undefined && job.totalCHF !== undefined && total !== job.totalCHF)
  )
}

/**
 * A job of this workshop as the principal, or who passed it on, has it by now. `isChanged` tells
 * whether that, or the terms, is anything new.
 */
export function applyIncomingSubUpdate(
  job: EstimateRecord,
  incoming: Incoming,
  isChanged = isChangedByUpdate(job, incoming),
): EstimateRecord {
  const estimatePayload = buildCorrectedPayload(job, incoming)
  return patchFields(isChanged ? markReimportChangedAfterIssue(job) : job, {
    estimatePayload,
    totalCHF: incoming.totalCHF ?? job.totalCHF,
    technicianShareDerived: undefined,
    // The change of which nobody had been told is gone, and so is the one that was explained.
    subRapportEdited: undefined,
    completionChangeNote: isChanged ? undefined : job.completionChangeNote,
    completionSentFinal: isChanged && job.completionSentFinal ? false : job.completionSentFinal,
    subUpdateBaselineHash: computeAssignmentBlindPayloadHash(estimatePayload),
  })
}
