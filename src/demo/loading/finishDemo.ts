import { hasHostFileSystem } from '../../host/detect'
import { setUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { clearSession } from '../../settings/storage/reset/clearSession'
import { putDemoMark, readDemoMark } from '../../storage/demoMark'
import { DEVICE_ID_KEY } from '../../storage/deviceIdentity'
import { keepLocalStorageEmptied } from '../../storage/emptiedStorage'
import { setLocalStorageSafe } from '../../storage/safeLocalStorage'
import { reconcileText } from '../../storage/storedTexts'
import { noteNewsSeen } from '../../updates/changelog/seenNews'
import { claimDemoFolder } from '../../vault/choosing/demoFolder'
import { FILES_PENDING_KEY } from '../papers/demoFiles'

/** Whoever goes on with other records is no new user, and nothing of the program is new to him. */
export function skipGreetings() {
  setLocalStorageSafe('xqb_pdr_onboarding_shown', '1')
  noteNewsSeen()
}

/**
 * What can't be in one transaction with the records: passwords of the business before, and the folder.
 * A window that ended meanwhile leaves it to the next start, before anything else can use the folder.
 */
export async function finishDemo() {
  const mark = await readDemoMark()
  if (!mark?.isUnfinished) return
  await keepLocalStorageEmptied()
  if (mark.usesCloud) setUseCloudSync(true)
  await clearSession()
  if (hasHostFileSystem()) {
    // By its name a device tells its own traces in the folder from those of others.
    await reconcileText(DEVICE_ID_KEY)
    await claimDemoFolder(mark)
  }
  skipGreetings()
  setLocalStorageSafe(FILES_PENDING_KEY, '1')
  await putDemoMark({ ...mark, isUnfinished: false })
}
