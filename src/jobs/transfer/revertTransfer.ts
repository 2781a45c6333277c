/*
 * Takes back a transfer after the user has confirmed it. A job that was handed over in full gets a
 * working status again, while a shared one only has its transfer marked as reverted. Which of the
 * two it is gets decided before the question and must still hold when the change is written.
 */
import { showConfirm } from '../../dialogs/confirm'
import { isWorkReport } from '../../engine/documentTypes'
import { isTransferredOut } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { changeStoredJob } from '../changeStoredJob'
import { getLoggedLabel, refuseChangedSince } from '../lifecycle/statusHistory'
import type { HistoryLine } from '../writeChange'

export const isHandedOver = ({ status }: EstimateRecord) => status === 'Übergeben'

/** What is said of it. */
function getWords(isFull: boolean) {
  const t = currentTexts()
  return isFull
    ? {
        title: t.jobTransferRevert,
        message: t.jobTransferRevertConfirm,
        done: t.jobTransferRevertDone,
      }
    : {
        title: t.jobTransferRevertShared,
        message: t.jobTransferRevertSharedConfirm,
        done: t.jobTransferRevertSharedDone,
      }
}

/** What it was before is not known to be true any more. */
const freedStatus = ({ estimatePayload }: EstimateRecord) =>
  isWorkReport(estimatePayload?.documentType) ? 'In Arbeit' : 'Entwurf'

/**
 * The transfer stays on the job with reverted set, so its id and recipient are not lost. For a
 * full one the status changes on the job and in the payload: a work report goes to 'In Arbeit',
 * other documents to 'Entwurf'.
 */
function takeBack({ transferredTo, ...job }: EstimateRecord): EstimateRecord {
  const reverted = transferredTo && { transferredTo: { ...transferredTo, reverted: true } }
  if (!isHandedOver(job)) return { ...job, ...reverted }
  const status = freedStatus(job)
  return { ...job, ...reverted, status, estimatePayload: { ...job.estimatePayload, status } }
}

function describeRevert(before: EstimateRecord, after: EstimateRecord): HistoryLine {
  const t = currentTexts()
  // Read from the state before, as the state after no longer has 'Übergeben'.
  const isFull = isHandedOver(before)
  const { transferId, mode: transferMode, recipientLabel } = before.transferredTo ?? {}
  const { reportNumber, status: newStatus } = after
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.transfer_reverted',
    severity: 'warning',
    summary: `${getLoggedLabel(after)}: ${isFull ? t.timelineEventTransferReverted : t.auditSharingReverted}`,
    metadata: {
      reportNumber,
      transferId,
      transferMode,
      recipientLabel,
      ...(isFull && { previousStatus: 'Übergeben', newStatus }),
    },
  }
}

/** The file and the copy of the other workshop stay as they are, so the user is asked about them. */
export async function onRevertTransfer(id: string) {
  const job = await estimateRepo.get(id)
  // A job that is gone, or neither handed over nor shared by now, is left alone without a message.
  if (!job || !(isHandedOver(job) || isTransferredOut(job))) return
  const isFull = isHandedOver(job)
  const { title, message, done } = getWords(isFull)
  const isSure = await showConfirm({ title, message, variant: 'warning', confirmLabel: title })
  if (!isSure) return
  try {
    await changeStoredJob(id, {
      right: 'always',
      // The user agreed to the words for one kind of transfer. If the job has changed kind while
      // the dialog was open, the change is refused. This has to happen by throwing, since the
      // returned value is not looked at.
      check: (newest) => isHandedOver(newest) === isFull || refuseChangedSince(),
      change: takeBack,
      keep: () =>
        isFull ? { trigger: 'pre_edit', metadata: { trigger: 'transfer_reverted' } } : undefined,
      event: describeRevert,
    })
    showToast({ text: done, tone: 'success' })
  } catch (failure) {
    // A refusal from the check ends up here as a toast instead of rejecting.
    showToast({ text: errorText(failure), tone: 'error' })
  }
}
