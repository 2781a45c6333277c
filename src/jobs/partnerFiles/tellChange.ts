import { copyForSubcontractor } from '../../records/jobFiles/partnerCopy'
import { computePayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { getBillingContext } from '../pricing/billingContext'
import { materializePricingPins } from '../saving/pinStoredRates'
import type { PartnerJobFile } from './readPartnerFile'
import { isOtherWork, takeReportedWork } from './takeReportedWork'

/** Whether a subcontractor would get the same entries again. */
const isAsSent = (pinned: EstimateRecord, { exportPayloadHash }: SubAssignment) =>
  computePayloadHash(copyForSubcontractor(pinned, 'order').estimatePayload) === exportPayloadHash

/**
 * The report, which may call itself unchanged and not be it. Once the job was changed here too, nobody
 * can tell who did it.
 */
export function tellChange(
  file: PartnerJobFile,
  { job, assignment }: { job: EstimateRecord; assignment: SubAssignment },
): PartnerJobFile {
  const { manifest, job: reported } = file
  if (manifest.rapportModified) return file
  // It was sent with all its rates.
  const pinned = materializePricingPins(job, getBillingContext())
  const isChanged =
    isAsSent(pinned, assignment) &&
    isOtherWork(pinned, takeReportedWork(pinned, reported, manifest.sender))
  return isChanged ? { ...file, manifest: { ...manifest, rapportModified: true } } : file
}
