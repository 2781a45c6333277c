/*
 * Reads who holds the primary role and lets this device claim it. The hook gives its caller the
 * role, a busy flag and claim, which checks for unsaved settings, asks, claims and then reads the
 * role again.
 */
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { showAlert } from '../../../dialogs/notice'
import { nameOfDevice } from '../../../host/sharedFiles/deviceNames'
import { type PrimaryDeviceFile, readPrimaryDevice } from '../../../host/sharedFiles/primaryDevice'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { areSettingsSaved } from '../../../storage/stores/settings'
import { useRead } from '../../../utils/useRead'
import { claimPrimaryRole } from '../../../vault/running/claimPrimaryRole'

/** "away": the folder can't be asked. */
async function read(): Promise<PrimaryDeviceFile | null | 'away'> {
  const primary = await readPrimaryDevice()
  if (primary === undefined) return 'away'
  // Null, when nobody holds the role, passes through both && unchanged. A name is added only if
  // one is found, so otherwise the record stays as it was read.
  const deviceName = primary && (await nameOfDevice(primary.deviceId))
  return primary && { ...primary, ...(deviceName && { deviceName }) }
}

/** Whose settings hold on all devices, and how this one takes that over. */
export function usePrimaryDevice() {
  const [primary, setPrimary] = useRead(read)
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
    // Read again after a failure too, so the view shows what the folder holds and not what was
    // hoped for. The button stays busy until then.
    setPrimary(await read())
    setClaiming(false)
  }
  return { primary, isClaiming, claim }
}
