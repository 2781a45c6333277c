import { isRecord } from '../../engine/values'
import { loadLanguage } from '../../locales/loadLanguage'
import { readStoredJson } from '../../storage/storedJson'
import { SETTINGS_STORAGE_KEY } from '../../storage/stores/settings'

/** The first screen waits for its own language and for no other. */
export async function loadStoredLanguage() {
  try {
    const settings = readStoredJson(SETTINGS_STORAGE_KEY)
    if (isRecord(settings)) await loadLanguage(String(settings.language))
  } catch (error) {
    console.warn('The application starts in German:', error)
  }
}
