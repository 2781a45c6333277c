import type { JobPayload } from '../data/records/estimate'
import { isManualHailMode } from '../engine/hail/hailPricingModes'
import { type DispatchModel, getDispatchModel } from '../engine/profiles'
import type { Maybe } from '../engine/types'

const HAIL_MODELS: readonly DispatchModel[] = ['swiss', 'austrian', 'pauschal']

export const isEditedTariff = (profileId: Maybe<string>) =>
  HAIL_MODELS.includes(getDispatchModel(profileId))

/** Australian workshops bill hail without a tariff table. */
export const isEditedRegion = (region: string | undefined) => region !== 'AU'

/** Whether the job is priced by a tariff table, or could be. */
export const isTariffJob = ({ jobType, hailPricingMode }: JobPayload, region: string | undefined) =>
  jobType !== 'PARKSCHADEN' && !isManualHailMode(hailPricingMode) && isEditedRegion(region)

export const hasEditor = (job: JobPayload, region: string | undefined) =>
  isTariffJob(job, region) && isEditedTariff(job.profileId)
