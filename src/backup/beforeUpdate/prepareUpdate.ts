import { showAlert } from '../../dialogs/notice'
import { forgetPlace, rememberPlace } from '../../jobs/leftPlace'
import { findUnsavedFields } from '../../settings/dialog/unsavedSettings'
import { keepInAllWindows } from '../../state/keepNow'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { runPreUpdateBackup } from './runPreUpdateBackup'

/** An update ends all windows: nothing is lost with them, and the next one goes on where this one was. */
export async function prepareUpdate() {
  if (findUnsavedFields(useSettings.getState()).length > 0) {
    showAlert(currentTexts().updaterUnsavedSettings)
    return false
  }
  await keepInAllWindows()
  rememberPlace()
  const mayInstall = await runPreUpdateBackup()
  if (!mayInstall) forgetPlace()
  return mayInstall
}
