import { showAlert } from '../../app/dialogs/notice'
import { useOpenJob } from '../../app/state/openJob'
import { currentTexts } from '../../data/state/currentTexts'
import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { changeRow, changeRows, PHOTOS } from '../../jobs/attachments/attachments'
import { takeOverFiles } from '../../jobs/attachments/takeOverFiles'
import { generateUUID } from '../../utils/uuid'
import { removeAttached } from '../shared/removeAttached'

const currentSession = () => useOpenJob.getState().session

function tellLimit(free: number) {
  const texts = currentTexts()
  if (free <= 0) showAlert(texts.photoMaxReached)
  else showAlert(free === 1 ? texts.photoOneLeft : texts.photosLeft.replace('{n}', `${free}`))
}

/** They stand in the job at once and are shrunk while the user goes on. */
export async function ingestPhotoFiles(files: readonly File[]) {
  const { session, attachedPhotos } = useOpenJob.getState()
  if (!attachedPhotos) return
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
}

export const updatePhotoCaption = (id: string, caption: string) =>
  changeRow(PHOTOS, currentSession(), id, (photo) => ({ ...photo, caption }))

export const removePhoto = (id: string) => removeAttached(PHOTOS, id)

/** Shown at once; the save turns the picture itself. */
export const rotatePhoto = (id: string) =>
  changeRow(PHOTOS, currentSession(), id, (photo) => ({
    ...photo,
    rotation: ((photo.rotation ?? 0) + 90) % 360,
  }))

/** Moves a photo to the place of another one. */
export const movePhoto = (id: string, targetId: string) =>
  changeRows(PHOTOS, currentSession(), (photos) => {
    const from = photos.findIndex((photo) => photo.id === id)
    const to = photos.findIndex((photo) => photo.id === targetId)
    const photo = photos[from]
    return photo && to >= 0 ? photos.toSpliced(from, 1).toSpliced(to, 0, photo) : photos
  })
