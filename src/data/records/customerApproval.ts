/** What the customer approved, as he read it: the job may change later. */
export type ApprovalSnapshot = {
  total?: number
  /** ISO code. */
  currency?: string
  reportNumber?: string
  /** The company, else the person. */
  customerName?: string
  /** Street and place, a line each. */
  customerAddress?: string
  /** ISO code. */
  customerCountry?: string
  make?: string
  model?: string
  year?: string
  color?: string
  licensePlate?: string
  chassisNr?: string
  consentText?: string
}
