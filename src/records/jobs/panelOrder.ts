import { HAIL_PANELS } from '../../engine/hail/hailPanels'

/** The workshop's own order of the panels holds for every hail editor and every report. */
export const DEFAULT_PANEL_ORDER: readonly string[] = HAIL_PANELS.map(({ id }) => id)

/** All panels once: the known ones in their stored order, then those that it misses. */
export function normalizePanelOrder(stored: unknown): string[] {
  const chosen = Array.isArray(stored) ? stored : []
  const known = chosen.filter((id): id is string => DEFAULT_PANEL_ORDER.includes(id))
  return [...new Set([...known, ...DEFAULT_PANEL_ORDER])]
}

export function isDefaultPanelOrder(stored: unknown): boolean {
  return normalizePanelOrder(stored).join() === DEFAULT_PANEL_ORDER.join()
}

/** Panels that the user added follow the car's own ones. */
export function sortByPanelOrder<Row>(
  rows: readonly Row[],
  idOf: (row: Row) => string | undefined,
  stored: unknown,
): readonly Row[] {
  if (isDefaultPanelOrder(stored)) return rows
  const order = normalizePanelOrder(stored)
  const place = (row: Row) => {
    const index = order.indexOf(idOf(row) ?? '')
    return index < 0 ? order.length : index
  }
  return [...rows].sort((a, b) => place(a) - place(b))
}
