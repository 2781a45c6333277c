import { roundChf } from '../../engine/money'
import { isFiniteNumber, numberOrZero } from '../../engine/values'
import { splitJobGross } from '../../records/jobs/jobMoney'
import {
  getSubJobCurrency,
  sumParkDamageAw,
  sumParkSurcharges,
} from '../../records/subPayment/parkingFigures'
import { isParkJob, pickPaymentModel } from '../../records/subPayment/paymentModel'
import { sumDemontageAw } from '../../records/subPayment/removalFigures'
import {
  calculateSubAmount,
  resolveFrozenSubAmount,
  roundCents,
  roundMoney,
  type SubAmountResult,
} from '../../records/subPayment/subAmount'
import { isReportPaid } from '../../records/subWork/subState'
import type { EstimateRecord } from '../../records/types/estimate'
import type {
  AssignmentTerms,
  OriginatedBySub,
  SubJobExtras,
} from '../../records/types/partnerWork'
import type { PaymentModel, SubCalcInput } from '../../records/types/paymentModel'
import { patchFields } from '../../utils/patchFields'

type Origin = OriginatedBySub | null | undefined

/** The terms in force for a report that a subcontractor wrote himself. */
export type VonSubTerms = AssignmentTerms & {
  /** This business pays this one report by terms of its own. */
  isOverridden: boolean
}

/** Who sets terms of his own means just those: an amount that was agreed before counts no more. */
export function resolveVonSubTerms(origin: Origin): VonSubTerms | undefined {
  const { assignmentTerms: terms, assignmentTermsOverride: own = {} } = origin ?? {}
  if (!terms) return undefined
  const { paymentModel, parkPaymentModel, paymentTermsDays } = own
  if (!paymentModel && !parkPaymentModel && !isFiniteNumber(paymentTermsDays)) {
    return { ...terms, isOverridden: false }
  }
  const { agreedAmount: _agreed, ...kept } = terms
  return {
    ...kept,
    ...(paymentModel && { paymentModel }),
    ...(parkPaymentModel && { parkPaymentModel }),
    ...(isFiniteNumber(paymentTermsDays) && { paymentTermsDays }),
    isOverridden: true,
  }
}

/** The figures of the subcontractor's program. Only where it names none the job itself tells them. */
function getCalcInput(job: EstimateRecord, extras: SubJobExtras): SubCalcInput {
  const { estimatePayload: payload } = job
  const isParking = isParkJob(job)
  const { consumablesNet = 0, preparationAW, preparationCost, customerDiscountPercent } = extras
  return {
    totalAW: isParking ? (extras.parkTotalAW ?? sumParkDamageAw(payload)) : extras.totalAW,
    demontageAW: extras.demontageAW ?? sumDemontageAw(payload),
    consumables: extras.consumables ?? consumablesNet,
    consumablesNet,
    surchargesTotal: isParking ? (extras.parkSurchargesTotal ?? sumParkSurcharges(payload)) : 0,
    subtotalAfterDiscountRounded: extras.netAfterDiscount ?? splitJobGross(job).net,
    preparationAW,
    preparationCost,
    customerDiscountPercent,
  }
}

function applyTerms(
  job: EstimateRecord,
  terms: AssignmentTerms,
  input: SubCalcInput,
  currency: string,
) {
  const model = pickPaymentModel(job, terms.paymentModel, terms.parkPaymentModel) ?? undefined
  const calcResult = calculateSubAmount(model, input, currency)
  const { amount, frozen } = resolveFrozenSubAmount(calcResult.amount, terms)
  return { model, calcResult, frozen, amount: roundMoney(amount, currency) }
}

export type VonSubAmount = {
  amount: number
  currencyCode: string
  model?: PaymentModel | undefined
  calcResult?: SubAmountResult
  calcInput?: SubCalcInput
  /** The terms give nothing, so what was agreed stands. */
  frozen?: boolean
  overridden?: boolean
  /** What the subcontractor himself asks for, where this business has set other terms. */
  subAmount?: number
  overrideDiffers?: boolean
}

const isDifferent = (a: number, b: number) => Math.abs(roundCents(a - b)) >= 0.005

/**
 * What is owed for a report that a subcontractor wrote himself, by the figures that came with it: to the
 * cent what his own program bills. What was paid already, `getVonSubDue` tells.
 */
