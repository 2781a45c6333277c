import { groupBy } from '../groupBy'
import { sum } from '../sum'
import type { Maybe } from '../types'
import { asList, numberOrZero, ownEntry, sanitizeObjectArray, trimmedText } from '../values'
import type { AwTable } from './parkSettings'

/** One damage of a parked car, or several like dents on one panel. */
export type ParkDamageItem = {
  id?: string
  panelName?: string
  isCustomPanel?: boolean
  descriptors?: string[]
  note?: string
  /** In the job's currency, whatever that is. */
  priceCHF?: number | string | null
  awValue?: number | string | null
  dentCount?: number | string | null
  /** Size class in mm. */
  bvatSize?: number | string | null
  bvatMerkmale?: string[] | null
  bvatPaintRequired?: boolean
  /** How much of the damage will be gone, in percent. */
  repairResult?: number | null
  repairResultReasons?: string[] | null
}

export type ParkPanelAw = {
  panelName: string
  rawAw: number
  netAw: number
  paintRequired: boolean
}

export type ParkFeatureResult = {
  perPanel: ParkPanelAw[]
  itemsAw: number
  prepAw: number
  totalAw: number
}

export function groupParkItemsByPanel(items: Maybe<readonly ParkDamageItem[]>): ParkDamageItem[][] {
  const damages = sanitizeObjectArray<ParkDamageItem>(items, [])
  return [...groupBy(damages, (item) => trimmedText(item.panelName)).values()]
}

export function panelNameOf(items: readonly ParkDamageItem[]): string {
  return trimmedText(items[0]?.panelName)
}

/** One line that needs paint is enough: a panel is always painted as a whole. */
export function needsPaint(items: readonly ParkDamageItem[]): boolean {
  return items.some((item) => item.bvatPaintRequired)
}

export const parkPaintFactor = (
  items: readonly ParkDamageItem[],
  { paintReductionPct }: { paintReductionPct: number },
) => (needsPaint(items) ? 1 - paintReductionPct / 100 : 1)

export function wholeDentCount(item: ParkDamageItem): number {
  return Math.max(0, Math.floor(numberOrZero(item.dentCount)))
}

export function countParkPanelsWithDents(items: Maybe<readonly ParkDamageItem[]>): number {
  const hasDents = (group: ParkDamageItem[]) => sum(group.map(wholeDentCount)) > 0
  return groupParkItemsByPanel(items).filter(hasDents).length
}

/** Work units of one dent: its size class and its features. */
export function parkDentBaseAw(
  item: ParkDamageItem,
  settings: { sizeAw: AwTable; merkmalAw: AwTable },
): number {
  const sizeAw = numberOrZero(ownEntry(settings.sizeAw, String(item.bvatSize)))
  const features = asList(item.bvatMerkmale)
  return sizeAw + sum(features.map((id) => numberOrZero(ownEntry(settings.merkmalAw, id))))
}
