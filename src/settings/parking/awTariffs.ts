/*
 * Describes the two work unit tariffs as data, so that one form can draw either, and holds the
 * functions that change their overrides. A tariff names its settings field, its defaults, its
 * features and its groups of figures. An edit passes through setFigure for a single number or
 * setWork for an entry in a table, and both return the next overrides, or undefined when none are
 * left.
 */
import {
  PARK_BVAT_FEATURES,
  PARK_FEATURES,
  type ParkFeature,
} from '../../engine/parking/parkCatalogue'
import {
  type AwTable,
  defaultParkBvatSettings,
  defaultParkSmartSettings,
  type ParkBvatSettings,
  type ParkSmartSettings,
} from '../../engine/parking/parkSettings'
import type { TextKey } from '../../locales/types'
import { patchFields } from '../../utils/patchFields'

type Figure = { name: string; label: TextKey }

/** What a workshop may set otherwise in one of the two modes that count work units. */
export type AwTariff = {
  field: 'parkBvatSettings' | 'parkSmartSettings'
  /**
   * The index signature allows a figure to be looked up by its plain string name. It has to admit
   * AwTable as well, because the two named tables fall under it.
   */
  defaults: { sizeAw: AwTable; merkmalAw: AwTable; [figure: string]: number | AwTable }
  features: readonly ParkFeature[]
  featureHeading: TextKey
  hint: TextKey
  reset: TextKey
  groups: readonly { heading?: TextKey; hint?: TextKey; figures: readonly Figure[] }[]
}

/**
 * Leaves the keys that stand for single figures; the two tables are edited through setWork.
 */
type FigureOf<Settings> = Exclude<keyof Settings, 'sizeAw' | 'merkmalAw'>

/**
 * These two helpers exist for the type check: Figure takes any string as name, while here a key
 * missing from the settings type fails to compile.
 */
const bvatFigure = (name: FigureOf<ParkBvatSettings>, label: TextKey) => ({ name, label })
const smartFigure = (name: FigureOf<ParkSmartSettings>, label: TextKey) => ({ name, label })

const PAINT = 'parkBvatSettingsPaintReduction'

/**
 * The defaults are built once, when the module loads, so all readers share one object and must not
 * change it.
 */
export const BVAT_TARIFF: AwTariff = {
  field: 'parkBvatSettings',
  defaults: defaultParkBvatSettings(),
  features: PARK_BVAT_FEATURES,
  featureHeading: 'parkBvatSettingsMerkmalAw',
  hint: 'parkBvatSettingsHint',
  reset: 'parkBvatSettingsResetButton',
  groups: [
    {
      figures: [
        bvatFigure('prepAwPerPanel', 'parkBvatSettingsPrepPerPanel'),
        bvatFigure('prepAwCap', 'parkBvatSettingsPrepCap'),
        bvatFigure('paintReductionPct', PAINT),
      ],
    },
  ],
}

/**
 * The three repair tiers share one label key, so in this data they differ by name alone.
 */
export const SMART_TARIFF: AwTariff = {
  field: 'parkSmartSettings',
  defaults: defaultParkSmartSettings(),
  features: PARK_FEATURES,
  featureHeading: 'parkSmartSettingsMerkmalAw',
  hint: 'parkSmartSettingsHint',
  reset: 'parkSmartSettingsResetButton',
  groups: [
    {
      heading: 'parkBvatPrepTime',
      figures: [
        smartFigure('firstPanelAw', 'parkSmartSettingsFirstPanelAw'),
        smartFigure('additionalPanelAw', 'parkSmartSettingsAdditionalPanelAw'),
        smartFigure('prepAwCap', 'parkBvatSettingsPrepCap'),
        smartFigure('paintReductionPct', PAINT),
      ],
    },
    {
      heading: 'parkSmartSettingsDentDiscountHeading',
      figures: [
        smartFigure('dent2DiscountPct', 'parkSmartSettingsDent2'),
        smartFigure('dent3DiscountPct', 'parkSmartSettingsDent3'),
        smartFigure('dent4PlusDiscountPct', 'parkSmartSettingsDent4Plus'),
      ],
    },
    {
      heading: 'parkSmartSettingsWholesaleHeading',
      hint: 'parkSmartSettingsWholesaleHint',
      figures: [smartFigure('wholesaleDiscountPct', 'smartWholesaleDiscountLabel')],
    },
    {
      heading: 'parkSmartSettingsRepairHeading',
      hint: 'parkSmartSettingsRepairHint2',
      figures: [
        smartFigure('repairTier1DiscountPct', 'parkSmartSettingsRepairTierTemplate'),
        smartFigure('repairTier2DiscountPct', 'parkSmartSettingsRepairTierTemplate'),
        smartFigure('repairTier3DiscountPct', 'parkSmartSettingsRepairTierTemplate'),
      ],
    },
  ],
}

export type Override = Partial<AwTariff['defaults']>

/**
 * Counts keys, not values: {} gives undefined, while { prepAwCap: 0 } is returned as it is, since
 * 0 is a valid override.
 */
const orNothing = <Fields extends object>(fields: Fields) =>
  Object.keys(fields).length > 0 ? fields : undefined

/** Only what differs from the defaults is kept, so that better defaults reach everybody else. */
export function setFigure(own: Override, name: string, value: number | undefined) {
  return orNothing(patchFields(own, { [name]: value }))
}

export function setWork(
  own: Override,
  table: 'sizeAw' | 'merkmalAw',
  key: string | number,
  value: number | undefined,
) {
  // A table with no entries left becomes undefined here, so the outer patch is not handed an empty
  // object as an override. The cast is needed because value may be undefined while AwTable holds
  // numbers.
  const work = orNothing(patchFields<AwTable>(own[table] ?? {}, { [key]: value as number }))
  return orNothing(patchFields<Override>(own, { [table]: work as AwTable }))
}
