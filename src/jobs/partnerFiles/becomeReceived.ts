import { canonicalProfileId } from '../../engine/profiles'
import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { withoutOwnTerms } from '../../records/jobFiles/ownTerms'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import { withoutPrincipalPrices } from '../../records/jobFiles/principalPrices'
import type { RateSnapshot } from '../../records/types/auftraggeber'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { patchFields } from '../../utils/patchFields'
import { settleForPrincipal } from './partnerPrices'

/** The editor reads the origin that stands among the entries. */
export const withOrigin = (job: EstimateRecord, subJobOrigin: SubJobOrigin): EstimateRecord => ({
  ...job,
  subJobOrigin,
  estimatePayload: { ...job.estimatePayload, subJobOrigin },
})

/** What the file says of the work, without what is the business of the workshop that wrote it. */
function takeWork(
  job: EstimateRecord,
  origin: SubJobOrigin,
  rates: RateSnapshot | undefined,
): EstimateRecord {
  const { estimatePayload = {}, customerSnapshot } = job
  const customer = customerSnapshot && withoutOwnTerms(customerSnapshot)
  const payload = patchFields<JobPayload>(
    stripTechnicianFields(withoutPrincipalPrices(estimatePayload)),
    {
      profileId: canonicalProfileId(estimatePayload.profileId),
      documentType: 'sub_arbeitsrapport',
      techniker: undefined,
      demontageTechniker: undefined,
      // His address book is another one, in which the id may be that of somebody else.
      customerId: null,
      customerSnapshot: customer,
      subJobOrigin: origin,
    },
  )
  const work = {
    ...job,
    // Older records have it beside the entries too.
    ...(job.documentType && { documentType: payload.documentType }),
    customerSnapshot: customer,
    estimatePayload: payload,
  }
  return settleForPrincipal(work, origin, rates)
}

/** The same for a job that is here already. Where the file names no day, that of the job stays. */
export const takeNews = (
  job: EstimateRecord,
  { createdAt }: EstimateRecord,
  origin: SubJobOrigin,
  rates: RateSnapshot | undefined,
) => takeWork(patchFields(job, { createdAt }), origin, rates)

/** A new job for a principal, as it is stored. */
export function becomeReceived(
  job: EstimateRecord,
  origin: SubJobOrigin,
  { reportNumber, rates }: { reportNumber: string; rates: RateSnapshot | undefined },
): { job: EstimateRecord; baseline: string } {
  const now = origin.importedAt ?? new Date().toISOString()
  const work = takeWork(
    { ...job, reportNumber, status: 'Neu', createdAt: now, updatedAt: now },
    origin,
    rates,
  )
  const estimatePayload: JobPayload = { ...work.estimatePayload, reportNumber, status: 'Neu' }
  return {
    job: { ...work, estimatePayload },
    baseline: computeAssignmentBlindPayloadHash(estimatePayload),
  }
}
