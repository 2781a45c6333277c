import { demontageItemsAwSum } from '../../engine/extras'
import { sum } from '../../engine/sum'
import { isCustomerPlaceholderName } from '../../engine/technicians/technicians'
import { asList, numberOrZero } from '../../engine/values'
import { listTechnicians } from '../jobs/technicianNames'
import type { EstimateRecord } from '../types/estimate'
import { filterPaidWork } from './paidWork'
import type { StatsFilter } from './statsFilter'
import type { StatsSources } from './statsSources'
import { computeTechnicianPayout, type PayoutSettings } from './technicianPayout'

/** Removal and refitting, by the technician who did it. */
export type DemontageStats = {
  /** In the spelling met first. */
  name: string
  jobCount: number
  totalDemontageAW: number
  payoutBaseHours: number
  /** Missing where nobody knows his rate. */
  payout: number | undefined
}

type FindPayout = (name: string) => PayoutSettings | undefined

/** The Austrian list counts this work in hours. */
export const awPerHourForProfile = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.profileId === 'austrian_2025' ? 1 : 10

export const demontageTechniciansOf = ({ estimatePayload }: EstimateRecord) =>
  listTechnicians(estimatePayload?.demontageTechniker).filter(
    (name) => !isCustomerPlaceholderName(name),
  )

/** Australian jobs priced by the hour name the hours of each part, which are ten work units as elsewhere. */
export function totalDemontageAw({ estimatePayload: payload }: EstimateRecord): number {
  if (payload?.hailPricingMode === 'MANUAL_HOURS') {
    return 10 * sum(asList(payload.hailRnRItems).map((item) => numberOrZero(item?.hours)))
  }
  const panels = [...asList(payload?.panels), ...asList(payload?.customPanels)]
  return sum(panels.map((panel) => numberOrZero(panel?.demontageAW))) + demontageItemsAwSum(payload)
}

/** Several technicians share a job evenly. */
function addDemontageShares(
  job: EstimateRecord,
  byKey: Map<string, DemontageStats>,
  findPayout: FindPayout,
) {
  const names = demontageTechniciansOf(job)
  const share = totalDemontageAw(job) / names.length
  const payoutBaseHours = share / awPerHourForProfile(job)
  for (const name of names) {
    const key = name.toLowerCase()
    const known = byKey.get(key)
    const terms = findPayout(name)
    const earned = terms && computeTechnicianPayout({ value: 0, payoutBaseHours }, 'rr', terms)
    byKey.set(key, {
      name: known?.name ?? name,
      jobCount: (known?.jobCount ?? 0) + 1,
      totalDemontageAW: (known?.totalDemontageAW ?? 0) + share,
      payoutBaseHours: (known?.payoutBaseHours ?? 0) + payoutBaseHours,
      payout: typeof earned === 'number' ? (known?.payout ?? 0) + earned : undefined,
    })
  }
}

/** Who worked on most jobs comes first. */
export async function technicianDemontageStats(
  filter: StatsFilter,
  { estimateChunks }: Pick<StatsSources, 'estimateChunks'>,
  findPayout: FindPayout = () => undefined,
): Promise<DemontageStats[]> {
  const byKey = new Map<string, DemontageStats>()
  for await (const jobs of estimateChunks) {
    for (const job of filterPaidWork(jobs, filter)) {
      addDemontageShares(job, byKey, findPayout)
    }
  }
  return [...byKey.values()].sort((a, b) => b.jobCount - a.jobCount)
}
