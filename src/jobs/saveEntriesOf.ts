import {
  hasUnsavedEntries,
  type OpenJob,
  takeUpJob,
  useOpenJob,
  useWaitingJobs,
} from '../state/openJob'
import { saveCurrentEstimate } from './saveCurrentEstimate'

/**
 * Who signs a paper signs for all that was entered, also what nobody has saved yet. False when it
 * could not be saved, and the user has been told.
 */
export async function saveEntriesOf(id: string) {
  const isMeant = (job: OpenJob) => job.currentEstimateId === id && hasUnsavedEntries(job)
  if (![useOpenJob.getState(), ...useWaitingJobs.getState().jobs].some(isMeant)) return true
  takeUpJob(isMeant)
  return (await saveCurrentEstimate({ suppressNavigation: true })) !== undefined
}
