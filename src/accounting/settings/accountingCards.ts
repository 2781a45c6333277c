/*
 * Describes the settings cards of accounting as data. Each section is imported inside the function
 * given to lazyPart, so reading these lists does not yet load the sections themselves.
 */
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const exportCenterCards: readonly SettingsCard[] = [
  {
    tab: 'finanzen',
    section: 'exports',
    title: 'exportCenter',
    settings: [],
    words: 'settings.words.exports',
    part: lazyPart(async () => (await import('./ExportCenterSection')).ExportCenterSection),
  },
]

export const datevCards: readonly SettingsCard[] = [
  {
    tab: 'finanzen',
    section: 'datev',
    title: 'datevExport',
    settings: [
      { label: 'datevBeraterNr', field: 'datevBeraterNr' },
      { label: 'datevMandantenNr', field: 'datevMandantenNr' },
      { label: 'datevKontoErloes', field: 'datevKontoErloes' },
      { label: 'datevKontoForderungen', field: 'datevKontoForderungen' },
    ],
    // The card is tied to the region DE; settings without a region do not show it.
    isShown: ({ region }) => region === 'DE',
    part: lazyPart(async () => (await import('./DatevSection')).DatevSection),
  },
]
