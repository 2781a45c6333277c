import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { isPaymentBegun } from '../subWork/subPayments'
import type { SubJobOrigin } from '../types/partnerWork'
import type { SubAssignment } from '../types/subAssignment'
import type { MaybeModel } from './paymentModel'

/** In which currency a principal pays for a job: the agreed one, else that of his region. */
export const getTermsCurrency = (origin: SubJobOrigin | null | undefined) =>
  origin?.assignmentTerms?.currency || getDefaultCurrencyCode(origin?.senderTax?.region || 'CH')

/**
 * In which currency a subcontractor is paid. A share is money of the job, which may count in another
 * one since; a rate and a flat sum stay as they were agreed, and so does what was paid.
 */
export function getPayCurrency(
  row: Pick<SubAssignment, 'currency' | 'paymentStatus' | 'paidAt'>,
  model: MaybeModel,
  jobCurrency: string,
) {
  const isShare = model?.type === 'percentage' && !isPaymentBegun(row)
  return isShare ? jobCurrency : (row.currency ?? jobCurrency)
}
