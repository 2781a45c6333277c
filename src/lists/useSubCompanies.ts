import { useNavigation } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { subCompanyNameForJob } from '../data/subWork/subJobs'
import { DOCUMENT_TYPES } from '../engine/documentTypes'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'

/** Who works on a job, or gave it: what people look for in the tab of shared work. */
export function useSubCompanies() {
  const isSubTab = useNavigation((place) => place.activeDocumentTab === DOCUMENT_TYPES.SUB_WORK)
  const liveAssignments = useSubAssignments((list) => list.liveAssignments)
  return (job: EstimateRecord) =>
    isSubTab ? subCompanyNameForJob(job, liveAssignments) : undefined
}
