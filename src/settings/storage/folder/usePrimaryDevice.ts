import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { showAlert } from '../../../dialogs/notice'
import { readPrimaryDevice } from '../../../host/sharedFiles/primaryDevice'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { useRead } from '../../../utils/useRead'
import { takeOverPrimaryRole } from '../../../vault/shared/primaryDevice'

/** Whose settings hold on all devices, and how this one takes that over. */
export function usePrimaryDevice() {
  const [primary, setPrimary] = useRead(readPrimaryDevice)
  const [isClaiming, setClaiming] = useState(false)

  async function claim() {
    const t = currentTexts()
    const isWanted = await showConfirm({
      title: t.primaryDeviceClaimConfirmTitle,
      message: t.primaryDeviceClaimConfirmMessage,
      variant: 'warning',
      confirmLabel: t.uebernehmen,
    })
    if (!isWanted) return
    setClaiming(true)
    const isDone = await takeOverPrimaryRole().catch(() => false)
    if (!isDone) showAlert(t.primaryDeviceClaimFailed)
    setPrimary(await readPrimaryDevice())
    setClaiming(false)
  }
  return { primary, isClaiming, claim }
}
