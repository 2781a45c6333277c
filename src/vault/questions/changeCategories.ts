/*
 * Finds the fields in which two states of a record differ and puts them into words that a user
 * knows. One table assigns each known field to a category or marks it as unseen, and both halves
 * rest on it: the comparison leaves unseen fields out, and the labels are looked up by category. A
 * caller usually lists the changed fields first and hands the names on for labelling. Nothing is
 * stored between calls, and the records passed in are not changed.
 */
import { isRecord, ownEntry } from '../../engine/values'
import type { TextKey, TextTable } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { changedFields } from '../../utils/changedFields'

/** What a change is about, in the words of the trade. */
const LABELS = {
  status: 'conflictFieldStatus',
  number: 'conflictFieldNumber',
  amount: 'conflictFieldAmount',
  customer: 'conflictFieldCustomer',
  vehicle: 'conflictFieldVehicle',
  jobContent: 'conflictFieldJobContent',
  invoiceLines: 'conflictFieldInvoiceLines',
  invoiceType: 'conflictFieldInvoiceType',
  invoiceLink: 'conflictFieldInvoiceLink',
  payment: 'conflictFieldPayment',
  creditNote: 'conflictFieldCreditNote',
  email: 'conflictFieldEmail',
  subWorkflow: 'conflictFieldSubWorkflow',
  approval: 'conflictFieldApproval',
  version: 'conflictFieldVersion',
  restore: 'conflictFieldRestore',
  settings: 'conflictFieldSettings',
  rental: 'mietvertrag',
  vat: 'mwst',
  date: 'exportColDate',
  text: 'emailBodyLabel',
  signature: 'unterschrift',
  acceptance: 'abnahmePdfTitle',
  other: 'documentsCategoryOther',
} as const satisfies { [category: string]: TextKey }

/**
 * Derived from the keys of LABELS, so a new category needs only its line there, with a text key
 * that exists in the locales.
 */
export type ChangeCategory = keyof typeof LABELS

/**
 * One union for all four kinds of record, so a name that occurs in several of them, such as
 * status, has the same category everywhere.
 */
type Field =
  keyof EstimateRecord | keyof InvoiceRecord | keyof ReceiptRecord | keyof RentalAgreementRecord

/** What each save sets, what devices know by themselves, and lists that are counted instead. */
const UNSEEN = null

/**
 * No name of Field may be absent, so a field added to one of the record types does not compile
 * until somebody has decided here whether users see it. Choosing UNSEEN has a price: a record that
 * differs in such a field alone yields an empty list from listChangedTopLevelFields. A category
 * keeps the field in the comparison, and even 'other' does so, as with customerSnapshot.
 */
