/*
 * Turns a File into the lines of a PDF, or into a reason why not, without holding up the calling
 * thread. Size and signature come first, so a worker starts only for files that begin like a PDF.
 * After that the first of four events settles the result: an answer, a worker error, the time
 * limit or an abort.
 */
import { errorText } from '../../../utils/errorText'
import type { PdfReadResult } from '../documentTypes'
import type { ReadAnswer, ReadRequest } from './pdfWorker'

const MOST_BYTES = 40 * 1024 * 1024

const SIGNATURE = '%PDF-'

/** A file made to keep the reader busy for ever ends here. */
const TIME_LIMIT_MS = 60_000

const startReader = () => new Worker(new URL('./pdfWorker.ts', import.meta.url), { type: 'module' })

/** In a thread of its own: some files take seconds and hundreds of megabytes. */
function readInWorker(request: ReadRequest, signal: AbortSignal | undefined) {
  return new Promise<PdfReadResult>((resolve) => {
    const reader = startReader()
    // Every way out passes here, so the timer, the listener and the worker never outlive the
    // request. A second call changes nothing, since a promise settles once.
    const end = (result: PdfReadResult) => {
      clearTimeout(timer)
      signal?.removeEventListener('abort', giveUp)
      reader.terminate()
      resolve(result)
    }
    const fail = (detail: string) => end({ ok: false, reason: 'unreadable', detail })
    const giveUp = () => fail('given up')
    const timer = setTimeout(
      () => end({ ok: false, reason: 'too-large', detail: `${TIME_LIMIT_MS} ms` }),
      TIME_LIMIT_MS,
    )
    signal?.addEventListener('abort', giveUp)
    reader.addEventListener('message', ({ data }: MessageEvent<Partial<ReadAnswer>>) => {
      if (data.result) end(data.result)
    })
    reader.addEventListener('error', ({ message }) => fail(`loading the reader failed: ${message}`))
    // The buffer is moved and not copied, so data is empty on this side afterwards.
    reader.postMessage(request, [request.data.buffer])
  })
}

/** The printed text of a PDF, read on this device. Never throws. */
export async function readPdfText(file: File, signal?: AbortSignal): Promise<PdfReadResult> {
  if (file.size > MOST_BYTES)
    return { ok: false, reason: 'too-large', detail: `${file.size} bytes` }
  try {
    const data = new Uint8Array(await file.arrayBuffer())
    if (new TextDecoder('latin1').decode(data.subarray(0, SIGNATURE.length)) !== SIGNATURE)
      return { ok: false, reason: 'not-a-pdf' }
    // A signal that was aborted during the reading of the file fires no event for a listener added
    // later.
    if (signal?.aborted) return { ok: false, reason: 'unreadable', detail: 'given up' }
    return await readInWorker({ fileName: file.name, data }, signal)
  } catch (failure) {
    return { ok: false, reason: 'unreadable', detail: errorText(failure) }
  }
}
