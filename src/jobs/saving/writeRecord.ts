/*
 * Stores the job of a running save and leaves the result in `save.written` for the steps after it.
 * `writeRecord` settles the number first, then `putRecord` tries to change the stored record and,
 * where there is none to change, puts a new one. The shared `save` is altered on the way: number,
 * payload and additions before writing, the written record after it.
 */
import { sameContent } from '../../records/merging/fieldRules'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import { keepBeforeNewPrice, STORED_JOBS } from '../changeStoredJob'
import { issueReportNumber } from '../issueReportNumber'
import { isStoredForPrincipal, isUnsettled } from '../ownReports/followCustomer'
import { issueOwnReportNumber } from '../ownReports/issueOwnReportNumber'
import { logHistory, writeChange } from '../writeChange'
import { composeRecord, type JobToSave } from './composeRecord'
import { layOnNewest } from './layOnNewest'
import { markChange } from './markChange'
import { describeNewFigures, noteChangedReport } from './noteChangedReport'
import { type Delegation, prepareJob, type SaveContext } from './saveContext'
import { describeCreation, describeDecision, describeEdit } from './saveEvent'

/** Writes the job, under a new number where it needs one: the copy of a job has none yet. */
export async function writeRecord(save: SaveContext) {
  const { documentType = 'kostenvoranschlag', jobType, reportNumber: oldNumber } = save.payload
  const { delegation } = save.options
  // Delegation takes effect only with the first save. Here and below, the record is written inside
  // the callback that receives the number, so numbering and storing stay one operation for the
  // issuer.
  if (delegation && !save.stored) {
    await delegation.issueNumber((reportNumber) => {
      addNumbers(save, { reportNumber })
      return putRecord(save)
    })
    return
  }
  if (isUnsettled(save.job) && !isStoredForPrincipal(save.stored)) {
    await issueOwnReportNumber(save.payload, save.pricing.customer, (fields) => {
      const previousDocumentNumber = save.stored?.reportNumber || undefined
      addNumbers(save, { ...fields, previousDocumentNumber })
      return putRecord(save)
    })
    return
  }
  // A job keeps its number as long as its document type stays. With another type it gets a new
  // one, and the old goes to `previousDocumentNumber`.
  if (oldNumber && !save.isTypeChanged) return putRecord(save)

  await issueReportNumber(documentType, jobType, (reportNumber) => {
    addNumbers(save, { reportNumber, previousDocumentNumber: oldNumber || undefined })
    return putRecord(save)
  })
}

/**
 * `numbers` is kept apart because `renewSave` builds the payload anew from the open job, which
 * does not know them. `additions` lets the editor take them over after the save.
 */
function addNumbers(save: SaveContext, fields: JobPayload) {
  save.numbers = fields
  save.additions = { ...save.additions, ...fields }
  save.payload = patchFields(save.payload, fields)
}

/**
 * A job that was deleted during its editing comes back as it was opened, with what was typed, without a
 * line in the history.
 */
function putNewRecord(save: SaveContext) {
  // Reached when no stored record could be changed. If the job was opened from a record with this
  // very id, that record has gone since; otherwise the job is new.
  const { openRecord: revives } = save.job
  const { delegation } = save.options
  if (delegation) return putWithDelegation(composeRecord(undefined, save), delegation)
  if (revives?.id !== save.id) return estimateRepo.save(composeRecord(undefined, save))
  // Tells `storeAttachments` to treat no photo or document as already stored, so that all of them
  // are written again.
  save.isRevived = true
  // Its folder went with it.
  const { lastFolderPath, writtenFiles, photoCount, ...opened } = revives
  return estimateRepo.save(composeRecord(opened, save), { revives })
}

/**
 * The job is given the id of its assignment before both go into one call, so neither is stored
 * without the other.
 */
async function putWithDelegation(job: EstimateRecord, { assign }: Delegation) {
  const assignment = assign(job)
  const added = {
    jobs: [{ ...job, subcontractorAssignmentId: assignment.id }],
    subAssignments: [assignment],
  }
  const { jobs } = await estimateRepo.changeBillingRows({ added, changed: {}, removed: {} })
  return jobs[0] ?? job
}

async function putRecord(save: SaveContext) {
  const { id, job } = save
  const written = (await changeRecord(save)) ?? (await putNewRecord(save))
  save.written = written
  // Only a job that had no stored record when the save began gets a line for its creation; a
  // revived one does not.
  if (job.currentEstimateId !== null) return
  logHistory(STORED_JOBS, id, () => describeCreation(written))
}

/** Laid over the job as it is stored by now: it may have been billed while the user was asked. */
async function changeRecord(save: SaveContext) {
  const { id, change, clashes, fromOthers, decisions } = save
  if (!change) return undefined
  // With two clashes of which one is left to the others, one value of theirs is overwritten. The
  // version before the edit is then kept with that reason, whatever happens to the price.
  const isOtherReplaced = clashes.length > fromOthers.length
  const now = new Date().toISOString()
  const compose = (newest: EstimateRecord) =>
    markChange(composeRecord(newest, renewSave(save, newest)), newest, change)
  const written = await writeChange(STORED_JOBS, id, {
    right: 'canEdit',
    change: (newest) => noteChangedReport(compose(newest), newest, change, now),
    keep: (newest) =>
      isOtherReplaced
        ? { trigger: 'pre_edit', metadata: { trigger: 'other_device', status: newest.status } }
        : keepBeforeNewPrice(newest, change),
    event: (before, after) => [
      describeEdit(before, after, change),
      ...decisions.map(describeDecision(after)),
      ...describeNewFigures(before, after),
    ],
    preserveUpdatedAt: change.category === 'repair',
  })
  return written?.after
}

/** Somebody may have stored more since the save began: that counts too, also in the price. */
function renewSave(save: SaveContext, newest: EstimateRecord): JobToSave {
  // The same version means that nobody stored anything since the save began, so what was prepared
  // still holds.
  if (newest.version === save.stored?.version) return save
  const { job, clashes } = layOnNewest(save.job, newest, save.fromOthers)
  // The decisions of the user cover only the clashes known when the save began. If they differ by
  // now, the save stops with a message instead of overwriting something unasked.
  if (!sameContent(clashes, save.clashes)) throw new Error(save.pricing.texts.jobChangedSince)
  const renewed = prepareJob(save.id, job, newest)
  return { ...renewed, payload: patchFields(renewed.payload, save.numbers) }
}
