import type { AppSettings } from '../data/records/settings'
import { getDefaultCurrencyCode } from '../engine/regions/regions'
import type { TextTable } from '../locales/types'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import type { SettingsCard } from './settingsCard'

/** Some name the currency that they are about. */
export const cardTitle = ({ title }: SettingsCard, t: TextTable, { region }: AppSettings) =>
  fillPlaceholders(t[title], { currency: getDefaultCurrencyCode(region) })
