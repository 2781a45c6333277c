import { UI_LANGUAGES_BY_REGION } from '../../engine/regions/regions'
import type { UiLanguage } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { isKnownLanguage } from '../../locales/languages'
import type { AppSettings } from '../../records/types/settings'
import { getOwnTextsLanguage } from '../documentLanguage'

/** `auto` only where somebody has chosen that documents follow the screens. */
export function getDocumentLanguage(settings: AppSettings): UiLanguage | 'auto' {
  const { documentLanguage, documentLanguageOfRegion, language = 'de', region = 'CH' } = settings
  if (isKnownLanguage(documentLanguage)) return documentLanguage
  const isChosen = documentLanguage === 'auto' && !documentLanguageOfRegion
  const offered = ownEntry(UI_LANGUAGES_BY_REGION, region) ?? []
  return offered.find((one) => one === language && !isChosen) ?? 'auto'
}

/**
 * Of the screens alone: customers go on getting their documents in the language that they had, with the
 * texts that the business wrote for them.
 */
export function switchLanguage(settings: AppSettings, language: string): AppSettings {
  const documentLanguage = getDocumentLanguage(settings)
  if (documentLanguage === 'auto') return { ...settings, language }
  return {
    ...settings,
    language,
    ownTextsLanguage: getOwnTextsLanguage(settings),
    ...(documentLanguage !== settings.documentLanguage && {
      documentLanguage,
      documentLanguageOfRegion: true,
    }),
  }
}
