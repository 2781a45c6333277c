import type { TextKey, TextTable } from '../../locales/types'
import { changedFields } from '../../utils/changedFields'

/** What a change is about, in the words of the trade, with the fields that belong to it. */
const CATEGORIES = {
  status: [
    'conflictFieldStatus',
    'status invoiceStatus isArchived archivedAt deliveredAt statusBeforeInvoiced cancelledAt',
    'cancellationReason returnedAt',
  ],
  number: [
    'conflictFieldNumber',
    'kvaNr reportNumber invoiceNumber kostenStellNr previousDocumentNumber receiptNumber',
    'rentalNumber',
  ],
  amount: [
    'conflictFieldAmount',
    'totalCHF totals previousTotal actualPaymentAmount manualChfAmount grossTotal netTotal',
  ],
  customer: [
    'conflictFieldCustomer',
    'customerName city customerId customerCompany customerAddress customerCountry',
  ],
  vehicle: ['conflictFieldVehicle', 'rego insurance vehicleSummary vehicleSnapshot'],
  jobContent: ['conflictFieldJobContent', 'estimatePayload documentType jobType'],
  invoiceLines: ['conflictFieldInvoiceLines', 'lines items'],
  invoiceType: ['conflictFieldInvoiceType', 'invoiceType invoiceSubType'],
  invoiceLink: [
    'conflictFieldInvoiceLink',
    'invoiceId jobIds creditNoteForInvoiceId creditNoteForInvoiceNumber creditedByInvoiceId',
    'creditedByInvoiceNumber replacesInvoiceId replacesInvoiceNumber replacedByInvoiceId',
    'replacedByInvoiceNumber splitPairInvoiceId splitPairInvoiceNumber insuranceWorkflowId',
    'subcontractorAssignmentId quittungId receiptId',
  ],
  payment: [
    'conflictFieldPayment',
    'paymentReceivedAt paymentNote paymentRecordedAt manualChfNote manualChfSetAt selbstbehalt',
    'paymentMethod paymentMethodOther paymentDate paymentAmount dueDate paymentTermsDays',
    'technicianPaid demontageTechnicianPaid technicianShareOverride',
  ],
  creditNote: ['conflictFieldCreditNote', 'creditNoteReason'],
  email: [
    'conflictFieldEmail',
    'emailSentAt emailSentTo changedAfterSend changedAfterInvoice customerNotifiedAt',
    'customerNotifiedTo emailSendCount',
  ],
  subWorkflow: [
    'conflictFieldSubWorkflow',
    'subJobOrigin importPayloadHash completionReportSentAt completionReportSentTo',
    'completionChangeNote subDeviationReceivedAt subDeviationSender subDeviationChangeNote',
    'subDeviationRapportModified subCompletionInfo',
  ],
  approval: [
    'conflictFieldApproval',
    'customerApprovedAt customerApprovedBy customerApprovedByEmail customerApprovalPlace',
    'customerApprovalVersion customerApprovalSignature customerApprovalSignatureType',
    'customerApprovalSnapshot changedAfterApproval',
  ],
  version: ['conflictFieldVersion', 'currentVersion'],
  restore: ['conflictFieldRestore', 'restoreState restoredAt lastAssetRepairAt'],
  settings: ['conflictFieldSettings', 'region currencyOverride divider currency'],
} as const satisfies { [category: string]: readonly [TextKey, ...string[]] }

export type ChangeCategory = keyof typeof CATEGORIES | 'other'

const CATEGORY_OF = new Map(
  Object.entries(CATEGORIES).flatMap(([category, [, ...lists]]) =>
    lists.flatMap((list) =>
      list.split(' ').map((field) => [field, category as keyof typeof CATEGORIES] as const),
    ),
  ),
)

export const fieldChangeCategory = (field: string): ChangeCategory =>
  CATEGORY_OF.get(field) ?? 'other'

/** A field that nobody has named yet stands for itself. */
export function conflictFieldLabel(field: string, t: TextTable) {
  const category = CATEGORY_OF.get(field)
  return category ? t[CATEGORIES[category][0]] : field
}

/** Each label once. What is kept of a customer changes with him, and that is said already. */
export function conflictFieldBuckets(fields: readonly string[], t: TextTable) {
  const shown = fields.filter((field) => field !== 'customerSnapshot' && !field.startsWith('_'))
  return [...new Set(shown.map((field) => conflictFieldLabel(field, t)))]
}

/** What each save sets, what devices know by themselves, and lists that are counted instead. */
const UNSEEN = new Set([
  ...['updatedAt', 'createdAt', 'version', 'stamps', 'lastEditedByDeviceId'],
  ...['photos', 'documents', 'photoCount', 'lastFolderPath', 'technicianShareDerived'],
  ...['writtenFiles', 'issueIncomplete'],
])

/** Photos with all their bytes would take long to compare. */
const seenFields = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([field]) => !UNSEEN.has(field)))

/** The fields in which two states of a record differ, those of the first one before the others. */
export const listChangedTopLevelFields = (previous: object, current: object) =>
  Object.keys(changedFields<object>(seenFields(previous), seenFields(current)))
