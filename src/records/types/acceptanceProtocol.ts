import type { SignedJob } from './signedJob'
import type { OperatorSignature, SignatureType } from './stamp'

export type AcceptanceSnapshot = SignedJob & {
  customerCompany?: string
  acceptanceText?: string
  legalFooter?: string
}

/** The customer's confirmation that the repaired car was handed back; it lives in its job. */
export type AbnahmeProtokoll = OperatorSignature & {
  signedAt: string
  place: string
  signature: string
  signatureType: SignatureType
  signedBy: string
  /** As typed, not a number. */
  kmStand?: string
  fuelLevel?: string
  acceptedWithReservations: boolean
  remarks?: string
  checklistRepairComplete?: true
  checklistResidualDiscussed?: true
  checklistVehicleClean?: true
  snapshot: AcceptanceSnapshot
  emailedAt?: string
}
