/*
 * Renders the switch for the weekly backup, the outcome of its newest run and the time of the last
 * one. On Android the description differs and the switch has no hint. The values come from the
 * settings store, and the switch writes back to it.
 */
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { BackupOutcome } from './BackupOutcome'
import { LastRun } from './LastRun'

/** The backup that outlives the work folder. */
export function WeeklyBackupSection() {
  const { t } = useI18n()
  // A missing setting counts as on, the same test that runWeeklySafeBackup makes before it starts.
  const isOn = useSettings((settings) => settings.weeklySafeBackupEnabled !== false)
  const last = useSettings((settings) => settings.lastWeeklySafeBackupAt)
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">
        {isAndroid() ? t.weeklyBackupOnPhone : t.weeklyBackupDescription}
      </p>
      <Switch
        label={t.weeklyBackupEnabledLabel}
        hint={isAndroid() ? undefined : t.weeklyBackupEnabledHint}
        checked={isOn}
        onChange={(weeklySafeBackupEnabled) => setSettings({ weeklySafeBackupEnabled })}
      />
      <BackupOutcome kind="weekly" />
      <LastRun label={t.weeklyBackupLastLabel} at={last} />
    </div>
  )
}
