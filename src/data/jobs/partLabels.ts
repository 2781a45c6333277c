import { escapeHtml } from '../../engine/format'
import { createLabelTranslator } from '../../locales/createLabelTranslator'
import type { TextTable } from '../../locales/types'
import {
  DEMONTAGE_PART_KEYS,
  FREMDLEISTUNG_KEYS,
  SIDED_PART_KEYS,
  SIMPLE_PART_KEYS,
} from './partCatalogues'

/** For documents in another language than the job was written in. Holds the texts of all languages. */
export const translateTeileLabel = createLabelTranslator(SIMPLE_PART_KEYS, SIDED_PART_KEYS)
export const translateDemontagePart = createLabelTranslator(DEMONTAGE_PART_KEYS)
export const translateFremdleistungLabel = createLabelTranslator(FREMDLEISTUNG_KEYS)

/** The paragraph of a report that lists the parts to remove. */
export function renderDemontagePartsHtml(text: string | undefined, texts: TextTable): string {
  const lines = (text ?? '').split(/\r?\n/).filter((line) => line.trim() !== '')
  if (lines.length === 0) return ''
  const parts = lines.map((line) => escapeHtml(translateDemontagePart(line, texts))).join(', ')
  const label = escapeHtml(texts.demontageErforderlich)
  return `<p style="font-size:9pt;color:#000;margin:0 0 6px"><strong>${label}:</strong> ${parts}</p>`
}
