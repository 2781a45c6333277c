/*
 * Switches the e-invoice on or off and names its profile while it is on. Each flip stores the
 * profile together with the switch, in one change, so switching it on here can't leave the profile
 * unset.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { setSettings } from '../fields/SettingFields'

export function EInvoiceCard() {
  const { t } = useI18n()
  const isOn = useSettings((settings) => settings.zugferdEnabled === true)
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.zugferdSectionHint}</p>
      <Switch
        label={t.zugferdEnabledLabel}
        hint={t.zugferdEnabledHint}
        checked={isOn}
        onChange={(zugferdEnabled) => setSettings({ zugferdEnabled, zugferdProfile: 'en16931' })}
      />
      {isOn && (
        <p>
          {t.zugferdProfileLabel}: EN 16931 (COMFORT)
          <span className="text-ink-soft block text-xs">{t.zugferdProfileHint}</span>
        </p>
      )}
    </div>
  )
}
