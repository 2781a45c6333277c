import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { useSettings } from './settings'

/** The texts on screen, for functions outside it; components take them from `useI18n()`. */
export const currentTexts = () =>
  (getLoadedLanguage(useSettings.getState().language ?? 'de') ?? de).t
