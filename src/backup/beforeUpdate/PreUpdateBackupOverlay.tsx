/*
 * Shows a small dialog with a ticking clock and a skip button as long as preUpdateBackupRun holds
 * a run. The ladder in runPreUpdateBackup opens and closes that run; this component only reads it,
 * marks it as cancelled and calls its cancel function.
 */
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ProgressBar } from '../../ui/ProgressBar'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { preUpdateBackupRun } from './preUpdateBackupRun'

/**
 * 75 seconds give "1:15". The clock state can be up to a second older than a run that has just
 * opened, so a negative difference counts as zero.
 */
function writeElapsed(startedAt: number, now: number) {
  const seconds = Math.max(0, Math.floor((now - startedAt) / 1000))
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

/** Nothing may be entered that the backup would lack. */
export function PreUpdateBackupOverlay() {
  const { t } = useI18n()
  const run = preUpdateBackupRun.use()
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(clock)
  }, [])
  if (!run) return null
  const { startedAt, isCancelled, cancel } = run
  function skip() {
    // Opens a copy of the same run with the flag set, which disables the button against a second
    // click. The dialog stays until the ladder has ended and closes the run.
    if (run) preUpdateBackupRun.open({ ...run, isCancelled: true })
    cancel()
  }
  return (
    <Dialog
      size="sm"
      title={t.preUpdateBackupTitle}
      footer={
        <Button disabled={isCancelled} onClick={skip}>
          {isCancelled ? t.preUpdateBackupCancelling : t.preUpdateBackupSkipButton}
        </Button>
      }
    >
      <ProgressBar
        label={t.preUpdateBackupRunning}
        detail={fillPlaceholders(t.preUpdateBackupElapsed, {
          elapsed: writeElapsed(startedAt, now),
        })}
      />
    </Dialog>
  )
}
