import { useMemo } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { insurerViewAmount } from './insurerViewAmount'
import { useListChoices } from './listChoices'

/** The amounts by job id, as long as the user looks at the list with the insurer's eyes. */
export function useInsurerTotals(jobs: readonly EstimateRecord[]) {
  const isInsurerView = useListChoices((choices) => choices.amountMode === 'versicherung')
  const { t } = useI18n()
  const userSettings = useSettings()
  const customers = useMasterLists((lists) => lists.customers)
  const principals = useMasterLists((lists) => lists.auftraggeber)
  return useMemo(() => {
    if (!isInsurerView) return undefined
    const context = { t, userSettings, customers, principals }
    return new Map(jobs.map((job) => [job.id, insurerViewAmount(job, context)]))
  }, [isInsurerView, jobs, t, userSettings, customers, principals])
}
