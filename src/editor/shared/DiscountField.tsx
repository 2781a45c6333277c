import { memo } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { patchEstimate } from './patchEstimate'
import { TypedNumberField } from './TypedNumberField'

export const DiscountField = memo(function DiscountField({ percent }: { percent: number }) {
  const { t } = useI18n()
  return (
    <TypedNumberField
      label={t.rabatt}
      unit="%"
      max={100}
      beyondMax="taken"
      placeholder="0"
      value={percent || undefined}
      onChange={(discountUsed = 0) => patchEstimate({ discountUsed })}
    />
  )
})
