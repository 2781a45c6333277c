import { showView, useNavigation } from '../../state/navigation'
import { useOpenJob } from '../../state/openJob'
import { openDocImport } from './docImportTarget'
import { isImportOffered } from './isImportOffered'

/** Reads the file for the open job, where that can take over an estimate. */
export function offerImport(file: File) {
  if (!isImportOffered(useOpenJob.getState())) return
  // Nobody takes anything over into a job that he doesn't see.
  if (useNavigation.getState().activeView !== 'main') showView('main')
  openDocImport(file)
}
