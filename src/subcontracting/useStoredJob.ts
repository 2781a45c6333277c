import { useEffect, useState } from 'react'
import type { EstimateRecord } from '../records/types/estimate'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'

/** The job as it is stored by now, by any window: null once it is gone, nothing until it was read. */
export function useStoredJob(id: string) {
  const [job, setJob] = useState<EstimateRecord | null>()
  useEffect(() => {
    const read = () => void estimateRepo.get(id).then((stored) => setJob(stored ?? null))
    read()
    return listenToWrites('estimates', (ids) => {
      if (ids === 'all' || ids.has(id)) read()
    })
  }, [id])
  return job
}
