import { HistorySidebar } from '../history/HistorySidebar'
import { MarkBilledExternallyDialog } from '../invoicing/MarkBilledExternallyDialog'
import { CancelDocumentModal } from '../jobs/lifecycle/CancelDocumentModal'
import { ConfirmDialog } from './dialogs/ConfirmDialog'
import { NoticeDialog } from './dialogs/NoticeDialog'

/** The dialogs of the whole application, lowest layer first: one line a feature. */
export function Dialogs() {
  return (
    <>
      <MarkBilledExternallyDialog />
      <CancelDocumentModal />
      <HistorySidebar />
      <ConfirmDialog />
      <NoticeDialog />
    </>
  )
}
