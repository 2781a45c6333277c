import { createLazyPort } from '../../host/lazyPort'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'

/** What becomes of the invoice of a job that has got another customer. */
export type NewRecipient = {
  /** Who gets it from now on; nobody where it stays with the customer that it names. */
  takenBy: string | undefined
  /** It bills jobs of other customers too. */
  isShared: boolean
}

export type Billing = {
  updateBilling: (job: EstimateRecord, isInvoiceOutdated: boolean) => Promise<void>
  findNewRecipient: (
    invoice: InvoiceRecord,
    job: EstimateRecord,
  ) => Promise<NewRecipient | undefined>
  askToCancelInvoice: (id: string, after: 'edit' | 'nothing') => Promise<void>
}

const NOTHING: Billing = {
  updateBilling: async () => undefined,
  findNewRecipient: async () => undefined,
  askToCancelInvoice: async () => undefined,
}

/** Apart from what saves a job, since every start attaches it. */
export const billingPort = createLazyPort(NOTHING, (failure) => ({
  ...NOTHING,
  updateBilling: () => Promise.reject(failure),
}))

export const attachBilling = billingPort.attach
