/*
 * Shows a button in the header only when the work folder needs attention, and picks the click by
 * the cause: choose a folder, ask for access again, or open the settings. State comes from the
 * useWorkFolder store, which is read on mount and then repeatedly while access is lacking. A
 * change of the folder is also told once by a toast.
 */
import { FolderClock, FolderX } from 'lucide-react'
import { useEffect } from 'react'
import { isAndroid, isDesktopHost } from '../../../host/detect'
import { reclaimFsPermission } from '../../../host/workFolder/baseDirectory'
import { useI18n } from '../../../locales/LocaleProvider'
import type { TextTable } from '../../../locales/types'
import { writeCount } from '../../../locales/writeCount'
import { IconButton } from '../../../ui/IconButton'
import { showToast } from '../../../ui/toasts'
import { type FolderChange, readWorkFolderState, useWorkFolder } from '../../../vault/useWorkFolder'
import { openSettings } from '../../openSettings'

const LOOK_AGAIN_MS = 10_000

/** Nothing while all is well. Else a click does what helps, or leads to where it is said. */
export function WorkFolderStatusButton() {
  const { t } = useI18n()
  const { path, permission, waiting, failed, isReached, change } = useWorkFolder()
  // Null means that no folder is chosen, so there is no drive to wait for and no need to look
  // again.
  const isUsable = permission === 'granted' || path === null
  useEffect(() => {
    void readWorkFolderState()
    // A drive that was switched on again tells nobody.
    const timer = isUsable
      ? undefined
      : setInterval(() => void readWorkFolderState(), LOOK_AGAIN_MS)
    // Without a timer this gets undefined, which clearInterval ignores.
    return () => clearInterval(timer)
  }, [isUsable])

  // Whoever works on believes that the others see it.
  useEffect(() => {
    if (change) void tell(change, t)
  }, [change, t])

  async function pick() {
    // Loaded at the click, so the header doesn't pull in the code for choosing from the start.
    const { handlePickDirectory } = await import('../../../vault/choosing/handlePickDirectory')
    await handlePickDirectory()
  }
  async function reclaim() {
    const isGranted = await reclaimFsPermission()
    // The store is read again whatever the answer was, so the button fits the present access.
    await readWorkFolderState()
    if (isGranted) showToast({ text: t.fsPermissionGranted, tone: 'success' })
    else openSettings('speicher', 'work-folder')
  }

  // Strictly null: while the path is still undefined, no missing folder is reported.
  if (isDesktopHost() && path === null) {
    return <IconButton icon={FolderX} tone="danger" label={t.fsStatusMissing} onClick={pick} />
  }
  if (path && !isUsable && !isAndroid()) {
    return <IconButton icon={FolderX} tone="danger" label={t.fsStatusDenied} onClick={reclaim} />
  }
  // Waiting files alone are no trouble: 3 waiting, reached and 0 failed shows nothing, while 1
  // waiting with 1 failed shows the button.
  if (!change && (waiting === 0 || (isReached && failed === 0))) return null
  return (
    <IconButton
      icon={change ? FolderX : FolderClock}
      tone="danger"
      label={waiting > 0 ? writeCount(t, 'folderWaiting', waiting) : t.folderRests}
      onClick={openCard}
    />
  )
}

const openCard = () => openSettings('speicher', isAndroid() ? 'nas' : 'work-folder')

async function tell(change: FolderChange, t: TextTable) {
  const { describeFolderChange } = await import('../../../vault/choosing/describeFolderChange')
  const { what } = await describeFolderChange(change, t)
  // Its drive may have come back meanwhile.
  if (useWorkFolder.getState().change !== change) return
  showToast({
    text: what,
    tone: 'warning',
    action: { label: t.settings, onClick: openCard },
  })
}
