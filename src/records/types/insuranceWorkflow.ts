import type { RecordStamp } from './stamp'

/** The figures of a split between insurer and customer, frozen when its invoices are made. */
export type SplitSnapshot = {
  /** Gross before discount, whatever the name says. */
  netRepairAmount?: number
  selbstbehalt?: number
  vatRate?: number
  vatAmount?: number
  insuranceAmount?: number
  customerAmount?: number
  effectiveCustomerAmount?: number
  workshopAbsorptionAmount?: number
  rentalAgreementId?: string
  rentalNumber?: string
  rentalBilledTo?: string
  rentalGrossTotal?: number
  rentalNetTotal?: number
  rentalVatAmount?: number
  rentalVatRate?: number
  rentalOnInsuranceHalf?: number
  rentalOnCustomerHalf?: number
  /** The rental was billed although the report has a replacement-car surcharge. */
  parkSurchargeOverride?: boolean
}

/** The insurance case of one job. */
export type InsuranceWorkflow = RecordStamp & {
  id: string
  estimateId?: string
  steps?: {
    insuranceCaseConfirmed?: boolean
    assignmentReady?: boolean
    sentToInsurance?: boolean
    splitInvoiceCreated?: boolean
  }
  region?: string

  /** Who bears the deductible: the customer, both, or the workshop. */
  deductibleMode?: 'full' | 'partial_absorb' | 'full_absorb'
  workshopAbsorptionType?: 'fixed' | 'percent'
  workshopAbsorptionValue?: number
  customerDocumentPolicy?: string
  vatMode?: 'private' | 'company_full_deduction'
  kopieRapport?: boolean
  kopieRechnung?: boolean
  includeDeckblatt?: boolean
  officeId?: string
  rentalBilling?: 'insurance' | 'customer' | 'none'
  rentalAgreementId?: string

  insuranceInvoiceId?: string
  customerInvoiceId?: string
  splitSnapshot?: SplitSnapshot
  /** In percent, of the job: it went as the insurer was billed, and no later split knows of it. */
  removedDiscount?: number

  sentToInsuranceAt?: string
  insuranceSentAttachments?: string[]
  insuranceInvoiceSentAt?: string
  kopieRapportSentAt?: string
  kopieRechnungSentAt?: string
  customerInvoiceSentAt?: string
}
