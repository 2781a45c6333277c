import { ascending } from '../utils/ascending'

const PRE_UPDATE = /^\d{4}-\d{2}-\d{2}--\d{6}--pre-update-v[\d.]+(--daten)?\.zip$/
const WEEKLY = /^\d{4}-\d{2}-\d{2}--\d{6}--woche(--daten)?\.zip$/

/** So many stay, unless somebody chooses otherwise. */
export const KEPT_DAYS = 14
export const KEPT_WEEKS = 4
export const KEPT_BEFORE_UPDATES = 3

/** A file that is still being written has this ending behind its name. */
export const PARTIAL_ENDING = '.partial'

/** What a dead process left behind goes after a day. */
export const PARTIAL_LIFETIME_MS = 24 * 60 * 60 * 1000

const newestFirst = (a: string, b: string) => ascending(b, a)

/** A backup with photos is never pushed out by one without. */
function listSurplus(names: readonly string[], pattern: RegExp, keep: number) {
  const matching = names.filter((name) => pattern.test(name))
  const [dataOnly, full] = [true, false].map((isDataOnly) =>
    matching.filter((name) => name.endsWith('--daten.zip') === isDataOnly),
  )
  return [full, dataOnly].flatMap((group = []) => [...group].sort(newestFirst).slice(keep))
}

/** The weekly backups and those before updates that newer ones replace; all other files stay. */
export const selectPreUpdatePruneCandidates = (
  names: readonly string[],
  keepBeforeUpdates = KEPT_BEFORE_UPDATES,
  keepWeeks = KEPT_WEEKS,
) => [
  ...listSurplus(names, PRE_UPDATE, keepBeforeUpdates),
  ...listSurplus(names, WEEKLY, keepWeeks),
]
