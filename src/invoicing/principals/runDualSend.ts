import type { Telling } from '../../delivery/principalMails/tellOfWork'

type Options = Omit<Telling, 'billing'> & { withInvoice?: boolean }

/** Tells customer and principal of the work on a received job, and bills it when that is wanted. */
export async function runDualSend(
  jobId: string,
  { withInvoice = false, ...telling }: Options = {},
) {
  const [{ tellOfWork }, { PRINCIPAL_BILLING }] = await Promise.all([
    import('../../delivery/principalMails/tellOfWork'),
    import('./principalBilling'),
  ])
  return tellOfWork(jobId, { ...telling, ...(withInvoice && { billing: PRINCIPAL_BILLING }) })
}
