/*
 * Builds the header's menu entries for export and restore from shared state. It loads the backup
 * history on mount, watches whether an export or a restore is under way, and changes the entries
 * to match. A running export shows as busy with a way to cancel it, and a running restore turns
 * the restore entry into the way back to its progress.
 */
import { ArchiveRestore, DatabaseBackup, FolderOpen, History, X } from 'lucide-react'
import { useEffect } from 'react'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { type BackupHistory, useBackupStatus } from '../../state/backupStatus'
import { restoreTarget, runningRestore } from '../../state/restoreTarget'
import type { MenuItem, MenuItems } from '../../ui/Menu'
import { ascending } from '../../utils/ascending'
import { chooseOwnBackup } from '../../vault/choosing/leaveDemo'
import { loadBackupHistory } from '../backupHistory'
import { revealBackupFile } from '../hostBackups'
import { cancelExport, exportBackup } from './exportBackup'

/** When something was last saved, and the way to it. */
function describeLast(last: BackupHistory['last'], t: TextTable): MenuItem {
  if (!last) return { icon: History, label: t.backupNoneYet, disabled: true }
  const { at, filePath, filename } = last
  const when = `${t.autoBackupLastLabel}: ${formatDateTime(at)}`
  // Without a path there is no folder to open, so the entry is disabled and just informs.
  if (!filePath) return { icon: History, label: when, note: filename, disabled: true }
  return {
    icon: FolderOpen,
    label: t.ordnerOeffnen,
    note: `${when}\n${filePath}`,
    onClick: () => void revealBackupFile(filePath),
  }
}

/** What the header offers to save everything and to bring it back. */
export function useBackupEntries(): MenuItems {
  const { t } = useI18n()
  // The void makes the effect return undefined; React expects a cleanup function or nothing, not a
  // promise.
  useEffect(() => void loadBackupHistory(), [])
  const isRunning = useBackupStatus(({ underWay }) => underWay.includes('export'))
  const restored = runningRestore.use()
  const history = useBackupStatus((status) => status.history)
  // Newest first across the kinds of backup, leaving out kinds without a last run: of 9:00 and
  // 11:00 on one day, 11:00 is taken. With no history this is undefined, which describeLast
  // handles.
  const [last] = Object.values(history ?? {})
    .flatMap((kind) => kind.last ?? [])
    .sort((a, b) => ascending(b.at, a.at))
  return [
    isRunning
      ? { label: t.autoBackupManualRunning, busy: true }
      : {
          icon: DatabaseBackup,
          label: t.backupTierKomplett,
          note: t.backupTierKomplettDesc,
          // Called without an argument, so that the default tier applies.
          onClick: () => void exportBackup(),
        },
    isRunning && { icon: X, label: t.abbrechen, onClick: cancelExport },
    describeLast(last, t),
    'separator',
    {
      icon: ArchiveRestore,
      label: restored ? t.backupRestoring : t.backupRestoreButton,
      onClick: () => (restored ? restoreTarget.open(restored) : void chooseOwnBackup()),
    },
  ]
}
