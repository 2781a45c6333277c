import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'

export function PhoneCard() {
  const { t } = useI18n()
  const isHidden = useSettings((settings) => settings.photoCompanionDisabled)
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.photoCompanionSettingsHint}</p>
      <Switch
        label={t.photoCompanionSettingsEnable}
        hint={t.photoCompanionSettingsEnableHint}
        checked={!isHidden}
        onChange={(isShown) => setSettings({ photoCompanionDisabled: !isShown })}
      />
    </div>
  )
}
