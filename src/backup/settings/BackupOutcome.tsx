/*
 * Shows a warning about the newest backup of one kind, or nothing. The history is loaded into the
 * shared backup status, from which the component picks its kind.
 */
import { useEffect } from 'react'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { type BackupKind, useBackupStatus } from '../../state/backupStatus'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { explainBackupFailure } from '../backupErrors'
import { loadBackupHistory } from '../backupHistory'
import { describeGaps } from '../describeGaps'

function useBackupHistory(kind: BackupKind) {
  // Runs once per mount; void drops the promise, since an effect may return only a cleanup
  // function.
  useEffect(() => void loadBackupHistory(), [])
  return useBackupStatus(({ history }) => history?.[kind])
}

/** What was wrong with the newest backup of that kind: nobody watches while it is made. */
export function BackupOutcome({ kind }: { kind: BackupKind }) {
  const { t } = useI18n()
  // Until the history is loaded there is neither a failure nor a last run, so both gap counts
  // become 0.
  const { last, failure } = useBackupHistory(kind) ?? {}
  if (failure) {
    const reason = explainBackupFailure(failure.error, t)
    const when = formatDateTime(failure.at)
    return <Notice tone="warning">{fillPlaceholders(t.backupLastFailure, { when, reason })}</Notice>
  }
  const gaps = describeGaps(
    { missingPhotos: last?.missing ?? 0, unreadableRows: last?.unreadable ?? 0 },
    t,
  )
  return gaps ? <Notice tone="warning">{gaps}</Notice> : null
}
