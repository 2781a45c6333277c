import { applyRelativePathUpdates } from '../../host/jobFolders/attachmentFiles'
import type { PhotoRecord } from '../../records/types/photo'
import { changeOpenJob, type OpenJob, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { logHistory } from '../writeChange'
import type { HealedPhotos } from './healRecordPhotoPaths'

/** What was untouched stays so: nobody has entered a path. */
function takeOver(job: OpenJob, healed: readonly PhotoRecord[]) {
  const { session, attachedPhotos, untouchedPhotos = [] } = job
  if (!attachedPhotos) return
  const untouched = applyRelativePathUpdates(untouchedPhotos, healed)
  const photos = attachedPhotos.map((photo) => untouched[untouchedPhotos.indexOf(photo)] ?? photo)
  changeOpenJob(session, {
    attachedPhotos: applyRelativePathUpdates(photos, healed),
    untouchedPhotos: untouched,
  })
}

export const writeRelinked = (changed: number) =>
  currentTexts().photoPathHealToast.replace('{n}', `${changed}`)

type Job = { id: string; reportNumber?: string }

/** Photos that were linked again show at once, and the history tells of them. */
export function followHeal(
  { id, reportNumber }: Job,
  { photos, changed, missing, total }: HealedPhotos,
  trigger: 'open' | 'manual',
) {
  if (changed === 0) return
  for (const job of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    if (job.currentEstimateId === id) takeOver(job, photos)
  }
  logHistory({ entityType: 'estimate' }, id, (t) => ({
    eventName: 'document.photos_relinked',
    eventCategory: 'document',
    severity: 'info',
    summary: `${reportNumber || t.auditDocument} — ${writeRelinked(changed)}`,
    metadata: {
      ...{ reportNumber, relinked: changed, total, trigger },
      ...(trigger === 'manual' && { missing }),
    },
  }))
  if (trigger === 'open') showToast({ text: writeRelinked(changed), tone: 'success' })
}
