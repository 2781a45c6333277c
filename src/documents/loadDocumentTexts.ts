import { isKnownLanguage } from '../locales/languages'
import { loadLanguage } from '../locales/loadLanguage'
import type { TranslationSet } from '../locales/types'
import type { EstimateRecord } from '../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../storage/documentLanguage'
import { useSettings } from '../storage/stores/settings'

/** German for a language that there are no texts of. */
export async function loadDocumentTexts(language: string | undefined): Promise<TranslationSet> {
  const locale = isKnownLanguage(language) ? language : 'de'
  return { ...(await loadLanguage(locale)), locale }
}

/** Those of all that the customer of a job gets. */
export const loadTextsOfJob = (job: EstimateRecord) =>
  loadDocumentTexts(resolveEstimateDocumentLanguage(useSettings.getState(), job))
