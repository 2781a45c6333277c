import { Pencil } from 'lucide-react'
import type { EstimateRecord } from '../data/records/estimate'
import { useSettings } from '../data/state/settings'
import { isAuftraggeberBilledJob } from '../data/subWork/subJobs'
import { isEuEngineRegion } from '../engine/regions/regions'
import type { JobAction } from './jobActions'
import { openRecordInEditor } from './openRecord'

/** A principal can keep the report that he ordered from being changed. */
function isEditable(job: EstimateRecord) {
  const { subOriginKind, permissions } = job.subJobOrigin ?? {}
  const isPrincipals = isAuftraggeberBilledJob(job) && subOriginKind !== 'sub_originated'
  return !isPrincipals || permissions?.canEditRapport !== false
}

const isChangedAfterSending = ({ emailSentAt, status }: EstimateRecord) =>
  emailSentAt && status !== 'Storniert' && !isEuEngineRegion(useSettings.getState().region)

export const editJob: JobAction = {
  describe(job, t) {
    if (!isEditable(job)) return { icon: Pencil, label: t.subEditBlocked, disabled: true }
    const label = isChangedAfterSending(job) ? t.nachVersandBearbeiten : t.edit
    return { icon: Pencil, label }
  },
  open: (id) => void openRecordInEditor(id),
}
