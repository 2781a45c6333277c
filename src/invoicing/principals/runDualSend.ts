import { type Telling, tellOfWork } from '../../delivery/principalMails/tellOfWork'
import { PRINCIPAL_BILLING } from './principalBilling'

type Options = Omit<Telling, 'billing'> & { withInvoice?: boolean }

/** Tells customer and principal of the work on a received job, and bills it when that is wanted. */
export const runDualSend = (jobId: string, { withInvoice = false, ...telling }: Options = {}) =>
  tellOfWork(jobId, { ...telling, ...(withInvoice && { billing: PRINCIPAL_BILLING }) })
