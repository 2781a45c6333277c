import { create } from 'zustand'

export type ActiveView = 'dashboard' | 'documents' | 'analytics' | 'main'

export type DocumentTab =
  'kostenvoranschlag' | 'arbeitsrapport' | 'subarbeit' | 'rechnung' | 'quittung' | 'mietvertrag'

interface Navigation {
  activeView: ActiveView
  activeDocumentTab: DocumentTab
  highlightDocumentId: string | null
}

export const useNavigation = create<Navigation>(() => ({
  activeView: 'dashboard',
  activeDocumentTab: 'kostenvoranschlag',
  highlightDocumentId: null,
}))

/** A new place is read from its beginning, and only what it is about stands out. */
function goTo(place: Partial<Navigation>) {
  useNavigation.setState({ highlightDocumentId: null, ...place })
  window.scrollTo({ top: 0, behavior: 'instant' })
}

export const showView = (activeView: ActiveView) => goTo({ activeView })

export const showDocumentTab = (activeDocumentTab: DocumentTab) =>
  goTo({ activeView: 'documents', activeDocumentTab })

/** The document stands out in its list. */
export const showDocument = (activeDocumentTab: DocumentTab, highlightDocumentId: string) =>
  goTo({ activeView: 'documents', activeDocumentTab, highlightDocumentId })

/** It has stood out long enough. */
export const endHighlight = () => useNavigation.setState({ highlightDocumentId: null })
