import { isInvoiceCancelled, isWithCustomer } from '../invoices/invoiceFacts'
import { keepLasting } from '../invoices/keepLasting'
import { JOB_FIELDS } from '../jobs/jobFields'
import { each } from '../sanitizing/shape'
import type { AbtretungRecord } from '../types/assignment'
import type { EstimateRecord } from '../types/estimate'
import type { InsuranceWorkflow } from '../types/insuranceWorkflow'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'
import type { RecordStamp } from '../types/stamp'
import type { SubAssignment } from '../types/subAssignment'
import type { SubBillingStatement } from '../types/subBillingStatement'
import type { FieldRule, FieldsRule } from './fieldRules'

/** The records that several people can change at once, by the name of their table. */
export type StampedRows = {
  estimates: EstimateRecord
  invoices: InvoiceRecord
  receipts: ReceiptRecord
  rentalAgreements: RentalAgreementRecord
  assignments: AbtretungRecord
  insurance_workflows: InsuranceWorkflow
  sub_assignments: SubAssignment
  sub_billing_statements: SubBillingStatement
}

export type StampedTable = keyof StampedRows

/** The compiler asks for the line of a new field. */
type PartsOf<Row> = { readonly [Name in keyof Required<Row>]: FieldRule }

/** How the copies of one kind of record are compared and mixed. */
export type RecordParts = FieldsRule & {
  /** Where two people changed one of these, all of them come from the same copy; the first leads. */
  together?: readonly string[]
  /**
   * The part that the customer has on paper, and whether he has it: then no other copy of it counts,
   * however new.
   */
  paper?: { part: string; isOut: (record: never) => boolean }
  /** The part that saves renew by themselves, and as of when: the newest counts where nobody changed it. */
  renewed?: { part: string; renewedAt: (record: never) => number }
  /** Fields that the program fills in: where copies differ in nothing else, nobody can say which is right. */
  noted?: readonly string[]
  /** What no copy can take from another one, whichever stands. */
  lasting?: {
    /** Gives the same record where it holds all of that. */
    keep: (record: never, copies: readonly never[]) => object
    /** Then nobody is asked which value counts. */
    isSettled: (part: string, copies: readonly never[]) => boolean
  }
}

const STAMP: PartsOf<RecordStamp & { id: string }> = each(
  null,
  'id createdAt updatedAt version lastEditedByDeviceId stamps',
)

/** Of photos and documents: that they are there is one thing, how they look another. */
const attached = (list: 'photos' | 'documents'): FieldRule => ({
  whole: list,
  place: 'sortOrder',
  rows: (id) => ({
    fields: {
      id: `${list}.${id}`,
      ...each(`${list}.${id}.look`, 'caption rotation filename category'),
      turnedAt: `${list}.${id}.turn`,
      ...each(
        { copiedFrom: `${list}.${id}.turn`, isNeverEmptied: true as const },
        'contentHash sizeBytes',
      ),
    },
    // Bytes and paths differ between devices that hold the same photos.
    rest: () => null,
  }),
})

const eachKeyOf = (name: string): FieldRule => ({ fields: {}, rest: (key) => `${name}.${key}` })

const JOB: PartsOf<EstimateRecord> = {
  ...STAMP,
  estimatePayload: {
    fields: Object.fromEntries(
      Object.entries(JOB_FIELDS).map(([name, { part = 'entries' }]) => [name, part]),
    ),
    rest: () => 'entries',
  },
  ...each('entries', 'region currencyOverride'),
  selbstbehalt: 'selbstbehalt',
  customerSnapshot: 'customer',
  ...each('number', 'documentType jobType reportNumber previousDocumentNumber'),
  ...each('status', 'status statusBeforeInvoiced cancelledAt cancellationReason'),
  ...each('archive', 'isArchived archivedAt'),
  technicianShareOverride: 'technicianShareOverride',
  technicianPaid: eachKeyOf('technicianPaid'),
  technicianPaidWork: eachKeyOf('technicianPaid'),
  demontageTechnicianPaid: eachKeyOf('demontageTechnicianPaid'),
  demontageTechnicianPaidWork: eachKeyOf('demontageTechnicianPaid'),
  ...each('externBilled', 'externBilledAt externBilledReason'),
  subBookedAt: 'subBookedAt',
  ...each('email', 'emailSentAt emailSentTo emailSendCount'),
  ...each('customerNotified', 'customerNotifiedAt customerNotifiedTo'),
  ...each(
    'completion',
    'completionReportSentAt completionReportSentTo completionSentFinal completionChangeNote',
    'importPayloadHash',
  ),
  ...each(
    'approval',
    'customerApprovedAt customerApprovedBy customerApprovalPlace customerApprovalVersion',
    'customerApprovalSignature customerApprovalSignatureType customerApprovalSnapshot',
  ),
  abnahmeProtokoll: 'protocol',
  changedAfterSend: 'changedAfterSend',
  changedAfterInvoice: 'changedAfterInvoice',
  changedAfterApproval: 'changedAfterApproval',
  ...each('restored', 'restoredAt restoreState lastAssetRepairAt'),
  subJobOrigin: 'subJobOrigin',
  originatedBySub: 'originatedBySub',
  subcontractorAssignmentId: 'subcontractorAssignmentId',
  ...each('subRapport', 'subRapportEdited subUpdateBaselineHash'),
  ...each(
    'subDeviation',
    'subDeviationReceivedAt subDeviationSender subDeviationRapportModified subDeviationChangeNote',
  ),
  transferredTo: 'transferredTo',
  transferOrigin: 'transferOrigin',
  photos: attached('photos'),
  documents: attached('documents'),

  ...each({ copiedFrom: 'customer' }, 'customerName city'),
  rego: { copiedFrom: 'vehicle.licensePlate' },
  insurance: { copiedFrom: 'vehicle.insurance' },
  kvaNr: { copiedFrom: 'auftragsNr' },

  // They follow from the content, or from the record on the other side of a link.
  ...each(null, 'totalCHF technicianShareDerived'),
  ...each(null, 'invoiceId quittungId currentVersion lastFolderPath writtenFiles photoCount'),
}

