import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const addressBookCards: readonly SettingsCard[] = [
  {
    tab: 'speicher',
    section: 'contactsImport',
    title: 'contactsImportTitle',
    settings: [{ label: 'contactsImportButton' }],
    part: lazyPart(async () => (await import('./ContactsImportSection')).ContactsImportSection),
  },
]
