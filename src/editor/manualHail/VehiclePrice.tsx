/*
 * Takes a single price or a number of hours for the whole car, depending on the flat unit of the
 * job. By hours it also shows the rate and the resulting labour cost, both from the settled totals
 * and so slightly behind the typing.
 */
import { formatMoney } from '../../engine/format'
import { readNumber } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useSettledTotals } from '../jobTotals'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { readFlatUnit } from './setHailPricingMode'

/** One figure for the whole car. */
export function VehiclePrice() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const { calc } = useSettledTotals()
  const isByHours = useOpenJob((job) => readFlatUnit(job.currentEstimate) === 'HOURS')
  // Each unit has its own field in the job, so switching between them loses neither figure. It
  // also serves as the key of the input, which is thereby created anew for the other unit.
  const field = isByHours ? 'flatHours' : 'flatPrice'
  const value = useOpenJob((job) => readNumber(job.currentEstimate[field]))
  return (
    <div className="flex flex-wrap items-end gap-3 px-4 pb-4">
      <TypedNumberField
        key={field}
        className="w-48"
        fixed={!isByHours}
        label={isByHours ? t.hailHoursLabel : t.price}
        unit={isByHours ? t.hailHoursAbbrev : currency.symbol}
        value={value}
        onChange={(typed) => patchEstimate({ [field]: typed })}
      />
      {isByHours && calc && (
        <p className="min-h-control flex items-center gap-1 tabular-nums">
          × {formatMoney(calc.effectiveHourlyRate, currency)} =
          <strong className="font-semibold">{formatMoney(calc.laborCost, currency)}</strong>
        </p>
      )}
    </div>
  )
}
