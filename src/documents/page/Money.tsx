import { formatMoney, formatMoneyParts } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'

export type MoneyProps = { amount: number; currency: CurrencyFormat }

/** The same in rows and totals, so that all points stand in one line. */
export function Money({ amount, currency }: MoneyProps) {
  const isBefore = currency.position === 'prefix'
  const { prefix, number } = formatMoneyParts(amount, currency)
  return (
    <span className="money">
      {isBefore && <span>{prefix}</span>}
      <span>{isBefore ? number : formatMoney(amount, currency)}</span>
    </span>
  )
}
