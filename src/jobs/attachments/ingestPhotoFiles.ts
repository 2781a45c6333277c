import { showAlert } from '../../dialogs/notice'
import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { findJob, useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { generateUUID } from '../../utils/uuid'
import { changeRows, PHOTOS } from './attachments'
import { takeOverFiles } from './takeOverFiles'

function tellLimit(free: number) {
  const texts = currentTexts()
  if (free <= 0) showAlert(texts.photoMaxReached)
  else showAlert(free === 1 ? texts.photoOneLeft : texts.photosLeft.replace('{n}', `${free}`))
}

/**
 * They stand in the job at once and are shrunk while the user goes on. The job of `session` gets
 * them also while it waits in the header.
 */
export async function ingestPhotoFiles(
  files: readonly File[],
  session = useOpenJob.getState().session,
) {
  const attachedPhotos = findJob(session)?.attachedPhotos
  if (!attachedPhotos) return []
  const free = MAX_PHOTOS_PER_JOB - attachedPhotos.length
  if (files.length > free) tellLimit(free)
  const addedAt = new Date().toISOString()
  const photos = files.slice(0, Math.max(0, free)).map((file) => ({
    id: generateUUID(),
    caption: '',
    originalFilename: file.name,
    addedAt,
    file,
  }))
  changeRows(PHOTOS, session, (now) => [...now, ...photos])
  await takeOverFiles(PHOTOS, session)
  return photos.map(({ id }) => id)
}
