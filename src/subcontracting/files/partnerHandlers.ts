import type { ForwardTerms } from '../../jobs/partnerFiles/forwardTerms'
import type { PartnerFile, PartnerFileKind } from '../../jobs/partnerFiles/readPartnerFile'
import type { TextKey } from '../../locales/types'
import type { PartnerIdentity } from '../../records/contacts/partnerIdentity'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import type { EstimateRecord } from '../../records/types/estimate'

/** What a correction does to the bill for the job that it changes. */
export type CorrectionInvoiceImpact = {
  invoiceNumber: string
  payoutChanged: boolean
  /** The bill can be cancelled and replaced without a question. */
  autoEligible: boolean
  oldGross: number
  newGross: number
  currency: string
  reportNumbers: readonly string[]
  reasonKey?: TextKey
}

/** What the sender is to this business. */
export type PartnerRole = 'principal' | 'subcontractor'

type Import = (file: PartnerFile, terms: ForwardTerms | undefined) => Promise<unknown>

/**
 * What follows from the file of a partner. An import throws what to tell the user, perhaps with a `code`,
 * and gives false where he has stopped it: then the file stays open.
 */
export type PartnerFileHandlers = {
  onImport: { readonly [Kind in PartnerFileKind]: Import }
  /** For a key that came with the file, or was typed, and has opened it. */
  onStoreEncryptionKey?: (
    sender: PartnerIdentity,
    key: string,
    role: PartnerRole,
  ) => Promise<unknown>
  /** The key has opened a file of its partner: only a record that holds this very one is meant. */
  onKeyConfirmed?: (sender: PartnerIdentity, key: string) => unknown
  /** For what this business works for the principal of a forwarded report. */
  resolveForwardTermsContext?: (manifest: PartnerManifest) => {
    standingTerms?: ForwardTerms | undefined
    currency: string
  }
  assessCorrectionInvoice?: (
    file: PartnerFile,
    target: EstimateRecord,
  ) => Promise<CorrectionInvoiceImpact | undefined>
}