export function computeVonSubAmount(
  job: EstimateRecord,
  region?: string,
  { extrasOverride }: { extrasOverride?: SubJobExtras | undefined } = {},
): VonSubAmount {
  const { originatedBySub: origin } = job
  const currencyCode = getSubJobCurrency(job, region)
  const terms = resolveVonSubTerms(origin)
  if (!terms) return { amount: 0, currencyCode }
  const calcInput = getCalcInput(job, extrasOverride ?? origin?.jobExtras ?? {})
  const { frozen, ...owed } = applyTerms(job, terms, calcInput, currencyCode)
  const result = { ...owed, currencyCode, calcInput, ...(frozen && { frozen }) }
  if (!terms.isOverridden) return result
  const { amount: subAmount } = applyTerms(
    job,
    origin?.assignmentTerms ?? {},
    calcInput,
    currencyCode,
  )
  const overrideDiffers = isDifferent(subAmount, owed.amount)
  return { ...result, overridden: true, subAmount, overrideDiffers }
}

const getPaidAmount = ({ paidAt, paidAmount }: OriginatedBySub = {}) =>
  paidAt && isFiniteNumber(paidAmount) ? paidAmount : undefined

/** The same as it is shown, billed and counted: what was paid stays, whatever the job becomes. */
export function getVonSubDue(job: EstimateRecord, region?: string) {
  const computed = computeVonSubAmount(job, region)
  const paid = getPaidAmount(job.originatedBySub)
  const accepted = paid === undefined ? undefined : job.originatedBySub?.owedAmount
  const amount = accepted ?? paid ?? computed.amount
  return {
    ...computed,
    amount,
    paid,
    /** What of it the subcontractor still waits for. */
    open: isReportPaid(job.originatedBySub ?? {}) ? 0 : roundCents(amount - (paid ?? 0)),
    isPaidOtherwise: isDifferent(amount, computed.amount),
  }
}

/** A report that comes again may bring more than was paid for it: that is owed from then on. */
export function acceptVonSubPay(job: EstimateRecord): EstimateRecord {
  const { originatedBySub: origin } = job
  const paid = getPaidAmount(origin)
  if (!origin || paid === undefined) return job
  const { amount } = computeVonSubAmount(job, job.region)
  const owedAmount = roundCents(amount - paid) > 0 ? amount : undefined
  return { ...job, originatedBySub: patchFields(origin, { owedAmount }) }
}

/** What the subcontractor asks for: by his own terms, and for the report as he has it. */
export function getVonSubClaim(job: EstimateRecord, region?: string) {
  const extrasOverride = job.originatedBySub?.billedJobExtras
  const { amount, subAmount = amount } = computeVonSubAmount(job, region, { extrasOverride })
  return subAmount
}

/** How far the job has moved since its subcontractor was paid. Nothing where it has not. */
export function computeVonSubPaymentDelta(job: EstimateRecord, region?: string) {
  const { originatedBySub: origin } = job
  const paidAmount = getPaidAmount(origin)
  if (paidAmount === undefined || !resolveVonSubTerms(origin)) return undefined
  const { amount: currentAmount, currencyCode } = computeVonSubAmount(job, region, {
    extrasOverride: origin?.postPaymentJobExtras,
  })
  if (!isDifferent(currentAmount, origin?.owedAmount ?? paidAmount)) return undefined
  return { paidAmount, currentAmount, currencyCode }
}

/** What the customer pays for such a job, by its stored total. */
export function computeVonSubJobTotals(job: EstimateRecord, region?: string) {
  const { gross: grossTotal, rate: vatRate, net } = splitJobGross(job)
  const round = getSubJobCurrency(job, region) === 'CHF' ? roundChf : roundCents
  const netTotal = round(net)
  const { parkDiscountPercent, discountUsed } = job.estimatePayload ?? {}
  const percent = numberOrZero(
    job.originatedBySub?.jobExtras?.customerDiscountPercent ??
      (isParkJob(job) ? parkDiscountPercent : discountUsed),
  )
  const discountPercent = percent > 0 && percent < 100 ? percent : 0
  const zwischentotal = discountPercent ? round(net / (1 - percent / 100)) : netTotal
  return {
    grossTotal,
    netTotal,
    vatAmount: roundCents(grossTotal - netTotal),
    vatRate,
    zwischentotal,
    discountAmount: roundCents(zwischentotal - netTotal),
    discountPercent,
  }
}
