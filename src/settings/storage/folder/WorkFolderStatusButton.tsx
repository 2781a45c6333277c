import { FolderClock, FolderX } from 'lucide-react'
import { useEffect } from 'react'
import { isAndroid, isDesktopHost } from '../../../host/detect'
import { reclaimFsPermission } from '../../../host/workFolder/baseDirectory'
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import { IconButton } from '../../../ui/IconButton'
import { showToast } from '../../../ui/toasts'
import { readWorkFolderState, useWorkFolder } from '../../../vault/useWorkFolder'
import { openSettings } from '../../openSettings'

const LOOK_AGAIN_MS = 10_000

/** Nothing while all is well. Else a click does what helps, or leads to where it is said. */
export function WorkFolderStatusButton() {
  const { t } = useI18n()
  const { path, permission, waiting, failed, isReached } = useWorkFolder()
  const isUsable = permission === 'granted' || path === null
  useEffect(() => {
    void readWorkFolderState()
    // A drive that was switched on again tells nobody.
    const timer = isUsable
      ? undefined
      : setInterval(() => void readWorkFolderState(), LOOK_AGAIN_MS)
    return () => clearInterval(timer)
  }, [isUsable])

  async function pick() {
    const { handlePickDirectory } = await import('../../../vault/choosing/handlePickDirectory')
    await handlePickDirectory()
  }
  async function reclaim() {
    const isGranted = await reclaimFsPermission()
    await readWorkFolderState()
    if (isGranted) showToast({ text: t.fsPermissionGranted, tone: 'success' })
    else openSettings('speicher', 'work-folder')
  }

  if (isDesktopHost() && path === null) {
    return <IconButton icon={FolderX} tone="danger" label={t.fsStatusMissing} onClick={pick} />
  }
  if (path && !isUsable && !isAndroid()) {
    return <IconButton icon={FolderX} tone="danger" label={t.fsStatusDenied} onClick={reclaim} />
  }
  if (waiting === 0 || (isReached && failed === 0)) return null
  return (
    <IconButton
      icon={FolderClock}
      tone="danger"
      label={writeCount(t, 'folderWaiting', waiting)}
      onClick={() => openSettings('speicher', isAndroid() ? 'nas' : 'work-folder')}
    />
  )
}
