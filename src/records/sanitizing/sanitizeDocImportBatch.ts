/*
 * Checks the trace that a document import leaves in a job and returns a shortened copy of it, or
 * undefined as soon as one field is unusable.
 */
import { isFiniteNumber, isRecord } from '../../engine/values'
import type { DocImportBatch } from '../types/estimate'
import { isTextList } from './fieldCleaning'

/**
 * Cuts to 500 entries of 200 characters each. Too much text is shortened, while text of the wrong
 * kind rejects the batch.
 */
const cutList = (texts: string[]) => texts.slice(0, 500).map((text) => text.slice(0, 200))

/** Kept whole or not at all: an import taken back with half its trace would leave rows behind. */
export function sanitizeDocImportBatch(value: unknown): DocImportBatch | undefined {
  if (!isRecord(value)) return undefined
  const { kindId, batchId, appliedAt, fremdLabels, teileLines } = value
  // These four lists may be absent and then count as empty. The default stands in for undefined
  // only, so a null still has to pass the check below.
  const { demontageLabels = [], nebenkostenLabels = [] } = value
  const { lackierungLabels = [], manualAwPanels = [] } = value

  if (typeof kindId !== 'string' || typeof batchId !== 'string') return undefined
  if (!isFiniteNumber(appliedAt)) return undefined
  if (!isTextList(fremdLabels) || !isTextList(teileLines)) return undefined
  if (!isTextList(demontageLabels) || !isTextList(nebenkostenLabels)) return undefined
  if (!isTextList(lackierungLabels) || !isTextList(manualAwPanels)) return undefined

  // Built field by field, so unknown fields of the batch are not carried over.
  return {
    kindId: kindId.slice(0, 40),
    batchId: batchId.slice(0, 80),
    appliedAt,
    fremdLabels: cutList(fremdLabels),
    demontageLabels: cutList(demontageLabels),
    nebenkostenLabels: cutList(nebenkostenLabels),
    lackierungLabels: cutList(lackierungLabels),
    teileLines: cutList(teileLines),
    manualAwPanels: cutList(manualAwPanels),
  }
}
