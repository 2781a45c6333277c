/*
 * Packs the photos that can be read into one zip, numbered by their place in the job. The zip
 * library is loaded only once there is something to pack.
 */
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import type { PhotoRecord } from '../../records/types/photo'

const MAX_STEM_LENGTH = 60

/**
 * «Tür links» becomes T_r_links. Underscores at the ends go before the cut to length, and an empty
 * rest becomes foto.
 */
const cleanStem = (name: string) =>
  name
    .replace(/[^\w.-]+/g, '_')
    .replace(/^_+|_+$/g, '')
    .slice(0, MAX_STEM_LENGTH) || 'foto'

/** The number keeps the order of the job, and apart what bears the same name. */
function nameInZip({ originalFilename }: PhotoRecord, index: number) {
  const number = String(index + 1)
  const name = originalFilename || `foto_${number}`
  const dot = name.lastIndexOf('.')
  const stem = dot < 0 ? name : name.slice(0, dot)
  // Two to five letters or digits count as an extension, in lower case: HEIC gives heic. Anything
  // else gives jpg, though the stem still ends at the last dot.
  const extension = /\.([a-z\d]{2,5})$/i.exec(name)?.[1]?.toLowerCase() ?? 'jpg'
  return `${number.padStart(3, '0')}_${cleanStem(stem)}.${extension}`
}

/** Gives nothing when no photo can be read. */
export async function buildPhotosZip(photos: readonly PhotoRecord[]): Promise<Blob | undefined> {
  // The index is that of the full list, so an unreadable photo leaves a gap in the numbers.
  const files = photos.flatMap((photo, index) => {
    const content = dataUrlToBlobLocal(photo.compressedDataUrl ?? '')
    return content ? [{ name: nameInZip(photo, index), content }] : []
  })
  if (files.length === 0) return undefined
  const { BlobReader, BlobWriter, ZipWriter } = await import('@zip.js/zip.js')
  // Photos are compressed already.
  const options = { level: 0, useWebWorkers: false }
  const zip = new ZipWriter(new BlobWriter('application/zip'), options)
  for (const { name, content } of files) await zip.add(name, new BlobReader(content))
  return zip.close()
}
