import {
  estimatePhotoBytes,
  PHOTO_EMBED_BUDGET_BYTES,
  splitPhotosForEmbed,
} from '../../engine/photoBudget'
import { sum } from '../../engine/sum'
import type { Maybe } from '../../engine/types'
import { recompressInlinePhotoForRender } from '../../host/photos/photoHydration'
import type { PhotoRecord } from '../../records/types/photo'

/**
 * Shrinks the photos of a document that are above their share when all together are too large to be
 * mailed. One that can't be compressed stays as it is.
 */
export async function fitPhotosToEmbedBudget(photos: Maybe<PhotoRecord[]>): Promise<PhotoRecord[]> {
  const { embed, overflow } = splitPhotosForEmbed(photos)
  if (sum(embed.map(estimatePhotoBytes)) <= PHOTO_EMBED_BUDGET_BYTES) return photos ?? []
  const share = Math.floor(PHOTO_EMBED_BUDGET_BYTES / embed.length)
  const fits = (photo: PhotoRecord) => estimatePhotoBytes(photo) <= share
  const fitted: PhotoRecord[] = []
  // One after another: a phone has memory for one decoded photo.
  for (const photo of embed) {
    const smaller = fits(photo) ? photo : await recompressInlinePhotoForRender(photo, 'small')
    fitted.push(fits(smaller) ? smaller : await recompressInlinePhotoForRender(photo, 'preview'))
  }
  return [...fitted, ...overflow]
}
