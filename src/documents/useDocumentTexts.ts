import { useTranslation } from '../locales/LocaleProvider'
import { isKnownLanguage } from '../locales/languages'
import type { EstimateRecord } from '../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../storage/documentLanguage'
import { useSettings } from '../storage/stores/settings'

/**
 * What a customer reads and signs is in the language of his papers, whatever the workshop has on
 * screen: `<LocaleContext value={texts}>` around it.
 */
export function useDocumentTexts(job: EstimateRecord) {
  const language = useSettings((settings) => resolveEstimateDocumentLanguage(settings, job))
  return useTranslation(isKnownLanguage(language) ? language : 'de')
}