const INVOICE: PartsOf<InvoiceRecord> = {
  ...STAMP,
  ...each(
    'paper',
    'invoiceNumber invoiceType invoiceSubType customerId customerName customerSnapshot',
    'kostenStellNr buyerReference jobIds estimateId lines totals currency region vatExemptionType',
    'paymentTermsDays invoiceDate dueDate issuedAt issuedByDeviceId manualIntroText',
    'manualClosingText invoiceCategory manualDamageType subCompletionInfo rentalAgreementId',
    'rentalAutoAdded creditNoteForInvoiceId creditNoteForInvoiceNumber creditNoteReason',
    'replacesInvoiceIds replacesInvoiceId replacesInvoiceNumber',
    'splitPairInvoiceId splitPairInvoiceNumber',
    'emailSentAt emailSentTo emailSendCount deliveredAt changedAfterSend',
    'mahnstufe firstReminderSentAt secondReminderSentAt',
  ),
  ...each(
    'state',
    'invoiceStatus cancelledAt cancellationReason',
    'writeOffAmount writeOffReason writeOffTreatment writeOffNote writeOffAt writeOffCreditNoteId',
    'writeOffPriorStatus paidPriorStatus paidBackOn',
  ),
  payments: 'payments',
  ...each('homeAmount', 'manualChfAmount manualChfNote manualChfSetAt'),
  ...each('archive', 'isArchived archivedAt'),
  fixedNames: 'fixedNames',
  printedAt: 'printedAt',
  ...each(null, 'creditedByInvoiceId creditedByInvoiceNumber replacedByInvoiceId'),
  // They follow from the payments, and from the other invoices that hold them.
  ...each(null, 'actualPaymentAmount paymentReceivedAt paymentNote paymentRecordedAt'),
  ...each(
    null,
    'paymentsElsewhere replacedByInvoiceNumber currentVersion issueIncomplete writtenFiles',
  ),
}

const RECEIPT: PartsOf<ReceiptRecord> = {
  ...STAMP,
  ...each(
    'paper',
    'receiptNumber rapportId rapportNumber customerCompany customerName customerAddress',
    'customerCountry vehicleSummary repairDate currency netTotal vatRate vatAmount grossTotal',
    'isMwstPflichtig items rentalAgreementId rental paymentMethod paymentMethodOther paymentDate',
    'paymentAmount signature signatureType signedBy place signedAt',
    'operatorSignature operatorSignatureType operatorSignedBy',
  ),
  ...each('state', 'status cancelledAt cancellationReason'),
  pdfRelativePath: null,
}

const RENTAL: PartsOf<RentalAgreementRecord> = {
  ...STAMP,
  ...each(
    'paper',
    'rentalNumber rapportId rapportNumber replacesRentalId customerCompany customerName',
    'customerAddress customerCountry vehicleSnapshot startDate startTime endDate endTime days',
    'dailyRateGross kostenlos currency vatRate netTotal vatAmount grossTotal termsSnapshot',
    'excessSnapshot includedSnapshot paymentMethod paymentMethodOther',
    'signature signatureType signedBy place signedAt',
    'operatorSignature operatorSignatureType operatorSignedBy',
  ),
  returnedAt: 'return',
  ...each('state', 'status cancelledAt cancellationReason'),
  ...each(null, 'replacedByRentalId invoiceId receiptId pdfRelativePath'),
}

