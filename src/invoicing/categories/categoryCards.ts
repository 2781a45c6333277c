/*
 * Registers the category card for the documents tab of the settings; its component comes by
 * dynamic import, apart from this small entry.
 */
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const categoryCards: readonly SettingsCard[] = [
  {
    tab: 'dokumente',
    section: 'invoiceCategories',
    title: 'invoiceCategoryManageTitle',
    settings: [{ label: 'invoiceCategoryAddPlaceholder', field: 'invoiceCategories' }],
    part: lazyPart(async () => (await import('./CategoriesCard')).CategoriesCard),
  },
]
