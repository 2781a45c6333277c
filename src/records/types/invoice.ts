import type { DocumentStatus } from '../../engine/documentTypes'
import type { CustomerSnapshot } from './estimate'
import type { PartyId, RecordStamp, WrittenFiles } from './stamp'

/**
 * How the amount of a job came about, as printed under its line. Amounts are in the currency of the
 * invoice. What is 0 is left out.
 */
export type InvoiceRowFigures = {
  /** Work in `awUnit`: work units, hours or the units of the Belgian grid. */
  ausbeulAW?: number
  demontageAW?: number
  awUnit?: 'AW' | 'Std' | 'UT'
  awPerHour?: number
  hourlyRate?: number
  /** The rate is that of dent repair alone. */
  rateKind?: 'ausbeul'
  /** Where it differs from `hourlyRate`. */
  demontageRate?: number
  demontagePauschal?: number
  consumables?: number
  /** Flat rates by their text keys, in `awUnit`, with the number of panels. */
  extras?: { key: string; aw: number; count?: number }[]
  teile?: number
  fremdleistungen?: number
  nebenkosten?: number
  /** There is a discount, but not on these. */
  discountExclTeile?: boolean
  discountExclFremd?: boolean
  discountExclNebenkosten?: boolean
  discountAmount?: number
  discountPercent?: number

  /** The rest stands on invoices of subcontractors. */
  surcharges?: number
  subModelType?: 'aw_rate' | 'percentage'
  subBase?: number
  subPercentage?: number
  subExclusionKeys?: string[]
  subConsumablesSharePct?: number
  subAusbeulAmount?: number
  subDemontageAmount?: number
}

export type InvoiceLine = {
  jobId?: string
  /** Display date of job lines, calendar day of manual lines. */
  date?: string
  vehicle?: string
  /** Of the job or of the credited invoice. "RENTAL", "DEDUCTION" and "INSURANCE_COVER" are no jobs. */
  reportNumber?: string
  /** Net; gross on split halves. */
  amount?: number
  /** A line with both is summed as stored. */
  vatAmount?: number
  vatRate?: number
  /** Of a job, where its report rounds the VAT otherwise than the bill would. */
  vatOfReport?: number
  /** Of the e-invoice, on imported lines. */
  vatCategoryCode?: string
  unitCode?: string
  /** Printed under the line. */
  figures?: InvoiceRowFigures
  description?: string
  quantity?: number
  unitPrice?: number
  damageKind?: string
}

export type InvoiceTotals = {
  netTotal?: number
  vatAmount?: number
  gross?: number
  /** Percentage, 0 when no VAT is charged. */
  vatRate?: number
}

/** The customer at the time of billing, with what rentals and insurance splits add. */
export type InvoiceCustomerSnapshot = CustomerSnapshot & {
  rentalAgreementId?: string
  rentalNumber?: string
  rentalVehicleStr?: string
  rentalPlate?: string
  rentalPeriodLabel?: string
  rentalDays?: number
  rentalDailyRateGross?: number
  rentalBilledTo?: string
  rentalGrossTotal?: number
  rentalNetTotal?: number
  rentalVatRate?: number
  rentalVatAmount?: number
  rentalBilledAmount?: number

  claimNumber?: string
  policyNumber?: string
  deductibleAmount?: number
  grossTotal?: number
  reportNumber?: string
  vehicleStr?: string
  licensePlate?: string
  dateStr?: string
  vatMode?: 'full_vat' | 'simplified'
  repairNetTotal?: number
  repairVatRate?: number
  repairVatAmount?: number
  insuranceAmount?: number
  insuranceName?: string
  directInsurancePayment?: number
  directInsuranceInvoiceNumber?: string
}

type Links = {
  creditNoteForInvoiceId?: string
  creditNoteForInvoiceNumber?: string
  creditNoteReason?: string
  creditedByInvoiceId?: string
  creditedByInvoiceNumber?: string
  /** All cancelled ones whose place it took. Earlier releases name just one of them. */
  replacesInvoiceIds?: string[]
  replacesInvoiceId?: string
  replacesInvoiceNumber?: string
  replacedByInvoiceId?: string
  replacedByInvoiceNumber?: string
  splitPairInvoiceId?: string
  splitPairInvoiceNumber?: string
  rentalAgreementId?: string
  rentalAutoAdded?: boolean
}

