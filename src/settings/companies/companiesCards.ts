/*
 * Describes the card for several companies. It is marked as folded, depends on
 * isMultiCompanyAvailable, and imports its component only inside the function for lazyPart.
 */
import { isMultiCompanyAvailable } from '../../host/companyProfiles'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

export const companiesCards: readonly SettingsCard[] = [
  {
    tab: 'betrieb',
    section: 'companies',
    title: 'mehrereBetriebeTitle',
    settings: [{ label: 'mehrereBetriebeNew' }],
    words: 'settings.words.companies',
    isFolded: true,
    isShown: isMultiCompanyAvailable,
    part: lazyPart(async () => (await import('./CompaniesCard')).CompaniesCard),
  },
]
