/*
 * Adds the demo loader to the settings as a folded card, whose component is imported only when the
 * card's lazy part is loaded.
 */
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const demoCards: readonly SettingsCard[] = [
  {
    tab: 'speicher',
    section: 'demo-data',
    title: 'demoLoaderTitle',
    settings: [{ label: 'demoLoaderRegionLabel' }],
    words: (t) => [t.demoLoaderDescription, t.demoLoaderConfirmPrompt].join(),
    isFolded: true,
    part: lazyPart(async () => (await import('./DemoDataLoaderSection')).DemoDataLoaderSection),
  },
]
