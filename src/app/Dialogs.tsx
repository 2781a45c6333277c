import { HistorySidebar } from '../history/HistorySidebar'
import { MarkBilledExternallyDialog } from '../invoicing/MarkBilledExternallyDialog'
import { ConfirmDialog } from './dialogs/ConfirmDialog'
import { NoticeDialog } from './dialogs/NoticeDialog'

/** The dialogs of the whole application, lowest layer first: one line a feature. */
export function Dialogs() {
  return (
    <>
      <MarkBilledExternallyDialog />
      <HistorySidebar />
      <ConfirmDialog />
      <NoticeDialog />
    </>
  )
}
