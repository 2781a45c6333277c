import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { reportReset } from '../../settings/storage/reset/resetRequest'
import { beginAnew, runAlone } from '../../storage/runningWindows'
import { readStoredSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { takeDiscardRequest } from '../../vault/choosing/discardRequest'
import { loadStoredLanguage } from './loadStoredLanguage'

/**
 * Gives up what is stored here for what lies in another work folder, while nothing else of the
 * application runs. Then the window begins anew.
 */
export async function discardIfRequested() {
  if (!takeDiscardRequest()) return
  await loadStoredLanguage()
  const { t } = getLoadedLanguage(readStoredSettings().language ?? 'de') ?? de
  try {
    const { discardStored } = await import('../../vault/choosing/discardStored')
    const isDiscarded = await runAlone(discardStored)
    reportReset(isDiscarded ? t.workFolderDiscardSuccess : t.folderDiscardStopped)
  } catch (failure) {
    reportReset(`${t.folderDiscardStopped}\n\n${errorText(failure)}`)
  }
  await beginAnew()
}
