import { resolveFrozenSubAmount } from '../../records/subPayment/subAmount'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms } from '../../records/types/partnerWork'
import {
  computeAssignedAmount,
  computeSubAmountFromTerms,
  getSubPricing,
} from '../pricing/subAmountOfJob'
import { computeVonSubAmount } from '../pricing/vonSubAmount'
import { takeNews } from './becomeReceived'
import type { PartnerJobFile } from './readPartnerFile'
import { takeReportedWork } from './takeReportedWork'

/** What a principal pays for the job of his file, by the work in it and whatever total it names. */
export function getOfferedAmount({ job, manifest }: PartnerJobFile, terms: AssignmentTerms) {
  const { sender, senderTax, forwardOrigin } = manifest
  const { rateSnapshot } = forwardOrigin ?? sender
  const origin = { assignmentTerms: terms, senderTax: forwardOrigin?.senderTax ?? senderTax }
  return computeSubAmountFromTerms(takeNews(job, job, origin, rateSnapshot), getSubPricing())
    .subAmount
}

/**
 * What a subcontractor bills for the work that he reports: he may not have heard yet of what was changed
 * here. Nothing where his release doesn't tell it.
 */
export function getClaimedAmount({ job, manifest }: PartnerJobFile) {
  const { assignment: assignmentTerms, job: jobExtras } = manifest
  if (!assignmentTerms || jobExtras.netAfterDiscount === undefined) return undefined
  return computeVonSubAmount({ ...job, originatedBySub: { assignmentTerms, jobExtras } }).amount
}

/** What this business owes once the reported work stands in its job, by its own terms and rates. */
export function getOwedAmount(
  file: PartnerJobFile,
  terms: AssignmentTerms,
  target: EstimateRecord,
) {
  const reported = takeReportedWork(target, file, undefined)
  return resolveFrozenSubAmount(computeAssignedAmount(reported, terms, getSubPricing()), terms)
    .amount
}
