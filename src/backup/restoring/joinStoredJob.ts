import type { DocumentRecord } from '../../data/records/document'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { readLaidFor, removeLaidFor } from '../../data/repository/restoring'
import { findFreeName } from '../../host/jobFolders/freeFileName'
import { generateUUID } from '../../utils/uuid'
import { mergePhotosByContentHash } from '../../vault/jobFiles/mergePhotosByContentHash'
import { markRepaired } from './markRepaired'

function mergeDocuments(own: readonly DocumentRecord[], laid: readonly DocumentRecord[]) {
  const merged = [...own]
  for (const document of laid) {
    const { filename = '', blob } = document
    const isThere = own.some((row) => row.filename === filename && row.sizeBytes === blob?.size)
    if (isThere) continue
    const taken = merged.map((row) => row.filename ?? '')
    merged.push({ ...document, id: generateUUID(), filename: findFreeName(filename, taken) })
  }
  return merged
}

/**
 * Gives a job that was here before what a backup has of it beside. They are new photos, with an id of
 * their own: whoever has deleted one by mistake looks for it here. Going on after a crash brings none
 * twice.
 */
export async function joinStoredJob(jobId: string) {
  const laid = await readLaidFor(jobId)
  const own = await estimateRepo.readAttachments(jobId)
  const isThere = (await estimateRepo.get(jobId)) !== undefined
  const photos = mergePhotosByContentHash(own.photos, laid.photos, jobId)
  const documents = mergeDocuments(own.documents, laid.documents)
  const added = isThere ? photos.length - own.photos.length : 0
  if (added > 0) {
    await estimateRepo.changePhotosOfEstimate(jobId, own.photos, photos)
    await markRepaired(jobId)
  }
  if (isThere && documents.length > own.documents.length) {
    await estimateRepo.changeDocumentsOfEstimate(jobId, own.documents, documents)
  }
  await removeLaidFor(jobId)
  return { added, hadPhotos: own.photos.length > 0 }
}
