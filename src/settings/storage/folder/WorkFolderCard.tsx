/*
 * Puts together the card for the work folder: what waits, which folder is chosen, whether
 * overwriting asks first, and on a desktop host with a folder also the rebuild. The path comes
 * from the useWorkFolder store, which the card has read anew on mount. Choosing a folder goes
 * through handlePickDirectory, and the card hands no result on itself.
 */
import { FolderOpen } from 'lucide-react'
import { useEffect, useState } from 'react'
import { isDesktopHost } from '../../../host/detect'
import { isFileSystemAccessSupported } from '../../../host/workFolder/baseDirectory'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { Switch } from '../../../ui/Switch'
import { handlePickDirectory } from '../../../vault/choosing/handlePickDirectory'
import {
  getSkipOverwriteConfirm,
  setSkipOverwriteConfirm,
} from '../../../vault/jobFolders/skipOverwriteConfirm'
import { readWorkFolderState, useWorkFolder } from '../../../vault/useWorkFolder'
import { VaultRebuildSection } from './VaultRebuildSection'
import { WaitingNotice } from './WaitingNotice'

/** Which folder holds the files of the business, and what happens to them there. */
export function WorkFolderCard() {
  const { t } = useI18n()
  // The selector limits rendering to changes of the path; WaitingNotice follows the other fields
  // by itself.
  const path = useWorkFolder((folder) => folder.path)
  useEffect(() => void readWorkFolderState(), [])
  // Stands after the hooks, since React needs them to run in the same order on each render.
  if (!isFileSystemAccessSupported()) {
    return <Notice tone="warning">{t.autoSaveNotSupported}</Notice>
  }
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.autoSaveDescription}</p>
      <WaitingNotice />
      <FolderChoice path={path} />
      <OverwriteSwitch />
      {isDesktopHost() && path && <VaultRebuildSection />}
    </div>
  )
}

/**
 * Null and undefined look alike here: no path is shown, and picking a folder becomes the primary
 * button.
 */
function FolderChoice({ path }: { path: string | null | undefined }) {
  const { t } = useI18n()
  const [isChoosing, setChoosing] = useState(false)
  async function choose() {
    setChoosing(true)
    await handlePickDirectory().finally(() => setChoosing(false))
  }
  return (
    <div className="border-rule flex flex-wrap items-center gap-3 rounded-md border px-3 py-2">
      <FolderOpen aria-hidden className="text-ink-soft size-4 shrink-0" />
      <div className="min-w-0 flex-1 basis-56">
        {path ? (
          <p className="font-mono text-sm wrap-anywhere">{path}</p>
        ) : (
          <p className="text-ink-soft">{t.autoSaveNoDirectory}</p>
        )}
        <p className="text-ink-soft text-xs">{t.autoSaveFolderStructure}</p>
      </div>
      <Button variant={path ? 'secondary' : 'primary'} busy={isChoosing} onClick={choose}>
        {path ? t.verzeichnisAendern : t.autoSavePickDirectory}
      </Button>
    </div>
  )
}

function OverwriteSwitch() {
  const { t } = useI18n()
  // The stored value is the reverse of the switch: skip = false gives a switch that is on. As a
  // function, the initial read happens on the first render only.
  const [isAsking, setAsking] = useState(() => !getSkipOverwriteConfirm())
  return (
    <Switch
      label={t.autoSaveShowOverwriteDialog}
      hint={t.autoSaveShowOverwriteDialogHint}
      checked={isAsking}
      onChange={(asks) => {
        // Stored turned round again: switching off (asks = false) saves skip = true.
        setSkipOverwriteConfirm(!asks)
        setAsking(asks)
      }}
    />
  )
}
