/*
 * Edits the rates, discounts and payment days agreed with one company. What is typed goes to the
 * form through onChange, while the settings appear merely as placeholders and are never written
 * into the customer. The region decides the wording of the hourly rate and whether the dismantling
 * rate is offered. Rates per table are kept in one object, which is rebuilt at each edit.
 */
import { getDefaultParkingRate, getRegionCurrency } from '../../engine/regions/regions'
import type { Maybe } from '../../engine/types'
import { positiveRate } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import type { CustomerRecord } from '../../records/types/customer'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { useRegion } from '../../ui/region'
import { useWriteNumber } from '../../ui/useWriteNumber'
import type { FormPartProps } from './customerForm'
import { getTableName, listRatedTables } from './tableRates'

/** What is agreed with a company. An empty field means that the settings count. */
export function CustomerRates({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  const region = useRegion()
  const settings = useSettings()
  const isAustralian = region === 'AU'
  const writeNumber = useWriteNumber()
  // Takes the first rate that passes positiveRate, so the order of the arguments is the order of
  // precedence. With no demontageAnsatz in the settings and an hourlyRate of 120, the hint reads
  // "Global = " and the written 120. If none passes, the result is undefined and the caller's own
  // fallback applies.
  const general = (...rates: Maybe<number>[]) => {
    const rate = rates.find(positiveRate)
    return rate == null ? undefined : `Global = ${writeNumber(rate)}`
  }
  // The translated label contains CHF, which gives way to the currency code of the region.
  const rateLabel = t.ansatzLabel.replace('CHF', getRegionCurrency(region).code)
  const { hourlyRate } = settings
  // Fields read with || show a stored 0 as empty, so the placeholder appears. Those read with ??
  // keep 0 visible as an agreed rate; only null and undefined look empty there.
  return (
    <div className="grid gap-3">
      <h3 className="font-semibold">{t.customerSpecificRates}</h3>
      <Fields labels="beside" columns={1}>
        <NumberField
          min={0}
          label={isAustralian ? t.ansatzAuLabel : rateLabel}
          hint={isAustralian ? t.ansatzAuHint : undefined}
          placeholder={general(hourlyRate) ?? (isAustralian ? '100' : '145')}
          value={form.hourlyRate || undefined}
          onChange={(rate) => onChange({ hourlyRate: rate })}
        />
        <TableRates {...{ form, onChange }} />
        {!isAustralian && (
          <NumberField
            min={0}
            label={t.ansatzDemontageLabel}
            placeholder={general(settings.demontageAnsatz, hourlyRate) ?? '145'}
            value={form.demontageAnsatz ?? undefined}
            onChange={(demontageAnsatz) => onChange({ demontageAnsatz })}
          />
        )}
        <NumberField
          min={0}
          label={t.ansatzParkschadenLabel}
          placeholder={general(settings.parkschadenAnsatz, getDefaultParkingRate(region))}
          value={form.parkschadenAnsatz ?? undefined}
          onChange={(parkschadenAnsatz) => onChange({ parkschadenAnsatz })}
        />
        <NumberField
          {...PERCENT}
          label={`${t.standardrabatt} (%)`}
          placeholder="20"
          value={form.standardrabatt || undefined}
          onChange={(standardrabatt) => onChange({ standardrabatt })}
        />
        <NumberField
          {...PERCENT}
          label={t.parkschadenRabatt}
          placeholder="0"
          value={form.parkschadenRabattProzent || undefined}
          onChange={(parkschadenRabattProzent) => onChange({ parkschadenRabattProzent })}
        />
        <NumberField
          min={0}
          decimals={0}
          label={t.paymentTermsDays}
          placeholder="30"
          value={form.paymentTermsDays || undefined}
          onChange={(paymentTermsDays) => onChange({ paymentTermsDays })}
        />
      </Fields>
    </div>
  )
}

/**
 * Declared below its use, which works because the component runs only after the module has been
 * loaded.
 */
const PERCENT = { min: 0, max: 100 }

function TableRates({ form, onChange }: FormPartProps) {
  const { t } = useI18n()
  // The placeholder of a table rate takes the customer's own hourly rate first, then the one from
  // the settings, then 145. A 0 is passed over at both steps.
  const { enabledHailMatrices, hourlyRate } = useSettings()
  const writeNumber = useWriteNumber()
  const rates = form.hourlyRateByProfile
  const tables = listRatedTables(useRegion(), enabledHailMatrices, rates)
  return tables.map((id) => (
    <NumberField
      key={id}
      min={0}
      label={`${t.ansatzAusbeulLabel} ${getTableName(id)}`}
      placeholder={writeNumber(form.hourlyRate || hourlyRate || 145)}
      value={rates?.[id] ?? undefined}
      onChange={(rate) => onChange({ hourlyRateByProfile: withRate(rates, id, rate) })}
    />
  ))
}

type Rates = CustomerRecord['hourlyRateByProfile']

/** Without any rate the list is gone too. */
function withRate(rates: Rates, profileId: string, rate: number | undefined): Rates {
  // Builds a new object and leaves the one in the form untouched. From { a: 90, b: 110 }, clearing
  // a gives { b: 110 }, and clearing b as well gives undefined. A rate of 0 is kept, since only
  // undefined removes an entry.
  const others = Object.entries(rates ?? {}).filter(([id]) => id !== profileId)
  const all = rate === undefined ? others : [...others, [profileId, rate]]
  return all.length > 0 ? Object.fromEntries(all) : undefined
}
