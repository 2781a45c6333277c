import { takeDemoRequest } from '../../demo/demoRequest'
import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { readDemoMark } from '../../storage/demoMark'
import { readStoredSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { loadStoredLanguage } from './loadStoredLanguage'

/**
 * Replaces what is stored here by a demo business, while nothing else of the application runs. Says
 * why where it didn't work: then all is as it was.
 */
export async function loadDemoIfRequested(page: HTMLElement) {
  const request = takeDemoRequest()
  try {
    if (request) {
      const { loadRequestedDemo } = await import('../../demo/loading/loadRequestedDemo')
      document.getElementById('boot-splash')?.remove()
      await loadRequestedDemo(request, page)
    } else if ((await readDemoMark())?.isUnfinished) {
      await (await import('../../demo/loading/finishDemo')).finishDemo()
    }
    return undefined
  } catch (failure) {
    console.warn('[demo] not loaded:', failure)
    if (!request) return undefined
    await loadStoredLanguage()
    const { t } = getLoadedLanguage(readStoredSettings().language ?? 'de') ?? de
    return `${t.errorLoadingDemoData}\n\n${errorText(failure)}`
  }
}
