/*
 * Shows the rates of the business as number fields. listRates decides by region which fields there
 * are, with their labels, hints and some placeholders; RatesCard fills in the other placeholders
 * and ties each field to the setting of the same name. A placeholder is never stored. An emptied
 * field removes its rate, apart from the hourly one, which becomes 0.
 */
import { getDefaultParkingRate, isEuEngineRegion } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { setSettings } from '../fields/SettingFields'
import { getHourlyRateLabel, getUsualRemovalRate } from './changedRates'

type RateField = 'hourlyRate' | 'bvatAwRate' | 'parkschadenAnsatz' | 'demontageAnsatz'

/**
 * A rate without a placeholder gets one in RatesCard: the usual removal rate for demontageAnsatz,
 * otherwise the usual hourly one.
 */
type Rate = { field: RateField; label: string; hint: string; placeholder?: number | undefined }

const MAX_RATE = 200

/** Which rates a business has depends on the tariffs of its region. */
function listRates(region: string, t: TextTable): Rate[] {
  const isEu = isEuEngineRegion(region)
  const hourly = getHourlyRateLabel(region)
  if (region === 'AU') {
    return [
      { field: 'hourlyRate', label: t[hourly], hint: t.ansatzAuHint, placeholder: 120 },
      {
        field: 'parkschadenAnsatz',
        label: `${t.ansatzParkschadenLabel} (AUD/hr)`,
        hint: t.ansatzParkschadenAuHint,
        placeholder: getDefaultParkingRate(region),
      },
    ]
  }
  // Australia has returned by now, so whatever is not an EU region counts in francs.
  const currency = isEu ? 'EUR' : 'CHF'
  const unit = `(${currency}/${t.perHour})`
  const parking: Rate = {
    field: 'parkschadenAnsatz',
    label: `${t.ansatzParkschadenLabel} ${unit}`,
    hint: t.ansatzParkschadenHint,
    placeholder: getDefaultParkingRate(region),
  }
  const removal: Rate = {
    field: 'demontageAnsatz',
    label: `${t.ansatzDemontageLabel} ${unit}`,
    hint: t.ansatzDemontageHint,
  }
  // The others name their unit themselves.
  const label = hourly === 'ansatzAusbeulLabel' ? `${t[hourly]} ${unit}` : t[hourly]
  // Austria returns before the list with the AW rate, so it doesn't get that field even where isEu
  // is true.
  if (region === 'AT') {
    return [{ field: 'hourlyRate', label, hint: t.ansatzAtHint }, parking, removal]
  }
  // A CHF in the hint becomes EUR for an EU region; in francs the replacement changes nothing.
  return [
    { field: 'hourlyRate', label, hint: t.ansatzHint.replace('CHF', currency) },
    ...(isEu
      ? [{ field: 'bvatAwRate', label: t.ansatzBvatLabel, hint: t.ansatzBvatHint } as const]
      : []),
    parking,
    removal,
  ]
}

/**
 * A stored 0 reads as empty. Clearing the hourly rate in Germany stores 0, and the field then
 * shows the placeholder 145.
 */
export function RatesCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const region = settings.region || 'CH'
  // Australia doesn't use this number, since both of its rates bring their own placeholder.
  const usual = region === 'AT' ? 160 : 145
  const ofRemoval = getUsualRemovalRate(settings)
  return (
    <Fields isLong>
      {listRates(region, t).map(({ field, label, hint, placeholder }) => (
        <NumberField
          key={field}
          label={label}
          hint={hint}
          placeholder={String(placeholder ?? (field === 'demontageAnsatz' ? ofRemoval : usual))}
          min={0}
          max={MAX_RATE}
          beyondMax="cut"
          value={settings[field] || undefined}
          // Without a rate of its own a job counts by this one, so it is never missing.
          onChange={(rate) =>
            setSettings({ [field]: rate ?? (field === 'hourlyRate' ? 0 : undefined) })
          }
        />
      ))}
    </Fields>
  )
}
