import { numberOrZero } from '../../engine/values'
import { computeOwedWork } from '../../jobs/pricing/owedSubWork'
import type { SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { buildBillingCalcDetail } from '../../records/subPayment/billingCalcDetail'
import { isPartlyPaid, isPaymentBegun } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { todayIso, toIsoDay } from '../../utils/days'
import { type PaidSub, sumUpPay } from './payTotals'
import { settleJob } from './settleJob'

/**
 * What a subcontractor is owed for a job as it stands by now, on top of the statement that he may hold
 * already. The texts are those of the document. Nothing where no amount was agreed.
 */
export function buildDelegatedBillingStatement(
  job: EstimateRecord,
  assignment: SubAssignment,
  pricing: SubPricing,
  base: SubBillingStatement,
  senderTax?: PaidSub['senderTax'],
): SubBillingStatement | undefined {
  const { userSettings, t } = pricing
  const owed = computeOwedWork(job, assignment, pricing)
  const { input, model, amount, currency, isAsComputed } = owed
  if (amount === undefined) return undefined
  const { subcontractorId, subcontractorSnapshot } = assignment
  const day = toIsoDay(assignment.completedAt) ?? todayIso()
  // The figures of today would explain another amount.
  const isFixedByPayment = !isAsComputed && isPaymentBegun(assignment)
  const frozenLabel = isPartlyPaid(assignment) ? t.subAgreedAmount : t.vonSubPaidAmountLabel
  return settleJob(
    job,
    base.periodFrom ?? day,
    {
      assignmentId: assignment.id,
      date: base.lines?.[0]?.date ?? day,
      jobTotal: numberOrZero(job.totalCHF),
      subAmount: amount,
      paymentModelType: model?.type,
      paymentModelDetail: isFixedByPayment
        ? frozenLabel
        : buildBillingCalcDetail(model, input, t, currency),
      totalAW: numberOrZero(input.totalAW),
      consumables: numberOrZero(input.consumables),
    },
    {
      ...base,
      subcontractorId,
      subcontractorSnapshot,
      totals: sumUpPay(amount, currency, { ...subcontractorSnapshot, senderTax }, pricing),
      currency,
      region: userSettings.region || 'CH',
    },
  )
}
