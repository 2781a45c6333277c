import { clampNumber } from '../../engine/values'
import { dentProtocolKind } from './dentProtocol/dentProtocolKind'
import type { DocKindContext, DocumentImportKind, PdfTextDocument } from './documentTypes'

import { silverdatKind } from './silverdat/silverdatKind'

/** The earlier one wins where two fit a document alike. */
export const DOC_IMPORT_KINDS: readonly DocumentImportKind[] = [dentProtocolKind, silverdatKind]

/** Below it a document counts as none that is known. */
export const DOC_IMPORT_ACCEPT_SCORE = 0.6

/** A kind that fails doesn't fit; the others still may. */
function attempt<T>(work: () => T, otherwise: T): T {
  try {
    return work()
  } catch (failure) {
    console.warn('[docimport] a kind of document failed:', failure)
    return otherwise
  }
}

/** The kinds that fit a document at all, best first. */
export function detectKinds(
  doc: PdfTextDocument,
  context: DocKindContext,
  kinds: readonly DocumentImportKind[] = DOC_IMPORT_KINDS,
): { kind: DocumentImportKind; score: number }[] {
  return kinds
    .filter((kind) => attempt(() => kind.isAvailable(context), false))
    .map((kind) => ({
      kind,
      score: clampNumber(
        attempt(() => kind.score(doc), 0),
        0,
        1,
        0,
      ),
    }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
}
