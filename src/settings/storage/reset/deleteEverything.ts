import { clearBaseDirectory, getStoredDirectoryPath } from '../../../host/workFolder/baseDirectory'
import { listWholeFolder } from '../../../host/workFolder/vaultListing'
import { clearVaultRoot } from '../../../host/workFolder/vaultMoving'
import type { TextKey } from '../../../locales/types'
import { db } from '../../../storage/database'
import { emptyLocalStorage } from '../../../storage/emptiedStorage'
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

type Step = [left: TextKey, remove: () => Promise<boolean>]

/**
 * Throws when the database can't be emptied: then all is as it was. Else answers what is left,
 * because the host or the folder kept it.
 */
export async function deleteEverything({ erasesFolder }: { erasesFolder: boolean }) {
  // While this device still knows its id: the others would wait for it for a month.
  await removeOwnPresenceBeacon().catch(() => undefined)
  const demoPapers = await findDemoPapers().catch(() => undefined)
  await clearAllIncludingAudit()
  // Its files keep emptied rows for long; without them it is empty all the same.
  await db.delete({ disableAutoOpen: false }).catch(() => undefined)
  await emptyLocalStorage()
  const steps: Step[] = [['resetDataLeftSecrets', clearSession]]
  if (erasesFolder) steps.push(['resetDataLeftFiles', eraseWorkFolder])
  if (demoPapers) steps.push(['resetDataLeftFiles', () => eraseBrowserFolder(demoPapers)])
  steps.push(['resetDataLeftFolder', forgetWorkFolder])
  const left: TextKey[] = []
  for (const [what, remove] of steps) if (!(await remove().catch(() => false))) left.push(what)
  return left
}
