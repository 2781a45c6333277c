/** One photo of a job: its bytes stand here until its file in the work folder is confirmed. */
export type PhotoRecord = {
  id: string
  /** The empty text while the job has no id yet. */
  estimateId?: string
  sortOrder?: number
  caption?: string
  originalFilename?: string
  addedAt?: string
  /** First 16 hex digits of the SHA-256 of the JPEG. */
  contentHash?: string
  compressedDataUrl?: string
  relativePath?: string
  sizeBytes?: number
  /** Display turn of older photos; newer ones are turned in their bytes. */
  rotation?: number
  /** When its bytes were last turned. */
  turnedAt?: string
  /** Came with the report of a subcontractor, whose next one replaces it. */
  isReported?: boolean
}

/** A photo's bytes kept for display, by work-folder path. */
export type PhotoCacheEntry = {
  relativePath: string
  contentHash: string
  bytes: Blob
  byteSize: number
  lastAccessedMs: number
  createdMs: number
}
