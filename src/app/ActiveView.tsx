import { lazy, Suspense } from 'react'
import { SavedDocumentsScreen } from '../lists/SavedDocumentsScreen'
import { documentsScreenHandlers } from './documentsScreenHandlers'
import { ScreenSpinner } from './frame/ScreenSpinner'
import { useNavigation } from './state/navigation'

const EditorView = lazy(() =>
  import('../editor/EditorView').then(({ EditorView }) => ({ default: EditorView })),
)

const Dashboard = lazy(() =>
  import('../analytics/dashboard/Dashboard').then(({ Dashboard }) => ({ default: Dashboard })),
)

/** The one screen below the header. A feature adds its view here. */
export function ActiveView() {
  const activeView = useNavigation((place) => place.activeView)
  return (
    <Suspense fallback={<ScreenSpinner />}>
      {activeView === 'dashboard' && <Dashboard />}
      {activeView === 'main' && <EditorView />}
      {activeView === 'documents' && <SavedDocumentsScreen handlers={documentsScreenHandlers} />}
    </Suspense>
  )
}
