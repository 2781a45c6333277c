import { formatMoney, formatMoneyParts, formatNumber } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'

export type MoneyProps = {
  amount: number
  currency: CurrencyFormat
  /** Without its currency, whose room is kept. */
  isBare?: boolean | undefined
}

/** Behind a figure without currency, so that it stands below the others. */
export const SymbolRoom = ({ currency }: Pick<MoneyProps, 'currency'>) =>
  currency.position === 'suffix' && <span className="unseen">&nbsp;{currency.symbol}</span>

/** The same in rows and totals, so that all points stand in one line. */
export function Money({ amount, currency, isBare }: MoneyProps) {
  const isBefore = currency.position === 'prefix'
  const { prefix, number } = formatMoneyParts(amount, currency)
  if (isBare) {
    return (
      <span className="money">
        <span>
          {formatNumber(amount, currency)}
          <SymbolRoom currency={currency} />
        </span>
      </span>
    )
  }
  return (
    <span className="money">
      {isBefore && <span>{prefix}</span>}
      <span>{isBefore ? number : formatMoney(amount, currency)}</span>
    </span>
  )
}
