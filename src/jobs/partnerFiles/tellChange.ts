import { mixEntries } from '../../records/jobFiles/exchangedEntries'
import { copyForSubcontractor } from '../../records/jobFiles/partnerCopy'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { computePayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'
import type { ExchangedEntries } from '../../records/types/partnerWork'
import type { SubAssignment } from '../../records/types/subAssignment'
import { getBillingContext } from '../pricing/billingContext'
import { materializePricingPins } from '../saving/pinStoredRates'
import type { PartnerJobFile } from './readPartnerFile'
import { isOtherWork, takeReportedWork } from './takeReportedWork'

/** Whether a subcontractor would get the same entries again. */
const isAsSent = (pinned: EstimateRecord, { exportPayloadHash }: SubAssignment) =>
  computePayloadHash(copyForSubcontractor(pinned, 'order').estimatePayload) === exportPayloadHash

/** He hadn't taken over the newest order yet. Older releases don't tell which one they answer. */
export const answersOlderOrder = (
  { originalExportHash: answered }: PartnerManifest,
  { exportPayloadHash: newest }: Pick<SubAssignment, 'exportPayloadHash'>,
) => Boolean(answered && newest) && answered !== newest

/**
 * The entries by which a change here is told from one of the subcontractor. The first report may still answer
 * an order from before the job was taken back and given to him anew: what he had then, nobody knows any more.
 */
export function getEntriesBefore(
  { manifest, job }: PartnerJobFile,
  assignment: SubAssignment,
): ExchangedEntries | undefined {
  const { completionReportReceivedAt, assignedAt = '', exchangedEntries } = assignment
  const answeredAt = job.subJobOrigin?.workWrittenAt ?? assignedAt
  const isOfFormer =
    !completionReportReceivedAt &&
    answersOlderOrder(manifest, assignment) &&
    answeredAt < assignedAt
  return isOfFormer ? undefined : exchangedEntries
}

/** An entry that was missing is filled in by either side: that changes nothing that was sent. */
function withFilledIn(
  job: EstimateRecord,
  { job: { estimatePayload: reported = {} } }: PartnerJobFile,
) {
  const { estimatePayload: own = {} } = job
  const filled = mixEntries({ own, reported, before: undefined })
  return { ...job, estimatePayload: { ...own, ...filled } }
}

/**
 * The report, which may call itself unchanged and not be it. Once the job was changed here too, nobody
 * can tell who did it.
 */
export function tellChange(
  file: PartnerJobFile,
  { job, assignment }: { job: EstimateRecord; assignment: SubAssignment },
): PartnerJobFile {
  const { manifest } = file
  if (manifest.rapportModified || answersOlderOrder(manifest, assignment)) return file
  // It was sent with all its rates.
  const pinned = materializePricingPins(job, getBillingContext())
  const isChanged =
    isAsSent(pinned, assignment) &&
    isOtherWork(
      withFilledIn(pinned, file),
      takeReportedWork(pinned, file, getEntriesBefore(file, assignment)),
    )
  return isChanged ? { ...file, manifest: { ...manifest, rapportModified: true } } : file
}
