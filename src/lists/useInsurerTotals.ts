import { useMemo } from 'react'
import type { EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'
import { insurerViewAmount } from './insurerViewAmount'
import { useListChoices } from './listChoices'

/** The amounts by job id, as long as the user looks at the list with the insurer's eyes. */
export function useInsurerTotals(jobs: readonly EstimateRecord[]) {
  const isInsurerView = useListChoices((choices) => choices.amountMode === 'versicherung')
  const settings = useSettings()
  return useMemo(
    () =>
      isInsurerView
        ? new Map(jobs.map((job) => [job.id, insurerViewAmount(job, settings)]))
        : undefined,
    [isInsurerView, jobs, settings],
  )
}
