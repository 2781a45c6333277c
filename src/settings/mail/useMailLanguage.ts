import { resolveDocumentLanguage, settingsLanguageIs } from '../../data/documentLanguage'
import { INFORMAL_TONE_LANGUAGES } from '../../data/mailTexts/mailTone'
import { useSettings } from '../../data/state/settings'

/** What the texts of the mails depend on. */
export function useMailLanguage() {
  const region = useSettings((settings) => settings.region)
  const language = useSettings(resolveDocumentLanguage)
  return {
    region,
    language,
    /** The business writes its own texts in the language of its screens only. */
    isEditable: useSettings((settings) => settingsLanguageIs(settings, language)),
    hasInformalTone: region !== 'AU' && INFORMAL_TONE_LANGUAGES.includes(language || 'de'),
  }
}
