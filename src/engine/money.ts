import { getDispatchModel } from './profiles'
import { getDefaultCurrencyCode } from './regions/regions'
import type { Maybe, RecordInput, RoundFn } from './types'

/** Halves go toward positive infinity, for negative amounts too. */
export function round2(amount: number): number {
  return Math.round(amount * 100) / 100
}

/** To five centimes, by way of whole centimes: 1.025 is 1.02 first and so becomes 1.00. */
export function roundChf(amount: number): number {
  const cents = Math.round(amount * 100)
  return (Math.round(cents / 5) * 5) / 100
}

function roundChfDirectly(amount: number): number {
  return Math.round(amount * 20) / 20
}

/** Each amount on the grid, and together exactly their rounded sum: the rows of a table add up. */
export function roundTogether(amounts: readonly number[], round: RoundFn): number[] {
  let exact = 0
  let dealt = 0
  return amounts.map((amount) => {
    exact += amount
    const share = round2(round(exact) - dealt)
    dealt += share
    return share
  })
}

export function getRegionRoundFn(region: Maybe<string>): RoundFn {
  return getDefaultCurrencyCode(region) === 'CHF' ? roundChf : round2
}

export function getRoundFnForCurrency(currency: Maybe<string>, region: Maybe<string>): RoundFn {
  if (!currency) return getRegionRoundFn(region)
  return currency === 'CHF' ? roundChf : round2
}

export function getParkRoundFn(currency: Maybe<string>, region: Maybe<string>): RoundFn {
  return currency === 'EUR' ? round2 : getRegionRoundFn(region)
}

export function getRoundFnForEstimate(record: RecordInput): RoundFn {
  const model = getDispatchModel(record.estimatePayload?.profileId)
  const isEurEngine = model === 'bvat' || model === 'austrian' || model === 'upex'
  return isEurEngine ? round2 : getRegionRoundFn(record.region)
}

/** Unlike `roundChf`, francs go to five centimes without the step over whole centimes. */
export function getCurrencyRoundFn(currency: Maybe<string>): RoundFn {
  return currency === 'CHF' ? roundChfDirectly : round2
}

export type VatResult = { vatAmount: number; gross: number }

export function computeVat(net: number, vatRate: number, round: RoundFn): VatResult {
  if (!(vatRate > 0)) return { vatAmount: 0, gross: net }
  const vatAmount = round((net * vatRate) / 100)
  return { vatAmount, gross: round(net + vatAmount) }
}
