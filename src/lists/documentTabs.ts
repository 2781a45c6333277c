import type { DocumentTab } from '../app/state/navigation'
import type { RegionCapabilities } from '../engine/regions/regions'

/** What a tab lists. Each kind has its screen, and says where its documents stand. */
export type ListedKind = 'jobs' | 'invoices' | 'receipts'

type ListedTab = {
  id: DocumentTab
  lists: ListedKind
  /** Not every region knows such documents. */
  needs?: keyof RegionCapabilities
}

/** The tabs above the views, in their order. */
export const DOCUMENT_TABS: readonly ListedTab[] = [
  { id: 'kostenvoranschlag', lists: 'jobs' },
  { id: 'arbeitsrapport', lists: 'jobs' },
  { id: 'rechnung', lists: 'invoices' },
  { id: 'quittung', lists: 'receipts', needs: 'hasSignedReceipt' },
]

export const getListedKind = (tab: DocumentTab): ListedKind =>
  DOCUMENT_TABS.find(({ id }) => id === tab)?.lists ?? 'jobs'
