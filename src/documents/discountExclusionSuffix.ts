import type { TextTable } from '../locales/types'

/** Stands behind the percentage of a discount and names the extras that it leaves out. */
export function discountExclusionSuffix(
  teile: boolean | undefined,
  fremdleistungen: boolean | undefined,
  nebenkosten: boolean | undefined,
  t: TextTable,
): string {
  const names = `${teile ? 'Teile' : ''}${fremdleistungen ? 'Fremd' : ''}${nebenkosten ? 'Nebenkosten' : ''}`
  return names && `, ${t[`discountExcl${names as ExcludedNames}Suffix`]}`
}

type ExcludedNames =
  | 'Teile'
  | 'Fremd'
  | 'Nebenkosten'
  | 'TeileFremd'
  | 'TeileNebenkosten'
  | 'FremdNebenkosten'
  | 'TeileFremdNebenkosten'
