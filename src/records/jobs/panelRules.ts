import { hasManualHours } from '../../engine/hail/austrianEngine'
import { countDents, getDentCounts } from '../../engine/hail/panelAw'
import type { PanelInput } from '../../engine/types'
import { TARIFF_FIELDS } from './panelFields'

export const MAX_DENT_COUNT = 9999

/** A count from outside; what no car can have is none. */
export function sanitizeDentCount(value: unknown): number | undefined {
  if (typeof value !== 'number' || !(value >= 0)) return undefined
  const count = Math.round(value)
  return count <= MAX_DENT_COUNT ? count : undefined
}

/** Whether there is anything to repair, by the dents or by work units set by hand. */
export function hasDamage(panel: PanelInput): boolean {
  return hasManualHours(panel) || countDents(getDentCounts(panel)) > 0
}

/** Pushing dents out before the paint shop needs dents. */
export function normalizeVordrucken<Panel extends PanelInput>(panel: Panel): Panel {
  return panel.vordrucken && !hasDamage(panel) ? { ...panel, vordrucken: false } : panel
}

/** Work units read from a document hold only as long as the panel is as the document says. */
export function shouldClearImportedAw(
  panelId: string,
  patch: Partial<PanelInput>,
  hasManualAw: boolean,
  importedIds: unknown,
): boolean {
  return (
    hasManualAw &&
    Array.isArray(importedIds) &&
    importedIds.includes(panelId) &&
    TARIFF_FIELDS.some((field) => Object.hasOwn(patch, field))
  )
}
