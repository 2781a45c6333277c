import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { getActiveAdapterLabel } from '../../host/workFolder/vaultAdapter'
import { getDeviceId } from '../../storage/deviceIdentity'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { joinRun } from '../../utils/joinedRuns'
import { shortSha256Hex } from '../../utils/sha256'
import { runVaultWriteTest } from '../webDav/writeTest'

/** Beyond what any log reaches by growing. */
export const FIRST_OWN_PART = 100_000
/** From one part of a device to its next. */
export const OWN_PART_STEP = 1_000_000

/**
 * Some servers let the second of two writers win in silence, and a log has nothing to be mended by:
 * there each device goes on in parts that it alone writes. Found out once for each folder.
 */
export const isUnguardedFolder = () =>
  joinRun('write guard', async () => {
    // The other hosts add lines without reading the file.
    if (getActiveAdapterLabel() !== 'android-webdav') return false
    const key = `vaultWriteGuard:${await getStoredDirectoryPath()}`
    const known = await getAppStorage(key)
    if (known) return known === 'unguarded'
    const test = await runVaultWriteTest()
    if (test.passed) await setAppStorage(key, test.guard)
    return test.passed && test.guard === 'unguarded'
  })

/** The same one after each start. */
export function ownPart() {
  const number = Number.parseInt(shortSha256Hex(getDeviceId()).slice(0, 8), 16)
  return FIRST_OWN_PART + (number % (OWN_PART_STEP - FIRST_OWN_PART))
}
