import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { type OpenJob, useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import { type ChangeClassification, classifyChange } from '../classifyChange'
import { computeJobTotals } from '../computeJobTotals'
import { getEditorPayload } from '../openRecord'
import { getCurrentPricing } from '../pricing/currentPricing'
import { composeRecord, type JobToSave } from './composeRecord'
import { type Clash, layOnNewest } from './layOnNewest'
import { getRatesToPin } from './pinRates'

export type SaveOptions = {
  /** Stays in the editor. */
  suppressNavigation?: boolean
  /** A new job is given away with its first save. */
  delegation?: Delegation
}

export type Delegation = {
  /** Gives the job its number in the series of the subcontractor, as `issueReportNumber` does. */
  issueNumber: (store: (reportNumber: string) => Promise<void>) => Promise<void>
  /** Stored together with the job, or neither of them. Throws what speaks against it. */
  assign: (job: EstimateRecord) => SubAssignment
}

/** What is made of a job in the editor, for a stored record as it is by now. */
type PreparedJob = JobToSave & {
  /** What the save itself adds to the entries: rates, and the number. */
  additions: JobPayload
  /** None for a job that is not stored. */
  change: ChangeClassification | undefined
}

/** What the steps of one save share. */
export type SaveContext = PreparedJob & {
  options: SaveOptions
  /** The open job as it stood when the save began. */
  job: OpenJob
  stored: EstimateRecord | undefined
  /** What was changed here and by others, and of that what the user leaves to them. */
  clashes: readonly Clash[]
  fromOthers: readonly Clash[]
  /** The same in words, for the history. */
  decisions: readonly (() => string)[]
  /** Under which the save has put the document. */
  numbers: JobPayload
  /** The job had been deleted meanwhile, and its photos and documents with it. */
  isRevived?: boolean
  /** Its invoice is to be brought up to date, though the price is the same. */
  renamesInvoice?: boolean
  /** The record as it was written; missing before. */
  written?: EstimateRecord
}

/** Takes up everything at once, so that nothing is mixed with what is typed during the save. */
export async function beginSave(options: SaveOptions): Promise<SaveContext> {
  const job = useOpenJob.getState()
  const id = job.currentEstimateId ?? job.newId
  const stored = job.currentEstimateId === null ? undefined : await estimateRepo.get(id)
  const { job: newest, clashes } = layOnNewest(job, stored)
  const prepared = prepareJob(id, newest, stored)
  const undecided = { fromOthers: [], decisions: [] }
  return { ...prepared, ...undecided, options, job, stored, clashes, numbers: {} }
}

/** `job` holds what others have stored too, so the price is that of all entries. */
export function prepareJob(
  id: string,
  job: OpenJob,
  stored: EstimateRecord | undefined,
): PreparedJob {
  const { currentEstimate, originalDocumentType, selbstbehalt } = job
  const pricing = getCurrentPricing(job)
  const totals = computeJobTotals(currentEstimate, pricing)
  const additions = getRatesToPin(currentEstimate, totals, pricing)
  const toSave: JobToSave = {
    id,
    payload: patchFields(currentEstimate, additions),
    totals,
    pricing,
    selbstbehalt,
    isTypeChanged:
      originalDocumentType !== null && originalDocumentType !== currentEstimate.documentType,
  }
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
  return { ...toSave, additions, change }
}
