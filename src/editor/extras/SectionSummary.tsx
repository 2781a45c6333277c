import type { ReactNode } from 'react'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { MoneyCell } from './MoneyCell'

type Props = {
  /** Entries that nobody has priced: they would be done for nothing. */
  unpriced: number
  total: number
  currency: CurrencyFormat
  /** Figures of another kind. */
  children?: ReactNode
}

/** What a section adds to the price, and what it still lacks for that. */
export function SectionSummary({ unpriced, total, currency, children }: Props) {
  const { t } = useI18n()
  return (
    <span className="flex flex-wrap items-baseline justify-end gap-x-4">
      {unpriced > 0 && (
        <span className="text-orange-700">
          {t.withoutPrice.replace('{count}', String(unpriced))}
        </span>
      )}
      {children}
      {total > 0 && <MoneyCell amount={total} currency={currency} />}
    </span>
  )
}
