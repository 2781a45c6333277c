/*
 * Puts the two modes that count work units behind one shape. getAwList picks the settings the job
 * carries and binds them into the functions of the list, so callers ask for net work or
 * preparation without knowing the mode. The helpers below take that list and work out the single
 * parts of a figure from the items.
 */
import { bvatPrepAwIncrement, computeBvatItemAw } from '../../engine/parking/parkBvat'
import {
  BVAT_COVERED_DESCRIPTORS,
  PARK_BVAT_FEATURES,
  PARK_FEATURES,
  type ParkFeature,
  SMART_COVERED_DESCRIPTORS,
} from '../../engine/parking/parkCatalogue'
import {
  groupParkItemsByPanel,
  type ParkDamageItem,
  panelNameOf,
  parkDentBaseAw,
  wholeDentCount,
} from '../../engine/parking/parkItems'
import type { ParkBvatSettings, ParkSmartSettings } from '../../engine/parking/parkSettings'
import { computeSmartItemAw, smartPrepAwIncrement } from '../../engine/parking/parkSmart'
import { sum } from '../../engine/sum'
import { numberOrZero, ownEntry } from '../../engine/values'
import type { ParkTables } from '../../jobs/pricing/parkingJobs'

type Items = readonly ParkDamageItem[]

/** A mode that counts work units by size and features, with the rules of its own. */
export type AwList = {
  isSmart: boolean
  settings: ParkBvatSettings | ParkSmartSettings
  features: readonly ParkFeature[]
  /** Words that the features say already. */
  coveredWords: readonly string[]
  /**
   * Takes the whole panel as well, because the work of one item is computed among its neighbours.
   */
  getNetAw: (item: ParkDamageItem, panel: Items) => number
  getPrepShare: (index: number, panels: number) => number
}

export function getAwList({ parkSmartSettings, parkBvatSettings }: ParkTables): AwList | undefined {
  // Smart settings win where a job carries both; with neither there is no list, and callers have
  // to handle undefined.
  if (parkSmartSettings) {
    return {
      isSmart: true,
      settings: parkSmartSettings,
      features: PARK_FEATURES,
      coveredWords: SMART_COVERED_DESCRIPTORS,
      getNetAw: (item, panel) => computeSmartItemAw(item, panel, parkSmartSettings),
      getPrepShare: (index, panels) => smartPrepAwIncrement(index, panels, parkSmartSettings),
    }
  }
  if (parkBvatSettings) {
    return {
      isSmart: false,
      settings: parkBvatSettings,
      features: PARK_BVAT_FEATURES,
      coveredWords: BVAT_COVERED_DESCRIPTORS,
      getNetAw: (item, panel) => computeBvatItemAw(item, panel, parkBvatSettings),
      // Depends on the position alone, so the number of panels is not passed on.
      getPrepShare: (index) => bvatPrepAwIncrement(index, parkBvatSettings),
    }
  }
  return undefined
}

/**
 * Work of one dent times the whole dents of the item: 4 units and 3 dents give 12.
 */
export const getRawAw = (item: ParkDamageItem, { settings }: AwList) =>
  parkDentBaseAw(item, settings) * wholeDentCount(item)

export const getFeatureAw = ({ settings }: AwList, id: string) =>
  numberOrZero(ownEntry(settings.merkmalAw, id))

/** Of the whole job, before paint and repair result reduce it. */
export const sumFeatureAw = (items: Items, list: AwList) =>
  sum(
    items.map((item) => {
      // Features are added up for one dent first, then multiplied: 2 and 1 units on 3 dents give
      // 9.
      const features = (item.bvatMerkmale ?? []).map((id) => getFeatureAw(list, id))
      return sum(features) * wholeDentCount(item)
    }),
  )

/** Only panels with dents are prepared, so that the shares add up to what is billed. */
export function getPrepShare(items: Items, panelName: string, list: AwList): number {
  // The position is counted after this filter. Of three panels whose second has no dents, the
  // third has index 1 of 2.
  const damaged = groupParkItemsByPanel(items).filter((panel) => sum(panel.map(wholeDentCount)) > 0)
  const index = damaged.findIndex((panel) => panelNameOf(panel) === panelName)
  // A panel that is unknown or has no dents takes no share.
  return index < 0 ? 0 : list.getPrepShare(index, damaged.length)
}
