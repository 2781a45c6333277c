import { findPartnerByIdentity } from '../../data/contacts/partnerIdentity'
import { sumUpLines } from '../../data/invoices/sumUpLines'
import type { EstimateRecord } from '../../data/records/estimate'
import type { SubAssignment } from '../../data/records/subAssignment'
import type { SubBillingStatement } from '../../data/records/subBillingStatement'
import { buildBillingCalcDetail } from '../../data/subPayment/billingCalcDetail'
import { buildBillingVehicleLabel } from '../../data/subPayment/termsTexts'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate } from '../../engine/values'
import { computeOwedWork } from '../../jobs/pricing/owedSubWork'
import type { SubPricing } from '../../jobs/pricing/subAmountOfJob'

/**
 * A company that also gives jobs to this one has told whether it owes VAT. Of all others the statement
 * goes by what the business itself is.
 */
export function chargesVat(
  {
    companyName: company,
    email,
    vatNumber,
  }: NonNullable<SubBillingStatement['subcontractorSnapshot']>,
  { principals, userSettings }: SubPricing,
) {
  const principal = findPartnerByIdentity(principals, { company, email, vatNumber })
  return userSettings.mwstPflichtig !== false && principal?.rateSnapshot?.mwstPflichtig !== false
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
  const { userSettings: settings, t } = pricing
  const owed = computeOwedWork(job, assignment, pricing)
  const { input, model, amount, currency, isAsComputed } = owed
  if (amount === undefined) return undefined
  const now = new Date().toISOString()
  const day = (assignment.completedAt || now).slice(0, 10)
  const isPaidOtherwise = !isAsComputed && isSubAssignmentPaid(assignment)
  return {
    createdAt: now,
    periodFrom: day,
    periodTo: day,
    status: 'Erstellt',
    ...base,
    subcontractorId: assignment.subcontractorId,
    subcontractorSnapshot: assignment.subcontractorSnapshot,
    lines: [
      {
        assignmentId: assignment.id,
        estimateId: job.id,
        date: base.lines?.[0]?.date ?? day,
        vehicle: buildBillingVehicleLabel(job.estimatePayload?.vehicle),
        reportNumber: job.reportNumber ?? '',
        customerName: job.customerName ?? '',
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
    ],
    totals: sumUpLines([{ amount }], {
      vatRate: positiveRate(settings.vatRate) ?? getDefaultVatRate(settings.region),
      chargesVat: chargesVat(assignment.subcontractorSnapshot ?? {}, pricing),
      currency,
      region: settings.region,
    }),
    currency,
    region: settings.region || 'CH',
  }
}
