import { useEffect } from 'react'
import { changeOpenJob, hasUnsavedEntries, useOpenJob } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'
import { followPaths } from './attachments/followPaths'
import { getEditorFields } from './openRecord'
import { useIsSaving } from './savingState'

/**
 * Shows the open job as it is stored by now, as long as nothing was entered: otherwise the next save
 * brings both together, and asks about what clashes.
 */
export async function showNewestJob() {
  const { currentEstimateId: id } = useOpenJob.getState()
  if (!id) return
  const [stored, { photos, documents }] = await Promise.all([
    estimateRepo.get(id),
    estimateRepo.readAttachments(id),
  ])
  const job = useOpenJob.getState()
  if (!stored || job.currentEstimateId !== id) return
  // A save that gave the job another customer, here or elsewhere, moves its folder a moment later.
  const isSameSave = stored.version === job.openRecord?.version
  if (isSameSave || hasUnsavedEntries(job)) return followPaths(job, photos)
  const fields = getEditorFields(stored)
  changeOpenJob(job.session, {
    ...fields,
    untouchedEstimate: fields.currentEstimate,
    attachedPhotos: photos,
    untouchedPhotos: photos,
    attachedDocuments: documents,
    untouchedDocuments: documents,
  })
}

const follow = () =>
  void showNewestJob().catch((failure) => console.warn('[job] not read again', failure))

/** Others may change the job that lies open, in another window or on another device. */
export function useNewestJob() {
  // Until the own save has ended, the editor doesn't hold what is stored.
  const isSaving = useIsSaving()
  const session = useOpenJob((job) => job.session)
  // Entries may have waited for days until somebody goes on with them.
  useEffect(() => {
    if (session > 0 && hasUnsavedEntries(useOpenJob.getState())) follow()
  }, [session])
  useEffect(() => {
    if (isSaving) return undefined
    follow()
    return listenToWrites('estimates', (ids) => {
      const { currentEstimateId: id } = useOpenJob.getState()
      if (id && (ids === 'all' || ids.has(id))) follow()
    })
  }, [isSaving])
}
