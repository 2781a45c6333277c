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

/** The parts to remove, one to a line, as one text. */
export const translateDemontageParts = (lines: string | undefined, texts: TextTable) =>
  (lines ?? '')
    .split(/\r?\n/)
    .filter((line) => line.trim() !== '')
    .map((line) => translateDemontagePart(line, texts))
    .join(', ')
