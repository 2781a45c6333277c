/*
 * Gathers the texts under which a job can be found: customer, plate, numbers, insurer, vehicle and
 * the job fields marked as searched. Parts that a job lacks give undefined entries, so whoever
 * reads the list has to skip them.
 */
import { trimmedText } from '../../engine/values'
import { lettersAndDigits } from '../../utils/textMatching'
import { listJobFields } from '../jobs/jobFields'
import type { EstimateRecord } from '../types/estimate'

/**
 * Picked once when the module loads, since the function runs for each job that is searched.
 */
const SEARCHED_FIELDS = listJobFields(({ isSearched }) => isSearched)

/** All that a job is found by. */
export function listJobTexts(job: EstimateRecord) {
  const { customerSnapshot: customer, estimatePayload: payload, rego } = job
  const vehicle = payload?.vehicle
  return [
    job.customerName,
    customer?.company,
    customer?.firstName,
    customer?.surname,
    rego,
    // A plate of letters alone looks like words.
    rego && lettersAndDigits(rego),
    job.reportNumber,
    job.previousDocumentNumber,
    job.kvaNr,
    job.insurance,
    vehicle?.make,
    vehicle?.model,
    vehicle?.chassisNr,
    vehicle?.schadenNr,
    vehicle?.policyNumber,
    ...SEARCHED_FIELDS.map((name) => trimmedText(payload?.[name])),
  ]
}
