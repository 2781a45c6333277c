/*
 * Shows the screen that the navigation state names, and nothing for a name it does not know. The
 * dashboard is part of the code loaded at first; the other screens are fetched when needed, with a
 * spinner in the meantime.
 */
import { Suspense } from 'react'
import { Dashboard } from '../analytics/dashboard/Dashboard'
import { useNavigation } from '../state/navigation'
import { LazyPart, lazyPart } from '../ui/LazyPart'
import { ScreenSpinner } from './frame/ScreenSpinner'

const EDITOR = lazyPart(async () => (await import('../editor/EditorView')).EditorView)
const ANALYTICS = lazyPart(
  async () => (await import('../analytics/AnalyticsScreen')).AnalyticsScreen,
)
const DOCUMENTS = lazyPart(async () => (await import('./DocumentsView')).DocumentsView)

/** The one screen below the header. A feature adds its view here. */
export function ActiveView() {
  // Only the name of the view is selected, so other changes of the navigation do not render this
  // again.
  const activeView = useNavigation((place) => place.activeView)
  return (
    <Suspense fallback={<ScreenSpinner />}>
      {activeView === 'dashboard' && <Dashboard />}
      {activeView === 'main' && <LazyPart part={EDITOR} />}
      {activeView === 'analytics' && <LazyPart part={ANALYTICS} />}
      {activeView === 'documents' && <LazyPart part={DOCUMENTS} />}
    </Suspense>
  )
}
