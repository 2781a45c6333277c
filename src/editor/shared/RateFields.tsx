import { memo } from 'react'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { patchEstimate } from './patchEstimate'
import { TypedNumberField } from './TypedNumberField'

type Props = {
  currency: CurrencyFormat
  hourlyRate: number
  demontageRate: number
  /** The second rate matters only where there is removal work. */
  hasDemontage: boolean
  /** A slip of the finger must not bill ten times the hour. */
  maxRate: number
}

/** What an hour costs on this job. An emptied field takes the customer's or the usual rate again. */
export const RateFields = memo(function RateFields({
  currency,
  hourlyRate,
  demontageRate,
  hasDemontage,
  maxRate,
}: Props) {
  const { t } = useI18n()
  const unit = `${currency.symbol}/${t.perHour}`
  return (
    <>
      <TypedNumberField
        label={t.ansatzAusbeulLabel}
        unit={unit}
        max={maxRate}
        beyondMax="cut"
        value={hourlyRate}
        onChange={(hourlyRateUsed) => patchEstimate({ hourlyRateUsed })}
      />
      {hasDemontage && (
        <TypedNumberField
          label={t.ansatzDemontageLabel}
          unit={unit}
          max={maxRate}
          beyondMax="cut"
          value={demontageRate}
          onChange={(demontageRateUsed) => patchEstimate({ demontageRateUsed })}
        />
      )}
    </>
  )
})
