import { isFiniteNumber } from '../../engine/values'
import { withoutInvisible } from '../../utils/texts'
import type { Fields } from '../sanitizing/fieldCleaning'
import {
  assignmentTermsKinds,
  jobExtrasKinds,
  paymentModel,
  senderTax,
  subPermissions,
} from '../sanitizing/jobShape'
import { principalCustomer } from '../sanitizing/partnerShapes'
import { rateSnapshot } from '../sanitizing/rateSnapshotShape'
import { anyRecord, each, flag, type Kind, listOf, number, record, text } from '../sanitizing/shape'
import { SUB_PERCENT_MAX } from '../subPayment/agreedPercent'
import type { AuditEvent } from '../types/audit'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
  RateSnapshot,
} from '../types/auftraggeber'
import type { AssignmentTerms, SenderTax, SubJobExtras } from '../types/partnerWork'
import type { SubPermissions } from '../types/paymentModel'
import { keepOnlySafeLogo } from './foreignLogo'

/** What the files between a principal and his subcontractors say of themselves. */

type Branding = Pick<
  AuftraggeberRecord,
  | 'language'
  | 'firstName'
  | 'lastName'
  | 'email'
  | 'phone'
  | 'street'
  | 'postalCode'
  | 'city'
  | 'state'
  | 'country'
  | 'website'
  | 'vatNumber'
  | 'ownerName'
  | 'bankName'
  | 'iban'
  | 'swift'
  | 'logoDataUrl'
  | 'logoMaxHeight'
>

export type ManifestSender = Branding & {
  senderId?: string
  appVersion?: string
  company?: string
  contact?: string
  rateSnapshot?: RateSnapshot
}

/** The principal for whom a forwarded report is. */
export type ForwardOrigin = Branding &
  Pick<AuftraggeberRecord, 'companyName' | 'senderId' | 'contactPerson' | 'rateSnapshot'> & {
    senderTax?: SenderTax
  }

/** Those by which the reports are paid that a subcontractor writes of his own accord. */
export type UsualTerms = Pick<
  AssignmentTerms,
  'paymentModel' | 'parkPaymentModel' | 'paymentTermsDays'
>

export type ManifestAssignment = AssignmentTerms & {
  /** Beside those of this very job. Older releases send none. */
  usualTerms?: UsualTerms
  notes?: string
  permissions?: SubPermissions
  assignedRapportPrefix?: string
  appointmentDate?: string
  appointmentTime?: string
}

export type ManifestVehicle = {
  make?: string
  model?: string
  plate?: string
  year?: string
  color?: string
}

export type ManifestJob = SubJobExtras & {
  reportNumber?: string
  documentType?: string
  customerName?: string
  vehicle?: ManifestVehicle
}

/** The customer of a delegation; the phone number is the one by which he is reached. */
export type DelegationCustomer = AuftraggeberCustomerRecord

export type PartnerManifest = {
  formatVersion: number
  exportedAt?: string
  sender: ManifestSender
  job: ManifestJob
  assignment?: ManifestAssignment
  senderTax?: SenderTax

  isDelegation?: boolean
  isTermsUpdate?: boolean
  isCompletionReport?: boolean
  isSubOriginated?: boolean
  isSubForward?: boolean
  isAuftraggeberCorrection?: boolean

  delegationId?: string
  delegationCustomer?: DelegationCustomer
  withInvoice?: boolean
  originalExportHash?: string
  originalReportNumber?: string
  rapportModified?: boolean
  changeNote?: string
  customerNotifiedAt?: string
  customerNotifiedTo?: string
  /** Newest first. */
  subAuditLog?: Partial<AuditEvent>[]
  forwardOrigin?: ForwardOrigin
  /** The terms of the workshop that passes the report on. */
  forwardReference?: AssignmentTerms
  /** Some photos of the job could not be read when the file was written. */
  arePhotosMissing?: boolean
}

const branding = {
  ...each(
    text,
    'language firstName lastName email phone street postalCode city state country website',
    'vatNumber ownerName bankName iban swift logoDataUrl',
  ),
  logoMaxHeight: number,
  rateSnapshot,
}

/** With a sign that nobody sees in it, a known partner would pass for another one. */
const companyName: Kind<string> = (value) => {
  const name = text(value)
  return typeof name === 'string' ? withoutInvisible(name) : undefined
}

const fitManifest = record<PartnerManifest>({
  ...each(
    text,
    'exportedAt delegationId originalExportHash originalReportNumber changeNote',
    'customerNotifiedAt customerNotifiedTo',
  ),
  ...each(
    flag,
    'isDelegation isTermsUpdate isCompletionReport isSubOriginated isSubForward',
    'isAuftraggeberCorrection withInvoice rapportModified arePhotosMissing',
  ),
  formatVersion: number,
  sender: record<ManifestSender>({
    ...branding,
    ...each(text, 'senderId appVersion contact'),
    company: companyName,
  }),
  job: record<ManifestJob>({
    ...jobExtrasKinds,
    ...each(text, 'reportNumber documentType customerName'),
    vehicle: record<ManifestVehicle>(each(text, 'make model plate year color')),
  }),
  assignment: record<ManifestAssignment>({
    ...assignmentTermsKinds,
    ...each(text, 'notes assignedRapportPrefix appointmentDate appointmentTime'),
    permissions: subPermissions,
    usualTerms: record<UsualTerms>({
      ...each(paymentModel, 'paymentModel parkPaymentModel'),
      paymentTermsDays: number,
    }),
  }),
  senderTax,
  delegationCustomer: principalCustomer,
  subAuditLog: listOf(anyRecord<Partial<AuditEvent>>()),
  forwardOrigin: record<ForwardOrigin>({
    ...branding,
    ...each(text, 'senderId contactPerson'),
    companyName,
    senderTax,
  }),
  forwardReference: record<AssignmentTerms>({
    ...assignmentTermsKinds,
    ...each(paymentModel, 'paymentModel parkPaymentModel'),
  }),
})

/** Nobody gets more than all. What was worked out by such a share is nothing either. */
function dropImpossibleShares(terms: AssignmentTerms = {}) {
  for (const model of [terms.paymentModel, terms.parkPaymentModel]) {
    const { type, percentage = 0 } = model ?? {}
    if (!model || (percentage >= 0 && percentage <= SUB_PERCENT_MAX)) continue
    delete model.percentage
    if (type === 'percentage') delete terms.agreedAmount
  }
}

/** Nothing where something is missing without which no such file can be understood. */
export function readPartnerManifest(fields: Fields): PartnerManifest | undefined {
  const manifest = fitManifest(structuredClone(fields)) as Partial<PartnerManifest>
  const { formatVersion, sender, job, forwardOrigin } = manifest
  if (!isFiniteNumber(formatVersion) || formatVersion === 0 || !sender || !job) return undefined
  keepOnlySafeLogo(sender)
  keepOnlySafeLogo(forwardOrigin)
  dropImpossibleShares(manifest.assignment)
  dropImpossibleShares(manifest.assignment?.usualTerms)
  return { ...manifest, formatVersion, sender, job }
}
