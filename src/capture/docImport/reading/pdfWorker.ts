/*
 * Answers each message that carries a file name with the outcome of readPdfBytes, wrapped under
 * result so that the asking side can tell it from other messages.
 */
import type { PdfReadResult } from '../documentTypes'
import { readPdfBytes } from './readPdfBytes'

export type ReadRequest = { fileName: string; data: Uint8Array }

/** Named, because the reader sends messages of its own. */
export type ReadAnswer = { result: PdfReadResult }

self.addEventListener(
  'message',
  ({ data }: MessageEvent<ReadRequest | { fileName?: undefined }>) => {
    if (data.fileName === undefined) return
    void readPdfBytes(data.fileName, data.data).then((result) =>
      self.postMessage({ result } satisfies ReadAnswer),
    )
  },
)
