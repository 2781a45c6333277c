import { getRegionCapabilities } from '../engine/regions/regions'
import { isRentalFeatureOn } from '../records/rentals/billRental'
import type { AppSettings } from '../records/types/settings'
import type { DocumentTab } from '../state/navigation'

/** What a tab lists. Each kind has its screen, and says where its documents stand. */
export type ListedKind = 'jobs' | 'invoices' | 'receipts' | 'rentals'

type ListedTab = {
  id: DocumentTab
  lists: ListedKind
  /** Not every region and business has such documents. */
  isOffered?: (settings: AppSettings) => boolean
}

/** The tabs above the views, in their order. */
const DOCUMENT_TABS: readonly ListedTab[] = [
  { id: 'kostenvoranschlag', lists: 'jobs' },
  { id: 'arbeitsrapport', lists: 'jobs' },
  {
    id: 'subarbeit',
    lists: 'jobs',
    isOffered: ({ subcontractorEnabled }) => subcontractorEnabled === true,
  },
  { id: 'rechnung', lists: 'invoices' },
  {
    id: 'quittung',
    lists: 'receipts',
    isOffered: ({ region }) => getRegionCapabilities(region).hasSignedReceipt,
  },
  { id: 'mietvertrag', lists: 'rentals', isOffered: isRentalFeatureOn },
]

/** What the tabs list under these settings. */
export const listOfferedTabs = (settings: AppSettings) =>
  DOCUMENT_TABS.filter(({ isOffered = () => true }) => isOffered(settings))

/** Only those that the row of tabs shows can be switched off. */
export const isTabOffered = (tab: DocumentTab, settings: AppSettings) =>
  DOCUMENT_TABS.find(({ id }) => id === tab)?.isOffered?.(settings) ?? true

export const getListedKind = (tab: DocumentTab): ListedKind =>
  DOCUMENT_TABS.find(({ id }) => id === tab)?.lists ?? 'jobs'
