import { saveCurrentEstimate } from '../jobs/saveCurrentEstimate'
import { tellSaved } from '../jobs/saving/showSavedJob'
import {
  hasUnsavedEntries,
  returnToJob,
  takeUpJob,
  useOpenJob,
  useWaitingJobs,
} from '../state/openJob'

/**
 * Entries that nobody has saved are in no backup: stores those of the open job and of all that wait.
 * Names them, since nobody has asked for it. False when one could not be saved, and the user has been
 * told.
 */
export async function saveBeforeExport() {
  let isAllSaved = true
  const saved: string[] = []
  async function save() {
    if (!hasUnsavedEntries(useOpenJob.getState())) return
    if (!(await saveCurrentEstimate({ suppressNavigation: true }))) isAllSaved = false
    else saved.push(useOpenJob.getState().openRecord?.reportNumber ?? '')
  }
  await save()
  const waiting = useWaitingJobs.getState().jobs
  const open = useOpenJob.getState()
  for (const { session } of waiting) {
    if (takeUpJob((job) => job.session === session)) await save()
  }
  if (waiting.length > 0) returnToJob(open)
  if (saved.length > 0) tellSaved(saved.filter(Boolean).join(', '))
  return isAllSaved
}
