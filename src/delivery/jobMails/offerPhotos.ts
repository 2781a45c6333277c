/*
 * Offers the photos of a job as zip files for its mail: one with those the report had no room for,
 * one with all of them. Both go through the same inner helper, which names, labels and sizes the
 * zip at once but leaves the packing to getFile.
 */
import { buildPhotosZip } from '../../documents/jobPdf/buildPhotosZip'
import type { JobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { getJobFileStem } from '../../documents/jobPdf/jobFileNames'
import { sum } from '../../engine/sum'
import { sizeOfDataUrl } from '../../host/photos/imageBytes'
import type { PhotoRecord } from '../../records/types/photo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { MailAttachment } from '../mailAttachment'

/**
 * Returns a function, so nothing is packed until the file is asked for. An empty result from the
 * packing becomes an error and not an empty attachment.
 */
const zipPhotos = (photos: readonly PhotoRecord[], filename: string) => async () => {
  const zip = await buildPhotosZip(photos)
  if (!zip) throw new Error(currentTexts().attachmentMissing)
  return new File([zip], filename, { type: zip.type })
}

/** Those that had no room in the report go along. All of them can go in their place. */
export function offerPhotos({
  job,
  overflowPhotos,
  allPhotos,
}: Pick<JobPage, 'job' | 'overflowPhotos' | 'allPhotos'>): MailAttachment[] {
  const { emailPhotoZipLabel, emailAllPhotosZipLabel } = currentTexts()
  const offer = (id: string, photos: readonly PhotoRecord[], text: string, isTicked: boolean) => {
    // The id doubles as the end of the name: photos-extra-zip becomes "<stem> - photos-extra.zip".
    const filename = `${getJobFileStem(job)} - ${id.replace('-zip', '.zip')}`
    const label = fillPlaceholders(text, { n: photos.length })
    const getFile = zipPhotos(photos, filename)
    // Packing makes photos no smaller.
    const sizeBytes = sum(photos.map(({ compressedDataUrl }) => sizeOfDataUrl(compressedDataUrl)))
    const look = { id, filename, label, historyLabel: label, sizeBytes, group: 'photo-zip' }
    // Without photos the offer is an empty list, so a report that held every photo brings no extra
    // zip.
    return photos.length > 0 ? [{ ...look, getFile, ownerId: job.id, isTicked }] : []
  }
  return [
    ...offer('photos-extra-zip', overflowPhotos, emailPhotoZipLabel, true),
    ...offer('photos-all-zip', allPhotos, emailAllPhotosZipLabel, false),
  ]
}
