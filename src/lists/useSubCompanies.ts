import { DOCUMENT_TYPES } from '../engine/documentTypes'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { subCompanyNameForJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { useNavigation } from '../state/navigation'

/** Who works on a job, or gave it: what people look for in the tab of shared work. */
export function useSubCompanies() {
  const isSubTab = useNavigation((place) => place.activeDocumentTab === DOCUMENT_TYPES.SUB_WORK)
  const liveAssignments = useSubAssignments((list) => list.liveAssignments)
  return (job: EstimateRecord) =>
    isSubTab ? subCompanyNameForJob(job, liveAssignments) : undefined
}
