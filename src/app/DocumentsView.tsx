import { type ReactNode, useEffect } from 'react'
import { InvoicesScreen } from '../invoicing/tab/InvoicesScreen'
import { getListedKind, isTabOffered, type ListedKind } from '../lists/documentTabs'
import { SavedDocumentsScreen } from '../lists/SavedDocumentsScreen'
import { RentalsScreen } from '../receipts/rentals/tab/RentalsScreen'
import { ReceiptsScreen } from '../receipts/tab/ReceiptsScreen'
import { showDocumentTab, useNavigation } from '../state/navigation'
import { useSettings } from '../storage/stores/settings'
import { documentsScreenHandlers } from './documentsScreenHandlers'
import { invoiceRowHandlers } from './invoiceRowHandlers'

const SCREENS: { readonly [Kind in ListedKind]: () => ReactNode } = {
  jobs: () => <SavedDocumentsScreen handlers={documentsScreenHandlers} />,
  invoices: () => <InvoicesScreen parts={invoiceRowHandlers} />,
  receipts: () => <ReceiptsScreen />,
  rentals: () => <RentalsScreen />,
}

export function DocumentsView() {
  const tab = useNavigation((place) => place.activeDocumentTab)
  const isOffered = useSettings((settings) => isTabOffered(tab, settings))
  useEffect(() => {
    if (!isOffered) showDocumentTab('kostenvoranschlag')
  }, [isOffered])
  return SCREENS[getListedKind(tab)]()
}
