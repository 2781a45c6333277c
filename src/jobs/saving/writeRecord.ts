import type { EstimateRecord, JobPayload } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import { issueReportNumber } from '../issueReportNumber'
import { composeRecord } from './composeRecord'
import { markChange } from './markChange'
import type { SaveContext } from './saveContext'

/** Writes the job, under a new number where it needs one. */
export async function writeRecord(save: SaveContext) {
  const { documentType = 'kostenvoranschlag', jobType, reportNumber: oldNumber } = save.payload
  const isNew = save.job.currentEstimateId === null
  if (!save.isTypeChanged && !(isNew && !oldNumber)) return putRecord(save)

  await issueReportNumber(documentType, jobType, (reportNumber) => {
    addToJob(save, { reportNumber })
    if (!isNew) addToJob(save, { previousDocumentNumber: oldNumber || undefined })
    return putRecord(save)
  })
}

function addToJob(save: SaveContext, fields: JobPayload) {
  save.additions = { ...save.additions, ...fields }
  save.payload = patchFields(save.payload, fields)
}

/** Laid over the job as it is stored by now: it may have been billed while the user was asked. */
async function putRecord(save: SaveContext) {
  const { id, change, stored, currentVersion } = save
  const options = { preserveUpdatedAt: change?.category === 'repair' }
  const compose = (newest: EstimateRecord) => {
    const record = { ...composeRecord(newest, save), ...(currentVersion && { currentVersion }) }
    return change ? markChange(record, newest, change) : record
  }
  const changed = stored && (await estimateRepo.change(id, compose, options))
  save.record = changed ?? (await estimateRepo.save(composeRecord(undefined, save)))
}
