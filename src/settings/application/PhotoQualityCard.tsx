/*
 * Lets the user pick one of the photo presets of the engine. The options are built from that
 * table, so a preset added there appears here too. The choice goes into the settings, and
 * 'standard' is shown while none is stored.
 */
import { PHOTO_QUALITY_PRESETS } from '../../engine/photoBudget'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { RadioGroup } from '../../ui/RadioGroup'
import { setSettings } from '../fields/SettingFields'

type Preset = keyof typeof PHOTO_QUALITY_PRESETS

/**
 * The order of the keys is the order on screen.
 */
const PRESETS = Object.keys(PHOTO_QUALITY_PRESETS) as Preset[]

export function PhotoQualityCard() {
  const { t } = useI18n()
  const chosen = useSettings((settings) => settings.photoQuality ?? 'standard')
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.photoExifNote}</p>
      <RadioGroup
        label={t.photoQualityTitle}
        hideLabel
        value={chosen}
        onChange={(photoQuality) => setSettings({ photoQuality })}
        options={PRESETS.map((value) => {
          const { labelKey, maxDimension, quality, approxSize } = PHOTO_QUALITY_PRESETS[value]
          // Rounding hides float noise: 0.29 * 100 is 28.999999999999996 and reads "29 %".
          const percent = `${Math.round(quality * 100)} % ${t.photoQualityPercent}`
          return {
            value,
            label: t[labelKey],
            hint: `${maxDimension} px / ${percent} · ${approxSize}/${t.perPhoto}`,
          }
        })}
      />
    </div>
  )
}
