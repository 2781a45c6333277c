import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import { numberOrZero } from '../../engine/values'
import { getBvatReport } from './euro/bvatReport'
import { getUpexReport } from './euro/upexReport'
import { readAustrianEstimate, readSwissCalc } from './hail/hailFigures'
import { getTariffReport } from './hail/hailReport'
import { getManualReport } from './hail/manualReport'
import type { JobReportContext, JobReportModel } from './jobReportModel'
import { getParkingReport } from './parking/parkingReport'

/** What the report of a job tells, by the tariff or the way in which it was priced. */
export function describeJob(context: JobReportContext): JobReportModel {
  const { total, calc, austrian, bvat, upex, parking } = context.totals
  if (parking) return getParkingReport(context, parking)
  if (bvat) return getBvatReport(context, bvat)
  if (upex) return getUpexReport(context, upex)
  if (total !== undefined && austrian) {
    return getTariffReport(context, readAustrianEstimate(context, austrian), true)
  }
  if (total !== undefined && calc) {
    const figures = readSwissCalc(context, calc)
    return isManualHailMode(context.payload.hailPricingMode)
      ? getManualReport(context, figures)
      : getTariffReport(context, figures, false)
  }
  return describeStoredTotal(context)
}

/** A later release may know more tariffs. What this one can't calculate keeps its stored total. */
const describeStoredTotal = ({ job, texts: { t } }: JobReportContext): JobReportModel => ({
  pricing: job.estimatePayload?.profileId ?? '',
  columns: [],
  rows: [],
  notes: [],
  footnotes: [],
  totals: [{ label: t.gesamttotal, amount: numberOrZero(job.totalCHF), tone: 'grand' }],
})
