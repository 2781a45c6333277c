import { useShallow } from 'zustand/react/shallow'
import { hasSubOrigin, isAuftraggeberBilledJob } from '../records/subWork/subJobs'
import { useOpenJob } from '../state/openJob'

type OpenJob = ReturnType<typeof useOpenJob.getState>

/** How the open job is tied to other workshops. */
export const getSubFlags = ({ openRecord, currentEstimate }: OpenJob) => ({
  /** It came back from a subcontractor. */
  isVonSub: Boolean(openRecord?.originatedBySub),
  /** It came back from a subcontractor, or one works on it. */
  isAuftraggeberSub: hasSubOrigin(openRecord),
  /** It is billed to a principal: this workshop is the subcontractor. */
  isSubDevice:
    isAuftraggeberBilledJob(openRecord) || currentEstimate.documentType === 'sub_arbeitsrapport',
})

export const useSubFlags = () => useOpenJob(useShallow(getSubFlags))
