/*
 * Draws one switch for the highlight of panel rows. A change goes straight into the settings, from
 * which the switch is read back, so the card keeps no state.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { setSettings } from '../fields/SettingFields'

export function DisplayCard() {
  const { t } = useI18n()
  // Only an explicit no switches it off.
  const isOn = useSettings((settings) => settings.panelRowHighlight !== false)
  return (
    <Switch
      label={t.panelRowHighlightLabel}
      hint={t.panelRowHighlightHint}
      checked={isOn}
      onChange={(panelRowHighlight) => setSettings({ panelRowHighlight })}
    />
  )
}
