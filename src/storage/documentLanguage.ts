import type { UiLanguage } from '../engine/types'
import { isKnownLanguage } from '../locales/languages'
import type { EstimateRecord } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { readStoredAuftraggeber } from './contacts/partnerRecords'

type LanguageSettings = Pick<AppSettings, 'language' | 'documentLanguage'>

export function resolveDocumentLanguage(
  settings: LanguageSettings,
  options: { auftraggeberLanguage?: string } = {},
): string | undefined {
  const chosen = [options.auftraggeberLanguage, settings.documentLanguage].find(isKnownLanguage)
  return chosen ?? settings.language
}

/** The language that a principal reads, on jobs that came from one. */
export function auftraggeberLanguageForJob(
  job: Pick<EstimateRecord, 'subJobOrigin'> | null | undefined,
): UiLanguage | undefined {
  const origin = job?.subJobOrigin
  if (!origin?.auftraggeberId) return undefined
  const principal = readStoredAuftraggeber().find(({ id }) => id === origin.auftraggeberId)
  return [principal?.language, origin.senderBranding?.senderLanguage].find(isKnownLanguage)
}

export function resolveEstimateDocumentLanguage(
  settings: LanguageSettings,
  job: Pick<EstimateRecord, 'subJobOrigin'> | null | undefined,
) {
  return resolveDocumentLanguage(settings, {
    auftraggeberLanguage: auftraggeberLanguageForJob(job),
  })
}

/** The same object when nothing changes. */
export function withLanguage<Settings extends LanguageSettings>(
  settings: Settings,
  language: string | undefined,
): Settings {
  return !language || settings.language === language ? settings : { ...settings, language }
}

type OwnTexts = LanguageSettings & Pick<AppSettings, 'ownTextsLanguage'>

/** Where screens and documents have one language, the business writes its own texts in that. */
export function getOwnTextsLanguage(settings: OwnTexts) {
  const language = settings.language || 'de'
  const isShared = (resolveDocumentLanguage(settings) || 'de') === language
  return isShared ? language : settings.ownTextsLanguage
}

/** Whether what the business wrote itself counts in a document of that language. */
export const settingsLanguageIs = (
  settings: OwnTexts | null | undefined,
  language: string | undefined,
) => (getOwnTextsLanguage(settings ?? {}) || settings?.language || 'de') === (language || 'de')
