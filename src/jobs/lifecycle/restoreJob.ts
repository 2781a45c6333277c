/*
 * Brings jobs back from the archive or from cancellation and confirms it with a toast. The job
 * action and the button offered in other messages both end in `onRestoreArchived`, which takes the
 * jobs one after another. Each goes through `changeStoredJob`, where `restored` computes the new
 * record and the version and history line depend on which of the two cases it was.
 */
import { RotateCcw } from 'lucide-react'
import { isWorkReport } from '../../engine/documentTypes'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { changeStoredJob } from '../changeStoredJob'
import type { JobAction } from '../jobActions'
import type { HistoryLine } from '../writeChange'
import { getLoggedLabel } from './statusHistory'

/** A job that was cancelled and then archived is still a cancelled one. */
function restored(job: EstimateRecord): EstimateRecord {
  // The archive comes first, so a job that is both archived and cancelled keeps 'Storniert' and
  // needs a second restore to become active.
  if (job.isArchived) {
    const { isArchived, archivedAt, ...unarchived } = job
    return unarchived
  }
  // Handing back the same object means that nothing changed; `restoreOne` compares by identity and
  // then logs nothing.
  if (job.status !== 'Storniert') return job
  const { cancelledAt, cancellationReason, estimatePayload, ...rest } = job
  // The status before the cancellation is not looked up: a report resumes as 'In Arbeit', anything
  // else as 'Entwurf'. Record and payload both carry it and must agree.
  const status = isWorkReport(estimatePayload?.documentType) ? 'In Arbeit' : 'Entwurf'
  return { ...rest, status, estimatePayload: { ...estimatePayload, status } }
}

function describeRestoring(before: EstimateRecord, after: EstimateRecord): HistoryLine {
  const { auditRestored, auditRestoredFromCancel } = currentTexts()
  const { reportNumber, status: previousStatus } = before
  const wasCancelled = !before.isArchived
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.restored',
    severity: wasCancelled ? 'warning' : 'info',
    summary: `${getLoggedLabel(before)} ${wasCancelled ? auditRestoredFromCancel : auditRestored}`,
    metadata: wasCancelled
      ? { reportNumber, previousStatus, newStatus: after.status }
      : { reportNumber },
  }
}

async function restoreOne(id: string) {
  const { after } = await changeStoredJob(id, {
    right: 'always',
    change: restored,
    // Undoing a cancellation drops its date and reason, so that state is kept as a version first.
    keep: ({ isArchived, status }) =>
      isArchived || status !== 'Storniert'
        ? undefined
        : { trigger: 'pre_edit', metadata: { trigger: 'restore_from_storniert' } },
    event: (before, now) => (before === now ? undefined : describeRestoring(before, now)),
  })
  return getLoggedLabel(after)
}

export async function onRestoreArchived(ids: readonly string[]) {
  let name = ''
  // A failure stops the loop: if the second of three ids fails, the first stays restored, the
  // third is untouched and no success is shown.
  for (const id of ids) name = await restoreOne(id)
  const what = ids.length === 1 ? name : ids.length
  showToast({ text: `${what} ${currentTexts().auditRestored}`, tone: 'success' })
}

/** For the message that tells that jobs have left the list. */
export const offerRestoring = (ids: readonly string[]) => ({
  label: currentTexts().wiederherstellen,
  async onClick() {
    try {
      await onRestoreArchived(ids)
    } catch (error) {
      showToast({ text: errorText(error), tone: 'error' })
    }
  },
})

export const restoreJob: JobAction = {
  describe: ({ isArchived, status }, t) =>
    isArchived || status === 'Storniert'
      ? { icon: RotateCcw, label: t.wiederherstellen }
      : undefined,
  run: (id) => onRestoreArchived([id]),
}
