import { useEffect } from 'react'
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import { SETTINGS_STORAGE_KEY } from '../../storage/stores/settings'
import { whenAtRest } from '../../ui/whenAtRest'
import { APP_BUILD_VERSION } from '../../utils/version'
import { changelogTarget } from './changelogTarget'
import { areNewsSeen, noteNewsSeen } from './seenNews'

/** On the phone an update is told once; the desktop tells it before it installs. */
export function useWhatsNew() {
  const { locale } = useI18n()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever language is chosen later
  useEffect(() => {
    if (isAndroid()) void tellWhatsNew(locale)
  }, [])
}

async function tellWhatsNew(locale: string) {
  if (areNewsSeen()) return
  // Who has just begun with the program misses nothing that came before.
  const isKnownHere = readLocalStorage(SETTINGS_STORAGE_KEY) !== null
  const { whatsNewTexts } = await import('./readChangelog')
  if (isKnownHere && whatsNewTexts(APP_BUILD_VERSION, locale).length > 0) {
    await whenAtRest()
    changelogTarget.open({ whatsNewVersion: APP_BUILD_VERSION })
  }
  noteNewsSeen()
}
