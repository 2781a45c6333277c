import type { Salutation } from './customer'
import type { SenderTax } from './partnerWork'
import type { PaymentModel, SubPermissions } from './paymentModel'
import type { PartyId, RowTimes } from './stamp'

/** A delegation sent to a subcontractor and not yet answered by a report. */
export type SentDelegation = {
  delegationId?: string
  customerName?: string
  customerId?: PartyId | null
  sentAt?: string
  sentTo?: string
}

export type SubcontractorRecord = {
  id?: PartyId
  companyName?: string
  contactPerson?: string
  salutation?: Salutation
  email?: string
  phone?: string
  mobile?: string
  street?: string
  postalCode?: string
  city?: string
  state?: string
  country?: string
  vatNumber?: string
  bankName?: string
  iban?: string
  swift?: string
  notiz?: string

  /** For hail and mixed jobs. */
  defaultPaymentModel?: PaymentModel
  /** For pure parking-damage reports. */
  parkPaymentModel?: PaymentModel
  defaultPaymentTermsDays?: number
  permissions?: SubPermissions
  /** Works with this application too, so job files can be exchanged. */
  hasZelvano?: boolean
  /** Absent counts as active. */
  isActive?: boolean

  /** From the first job file on the report prefix is locked. */
  firstExportAt?: string
  /** "PDR-" followed by the key as base64url text. */
  encryptionKey?: string
  keyDeliveredAt?: string
  keyConfirmedAt?: string
  assignedRapportPrefix?: string
  /** Last number given out under the prefix. */
  assignedRapportCounter?: number
  pendingDelegations?: SentDelegation[]
  /** Identity of the partner's installation, by which incoming files are recognised. */
  senderId?: string
  /** How he taxes his own bills, as his report files tell it. */
  senderTax?: SenderTax

  updatedAt?: number
  times?: RowTimes
  archivedAt?: number
}
