import { getOwnLastHeartbeatMs } from '../../host/workFolder/heartbeat'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { heartbeatPath, VAULT_INDEX_DIR } from '../../host/workFolder/workFolderLayout'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

const MINUTE_MS = 60_000
const TOLERATED_MS = 10 * MINUTE_MS

/** By how much this clock differs from that of the folder; nothing while nobody can tell. */
async function measureDifference() {
  const writtenAt = getOwnLastHeartbeatMs()
  if (writtenAt === 0) return undefined
  const text = new TextDecoder().decode((await readVaultFile(heartbeatPath)) ?? undefined)
  // Another device has written since.
  if (text !== new Date(writtenAt).toISOString()) return undefined
  const files = await listVaultDirectory(VAULT_INDEX_DIR)
  const file = files.find(({ relativePath }) => relativePath === heartbeatPath)
  return file && writtenAt - file.mtimeMs
}

let isMeasured = false

/**
 * A wrong clock puts wrong days on invoices. It is told to whoever can set it, once in each run: the
 * other devices have nothing to do with it.
 */
export async function tellWrongClock() {
  if (isMeasured) return
  const difference = await measureDifference()
  if (difference === undefined) return
  isMeasured = true
  if (Math.abs(difference) < TOLERATED_MS) return
  const minutes = Math.round(Math.abs(difference) / MINUTE_MS)
  const text = fillPlaceholders(currentTexts().clockDiffers, { minutes })
  showToast({ text, tone: 'warning' })
}
