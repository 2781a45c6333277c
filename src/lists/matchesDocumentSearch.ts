import { listJobFields } from '../data/jobs/jobFields'
import type { EstimateRecord } from '../data/records/estimate'
import { fuzzyIncludes } from '../utils/textMatching'

const SEARCHED_FIELDS = listJobFields(({ isSearched }) => isSearched)

/** Plates and VINs are also found without their blanks and dashes. */
export function matchesDocumentSearch(job: EstimateRecord, search: string): boolean {
  const wanted = search.trim().toLowerCase()
  if (!wanted) return true
  const { customerSnapshot: customer, estimatePayload: payload } = job
  const vehicle = payload?.vehicle
  const texts: unknown[] = [
    job.customerName,
    customer?.company,
    customer?.firstName,
    customer?.surname,
    job.reportNumber,
    job.kvaNr,
    job.insurance,
    vehicle?.make,
    vehicle?.model,
    ...SEARCHED_FIELDS.map((name) => payload?.[name]),
  ]
  return (
    texts.some((text) => text != null && String(text).toLowerCase().includes(wanted)) ||
    fuzzyIncludes(job.rego, search) ||
    fuzzyIncludes(vehicle?.chassisNr, search)
  )
}
