import { showView, useNavigation } from '../../state/navigation'
import { useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { openDocImport } from './docImportTarget'
import { isImportHost, isImportOffered } from './isImportOffered'

/** Reads the file for the open job, where that can take over an estimate. */
export function offerImport(file: File) {
  if (!isImportOffered(useOpenJob.getState())) {
    const { docImportNotHere, docImportNotInBrowser } = currentTexts()
    const text = isImportHost() ? docImportNotHere : docImportNotInBrowser
    showToast({ text, tone: 'warning' })
    return
  }
  // Nobody takes anything over into a job that he doesn't see.
  if (useNavigation.getState().activeView !== 'main') showView('main')
  openDocImport(file)
}
