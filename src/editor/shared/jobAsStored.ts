import { useEffect } from 'react'
import { create } from 'zustand'
import type { EstimateRecord } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listenToWrites } from '../../storage/writtenRows'

/** Read once for the whole editor; `job` is missing when it was deleted. */
const useStored = create<{ id?: string; job?: EstimateRecord | undefined }>(() => ({}))

/** Keeps up with what other windows and devices write. */
export function useFollowStoredJob() {
  const id = useOpenJob((job) => job.openRecord?.id)
  useEffect(() => {
    if (!id) return undefined
    const read = () => void estimateRepo.get(id).then((job) => useStored.setState({ id, job }))
    // The job may have waited with its entries for a while.
    read()
    return listenToWrites('estimates', (ids) => {
      if (ids === 'all' || ids.has(id)) read()
    })
  }, [id])
}

/**
 * The open job as it is stored by now. The record with which it was opened may be older: its entries
 * waited while it was billed elsewhere.
 */
export function useJobAsStored() {
  const openRecord = useOpenJob((job) => job.openRecord)
  const stored = useStored()
  const isRead = openRecord !== null && stored.id === openRecord.id
  const job = isRead ? stored.job : (openRecord ?? undefined)
  return { job, isDeleted: isRead && !job }
}
