/*
 * Decides whether a transfer can be imported here, and looks for an existing job that resembles
 * it. findTransferBlock returns the first obstacle it meets, or undefined when the way is clear;
 * findSameJob finds a mere likeness that blocks nothing. Both work on the jobs they are given and
 * store nothing.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { usesChfForSwissHail } from '../../engine/rates'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { collapseWhitespace } from '../../utils/texts'
import type { IncomingTransfer } from './readTransfer'

/** Why a file can't be taken over. */
export type TransferBlock =
  | { kind: 'version' | 'currency' | 'own' }
  | { kind: 'region'; from: string; to: string }
  | { kind: 'duplicate'; job: EstimateRecord }

type Here = { settings: AppSettings; jobs: readonly EstimateRecord[] }

/** On its first save the job would change to this device's currency and be rounded anew. */
function isBilledOtherwise({ manifest, job }: IncomingTransfer, settings: AppSettings) {
  // A sender that doesn't say how it bills can't be compared, and parking damage is exempt;
  // neither blocks.
  const { billsInChf } = manifest.job
  const payload = job?.estimatePayload
  if (billsInChf === undefined || !payload || isParkingPayload(payload)) return false
  return usesChfForSwissHail(payload.profileId, settings) !== billsInChf
}

export function findTransferBlock(
  transfer: IncomingTransfer,
  { settings, jobs }: Here,
): TransferBlock | undefined {
  const { manifest, job } = transfer
  // Has to come first: without the job the currency check has nothing to compare and would let the
  // file pass.
  if (!job) return { kind: 'version' }
  const { transferId, region: from = 'CH', sender } = manifest
  const to = settings.region || 'CH'
  if (from !== to) return { kind: 'region', from, to }
  if (isBilledOtherwise(transfer, settings)) return { kind: 'currency' }
  const isOwn = jobs.some(({ transferredTo }) => transferredTo?.transferId === transferId)
  // Two missing sender ids would be equal, hence the test that there is one at all.
  if (isOwn || (sender.senderId && sender.senderId === settings.subSenderId)) return { kind: 'own' }
  const taken = jobs.find(({ transferOrigin }) => transferOrigin?.transferId === transferId)
  return taken && { kind: 'duplicate', job: taken }
}

/**
 * Spacing and punctuation don't count: "ZH 123-456" and "zh123456" give the same key.
 */
const plateKey = (plate = '') => plate.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase()
const nameKey = (name = '') => collapseWhitespace(name).toLowerCase()

/** A job for the same car and customer. It may be the second one for them, or the same work. */
export function findSameJob({ manifest }: IncomingTransfer, jobs: readonly EstimateRecord[]) {
  const plate = plateKey(manifest.job.vehicle?.plate)
  const name = nameKey(manifest.job.customerName)
  // Empty keys would match every job that lacks a plate or a name.
  if (!plate || !name) return undefined
  return jobs.find(
    ({ isArchived, rego, estimatePayload, customerName }) =>
      !isArchived &&
      plateKey(rego || estimatePayload?.vehicle?.licensePlate) === plate &&
      nameKey(customerName) === name,
  )
}
