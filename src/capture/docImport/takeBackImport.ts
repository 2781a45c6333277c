/*
 * Undoes an import on a job that may have been edited since, by comparing the states before and
 * after it with the present one. Plain fields go back through layChanges, panels are matched by
 * id, and the other lists by label or line; patchFields then puts the lists over the rest. The
 * shortcuts compare by identity, so they work only with the very states, not with copies.
 */
import type { JobPayload } from '../../records/types/estimate'
import { layChanges } from '../../utils/layChanges'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'

type States = { before: JobPayload; after: JobPayload }

/** Each entry for itself, since others may have been added or changed since. */
const LISTS = [
  'panels',
  'demontageItems',
  'nebenkosten',
  'fremdleistungen',
  'beschaedigteTeile',
] as const

type Rows<Row> = Row[] | undefined

/** What the import had replaced comes back, what it added goes, and all other rows are as now. */
function takeBackRows<Row>(
  now: Rows<Row>,
  before: Rows<Row>,
  after: Rows<Row>,
  labelOf: (row: Row) => string | undefined,
): Rows<Row> {
  // The import left this list alone, so whatever was entered since stays.
  if (before === after) return now
  if (now === after) return before
  const replaced = (before ?? []).filter((row) => !after?.includes(row))
  const added = (after ?? []).filter((row) => !before?.includes(row)).map(labelOf)
  // Each added label takes away one row only: with one added Himmel and two rows of that name now,
  // the first goes and the second stays.
  const others = (now ?? []).filter((row) => {
    const place = added.indexOf(labelOf(row))
    if (place >= 0) added.splice(place, 1)
    return place < 0
  })
  const rows = [...replaced, ...others]
  // An emptied list becomes undefined only if there was none before.
  return rows.length > 0 || before ? rows : undefined
}

const byLabel = (row: { label?: string }) => row.label

const toLines = (text: string | undefined) => text?.split('\n')

function takeBackPanels({ panels }: JobPayload, { before, after }: States) {
  return panels?.map((panel) => {
    const find = (job: JobPayload) => job.panels?.find(({ id }) => id === panel.id)
    const [was, became] = [find(before), find(after)]
    // A panel that the import did not touch, or that is missing in either state, stays as it is
    // now.
    return was && became && was !== became ? layChanges(panel, became, was) : panel
  })
}

/** Takes out what an import wrote, and nothing that was entered since. */
export function takeBackImport(now: JobPayload, { before, after }: States): JobPayload {
  if (now === after) return before
  // The target takes its lists from `after` too, so no change shows for them here; they are worked
  // out row by row below.
  const others = layChanges(now, after, { ...before, ...pickFields(after, LISTS) })
  const rows = (list: 'demontageItems' | 'nebenkosten' | 'fremdleistungen') =>
    takeBackRows(now[list], before[list], after[list], byLabel)
  // toLines makes new arrays, so takeBackRows could not see by identity that the text is
  // unchanged.
  const parts =
    before.beschaedigteTeile === after.beschaedigteTeile
      ? now.beschaedigteTeile
      : takeBackRows(
          toLines(now.beschaedigteTeile),
          toLines(before.beschaedigteTeile),
          toLines(after.beschaedigteTeile),
          (line) => line,
        )?.join('\n')
  return patchFields(others, {
    panels: takeBackPanels(now, { before, after }),
    demontageItems: rows('demontageItems'),
    nebenkosten: rows('nebenkosten'),
    fremdleistungen: rows('fremdleistungen'),
    beschaedigteTeile: parts,
  })
}
