import { isKnownLanguage } from '../locales/languages'
import { loadLanguage } from '../locales/loadLanguage'
import type { TranslationSet } from '../locales/types'

/** German for a language that there are no texts of. */
export async function loadDocumentTexts(language: string | undefined): Promise<TranslationSet> {
  const locale = isKnownLanguage(language) ? language : 'de'
  return { ...(await loadLanguage(locale)), locale }
}
