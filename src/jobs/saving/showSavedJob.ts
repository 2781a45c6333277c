import { showDocument } from '../../app/state/navigation'
import { hasUnsavedEntries, useOpenJob } from '../../app/state/openJob'
import { currentTexts } from '../../data/state/currentTexts'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { showToast } from '../../ui/toasts'
import type { SaveContext } from './saveContext'

/**
 * Back to the list, where the job stands out. Whoever typed on during the save, or has entries to
 * check, stays in the editor, and so does the next job that was opened meanwhile.
 */
export async function showSavedJob({ options, id, payload, totals, ...save }: SaveContext) {
  const open = useOpenJob.getState()
  const isDone = open.session === save.job.session && !hasUnsavedEntries(open)
  if (options.suppressNavigation || !isDone || totals.total === undefined) return
  const isEstimate = payload.documentType === DOCUMENT_TYPES.ESTIMATE
  showDocument(isEstimate ? DOCUMENT_TYPES.ESTIMATE : DOCUMENT_TYPES.WORK_REPORT, id)
  const job = save.written?.reportNumber ?? ''
  showToast({ text: currentTexts().listSaved.replace('{job}', () => job), tone: 'success' })
}
