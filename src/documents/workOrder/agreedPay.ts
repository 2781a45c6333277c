/*
 * Puts the agreed pay of a subcontractor into one line of text. describeModel words the terms by
 * the type of the model, and describeAgreedPay adds what is excluded.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { getExclusionSuffix } from '../../records/subPayment/exclusions'
import type { MaybeModel } from '../../records/subPayment/paymentModel'
import { lookupIn, percentText } from '../../records/subPayment/termsTexts'
import type { SubCalcInput } from '../../records/types/paymentModel'

function describeModel(model: MaybeModel, t: TextTable, currency: string | undefined) {
  // A missing amount is written as zero in the currency of the assignment.
  const money = (amount: number | undefined) =>
    formatMoney(numberOrZero(amount), getCurrencyFormat(currency))
  switch (model?.type) {
    case 'percentage':
      return `${percentText(model.percentage)} ${t.subBillingOfBase} ${t.subPercentageBaseNetAfterDiscount}`
    case 'aw_rate':
      // An unset rate shows a dash, but a rate of 0 is written as an amount, since only undefined
      // is tested.
      return model.awRate === undefined ? '—' : `${money(model.awRate)} / ${t.hour}`
    case 'fixed':
      return `${t.subPayModelFixed}: ${money(model.fixedAmount)}`
    default:
      return ''
  }
}

/** By what the subcontractor is paid, and what of the job he has no part in. */
export function describeAgreedPay(
  model: MaybeModel,
  input: SubCalcInput | undefined,
  t: TextTable,
  currency: string | undefined,
) {
  const terms = describeModel(model, t, currency)
  // Without a known model the terms are empty and are returned as such, so no exclusions stand
  // there alone.
  return terms && terms + getExclusionSuffix(model, lookupIn(t), input)
}
