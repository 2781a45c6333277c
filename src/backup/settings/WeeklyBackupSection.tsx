import { useSettings } from '../../data/state/settings'
import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { Switch } from '../../ui/Switch'
import { BackupOutcome } from './BackupOutcome'
import { LastRun } from './LastRun'

/** The backup that outlives the work folder. */
export function WeeklyBackupSection() {
  const { t } = useI18n()
  const isOn = useSettings((settings) => settings.weeklySafeBackupEnabled !== false)
  const last = useSettings((settings) => settings.lastWeeklySafeBackupAt)
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">{t.weeklyBackupDescription}</p>
      <Switch
        label={t.weeklyBackupEnabledLabel}
        hint={t.weeklyBackupEnabledHint}
        checked={isOn}
        onChange={(weeklySafeBackupEnabled) => setSettings({ weeklySafeBackupEnabled })}
      />
      <BackupOutcome kind="weekly" />
      <LastRun label={t.weeklyBackupLastLabel} at={last} />
    </div>
  )
}
