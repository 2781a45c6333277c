/*
 * Records on a job that its file has gone to another workshop. markTransferred first settles
 * whether the file is really out, then checks the linked records, and only then changes the stored
 * job, with a toast that offers to take it back. Mode 'full' also sets the status to 'Übergeben';
 * otherwise only transferredTo is added.
 */
import { showConfirm } from '../../dialogs/confirm'
import type { DocumentStatus } from '../../engine/documentTypes'
import { isAndroid } from '../../host/detect'
import { statusDatePatch } from '../../records/jobs/jobDates'
import type { EstimateRecord } from '../../records/types/estimate'
import type { TransferredTo } from '../../records/types/partnerWork'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { changeStoredJob } from '../changeStoredJob'
import { describeStatus, getLoggedLabel } from '../lifecycle/statusHistory'
import type { HistoryLine } from '../writeChange'
import { checkTransfer, refuseBlockedTransfer } from './assessJobTransferExport'
import { onRevertTransfer } from './revertTransfer'

/** A hand-over whose file goes out. */
export type JobTransfer = TransferredTo & Required<Pick<TransferredTo, 'transferId' | 'mode'>>

/**
 * The status is held on the job and in its payload, and both must change together.
 */
const withStatus = (
  { estimatePayload, ...job }: EstimateRecord,
  status: DocumentStatus,
  day: string,
): EstimateRecord => ({
  ...job,
  status,
  estimatePayload: { ...estimatePayload, status, ...statusDatePatch(estimatePayload, status, day) },
})

function describeTransfer(job: EstimateRecord, transfer: JobTransfer): HistoryLine {
  const t = currentTexts()
  const { transferId, mode: transferMode, recipientLabel, encryptionKey } = transfer
  const what = transferMode === 'full' ? t.auditTransferredOutFull : t.auditTransferredOutShared
  const to = recipientLabel ? ` — ${recipientLabel}` : ''
  const { reportNumber } = job
  // Only whether there is a key goes into the history, never the key itself.
  const encrypted = Boolean(encryptionKey)
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.transferred_out',
    severity: 'audit',
    summary: `${getLoggedLabel(job)}: ${what}${to}`,
    metadata: { reportNumber, transferId, transferMode, recipientLabel, encrypted },
  }
}

/** On the phone nobody knows what became of the file that was offered to other apps. */
function isFileOut({ mode }: JobTransfer) {
  // Only a full transfer on Android needs the question. The result is a plain true or a promise,
  // so callers await it.
  if (mode !== 'full' || !isAndroid()) return true
  const t = currentTexts()
  return showConfirm({
    title: t.jobTransferConfirmTitle,
    message: t.jobTransferConfirmBody,
    variant: 'warning',
    confirmLabel: t.jobTransferConfirmYes,
  })
}

/** Marks the job whose file has gone out, and locks it where the other workshop bills all of it. */
export async function markTransferred(jobId: string, transfer: JobTransfer) {
  const marked = (await estimateRepo.get(jobId))?.transferredTo
  // A window that died right after it did so asks about the mail once more.
  if (marked?.transferId === transfer.transferId) return true
  // False means that the user did not confirm and the job is unchanged.
  if (!(await isFileOut(transfer))) return false
  // Comes after the question, which may stay open for long, and before the change, whose own check
  // can't read receipts, assignments or insurance cases.
  await checkTransfer(jobId)
  // Taken once outside, because the change may run several times.
  const day = todayIso()
  const isFull = transfer.mode === 'full'
  const { after } = await changeStoredJob(jobId, {
    right: 'always',
    check: refuseBlockedTransfer,
    change: (job) => ({
      ...(isFull ? withStatus(job, 'Übergeben', day) : job),
      transferredTo: transfer,
    }),
    // A shared job keeps its status, so no earlier state is named for keeping.
    keep: ({ status: from }) =>
      isFull ? { trigger: 'status_change', metadata: { from, to: 'Übergeben' } } : undefined,
    // A full transfer leaves two history lines, one for the hand-over and one for the status.
    event: (before, now) => [
      describeTransfer(now, transfer),
      ...(isFull ? [describeStatus(before, now)] : []),
    ],
  })
  tellTransferred(after, isFull)
  return true
}

function tellTransferred({ id, reportNumber = '' }: EstimateRecord, isFull: boolean) {
  const t = currentTexts()
  const text = isFull ? t.jobTransferDoneFull : t.jobTransferDoneShared
  // With a function as replacement, a "$" in the number is taken literally.
  showToast({
    text: text.replace('{nr}', () => reportNumber),
    tone: 'success',
    action: {
      label: isFull ? t.jobTransferRevert : t.jobTransferRevertShared,
      onClick: () => void onRevertTransfer(id),
    },
  })
}
