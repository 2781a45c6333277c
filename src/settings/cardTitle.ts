import { getDefaultCurrencyCode } from '../engine/regions/regions'
import type { TextTable } from '../locales/types'
import type { AppSettings } from '../records/types/settings'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import type { SettingsCard } from './settingsCard'

/** Some name the currency that they are about. */
export const cardTitle = ({ title }: SettingsCard, t: TextTable, { region }: AppSettings) =>
  fillPlaceholders(t[title], { currency: getDefaultCurrencyCode(region) })
