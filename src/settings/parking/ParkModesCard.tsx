/*
 * Shows the parking damage modes the region offers, grouped under captions, as checkboxes. The
 * same engine function is asked twice, once for the modes now enabled and once for those that
 * could be. Ticking a box stores a new list of ids.
 */
import {
  getEnabledParkModes,
  getParkModeOptionLabel,
  PARK_MODE_GROUPS,
  PARK_MODES,
  type ParkMode,
} from '../../engine/parking/parkModes'
import { ownEntry } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { setSettings } from '../fields/SettingFields'

export function ParkModesCard() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region || 'CH')
  const stored = useSettings((settings) => settings.parkModesEnabled)
  const enabled = getEnabledParkModes(stored, region).map(({ id }) => id)
  // Handing in every known id leaves just the region's own limits to filter them.
  const visible = getEnabledParkModes(
    PARK_MODES.map(({ id }) => id),
    region,
  ).map(({ id }) => id)

  function toggle(mode: ParkMode, isOn: boolean) {
    // Builds on the resolved list rather than the stored one, so a first change starts from the
    // modes shown as ticked.
    const next = isOn ? [...enabled, mode] : enabled.filter((other) => other !== mode)
    setSettings({ parkModesEnabled: next })
  }

  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.parkErfassungPanelHint}</p>
      {PARK_MODE_GROUPS.map(({ captionKey, captionFallback, modes }) => {
        const shown = modes.filter((mode) => visible.includes(mode))
        // Without this, a group with no mode for the region would leave a bare caption.
        if (shown.length === 0) return null
        return (
          <fieldset key={captionKey} className="grid justify-items-start">
            <legend className="text-ink-soft mb-1 text-xs font-medium">
              {ownEntry(t, captionKey) ?? captionFallback}
            </legend>
            {shown.map((mode) => {
              // The last enabled mode is locked, so the list cannot be emptied here; its hint
              // gives the reason.
              const isLast = enabled.length === 1 && enabled[0] === mode
              const { descriptionKey } = PARK_MODES.find(({ id }) => id === mode) ?? {}
              return (
                <Checkbox
                  key={mode}
                  label={getParkModeOptionLabel(mode, t, region)}
                  hint={isLast ? t.parkErfassungLastModeWarning : ownEntry(t, descriptionKey)}
                  disabled={isLast}
                  checked={enabled.includes(mode)}
                  onChange={(isOn) => toggle(mode, isOn)}
                />
              )
            })}
          </fieldset>
        )
      })}
    </div>
  )
}
