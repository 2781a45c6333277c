/*
 * Turns a subcontractor's payment model and the job's figures into the object of numbers and text
 * keys printed under an invoice line. An hourly rate is split into dent work and removal, a
 * percentage yields its base and share, and other models give an empty object. Amounts that are
 * not above 0 drop out, while the exclusion keys and the model type are added last.
 */
import { isFiniteNumber, numberOrZero } from '../../engine/values'
import type { InvoiceRowFigures } from '../types/invoice'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import { getExcludedComponentKeys, hasPartialConsumablesShare } from './exclusions'
import type { MaybeModel } from './paymentModel'
import {
  calculateSubAmount,
  getAwPerHour,
  paidWorkUnits,
  resolveConsumablesTerm,
  roundMoney,
} from './subAmount'

/** Figures that are 0 are not printed. */
const positiveOnly = (figures: { [name: string]: number | undefined }) =>
  Object.fromEntries(
    Object.entries(figures).filter(([, figure]) => isFiniteNumber(figure) && figure > 0),
  )

/** Parts, services and incidental costs are the principal's own. */
function exclusionFigures(model: PaymentModel, input: SubCalcInput) {
  // The exclusions of the model come first and the notes on the job's own costs follow, so this
  // order is the order in the result.
  const keys: string[] = getExcludedComponentKeys(model, input)
  if (numberOrZero(input.teileNet) > 0) keys.push('subExclTeileNote')
  if (numberOrZero(input.fremdleistungenNet) > 0) keys.push('subExclFremdNote')
  if (numberOrZero(input.nebenkostenNet) > 0) keys.push('subExclNebenkostenNote')
  return keys.length > 0 ? { subExclusionKeys: keys } : {}
}

/** Preparation that is not paid comes off the dent work first. */
function rateFigures(
  model: PaymentModel,
  input: SubCalcInput,
  currency: string | undefined,
): InvoiceRowFigures {
  const perHour = getAwPerHour(input)
  const units = paidWorkUnits(model, input)
  // Capped at the paid units, so the dent work can't fall below 0: with 15 paid units and 20 for
  // removal, removal gets 15 and dent work 0.
  const removalUnits = Math.min(numberOrZero(input.demontageAW), units)
  const dentUnits = units - removalUnits
  const consumables = resolveConsumablesTerm(model, input)
  // Units become hours before the rate applies: 110 units at 10 per hour and a rate of 95 give
  // 1045.
  const pay = (part: number) => roundMoney((part / perHour) * numberOrZero(model.awRate), currency)
  return {
    ...positiveOnly({
      ausbeulAW: dentUnits,
      demontageAW: removalUnits,
      subAusbeulAmount: pay(dentUnits),
      subDemontageAmount: pay(removalUnits),
      hourlyRate: model.awRate,
      consumables,
      surcharges: input.surchargesTotal,
    }),
    ...(perHour === 1 ? { awUnit: 'Std' } : { awUnit: 'AW', awPerHour: perHour }),
    ...(consumables > 0 &&
      hasPartialConsumablesShare(model) && { subConsumablesSharePct: model.consumablesSharePct }),
  }
}

/** What is printed under the line of a subcontractor's invoice. */
export function buildSubInvoiceLineFigures(
  model: MaybeModel,
  input: SubCalcInput,
  currency?: string,
): InvoiceRowFigures {
  if (model?.type !== 'aw_rate' && model?.type !== 'percentage') return {}
  const figures =
    model.type === 'aw_rate'
      ? rateFigures(model, input, currency)
      : positiveOnly({
          subBase: calculateSubAmount(model, input, currency).baseValue,
          subPercentage: model.percentage,
        })
  return { ...figures, ...exclusionFigures(model, input), subModelType: model.type }
}
