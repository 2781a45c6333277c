/*
 * Shows the folder that the host uses for its safe backups and lets the user open it, choose
 * another or go back to the standard one. Both changes pass through one helper, which sets the
 * busy state, clears the old problem and takes over the folder that the host returns. Errors
 * thrown by either path end up in the same notice.
 */
import { FolderOpen } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import {
  getHostSafeDir,
  pickHostSafeDir,
  resetHostSafeDir,
  revealBackupFile,
  type SafeFolder,
} from '../hostBackups'

/**
 * Reasons for which the host refuses a folder, each with its text; a reason not listed here falls
 * back to preUpdateBackupDirInvalid.
 */
const REFUSALS: { [reason: string]: TextKey } = {
  'inside-app': 'preUpdateBackupDirInsideApp',
  'inside-vault': 'preUpdateBackupDirInsideVault',
}

/** Where this computer keeps the backups that outlive the work folder. */
export function PreUpdateBackupFolderSection() {
  const { t } = useI18n()
  const [folder, setFolder] = useRead(getHostSafeDir)
  const [isBusy, setBusy] = useState(false)
  const [problem, setProblem] = useState<string>()
  // Must stay below the hooks, which have to run in the same order on every render. Without a
  // folder the section shows nothing.
  if (!folder) return null

  async function change(work: () => Promise<SafeFolder | undefined>) {
    setBusy(true)
    setProblem(undefined)
    try {
      const changed = await work()
      // Undefined leaves the shown folder as it is, as when the host returns neither a folder nor
      // an error.
      if (changed) setFolder(changed)
    } catch (failure) {
      setProblem(errorText(failure))
    }
    // Reached after a failure too, because the catch above does not throw again; otherwise the
    // buttons would stay locked.
    setBusy(false)
  }
  const choose = () =>
    change(async () => {
      const { folder: chosen, error } = await pickHostSafeDir()
      if (error) throw new Error(t[REFUSALS[error] ?? 'preUpdateBackupDirInvalid'])
      return chosen
    })
  const reset = () =>
    change(async () => {
      const standard = await resetHostSafeDir()
      if (!standard) throw new Error(t.preUpdateBackupResetFailed)
      showToast({ text: t.preUpdateBackupResetDone, tone: 'success' })
      return standard
    })

  const { safeDir, isCustom, defaultDirRedirect } = folder
  const button = t.preUpdateBackupChooseFolder
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.preUpdateBackupCustomHint}</p>
      <div className="border-rule flex flex-wrap items-center gap-3 rounded-md border px-3 py-2">
        <div className="min-w-0 flex-1 basis-56">
          <p className="text-ink-soft text-xs">{t.preUpdateBackupLocationLabel}</p>
          <p className="font-mono text-sm wrap-anywhere">{safeDir}</p>
        </div>
        <Button icon={FolderOpen} onClick={() => revealBackupFile(safeDir)}>
          {t.preUpdateBackupOpenFolder}
        </Button>
      </div>
      {!isCustom && defaultDirRedirect && (
        <Notice tone="warning">{fillPlaceholders(t.preUpdateBackupCloudHint, { button })}</Notice>
      )}
      {problem && <Notice tone="error">{problem}</Notice>}
      <div className="flex flex-wrap gap-2">
        <Button busy={isBusy} onClick={choose}>
          {button}
        </Button>
        {isCustom && (
          <Button disabled={isBusy} onClick={reset}>
            {t.preUpdateBackupUseDefault}
          </Button>
        )}
      </div>
    </div>
  )
}
