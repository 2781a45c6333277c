/*
 * Puts the updates card into the support tab, shown by the answer of isUpdaterAvailable, with its
 * section behind a dynamic import.
 */
import { isUpdaterAvailable } from '../../host/updater'
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const updateCards: readonly SettingsCard[] = [
  {
    tab: 'support',
    section: 'updates',
    title: 'updaterTitle',
    settings: [{ label: 'updaterCheckButton' }],
    isShown: isUpdaterAvailable,
    part: lazyPart(async () => (await import('./UpdaterSettingsSection')).UpdaterSettingsSection),
  },
]
