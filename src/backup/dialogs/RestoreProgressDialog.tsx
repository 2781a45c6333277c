/*
 * Draws the state of a restore: a bar for the stage, a step number, the time spent and a hint
 * about waiting. The dialog hands its props to an inner component, which renders again each second
 * through a clock and whenever a new progress event comes in. It compares events by identity to
 * learn when the last one arrived. Closing goes through the shared restore flow, so the work isn't
 * tied to this dialog being mounted.
 */
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ProgressBar } from '../../ui/ProgressBar'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { BackupAnalysis, RestoreProgressEvent } from '../restoring/types'
import { closeRestore } from './restoreFlow'
import { listRestoreStages, restoreStageLabel } from './restoreStages'

/**
 * Once the last event is older than this, the hint below the bar changes.
 */
const RESTORE_STALL_MS = 25_000

function useClock() {
  // Date.now is passed, not called, so that React reads it once for the first state.
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [])
  return now
}

type Props = { analysis: BackupAnalysis; progress: RestoreProgressEvent; beganAt: number }

/** How far a restore has come. It goes on while the user works, and tells its end. */
export function RestoreProgressDialog(props: Props) {
  const { t } = useI18n()
  return (
    <Dialog
      size="sm"
      title={t.backupRestoreTitle}
      onClose={closeRestore}
      footer={
        <Button autoFocus variant="primary" onClick={closeRestore}>
          {t.workInBackground}
        </Button>
      }
    >
      <Progress {...props} />
    </Dialog>
  )
}

function Progress({ analysis, progress, beganAt }: Props) {
  const { t } = useI18n()
  const now = useClock()
  const { stage, processed, total, currentLabel } = progress
  const stages = listRestoreStages(analysis)
  const [last, setLast] = useState({ progress, at: now, step: 1 })
  // Setting state while rendering makes React render again at once; the identity check ends that
  // loop. A stage that isn't listed gives indexOf -1, thus 0, and the step already reached stays.
  if (last.progress !== progress) {
    // Photos of stored jobs come after all the rest, and nobody wants to be led back.
    const step = Math.max(last.step, stages.indexOf(stage) + 1)
    setLast({ progress, at: Date.now(), step })
  }
  // The clock can lag behind beganAt, hence the lower bound of 0. 125 seconds become "2:05".
  const seconds = Math.max(0, Math.floor((now - beganAt) / 1000))
  const elapsed = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
  // With a total of 0 this is false and drops out of the detail, and the bar gets no value.
  const counted = total > 0 && fillPlaceholders(t.progressCountOf, { cur: processed, total })
  return (
    <div className="space-y-2">
      <ProgressBar
        label={restoreStageLabel(stage, t)}
        value={total > 0 ? Math.min(processed, total) : undefined}
        max={total || 1}
        detail={[counted, currentLabel].filter(Boolean).join(' · ')}
      />
      <p className="text-ink-soft flex justify-between gap-3 text-xs tabular-nums">
        <span>
          {fillPlaceholders(t.backupRestoreStepOf, { cur: last.step, total: stages.length })}
        </span>
        <span>{fillPlaceholders(t.preUpdateBackupElapsed, { elapsed })}</span>
      </p>
      <p className="text-ink-soft text-sm">
        {now - last.at > RESTORE_STALL_MS
          ? t.backupRestoreStillActive
          : t.importWritingDurationHint}
      </p>
    </div>
  )
}
