import type { UiLanguage } from '../engine/types'

/** Each language's name in that language, in the order in which all lists show them. */
export const LANGUAGE_NAMES: Readonly<Record<UiLanguage, string>> = {
  de: 'Deutsch',
  fr: 'Français',
  it: 'Italiano',
  en: 'English',
  nl: 'Nederlands',
  pt: 'Português',
  es: 'Español',
}

export const LANGUAGES = Object.keys(LANGUAGE_NAMES) as readonly UiLanguage[]

/** The `lang` attribute of the page, by which browsers hyphenate, spell and read aloud. */
export const DOCUMENT_LANGUAGE_TAGS: Readonly<Record<UiLanguage, string>> = {
  de: 'de',
  fr: 'fr',
  it: 'it',
  en: 'en',
  nl: 'nl',
  pt: 'pt-BR',
  es: 'es-ES',
}

export function isKnownLanguage(code: unknown): code is UiLanguage {
  return typeof code === 'string' && Object.hasOwn(LANGUAGE_NAMES, code)
}
