import { useShallow } from 'zustand/react/shallow'
import { useOpenJob } from '../../app/state/openJob'
import { getMoneyRules, type MoneyRules } from '../../engine/moneyRules'
import { useJobSettings } from '../../jobs/jobSettings'
import { getCurrencyOverride } from '../../jobs/pricing/currencyOverride'
import { getSubFlags } from '../../jobs/subFlags'

/** Currency and rounding of the open job, as those of the record that the save will write. */
export function useJobMoney(): MoneyRules {
  const settings = useJobSettings(
    useShallow(({ region, swissHailBillingCurrency }) => ({ region, swissHailBillingCurrency })),
  )
  return useOpenJob(
    useShallow((job) => {
      const { currentEstimate: estimatePayload } = job
      const { isSubDevice } = getSubFlags(job)
      const currencyOverride = getCurrencyOverride(estimatePayload, settings, isSubDevice)
      const { region } = settings
      return getMoneyRules({ region, currencyOverride, estimatePayload }, 'job')
    }),
  )
}
