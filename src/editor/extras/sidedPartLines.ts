import type { TextTable } from '../../locales/types'
import { SIDED_PART_KEYS } from '../../records/jobs/partCatalogues'

/** Parts with two sides, and the line that each side has in the list of damaged parts. */
export const sidedParts = (t: TextTable) =>
  SIDED_PART_KEYS.map((key) => ({
    key,
    name: t[key],
    left: `${t[key]} ${t.partSideLeft}`,
    right: `${t[key]} ${t.partSideRight}`,
  }))
