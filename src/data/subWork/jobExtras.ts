import { isFiniteNumber } from '../../engine/values'
import type { SubJobExtras } from '../records/partnerWork'

/** Keyed by the figures themselves, so that none can be forgotten. */
const COMPARED: Record<keyof SubJobExtras, true> = {
  totalAW: true,
  demontageAW: true,
  preparationAW: true,
  preparationCost: true,
  consumablesNet: true,
  customerDiscountPercent: true,
  parkTotalAW: true,
  parkSurchargesTotal: true,
}

export const JOB_EXTRAS_KEYS = Object.keys(COMPARED) as (keyof SubJobExtras)[]

type Extras = SubJobExtras | null | undefined

/** A figure of 0 is another one than none. */
export function sameJobExtras(stored: Extras, fresh: Extras) {
  const figure = (extras: Extras, key: keyof SubJobExtras) => {
    const value = extras?.[key]
    return isFiniteNumber(value) ? value : undefined
  }
  return JOB_EXTRAS_KEYS.every((key) => figure(stored, key) === figure(fresh, key))
}
