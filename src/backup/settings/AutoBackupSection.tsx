/*
 * Renders the settings of the daily backup in the work folder and lets the user make one at once.
 * The switch and the select write through setSettings and read their values back from the settings
 * store, so the section keeps no copy of its own. ManualRun takes its state from two places: the
 * shared backup status and its own useAction. A run that fails is thrown inside the action and
 * appears as a notice below the buttons.
 */
import { FolderOpen, Save } from 'lucide-react'
import { isDesktopHost } from '../../host/detect'
import { VAULT_BACKUPS_DIR } from '../../host/workFolder/workFolderLayout'
import { useI18n } from '../../locales/LocaleProvider'
import { setSettings } from '../../settings/fields/SettingFields'
import { useWorkFolderPath } from '../../settings/storage/useWorkFolderPath'
import { useBackupStatus } from '../../state/backupStatus'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { Switch } from '../../ui/Switch'
import { showToast } from '../../ui/toasts'
import { useAction } from '../../ui/useAction'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { explainBackupFailure } from '../backupErrors'
import { revealBackupFile } from '../hostBackups'
import { KEPT_DAYS } from '../pruning'
import { runManualBackup } from '../schedules/manualBackup'
import { BackupOutcome } from './BackupOutcome'
import { LastRun } from './LastRun'

/**
 * The select offers just these counts; a stored number outside the list has no option that matches
 * it.
 */
const COUNTS = [7, 14, 30, 60]

/** The backup of the day in the work folder: against mistakes, not against the loss of the folder. */
export function AutoBackupSection() {
  const { t } = useI18n()
  // Only a stored false turns it off: where nothing was ever stored, undefined !== false gives
  // true.
  const isOn = useSettings((settings) => settings.autoBackupEnabled !== false)
  // KEPT_DAYS stands in only for null or undefined, so a stored 0 would stay 0.
  const keep = useSettings((settings) => settings.autoBackupKeepCount ?? KEPT_DAYS)
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">{t.autoBackupDescription}</p>
      <Switch
        label={t.autoBackupEnabledLabel}
        hint={t.autoBackupEnabledHint}
        checked={isOn}
        onChange={(autoBackupEnabled) => setSettings({ autoBackupEnabled })}
      />
      {isOn && (
        <Select
          label={t.autoBackupKeepCountLabel}
          hint={t.autoBackupKeepCountHint}
          className="w-64 max-sm:w-full"
          value={keep}
          onChange={(autoBackupKeepCount) => setSettings({ autoBackupKeepCount })}
          options={COUNTS.map((value) => ({ value, label: String(value) }))}
        />
      )}
      <BackupOutcome kind="daily" />
      <ManualRun />
    </div>
  )
}

function ManualRun() {
  const { t } = useI18n()
  const folder = useWorkFolderPath()
  const last = useSettings((settings) => settings.lastAutoBackupAt)
  // The shared status also knows of a manual run that began before this component was mounted;
  // isBusy belongs to the action started here. Either one keeps the button busy.
  const isRunning = useBackupStatus(({ underWay }) => underWay.includes('manual'))
  const { isBusy, problem, run } = useAction()
  async function save() {
    const result = await runManualBackup()
    // runManualBackup reports a failure in its result. Without this throw, the action would count
    // as done and the success toast would follow.
    if (!result.ok) throw new Error(explainBackupFailure(result.error, t))
    const text = fillPlaceholders(t.autoBackupManualSuccess, { filename: result.filename })
    showToast({ text, tone: 'success' })
  }
  return (
    <>
      <div className="flex flex-wrap items-center gap-3">
        <Button icon={Save} busy={isRunning || isBusy} onClick={() => run(save)}>
          {t.autoBackupManualButton}
        </Button>
        {isDesktopHost() && folder && (
          <Button
            icon={FolderOpen}
            title={t.autoBackupVaultFolderLabel}
            onClick={() => revealBackupFile(`${folder}/${VAULT_BACKUPS_DIR}`)}
          >
            {t.preUpdateBackupOpenFolder}
          </Button>
        )}
        <LastRun label={t.autoBackupLastLabel} at={last} />
      </div>
      {problem && (
        <Notice tone="error" title={t.autoBackupManualFailed}>
          {problem}
        </Notice>
      )}
    </>
  )
}