const CATEGORY_OF: { readonly [Name in Field]: ChangeCategory | typeof UNSEEN } = {
  status: 'status',
  invoiceStatus: 'status',
  isArchived: 'status',
  archivedAt: 'status',
  deliveredAt: 'status',
  statusBeforeInvoiced: 'status',
  cancelledAt: 'status',
  cancellationReason: 'status',
  returnedAt: 'status',
  externBilledAt: 'status',
  externBilledReason: 'status',
  transferredTo: 'status',
  kvaNr: 'number',
  reportNumber: 'number',
  invoiceNumber: 'number',
  kostenStellNr: 'number',
  previousDocumentNumber: 'number',
  receiptNumber: 'number',
  rentalNumber: 'number',
  buyerReference: 'number',
  totalCHF: 'amount',
  totals: 'amount',
  actualPaymentAmount: 'amount',
  manualChfAmount: 'amount',
  grossTotal: 'amount',
  netTotal: 'amount',
  customerName: 'customer',
  city: 'customer',
  customerId: 'customer',
  customerCompany: 'customer',
  customerAddress: 'customer',
  customerCountry: 'customer',
  rego: 'vehicle',
  insurance: 'vehicle',
  vehicleSummary: 'vehicle',
  vehicleSnapshot: 'vehicle',
  estimatePayload: 'jobContent',
  documentType: 'jobContent',
  jobType: 'jobContent',
  lines: 'invoiceLines',
  items: 'invoiceLines',
  manualDamageType: 'invoiceLines',
  invoiceType: 'invoiceType',
  invoiceSubType: 'invoiceType',
  invoiceCategory: 'invoiceType',
  invoiceId: 'invoiceLink',
  jobIds: 'invoiceLink',
  creditNoteForInvoiceId: 'invoiceLink',
  creditNoteForInvoiceNumber: 'invoiceLink',
  creditedByInvoiceId: 'invoiceLink',
  creditedByInvoiceNumber: 'invoiceLink',
  replacesInvoiceId: 'invoiceLink',
  replacesInvoiceNumber: 'invoiceLink',
  replacedByInvoiceId: 'invoiceLink',
  replacedByInvoiceNumber: 'invoiceLink',
  splitPairInvoiceId: 'invoiceLink',
  splitPairInvoiceNumber: 'invoiceLink',
  subcontractorAssignmentId: 'invoiceLink',
  quittungId: 'invoiceLink',
  receiptId: 'invoiceLink',
  estimateId: 'invoiceLink',
  rapportId: 'invoiceLink',
  rapportNumber: 'invoiceLink',
  rentalAgreementId: 'invoiceLink',
  replacedByRentalId: 'invoiceLink',
  replacesInvoiceIds: 'invoiceLink',
  replacesRentalId: 'invoiceLink',
  writeOffCreditNoteId: 'invoiceLink',
  paymentReceivedAt: 'payment',
  paymentNote: 'payment',
  paymentRecordedAt: 'payment',
  manualChfNote: 'payment',
  manualChfSetAt: 'payment',
  selbstbehalt: 'payment',
  paymentMethod: 'payment',
  paymentMethodOther: 'payment',
  paymentDate: 'payment',
  paymentAmount: 'payment',
  dueDate: 'payment',
  paymentTermsDays: 'payment',
  technicianPaid: 'payment',
  demontageTechnicianPaid: 'payment',
  technicianPaidWork: 'payment',
  demontageTechnicianPaidWork: 'payment',
  technicianShareOverride: 'payment',
  payments: 'payment',
  paymentsElsewhere: 'payment',
  writeOffAmount: 'payment',
  writeOffAt: 'payment',
  writeOffNote: 'payment',
  writeOffReason: 'payment',
  writeOffTreatment: 'payment',
  creditNoteReason: 'creditNote',
  emailSentAt: 'email',
  emailSentTo: 'email',
  changedAfterSend: 'email',
  changedAfterInvoice: 'email',
  customerNotifiedAt: 'email',
  customerNotifiedTo: 'email',
  emailSendCount: 'email',
  firstReminderSentAt: 'email',
  secondReminderSentAt: 'email',
  mahnstufe: 'email',
  subJobOrigin: 'subWorkflow',
  importPayloadHash: 'subWorkflow',
  completionReportSentAt: 'subWorkflow',
  completionReportSentTo: 'subWorkflow',
  completionChangeNote: 'subWorkflow',
  subDeviationReceivedAt: 'subWorkflow',
  subDeviationSender: 'subWorkflow',
  subDeviationChangeNote: 'subWorkflow',
  subDeviationRapportModified: 'subWorkflow',
  subCompletionInfo: 'subWorkflow',
  completionSentFinal: 'subWorkflow',
  subBookedAt: 'subWorkflow',
  originatedBySub: 'subWorkflow',
  subRapportEdited: 'subWorkflow',
  transferOrigin: 'subWorkflow',
  customerApprovedAt: 'approval',
  customerApprovedBy: 'approval',
  customerApprovalPlace: 'approval',
  customerApprovalVersion: 'approval',
  customerApprovalSignature: 'approval',
  customerApprovalSignatureType: 'approval',
  customerApprovalSnapshot: 'approval',
  changedAfterApproval: 'approval',
  currentVersion: 'version',
  restoreState: 'restore',
  restoredAt: 'restore',
  lastAssetRepairAt: 'restore',
  region: 'settings',
  currencyOverride: 'settings',
  currency: 'settings',
  dailyRateGross: 'rental',
  days: 'rental',
  startDate: 'rental',
  startTime: 'rental',
  endDate: 'rental',
  endTime: 'rental',
  kostenlos: 'rental',
  excessSnapshot: 'rental',
  includedSnapshot: 'rental',
  termsSnapshot: 'rental',
  rental: 'rental',
  rentalAutoAdded: 'rental',
  isMwstPflichtig: 'vat',
  vatAmount: 'vat',
  vatRate: 'vat',
  vatExemptionType: 'vat',
  invoiceDate: 'date',
  issuedAt: 'date',
  repairDate: 'date',
  manualIntroText: 'text',
  manualClosingText: 'text',
  signature: 'signature',
  signatureType: 'signature',
  signedAt: 'signature',
  signedBy: 'signature',
  place: 'signature',
  operatorSignature: 'signature',
  operatorSignatureType: 'signature',
  operatorSignedBy: 'signature',
  abnahmeProtokoll: 'acceptance',
  customerSnapshot: 'other',
  updatedAt: UNSEEN,
  createdAt: UNSEEN,
  version: UNSEEN,
  stamps: UNSEEN,
  lastEditedByDeviceId: UNSEEN,
  photos: UNSEEN,
  documents: UNSEEN,
  photoCount: UNSEEN,
  lastFolderPath: UNSEEN,
  technicianShareDerived: UNSEEN,
  writtenFiles: UNSEEN,
  issueIncomplete: UNSEEN,
  id: UNSEEN,
  pdfRelativePath: UNSEEN,
  printedAt: UNSEEN,
  fixedNames: UNSEEN,
  paidPriorStatus: UNSEEN,
  paidBackOn: UNSEEN,
  writeOffPriorStatus: UNSEEN,
  subUpdateBaselineHash: UNSEEN,
  issuedByDeviceId: UNSEEN,
}

