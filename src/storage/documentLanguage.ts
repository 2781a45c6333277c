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

export function settingsLanguageIs(
  settings: LanguageSettings | null | undefined,
  language: string | undefined,
) {
  return (settings?.language || 'de') === (language || 'de')
}
