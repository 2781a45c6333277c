import type { Vehicle } from './estimate'
import type { PaymentModel, SubPermissions } from './paymentModel'
import type { PartyId } from './stamp'

/** The terms of one job as they travelled with its file. */
export type AssignmentTerms = {
  paymentModel?: PaymentModel
  parkPaymentModel?: PaymentModel
  agreedAmount?: number
  currency?: string
  paymentTermsDays?: number
}

/** What both a principal and his subcontractor can enter in a job while a car is away. */
export type ExchangedEntries = {
  vehicle?: Vehicle | undefined
  notiz?: string | undefined
  documentDate?: string | undefined
}

export type ForwardParty = {
  subCompany?: string
  subEmail?: string
  forwardedAt?: string
}

/** How the principal's own work is taxed. */
export type SenderTax = {
  region?: string
  vatRate?: number
  mwstPflichtig?: boolean
  vatExemptionType?: string
}

/** On a job that this business does for a principal. */
export type SubJobOrigin = {
  /** Set on a report that this business started itself; absent on a received job. */
  subOriginKind?: 'sub_originated'
  senderCompany?: string
  senderContact?: string
  senderEmail?: string
  senderBranding?: {
    street?: string
    postalCode?: string
    city?: string
    state?: string
    country?: string
    phone?: string
    website?: string
    vatNumber?: string
    ownerName?: string
    bankName?: string
    iban?: string
    swift?: string
    logoDataUrl?: string
    logoMaxHeight?: number
    senderLanguage?: string
  }
  senderTax?: SenderTax
  auftraggeberId?: PartyId
  originalReportNumber?: string
  assignmentTerms?: AssignmentTerms
  /** What was agreed afterwards and entered by this business: the amount, or how it is worked out. */
  ownTerms?: 'amount' | 'model'
  permissions?: SubPermissions
  /** What the principal wrote for this business, and when the car is to be repaired. */
  notes?: string
  appointmentDate?: string
  appointmentTime?: string
  delegationId?: string
  /** Of the entries as they lay in the principal's file: by it he finds the job again. */
  exportPayloadHash?: string
  /** Of the file that brought the job as it is. */
  exportedAt?: string
  /** When the file was written that brought the work as it is. */
  workWrittenAt?: string
  forwardedFrom?: ForwardParty
  forwardedTo?: ForwardParty
  importedAt?: string
  formatVersion?: number
}

/** The figures on which a subcontractor's remuneration is based. */
export type SubJobExtras = {
  totalAW?: number
  demontageAW?: number
  preparationAW?: number
  preparationCost?: number
  consumablesNet?: number
  customerDiscountPercent?: number
  parkTotalAW?: number
  parkSurchargesTotal?: number
  /** The part of the job's net of which the subcontractor has a share. */
  netAfterDiscount?: number
  /** What an hourly rate shares of them, which not every tariff does. */
  consumables?: number
}

/** On a report that came back from a subcontractor. */
export type OriginatedBySub = {
  subId?: PartyId
  subCompany?: string
  subRapportNumber?: string
  subOriginKind?: string
  importedAt?: string
  assignmentTerms?: AssignmentTerms
  /** The principal's own terms for this report. */
  assignmentTermsOverride?: {
    paymentModel?: PaymentModel
    parkPaymentModel?: PaymentModel
    paymentTermsDays?: number
    note?: string
    setAt?: string
    setByCompany?: string
  }
  jobExtras?: SubJobExtras
  /** Those of the report as the subcontractor has it, since it was changed here. */
  billedJobExtras?: SubJobExtras
  /** Figures from after the payment; they replace nothing while the paid mark stands. */
  postPaymentJobExtras?: SubJobExtras
  /** When the report was last changed here. */
  figuresChangedAt?: string
  subBranding?: {
    contactPerson?: string
    email?: string
    phone?: string
    street?: string
    postalCode?: string
    city?: string
    state?: string
    country?: string
    vatNumber?: string
  }
  delegationId?: string
  paidAt?: string
  paidAmount?: number
  /** What the report comes to, where one that was accepted after the payment brought more. */
  owedAmount?: number
  /** What had been paid before the payment that settled the rest. */
  paidBefore?: Pick<OriginatedBySub, 'paidAt' | 'paidAmount'>
  correctionSentAt?: string
  /** When the report was written that brought the work as it is. */
  workWrittenAt?: string
  /** As that report brought them: by it a later entry of this business is told from them. */
  exchangedEntries?: ExchangedEntries
}

export type TransferMode = 'full' | 'shared'

/** On a job that was handed over to another business. */
export type TransferredTo = {
  transferId?: string
  mode?: TransferMode
  recipientLabel?: string
  exportedAt?: string
  encryptionKey?: string
  /** The hand-over was taken back. */
  reverted?: boolean
}

/** On a job that another business handed over to this one. */
export type TransferOrigin = {
  transferId?: string
  mode?: TransferMode
  senderCompany?: string
  senderContact?: string
  senderEmail?: string
  senderPhone?: string
  originalReportNumber?: string
  importedAt?: string
  formatVersion?: number
  message?: string
}
