import { addAlert } from '../../dialogs/notice'
import { getHostBridge } from '../../host/detect'
import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import type { TextTable } from '../../locales/types'
import {
  reportReset,
  takeResetReport,
  takeResetRequest,
} from '../../settings/storage/reset/resetRequest'
import { beginAnew, runAlone } from '../../storage/runningWindows'
import { readStoredSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { loadStoredLanguage } from './loadStoredLanguage'

const isTimeout = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'TimeoutError'

function tellFailure(failure: unknown, t: TextTable) {
  const reason = isTimeout(failure) ? t.resetDataOtherWindow : errorText(failure)
  return `${t.resetDataFailed}: ${reason}`
}

/** Browsers keep what was deleted in their files for long; only the desktop host can remove those. */
const removeTraces = async () =>
  getHostBridge()
    ?.startOver?.()
    .catch(() => undefined)

/**
 * Deletes while nothing else of the application runs: neither another window nor a queue of this one
 * can write anything back. Then the window begins anew, and says what could not be deleted.
 */
export async function resetIfRequested() {
  const report = takeResetReport()
  if (report) addAlert(report)
  const request = takeResetRequest()
  if (!request) return
  await loadStoredLanguage()
  const { t } = getLoadedLanguage(readStoredSettings().language ?? 'de') ?? de
  try {
    const { deleteEverything } = await import('../../settings/storage/reset/deleteEverything')
    const left = await runAlone(() => deleteEverything(request))
    if (left.length > 0) reportReset([t.resetDataLeft, ...left.map((what) => t[what])].join('\n'))
    else await removeTraces()
  } catch (failure) {
    reportReset(tellFailure(failure, t))
  }
  await beginAnew()
}
