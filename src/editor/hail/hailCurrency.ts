import { useOpenJob } from '../../app/state/openJob'
import { getHailCurrencyFormat } from '../../engine/rates'
import { getRegionCurrency } from '../../engine/regions/regions'
import type { CurrencyFormat } from '../../engine/types'
import { useJobSettings } from '../../jobs/jobSettings'
import { useSubFlags } from '../../jobs/subFlags'

/** Work for a principal is billed in the principal's own currency. */
export function useHailCurrency(): CurrencyFormat {
  const settings = useJobSettings()
  const { isSubDevice } = useSubFlags()
  const profileId = useOpenJob((job) => job.currentEstimate.profileId)
  return isSubDevice
    ? getRegionCurrency(settings.region)
    : getHailCurrencyFormat(profileId, settings)
}
