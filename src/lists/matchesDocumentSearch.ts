import { listJobFields } from '../data/jobs/jobFields'
import type { EstimateRecord } from '../data/records/estimate'
import { matchesWords } from '../data/search/matchesWords'
import { lettersAndDigits } from '../utils/textMatching'

const SEARCHED_FIELDS = listJobFields(({ isSearched }) => isSearched)

export function matchesDocumentSearch(job: EstimateRecord, search: string): boolean {
  const { customerSnapshot: customer, estimatePayload: payload, rego } = job
  const vehicle = payload?.vehicle
  const texts = [
    job.customerName,
    customer?.company,
    customer?.firstName,
    customer?.surname,
    rego,
    // A plate of letters alone looks like words.
    rego && lettersAndDigits(rego),
    job.reportNumber,
    job.kvaNr,
    job.insurance,
    vehicle?.make,
    vehicle?.model,
    vehicle?.chassisNr,
    ...SEARCHED_FIELDS.map((name) => payload?.[name]),
  ]
  return matchesWords(texts, search)
}
