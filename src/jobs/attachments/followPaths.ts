import { applyRelativePathUpdates } from '../../host/jobFolders/attachmentFiles'
import type { PhotoRecord } from '../../records/types/photo'
import { changeOpenJob, type OpenJob } from '../../state/openJob'

/** Photos show from where they lie by now. What was untouched stays so: nobody has entered a path. */
export function followPaths(job: OpenJob, stored: readonly PhotoRecord[]) {
  const { session, attachedPhotos, untouchedPhotos = [] } = job
  if (!attachedPhotos) return
  const untouched = applyRelativePathUpdates(untouchedPhotos, stored)
  const photos = attachedPhotos.map((photo) => untouched[untouchedPhotos.indexOf(photo)] ?? photo)
  changeOpenJob(session, {
    attachedPhotos: applyRelativePathUpdates(photos, stored),
    untouchedPhotos: untouched,
  })
}
