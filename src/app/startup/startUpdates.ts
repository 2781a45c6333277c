import { setAndroidUpdates } from '../../host/android/androidUpdater'
import {
  isUpdaterAvailable,
  registerPreInstallHook,
  startAndroidUpdateChecks,
} from '../../host/updater'
import { updateNoticeTarget } from '../../updates/notices/updateNoticeTarget'
import { followUpdater, isToastShown, useUpdater } from '../../updates/updaterState'

/** Once for the life of the window. */
export async function startUpdates() {
  if (!isUpdaterAvailable()) return
  registerPreInstallHook(async () =>
    (await import('../../backup/beforeUpdate/prepareUpdate')).prepareUpdate(),
  )
  setAndroidUpdates(
    async () => (await import('../../updates/android/androidUpdates')).androidUpdates,
  )
  startAndroidUpdateChecks()
  useUpdater.subscribe((state) => {
    if (isToastShown(state)) updateNoticeTarget.open(true)
    else updateNoticeTarget.close()
  })
  await followUpdater()
}
