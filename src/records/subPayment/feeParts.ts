/*
 * Writes out the sums behind a subcontractor's amount, one text for each part. The base and the
 * total come from calculateSubAmount, and the consumables from the same helper that it uses, so
 * both follow the same terms.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney, formatNumber } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { SubCalcInput } from '../types/paymentModel'
import { hasPartialConsumablesShare } from './exclusions'
import type { MaybeModel } from './paymentModel'
import { calculateSubAmount, getAwPerHour, resolveConsumablesTerm, roundMoney } from './subAmount'
import { percentText } from './termsTexts'

/** The sums by which the amount of a subcontractor is made up. A flat sum has none. */
export function listFeeParts(
  model: MaybeModel,
  input: SubCalcInput,
  t: TextTable,
  currency: string,
): string[] {
  // What baseValue means depends on the type: money for a percentage, work units for a rate.
  const { amount, baseValue } = calculateSubAmount(model, input, currency)
  const format = getCurrencyFormat(currency)
  const write = (sum: number) => formatMoney(roundMoney(sum, currency), format)
  if (model?.type === 'percentage' && baseValue > 0) {
    return [`${percentText(model.percentage)} ${t.subOf} ${write(baseValue)} = ${write(amount)}`]
  }
  // A percentage whose base is 0 also ends here, with an empty list.
  if (model?.type !== 'aw_rate') return []
  // 95 units at ten per hour are 9.5 hours, at a rate of 100 therefore 950.
  const hours = baseValue / getAwPerHour(input)
  const rate = numberOrZero(model.awRate)
  const consumables = resolveConsumablesTerm(model, input)
  const surcharges = numberOrZero(input.surchargesTotal)
  const share = hasPartialConsumablesShare(model) ? ` (${model.consumablesSharePct}%)` : ''
  return [
    hours > 0
      ? `${formatNumber(hours, format)} ${t.hour} × ${write(rate)} = ${write(hours * rate)}`
      : '',
    consumables > 0 ? `${t.consumables}${share} = ${write(consumables)}` : '',
    surcharges > 0 ? `${t.zuschlaege} = ${write(surcharges)}` : '',
  ].filter(Boolean)
}
