/*
 * Cards for how hail damage is priced: which tariff tables are offered, the rates, the billing
 * currency of the Swiss tables, and the Australian triage tiers. Each reads just the settings it
 * needs through selectors and writes them back with setSettings at every change, so there is no
 * draft to save. Defaults are filled in while reading and get stored only once somebody edits.
 */
import { DEFAULT_TRIAGE_TIERS } from '../../engine/hail/hailPricingModes'
import { getProfilesForRegion, tariffProfileLabel } from '../../engine/profiles'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { SettingNumber, setSettings } from '../fields/SettingFields'

/**
 * A change rebuilds the list from all tables of the region, so it keeps their order however the
 * boxes were ticked. With a, b and c on offer and a and c enabled, ticking b stores a, b, c. Ids
 * that don't belong to the region drop out.
 */
export function TariffTablesCard() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region || 'CH')
  const chosen = useSettings((settings) => settings.enabledHailMatrices)
  // The tables in force by the same function that lists the offered ones, here narrowed by the
  // stored choice.
  const enabled = getProfilesForRegion(region, chosen).map(({ id }) => id)
  return (
    <div className="grid justify-items-start">
      {getProfilesForRegion(region).map(({ id }) => {
        // The last table that is still ticked can't be unticked, so the stored list never becomes
        // empty from here.
        const isLast = enabled.length === 1 && enabled[0] === id
        return (
          <Checkbox
            key={id}
            label={tariffProfileLabel(id, t)}
            hint={isLast && t.hagelErfassungLastTableWarning}
            disabled={isLast}
            checked={enabled.includes(id)}
            onChange={(isOn) =>
              setSettings({
                enabledHailMatrices: getProfilesForRegion(region)
                  .map((profile) => profile.id)
                  .filter((other) => (other === id ? isOn : enabled.includes(other))),
              })
            }
          />
        )
      })}
    </div>
  )
}

export function HailRatesCard() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region)
  // A stored 0 appears as an empty field, and an emptied field is stored as 0.
  const vdRate = useSettings((settings) => settings.vdRate)
  return (
    <Fields>
      <NumberField
        label={region === 'AU' ? t.vdRateAu : `${t.vdRate} (%)`}
        hint={t.vdRateHint}
        min={0}
        max={100}
        value={vdRate || undefined}
        onChange={(rate = 0) => setSettings({ vdRate: rate })}
      />
      {region === 'AT' && (
        <SettingNumber
          field="kleinmaterialPercent"
          label={t.kleinmaterialDefault}
          hint={t.kleinmaterialHint}
          min={0}
          max={100}
          placeholder="2"
          unit="%"
        />
      )}
    </Fields>
  )
}

export function SwissTablesCurrencyCard() {
  const { t } = useI18n()
  // Anything but CHF, an unset currency included, is shown as EUR.
  const currency = useSettings((settings) => settings.swissHailBillingCurrency)
  return (
    <Select
      label={t.swissHailCurrencyLabel}
      hint={t.swissHailCurrencyHint}
      value={currency === 'CHF' ? 'CHF' : 'EUR'}
      options={[
        { value: 'EUR', label: t.swissHailCurrencyOptionEur },
        { value: 'CHF', label: 'CHF' },
      ]}
      onChange={(swissHailBillingCurrency) => setSettings({ swissHailBillingCurrency })}
    />
  )
}

export function TriageCard() {
  const { t } = useI18n()
  const own = useSettings((settings) => settings.auTriageTiers)
  // An empty list counts like none, so there are always tiers to show.
  const tiers = own?.length ? own : DEFAULT_TRIAGE_TIERS
  // Stores the whole list even when one field changes: the first edit turns the default tiers into
  // the business's own. Every tier is copied, so the stored settings share no objects with
  // DEFAULT_TRIAGE_TIERS. Changing the price at index 1 leaves its label and the other tiers as
  // they were.
  const change = (index: number, part: Partial<(typeof tiers)[number]>) =>
    setSettings({
      auTriageTiers: tiers.map((tier, position) =>
        position === index ? { ...tier, ...part } : { ...tier },
      ),
    })
  // The position can serve as key because tiers are neither added, removed nor moved here. A key
  // made of the label would change with each letter typed and cost the field its focus.
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.auTriageTiersHint}</p>
      {tiers.map(({ label, price }, index) => (
        <Fields key={index}>
          <TextField
            label={t.auTriageTierLabel}
            value={label}
            onChange={(text) => change(index, { label: text })}
          />
          <NumberField
            label={t.auTriageTierPrice}
            min={0}
            value={price}
            onChange={(amount = 0) => change(index, { price: amount })}
          />
        </Fields>
      ))}
    </div>
  )
}
