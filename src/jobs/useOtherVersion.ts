import { useEffect } from 'react'
import { changeOpenJob, useOpenJob } from '../app/state/openJob'
import { estimateRepo } from '../data/repository/estimateRepo'
import { listenToWrites, type WrittenIds } from '../data/writtenRows'
import { hasOtherEntries } from './saving/askAboutOtherVersion'
import { useIsSaving } from './savingState'

/** Whether somebody else has stored other entries of the open job, as soon as it happens. */
export function useOtherVersion() {
  const id = useOpenJob((job) => job.currentEstimateId)
  // Until the own save has ended, the editor doesn't hold what is stored.
  const isSaving = useIsSaving()
  useEffect(() => {
    if (id === null || isSaving) return undefined
    void lookForOtherVersion(id)
    const hear = (ids: WrittenIds) => {
      if (ids === 'all' || ids.has(id)) void lookForOtherVersion(id)
    }
    return listenToWrites('estimates', hear, 'otherWindow')
  }, [id, isSaving])
  return useOpenJob((job) => job.peerChangedCurrentRecord)
}

async function lookForOtherVersion(id: string) {
  const stored = await estimateRepo.get(id)
  const { session, currentEstimateId, openRecord } = useOpenJob.getState()
  if (currentEstimateId !== id || !hasOtherEntries(stored, openRecord)) return
  changeOpenJob(session, { peerChangedCurrentRecord: true })
}
