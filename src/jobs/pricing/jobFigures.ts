/*
 * Turns the result of whichever tariff priced a job into one shape: net, VAT and gross, before and
 * after the discount. `getJobFigures` reads the two percentages from the pins, and `readBill`
 * picks the converter by the result that is present. Amounts are taken from the engine where it
 * has them; a missing part is derived so that net and VAT add up to the gross.
 */
import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import { computeVat, round2 } from '../../engine/money'
import type { ParkDamageResult } from '../../engine/parking/parkDamage'
import { numberOrZero } from '../../engine/values'
import type { JobTotals } from './jobTotals'

type Amounts = { net: number; vat: number; gross: number }

/** What a job costs, as every screen shows it. */
export type JobFigures = {
  discountPercent: number
  /** 0 where no VAT is charged. */
  vatPercent: number
  before: Amounts
  after: Amounts
}

type Bill = Pick<JobFigures, 'before' | 'after'>

/**
 * VAT is the difference and not a percentage of the net, so the three can't drift apart: 108.10
 * gross and 100.00 net leave 8.10. Rounding removes the floating point residue of the subtraction.
 */
const splitGross = (gross: number, net: number) => ({ net, vat: round2(gross - net), gross })

const billSwiss = (calc: EstimateCalc): Bill => ({
  before: splitGross(calc.noDiscountTotalRounded, calc.zwischentotalRounded),
  after: splitGross(calc.grandTotalRounded, calc.subtotalAfterDiscountRounded),
})

/** The engine rounds no net; on screen it has to add up with the VAT. */
function addVat(exactNet: number, vatPercent: number) {
  // Gross and VAT are rounded first and the net follows from them: 100.004 at 20% gives 20.00 VAT,
  // 120.00 gross and so 100.00 net.
  const { vatAmount: vat, gross: exactGross } = computeVat(exactNet, vatPercent, round2)
  const gross = round2(exactGross)
  return { net: round2(gross - vat), vat, gross }
}

const billAustrian = (result: AustrianEstimateResult, vatPercent: number): Bill => ({
  before: addVat(result.subtotal, vatPercent),
  after: addVat(result.netAfterDiscount, vatPercent),
})

const billParking = (parking: ParkDamageResult): Bill => ({
  before: {
    net: parking.zwischentotal,
    vat: parking.noDiscountVat,
    gross: parking.noDiscountGross,
  },
  after: { net: parking.afterDiscount, vat: parking.vat, gross: parking.gross },
})

const billEuro = (bill: NonNullable<JobTotals['bvat'] | JobTotals['upex']>): Bill => ({
  before: { net: bill.zwischentotal, vat: bill.noDiscountVat, gross: bill.noDiscountGross },
  after: {
    net: bill.netAfterDiscount,
    vat: bill.vatAfterDiscount,
    gross: bill.grossAfterDiscount,
  },
})

const NOTHING: Amounts = { net: 0, vat: 0, gross: 0 }

type Priced = Pick<JobTotals, 'pins' | 'bvat' | 'upex' | 'parking'> & {
  calc?: EstimateCalc | undefined
  austrian?: AustrianEstimateResult | undefined
}

/**
 * The first result present decides, with the Swiss one last. A job whose engine failed has none
 * and gets zeros, though its percentages still come from the pins.
 */
function readBill({ parking, austrian, bvat, upex, calc }: Priced, vatPercent: number): Bill {
  if (parking) return billParking(parking)
  if (austrian) return billAustrian(austrian, vatPercent)
  const euro = bvat ?? upex
  if (euro) return billEuro(euro)
  return calc ? billSwiss(calc) : { before: NOTHING, after: NOTHING }
}

/** All of them are the engine's own, so that the gross is the one that the save stores. */
export function getJobFigures(totals: Priced): JobFigures {
  const { mwstRateUsed, discountUsed, parkDiscountPercent } = totals.pins
  const vatPercent = numberOrZero(mwstRateUsed)
  // `??` lets a `discountUsed` of 0 stand; `parkDiscountPercent` counts only where the pins have
  // no `discountUsed`.
  const discountPercent = numberOrZero(discountUsed ?? parkDiscountPercent)
  return { discountPercent, vatPercent, ...readBill(totals, vatPercent) }
}
