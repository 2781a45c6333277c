import type { InvoiceTotals } from './invoice'
import type { PartyId, RecordStamp } from './stamp'
import type { SubcontractorSnapshot } from './subAssignment'

export type SubBillingLine = {
  assignmentId?: string
  estimateId?: string
  /** Calendar day. */
  date?: string
  vehicle?: string
  reportNumber?: string
  customerName?: string
  jobTotal?: number
  subAmount?: number
  paymentModelType?: 'aw_rate' | 'percentage' | 'fixed'
  /** The calculation in words, on one or more lines. */
  paymentModelDetail?: string
  totalAW?: number
  consumables?: number
}

/** What is owed to a subcontractor, or to this business by its principal. */
export type SubBillingStatement = RecordStamp & {
  id: string
  statementNumber?: string
  subcontractorId?: PartyId
  subcontractorSnapshot?: SubcontractorSnapshot
  periodFrom?: string
  periodTo?: string
  lines?: SubBillingLine[]
  totals?: InvoiceTotals & { vatExemptionType?: 'reverse_charge' | 'out_of_scope_export' }
  currency?: string
  status?: string
  region?: string
  paidAt?: string
  paymentReference?: string
  emailSentAt?: string
  emailSentTo?: string
}
