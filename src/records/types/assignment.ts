import type { RecordStamp } from './stamp'

/** The customer's claim against the insurer, assigned to the workshop. One per job. */
export type AbtretungRecord = RecordStamp & {
  id: string
  assignmentNumber?: string
  estimateId?: string
  /** "Erstellt", "Unterschrieben" or "Versendet". */
  status?: string
  customerSnapshot?: {
    salutation?: string
    firstName?: string
    surname?: string
    company?: string
    billingAddress?: { street?: string; postalCode?: string; city?: string; state?: string }
    country?: string
    email?: string
  }
  vehicleSnapshot?: {
    make?: string
    model?: string
    year?: string
    color?: string
    licensePlate?: string
    chassisNr?: string
  }

  insuranceCompany?: string
  insuranceAddress?: string
  insuranceEmail?: string
  policyNumber?: string
  claimNumber?: string
  /** Calendar days or the empty text. */
  damageDate?: string
  repairDate?: string
  documentDate?: string
  reportNumber?: string
  repairAmount?: number
  currency?: string

  signatureType?: 'canvas' | 'typed'
  signatureData?: string
  signerName?: string
  signedAt?: string
  consentText?: string
  region?: string

  /** What the customer read and signed. Records from before this was kept have none of it. */
  abtretungPara1?: string
  abtretungPara2?: string
  /** To whom he gave his claim. */
  assignee?: {
    name?: string
    address?: { street?: string; postalCode?: string; city?: string; state?: string }
  }
  selbstbehalt?: number

  emailSentAt?: string
  emailSentTo?: string
}
