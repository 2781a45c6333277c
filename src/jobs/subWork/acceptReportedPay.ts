import { round2 } from '../../engine/money'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { getPaidAmount, isPaymentBegun } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { computeOwedWork } from '../pricing/owedSubWork'
import { getSubPricing } from '../pricing/subAmountOfJob'

function accept(row: SubAssignment, job: EstimateRecord): SubAssignment {
  const owed = computeOwedWork(job, row, getSubPricing())
  const { newAmount: agreedAmount, currency, model } = owed
  if (agreedAmount === undefined) return row
  if (!isPaymentBegun(row)) {
    // A statement that he holds is paid in its own currency.
    return { ...row, agreedAmount, ...(!row.billingGeneratedAt && { currency }) }
  }
  const paidAmount = getPaidAmount(row) ?? 0
  // Of money in two currencies nobody can say what is missing.
  const isSameMoney = model?.type !== 'percentage' || currency === getJobCurrency(job)
  if (isSameMoney && round2(agreedAmount - paidAmount) > 0)
    return { ...row, paymentStatus: 'Teilbezahlt', agreedAmount, paidAmount }
  return { ...row, paymentStatus: 'Bezahlt' }
}

/**
 * A delegation after the report of its subcontractor was taken over into the job. What was paid stays, and
 * what the report brings above it is owed from then on.
 */
export function acceptReportedPay(row: SubAssignment, job: EstimateRecord): SubAssignment {
  try {
    return accept(row, job)
  } catch (failure) {
    console.warn('[subcontracting] the pay of a reported job was not worked out anew', failure)
    return row
  }
}
