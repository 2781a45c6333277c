import { withKeyedLock } from '../utils/keyedLock'

/**
 * Whatever gives out, frees or looks for a number of an invoice or a receipt runs here, one after the
 * other, also between windows. So it must not wait for the user. Payments do too: else the invoice
 * could be deleted under them.
 */
export const enqueueCreation = <Result>(create: () => Promise<Result>) =>
  withKeyedLock('invoice numbers', create)
