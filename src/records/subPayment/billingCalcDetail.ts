/*
 * Explains in words how a subcontractor's amount comes about. The type of the terms chooses the
 * wording: a percentage names its base, a flat sum its amount, and a rate gets a line for each
 * kind of work, consumables and surcharges. What the terms leave out is then appended in brackets.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { Texts } from '../../engine/types'
import { numberOrZero } from '../../engine/values'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import { getExclusionSuffix, hasPartialConsumablesShare } from './exclusions'
import type { MaybeModel } from './paymentModel'
import { getAwPerHour, resolveConsumablesTerm, roundMoney } from './subAmount'
import { getPercentageBaseLabel, lookupIn, percentText } from './termsTexts'

/** One line for each part of the amount that the job has. */
function describeWork(
  model: PaymentModel,
  input: SubCalcInput,
  texts: Texts,
  currency: string | undefined,
) {
  const rate = numberOrZero(model.awRate)
  const perHour = getAwPerHour(input)
  const hour = texts.perHourShort || 'Std'
  const money = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  // With 10 units to the hour and a rate of 100, 45 units read "45.00 AW" and are worth 450. Only
  // a tariff of one unit per hour is labelled as hours.
  const work = (units: number) => {
    const pay = roundMoney((units / perHour) * rate, currency)
    return `${units.toFixed(2)} ${perHour === 1 ? hour : 'AW'} (${money(pay)})`
  }

  // Only an explicit false takes the preparation out; an undefined flag leaves it in.
  const preparation = model.subGetsVorbereitung === false ? numberOrZero(input.preparationAW) : 0
  // Preparation may exceed the work: 10 units less 15 give 0, not a negative line.
  const dentUnits = Math.max(0, numberOrZero(input.totalAW) - preparation)
  const removalUnits = numberOrZero(input.demontageAW)
  const consumables = resolveConsumablesTerm(model, input)
  const surcharges = numberOrZero(input.surchargesTotal)
  const share = hasPartialConsumablesShare(model) ? ` (${model.consumablesSharePct}%)` : ''

  const dentLine = `${texts.subBillingPdrLabel || 'PDR'}: ${rate.toFixed(2)}/${hour} · ${work(dentUnits)}`
  const lines = [
    dentUnits > 0 && dentLine,
    consumables > 0 && `${texts.kleinmaterial || 'Kleinmaterial'}${share}: ${money(consumables)}`,
    removalUnits > 0 && `${texts.demontageArbeit || 'De-/Montage Arbeit'}: ${work(removalUnits)}`,
    surcharges > 0 && `${texts.zuschlaege || 'Zuschläge'}: ${money(surcharges)}`,
  ]
  // A job without any figures still shows its rate, since the dent line then stands with 0.00
  // units.
  return lines.filter(Boolean).join('\n') || dentLine
}

function describeCalculation(
  model: PaymentModel,
  input: SubCalcInput,
  texts: Texts,
  currency: string | undefined,
) {
  const fixedText = texts.subPayModelFixed || 'Pauschale'
  switch (model.type) {
    case 'percentage': {
      const base = lookupIn(texts)(getPercentageBaseLabel(model))
      return `${percentText(model.percentage)} ${texts.subBillingOfBase || 'von'} ${base}`
    }
    case 'aw_rate':
      return describeWork(model, input, texts, currency)
    case 'fixed': {
      const amount = roundMoney(numberOrZero(model.fixedAmount), currency)
      return `${fixedText}: ${formatMoney(amount, getCurrencyFormat(currency))}`
    }
    // Terms without a known type, also missing ones, get the bare word without an amount.
    default:
      return fixedText
  }
}

/** How the amount of a statement line came about. */
export function buildBillingCalcDetail(
  model: MaybeModel,
  input: SubCalcInput,
  texts: Texts,
  currency?: string,
): string {
  // The consumables line carries a partial share itself, so the suffix is told not to repeat it.
  const isShareShown = hasPartialConsumablesShare(model)
  return (
    describeCalculation(model ?? {}, input, texts, currency) +
    getExclusionSuffix(model, lookupIn(texts), input, { shareNote: !isShareShown })
  )
}
