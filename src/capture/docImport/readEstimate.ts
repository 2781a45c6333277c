import { sum } from '../../engine/sum'
import { useOpenJob } from '../../state/openJob'
import { errorText } from '../../utils/errorText'
import { describeJob } from './describeJob'
import { DOC_IMPORT_ACCEPT_SCORE, detectKinds } from './documentKinds'
import type {
  DocumentImportAnalysis,
  DocumentImportKind,
  PdfReadFailure,
  PdfTextDocument,
} from './documentTypes'
import { buildImportPlan } from './plan/buildImportPlan'
import { logDocImport } from './plan/logDocImport'
import { readPdfText } from './reading/readPdfText'

export type ReadEstimate =
  | { name: 'failed'; reason: PdfReadFailure }
  /** Without a kind, the program that printed the document is not known. */
  | { name: 'read'; doc: PdfTextDocument; kind: DocumentImportKind | undefined }

/** More than any car has parts. Drawing them would hold up the window. */
const MOST_ROWS = 1000

/** A job remembers no more of them, and the next import couldn't replace the others. */
const MOST_OF_A_KIND = 500

function isTooLong({ patch, checks, notes, readOnlyMoney }: DocumentImportAnalysis) {
  const { panels, demontageItems, nebenkosten, lackierung, teile } = patch
  const lists = [panels, demontageItems, nebenkosten, lackierung, teile?.lines]
  const lengths = [...lists, checks, notes, readOnlyMoney].map((list) => list?.length ?? 0)
  return sum(lengths) > MOST_ROWS || Math.max(...lengths) > MOST_OF_A_KIND
}

/** Reads a file and finds out which program has printed it. Nothing when it was given up. */
export async function readEstimate(
  file: File,
  signal: AbortSignal,
): Promise<ReadEstimate | undefined> {
  const result = await readPdfText(file, signal)
  if (signal.aborted) return undefined
  const job = describeJob(useOpenJob.getState())
  const { region } = job.kinds
  const log = { success: false, kindId: null, checks: [], region }

  const fail = (reason: PdfReadFailure, detail?: string): ReadEstimate => {
    if (detail) console.warn('[docimport] read failed:', reason, detail)
    logDocImport({ ...log, pages: 0, reason })
    return { name: 'failed', reason }
  }
  if (!result.ok) return fail(result.reason, result.detail)

  const { doc } = result
  const [best] = detectKinds(doc, job.kinds)
  if (!best || best.score < DOC_IMPORT_ACCEPT_SCORE) {
    logDocImport({ ...log, pages: doc.pageCount, reason: 'kind-unknown' })
    return { name: 'read', doc, kind: undefined }
  }
  try {
    const analysis = best.kind.analyze(doc, job.analysis)
    if (isTooLong(analysis)) return fail('too-large', 'too many rows')
    // Whatever goes wrong does so here, and not while the review is drawn.
    buildImportPlan(analysis, job.plan)
    return { name: 'read', doc, kind: best.kind }
  } catch (failure) {
    return fail('unreadable', errorText(failure))
  }
}
