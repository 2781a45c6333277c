/*
 * Answers questions about the state of a job without changing it: which status to show, whether
 * finished work is still unbilled, and how a transfer ties the job to another workshop. The
 * billing question runs on a small extract of the job, into which the caller first joins whether a
 * live invoice exists. The transfer questions also accept a missing job and answer false for it.
 */
import { isOwnWorkReport, type ShownStatus } from '../../engine/documentTypes'
import { clampNumber } from '../../engine/values'
import { daysBetween, parseDayValue } from '../../utils/days'
import type { EstimateRecord } from '../types/estimate'

export function isActiveWorkReport(job: EstimateRecord) {
  const isReport = isOwnWorkReport(job.estimatePayload?.documentType)
  return isReport && !job.isArchived && job.status !== 'Storniert'
}

/** An archived job keeps its own status and is shown without it. */
export const getShownStatus = ({ isArchived, status }: EstimateRecord): ShownStatus | undefined =>
  isArchived ? 'Archiviert' : status

export type UnbilledCheckInput = Pick<
  EstimateRecord,
  'status' | 'invoiceId' | 'quittungId' | 'externBilledAt'
> & { hasLiveInvoice?: boolean; listDisplayDate?: string }

export function toUnbilledCheckInput(
  job: EstimateRecord,
  idsWithLiveInvoice: ReadonlySet<string>,
): UnbilledCheckInput {
  return {
    status: job.status,
    invoiceId: job.invoiceId,
    quittungId: job.quittungId,
    externBilledAt: job.externBilledAt,
    hasLiveInvoice: idsWithLiveInvoice.has(job.id),
    listDisplayDate: job.estimatePayload?.listDisplayDate,
  }
}

/** Finished at least so many days ago and still not billed in any way. */
export function isUnbilledStale(job: UnbilledCheckInput, thresholdDays: number, now = new Date()) {
  // One sign of billing is enough. The joined flag also covers a job that has a live invoice but
  // no invoiceId of its own.
  const isBilled = job.invoiceId || job.quittungId || job.externBilledAt || job.hasLiveInvoice
  if (job.status !== 'Erledigt' || isBilled) return false
  const age = daysBetween(parseDayValue(job.listDisplayDate), now)
  // The null check must stay, as JavaScript takes null >= 0 for true and a job without a usable
  // age would count as stale at threshold 0. A threshold of 7.9 is cut to 7, so a job aged 7 days
  // counts.
  return age !== null && age >= Math.trunc(clampNumber(thresholdDays, 0, Number.MAX_VALUE, 0))
}

type Job = EstimateRecord | null | undefined

/**
 * A reverted transfer stays on the job but no longer counts.
 */
export const isTransferredOut = (job: Job) =>
  Boolean(job?.transferredTo && !job.transferredTo.reverted)

export const hasTransferOrigin = (job: Job) => Boolean(job?.transferOrigin)

export const hasTransferLink = (job: Job) => isTransferredOut(job) || hasTransferOrigin(job)

/** Two workshops work on the car, and each bills its own share. */
export const isSharedJob = (job: Job) =>
  [isTransferredOut(job) && job?.transferredTo, job?.transferOrigin].some(
    (link) => link && link.mode === 'shared',
  )
