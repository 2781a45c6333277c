import { sum } from '../sum'
import type { Maybe } from '../types'
import {
  countParkPanelsWithDents,
  groupParkItemsByPanel,
  needsPaint,
  type ParkDamageItem,
  type ParkFeatureResult,
  type ParkPanelAw,
  panelNameOf,
  parkDentBaseAw,
  parkPaintFactor,
  wholeDentCount,
} from './parkItems'
import type { ParkBvatSettings } from './parkSettings'

export function calculateParkBvat(
  items: Maybe<readonly ParkDamageItem[]>,
  settings: ParkBvatSettings,
): ParkFeatureResult {
  const perPanel = groupParkItemsByPanel(items).map((group) => bvatPanel(group, settings))
  const itemsAw = sum(perPanel.map((panel) => panel.netAw))
  const prepAw = parkBvatPrepAw(items, settings)
  return { perPanel, itemsAw, prepAw, totalAw: itemsAw + prepAw }
}

function bvatPanel(items: ParkDamageItem[], settings: ParkBvatSettings): ParkPanelAw {
  const rawAw = sum(items.map((item) => parkBvatItemAw(item, settings)))
  const netAw = rawAw * parkPaintFactor(items, settings)
  return { panelName: panelNameOf(items), rawAw, netAw, paintRequired: needsPaint(items) }
}

export function parkBvatItemAw(item: ParkDamageItem, settings: ParkBvatSettings): number {
  return parkDentBaseAw(item, settings) * wholeDentCount(item)
}

/** What one line of a panel adds to it. */
export function computeBvatItemAw(
  item: ParkDamageItem,
  panelItems: readonly ParkDamageItem[],
  settings: ParkBvatSettings,
): number {
  return parkBvatItemAw(item, settings) * parkPaintFactor(panelItems, settings)
}

export function parkBvatPrepAw(
  items: Maybe<readonly ParkDamageItem[]>,
  settings: ParkBvatSettings,
): number {
  return bvatPrepAwForPanels(countParkPanelsWithDents(items), settings)
}

const bvatPrepAwForPanels = (panels: number, { prepAwPerPanel, prepAwCap }: ParkBvatSettings) =>
  Math.min(panels * prepAwPerPanel, prepAwCap)

/** What the damaged panel at this index adds to the preparation. */
export const bvatPrepAwIncrement = (index: number, settings: ParkBvatSettings) =>
  bvatPrepAwForPanels(index + 1, settings) - bvatPrepAwForPanels(index, settings)
