/*
 * Runs at the start: when a request to leave the demo is waiting and the stored data are a demo,
 * it removes them and tells the user what comes next. A failure ends in an alert instead of
 * stopping the start.
 */
import { addAlert, showGoodNews } from '../../dialogs/notice'
import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { chooseBackup } from '../../state/restoreTarget'
import { isDemo } from '../../storage/demoMark'
import { runAlone } from '../../storage/runningWindows'
import { readStoredSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { takeLeaveRequest } from '../../vault/choosing/leaveDemo'
import { loadStoredLanguage } from './loadStoredLanguage'

/** Removes a demo business for the records of the user, while nothing else of the application runs. */
export async function leaveDemoIfRequested() {
  const next = takeLeaveRequest()
  if (!next || !(await isDemo())) return
  // Needed before the texts are looked up; German stands in where the language is not loaded.
  await loadStoredLanguage()
  const { t } = getLoadedLanguage(readStoredSettings().language ?? 'de') ?? de
  try {
    const { removeDemo } = await import('../../demo/removeDemo')
    await runAlone(() => removeDemo(next))
    // Reached only if the removal did not throw.
    if (next.kind === 'backup') showGoodNews(t.demoLeftForBackup, chooseBackup)
    if (next.kind === 'server') showGoodNews(t.demoLeftForFolder)
  } catch (failure) {
    addAlert(`${t.resetDataFailed}: ${errorText(failure)}`)
  }
}
