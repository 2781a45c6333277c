import type { ReactNode } from 'react'
import { InvoicesScreen } from '../invoicing/tab/InvoicesScreen'
import { getListedKind, type ListedKind } from '../lists/documentTabs'
import { SavedDocumentsScreen } from '../lists/SavedDocumentsScreen'
import { ReceiptsScreen } from '../receipts/tab/ReceiptsScreen'
import { documentsScreenHandlers } from './documentsScreenHandlers'
import { invoiceRowHandlers } from './invoiceRowHandlers'
import { useNavigation } from './state/navigation'

const SCREENS: { readonly [Kind in ListedKind]: () => ReactNode } = {
  jobs: () => <SavedDocumentsScreen handlers={documentsScreenHandlers} />,
  invoices: () => <InvoicesScreen parts={invoiceRowHandlers} />,
  receipts: () => <ReceiptsScreen />,
}

export function DocumentsView() {
  const tab = useNavigation((place) => place.activeDocumentTab)
  return SCREENS[getListedKind(tab)]()
}
