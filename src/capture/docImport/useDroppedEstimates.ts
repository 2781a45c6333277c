import { useEffect } from 'react'
import { showView, useNavigation } from '../../app/state/navigation'
import { useOpenJob } from '../../app/state/openJob'
import { isLayerOpen, isQuestionOpen } from '../../ui/isLayerOpen'
import { docImportTarget, openDocImport } from './docImportTarget'
import { isImportOffered } from './isImportOffered'

/** A dialog keeps what lies below it; only the import itself goes on with another file. */
const isCovered = () => (docImportTarget.get() ? isQuestionOpen() : isLayerOpen())

function takeEstimate(event: DragEvent) {
  const [file] = event.dataTransfer?.files ?? []
  // Whoever has a place for files of his own has taken it by now.
  if (event.defaultPrevented || !file || !/\.pdf$/i.test(file.name)) return
  if (isCovered() || !isImportOffered(useOpenJob.getState())) return
  event.preventDefault()
  // Nobody takes anything over into a job that he doesn't see.
  if (useNavigation.getState().activeView !== 'main') showView('main')
  openDocImport(file)
}

/** A PDF that is dropped anywhere on the window is read for the open job. */
export function useDroppedEstimates() {
  useEffect(() => {
    document.addEventListener('drop', takeEstimate)
    return () => document.removeEventListener('drop', takeEstimate)
  }, [])
}
