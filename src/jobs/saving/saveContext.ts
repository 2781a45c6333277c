import { useOpenJob } from '../../app/state/openJob'
import type { EstimateRecord, JobPayload } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import { type ChangeClassification, classifyChange } from '../classifyChange'
import { computeJobTotals } from '../computeJobTotals'
import { getEditorPayload } from '../openRecord'
import { getCurrentPricing } from '../pricing/currentPricing'
import { composeRecord, type JobToSave } from './composeRecord'
import { getRatesToPin } from './pinRates'

export type SaveOptions = {
  /** Stays in the editor. */
  suppressNavigation?: boolean
}

/** What the steps of one save share. */
export type SaveContext = JobToSave & {
  options: SaveOptions
  /** The open job as it stood when the save began. */
  job: ReturnType<typeof useOpenJob.getState>
  /** What the save itself adds to the entries: rates, and the number. */
  additions: JobPayload
  stored: EstimateRecord | undefined
  /** None for a job that is not stored. */
  change: ChangeClassification | undefined
  /** The user replaces what somebody else changed meanwhile. */
  isOtherReplaced: boolean
  /** The record as it was written; missing before. */
  written?: EstimateRecord
}

/** Takes up everything at once, so that nothing is mixed with what is typed during the save. */
export async function beginSave(options: SaveOptions): Promise<SaveContext> {
  const job = useOpenJob.getState()
  const { currentEstimate, currentEstimateId, newId, originalDocumentType, selbstbehalt } = job
  const pricing = getCurrentPricing(job)
  const totals = computeJobTotals(currentEstimate, pricing)
  const additions = getRatesToPin(currentEstimate, totals, pricing)
  const toSave: JobToSave = {
    id: currentEstimateId ?? newId,
    payload: patchFields(currentEstimate, additions),
    totals,
    pricing,
    selbstbehalt,
    isTypeChanged:
      originalDocumentType !== null && originalDocumentType !== currentEstimate.documentType,
  }
  const stored = currentEstimateId ? await estimateRepo.get(currentEstimateId) : undefined
  const isRepairAction = stored?.restoreState === 'partial'
  // What opening fills in and the rates that the save adds are no change that the user made.
  const opened = stored?.estimatePayload
    ? { ...stored, estimatePayload: getEditorPayload(stored) }
    : stored
  const change =
    opened &&
    classifyChange(
      opened,
      composeRecord(stored, toSave),
      currentEstimate,
      { isRepairAction },
      pricing.texts,
    )
  return { ...toSave, options, job, additions, stored, change, isOtherReplaced: false }
}
