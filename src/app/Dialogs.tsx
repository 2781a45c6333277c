import { HistorySidebar } from '../history/HistorySidebar'
import { MarkBilledExternallyDialog } from '../invoicing/MarkBilledExternallyDialog'
import { CancelDocumentModal } from '../jobs/lifecycle/CancelDocumentModal'
import { GlobalSearch } from '../search/GlobalSearch'
import { ConfirmDialog } from './dialogs/ConfirmDialog'
import { NoticeDialog } from './dialogs/NoticeDialog'
import { SEARCH_GROUPS } from './searchGroups'

/** The dialogs of the whole application, lowest layer first: one line a feature. */
export function Dialogs() {
  return (
    <>
      <MarkBilledExternallyDialog />
      <CancelDocumentModal />
      <HistorySidebar />
      <GlobalSearch groups={SEARCH_GROUPS} />
      <ConfirmDialog />
      <NoticeDialog />
    </>
  )
}
