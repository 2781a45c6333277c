/*
 * Writes the file by which a principal gives a subcontractor's report back to him with his
 * changes. The stored job is read and checked first; a refused one throws before anything is
 * written. The manifest and the file name both carry the number under which the subcontractor
 * knows the report, and the record is the copy made for corrections.
 */
import {
  isDemontagePauschalDelegationBlocked,
  isFremdleistungenDelegationBlocked,
  isNebenkostenDelegationBlocked,
  isTeileDelegationBlocked,
} from '../../../engine/extras'
import { copyForSubcontractor } from '../../../records/jobFiles/partnerCopy'
import { subImportError } from '../../../records/jobFiles/subImportError'
import type { EstimateRecord } from '../../../records/types/estimate'
import { useSettings } from '../../../storage/stores/settings'
import { buildManifestSender } from './manifestSender'
import {
  describeVehicle,
  type FileKey,
  nameCustomer,
  readJobToSend,
  writePartnerFile,
} from './partnerFile'

/** What the principal has priced can't be told to the subcontractor, so it must not be there. */
const BLOCKS = [
  [
    isTeileDelegationBlocked,
    'SUB_CORRECTION_TEILE_BLOCKED',
    'Priced Teile never cross the sub boundary — switch to «Ohne Preise» first',
  ],
  [
    isFremdleistungenDelegationBlocked,
    'SUB_CORRECTION_FREMD_BLOCKED',
    'Fremdleistungen never cross the sub boundary — remove the rows first',
  ],
  [
    isDemontagePauschalDelegationBlocked,
    'SUB_CORRECTION_DEMONTAGE_PAUSCHAL_BLOCKED',
    'A flat De-/Montage-Pauschal never crosses the sub boundary — clear the amount first',
  ],
  [
    isNebenkostenDelegationBlocked,
    'SUB_CORRECTION_NEBENKOSTEN_BLOCKED',
    'Nebenkosten never cross the sub boundary — remove the rows first',
  ],
] as const

/**
 * The origin is tested before the prices, so a job without originatedBySub gets that error even if
 * it also has blocked positions.
 */
function refuseCorrection({ originatedBySub, estimatePayload }: EstimateRecord) {
  if (!originatedBySub) throw subImportError('SUB_CORRECTION_NOT_VON_SUB', 'Not a VON-SUB rapport')
  // The first match in the order of BLOCKS decides. A report with both priced Teile and
  // Nebenkosten is refused for the Teile; the Nebenkosten come up only at the next try.
  const found = BLOCKS.find(([isBlocked]) => isBlocked(estimatePayload))
  if (found) throw subImportError(found[1], found[2])
}

/** A subcontractor's report as the principal has changed it. */
export async function exportAuftraggeberCorrection({
  estimateId,
  ...key
}: FileKey & { estimateId: string }) {
  const job = await readJobToSend(estimateId)
  refuseCorrection(job)
  const { estimatePayload: payload, originatedBySub } = job
  // One value for the manifest and the sender in it, so that the two can't differ by milliseconds.
  const exportedAt = new Date().toISOString()
  // An empty number falls through as well as a missing one: '' with the job number 'R-12' gives
  // 'R-12', and '' remains when both are absent.
  const originalReportNumber = originatedBySub?.subRapportNumber || job.reportNumber || ''
  const vehicle = describeVehicle(payload)
  return writePartnerFile(
    ['Korrektur', originalReportNumber, vehicle.make, vehicle.model],
    {
      manifest: {
        formatVersion: 2,
        exportedAt,
        isAuftraggeberCorrection: true,
        sender: buildManifestSender(useSettings.getState(), exportedAt, true),
        originalReportNumber,
        job: {
          reportNumber: originalReportNumber,
          documentType: payload?.documentType ?? 'arbeitsrapport',
          vehicle,
          customerName: nameCustomer(job),
        },
      },
      record: {
        path: 'payload/estimate.json',
        content: copyForSubcontractor(job, 'correction'),
      },
    },
    key,
  )
}
