import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const docImportCards: readonly SettingsCard[] = [
  {
    tab: 'hagelschaden',
    section: 'document-import',
    title: 'docImportSettingsTitle',
    settings: [{ label: 'docImportEnableLabel', field: 'docImportEnabled' }],
    isShown: ({ region }) => (region || 'CH') === 'CH',
    part: lazyPart(async () => (await import('./DocImportCard')).DocImportCard),
  },
]