const ASSIGNMENT: PartsOf<AbtretungRecord> = {
  ...STAMP,
  ...each(
    'paper',
    'assignmentNumber estimateId customerSnapshot vehicleSnapshot insuranceCompany',
    'insuranceAddress insuranceEmail policyNumber claimNumber damageDate repairDate documentDate',
    'reportNumber repairAmount currency signatureType signatureData signerName signedAt consentText',
    'region abtretungPara1 abtretungPara2 assignee selbstbehalt',
  ),
  ...each('state', 'status emailSentAt emailSentTo'),
}

const INSURANCE_CASE: PartsOf<InsuranceWorkflow> = {
  ...STAMP,
  ...each(
    'content',
    'estimateId region deductibleMode workshopAbsorptionType workshopAbsorptionValue',
    'customerDocumentPolicy vatMode kopieRapport kopieRechnung includeDeckblatt officeId',
    'rentalBilling rentalAgreementId',
  ),
  steps: { fields: { splitInvoiceCreated: 'split' }, rest: () => 'state' },
  ...each('split', 'insuranceInvoiceId customerInvoiceId splitSnapshot removedDiscount'),
  ...each(
    'state',
    'sentToInsuranceAt insuranceSentAttachments insuranceInvoiceSentAt kopieRapportSentAt',
    'kopieRechnungSentAt customerInvoiceSentAt',
  ),
}

const SUB_ASSIGNMENT: PartsOf<SubAssignment> = {
  ...STAMP,
  ...each(
    'content',
    'estimateId subcontractorId subcontractorSnapshot paymentModel parkPaymentModel',
    'paymentTermsDays permissions agreedAmount currency notes appointmentDate appointmentTime',
    'region workOrderNumber workOrderDisplayMode',
  ),
  ...each(
    'state',
    'workStatus assignedAt completedAt workOrderSentAt workOrderSentTo rapportSentAt rapportSentTo',
    'workOrderPrintedAt rapportSentVariant',
    'jobExportSentAt jobExportSentTo exportPayloadHash exchangedEntries figuresChangedAt',
    'completionReportReceivedAt completionReportEstimateId rapportModified workWrittenAt',
  ),
  ...each(
    'payment',
    'paymentStatus isExternallyBilled paidAt paidAmount paidBefore subBillingStatementId',
    'billingGeneratedAt isStatementOutdated',
  ),
}

const STATEMENT: PartsOf<SubBillingStatement> = {
  ...STAMP,
  ...each(
    'content',
    'statementNumber subcontractorId subcontractorSnapshot periodFrom periodTo lines totals',
    'currency region',
  ),
  ...each('state', 'emailSentAt emailSentTo'),
  // "Bezahlt" is a status here.
  ...each('payment', 'status paidAt paymentReference'),
}

/** Unknown fields of papers belong to what the customer got. */
const paperOf = <Row>(fields: PartsOf<Row>, isOut: (record: Row) => boolean): RecordParts => ({
  fields,
  rest: () => 'paper',
  paper: { part: 'paper', isOut },
})

/** Money that came in, since when somebody may hold it, and that it was cancelled. */
const LASTING_OF_INVOICES: RecordParts['lasting'] = {
  keep: keepLasting,
  isSettled: (part, copies: readonly InvoiceRecord[]) =>
    part === 'payments' ||
    part === 'printedAt' ||
    (part === 'state' && copies.some(isInvoiceCancelled)),
}

const isSigned = ({ signedAt }: { signedAt?: string }) => Boolean(signedAt)

export const RECORD_PARTS = {
  estimates: {
    fields: JOB,
    rest: (name) => name,
    // Nobody is billed by the rates of another customer.
    together: ['entries', 'customer'],
    renewed: {
      part: 'customer',
      renewedAt: ({ customerSnapshot }: EstimateRecord) => customerSnapshot?.updatedAt ?? 0,
    },
  },
  invoices: {
    ...paperOf(INVOICE, isWithCustomer),
    noted: ['issuedAt', 'issuedByDeviceId', 'dueDate'],
    lasting: LASTING_OF_INVOICES,
  },
  receipts: paperOf(RECEIPT, isSigned),
  rentalAgreements: paperOf(RENTAL, isSigned),
  assignments: paperOf(ASSIGNMENT, isSigned),
  insurance_workflows: { fields: INSURANCE_CASE, rest: () => 'content' },
  sub_assignments: { fields: SUB_ASSIGNMENT, rest: () => 'content' },
  sub_billing_statements: { fields: STATEMENT, rest: () => 'content' },
} as const satisfies Record<StampedTable, RecordParts>

/** Each save renews what is known of somebody in the address book. That is no change of the job. */
export function withoutCopies<Job extends Pick<EstimateRecord, 'estimatePayload'>>(job: Job): Job {
  const { customerSnapshot, ...entries } = job.estimatePayload ?? {}
  return entries.customerId
    ? { ...job, estimatePayload: entries, customerSnapshot: undefined }
    : job
}
