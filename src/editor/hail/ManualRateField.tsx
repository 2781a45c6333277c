import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useSettledTotals } from '../jobTotals'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { MAX_HAIL_RATE } from './HailTotalsFooter'

/** All that makes the price of a job without tariff, and only where hours are entered. */
export function ManualRateField() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const { calc } = useSettledTotals()
  const isByHours = useOpenJob(
    ({ currentEstimate: { hailPricingMode, flatUnit } }) =>
      hailPricingMode === 'MANUAL_HOURS' || (hailPricingMode === 'FLAT' && flatUnit === 'HOURS'),
  )
  if (!isByHours) return null
  return (
    <TypedNumberField
      label={t.hourlyRate}
      unit={`${currency.symbol}/${t.perHour}`}
      max={MAX_HAIL_RATE}
      beyondMax="cut"
      value={calc?.effectiveHourlyRate}
      onChange={(hourlyRateUsed) => patchEstimate({ hourlyRateUsed })}
    />
  )
}
