import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney, formatNumber } from '../engine/format'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import type { Maybe } from '../engine/types'
import { useRegion } from '../ui/region'

/** Only another currency than that of the business stands beside the figure. */
export function useWriteAmount(currency: Maybe<string>) {
  const home = getDefaultCurrencyCode(useRegion())
  const format = getCurrencyFormat(currency)
  return (amount: number) => (format.code === home ? formatNumber : formatMoney)(amount, format)
}
