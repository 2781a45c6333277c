import type { EstimateRecord } from '../../records/types/estimate'
import type { ChangeClassification } from '../classifyChange'
import { TECHNICIAN_ASSIGNMENT } from '../diffJobs'

/** Notes on the record what its change means for those who have an older state of it. */
export function markChange(
  record: EstimateRecord,
  stored: EstimateRecord,
  change: ChangeClassification,
): EstimateRecord {
  return {
    ...record,
    ...(change.category === 'compliance' && priceChangeMarks(stored)),
    ...(isOtherWork(change) && markForPrincipal(record, stored)),
    ...(change.category === 'repair' && {
      restoreState: 'repaired',
      lastAssetRepairAt: new Date().toISOString(),
    }),
  }
}

const priceChangeMarks = ({ emailSentAt, invoiceId, customerApprovedAt }: EstimateRecord) => ({
  ...(emailSentAt && { changedAfterSend: true }),
  ...(invoiceId && { changedAfterInvoice: true }),
  ...(customerApprovedAt && { changedAfterApproval: true }),
})

const WHO_WORKS = [TECHNICIAN_ASSIGNMENT, 'techniker', 'demontageTechniker']

/** Whoever only looks at a job, or says who does it, changes nothing for its principal. */
const isOtherWork = ({ category, operationalFields }: ChangeClassification) =>
  category === 'operational'
    ? operationalFields.some((field) => !WHO_WORKS.includes(field))
    : category !== 'technical'

/** He learns of it, or gets the report once more with the bill, which names the new amount. */
const markForPrincipal = (record: EstimateRecord, stored: EstimateRecord) => ({
  ...(isUnsentSubReport(record, stored) && { subRapportEdited: true }),
  ...(stored.subJobOrigin && stored.completionSentFinal && { completionSentFinal: false }),
})

const isUnsentSubReport = ({ estimatePayload }: EstimateRecord, stored: EstimateRecord) =>
  estimatePayload?.documentType === 'sub_arbeitsrapport' &&
  Boolean(stored.subJobOrigin) &&
  !stored.completionReportSentAt
