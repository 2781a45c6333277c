import { getCurrencyRoundFn, round2 } from '../../engine/money'
import { isFiniteNumber, numberOrZero, positiveRate } from '../../engine/values'
import type { AssignmentTerms } from '../types/partnerWork'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import type { MaybeModel } from './paymentModel'

export const roundMoney = (amount: number, currency: string | undefined) =>
  getCurrencyRoundFn(currency)(amount)

export const roundCents = round2

/** Ten work units make an hour, unless the tariff counts otherwise. */
export const getAwPerHour = (input: SubCalcInput) => positiveRate(input.awPerHour) ?? 10

/** The part of the consumables that the subcontractor gets, from 0 to 1. */
export function resolveConsumablesShare(model: MaybeModel) {
  const percent = model?.consumablesSharePct
  if (model?.type !== 'aw_rate' || !isFiniteNumber(percent)) return 1
  return Math.min(100, Math.max(0, percent)) / 100
}

export function resolveConsumablesTerm(model: MaybeModel, input: SubCalcInput) {
  if (!model || model.subGetsConsumables === false) return 0
  return numberOrZero(input.consumables) * resolveConsumablesShare(model)
}

/** The net of the job, by the surest figure that there is. */
export function percentageBaseAmount(input: SubCalcInput) {
  const totalNet = positiveRate(input.totalNet) ?? 0
  return (
    positiveRate(input.subtotalAfterDiscountRounded) ??
    positiveRate(input.netAfterDiscount) ??
    totalNet * (1 - numberOrZero(input.bvatDiscountPercent) / 100)
  )
}

/** The work units that are paid under a rate. */
export function paidWorkUnits(model: PaymentModel, input: SubCalcInput) {
  const units = numberOrZero(input.totalAW) + numberOrZero(input.demontageAW)
  if (model.subGetsVorbereitung !== false) return units
  return Math.max(0, units - numberOrZero(input.preparationAW))
}

const discounted = (amount: number | undefined, input: SubCalcInput, isDiscounted = true) =>
  numberOrZero(amount) * (isDiscounted ? 1 - numberOrZero(input.customerDiscountPercent) / 100 : 1)

const deduct = (net: number, deductions: readonly number[]) =>
  deductions.reduce(
    (base, deduction) => (deduction > 0 ? Math.max(0, base - deduction) : base),
    net,
  )

/** The net without what only the principal prices: no subcontractor has a share of that. */
export const getSharedNet = (input: SubCalcInput) =>
  deduct(percentageBaseAmount(input), [
    discounted(input.teileNet, input, input.teileDiscounted === true),
    discounted(input.fremdleistungenNet, input, input.fremdleistungenDiscounted === true),
    discounted(input.nebenkostenNet, input, input.nebenkostenDiscounted === true),
    discounted(input.demontagePauschalNet, input),
  ])

/** What the percentage is taken of: the terms may leave out more. */
const getPercentageBase = (model: PaymentModel, input: SubCalcInput) =>
  deduct(getSharedNet(input), [
    model.subGetsConsumables === false ? discounted(input.consumablesNet, input) : 0,
    model.subGetsVorbereitung === false ? discounted(input.preparationCost, input) : 0,
  ])

export type SubAmountResult = {
  amount: number
  /** Work units, or the money that the percentage is taken of. */
  baseValue: number
  baseLabel:
    | 'aw_rate'
    | 'net_after_discount'
    | 'fixed'
    | 'unknown'
    | 'sub_originated_has_no_sub_assignment'
}

/**
 * Files count in tenths of an hour where a tariff counts in hours. Without the last bits, in which both
 * differ, half a cent is rounded alike on both sides.
 */
const paidHours = (model: PaymentModel, input: SubCalcInput) =>
  Number((paidWorkUnits(model, input) / getAwPerHour(input)).toFixed(8))

function payByRate(model: PaymentModel, input: SubCalcInput) {
  const labour = paidHours(model, input) * numberOrZero(model.awRate)
  return labour + resolveConsumablesTerm(model, input) + numberOrZero(input.surchargesTotal)
}

/** What the subcontractor is owed for a job, rounded once at the end. */
export function calculateSubAmount(
  model: MaybeModel,
  input: SubCalcInput,
  currency: string | undefined,
  context?: { subOriginKind?: string },
): SubAmountResult {
  const result = (amount: number, baseValue: number, baseLabel: SubAmountResult['baseLabel']) => ({
    amount: roundMoney(amount, currency),
    baseValue,
    baseLabel,
  })
  if (context?.subOriginKind === 'sub_originated') {
    return result(0, 0, 'sub_originated_has_no_sub_assignment')
  }
  switch (model?.type) {
    case 'aw_rate':
      return result(payByRate(model, input), paidWorkUnits(model, input), 'aw_rate')
    case 'percentage': {
      const base = getPercentageBase(model, input)
      const amount = (base * numberOrZero(model.percentage)) / 100
      return result(amount, roundMoney(base, currency), 'net_after_discount')
    }
    case 'fixed':
      return result(numberOrZero(model.fixedAmount), 0, 'fixed')
    default:
      return result(0, 0, 'unknown')
  }
}

/** The same for a bill: own work of a subcontractor owes nobody anything here. */
export function subAmountOrFallback<Fallback>(
  { amount, baseLabel }: Pick<SubAmountResult, 'amount' | 'baseLabel'>,
  fallback: Fallback,
) {
  if (amount > 0) return amount
  return baseLabel === 'sub_originated_has_no_sub_assignment' ? 0 : fallback
}

/** Where the figures of a job give nothing, the amount that was agreed counts. */
export function resolveFrozenSubAmount(
  computedAmount: number,
  terms: Pick<AssignmentTerms, 'agreedAmount'> | null | undefined,
) {
  if (computedAmount > 0) return { amount: computedAmount, frozen: false }
  const agreed = positiveRate(terms?.agreedAmount)
  return { amount: agreed ?? 0, frozen: agreed !== undefined }
}
