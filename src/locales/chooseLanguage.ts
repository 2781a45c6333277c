import type { UiLanguage } from '../engine/types'

/** A new installation asks in all languages at once, and fetches no other text for it. */
export const CHOOSE_LANGUAGE: Readonly<Record<UiLanguage, string>> = {
  de: 'Bitte wählen Sie Ihre Sprache',
  fr: 'Veuillez choisir votre langue',
  it: 'Scegliere la lingua',
  en: 'Please choose your language',
  nl: 'Kies uw taal',
  pt: 'Escolha o seu idioma',
  es: 'Elija su idioma',
}
