import {
  type BucketFigures,
  computeBucketFigures,
  sumNonDiscountableBuckets,
} from '../bucketFigures'
import { hasExtrasRules } from '../extras'
import { round2 } from '../money'
import type { JobInput, Maybe, PauschalMode } from '../types'
import { isFiniteNumber, numberOrZero } from '../values'

/** The BVAT and UPEX engines bill alike once a job's labour has its price. */

export type Pauschal = { mode: PauschalMode; aw: number; chf: number }

/** Labour that the user entered as one flat figure, in work units or in money. */
export function getPauschal(payload: JobInput): Pauschal | undefined {
  const { pauschalMode: mode, pauschalAW, pauschalCHF } = payload
  if (mode !== 'AW' && mode !== 'CHF') return undefined
  return { mode, aw: numberOrZero(pauschalAW), chf: numberOrZero(pauschalCHF) }
}

/** Work units set by hand. A panel that is replaced ignores them. */
export function manualUnits(manualAW: unknown, neuTeil: Maybe<boolean>): number | undefined {
  return !neuTeil && isFiniteNumber(manualAW) ? manualAW : undefined
}

export type ExtrasNets = {
  teileNet: number
  teileDiscountable: boolean
  fremdleistungenNet: number
  fremdleistungenDiscountable: boolean
  nebenkostenNet: number
  nebenkostenDiscountable: boolean
  bucketsNet: number
  /** Net with extras, before discount. */
  zwischentotal: number
}

const NOT_BILLED = { teileTotal: 0, fremdleistungenTotal: 0, nebenkostenTotal: 0 }

function addExtras(totalNet: number, payload: JobInput): ExtrasNets {
  const stored = computeBucketFigures(payload, round2)
  const figures = hasExtrasRules(payload) ? stored : { ...stored, ...NOT_BILLED }
  const { teileTotal, fremdleistungenTotal, nebenkostenTotal } = figures
  const bucketsNet = round2(teileTotal + fremdleistungenTotal + nebenkostenTotal)
  return {
    teileNet: teileTotal,
    teileDiscountable: figures.teileDiscountable,
    fremdleistungenNet: fremdleistungenTotal,
    fremdleistungenDiscountable: figures.fremdleistungenDiscountable,
    nebenkostenNet: nebenkostenTotal,
    nebenkostenDiscountable: figures.nebenkostenDiscountable,
    bucketsNet,
    zwischentotal: bucketsNet === 0 ? totalNet : round2(totalNet + bucketsNet),
  }
}

export const toBucketFigures = (result: ExtrasNets): BucketFigures => ({
  teileTotal: result.teileNet,
  teileDiscountable: result.teileDiscountable,
  fremdleistungenTotal: result.fremdleistungenNet,
  fremdleistungenDiscountable: result.fremdleistungenDiscountable,
  nebenkostenTotal: result.nebenkostenNet,
  nebenkostenDiscountable: result.nebenkostenDiscountable,
})

/** The discount leaves out the extras that it does not apply to. */
export function getDiscountBasis(result: ExtrasNets) {
  const { zwischentotal, bucketsNet } = result
  const discountBasis =
    bucketsNet === 0
      ? zwischentotal
      : round2(zwischentotal - sumNonDiscountableBuckets(toBucketFigures(result), round2))
  return { netBeforeDiscount: zwischentotal, discountBasis }
}

/** The extras of a result as the documents list them. */
export function summarizeExtras(
  result: ExtrasNets & { totals?: { demontagePauschalNet?: number } },
) {
  return {
    teileNet: result.teileNet,
    teileDiscounted: result.teileDiscountable,
    fremdleistungenNet: result.fremdleistungenNet,
    fremdleistungenDiscounted: result.fremdleistungenDiscountable,
    nebenkostenNet: result.nebenkostenNet,
    nebenkostenDiscounted: result.nebenkostenDiscountable,
    demontagePauschalNet: result.totals?.demontagePauschalNet ?? 0,
  }
}

export function addVat(net: number, vatFraction: number) {
  const vat = round2(net * vatFraction)
  return { vat, gross: round2(net + vat) }
}

/** From the net of the labour to the bill before VAT, with and without discount. */
export function billWithExtras(
  totalNet: number,
  payload: JobInput,
  discountPercent: number,
  vatFraction: number,
) {
  const extras = addExtras(totalNet, payload)
  const { discountBasis } = getDiscountBasis(extras)
  const noDiscount = addVat(extras.zwischentotal, vatFraction)
  return {
    ...extras,
    discountAmount: discountPercent > 0 ? round2((discountBasis * discountPercent) / 100) : 0,
    noDiscountVat: noDiscount.vat,
    noDiscountGross: noDiscount.gross,
  }
}
