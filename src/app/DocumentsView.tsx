import { InvoicesScreen } from '../invoicing/tab/InvoicesScreen'
import { SavedDocumentsScreen } from '../lists/SavedDocumentsScreen'
import { documentsScreenHandlers } from './documentsScreenHandlers'
import { invoiceRowHandlers } from './invoiceRowHandlers'
import { useNavigation } from './state/navigation'

export function DocumentsView() {
  const tab = useNavigation((place) => place.activeDocumentTab)
  return tab === 'rechnung' ? (
    <InvoicesScreen parts={invoiceRowHandlers} />
  ) : (
    <SavedDocumentsScreen handlers={documentsScreenHandlers} />
  )
}
