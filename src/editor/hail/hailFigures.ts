import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import { computeVat, round2 } from '../../engine/money'
import type { JobFigures } from '../shared/jobFigures'

/** All of them are the engine's own, so that the gross is the one that the save stores. */
export const getSwissFigures = (calc: EstimateCalc): JobFigures => ({
  discountPercent: calc.effectiveDiscountPercent,
  vatPercent: calc.effectiveVatRate,
  before: splitGross(calc.noDiscountTotalRounded, calc.zwischentotalRounded),
  after: splitGross(calc.grandTotalRounded, calc.subtotalAfterDiscountRounded),
})

const splitGross = (gross: number, net: number) => ({ net, vat: round2(gross - net), gross })

export function getAustrianFigures(result: AustrianEstimateResult, vatPercent: number): JobFigures {
  return {
    discountPercent: result.discountPercent,
    vatPercent,
    before: addVat(result.subtotal, vatPercent),
    after: addVat(result.netAfterDiscount, vatPercent),
  }
}

/** The engine rounds no net; on screen it has to add up with the VAT. */
function addVat(exactNet: number, vatPercent: number) {
  const { vatAmount: vat, gross: exactGross } = computeVat(exactNet, vatPercent, round2)
  const gross = round2(exactGross)
  return { net: round2(gross - vat), vat, gross }
}
