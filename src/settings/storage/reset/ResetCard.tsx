/*
 * Lets the user erase the data of this device, and by choice the work folder and the backups
 * outside of it. Nothing is deleted here: the card collects the wishes, leaves them with
 * requestReset and calls beginAnew. The button stays locked until the typed phrase matches
 * exactly, and erasing the folder asks once more.
 */
import { Trash2 } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { isAndroid } from '../../../host/detect'
import { findOwnBackups } from '../../../host/ownBackups'
import { getUseCloudSync } from '../../../host/workFolder/vaultAdapter'
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import { isDemo } from '../../../storage/demoMark'
import { beginAnew } from '../../../storage/runningWindows'
import { Button } from '../../../ui/Button'
import { Checkbox } from '../../../ui/Checkbox'
import { Notice } from '../../../ui/Notice'
import { PhraseField } from '../../../ui/PhraseField'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useRead } from '../../../utils/useRead'
import { useWorkFolderPath } from '../useWorkFolderPath'
import { RESET_ALL_DATA_PHRASE } from './resetPhrase'
import { requestReset } from './resetRequest'

export function ResetCard() {
  const { t } = useI18n()
  const path = useWorkFolderPath()
  // Its own folder goes with all the rest.
  const isOwnOfPhone = isAndroid() && !getUseCloudSync()
  // Null hides the checkbox for the folder and keeps erasesFolder false, as there is nothing to
  // choose.
  const folder = isOwnOfPhone ? null : path
  const [phrase, setPhrase] = useState('')
  const [isDemoHere = false] = useRead(isDemo)
  // Undefined until the box is first clicked, so the default follows isDemoHere even when that is
  // read later. From the click on, the user's own choice holds.
  const [isFolderWanted = isDemoHere, setFolderWanted] = useState<boolean>()
  const [isRunning, setRunning] = useState(false)
  // The wish counts only with a folder: in a demo without one, true && false gives false, and no
  // second question comes up.
  const erasesFolder = isFolderWanted && Boolean(folder)
  const [backups = []] = useRead(findOwnBackups)
  const [erasesBackups, setErasesBackups] = useState(false)

  const confirmFolder = () =>
    showConfirm({
      variant: 'danger',
      title: t.resetDataFolderConfirmTitle,
      message: fillPlaceholders(t.resetDataFolderConfirmMessage, { path: folder ?? '' }),
      confirmLabel: t.resetDataFolderConfirmButton,
    })

  async function reset() {
    // Asked before anything is noted or marked as running, so a no leaves the card as it was.
    if (erasesFolder && !(await confirmFolder())) return
    setRunning(true)
    // Comes before beginAnew, which is given no wishes of its own.
    requestReset({ erasesFolder, erasesBackups })
    await beginAnew()
  }

  return (
    <div className="space-y-3">
      <p>{t.resetDataDescription}</p>
      <Notice tone="warning">
        <p>
          <strong>{t.resetDataWhatLabel}:</strong> {t.resetDataWhat}
        </p>
        {!erasesFolder && !isOwnOfPhone && (
          <p className="mt-1">
            <strong>{t.resetDataKeptLabel}:</strong> {t.resetDataKept}
          </p>
        )}
      </Notice>
      {folder && (
        <Checkbox
          label={t.resetDataAlsoEraseFolder}
          hint={t.resetDataAlsoEraseFolderHint}
          checked={isFolderWanted}
          onChange={setFolderWanted}
        />
      )}
      {/* Beside a demo they may be all that is left of the own business. */}
      {!isDemoHere && backups.length > 0 && (
        <Checkbox
          label={t.resetDataAlsoEraseBackups}
          hint={backups
            .map(({ folder: place, count }) =>
              writeCount(t, 'resetDataBackups', count, { folder: place }),
            )
            .join(' · ')}
          checked={erasesBackups}
          onChange={setErasesBackups}
        />
      )}
      <PhraseField phrase={RESET_ALL_DATA_PHRASE} typed={phrase} onType={setPhrase} />
      <Button
        variant="danger"
        icon={Trash2}
        busy={isRunning}
        disabled={phrase !== RESET_ALL_DATA_PHRASE}
        onClick={reset}
      >
        {isRunning ? t.resetDataInProgress : t.resetDataButton}
      </Button>
    </div>
  )
}
