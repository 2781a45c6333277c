import { INFORMAL_TONE_LANGUAGES } from '../../records/mailTexts/mailTone'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'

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
