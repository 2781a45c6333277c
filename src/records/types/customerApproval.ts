import type { SignedJob } from './signedJob'

/** What the customer approved, as he read it. His name is that of the company, else of the person. */
export type ApprovalSnapshot = SignedJob & {
  total?: number
  /** ISO code. */
  currency?: string
  consentText?: string
}
