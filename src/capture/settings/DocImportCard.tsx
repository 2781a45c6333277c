import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'

export function DocImportCard() {
  const { t } = useI18n()
  const isOn = useSettings((settings) => settings.docImportEnabled === true)
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">{t.docImportSettingsHint}</p>
      <Switch
        label={t.docImportEnableLabel}
        checked={isOn}
        onChange={(docImportEnabled) => setSettings({ docImportEnabled })}
      />
    </div>
  )
}
