import { findPartnerByIdentity } from '../../data/contacts/partnerIdentity'
import { sumUpLines } from '../../data/invoices/sumUpLines'
import type { EstimateRecord } from '../../data/records/estimate'
import type { SubAssignment } from '../../data/records/subAssignment'
import type { SubBillingStatement } from '../../data/records/subBillingStatement'
import { buildBillingCalcDetail } from '../../data/subPayment/billingCalcDetail'
import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import {
  calculateSubAmount,
  type SubAmountResult,
  subAmountOrFallback,
} from '../../data/subPayment/subAmount'
import { buildBillingVehicleLabel } from '../../data/subPayment/termsTexts'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate } from '../../engine/values'
import { computeSubCalcInput, type SubPricing } from '../../jobs/pricing/subAmountOfJob'

/** As the job stands by now; what was paid stays. Nothing where no amount was agreed. */
function findAmount(assignment: SubAssignment, computed: SubAmountResult) {
  const paid = isSubAssignmentPaid(assignment) ? assignment.paidAmount : undefined
  return paid ?? subAmountOrFallback(computed, assignment.agreedAmount)
}

/**
 * A company that also gives jobs to this one has told whether it owes VAT. Of all others the statement
 * goes by what the business itself is.
 */
function chargesVat(assignment: SubAssignment, { principals, userSettings }: SubPricing) {
  const { companyName: company, email, vatNumber } = assignment.subcontractorSnapshot ?? {}
  const principal = findPartnerByIdentity(principals, { company, email, vatNumber })
  return userSettings.mwstPflichtig !== false && principal?.rateSnapshot?.mwstPflichtig !== false
}

/** What a subcontractor is owed for a job, on top of the statement that he may hold already. */
export function buildDelegatedBillingStatement(
  job: EstimateRecord,
  assignment: SubAssignment,
  pricing: SubPricing,
  stored?: SubBillingStatement,
): SubBillingStatement | undefined {
  const { userSettings: settings, t } = pricing
  const { paymentModel, parkPaymentModel, currency = 'CHF' } = assignment
  const input = computeSubCalcInput(job, pricing)
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  const { subOriginKind } = job.subJobOrigin ?? {}
  const computed = calculateSubAmount(model, input, currency, {
    ...(subOriginKind && { subOriginKind }),
  })
  const subAmount = findAmount(assignment, computed)
  if (subAmount === undefined) return undefined
  const now = new Date().toISOString()
  const day = (assignment.completedAt || now).slice(0, 10)
  const totals = sumUpLines([{ amount: subAmount }], {
    vatRate: positiveRate(settings.vatRate) ?? getDefaultVatRate(settings.region),
    chargesVat: chargesVat(assignment, pricing),
    currency,
    region: settings.region,
  })
  return {
    id: 'preview',
    createdAt: now,
    periodFrom: day,
    periodTo: day,
    status: 'Erstellt',
    ...stored,
    subcontractorId: assignment.subcontractorId,
    subcontractorSnapshot: assignment.subcontractorSnapshot,
    lines: [
      {
        assignmentId: assignment.id,
        estimateId: job.id,
        date: stored?.lines?.[0]?.date ?? day,
        vehicle: buildBillingVehicleLabel(job.estimatePayload?.vehicle),
        reportNumber: job.reportNumber ?? '',
        customerName: job.customerName ?? '',
        jobTotal: numberOrZero(job.totalCHF),
        subAmount,
        paymentModelType: model?.type,
        paymentModelDetail: buildBillingCalcDetail(model, input, t, currency),
        totalAW: numberOrZero(input.totalAW),
        consumables: numberOrZero(input.consumables),
      },
    ],
    totals,
    currency,
    region: settings.region || 'CH',
  }
}
