/*
 * Adds the photos and the attached documents of a job to the package, reading and writing one
 * after the other. What went in is left in the counts and readme lines of the shared JobPackage.
 * Documents that could not be read are counted as well and leave a warning.
 */
import { sanitizeDocumentFileName } from '../../host/jobFolders/attachmentFiles'
import { numberEqualNames } from '../../host/jobFolders/freeFileName'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import { hydratePhotoBytes } from '../../host/photos/photoHydration'
import { readStoredDocument } from '../../jobs/attachments/readStoredDocument'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { JobPackage, PackageContent } from './jobPackage'
import { namePhoto } from './packageNames'

/** One at a time: a phone has no memory for all. */
export async function addPhotos(files: JobPackage, { photos }: PackageContent) {
  let count = 0
  for (const photo of photos) {
    const { compressedDataUrl = '' } = await hydratePhotoBytes(photo)
    const content = dataUrlToBlobLocal(compressedDataUrl)
    if (!content) continue
    await files.add(`fotos/${namePhoto(photo, count)}`, content)
    // Counts only photos that went in, so the numbers in the names have no gaps: if the second of
    // three has no picture, the third becomes 002.
    count++
  }
  files.counts.photoCount = count
  if (count > 0) files.lines.push(`✓ fotos/  (${count} ${currentTexts().jobPackageReadmePhotos})`)
}

export async function addAttachedDocuments(files: JobPackage, { job, documents }: PackageContent) {
  if (documents.length === 0) return
  const t = currentTexts()
  await files.addFolder('dokumente/')
  // Named all together before any is read. So names[index] fits its document even when an earlier
  // one is skipped.
  const names = numberEqualNames(
    documents.map(({ filename }) => sanitizeDocumentFileName(filename)),
  )
  let count = 0
  for (const [index, document] of documents.entries()) {
    // A failed read counts like a missing document and does not stop the others.
    const content = await readStoredDocument(job, document).catch(() => undefined)
    if (!content) continue
    await files.add(`dokumente/${names[index]}`, content)
    count++
  }
  const missing = documents.length - count
  files.counts.attachmentsIncluded = count
  files.counts.attachmentsMissing = missing
  if (count > 0) files.lines.push(`✓ dokumente/  (${count} ${t.jobPackageReadmeAttachments})`)
  if (missing > 0) {
    const text = fillPlaceholders(t.jobPackageReadmeAttachmentsMissing, { n: missing })
    files.lines.push(`⚠ ${text}`)
    // The line is for the readme. The note also makes the export end with a warning.
    files.notes.push(`${missing} attachments missing — job folder not accessible`)
  }
}
