import { isRecord } from '../engine/values'
import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../storage/safeLocalStorage'
import { parseJsonOrNull } from '../utils/json'

const LAYOUT_KEY = 'xqb_pdr_analytics_layout_v1'

/** How the user arranged the sections of the analytics screen, by their ids. */
export type AnalyticsLayout = { order: string[]; collapsed: string[] }

const textsIn = (list: unknown) =>
  Array.isArray(list) ? list.filter((entry) => typeof entry === 'string') : []

export function loadAnalyticsLayout(): AnalyticsLayout {
  const stored = parseJsonOrNull(readLocalStorage(LAYOUT_KEY) ?? '')
  const { order, collapsed } = isRecord(stored) ? stored : {}
  return { order: textsIn(order), collapsed: textsIn(collapsed) }
}

export function saveAnalyticsLayout(layout: AnalyticsLayout) {
  setLocalStorageSafe(LAYOUT_KEY, JSON.stringify(layout))
}

export const resetAnalyticsLayout = () => removeFromLocalStorage(LAYOUT_KEY)

/** Sections that came later stand at the end; those that no longer exist fall away. */
export function mergeSectionOrder(
  savedOrder: readonly string[],
  knownIds: readonly string[],
): string[] {
  const saved = savedOrder.filter((id) => knownIds.includes(id))
  return [...new Set([...saved, ...knownIds])]
}
