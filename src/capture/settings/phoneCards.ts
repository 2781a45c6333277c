import { isCompanionAvailable } from '../../host/companion/companion'
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const phoneCards: readonly SettingsCard[] = [
  {
    tab: 'anwendung',
    section: 'photo-companion',
    title: 'photoCompanionSettingsTitle',
    settings: [{ label: 'photoCompanionSettingsEnable', field: 'photoCompanionDisabled' }],
    isShown: isCompanionAvailable,
    part: lazyPart(async () => (await import('./PhoneCard')).PhoneCard),
  },
]
