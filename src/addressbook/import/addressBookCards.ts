/*
 * Registers the address book card in the storage tab; its entries are text keys, and the component
 * is imported when lazyPart asks for it.
 */
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const addressBookCards: readonly SettingsCard[] = [
  {
    tab: 'speicher',
    section: 'adressbuch',
    title: 'adressbuchSectionTitle',
    settings: [
      { label: 'customersBackupTitle' },
      { label: 'contactsImportTitle' },
      { label: 'deleteAllContactsTitle' },
    ],
    part: lazyPart(async () => (await import('./AddressBookCard')).AddressBookCard),
  },
]
