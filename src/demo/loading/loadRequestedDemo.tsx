import { createRoot } from 'react-dom/client'
import { runAlone } from '../../data/runningWindows'
import { readStoredSettings } from '../../data/state/settings'
import type { RegionCode } from '../../engine/types'
import { LocaleProvider } from '../../locales/LocaleProvider'
import { isKnownLanguage } from '../../locales/languages'
import { loadLanguage } from '../../locales/loadLanguage'
import { DemoImportOverlay } from '../overlays/DemoImportOverlay'
import { demoLoadProgress } from './demoProgress'
import { loadDemoData } from './loadDemoData'

/** Before the application stands, with nothing else on the page. */
export async function loadRequestedDemo(region: RegionCode, page: HTMLElement) {
  const { language } = readStoredSettings()
  await loadLanguage(language)
  demoLoadProgress.open({ phase: 'loading', processed: 0, total: 0 })
  const root = createRoot(page)
  root.render(
    <LocaleProvider locale={isKnownLanguage(language) ? language : 'de'}>
      <DemoImportOverlay />
    </LocaleProvider>,
  )
  try {
    await runAlone(() => loadDemoData(region, demoLoadProgress.open))
  } finally {
    demoLoadProgress.close()
    root.unmount()
  }
}
