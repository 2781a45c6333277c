import {
  type AwTable,
  VFFS_MEDIUM,
  VFFS_SMALL,
  ZURICH_MEDIUM,
  ZURICH_SMALL,
} from './swissTariffTables'

export const VFFS_PROFILE_ID = 'vffs-2025'
export const ZURICH_PROFILE_ID = 'zurich-2024'

/** In the order in which they are applied. */
const SWISS_SURCHARGES = ['aluminium', 'hfSteel', 'glueTech', 'vordrucken'] as const

export type SwissSurcharge = (typeof SWISS_SURCHARGES)[number]

export type SwissTariffRules = {
  aluminiumSurcharge: number
  aluminiumEnabled: boolean
  hfSteelSurcharge: number
  hfSteelEnabled: boolean
  glueTechSurcharge: number
  glueTechEnabled: boolean
  vordruckenEnabled: boolean
  /** As published. What is taken off is the business's own rate. */
  vordruckenReduction: number
  surchargeOrder: readonly SwissSurcharge[]
  largeDentFactor: number
  mixedSizeSecondaryFactor: number
  preparationAW: number
  preparationReducedAW: number
  consumablesPercent: number
  consumablesMax: number
  /** As published. A job takes its VAT from the settings. */
  vatRate: number
}

export type SwissTariffProfile = {
  id: string
  name: string
  currency: string
  awTable: { small: AwTable; medium: AwTable }
  rules: SwissTariffRules
}

export type SwissTariffs = { readonly [profileId: string]: SwissTariffProfile }

export const SWISS_TARIFF_RULES: SwissTariffRules = {
  aluminiumSurcharge: 0.25,
  aluminiumEnabled: true,
  hfSteelSurcharge: 0.25,
  hfSteelEnabled: true,
  glueTechSurcharge: 0.25,
  glueTechEnabled: true,
  vordruckenEnabled: true,
  vordruckenReduction: 0.3,
  surchargeOrder: SWISS_SURCHARGES,
  largeDentFactor: 1.5,
  mixedSizeSecondaryFactor: 0.7,
  preparationAW: 10,
  preparationReducedAW: 5,
  consumablesPercent: 0.05,
  consumablesMax: 100,
  vatRate: 0.081,
}

export const HAIL_PROFILES = {
  [VFFS_PROFILE_ID]: {
    id: VFFS_PROFILE_ID,
    name: 'VFFS 2025',
    currency: 'CHF',
    awTable: { small: VFFS_SMALL, medium: VFFS_MEDIUM },
    rules: SWISS_TARIFF_RULES,
  },
  [ZURICH_PROFILE_ID]: {
    id: ZURICH_PROFILE_ID,
    name: 'Zürich 2024',
    currency: 'CHF',
    awTable: { small: ZURICH_SMALL, medium: ZURICH_MEDIUM },
    rules: SWISS_TARIFF_RULES,
  },
} satisfies SwissTariffs
