import { showConfirm } from '../../dialogs/confirm'
import { changeRow, changeRows, PHOTOS } from '../../jobs/attachments/attachments'
import { useOpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { removeAttached } from '../shared/removeAttached'

const currentSession = () => useOpenJob.getState().session

export const updatePhotoCaption = (id: string, caption: string) =>
  changeRow(PHOTOS, currentSession(), id, (photo) => ({ ...photo, caption }))

export const removePhoto = (id: string) => removeAttached(PHOTOS, id)

/** It may be whole on the device that took it, and goes there too. */
export async function removeUnseenPhoto(id: string) {
  const { photoRemove: title, photoUnseen: message } = currentTexts()
  const question = { title, message, confirmLabel: title, variant: 'danger' } as const
  if (await showConfirm(question)) removePhoto(id)
}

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
