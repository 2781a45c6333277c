import { CircleCheck, CircleDot, type LucideIcon } from 'lucide-react'
import { type DocumentStatus, getStatusLabel, isWorkReport } from '../../engine/documentTypes'
import type { TextKey } from '../../locales/types'
import { normalizeLegacyEstimate } from '../../records/jobs/normalizeEstimate'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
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

type Step = {
  from: DocumentStatus
  to: DocumentStatus
  isMeant: (job: EstimateRecord) => boolean
  icon: LucideIcon
  /** What the button does: the name of the next status would read as the one of the job. */
  label: TextKey
  short?: TextKey
}

/** Offered to those jobs whose next step it is. */
function nextStep({ from, to, isMeant, icon, label, short = label }: Step): JobAction {
  const isNext = (job: EstimateRecord) => job.status === from && !job.isArchived && isMeant(job)
  return {
    describe: (job, t) => (isNext(job) ? { icon, label: t[label], short: t[short] } : undefined),
    async run(id) {
      const job = await estimateRepo.get(id)
      // The row shows a step for a moment after it was taken, and a double click meets it there.
      if (!job || isNext(normalizeLegacyEstimate(job))) await updateEstimateStatus(id, to)
    },
  }
}

const isReport = ({ estimatePayload }: EstimateRecord) =>
  isWorkReport(estimatePayload?.documentType)

export const acceptJob = nextStep({
  from: 'Entwurf',
  to: 'Akzeptiert',
  isMeant: isEstimate,
  icon: CircleCheck,
  label: 'markAccepted',
  short: 'markAcceptedShort',
})

export const startJob = nextStep({
  from: 'Neu',
  to: 'In Arbeit',
  isMeant: isReport,
  icon: CircleDot,
  label: 'startWork',
})

export const finishJob = nextStep({
  from: 'In Arbeit',
  to: 'Erledigt',
  isMeant: isReport,
  icon: CircleCheck,
  label: 'markCompleted',
  short: 'markCompletedShort',
})
