import { useOpenJob } from '../app/state/openJob'
import type { EstimateRecord } from '../data/records/estimate'
import { hasSubOrigin, isAuftraggeberBilledJob } from '../data/subWork/subJobs'
import { rememberLast } from '../utils/rememberLast'

type OpenJob = ReturnType<typeof useOpenJob.getState>

const describe = rememberLast(
  (openRecord: EstimateRecord | null, documentType: string | undefined) => ({
    /** It came back from a subcontractor. */
    isVonSub: Boolean(openRecord?.originatedBySub),
    /** It came back from a subcontractor, or one works on it. */
    isAuftraggeberSub: hasSubOrigin(openRecord),
    /** It is billed to a principal: this workshop is the subcontractor. */
    isSubDevice: isAuftraggeberBilledJob(openRecord) || documentType === 'sub_arbeitsrapport',
  }),
)

/** How the open job is tied to other workshops. */
export const getSubFlags = ({ openRecord, currentEstimate }: OpenJob) =>
  describe(openRecord, currentEstimate.documentType)

export const useSubFlags = () => useOpenJob(getSubFlags)
