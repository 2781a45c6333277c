import { getDefaultParkingRate, isEuEngineRegion } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { setSettings } from '../fields/SettingFields'
import { getUsualRemovalRate } from './changedRates'

type RateField = 'hourlyRate' | 'bvatAwRate' | 'parkschadenAnsatz' | 'demontageAnsatz'

type Rate = { field: RateField; label: string; hint: string; placeholder?: number | undefined }

const MAX_RATE = 200

/** In Belgium the own tariff counts by it, elsewhere those of Switzerland. */
function getListRateLabel(region: string, unit: string, t: TextTable) {
  if (region === 'BE') return `${t.ansatzAusbeulLabel} ${unit}`
  return isEuEngineRegion(region) ? t.ansatzLabelEu : t.ansatzLabel
}

/** Which rates a business has depends on the tariffs of its region. */
function listRates(region: string, t: TextTable): Rate[] {
  const isEu = isEuEngineRegion(region)
  if (region === 'AU') {
    const unit = '(AUD/hr)'
    return [
      { field: 'hourlyRate', label: `${t.ansatz} ${unit}`, hint: t.ansatzAuHint, placeholder: 120 },
      {
        field: 'parkschadenAnsatz',
        label: `${t.ansatzParkschadenLabel} ${unit}`,
        hint: t.ansatzParkschadenAuHint,
        placeholder: getDefaultParkingRate(region),
      },
    ]
  }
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
  if (region === 'AT') {
    const label = `${t.ansatzAusbeulLabel} ${unit}`
    return [{ field: 'hourlyRate', label, hint: t.ansatzAtHint }, parking, removal]
  }
  return [
    {
      field: 'hourlyRate',
      label: getListRateLabel(region, unit, t),
      hint: t.ansatzHint.replace('CHF', currency),
    },
    ...(isEu
      ? [{ field: 'bvatAwRate', label: t.ansatzBvatLabel, hint: t.ansatzBvatHint } as const]
      : []),
    parking,
    removal,
  ]
}

export function RatesCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const region = settings.region || 'CH'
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
