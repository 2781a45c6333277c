/** What a page that the customer signs shows of job, customer and vehicle, frozen at signing. */
export type SignedJob = {
  reportNumber?: string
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
}
