import { awToMoney } from '../regions/regions'
import { sum } from '../sum'
import type { JobInput, Maybe, RoundFn } from '../types'
import { numberOrZero, sanitizeObjectArray } from '../values'
import {
  calculateDentTableTotals,
  type DentItem,
  type DentPanelRr,
  type DentServiceChoice,
} from './dentTable'
import {
  type DentTableSettings,
  type DentTableSource,
  resolveParkDentTableSettings,
} from './dentTableSettings'
import { calculateParkBvat } from './parkBvat'
import { ENGINE_PRICED_SURCHARGE_TYPES } from './parkCatalogue'
import type { ParkDamageItem, ParkFeatureResult } from './parkItems'
import { type ParkMode, readParkMode } from './parkModes'
import {
  type ParkBvatSettings,
  type ParkBvatSource,
  type ParkSmartSettings,
  type ParkSmartSource,
  resolveParkBvatSettings,
  resolveParkSmartSettings,
} from './parkSettings'
import { calculateParkSmart } from './parkSmart'

export type ParkSurcharge = { type?: string; priceCHF?: number | string | null }

/** The payload fields of a parking job that carry its price. */
export type ParkJobInput = Pick<JobInput, 'documentType' | 'jobType' | 'mwstRateUsed'> &
  ParkBvatSource &
  ParkSmartSource &
  DentTableSource & {
    parkPricingMode?: string | null
    parkDamageItems?: Maybe<ParkDamageItem[]>
    parkSurcharges?: Maybe<ParkSurcharge[]>
    parkFlatPriceCHF?: number | string | null
    parkDentItems?: Maybe<DentItem[]>
    parkDentPanelRR?: Maybe<DentPanelRr[]>
    parkDentServices?: Maybe<DentServiceChoice[]>
    /** Preparation typed by the user for mode SMART; 0 means none. */
    parkSmartCustomPrepAw?: number | null
    parkWholesale?: boolean
    parkDiscountPercent?: number | string | null
    /** Hourly rate; 0 means that none is set. */
    parkAnsatz?: number | string | null
    parkCurrencyCode?: string | null
  }

export type ParkWorkInput = {
  payload: ParkJobInput
  roundFn: RoundFn
  /** Hourly rate. */
  ansatz: number
  labourRegion?: Maybe<string>
  /** Resolved settings of the job's mode; the other two stay empty. */
  bvatSettings?: Maybe<ParkBvatSettings>
  smartSettings?: Maybe<ParkSmartSettings>
  dentSettings?: Maybe<DentTableSettings>
}

/** Work units of the job and its money before rounding. */
export type ParkWork = { totalAW: number; prepAw: number; items: number; surcharges: number }

export function priceParkWork(input: ParkWorkInput): ParkWork {
  const { payload } = input
  const mode = readParkMode(payload.parkPricingMode)
  if (mode === 'DENT_TABLE') return priceDentTable(input)
  const surcharges = sumSurcharges(payload.parkSurcharges, mode)
  if (mode === 'FLAT') {
    return { totalAW: 0, prepAw: 0, items: numberOrZero(payload.parkFlatPriceCHF), surcharges }
  }
  const items = sanitizeObjectArray<ParkDamageItem>(payload.parkDamageItems, [])
  if (mode === 'ITEMIZED') {
    const prices = items.map((item) => numberOrZero(item.priceCHF))
    return { totalAW: 0, prepAw: 0, items: sum(prices), surcharges }
  }
  const { totalAw, prepAw } = countWorkUnits(mode, items, input)
  const money = awToMoney(totalAw, input.ansatz, input.labourRegion)
  return { totalAW: totalAw, prepAw, items: money, surcharges }
}

function countWorkUnits(
  mode: 'BVAT' | 'SMART' | 'AW_BASED',
  items: ParkDamageItem[],
  input: ParkWorkInput,
): Pick<ParkFeatureResult, 'totalAw' | 'prepAw'> {
  if (mode === 'BVAT') {
    const settings = input.bvatSettings ?? resolveParkBvatSettings(input.labourRegion, null)
    return calculateParkBvat(items, settings)
  }
  if (mode === 'SMART') {
    const settings = input.smartSettings ?? resolveParkSmartSettings(null)
    return calculateParkSmart(items, settings, input.payload.parkSmartCustomPrepAw)
  }
  return { totalAw: sum(items.map((item) => numberOrZero(item.awValue))), prepAw: 0 }
}

/** The dent table has service lines in place of the surcharges. */
function priceDentTable({ payload, dentSettings, roundFn }: ParkWorkInput): ParkWork {
  const totals = calculateDentTableTotals(
    payload.parkDentItems,
    payload.parkDentPanelRR,
    payload.parkDentServices,
    dentSettings ?? resolveParkDentTableSettings(null),
    roundFn,
  )
  return { totalAW: 0, prepAw: 0, items: totals.itemsTotal, surcharges: totals.servicesTotal }
}

/** BVAT and SMART price some of them with the work. */
export function listBilledSurcharges<Surcharge extends ParkSurcharge>(
  surcharges: Maybe<Surcharge[]>,
  mode: ParkMode,
): Surcharge[] {
  const pricesWorkItself = mode === 'BVAT' || mode === 'SMART'
  return sanitizeObjectArray<Surcharge>(surcharges, []).filter(
    ({ type = '' }) => !pricesWorkItself || !ENGINE_PRICED_SURCHARGE_TYPES.includes(type),
  )
}

export function sumSurcharges(surcharges: Maybe<ParkSurcharge[]>, mode: ParkMode): number {
  return sum(listBilledSurcharges(surcharges, mode).map(({ priceCHF }) => numberOrZero(priceCHF)))
}
