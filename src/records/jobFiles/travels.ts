import { each } from '../sanitizing/shape'
import type { EstimateRecord } from '../types/estimate'

/**
 * What carries a job to another workshop: the whole job (`transfer`), work for a subcontractor
 * (`order`), what he reports back (`report`), his passing it on (`forward`) and the principal's
 * changes to a report (`correction`).
 */
export type JobFileKind = 'transfer' | 'order' | 'report' | 'forward' | 'correction'

const PARTNERS = ['order', 'report', 'forward', 'correction'] as const
const REPORTS = ['report'] as const
const EVERYWHERE = ['transfer', ...PARTNERS] as const
/**
 * In which kinds of file each field of a job goes along; the compiler asks about a new one. Whoever
 * reads a file holds to it too, since other releases may have written more.
 */
const TRAVELS = {
  ...each(
    EVERYWHERE,
    'documentType jobType customerName rego insurance city totalCHF selbstbehalt',
    'estimatePayload customerSnapshot currencyOverride',
  ),
  // Number, state and history in one workshop say nothing in another one
  ...each(
    PARTNERS,
    'kvaNr reportNumber previousDocumentNumber status region createdAt updatedAt',
    'version lastEditedByDeviceId photoCount restoredAt lastAssetRepairAt',
  ),
  // What a subcontractor settled with the customer on the spot, and for whom he did the work
  ...each(
    REPORTS,
    'customerNotifiedAt customerNotifiedTo subJobOrigin changedAfterApproval',
    'customerApprovedAt customerApprovedBy customerApprovalPlace customerApprovalVersion',
    'customerApprovalSignature customerApprovalSignatureType customerApprovalSnapshot',
  ),
  // Who bills and who is paid is the business of each workshop, and so are its files and its keys
  ...each(
    [],
    'id invoiceId quittungId subBookedAt externBilledAt externBilledReason statusBeforeInvoiced',
    'cancelledAt cancellationReason',
    'technicianPaid demontageTechnicianPaid technicianShareOverride technicianShareDerived',
    'technicianPaidWork demontageTechnicianPaidWork',
    'subcontractorAssignmentId originatedBySub transferredTo transferOrigin abnahmeProtokoll',
    'importPayloadHash subUpdateBaselineHash subRapportEdited',
    'subDeviationReceivedAt subDeviationSender subDeviationRapportModified subDeviationChangeNote',
    'emailSentAt emailSentTo emailSendCount completionReportSentAt completionReportSentTo',
    'completionSentFinal completionChangeNote changedAfterSend changedAfterInvoice',
    'isArchived archivedAt currentVersion restoreState',
    'stamps lastFolderPath writtenFiles photos documents',
  ),
} satisfies { readonly [Name in keyof Required<EstimateRecord>]: readonly JobFileKind[] }

/** Fields that nobody here knows go along. */
export function withTravellingFields(job: Partial<EstimateRecord>, kind: JobFileKind) {
  const copy = { ...job }
  for (const [name, kinds] of Object.entries<readonly JobFileKind[]>(TRAVELS)) {
    if (!kinds.includes(kind)) Reflect.deleteProperty(copy, name)
  }
  return copy
}
