import { canonicalJson } from '../../utils/json'
import { db } from '../database'
import type { DocumentRecord } from '../records/document'
import type { EstimateRecord } from '../records/estimate'
import type { PhotoRecord } from '../records/photo'
import { noteWaitingFile } from './waitingFiles'

/** What is surely in the folder of a job. The record file follows: other devices go by it. */
export const keepWrittenFiles = (
  jobId: string,
  writtenFiles: NonNullable<EstimateRecord['writtenFiles']>,
) =>
  db.transaction('rw', db.estimates, async () => {
    const stored = await db.estimates.get(jobId)
    if (!stored || canonicalJson(stored.writtenFiles) === canonicalJson(writtenFiles)) return
    await db.estimates.update(jobId, { writtenFiles })
    await noteWaitingFile('estimates', jobId)
  })

/**
 * The photo's file is surely there, so its bytes make room. Not those of a photo that was turned
 * meanwhile.
 */
export const keepPhotoPath = ({ id, compressedDataUrl }: PhotoRecord, relativePath: string) =>
  db.transaction('rw', db.photos, async () => {
    const stored = await db.photos.get(id)
    if (!stored || stored.compressedDataUrl !== compressedDataUrl) return
    const { compressedDataUrl: _, ...row } = stored
    await db.photos.put({ ...row, relativePath })
  })

/** The same for a document, unless it got another name meanwhile. */
export const dropDocumentBytes = ({ id, filename, blob }: DocumentRecord) =>
  db.transaction('rw', db.documents, async () => {
    const stored = await db.documents.get(id)
    if (!stored || stored.filename !== filename || stored.blob?.size !== blob?.size) return
    const { blob: _, ...row } = stored
    await db.documents.put(row)
  })
