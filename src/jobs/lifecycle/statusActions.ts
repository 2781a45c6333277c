import { CircleCheck, CircleDot, type LucideIcon } from 'lucide-react'
import { type DocumentStatus, getStatusLabel, isWorkReport } from '../../engine/documentTypes'
import type { TextKey } from '../../locales/types'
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
const nextStep = ({ from, to, isMeant, icon, label, short = label }: Step): JobAction => ({
  ...changeStatusTo(to),
  describe: (job, t) =>
    job.status === from && !job.isArchived && isMeant(job)
      ? { icon, label: t[label], short: t[short] }
      : undefined,
})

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
