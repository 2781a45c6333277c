import type { EstimateRecord } from '../records/types/estimate'
import { useOpenJob } from '../state/openJob'
import { layOnNewest } from './saving/layOnNewest'
import { useIsSaving } from './savingState'

/** Whether others have stored something else where the user has changed the open job too. */
export function useOtherVersion(newest: EstimateRecord | undefined) {
  // Until the own save has ended, the editor doesn't hold what is stored.
  const isSaving = useIsSaving()
  return useOpenJob(
    (job) =>
      !isSaving &&
      newest?.id === job.currentEstimateId &&
      newest?.version !== job.openRecord?.version &&
      layOnNewest(job, newest).clashes.length > 0,
  )
}
