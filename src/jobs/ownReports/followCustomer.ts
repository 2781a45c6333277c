import { isOwnReport } from '../../records/subWork/subJobs'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { OpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { getSelectedCustomer } from '../jobCustomer'
import { findPrincipal } from '../subWork/principalSeries'
import { settleOwnReport } from './ownReport'

/** A report that a principal gets in his series with its next save; until then nothing is settled. */
export const isUnsettled = ({ openRecord, currentEstimate }: OpenJob) =>
  isOwnReport(currentEstimate) && !isStoredForPrincipal(openRecord)

/** Older records name him among the entries alone. */
export const isStoredForPrincipal = (stored: EstimateRecord | null | undefined) =>
  Boolean(stored?.subJobOrigin || stored?.estimatePayload?.subJobOrigin)

/** The pay of a new report for a principal depends on whom it is for. */
export function followCustomer(open: OpenJob, job: JobPayload): JobPayload {
  const principal = findPrincipal(job.subJobOrigin?.auftraggeberId)
  const changed = { ...open, currentEstimate: job }
  if (!principal || !isUnsettled(changed)) return job
  const { customers } = useMasterLists.getState()
  return settleOwnReport(job, principal, getSelectedCustomer(changed, customers))
}
