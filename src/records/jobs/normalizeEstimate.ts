/*
 * Copies a stored job so that its payload, status and customer name follow today's rules. The
 * payload is done first, because the status depends on the document type that it ends up with: a
 * payload without a type becomes a 'kostenvoranschlag'. The job passed in is left unchanged.
 */
import { type DocumentStatus, isOwnWorkReport } from '../../engine/documentTypes'
import { canonicalProfileId } from '../../engine/profiles'
import type { EstimateRecord, JobPayload } from '../types/estimate'

/** Work reports once had the statuses of estimates. */
const WORK_REPORT_STATUSES = new Map<DocumentStatus, DocumentStatus>([
  ['Entwurf', 'Neu'],
  ['Akzeptiert', 'In Arbeit'],
  ['Abgeschlossen', 'Erledigt'],
])

function normalizePayload(payload: JobPayload): JobPayload {
  const copy = { ...payload, documentType: payload.documentType || 'kostenvoranschlag' }
  const profileId = canonicalProfileId(payload.profileId)
  // Written only on a difference, so a payload isn't given a profileId field that merely holds
  // undefined.
  if (profileId !== payload.profileId) copy.profileId = profileId
  return copy
}

/** The first releases stored "Draft". */
export const readStatus = ({ status }: { status?: string }) =>
  !status || status === 'Draft' ? 'Entwurf' : (status as DocumentStatus)

function normalizeStatus(job: EstimateRecord, documentType: string | undefined) {
  const status = readStatus(job)
  if (!isOwnWorkReport(documentType)) return status
  const isSettled = Boolean(job.invoiceId || job.quittungId)
  // Billing outweighs the stored progress: 'Neu' with an invoiceId becomes 'Erledigt'. Only a
  // cancelled report keeps its status.
  if (isSettled && status !== 'Storniert') return 'Erledigt'
  // Statuses outside the map pass unchanged. A work report stored as 'Draft' takes two steps:
  // readStatus makes it 'Entwurf', the map then 'Neu'.
  return WORK_REPORT_STATUSES.get(status) ?? status
}

/** A copy of the job as today's lists expect it. */
export function normalizeLegacyEstimate(job: EstimateRecord): EstimateRecord {
  const estimatePayload = job.estimatePayload && normalizePayload(job.estimatePayload)
  const company = job.customerSnapshot?.company
  return {
    ...job,
    status: normalizeStatus(job, estimatePayload?.documentType),
    ...(estimatePayload && { estimatePayload }),
    ...(company && { customerName: company }),
  }
}
