/*
 * Offers to fill the work folder again by fillWorkFolder, after a confirmation. A folder with a
 * change other than 'emptied' is only explained in an alert, and nothing is written.
 */
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { showAlert } from '../../../dialogs/notice'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { describeFolderChange } from '../../../vault/choosing/describeFolderChange'
import { acceptFolder } from '../../../vault/choosing/recognizeFolder'
import { fillWorkFolder } from '../../../vault/seeding/fillWorkFolder'
import { useWorkFolder } from '../../../vault/useWorkFolder'
import { ActionRow } from './ActionRow'

/** For a folder that was emptied, damaged or set up anew. */
export function VaultRebuildSection() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function rebuild() {
    // Read at the click, not while rendering, so the decision rests on the newest state.
    const { change, path } = useWorkFolder.getState()
    // Another business lies there, or the others work elsewhere by now.
    if (change && change !== 'emptied') {
      const { what, hint } = await describeFolderChange(change, t)
      return showAlert(`${what}\n\n${hint}`)
    }
    const isWanted = await showConfirm({
      title: t.vaultRebuildConfirmTitle,
      message: t.vaultRebuildConfirm,
      variant: 'info',
      confirmLabel: t.vaultRebuildConfirmButton,
    })
    if (!isWanted) return
    // Here change can only be 'emptied' or unset. The folder is accepted after the yes and before
    // the filling starts, so a no leaves it unaccepted.
    if (change && path) acceptFolder(path)
    setRunning(true)
    // finally frees the button also when the filling fails.
    await fillWorkFolder().finally(() => setRunning(false))
  }
  return (
    <ActionRow title={t.vaultRebuildTitle} hint={t.vaultRebuildDescription}>
      <Button busy={isRunning} onClick={rebuild}>
        {t.vaultRebuildButton}
      </Button>
    </ActionRow>
  )
}
