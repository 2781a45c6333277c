import { saveBeforeExport } from '../../backup/saveBeforeExport'
import { loadDemoDataModule } from '../../data-sets/loadDemoDataModule'
import { showAlert } from '../../dialogs/notice'
import type { RegionCode } from '../../engine/types'
import { isAndroid } from '../../host/detect'
import { findUnsavedFields } from '../../settings/dialog/unsavedSettings'
import { isAnythingUnsaved, keepInAllWindows } from '../../state/keepNow'
import { beginAnew } from '../../storage/runningWindows'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { wait } from '../../utils/wait'
import { requestDemo } from '../demoRequest'
import { demoLoadProgress } from '../loading/demoProgress'
import { type Asking, agreesToReplace } from './agreeToReplace'
import { ensureWorkFolderForDemo } from './ensureWorkFolderForDemo'

const OTHERS_ANSWER_MS = 200

/** A backup holds only what is saved, and another window can't be saved from here. */
async function isAllSaved() {
  const t = currentTexts()
  if (findUnsavedFields(useSettings.getState()).length > 0) {
    showAlert(t.updaterUnsavedSettings)
    return false
  }
  if (!(await saveBeforeExport())) return false
  await keepInAllWindows()
  await wait(OTHERS_ANSWER_MS)
  if (!(await isAnythingUnsaved())) return true
  showAlert(t.demoOtherWindowUnsaved)
  return false
}

/**
 * Ends with the next start of this window, which loads the demo data; or here, when the user gives up
 * or the reason is told that speaks against it. Throws why it doesn't work.
 */
export async function startDemo(region: RegionCode, asking: Asking) {
  if (!(await isAllSaved())) return
  const savedAt = new Date().toISOString()
  // Before anything is asked: it may have to come over the network.
  await loadDemoDataModule(region)
  // A phone has but one folder. Where that is taken, nobody need save and agree first.
  if (isAndroid() && !(await ensureWorkFolderForDemo())) return
  if (!(await agreesToReplace(asking)) || !(await ensureWorkFolderForDemo())) return
  demoLoadProgress.open({ phase: 'loading', processed: 0, total: 0 })
  requestDemo({ region, savedAt })
  await beginAnew()
}
