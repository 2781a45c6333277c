import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { patchFields } from '../../utils/patchFields'
import type { CustomerSnapshot, EstimateRecord, JobPayload } from '../types/estimate'
import { withoutPrincipalPrices } from './principalPrices'
import { type JobFileKind, withTravellingFields } from './travels'

/** What a workshop notes of a customer is for itself alone. */
function withoutNotes(customer: CustomerSnapshot): CustomerSnapshot {
  const { notiz: _notiz, ...copy } = customer
  return copy
}

/** Without prices and people of this workshop, and without what it gets for the job itself. */
function entriesForPartner(payload: JobPayload): JobPayload {
  const copy = stripTechnicianFields(withoutPrincipalPrices(payload))
  delete copy.techniker
  delete copy.demontageTechniker
  delete copy.subJobOrigin
  delete copy.originatedBySub
  if (copy.customerSnapshot) copy.customerSnapshot = withoutNotes(copy.customerSnapshot)
  return copy
}

/** The copy of a job that goes from a principal, or in his place, to a subcontractor. */
export function copyForSubcontractor(
  job: EstimateRecord,
  kind: Exclude<JobFileKind, 'transfer' | 'report'>,
): Partial<EstimateRecord> {
  const { estimatePayload, customerSnapshot, ...fields } = withTravellingFields(job, kind)
  return {
    ...fields,
    ...(estimatePayload && { estimatePayload: entriesForPartner(estimatePayload) }),
    ...(customerSnapshot && { customerSnapshot: withoutNotes(customerSnapshot) }),
  }
}

/** The copy that goes back, with those who did the work. What they were paid stays here. */
export function copyForPrincipal(job: EstimateRecord): Partial<EstimateRecord> {
  const { estimatePayload, ...fields } = withTravellingFields(job, 'report')
  if (!estimatePayload) return fields
  return {
    ...fields,
    estimatePayload: patchFields(estimatePayload, { originatedBySub: undefined }),
  }
}
