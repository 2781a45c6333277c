import { findFreeName } from '../../host/jobFolders/freeFileName'
import type { DocumentRecord } from '../../records/types/document'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { type LaidRow, readLaidFor, removeLaidFor } from '../../storage/repository/restoring'
import { pickFields } from '../../utils/pickFields'
import { generateUUID } from '../../utils/uuid'
import { mergePhotosByContentHash } from '../../vault/jobFolders/mergePhotosByContentHash'
import { markRepaired } from './markRepaired'

/** Rows whose files are gone have their bytes again; the others are new. */
function giveBack<Row extends { id: string }>(
  own: readonly Row[],
  laid: readonly LaidRow<Row>[],
  bytes: readonly (keyof Row)[],
) {
  const found = new Map(laid.map((row) => [row.lostId, row]))
  const mended = own.map((row) => ({ ...row, ...pickFields(found.get(row.id) ?? row, bytes) }))
  const ids = new Set(own.map(({ id }) => id))
  const news = laid.flatMap(({ lostId, ...row }) =>
    lostId && ids.has(lostId) ? [] : [row as unknown as Row],
  )
  return { mended, news, count: laid.length - news.length }
}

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
  let added = 0
  if (await estimateRepo.get(jobId)) {
    const photos = giveBack(own.photos, laid.photos, ['compressedDataUrl', 'contentHash'])
    const documents = giveBack(own.documents, laid.documents, ['blob'])
    const allPhotos = mergePhotosByContentHash(photos.mended, photos.news, jobId)
    const allDocuments = mergeDocuments(documents.mended, documents.news)
    added = photos.count + allPhotos.length - own.photos.length
    if (added > 0) {
      await estimateRepo.changePhotosOfEstimate(jobId, own.photos, allPhotos)
      await markRepaired(jobId)
    }
    if (documents.count + allDocuments.length > own.documents.length) {
      await estimateRepo.changeDocumentsOfEstimate(jobId, own.documents, allDocuments)
    }
  }
  await removeLaidFor(jobId)
  return { added, hadPhotos: own.photos.length > 0 }
}
