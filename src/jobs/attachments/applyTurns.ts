import { rotateImageDataUrlQuarters } from '../../host/photos/imageTools'
import { hydratePhotoBytes } from '../../host/photos/photoHydration'
import type { PhotoRecord } from '../../records/types/photo'
import { findJob } from '../../state/openJob'
import { changeRow, PHOTOS } from './attachments'

async function applyTurn(session: number, photo: PhotoRecord) {
  const { id, rotation = 0 } = photo
  const { compressedDataUrl } = await hydratePhotoBytes(photo)
  if (!compressedDataUrl) return
  const turned = await rotateImageDataUrlQuarters(compressedDataUrl, rotation / 90)
  changeRow(PHOTOS, session, id, (now) => ({
    ...now,
    compressedDataUrl: turned.dataUrl,
    contentHash: turned.contentHash,
    sizeBytes: turned.sizeBytes,
    turnedAt: new Date().toISOString(),
    // It may have been turned on meanwhile.
    rotation: ((now.rotation ?? 0) - rotation + 360) % 360,
  }))
}

/**
 * Turned photos become pictures that every program shows upright. Once before they are stored, since
 * each encoding costs sharpness. Where that fails, our own pages go on turning them.
 */
export async function applyTurns(session: number) {
  const { attachedPhotos = [], untouchedPhotos = [] } = findJob(session) ?? {}
  for (const photo of attachedPhotos) {
    if (!photo.rotation || untouchedPhotos.includes(photo)) continue
    await applyTurn(session, photo).catch((failure) =>
      console.warn('[attachments] a photo was not turned', failure),
    )
  }
}