/**
 * Two outcomes without a category have to be told apart. UNSEEN is null and means known but
 * hidden; seenFields compares strictly with it, so undefined would count as visible. Whoever
 * replaces null by undefined here would hide the fields of later releases as well.
 */
const categoryOf = (field: string) => ownEntry(CATEGORY_OF, field)

/** A later release may have other fields. */
export const fieldChangeCategory = (field: string): ChangeCategory => categoryOf(field) ?? 'other'

/**
 * Hides nothing by itself: for an unseen field such as updatedAt the null falls through to
 * 'other', and the caller gets that label. Names should therefore come from
 * listChangedTopLevelFields, which has already left such fields out.
 */
export const conflictFieldLabel = (field: string, t: TextTable) =>
  t[LABELS[fieldChangeCategory(field)]]

/** Each label once. What is kept of a customer changes with him, and that is said already. */
export function conflictFieldBuckets(fields: readonly string[], t: TextTable) {
  // The result can be empty although something has changed: if customerSnapshot is the only name
  // given, no label remains. An empty list of labels is thus no proof that two states are equal.
  const shown = fields.filter((field) => field !== 'customerSnapshot' && !field.startsWith('_'))
  // The set works on the finished texts, so two categories that read the same in a language also
  // merge. It keeps the order of first appearance: emailSentAt, status, emailSentTo give the label
  // for email and then the one for status.
  return [...new Set(shown.map((field) => conflictFieldLabel(field, t)))]
}

/** Whoever opens a job lays a copy of its customer there, and has changed nothing. */
function withoutCustomerCopy(payload: unknown) {
  // The payload comes in as unknown. Anything that is no record goes back as it is and is compared
  // whole, and taking undefined apart below would throw.
  if (!isRecord(payload)) return payload
  // Builds a new object without the copy, since the payload belongs to the caller's record and
  // must keep its customer. Only this one level is copied; the values inside are still shared, so
  // they may be compared but not changed. With { techniker: 'Ben' } before and the same plus a
  // customerSnapshot after, both sides come out as { techniker: 'Ben' }. The field
  // customerSnapshot at the top level of a record is not touched by this and still counts as a
  // difference.
  const { customerSnapshot, ...entries } = payload
  return entries
}

/** Photos with all their bytes would take long to compare. */
const seenFields = (record: object) =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([field]) => categoryOf(field) !== UNSEEN)
      .map(([field, value]) => [
        field,
        field === 'estimatePayload' ? withoutCustomerCopy(value) : value,
      ]),
  )

/** The fields in which two states of a record differ, those of the first one before the others. */
export const listChangedTopLevelFields = (previous: object, current: object) =>
  Object.keys(changedFields<object>(seenFields(previous), seenFields(current)))
