import type { TextKey } from '../../locales/types'
import type { DocumentTab } from '../state/navigation'

/** The tabs above the views, in their order. */
export const DOCUMENT_TABS: { id: DocumentTab; label: TextKey }[] = [
  { id: 'kostenvoranschlag', label: 'kostenvoranschlaege' },
  { id: 'arbeitsrapport', label: 'arbeitsrapporte' },
  { id: 'rechnung', label: 'rechnungen' },
]
