import { sum } from '../sum'
import type { Maybe } from '../types'
import { isFiniteNumber } from '../values'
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
import type { ParkSmartSettings } from './parkSettings'

/** Dents of a panel that are added one by one. An imported count of 10^12 must not freeze the screen. */
const MAX_SINGLE_DENTS = 10_000

export function calculateParkSmart(
  items: Maybe<readonly ParkDamageItem[]>,
  settings: ParkSmartSettings,
  customPrepAw?: Maybe<number>,
): ParkFeatureResult {
  const perPanel = groupParkItemsByPanel(items).map((group) => calculateSmartPanel(group, settings))
  const itemsAw = sum(perPanel.map((panel) => panel.netAw))
  const prepAw =
    isFiniteNumber(customPrepAw) && customPrepAw >= 0
      ? customPrepAw
      : smartPrepAwForItems(items, settings)
  return { perPanel, itemsAw, prepAw, totalAw: itemsAw + prepAw }
}

export function calculateSmartPanel(
  items: readonly ParkDamageItem[],
  settings: ParkSmartSettings,
): ParkPanelAw {
  const work = { dents: 0, rawAw: 0, netAw: 0 }
  for (const item of items) addDents(work, item, settings)
  return {
    panelName: panelNameOf(items),
    rawAw: work.rawAw,
    netAw: work.netAw * parkPaintFactor(items, settings),
    paintRequired: needsPaint(items),
  }
}

/** What one line of a panel adds to it. The lines before it decide how its dents are counted. */
export function computeSmartItemAw(
  item: ParkDamageItem,
  panelItems: readonly ParkDamageItem[],
  settings: ParkSmartSettings,
): number {
  const before = panelItems.slice(0, Math.max(0, panelItems.indexOf(item)))
  const work = { dents: sum(before.map(wholeDentCount)), rawAw: 0, netAw: 0 }
  addDents(work, item, settings)
  return work.netAw * parkPaintFactor(panelItems, settings)
}

type SmartWork = { dents: number; rawAw: number; netAw: number }

function addDents(work: SmartWork, item: ParkDamageItem, settings: ParkSmartSettings) {
  const base = parkDentBaseAw(item, settings)
  const repaired = base * smartRepairResultFactor(item, settings)
  const last = work.dents + wholeDentCount(item)
  while (work.dents < Math.min(last, MAX_SINGLE_DENTS)) {
    work.dents += 1
    work.rawAw += base
    work.netAw += repaired * smartDentOrderFactor(work.dents, settings)
  }
  if (work.dents < last) {
    work.rawAw += (last - work.dents) * base
    work.netAw += (last - work.dents) * repaired * smartDentOrderFactor(last, settings)
    work.dents = last
  }
}

/** The first dent of a panel pays for the access, the further ones cost less. */
export function smartDentOrderFactor(position: number, settings: ParkSmartSettings): number {
  if (position <= 1) return 1
  if (position === 2) return 1 - settings.dent2DiscountPct / 100
  if (position === 3) return 1 - settings.dent3DiscountPct / 100
  return 1 - settings.dent4PlusDiscountPct / 100
}

/** A dent that can't be repaired completely costs less. */
export function smartRepairResultFactor(item: ParkDamageItem, settings: ParkSmartSettings): number {
  const result = item.repairResult
  if (typeof result !== 'number' || !(result > 0)) return 1
  if (result >= settings.repairTier1ThresholdPct) return 1 - settings.repairTier1DiscountPct / 100
  if (result >= settings.repairTier2ThresholdPct) return 1 - settings.repairTier2DiscountPct / 100
  return 1 - settings.repairTier3DiscountPct / 100
}

export function smartPrepAwForItems(
  items: Maybe<readonly ParkDamageItem[]>,
  settings: ParkSmartSettings,
): number {
  return smartPrepAwForPanels(countParkPanelsWithDents(items), settings)
}

export function smartPrepAwForPanels(panels: number, settings: ParkSmartSettings): number {
  if (panels <= 0) return 0
  const { firstPanelAw, additionalPanelAw, prepAwCap } = settings
  return Math.min(firstPanelAw + (panels - 1) * additionalPanelAw, prepAwCap)
}

/** What the damaged panel at this index adds to the preparation. */
export function smartPrepAwIncrement(
  index: number,
  panels: number,
  settings: ParkSmartSettings,
): number {
  if (index < 0 || index >= panels) return 0
  return smartPrepAwForPanels(index + 1, settings) - smartPrepAwForPanels(index, settings)
}

/** The volume tariff exists in mode SMART only. */
export function parkWholesaleFactor(
  isSmart: boolean,
  isWholesale: Maybe<boolean>,
  settings: Maybe<Partial<ParkSmartSettings>>,
): number {
  if (!isSmart || !isWholesale) return 1
  return Math.max(0, 1 - (settings?.wholesaleDiscountPct ?? 25) / 100)
}
