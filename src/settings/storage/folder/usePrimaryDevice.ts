import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { showAlert } from '../../../dialogs/notice'
import { readPrimaryDevice } from '../../../host/sharedFiles/primaryDevice'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { areSettingsSaved } from '../../../storage/stores/settings'
import { useRead } from '../../../utils/useRead'
import { claimPrimaryRole } from '../../../vault/running/claimPrimaryRole'

/** Whose settings hold on all devices, and how this one takes that over. */
export function usePrimaryDevice() {
  const [primary, setPrimary] = useRead(readPrimaryDevice)
  const [isClaiming, setClaiming] = useState(false)

  async function claim() {
    const t = currentTexts()
    // What is only typed would not be published.
    if (!areSettingsSaved()) {
      showAlert(t.updaterUnsavedSettings)
      return
    }
    const isWanted = await showConfirm({
      title: t.primaryDeviceClaimConfirmTitle,
      message: t.primaryDeviceClaimConfirmMessage,
      variant: 'warning',
      confirmLabel: t.uebernehmen,
    })
    if (!isWanted) return
    setClaiming(true)
    if ((await claimPrimaryRole()) === 'failed') showAlert(t.primaryDeviceClaimFailed)
    setPrimary(await readPrimaryDevice())
    setClaiming(false)
  }
  return { primary, isClaiming, claim }
}
