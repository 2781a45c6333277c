import { useEffect, useMemo, useState } from 'react'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { useMasterLists } from '../../data/state/masterLists'
import { useSettings } from '../../data/state/settings'
import { getIssuedStatement } from '../../data/subWork/subPayments'
import { listenToWrites } from '../../data/writtenRows'
import { getJobFigures } from '../../jobs/pricing/jobFigures'
import { getSubPricing, priceSubJob } from '../../jobs/pricing/subAmountOfJob'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'

/** The job as it is stored by now, by any window. */
function useStoredJob(id: string) {
  const [job, setJob] = useState<EstimateRecord>()
  useEffect(() => {
    const read = () => void estimateRepo.get(id).then(setJob)
    read()
    return listenToWrites('estimates', (ids) => {
      if (ids === 'all' || ids.has(id)) read()
    })
  }, [id])
  return job
}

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
  const priced = useMemo(() => {
    if (!job) return undefined
    const { totals, input } = priceSubJob(job, { ...getSubPricing(), userSettings: settings })
    return { input, figures: getJobFigures(totals) }
  }, [job, settings])
  if (!job || !assignment || !priced) return undefined
  const statement = getIssuedStatement(assignment, stored)
  return { job, assignment, statement, sub, ...priced }
}

export type DelegatedJob = NonNullable<ReturnType<typeof useDelegatedJob>>
