import { round2 } from '../../engine/money'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import {
  getPaidAmount,
  isPaymentBegun,
  isStatementPayable,
} from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { computeOwedWork } from '../pricing/owedSubWork'
import { getSubPricing } from '../pricing/subAmountOfJob'

function accept(row: SubAssignment, job: EstimateRecord, isChanged: boolean): SubAssignment {
  const owed = computeOwedWork(job, row, getSubPricing())
  const { newAmount: agreedAmount, currency, model } = owed
  if (agreedAmount === undefined) return row
  const outdated = row.billingGeneratedAt ? { isStatementOutdated: true } : {}
  if (!isPaymentBegun(row)) {
    if (isChanged) return { ...row, agreedAmount, currency, ...outdated }
    // A statement that he holds is paid in its own currency.
    return { ...row, agreedAmount, ...(!isStatementPayable(row) && { currency }) }
  }
  const paidAmount = getPaidAmount(row) ?? 0
  // Of money in two currencies nobody can say what is missing.
  const isSameMoney = model?.type !== 'percentage' || currency === getJobCurrency(job)
  if (isSameMoney && round2(agreedAmount - paidAmount) > 0)
    return { ...row, paymentStatus: 'Teilbezahlt', agreedAmount, paidAmount, ...outdated }
  return { ...row, paymentStatus: 'Bezahlt' }
}

/**
 * A delegation after the report of its subcontractor was taken over into the job. What was paid stays, and
 * what the report brings above it is owed from then on. So does a statement that he holds, unless he has
 * changed the report.
 */
export function acceptReportedPay(
  row: SubAssignment,
  job: EstimateRecord,
  isChanged: boolean,
): SubAssignment {
  try {
    return accept(row, job, isChanged)
  } catch (failure) {
    console.warn('[subcontracting] the pay of a reported job was not worked out anew', failure)
    return row
  }
}
