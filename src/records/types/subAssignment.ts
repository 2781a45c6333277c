import type { ExchangedEntries } from './partnerWork'
import type { PaymentModel, SubPermissions } from './paymentModel'
import type { PartyId, RecordStamp } from './stamp'

/** The subcontractor as it was at assignment; its documents name it from this copy. */
export type SubcontractorSnapshot = {
  companyName?: string
  contactPerson?: string
  email?: string
  phone?: string
  street?: string
  postalCode?: string
  city?: string
  state?: string
  country?: string
  vatNumber?: string
  bankName?: string
  iban?: string
  swift?: string
}

export type SubWorkStatus = 'Zugewiesen' | 'In Arbeit' | 'Erledigt' | 'Storniert'
export type SubPaymentStatus = 'Offen' | 'Abrechnung erstellt' | 'Teilbezahlt' | 'Bezahlt'

/** The delegation of one job to one subcontractor. */
export type SubAssignment = RecordStamp & {
  id: string
  estimateId?: string
  subcontractorId?: PartyId
  subcontractorSnapshot?: SubcontractorSnapshot

  paymentModel?: PaymentModel
  /** For parking-damage jobs. */
  parkPaymentModel?: PaymentModel
  paymentTermsDays?: number
  /** Present when the subcontractor uses this application. */
  permissions?: SubPermissions
  agreedAmount?: number
  currency?: string

  workStatus?: SubWorkStatus
  paymentStatus?: SubPaymentStatus
  isExternallyBilled?: boolean
  assignedAt?: string
  completedAt?: string
  paidAt?: string
  paidAmount?: number
  /** What had been paid before the payment that settled the rest. */
  paidBefore?: Pick<SubAssignment, 'paidAt' | 'paidAmount'>
  notes?: string
  appointmentDate?: string
  appointmentTime?: string
  region?: string

  subBillingStatementId?: string
  billingGeneratedAt?: string
  /** He has reported more or less since the statement that he holds, and is owed that. */
  isStatementOutdated?: boolean
  workOrderNumber?: string
  workOrderSentAt?: string
  workOrderSentTo?: string
  /** Or downloaded: somebody may hold it. */
  workOrderPrintedAt?: string
  workOrderDisplayMode?: string
  rapportSentAt?: string
  rapportSentTo?: string
  /** With the customer's discount, or as the insurer gets it. */
  rapportSentVariant?: 'mit' | 'ohne'
  jobExportSentAt?: string
  jobExportSentTo?: string
  exportPayloadHash?: string
  /** As the first order told them, and since then the last report: later files to him don't renew them. */
  exchangedEntries?: ExchangedEntries
  /** The job's figures changed after an export. */
  figuresChangedAt?: string
  completionReportReceivedAt?: string
  /** When that report was written. */
  workWrittenAt?: string
  completionReportEstimateId?: string
  rapportModified?: boolean
}
