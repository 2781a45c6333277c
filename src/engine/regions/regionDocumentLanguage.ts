import type { UiLanguage } from '../types'
import { ownEntry } from '../values'
import { UI_LANGUAGES_BY_REGION } from './regions'

/** In which a business writes to its customers until it chooses otherwise, whatever the user reads. */
export function regionDocumentLanguage(region: string | undefined, language: UiLanguage) {
  // Belgium has two, and who reads French works where the customers do.
  if (region === 'BE' && language === 'fr') return language
  return ownEntry(UI_LANGUAGES_BY_REGION, region || 'CH')?.[0] ?? 'de'
}
