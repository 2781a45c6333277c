/*
 * Defines the job actions for handing over, showing the key again and taking a hand-over back. In
 * each, describe judges from the job whether it is offered, undefined meaning that it is not, and
 * run then gets the job's id.
 */
import { ArrowRightLeft, KeyRound, Undo2 } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import { isHandedOver, onRevertTransfer } from '../../jobs/transfer/revertTransfer'
import { isTransferredOut } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { showTransferKey } from './showTransferKey'

/**
 * Typed as unknown so that includes accepts a missing document type, which is then simply not
 * found.
 */
const TYPES: readonly unknown[] = ['kostenvoranschlag', 'arbeitsrapport']

const isOffered = ({ isArchived, status, estimatePayload }: EstimateRecord) =>
  !isArchived &&
  status !== 'Storniert' &&
  status !== 'Übergeben' &&
  TYPES.includes(estimatePayload?.documentType)

export const exportTransfer: JobAction = {
  describe: (job, t) =>
    isOffered(job) ? { icon: ArrowRightLeft, label: t.jobTransferExport } : undefined,
  // The module is loaded when the action is run, not with the list of actions.
  run: async (id) => (await import('./handOverTarget')).openHandOver(id),
}

export const showKey: JobAction = {
  describe: (job, t) =>
    isTransferredOut(job) && job.transferredTo?.encryptionKey
      ? { icon: KeyRound, label: t.jobTransferShowKey }
      : undefined,
  run: showTransferKey,
}

export const revertTransfer: JobAction = {
  describe(job, t) {
    if (!isHandedOver(job) && !isTransferredOut(job)) return undefined
    // If both conditions hold, the wording for a job handed over wins over the one for a shared
    // job.
    const label = isHandedOver(job) ? t.jobTransferRevert : t.jobTransferRevertShared
    return { icon: Undo2, label, note: t.jobTransferRevertTooltip }
  },
  run: onRevertTransfer,
}
