/*
 * Works out the job as it is after a change of the hail mode, and reads the unit of a flat price,
 * which is PRICE unless HOURS is stored.
 */
import type { HailPricingMode } from '../../engine/hail/hailPricingModes'
import type { JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'

type FlatUnit = 'PRICE' | 'HOURS'

export const readFlatUnit = ({ flatUnit }: JobPayload): FlatUnit =>
  flatUnit === 'HOURS' ? 'HOURS' : 'PRICE'

/** What was entered for other modes stays, for whoever switches back. */
export function setHailPricingMode(
  job: JobPayload,
  mode: HailPricingMode,
  flatUnit: FlatUnit = readFlatUnit(job),
): JobPayload {
  if (mode === 'TARIFF') return patchFields(job, { hailPricingMode: undefined })
  // A manual mode and a flat rate exclude each other, so the flat-rate fields are removed.
  return patchFields(job, {
    hailPricingMode: mode,
    pauschalMode: undefined,
    pauschalAW: undefined,
    pauschalCHF: undefined,
    ...(mode === 'FLAT' && { flatUnit }),
  })
}
