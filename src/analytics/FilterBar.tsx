import { getDispatchModel } from '../engine/profiles'
import { getRegionConfig } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import type { StatsDamageType, StatsFilter } from '../records/statistics/statsFilter'
import { Card } from '../ui/Card'
import { cx } from '../ui/cx'
import { DateField } from '../ui/DateField'
import { RadioGroup } from '../ui/RadioGroup'
import { useRegion } from '../ui/region'
import { Select } from '../ui/Select'
import { useIsPhone } from '../ui/useMediaQuery'
import { chooseStats, useStatsChoice } from './statsChoice'

const PERIODS = ['all', 'ytd', 'last12m', 'last90d', 'last30d', 'custom'] as const
const DAMAGE_TYPES = ['hagel', 'bvat', 'austrian', 'park'] as const

type Props = {
  /** What there is to choose from, once it is known. */
  currencies: readonly string[] | undefined
  regions: readonly string[] | undefined
}

/** Hail is told apart by its tariff, and not every region has all of them. */
const isDamageOf = (region: string, type: StatsDamageType) =>
  type === 'park' ||
  type === 'hagel' ||
  getRegionConfig(region)?.availableProfiles.some((id) => getDispatchModel(id) === type) !== false

/** Which part of the business the figures are about. */
export function FilterBar({ currencies = [], regions = [] }: Props) {
  const { t } = useI18n()
  const filter = useStatsChoice()
  const region = useRegion()
  const others = [filter.dateRange !== 'custom', currencies.length > 1, regions.length > 1]
  // On the phone two stand beside each other.
  const isAlone = others.filter(Boolean).length % 2 === 0
  return (
    <Card>
      <div className="flex flex-wrap items-start gap-3 max-sm:grid max-sm:grid-cols-2">
        <div className={cx(filter.dateRange === 'custom' && 'max-sm:col-span-2')}>
          <Period value={filter.dateRange} />
        </div>
        {filter.dateRange === 'custom' && <CustomDays {...filter} />}
        <div className="flex flex-wrap items-end gap-3 max-sm:contents xl:ml-auto">
          {currencies.length > 1 && (
            <Select
              label={t.currency}
              value={filter.currency}
              options={withAll(t.analyticsAllCurrencies, currencies)}
              onChange={(currency) => chooseStats({ currency })}
            />
          )}
          {regions.length > 1 && (
            <Select
              label={t['region.label']}
              value={filter.region}
              options={withAll(t.analyticsAllRegions, regions)}
              onChange={(region) => chooseStats({ region })}
            />
          )}
          <Select
            className={cx(isAlone && 'max-sm:col-span-2')}
            label={t.analyticsDamageType}
            value={filter.damageType}
            options={[
              { value: 'all', label: t.analyticsAllDamage },
              ...DAMAGE_TYPES.filter((type) => isDamageOf(region, type)).map((type) => ({
                value: type,
                label: t[`analyticsDamage_${type}`],
              })),
            ]}
            onChange={(damageType) => chooseStats({ damageType })}
          />
        </div>
      </div>
    </Card>
  )
}

const withAll = (label: string, codes: readonly string[]) => [
  { value: 'all', label },
  ...codes.map((code) => ({ value: code, label: code })),
]

function Period({ value }: { value: StatsFilter['dateRange'] }) {
  const { t } = useI18n()
  const choice = {
    label: t.analyticsPeriod,
    value,
    options: PERIODS.map((period) => ({
      value: period,
      label: t[`analyticsDateRange_${period}`],
    })),
    onChange: (dateRange: StatsFilter['dateRange']) => chooseStats({ dateRange }),
  }
  // Six buttons would fill the phone before the first figure.
  return useIsPhone() ? <Select {...choice} /> : <RadioGroup look="buttons" {...choice} />
}

function CustomDays({ customFrom, customTo }: StatsFilter) {
  const { t } = useI18n()
  const isBackwards = Boolean(customFrom && customTo && customFrom > customTo)
  return (
    <div className="flex gap-3 max-sm:contents">
      <DateField
        label={t.exportFrom}
        value={customFrom}
        {...(customTo && { max: customTo })}
        onChange={(day) => chooseStats({ customFrom: day ?? '' })}
        className="sm:w-36"
      />
      <DateField
        label={t.exportTo}
        value={customTo}
        {...(customFrom && { min: customFrom })}
        error={isBackwards && t.rentalErrorEndBeforeStart}
        onChange={(day) => chooseStats({ customTo: day ?? '' })}
        className="sm:w-36"
      />
    </div>
  )
}
