/*
 * Joins a stored job with its live delegation, statement, subcontractor and the prices of both
 * sides, subscribing to each store so that the result follows changes. It is undefined until job
 * and delegation are both there; sub may still be undefined in a complete result.
 */
import { useMemo } from 'react'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { getSubPricing, priceSubJob } from '../../jobs/pricing/subAmountOfJob'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { getIssuedStatement } from '../../records/subWork/subPayments'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { useStoredJob } from '../useStoredJob'

/** Both sides of a delegation, as they stand. */
export function useDelegatedJob(jobId: string) {
  const job = useStoredJob(jobId)
  const assignment = useSubAssignments(({ liveAssignments }) => liveAssignments.get(jobId))
  const stored = useSubAssignments(({ statements }) =>
    statements.get(assignment?.subBillingStatementId ?? ''),
  )
  const sub = useMasterLists((lists) =>
    lists.subcontractors.find(({ id }) => id === assignment?.subcontractorId),
  )
  // Prices follow the settings.
  const settings = useSettings()
  // userSettings comes last, so the subscribed settings win, and a change to them prices the job
  // again.
  const priced = useMemo(() => {
    if (!job) return undefined
    const { totals, input } = priceSubJob(job, { ...getSubPricing(), userSettings: settings })
    return { input, figures: getJobFigures(totals) }
  }, [job, settings])
  // The return has to stay below the hooks, which React needs in the same order on every render.
  if (!job || !assignment || !priced) return undefined
  const statement = getIssuedStatement(assignment, stored)
  return { job, assignment, statement, sub, ...priced }
}

export type DelegatedJob = NonNullable<ReturnType<typeof useDelegatedJob>>
