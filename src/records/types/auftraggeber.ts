import type { DentTableSource } from '../../engine/parking/dentTableSettings'
import type { ParkBvatSource, ParkSmartSource } from '../../engine/parking/parkSettings'
import type { PaymentModel, SubPermissions } from './paymentModel'
import type { PartyId, RowTimes } from './stamp'

/** What a business changed in the tables of the parking-damage modes. */
type ParkingRates = ParkBvatSource & ParkSmartSource & DentTableSource

/** The principal's own rates and taxes, so that reports for it are priced with them. */
export type RateSnapshot = ParkingRates & {
  region?: string
  currency?: string
  /** Percentage. */
  vatRate?: number
  mwstPflichtig?: boolean
  vatExemptionType?: string
  vatMethod?: string
  saldoRate?: number
  /** 2: rates per hour; 1: per work unit. */
  pricingUnitVersion?: number
  defaultProfileId?: string
  hourlyRate?: number
  vdRate?: number
  defaultDivider?: number
  bvatAwRate?: number
  parkschadenAnsatz?: number
  demontageAnsatz?: number
  parkModesEnabled?: string[]
  capturedAt?: string
  capturedFromExportedAt?: string
  capturedVia?: 'forward'
  formatVersion?: number
}

/** A delegation received from a principal; with `usedAt` it has led to a report. */
export type ReceivedDelegation = {
  delegationId?: string
  customerName?: string
  notes?: string
  appointmentDate?: string
  appointmentTime?: string
  paymentTermsDays?: number
  paymentModel?: PaymentModel
  parkPaymentModel?: PaymentModel
  receivedAt?: string
  usedAt?: string
}

/** A principal workshop that sends jobs to this business. */
export type AuftraggeberRecord = {
  id?: PartyId
  companyName?: string
  contactPerson?: string
  firstName?: string
  lastName?: string
  salutation?: string
  email?: string
  phone?: string
  mobile?: string
  street?: string
  postalCode?: string
  city?: string
  state?: string
  country?: string
  website?: string
  vatNumber?: string
  ownerName?: string
  bankName?: string
  iban?: string
  swift?: string
  logoDataUrl?: string
  /** Pixels; absent means 100. */
  logoMaxHeight?: number
  notiz?: string

  senderId?: string
  language?: string
  languageSetManually?: boolean
  region?: string
  rateSnapshot?: RateSnapshot

  lastPaymentModel?: PaymentModel
  lastParkPaymentModel?: PaymentModel
  lastPaymentTermsDays?: number
  permissions?: SubPermissions
  permissionsAuthoritativeAt?: string
  actualRapportPrefix?: string
  /** Highest number used under the prefix. */
  subRapportCounter?: number
  pendingDelegations?: ReceivedDelegation[]
  encryptionKey?: string

  isActive?: boolean
  updatedAt?: number
  times?: RowTimes
  archivedAt?: number
}

/** A customer of one principal. */
export type AuftraggeberCustomerRecord = {
  id?: PartyId
  auftraggeberId?: PartyId
  customerType?: 'private' | 'company'
  company?: string
  firstName?: string
  surname?: string
  email?: string
  phone?: string
  street?: string
  postalCode?: string
  city?: string
  state?: string
  country?: string

  /** The principal's prices for this customer. */
  discountPercent?: number
  hourlyRate?: number
  parkschadenAnsatz?: number
  demontageAnsatz?: number
  standardrabatt?: number

  attachRapportKunde?: boolean
  attachRapportVersicherung?: boolean
  /** This business's own remembered choice; without members it counts as none. */
  subAttachOverride?: { kunde?: boolean; versicherung?: boolean }

  updatedAt?: number
  times?: RowTimes
  archivedAt?: number
}
