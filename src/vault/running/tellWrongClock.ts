import { formatDate } from '../../engine/format'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { deviceFilePath, VAULT_DEVICES_DIR } from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

const MINUTE_MS = 60_000
const DAY_MS = 24 * 60 * MINUTE_MS
const TOLERATED_MS = 10 * MINUTE_MS

function describe(here: number, there: number) {
  const t = currentTexts()
  const difference = Math.abs(here - there)
  if (difference < DAY_MS) {
    return fillPlaceholders(t.clockDiffers, { minutes: Math.round(difference / MINUTE_MS) })
  }
  const [own, folder] = [here, there].map((time) => formatDate(new Date(time)))
  return fillPlaceholders(t.clockDiffersByDays, { own: own ?? '', folder: folder ?? '' })
}

/**
 * A wrong clock puts wrong days on invoices. It is told to whoever can set it: the other devices have
 * nothing to do with it. `writtenAt` is when this device has just told them that it is there, in a file
 * that nobody else writes. False while nobody can tell.
 */
export async function tellWrongClock(writtenAt: number) {
  const files = await listVaultDirectory(VAULT_DEVICES_DIR)
  const path = deviceFilePath(getDeviceId())
  const file = files.find(({ relativePath }) => relativePath === path)
  if (!file) return false
  if (Math.abs(writtenAt - file.mtimeMs) >= TOLERATED_MS) {
    showToast({ text: describe(writtenAt, file.mtimeMs), tone: 'warning' })
  }
  return true
}
