import { fillPlaceholders } from '../utils/fillPlaceholders'
import type { TextKey, TextTable } from './types'

/** Texts that have another one for a single thing. */
type CountedKey = { [Key in TextKey]: `${Key}One` extends TextKey ? Key : never }[TextKey]

/** "1 Kontakt gelöscht.", "25 Kontakte gelöscht." */
export const writeCount = (
  t: TextTable,
  key: CountedKey,
  n: number,
  values?: { [name: string]: string | number },
) => fillPlaceholders(t[n === 1 ? (`${key}One` as const) : key], { n, ...values })
