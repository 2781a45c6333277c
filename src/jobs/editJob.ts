/*
 * Opens a stored job for editing and, where it was already e-mailed, first keeps the version that
 * was sent. `describe` supplies the label or the disabled entry, and `open` starts
 * `editStoredJob`, which asks the user, stores the version through `changeStoredJob` and only then
 * loads the editor.
 */
import { Pencil } from 'lucide-react'
import { showConfirm } from '../dialogs/confirm'
import { formatDate } from '../engine/format'
import { isEuEngineRegion } from '../engine/regions/regions'
import { isAuftraggeberBilledJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { findUnsavedJob } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import { changeStoredJob } from './changeStoredJob'
import type { JobAction } from './jobActions'
import { openRecordInEditor } from './openRecord'
import type { HistoryLine } from './writeChange'

/** A principal can keep the report that he ordered from being changed. */
function isEditable(job: EstimateRecord) {
  const { subOriginKind, permissions } = job.subJobOrigin ?? {}
  // A report that the sub originated himself stays editable whatever the permissions say.
  const isPrincipals = isAuftraggeberBilledJob(job) && subOriginKind !== 'sub_originated'
  return !isPrincipals || permissions?.canEditRapport !== false
}

/**
 * EU engine regions are left out, so there a sent job opens without the question; so does a
 * cancelled one anywhere.
 */
const isChangedAfterSending = ({ emailSentAt, status }: EstimateRecord) =>
  emailSentAt && status !== 'Storniert' && !isEuEngineRegion(useSettings.getState().region)

export const editJob: JobAction = {
  describe(job, t) {
    if (!isEditable(job)) return { icon: Pencil, label: t.subEditBlocked, disabled: true }
    const label = isChangedAfterSending(job) ? t.nachVersandBearbeiten : t.edit
    return { icon: Pencil, label }
  },
  open: (id) => void editStoredJob(id),
}

export async function editStoredJob(id: string) {
  // A job with unsaved entries is not read, so it opens at once without being asked about again. A
  // failed read also ends in `undefined` and leaves the outcome to `openRecordInEditor`.
  const job = findUnsavedJob(id) ? undefined : await estimateRepo.get(id).catch(() => undefined)
  if (job && isChangedAfterSending(job) && !(await keepSentVersion(job))) return
  await openRecordInEditor(id)
}

function describeEditing({ reportNumber, emailSentAt }: EstimateRecord): HistoryLine {
  const { auditDocument, auditEditingAfterSend } = currentTexts()
  return {
    eventCategory: 'status',
    eventName: 'document.post_send_edit',
    severity: 'info',
    summary: `${reportNumber || auditDocument}: ${auditEditingAfterSend}`,
    metadata: { reportNumber, emailSentAt },
  }
}

/** False when the user would rather leave the job as the customer has it. */
async function keepSentVersion({ id, emailSentAt }: EstimateRecord) {
  const { bearbeiten, editSentJobInfo } = currentTexts()
  const message = editSentJobInfo.replace('{datum}', formatDate(emailSentAt))
  const question = { title: bearbeiten, message, confirmLabel: bearbeiten } as const
  if (!(await showConfirm({ ...question, variant: 'warning' }))) return false
  try {
    await changeStoredJob(id, {
      right: 'always',
      // The job itself stays as it is; the call is made for the version that `keep` requests and
      // the history line from `describeEditing`.
      change: (job) => job,
      keep: () => ({ trigger: 'pre_edit', metadata: { trigger: 'post_send_edit' } }),
      event: describeEditing,
    })
    return true
  } catch (error) {
    showToast({ text: errorText(error), tone: 'error' })
    // If the version could not be stored, the editor stays shut, since editing would otherwise go
    // on without the sent state being kept.
    return false
  }
}
