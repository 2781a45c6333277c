import { isFiniteNumber } from '../../engine/values'
import type { SubJobExtras } from '../types/partnerWork'

/** Typed by the figures themselves, so that none can be forgotten. Some are missing in older files. */
const FIGURES: Record<keyof SubJobExtras, 'always' | 'newer'> = {
  totalAW: 'always',
  demontageAW: 'always',
  preparationAW: 'always',
  preparationCost: 'always',
  consumablesNet: 'always',
  customerDiscountPercent: 'always',
  parkTotalAW: 'always',
  parkSurchargesTotal: 'always',
  netAfterDiscount: 'newer',
  consumables: 'newer',
}

export const JOB_EXTRAS_KEYS = Object.keys(FIGURES) as (keyof SubJobExtras)[]

type Extras = SubJobExtras | null | undefined

/** A figure of 0 is another one than none, unless nobody wrote it yet. */
export function sameJobExtras(stored: Extras, fresh: Extras) {
  return JOB_EXTRAS_KEYS.every((key) => {
    const figures = [stored?.[key], fresh?.[key]].filter(isFiniteNumber)
    const [a, b] = figures
    return figures.length === 1 ? FIGURES[key] === 'newer' : a === b
  })
}
