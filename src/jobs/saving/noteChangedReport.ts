import type { EstimateRecord } from '../../data/records/estimate'
import type { TextTable } from '../../locales/types'
import {
  type ChangeClassification,
  isFinancialChange,
  isTechnicianAssignmentOnlyChange,
} from '../classifyChange'
import { getSubPricing } from '../pricing/subAmountOfJob'
import { refreshVonSubFigures } from '../pricing/vonSubFigures'
import type { HistoryLine } from '../writeChange'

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
  if (!job.originatedBySub || !isOtherReport) return job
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
  texts: TextTable,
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
      summary: `${texts.auditVonSubExtrasRefreshed}: ${reportNumber ?? ''}`,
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
