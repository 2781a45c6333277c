import type { JobInput, PanelInput } from '../types'
import type { HailRnRItem } from './hailPricingModes'
import type { AppliedSurcharge, OutOfTariffInfo } from './panelAw'

/** What the hail calculations read of a job beside what all calculations share. */
export type HailJobInput = JobInput & {
  /** The user set the preparation by hand. */
  preparationManual?: boolean
  preparationAWOverride?: number | string | null
  /** The customer prepares the car himself. */
  vorbereitungBelongsToCustomer?: boolean
  consumablesOverride?: number | string | null
  triageTierPrice?: number | string | null
  flatUnit?: string | null
  flatHours?: number | string | null
  flatPrice?: number | string | null
  hailRnRItems?: HailRnRItem[] | null
}

export type EstimateCalcRow = {
  /** The panel's name as it is shown. */
  panel: string
  panelData: PanelInput
  /** Work units billed. */
  aw: number
  baseAW: number
  calculatedAW: number
  surcharges: AppliedSurcharge[]
  isManual: boolean
  /** Unrounded under a tariff. */
  price: number
  zurichOutOfScope: boolean
  outOfTariff?: OutOfTariffInfo
  isCustomPanel?: boolean
}

/** The money of a hail job. A tariff job keeps labour, discount, VAT and gross unrounded as well. */
export type EstimateCalc = {
  totalAW: number
  preparationAW: number
  breakdown: EstimateCalcRow[]
  laborCost: number
  consumables: number
  teileTotal: number
  fremdleistungenTotal: number
  nebenkostenTotal: number
  discount: number
  /** After discount. */
  subtotal: number
  vat: number
  grandTotal: number
  discountPercent: number
  /** Before discount. */
  zwischentotalRounded: number
  subtotalAfterDiscountRounded: number
  /** What the job stores as its total. */
  grandTotalRounded: number
  /** Gross before discount. */
  noDiscountTotalRounded: number
  currency: string
  zurichOutOfScope: boolean
  hasOutOfTariff: boolean
  effectiveHourlyRate: number
  /** Percentage; 0 when no VAT is charged. */
  effectiveVatRate: number
  effectiveDiscountPercent: number
  demontageAW: number
  demontageLaborCost: number
  effectiveDemontageRate?: number
  demontagePauschalTotal?: number
}
