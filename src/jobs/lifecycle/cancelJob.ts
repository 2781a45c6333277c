/*
 * Cancels a job in two stages. `askToCancel` picks the question: none for a cancelled job, a plain
 * confirmation for a draft, the reason dialog for others. `cancelEstimate` then does the work,
 * called from here for a draft and from the dialog with a reason. Both look for a blocking bill,
 * since one may have been written while the question stood open.
 */
import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import type { EstimateRecord } from '../../records/types/estimate'
import { createTarget } from '../../state/createTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { changeStoredJob } from '../changeStoredJob'
import { isOpenEditStatus } from '../documentPolicy'
import type { HistoryLine } from '../writeChange'
import { routeJobCancel } from './cancelRouting'
import { findBlockerText, refuseBilledSince } from './findBlockerText'
import { offerRestoring } from './restoreJob'
import { describeStatus, getJobLabel, getLoggedLabel, refusePutAside } from './statusHistory'

/** The dialog asks why. */
export const cancellationTarget = createTarget<{ id: string; label: string }>()

/** Nobody gives a reason for a draft, and nobody types one for a job that can't be cancelled. */
export async function askToCancel(job: EstimateRecord) {
  const { route } = routeJobCancel(job, isOpenEditStatus)
  if (route === 'noop') return
  // Looked up before a question is asked, so that nobody types a reason in vain.
  const blocked = await findBlockerText(job)
  const label = getJobLabel(job)
  if (blocked) {
    showAlert(blocked)
  } else if (route === 'reason-modal') {
    cancellationTarget.open({ id: job.id, label })
  } else {
    const { dokumentStornieren: title, stornieren, ...t } = currentTexts()
    const message = t.stornoDraftBestaetigung.replace('{nummer}', label).trim()
    const question = { title, message, confirmLabel: stornieren, cancelLabel: t.schliessen }
    // No reason is passed on here, and by that `cancelEstimate` tells a draft from the rest.
    if (await showConfirm({ ...question, variant: 'warning' })) await cancelEstimate(job.id)
  }
}

const describeReason = (job: EstimateRecord, reason: string): HistoryLine => ({
  eventCategory: 'lifecycle',
  eventName: 'document.cancelled',
  severity: 'audit',
  summary: `${getLoggedLabel(job)} ${currentTexts().auditCancelled}: ${reason}`,
  metadata: {
    reportNumber: job.reportNumber,
    documentType: job.estimatePayload?.documentType,
    reason,
    previousStatus: job.status,
  },
})

export async function cancelEstimate(id: string, reason?: string) {
  // Throws instead of showing an alert: the caller's dialog is still open and has to learn that
  // nothing was cancelled.
  const asked = await estimateRepo.get(id)
  if (!asked) throw new Error(currentTexts().stornoDokumentNichtGefunden)
  const blocked = await findBlockerText(asked)
  if (blocked) throw new Error(blocked)
  const cancelledAt = new Date().toISOString()
  const { after } = await changeStoredJob(id, {
    right: 'always',
    // The lookup above takes time. `asked` is the job as it was then, `job` the one about to be
    // changed, so a bill that came in between can be noticed.
    check(job) {
      refusePutAside(job)
      refuseBilledSince(asked, job)
    },
    // Without a reason the spread adds nothing, and a cancelled draft has neither `cancelledAt`
    // nor `cancellationReason`. The status stands in the record and in its entries, and both have
    // to agree.
    change: (job) => ({
      ...job,
      ...(reason && { cancelledAt, cancellationReason: reason }),
      status: 'Storniert',
      estimatePayload: { ...job.estimatePayload, status: 'Storniert' },
    }),
    keep: ({ status: from }) =>
      reason
        ? { trigger: 'pre_cancel', metadata: { reason } }
        : { trigger: 'status_change', metadata: { from, to: 'Storniert' } },
    // With a reason there are two history lines, first the reason and then the change of status; a
    // draft gets the second alone.
    event: (before, now) => [
      ...(reason ? [describeReason(before, reason)] : []),
      describeStatus(before, now),
    ],
  })
  const text = currentTexts().stornoErfolgreichDokument
  showToast({ text: text.replace('{nummer}', getLoggedLabel(after)), action: offerRestoring([id]) })
}
