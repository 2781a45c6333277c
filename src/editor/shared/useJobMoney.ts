import { useShallow } from 'zustand/react/shallow'
import type { MoneyRules } from '../../engine/moneyRules'
import { useJobSettings } from '../../jobs/jobSettings'
import { getOpenJobMoney } from '../../jobs/pricing/openJobMoney'
import { useOpenJob } from '../../state/openJob'

/** Currency and rounding of the open job, as those of the record that the save will write. */
export function useJobMoney(): MoneyRules {
  const settings = useJobSettings(
    useShallow(({ region, swissHailBillingCurrency }) => ({ region, swissHailBillingCurrency })),
  )
  return useOpenJob(useShallow((job) => getOpenJobMoney(job, settings)))
}
