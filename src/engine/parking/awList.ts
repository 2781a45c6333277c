import { sum } from '../sum'
import { numberOrZero, ownEntry } from '../values'
import { bvatPrepAwIncrement, computeBvatItemAw } from './parkBvat'
import {
  BVAT_COVERED_DESCRIPTORS,
  PARK_BVAT_FEATURES,
  PARK_FEATURES,
  type ParkFeature,
  SMART_COVERED_DESCRIPTORS,
} from './parkCatalogue'
import {
  groupParkItemsByPanel,
  type ParkDamageItem,
  panelNameOf,
  parkDentBaseAw,
  wholeDentCount,
} from './parkItems'
import type { ParkBvatSettings, ParkSmartSettings } from './parkSettings'
import { computeSmartItemAw, smartPrepAwIncrement } from './parkSmart'

type Items = readonly ParkDamageItem[]

/** A mode that counts work units by size and features, with the rules of its own. */
export type AwList = {
  isSmart: boolean
  settings: ParkBvatSettings | ParkSmartSettings
  features: readonly ParkFeature[]
  /** Words that the features say already. */
  coveredWords: readonly string[]
  getNetAw: (item: ParkDamageItem, panel: Items) => number
  getPrepShare: (index: number, panels: number) => number
}

/** The tables of the job's mode; at most one is there. */
type Tables = { parkBvatSettings?: ParkBvatSettings; parkSmartSettings?: ParkSmartSettings }

export function getAwList({ parkSmartSettings, parkBvatSettings }: Tables): AwList | undefined {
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
      getPrepShare: (index) => bvatPrepAwIncrement(index, parkBvatSettings),
    }
  }
  return undefined
}

export const getRawAw = (item: ParkDamageItem, { settings }: AwList) =>
  parkDentBaseAw(item, settings) * wholeDentCount(item)

export const getFeatureAw = ({ settings }: AwList, id: string) =>
  numberOrZero(ownEntry(settings.merkmalAw, id))

/** Of the whole job, before paint and repair result reduce it. */
export const sumFeatureAw = (items: Items, list: AwList) =>
  sum(
    items.map((item) => {
      const features = (item.bvatMerkmale ?? []).map((id) => getFeatureAw(list, id))
      return sum(features) * wholeDentCount(item)
    }),
  )

/** Only panels with dents are prepared, so that the shares add up to what is billed. */
export function getPrepShare(items: Items, panelName: string, list: AwList): number {
  const damaged = groupParkItemsByPanel(items).filter((panel) => sum(panel.map(wholeDentCount)) > 0)
  const index = damaged.findIndex((panel) => panelNameOf(panel) === panelName)
  return index < 0 ? 0 : list.getPrepShare(index, damaged.length)
}
