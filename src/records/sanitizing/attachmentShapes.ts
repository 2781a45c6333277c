/*
 * Fits photo and document rows to their field types and then drops those without an id or a job.
 * The fitting comes first, so the check for both ids sees the values as they will be kept.
 */
import type { DocumentRecord } from '../types/document'
import type { PhotoRecord } from '../types/photo'
import { each, flag, number, record, text } from './shape'

const photo = record<PhotoRecord>({
  ...each(
    text,
    'id estimateId caption originalFilename addedAt contentHash compressedDataUrl relativePath',
    'turnedAt',
  ),
  ...each(number, 'sortOrder sizeBytes rotation'),
  isReported: flag,
})

const document = record<DocumentRecord>({
  ...each(text, 'id estimateId filename originalFilename category mimeType addedAt relativePath'),
  ...each(number, 'sizeBytes sortOrder'),
  // Content that is no real Blob, such as the plain object that JSON makes of one, is left out
  // while the row itself stays.
  blob: (value) => (value instanceof Blob ? value : undefined),
})

/** Photos and documents come from backups. Nothing for a row that belongs to no job. */
const ofJob = <Row extends { id?: string; estimateId?: string }>(row: Row | undefined) =>
  row?.id && row.estimateId ? (row as Row & { id: string; estimateId: string }) : undefined

export const fitPhotoRow = (value: unknown) => ofJob(photo(value) as PhotoRecord | undefined)
export const fitDocumentRow = (value: unknown) =>
  ofJob(document(value) as DocumentRecord | undefined)
