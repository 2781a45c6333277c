/*
 * Describes the kind of value for the fields of an invoice and fits a stored one to it in a single
 * pass. Lines, payments, totals and the customer snapshot have descriptions of their own, nested
 * in that of the invoice. The customer's basic fields and the written files come from the job's
 * descriptions, so a change there alters invoices, too.
 */
import type {
  InvoiceCustomerSnapshot,
  InvoiceLine,
  InvoicePayment,
  InvoiceRecord,
  InvoiceRowFigures,
  InvoiceTotals,
  JobNames,
} from '../types/invoice'
import type { RecordStamps } from '../types/stamp'
import { customerKinds, writtenFiles } from './jobShape'
import {
  anyRecord,
  each,
  flag,
  type Kind,
  listOf,
  mapOf,
  number,
  orNull,
  partyId,
  record,
  text,
} from './shape'

/** Its printer takes any figure as it comes. */
const figures = record<object>({}) as Kind<InvoiceRowFigures>

const line = record<InvoiceLine>({
  ...each(text, 'jobId date vehicle reportNumber vatCategoryCode unitCode description damageKind'),
  ...each(number, 'amount vatAmount vatRate vatOfReport quantity unitPrice'),
  figures,
})

/**
 * Starts from the fields that a contact has in the address book and adds what the invoice holds
 * about rental, insurance and repair. The contact's own updatedAt and archivedAt are numbers,
 * unlike the texts of those names on the invoice itself.
 */
const customer = record<InvoiceCustomerSnapshot>({
  ...customerKinds,
  ...each(
    text,
    'rentalAgreementId rentalNumber rentalVehicleStr rentalPlate rentalPeriodLabel rentalBilledTo',
    'claimNumber policyNumber reportNumber vehicleStr licensePlate dateStr vatMode insuranceName',
    'directInsuranceInvoiceNumber',
  ),
  ...each(
    number,
    'rentalDays rentalDailyRateGross rentalGrossTotal rentalNetTotal rentalVatRate',
    'rentalVatAmount rentalBilledAmount deductibleAmount grossTotal repairNetTotal repairVatRate',
    'repairVatAmount insuranceAmount directInsurancePayment',
  ),
})

/**
 * Fits the fields alone; whether the payment is usable is decided in the next step.
 */
const paymentFields = record<InvoicePayment>({
  ...each(text, 'id day note recordedAt recordedByDeviceId takenBackAt takenFrom'),
  amount: number,
  wasInSum: flag,
})

const payment: Kind<InvoicePayment> = (value) => {
  const read = paymentFields(value) as Partial<InvoicePayment> | undefined
  // A payment without an id or a readable amount is left out. The amount is compared with
  // undefined because 0 is a valid one: id 'p1' with amount 0 stays, id 'p1' without an amount
  // goes.
  return read?.id && read.amount !== undefined ? read : undefined
}

/**
 * The kinds say nothing about how fields depend on each other: totals are not summed from the
 * lines, nor is the status derived from the payments.
 */
const invoice = record<InvoiceRecord>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId invoiceNumber invoiceType invoiceSubType',
    'invoiceStatus customerName kostenStellNr buyerReference estimateId currency region',
    'vatExemptionType invoiceDate dueDate issuedAt issuedByDeviceId cancelledAt archivedAt',
    'cancellationReason manualIntroText manualClosingText invoiceCategory manualDamageType',
    'creditNoteForInvoiceId creditNoteForInvoiceNumber creditNoteReason creditedByInvoiceId',
    'creditedByInvoiceNumber replacesInvoiceId replacesInvoiceNumber replacedByInvoiceId',
    'replacedByInvoiceNumber splitPairInvoiceId splitPairInvoiceNumber rentalAgreementId',
    'emailSentAt emailSentTo deliveredAt printedAt firstReminderSentAt secondReminderSentAt',
    'paymentReceivedAt paymentNote paymentRecordedAt manualChfNote manualChfSetAt',
    'writeOffReason writeOffTreatment writeOffNote writeOffAt writeOffCreditNoteId',
    'writeOffPriorStatus paidPriorStatus paidBackOn',
  ),
  ...each(
    number,
    'version currentVersion paymentTermsDays emailSendCount mahnstufe actualPaymentAmount',
    'manualChfAmount writeOffAmount',
  ),
  ...each(flag, 'issueIncomplete isArchived changedAfterSend rentalAutoAdded'),
  customerId: orNull(partyId),
  customerSnapshot: orNull(customer),
  jobIds: listOf(text),
  replacesInvoiceIds: listOf(text),
  payments: listOf(payment),
  paymentsElsewhere: listOf(text),
  lines: listOf(line),
  totals: record<InvoiceTotals>(each(number, 'netTotal vatAmount gross vatRate')),
  subCompletionInfo: record<NonNullable<InvoiceRecord['subCompletionInfo']>>({
    ...each(text, 'sentAt sentTo changeNote'),
    rapportModified: flag,
  }),
  fixedNames: mapOf(record<JobNames[string]>(each(text, 'orderNo rego vin'))),
  writtenFiles,
  stamps: anyRecord<RecordStamps>(),
})

/** One invoice of an old release with a field of another kind would keep all from being shown. */
export const fitInvoiceShape = (value: object) => invoice(value) as InvoiceRecord
