export type DocumentCategory = 'insurance' | 'customer' | 'internal' | 'other'

/** A document attached to a job. */
export type DocumentRecord = {
  id: string
  /** The empty text while the job has no id yet. */
  estimateId?: string
  /** Unique among the job's documents. */
  filename?: string
  originalFilename?: string
  category?: DocumentCategory
  mimeType?: string
  sizeBytes?: number
  addedAt?: string
  sortOrder?: number
  /** The bytes, kept until the file in the work folder is confirmed. */
  blob?: Blob
  relativePath?: string
}
