/*
 * Writes the missing rates into stored jobs whose total today's rates still give, so that later
 * rate changes leave that total alone. The candidates are split by totalToday: those that have one
 * are handed back untouched, the others go through in batches. A batch is stored in one call, or
 * job by job if that call fails; what was stored is then carried into an open editor and logged.
 * Since each run lists its candidates anew, a run after a break goes on with what is left.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { readParkMode } from '../../engine/parking/parkModes'
import { changeInEditor } from '../../jobs/changeStoredJob'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { getPinnedRates, listPinnedRates } from '../../jobs/saving/pinRates'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { JOBS_AT_ONCE } from '../../storage/repository/jobs'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { pickFields } from '../../utils/pickFields'
import {
  type BackfillCandidate,
  labelOfJob,
  listSnapshotBackfillCandidates,
} from './listSnapshotBackfillCandidates'
import { findMissingRates } from './missingRates'

export type BackfillProgress = { processed: number; total: number; currentLabel: string }

export type BackfillResult = {
  /**
   * Counts the records that changeAll gave back, not the candidates that were sent in.
   */
  migrated: number
  /** They would cost something else, so they stay as they are. */
  left: readonly BackfillCandidate[]
  /**
   * Could not be stored even when tried alone.
   */
  failed: readonly BackfillCandidate[]
}

/** Nobody changed these jobs: they keep their place in the lists, and what others enter wins. */
const pinRates = (ids: readonly string[]) => {
  // Read once per call, so that all jobs of a batch are priced by the same rates.
  const context = getSubPricing()
  const pin = (job: EstimateRecord): EstimateRecord => {
    const missing = findMissingRates(job, context)
    // Checked again on the job as it is handed in here, since it may have changed after the
    // candidates were listed. Rates that would give another total must not get in, so such a job
    // goes back as it came.
    if (!missing?.keepsTotal) return job
    return { ...job, estimatePayload: { ...job.estimatePayload, ...missing.rates } }
  }
  return estimateRepo.changeAll(pin, { ids, isAutomatic: true, preserveUpdatedAt: true })
}

/** One job that can't be stored keeps no other one back. */
async function pinEach(candidates: readonly BackfillCandidate[]) {
  const stored: EstimateRecord[] = []
  const failed: BackfillCandidate[] = []
  // One after the other, each in its own call, so that a throw concerns a single candidate.
  for (const candidate of candidates) {
    try {
      stored.push(...(await pinRates([candidate.id])))
    } catch (failure) {
      console.warn('[snapshot-backfill] failed for', candidate.id, failure)
      failed.push(candidate)
    }
  }
  return { stored, failed }
}

/**
 * One call for the whole batch is the usual way. If it rejects, say for one bad job among three,
 * the three are tried singly and the other two still get in.
 */
const pinSome = (candidates: readonly BackfillCandidate[]) =>
  pinRates(candidates.map(({ id }) => id)).then(
    (stored) => ({ stored, failed: [] }),
    () => pinEach(candidates),
  )

/** Also where it is open; what was entered there since has rates of its own. */
function followInEditor({ id, estimatePayload = {} }: EstimateRecord) {
  changeInEditor(id, (job) => {
    const { estimatePayload: entries = {} } = job
    // Just these fields are taken over and not the whole stored payload, or unsaved entries in the
    // editor would be overwritten.
    const missing = listPinnedRates(estimatePayload, [entries])
    return { ...job, estimatePayload: { ...entries, ...pickFields(estimatePayload, missing) } }
  })
}

function logPinned(job: EstimateRecord) {
  const { estimatePayload: payload = {} } = job
  const isParkschaden = isParkingPayload(payload)
  return auditService.logActivity({
    entityType: 'estimate',
    entityId: job.id,
    eventCategory: 'system',
    eventName: 'snapshot.backfilled',
    actorId: 'system:snapshot-backfill',
    actorName: 'Zelvano',
    actorType: 'system',
    region: useSettings.getState().region ?? 'CH',
    severity: 'info',
    ...writeForAll(() =>
      fillPlaceholders(currentTexts().auditRatesPinned, { nr: payload.reportNumber || job.id }),
    ),
    metadata: {
      reportNumber: labelOfJob(job),
      isParkschaden,
      mode: isParkschaden ? readParkMode(payload.parkPricingMode) : 'HAGEL',
      ...getPinnedRates(payload),
      hadSmartSettings: Boolean(payload.parkSmartSettings),
      hadBvatSettings: Boolean(payload.parkBvatSettings),
    },
  })
}

/** Writes into older jobs the rates by which they have their total. It can be broken off anywhere. */
export async function runSnapshotBackfill(
  onProgress: (progress: BackfillProgress) => void = () => {},
): Promise<BackfillResult> {
  const candidates = await listSnapshotBackfillCandidates()
  // Compared with undefined and not by truth, so that any text in totalToday keeps the job out of
  // the pinning.
  const left = candidates.filter(({ totalToday }) => totalToday !== undefined)
  const toPin = candidates.filter(({ totalToday }) => totalToday === undefined)
  const failed: BackfillCandidate[] = []
  let migrated = 0
  for (let start = 0; start < toPin.length; start += JOBS_AT_ONCE) {
    const some = toPin.slice(start, start + JOBS_AT_ONCE)
    const currentLabel = some[0]?.reportNumber ?? ''
    // Reported before the work: 5 jobs in batches of 2 give 0, 2 and 4 of 5, and the end shows by
    // the returned result alone. A callback that throws ends the run here, with the earlier
    // batches complete.
    onProgress({ processed: start, total: toPin.length, currentLabel })
    const outcome = await pinSome(some)
    failed.push(...outcome.failed)
    migrated += outcome.stored.length
    for (const job of outcome.stored) followInEditor(job)
    // The next batch waits until these entries are written.
    await Promise.all(outcome.stored.map(logPinned))
  }
  return { migrated, left, failed }
}
