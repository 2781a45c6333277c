import { errorText } from '../../../utils/errorText'
import type { PdfReadFailure, PdfReadResult, PdfTextLine } from '../documentTypes'
import { groupLines, type PlacedText } from './groupLines'

// The part that reads the file has to be there before the part that asks it.
import 'pdfjs-dist/legacy/build/pdf.worker.mjs'
import { getDocument, type PDFDocumentProxy, VerbosityLevel } from 'pdfjs-dist/legacy/build/pdf.mjs'

const MOST_PAGES = 40
const MOST_TEXTS = 100_000
const MOST_CHARACTERS = 1_000_000
/** Twice as many as fit on that many pages. */
const MOST_LINES = 6000

class ReadFailure extends Error {
  readonly reason: PdfReadFailure

  constructor(reason: PdfReadFailure, detail: string) {
    super(detail)
    this.reason = reason
  }
}

/** Text by text, since one page can be made to hold more than fits into the memory. */
async function readLines(pdf: PDFDocumentProxy): Promise<PdfTextLine[]> {
  let texts = 0
  let characters = 0
  async function readPage(number: number) {
    const page = await pdf.getPage(number)
    const placed: PlacedText[] = []
    const reader = page.streamTextContent().getReader()
    try {
      for (;;) {
        const { value, done } = await reader.read()
        if (done) return groupLines(placed, number)
        for (const item of value.items) {
          // Gaps and line ends come as texts without a letter.
          if (!('str' in item) || !item.str.trim()) continue
          texts += 1
          characters += item.str.length
          const [, , , , x, y] = item.transform
          placed.push({ x, y, w: item.width || 0, s: item.str })
        }
        if (texts > MOST_TEXTS) throw new ReadFailure('too-large', `more than ${MOST_TEXTS} texts`)
        if (characters > MOST_CHARACTERS)
          throw new ReadFailure('too-large', `more than ${MOST_CHARACTERS} characters`)
      }
    } catch (failure) {
      reader.cancel(failure).catch(() => {})
      throw failure
    } finally {
      page.cleanup()
    }
  }

  const lines: PdfTextLine[] = []
  for (let number = 1; number <= pdf.numPages; number++) {
    for (const line of await readPage(number)) lines.push(line)
    if (lines.length > MOST_LINES)
      throw new ReadFailure('too-large', `more than ${MOST_LINES} lines`)
  }
  return lines
}

function describeFailure(failure: unknown): PdfReadResult {
  if (failure instanceof ReadFailure)
    return { ok: false, reason: failure.reason, detail: failure.message }
  const isLocked = failure instanceof Error && failure.name === 'PasswordException'
  return isLocked
    ? { ok: false, reason: 'encrypted' }
    : { ok: false, reason: 'unreadable', detail: errorText(failure) }
}

/** Reads on the thread that calls it, which a hostile file can hold up for a long time. */
export async function readPdfBytes(fileName: string, data: Uint8Array): Promise<PdfReadResult> {
  const task = getDocument({
    data,
    isEvalSupported: false,
    useSystemFonts: false,
    disableFontFace: true,
    verbosity: VerbosityLevel.ERRORS,
  })
  try {
    const pdf = await task.promise
    const pageCount = pdf.numPages
    if (pageCount > MOST_PAGES) throw new ReadFailure('too-large', `${pageCount} pages`)
    const lines = await readLines(pdf)
    if (lines.length === 0) return { ok: false, reason: 'no-text-layer' }
    return { ok: true, doc: { modality: 'pdf-text', fileName, pageCount, lines } }
  } catch (failure) {
    return describeFailure(failure)
  } finally {
    await task.destroy().catch(() => {})
  }
}
