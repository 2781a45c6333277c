import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import type { BvatEstimateResult } from '../../engine/hail/bvatEngine'
import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import type { UpexEstimateResult } from '../../engine/hail/upexEngine'
import type { ParkDamageResult } from '../../engine/parking/parkDamage'
import type { JobPayload } from '../../records/types/estimate'

export type JobTotals = {
  /** Gross. Missing when the job can't be calculated: a stored total then stays. */
  total: number | undefined
  /** What the price was made with, as the fields that keep a stored job at it. */
  pins: JobPayload
  /** The calculation of the job's own tariff. */
  calc?: EstimateCalc
  austrian?: AustrianEstimateResult
  bvat?: BvatEstimateResult
  upex?: UpexEstimateResult
  parking?: ParkDamageResult
}
