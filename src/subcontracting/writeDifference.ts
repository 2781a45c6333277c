import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'

/** By how much one amount is above or below another one. */
export function writeDifference(difference: number, currency: string) {
  const amount = formatMoney(Math.abs(difference), getCurrencyFormat(currency))
  return `${difference < 0 ? '−' : '+'}\u00a0${amount}`
}
