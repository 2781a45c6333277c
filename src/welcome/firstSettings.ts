import { regionDocumentLanguage } from '../engine/regions/regionDocumentLanguage'
import type { RegionCode, UiLanguage } from '../engine/types'
import { changeRegion } from '../storage/stores/changeRegion'
import { storeSettings, useSettings } from '../storage/stores/settings'

export function chooseFirstLanguage(language: UiLanguage) {
  const documentLanguage = regionDocumentLanguage(useSettings.getState().region, language)
  storeSettings((now) => ({
    ...now,
    language,
    ...(documentLanguage !== language && { documentLanguage, documentLanguageOfRegion: true }),
  }))
}

/** Who comes from an older release and stays in his region keeps the rates that he has. */
export const chooseFirstRegion = (region: RegionCode, documentLanguage?: UiLanguage) =>
  storeSettings((now) => ({
    ...(now.region === region ? { ...now, regionConfirmed: true } : changeRegion(now, region)),
    ...(documentLanguage && { documentLanguage, documentLanguageOfRegion: false }),
  }))
