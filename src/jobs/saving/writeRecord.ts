import type { JobPayload } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import { keepBeforeNewPrice, STORED_JOBS } from '../changeStoredJob'
import { issueReportNumber } from '../issueReportNumber'
import { logHistory, writeChange } from '../writeChange'
import { composeRecord } from './composeRecord'
import { markChange } from './markChange'
import type { SaveContext } from './saveContext'
import { describeCreation, describeEdit } from './saveEvent'

/** Writes the job, under a new number where it needs one: the copy of a job has none yet. */
export async function writeRecord(save: SaveContext) {
  const { documentType = 'kostenvoranschlag', jobType, reportNumber: oldNumber } = save.payload
  if (oldNumber && !save.isTypeChanged) return putRecord(save)

  await issueReportNumber(documentType, jobType, (reportNumber) => {
    addToJob(save, { reportNumber, previousDocumentNumber: oldNumber || undefined })
    return putRecord(save)
  })
}

function addToJob(save: SaveContext, fields: JobPayload) {
  save.additions = { ...save.additions, ...fields }
  save.payload = patchFields(save.payload, fields)
}

/** A job that was deleted during its editing comes back, without a line in the history. */
async function putRecord(save: SaveContext) {
  const { id, job, pricing } = save
  const written =
    (await changeRecord(save)) ?? (await estimateRepo.save(composeRecord(undefined, save)))
  save.written = written
  if (job.currentEstimateId !== null) return
  logHistory(STORED_JOBS, id, () => describeCreation(written, pricing.texts))
}

/** Laid over the job as it is stored by now: it may have been billed while the user was asked. */
async function changeRecord(save: SaveContext) {
  const { id, change, isOtherReplaced, pricing } = save
  if (!change) return undefined
  const written = await writeChange(STORED_JOBS, id, {
    right: 'canEdit',
    change: (newest) => markChange(composeRecord(newest, save), newest, change),
    keep: (newest) =>
      isOtherReplaced
        ? { trigger: 'pre_edit', metadata: { trigger: 'other_device', status: newest.status } }
        : keepBeforeNewPrice(newest, change),
    event: (before, after) => describeEdit(before, after, change, pricing.texts),
    preserveUpdatedAt: change.category === 'repair',
  })
  return written?.after
}
