/*
 * Words payment terms and vehicles for display. The short description covers the model alone; the
 * delegation terms build on it and append the exclusions, once for each of the two models.
 * Wherever a text is missing, a German word or the key itself stands in, so an incomplete set of
 * texts still gives a readable line.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { Texts } from '../../engine/types'
import { numberOrZero } from '../../engine/values'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import type { Vehicle } from '../types/estimate'
import { getExclusionSuffix, type TextLookup } from './exclusions'
import type { MaybeModel } from './paymentModel'

export const lookupIn =
  (texts: Texts): TextLookup =>
  (key) =>
    texts[key] || key

/**
 * Only a missing percentage becomes a dash; 0 prints as 0%.
 */
export const percentText = (percentage: number | undefined) => `${percentage ?? '—'}%`

/** The percentage is always taken of the net after the discount. */
export const getPercentageBaseLabel = (_model?: MaybeModel) => 'subBaseNetAfterDiscount'

/** The terms in one line, without what they leave out. */
export function describeSubPaymentModelShort(
  model: MaybeModel,
  texts: Texts,
  currency?: string,
): string | undefined {
  // A missing amount is shown as 0, so a flat sum without a figure reads 0,00 € in euros.
  const money = (amount: number | undefined) =>
    formatMoney(numberOrZero(amount), getCurrencyFormat(currency))
  switch (model?.type) {
    case 'percentage': {
      const base = texts[getPercentageBaseLabel(model)] || 'Netto'
      return `${percentText(model.percentage)} ${texts.subOf || 'von'} ${base}`
    }
    case 'aw_rate':
      return `${texts.subPayModelAwRate || 'Ansatz'} ${money(model.awRate)}/${texts.perHourShort || 'Std'}`
    case 'fixed':
      return `${texts.subPayModelFixed || 'Pauschale'}: ${money(model.fixedAmount)}`
    default:
      return undefined
  }
}

/** The terms for hail and for parking damage. */
export function describeSubDelegationTerms(
  mainModel: MaybeModel,
  parkModel: MaybeModel,
  texts: Texts,
  currency?: string,
): { main?: string; park?: string } {
  const describe = (model: MaybeModel) => {
    const short = describeSubPaymentModelShort(model, texts, currency)
    // Without a description there is no suffix either: an unknown or missing model stays undefined
    // instead of becoming a lone list of exclusions.
    return short && short + getExclusionSuffix(model, lookupIn(texts))
  }
  return { main: describe(mainModel), park: describe(parkModel) }
}

export function buildBillingVehicleLabel(vehicle: Vehicle | null | undefined) {
  const name = joinNameParts(vehicle?.make, vehicle?.model)
  return joinSearchDetails([name, vehicle?.licensePlate || vehicle?.chassisNr])
}
