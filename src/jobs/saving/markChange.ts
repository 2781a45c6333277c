import type { EstimateRecord } from '../../data/records/estimate'
import { type ChangeClassification, isTechnicianAssignmentOnlyChange } from '../classifyChange'

/** Notes on the record what its change means for those who have an older state of it. */
export function markChange(
  record: EstimateRecord,
  stored: EstimateRecord,
  change: ChangeClassification,
): EstimateRecord {
  return {
    ...record,
    ...(change.category === 'compliance' && priceChangeMarks(stored)),
    ...(isUnsentSubReport(record, stored) &&
      !isTechnicianAssignmentOnlyChange(change) && { subRapportEdited: true }),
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

const isUnsentSubReport = ({ estimatePayload }: EstimateRecord, stored: EstimateRecord) =>
  estimatePayload?.documentType === 'sub_arbeitsrapport' &&
  Boolean(stored.subJobOrigin) &&
  !stored.completionReportSentAt
