import { CircleCheck, CircleDot, type LucideIcon } from 'lucide-react'
import { type DocumentStatus, getStatusLabel, isWorkReport } from '../../engine/documentTypes'
import type { EstimateRecord } from '../../records/types/estimate'
import type { JobAction } from '../jobActions'
import { isEstimate } from './acceptEstimate'
import { updateEstimateStatus } from './changeStatus'

/** Any status that the user picks. */
export const changeStatusTo = (
  status: DocumentStatus,
  icon: LucideIcon = CircleDot,
): JobAction => ({
  describe: (_, t) => ({ icon, label: getStatusLabel(status, t) }),
  run: (id) => updateEstimateStatus(id, status),
})

/** Offered to those jobs whose next step it is. */
function nextStep(
  from: DocumentStatus,
  to: DocumentStatus,
  icon: LucideIcon,
  isMeant: (job: EstimateRecord) => boolean,
): JobAction {
  const action = changeStatusTo(to, icon)
  return {
    ...action,
    describe: (job, t) =>
      job.status === from && !job.isArchived && isMeant(job) ? action.describe(job, t) : undefined,
  }
}

const isReport = ({ estimatePayload }: EstimateRecord) =>
  isWorkReport(estimatePayload?.documentType)

export const acceptJob = nextStep('Entwurf', 'Akzeptiert', CircleCheck, isEstimate)
export const startJob = nextStep('Neu', 'In Arbeit', CircleDot, isReport)
export const finishJob = nextStep('In Arbeit', 'Erledigt', CircleCheck, isReport)