/** Of each job that is billed. */
export type JobNames = { [jobId: string]: { orderNo?: string; rego?: string; vin?: string } }

type Delivery = {
  /** As they stood when the invoice was locked. */
  fixedNames?: JobNames
  emailSentAt?: string
  emailSentTo?: string
  emailSendCount?: number
  deliveredAt?: string
  /** First printed or downloaded: since then somebody may hold it. */
  printedAt?: string
  changedAfterSend?: boolean
  firstReminderSentAt?: string
  /** The severest reminder that went out since then: 0 is the friendliest. */
  mahnstufe?: number
  /** Of demo and older rows. */
  secondReminderSentAt?: string
}

export type WriteOffReason =
  'assessment_kuerzung' | 'stundensatz_cap' | 'betterment_abzug' | 'kulanz' | 'uneinbringlich'

/**
 * Money that came in or, below zero, was paid back. What was entered stays as it is: later only marks
 * are added. A payment that goes over to another invoice keeps its id.
 */
export type InvoicePayment = {
  id: string
  amount: number
  /** Calendar day. */
  day?: string
  note?: string
  recordedAt?: string
  recordedByDeviceId?: string
  /** It was entered by mistake. That counts wherever the entry stands. */
  takenBackAt?: string
  /**
   * An earlier release had it in its sum while the invoice was cancelled. What that release billed
   * instead has the money without naming it.
   */
  wasInSum?: boolean
  /** The cancelled invoice whose sum an earlier release has taken over into this entry. */
  takenFrom?: string
}

type Payment = {
  payments?: InvoicePayment[]
  /** Those that count on another invoice by now. */
  paymentsElsewhere?: string[]
  /** Calendar day on which a credit note was set to paid. */
  paidBackOn?: string
  /** Before "Rechnung bezahlt", which doesn't stay when the payment is taken back. */
  paidPriorStatus?: DocumentStatus
  /** This and the next three follow from `payments`, for lists, papers and earlier releases. */
  actualPaymentAmount?: number
  paymentReceivedAt?: string
  paymentNote?: string
  paymentRecordedAt?: string
  /** Received in the home currency for an invoice in another one. */
  manualChfAmount?: number
  manualChfNote?: string
  manualChfSetAt?: string
  writeOffAmount?: number
  writeOffReason?: WriteOffReason
  writeOffTreatment?: 'expense' | 'credit_note'
  writeOffNote?: string
  writeOffAt?: string
  writeOffCreditNoteId?: string
  writeOffPriorStatus?: DocumentStatus
}

export type InvoiceCancellation = Pick<
  InvoiceRecord,
  'invoiceStatus' | 'cancelledAt' | 'cancellationReason'
>

/** Every invoice and credit note of the business. */
export type InvoiceRecord = RecordStamp &
  Links &
  Delivery &
  Payment & {
    id: string
    /** The empty text while a draft. */
    invoiceNumber?: string
    currentVersion?: number

    /** Absent when billed from jobs; imported rows may say "invoice" for the same. */
    invoiceType?: 'manual' | 'credit_note' | 'invoice'
    invoiceSubType?: 'insurance_full' | 'insurance_direct' | 'customer_deductible' | 'sub_invoice'
    invoiceStatus?: DocumentStatus

    customerId?: PartyId | null
    customerName?: string
    customerSnapshot?: InvoiceCustomerSnapshot | null
    kostenStellNr?: string
    buyerReference?: string

    jobIds?: string[]
    /** Single job of records without `jobIds`. */
    estimateId?: string
    lines?: InvoiceLine[]
    totals?: InvoiceTotals
    currency?: string
    region?: string
    vatExemptionType?: 'small_business' | 'reverse_charge' | 'out_of_scope_export'
    paymentTermsDays?: number
    /** Calendar days. */
    invoiceDate?: string
    dueDate?: string

    issuedAt?: string
    issuedByDeviceId?: string
    /** From the writing of a number until it is verified in the work folder. */
    issueIncomplete?: boolean
    /** Its printed form, among the invoices of the year. */
    writtenFiles?: WrittenFiles

    cancelledAt?: string
    cancellationReason?: string
    isArchived?: boolean
    archivedAt?: string

    manualIntroText?: string
    manualClosingText?: string
    invoiceCategory?: string
    manualDamageType?: 'hagel' | 'park'
    subCompletionInfo?: {
      sentAt?: string
      sentTo?: string
      changeNote?: string
      rapportModified?: boolean
    }
  }
