import { getDefaultCurrencyCode } from '../engine/regions/regions'
import { LEAST_AMOUNT } from '../records/invoices/currencyTotals'
import type { Sums } from '../records/statistics/sums'
import { cx } from '../ui/cx'
import { useRegion } from '../ui/region'
import { formatAnalyticsMoney, sortCurrencies } from './chartFormat'

type Props = {
  sums: Sums
  /** A loss stands out. */
  marksNegative?: boolean
}

/** Each currency has its line, that of the region first: nobody adds them up. */
export function Amounts({ sums, marksNegative }: Props) {
  const own = getDefaultCurrencyCode(useRegion())
  if (sums.size === 0) return '—'
  const lines = sortCurrencies(sums, own)
  return (
    <span className={cx('block', lines.length > 1 && 'in-[td]:py-1')}>
      {lines.map(([currency, amount]) => (
        <span
          key={currency}
          className={cx(
            'block whitespace-nowrap',
            marksNegative && amount <= -LEAST_AMOUNT && 'text-red-700',
          )}
        >
          {/* Sums of many amounts end a little beside 0. */}
          {formatAnalyticsMoney(Math.abs(amount) < LEAST_AMOUNT ? 0 : amount, currency)}
        </span>
      ))}
    </span>
  )
}
