import { clearPhoneCache } from '../../../host/android/phoneCache'
import { isAndroid } from '../../../host/detect'
import { removeOwnBackups } from '../../../host/ownBackups'
import { clearBaseDirectory, getStoredDirectoryPath } from '../../../host/workFolder/baseDirectory'
import { listWholeFolder } from '../../../host/workFolder/vaultListing'
import { clearVaultRoot } from '../../../host/workFolder/vaultMoving'
import { ZelvanoWebDav } from '../../../host/workFolder/webDav/webDavPlugin'
import type { TextKey } from '../../../locales/types'
import { db } from '../../../storage/database'
import { keepLocalStorageEmptied, noteEmptied } from '../../../storage/emptiedStorage'
import { clearAllIncludingAudit } from '../../../storage/repository/clearing'
import { eraseBrowserFolder, findDemoPapers } from '../../../vault/choosing/browserDemoFolder'
import { eraseDemoFiles, holdsDemo } from '../../../vault/choosing/demoFolder'
import { removeOwnPresenceBeacon } from '../../../vault/presence/ownBeacon'
import { clearSession } from './clearSession'

async function eraseWorkFolder() {
  if (await holdsDemo()) return eraseDemoFiles()
  await clearVaultRoot()
  return (await listWholeFolder(''))?.length === 0
}

async function forgetWorkFolder() {
  await clearBaseDirectory()
  return !(await getStoredDirectoryPath())
}

/** A phone knows its server also while it works on its own: one tap would bring all records back. */
async function forgetServer() {
  const { success } = await ZelvanoWebDav.clearServerConfig()
  return success
}

export type ResetWish = {
  erasesFolder: boolean
  /** Those of this device that lie outside of the work folder. */
  erasesBackups?: boolean
  /** Whoever only leaves a demo goes on with his own server. */
  keepsServer?: boolean
}

type Step = [left: TextKey, remove: () => Promise<boolean>]

/**
 * Throws when the database can't be emptied: then all is as it was. Else answers what is left,
 * because the host or the folder kept it.
 */
export async function deleteEverything({ erasesFolder, erasesBackups, keepsServer }: ResetWish) {
  // While this device still knows its id: the others would wait for it for a month.
  await removeOwnPresenceBeacon().catch(() => undefined)
  const demoPapers = await findDemoPapers().catch(() => undefined)
  await clearAllIncludingAudit()
  // Its files keep emptied rows for long; without them it is empty all the same.
  await db.delete({ disableAutoOpen: false }).catch(() => undefined)
  // Should the window end before the local storage is empty, the next start empties it.
  await noteEmptied()
  const left = new Set<TextKey>()
  async function run(steps: readonly (Step | false)[]) {
    for (const step of steps) {
      if (step && !(await step[1]().catch(() => false))) left.add(step[0])
    }
  }
  await run([
    ['resetDataLeftSecrets', clearSession],
    erasesFolder && ['resetDataLeftFiles', eraseWorkFolder],
    demoPapers !== undefined && ['resetDataLeftFiles', () => eraseBrowserFolder(demoPapers)],
    isAndroid() && !keepsServer && ['resetDataLeftFolder', forgetServer],
    isAndroid() && !keepsServer && ['resetDataLeftShared', clearPhoneCache],
    Boolean(erasesBackups) && ['resetDataLeftBackups', removeOwnBackups],
  ])
  await keepLocalStorageEmptied()
  await run([
    // Without its local storage a phone means its own folder, which nobody could empty by hand.
    isAndroid() && !keepsServer && ['resetDataLeftFiles', clearVaultRoot],
    ['resetDataLeftFolder', forgetWorkFolder],
  ])
  return [...left]
}
