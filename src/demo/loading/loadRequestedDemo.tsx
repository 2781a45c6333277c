/*
 * Shows the import overlay on an otherwise empty page while a requested demo is loaded, and takes
 * it away again whatever the outcome. Errors go on to the caller.
 */
import { createRoot } from 'react-dom/client'
import { LocaleProvider } from '../../locales/LocaleProvider'
import { isKnownLanguage } from '../../locales/languages'
import { loadLanguage } from '../../locales/loadLanguage'
import { runAlone } from '../../storage/runningWindows'
import { readStoredSettings } from '../../storage/stores/settings'
import { releaseBrowserFolder } from '../../vault/choosing/browserDemoFolder'
import type { DemoRequest } from '../demoRequest'
import { DemoImportOverlay } from '../overlays/DemoImportOverlay'
import { demoLoadProgress } from './demoProgress'
import { isWorkedOnSince } from './isWorkedOnSince'
import { loadDemoData } from './loadDemoData'

/** Before the application stands, with nothing else on the page. */
export async function loadRequestedDemo({ region, savedAt }: DemoRequest, page: HTMLElement) {
  // Read before the load, which replaces the stored settings.
  const { language } = readStoredSettings()
  const { t } = await loadLanguage(language)
  // Opened before the first render, because the overlay renders nothing without progress.
  demoLoadProgress.open({ phase: 'loading', processed: 0, total: 0 })
  const root = createRoot(page)
  root.render(
    <LocaleProvider locale={isKnownLanguage(language) ? language : 'de'}>
      <DemoImportOverlay />
    </LocaleProvider>,
  )
  try {
    await runAlone(async () => {
      // Checked inside the same exclusive run as the load. Throwing here comes before anything is
      // replaced, so the newer work stays.
      if (await isWorkedOnSince(savedAt)) throw new Error(t.demoWorkedOn)
      await loadDemoData(region, demoLoadProgress.open)
    })
  } catch (failure) {
    // The folder claimed for the demo is given up before the error is passed on.
    await releaseBrowserFolder()
    throw failure
  } finally {
    demoLoadProgress.close()
    root.unmount()
  }
}
