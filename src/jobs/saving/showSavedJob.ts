import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { isSubDelegatedJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { showDocument } from '../../state/navigation'
import { hasUnsavedEntries, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { offerRestoring } from '../lifecycle/restoreJob'
import { useSubAssignments } from '../subWork/subAssignmentList'
import type { SaveContext } from './saveContext'

const writeSaved = (job: string) => currentTexts().listSaved.replace('{job}', () => job)

export const tellSaved = (job: string) => showToast({ text: writeSaved(job), tone: 'success' })

/**
 * Back to the list, where the job stands out. Whoever typed on during the save, or has entries to
 * check, stays in the editor, and so does the next job that was opened meanwhile.
 */
export async function showSavedJob({ options, id, payload, totals, ...save }: SaveContext) {
  const open = useOpenJob.getState()
  const isDone = open.session === save.job.session && !hasUnsavedEntries(open)
  if (options.suppressNavigation || !isDone || totals.total === undefined) return
  showDocument(getTab(save.written, payload.documentType), id)
  const { reportNumber = '', isArchived } = save.written ?? {}
  if (!isArchived) return tellSaved(reportNumber)
  showToast({
    text: `${writeSaved(reportNumber)}. ${currentTexts().jobIsArchived}`,
    action: offerRestoring([id]),
  })
}

/** Work that is shared with other workshops has a tab of its own. */
function getTab(job: EstimateRecord | undefined, documentType: string | undefined) {
  if (documentType === DOCUMENT_TYPES.ESTIMATE) return DOCUMENT_TYPES.ESTIMATE
  const { liveAssignments, cancelledAssignmentIds } = useSubAssignments.getState()
  const isSubWork =
    useSettings.getState().subcontractorEnabled === true &&
    isSubDelegatedJob(job, liveAssignments, cancelledAssignmentIds)
  return isSubWork ? DOCUMENT_TYPES.SUB_WORK : DOCUMENT_TYPES.WORK_REPORT
}
