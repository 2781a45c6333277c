/*
 * Leads the user through moving old logs, in one dialog with three views. Without progress it
 * explains and offers the choices, with progress it shows the bar, and with a result it shows the
 * outcome. The state only moves forward: start sets the progress, the migration reports into it,
 * and its end or failure sets the result. Whether the dialog is there at all depends on the work
 * folder held in logSplitTarget.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { ProgressBar } from '../../ui/ProgressBar'
import { errorText } from '../../utils/errorText'
import { logSplitTarget } from './offerLogSplit'
import {
  type MigrationProgress,
  type MigrationResult,
  runJsonlShardingMigration,
} from './runJsonlShardingMigration'

type Props = { onManualBackup: () => Promise<unknown> }

/** Asks before the logs of an earlier release are moved, and says what became of them. */
export function JsonlShardingMigrationDialog({ onManualBackup }: Props) {
  const { t } = useI18n()
  const workFolder = logSplitTarget.use()
  const [progress, setProgress] = useState<MigrationProgress>()
  const [result, setResult] = useState<MigrationResult>()
  const [isBackingUp, setBackingUp] = useState(false)
  // Stands after the hooks, which React needs to be called in the same order on each render.
  if (!workFolder) return null

  async function start(autoBackup: boolean) {
    // Set before the migration reports anything: it takes the buttons away at once, so that a
    // second click cannot start another run.
    setProgress({ ratio: 0, label: t.jsonlMigrationProgressInit })
    const options = { autoBackup, onProgress: setProgress }
    // A thrown failure is turned into a result as well. Without one the dialog would stay in its
    // running state and could not be closed. The empty text only satisfies the type, since no
    // folder means no dialog.
    setResult(
      await runJsonlShardingMigration(workFolder ?? '', options).catch((failure) => ({
        ok: false,
        consolidated: 0,
        failed: 0,
        errorSamples: [errorText(failure)],
      })),
    )
  }

  async function backUp() {
    setBackingUp(true)
    // The button is freed after a failed backup too, so the user can try again or go on without
    // it.
    await onManualBackup().finally(() => setBackingUp(false))
  }

  // The progress is kept after the end, so the result has to be asked as well.
  const isRunning = Boolean(progress) && !result
  // While the logs are being moved there is neither a way to close nor a button. The ratio runs
  // from 0 to 1 and is shown in whole percent: 0.456 becomes 46 %.
  return (
    <Dialog
      size="sm"
      title={t.jsonlMigrationTitle}
      onClose={isRunning ? undefined : logSplitTarget.close}
      footer={
        result ? (
          <Button variant="primary" onClick={logSplitTarget.close}>
            {t.jsonlMigrationCtaClose}
          </Button>
        ) : (
          !progress && (
            <>
              <Button busy={isBackingUp} onClick={backUp}>
                {t.jsonlMigrationCtaManualBackup}
              </Button>
              <Button onClick={() => start(false)}>{t.jsonlMigrationCtaSkipBackup}</Button>
              <Button autoFocus variant="primary" onClick={() => start(true)}>
                {t.jsonlMigrationCtaAutoBackupAndMigrate}
              </Button>
            </>
          )
        )
      }
    >
      {result ? (
        <Outcome result={result} />
      ) : progress ? (
        <div className="space-y-3">
          <p>{t.jsonlMigrationRunningHeader}</p>
          <ProgressBar
            label={progress.label}
            value={progress.ratio}
            max={1}
            detail={`${Math.round(progress.ratio * 100)} %`}
          />
        </div>
      ) : (
        <div className="space-y-3">
          <p>{t.jsonlMigrationIntroBody1}</p>
          <p>{t.jsonlMigrationIntroBody2}</p>
          <Notice tone="warning">{t.jsonlMigrationIntroWarning}</Notice>
        </div>
      )}
    </Dialog>
  )
}

/**
 * A success names one number. Otherwise both are given, so with 12 moved and 2 failed the text
 * ends in 12 and 2, each after its own label.
 */
function describe({ ok, consolidated, failed }: MigrationResult, t: TextTable) {
  if (ok) return `${t.jsonlMigrationSuccessBody}: ${consolidated}`
  return `${t.jsonlMigrationFailureSummary}: ${consolidated}, ${t.jsonlMigrationFailureFailed}: ${failed}`
}

/**
 * Samples and the backup folder are shown whenever the result has them, whether it went well or
 * not; only the hint to try again depends on failure. A result made from a thrown failure has no
 * backup folder, so that paragraph is left out.
 */
function Outcome({ result }: { result: MigrationResult }) {
  const { t } = useI18n()
  const { ok, backupFolder, errorSamples } = result
  return (
    <div className="space-y-3">
      <Notice
        tone={ok ? 'success' : 'warning'}
        title={ok ? t.jsonlMigrationSuccessHeader : t.jsonlMigrationFailureHeader}
      >
        {describe(result, t)}
      </Notice>
      {errorSamples.length > 0 && (
        <ul className="border-rule max-h-40 space-y-1 overflow-y-auto rounded-md border px-3 py-2 text-xs wrap-anywhere">
          {errorSamples.map((sample) => (
            <li key={sample}>{sample}</li>
          ))}
        </ul>
      )}
      {backupFolder && (
        <p className="wrap-anywhere">
          {t.jsonlMigrationSuccessBackupLocation}: {backupFolder}
        </p>
      )}
      {!ok && <p className="text-ink-soft">{t.jsonlMigrationFailureRetryHint}</p>}
    </div>
  )
}
