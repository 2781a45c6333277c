import { memo } from 'react'
import { formatNumber } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { patchEstimate } from './patchEstimate'
import { TypedNumberField } from './TypedNumberField'

type Props = { percent: number; amount: number; currency: CurrencyFormat }

export const DiscountField = memo(function DiscountField({ percent, amount, currency }: Props) {
  const { t } = useI18n()
  return (
    <TypedNumberField
      label={percent > 0 ? `${t.rabatt} (${formatNumber(amount, currency)})` : t.rabatt}
      unit="%"
      max={100}
      beyondMax="taken"
      placeholder="0"
      value={percent || undefined}
      onChange={(discountUsed = 0) => patchEstimate({ discountUsed })}
    />
  )
})
