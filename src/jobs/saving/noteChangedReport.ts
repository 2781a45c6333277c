import { demontageItemAmount } from '../../engine/extras'
import { asList } from '../../engine/values'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import {
  type ChangeClassification,
  isFinancialChange,
  isTechnicianAssignmentOnlyChange,
} from '../classifyChange'
import { buildCorrectedPayload } from '../partnerFiles/incomingUpdate'
import { getSubPricing } from '../pricing/subAmountOfJob'
import { refreshVonSubFigures } from '../pricing/vonSubFigures'
import type { HistoryLine } from '../writeChange'

/** Removal for a flat amount is the principal's own, as all else that he prices himself. */
const withoutFlatRemoval = ({ estimatePayload }: EstimateRecord) => ({
  estimatePayload: {
    ...estimatePayload,
    demontageItems: asList(estimatePayload?.demontageItems).filter(
      (item) => demontageItemAmount(item) === 0,
    ),
  },
})

/** Of another customer or technician, or of more work for the same customer, he has nothing to hear. */
function isOtherForSub(before: EstimateRecord, after: EstimateRecord) {
  const [known, news] = [before, after].map((job) =>
    computeAssignmentBlindPayloadHash(buildCorrectedPayload(before, withoutFlatRemoval(job))),
  )
  return known !== news
}

/**
 * A subcontractor is paid for his report as it stands, and has to hear what was changed in it. `now` is
 * that of the whole save.
 */
export function noteChangedReport(
  job: EstimateRecord,
  before: EstimateRecord,
  change: ChangeClassification,
  now: string,
): EstimateRecord {
  const isOtherReport =
    isFinancialChange(change) ||
    (change.category === 'operational' && !isTechnicianAssignmentOnlyChange(change))
  if (!job.originatedBySub || !isOtherReport || !isOtherForSub(before, job)) return job
  const fresh = isFinancialChange(change)
    ? refreshVonSubFigures(job, before, { ...getSubPricing(), nowIso: now })
    : undefined
  return {
    ...job,
    originatedBySub: { ...(fresh ?? job.originatedBySub), figuresChangedAt: now },
  }
}

/** Nothing where he is paid by the same figures. */
export function describeNewFigures(
  { originatedBySub: before }: EstimateRecord,
  { originatedBySub: after, reportNumber }: EstimateRecord,
): HistoryLine[] {
  const [from, to] = [before, after].map((origin) => ({
    ...origin?.jobExtras,
    ...origin?.postPaymentJobExtras,
  }))
  if (after?.jobExtras === before?.jobExtras && !after?.postPaymentJobExtras) return []
  return [
    {
      eventName: 'sub_job.von_sub_extras_refreshed',
      eventCategory: 'document',
      severity: 'info',
      summary: `${currentTexts().auditVonSubExtrasRefreshed}: ${reportNumber ?? ''}`,
      metadata: {
        reportNumber,
        totalAWBefore: from?.totalAW,
        totalAWAfter: to?.totalAW,
        parkTotalAWBefore: from?.parkTotalAW,
        parkTotalAWAfter: to?.parkTotalAW,
      },
    },
  ]
}
