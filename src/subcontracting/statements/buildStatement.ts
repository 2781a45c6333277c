import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate } from '../../engine/values'
import { computeOwedWork } from '../../jobs/pricing/owedSubWork'
import type { SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { buildBillingCalcDetail } from '../../records/subPayment/billingCalcDetail'
import { isSubAssignmentPaid } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment, SubcontractorSnapshot } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { settleJob } from './settleJob'

/**
 * A company that also gives jobs to this one has told whether it owes VAT. Of all others the statement
 * goes by what the business itself is.
 */
function chargesVat(
  { companyName: company, email, vatNumber }: SubcontractorSnapshot,
  { principals, userSettings }: SubPricing,
) {
  const principal = findPartnerByIdentity(principals, { company, email, vatNumber })
  return userSettings.mwstPflichtig !== false && principal?.rateSnapshot?.mwstPflichtig !== false
}

/** The pay of a subcontractor, with the VAT that he owes. */
export function sumUpPay(
  amount: number,
  currency: string,
  sub: SubcontractorSnapshot = {},
  pricing: SubPricing,
) {
  const { region, vatRate } = pricing.userSettings
  return sumUpLines([{ amount }], {
    vatRate: positiveRate(vatRate) ?? getDefaultVatRate(region),
    chargesVat: chargesVat(sub, pricing),
    currency,
    region,
  })
}

/**
 * What a subcontractor is owed for a job as it stands by now, on top of the statement that he may hold
 * already. The texts are those of the document. Nothing where no amount was agreed.
 */
export function buildDelegatedBillingStatement(
  job: EstimateRecord,
  assignment: SubAssignment,
  pricing: SubPricing,
  base: SubBillingStatement,
): SubBillingStatement | undefined {
  const { userSettings, t } = pricing
  const owed = computeOwedWork(job, assignment, pricing)
  const { input, model, amount, currency, isAsComputed } = owed
  if (amount === undefined) return undefined
  const { subcontractorId, subcontractorSnapshot } = assignment
  const day = (assignment.completedAt || new Date().toISOString()).slice(0, 10)
  const isPaidOtherwise = !isAsComputed && isSubAssignmentPaid(assignment)
  return settleJob(
    job,
    base.periodFrom ?? day,
    {
      assignmentId: assignment.id,
      date: base.lines?.[0]?.date ?? day,
      jobTotal: numberOrZero(job.totalCHF),
      subAmount: amount,
      paymentModelType: model?.type,
      // The figures of today would explain another amount.
      paymentModelDetail: isPaidOtherwise
        ? t.vonSubPaidAmountLabel
        : buildBillingCalcDetail(model, input, t, currency),
      totalAW: numberOrZero(input.totalAW),
      consumables: numberOrZero(input.consumables),
    },
    {
      ...base,
      subcontractorId,
      subcontractorSnapshot,
      totals: sumUpPay(amount, currency, subcontractorSnapshot, pricing),
      currency,
      region: userSettings.region || 'CH',
    },
  )
}
