import { computeBucketFigures, sumNonDiscountableBuckets } from '../bucketFigures'
import { billsDemontageInPauschalMode, demontageItemsAwSum } from '../extras'
import { roundChf } from '../money'
import { awToMoney } from '../regions/regions'
import type { Maybe, PanelInput, SettingsInput, Texts } from '../types'
import { numberOrZero, readNumber, sanitizeObjectArray } from '../values'
import type { EstimateCalc, EstimateCalcRow, HailJobInput } from './estimateCalc'
import { billHailWork, getPreparationOverride } from './hailBill'
import { getRepairedPanel, translatePanelName } from './hailPanels'
import type { HailTerms } from './hailTerms'
import { calculatePanelAw, countDents, getDentCounts } from './panelAw'
import type { SwissTariffProfile, SwissTariffRules, SwissTariffs } from './swissTariffs'

export type TariffContext = {
  terms: HailTerms
  tariff: SwissTariffProfile
  tariffs: SwissTariffs
  settings: SettingsInput
  texts: Maybe<Texts>
}

/** The row of a panel. A new part is listed without price; a panel without damage has no row. */
function createRow(
  panel: PanelInput,
  payload: HailJobInput,
  { terms, tariff, tariffs, settings, texts }: TariffContext,
): EstimateCalcRow | undefined {
  const repaired = getRepairedPanel(panel)
  const manualAW = readNumber(repaired.manualAW)
  const hasWork = manualAW !== undefined || countDents(getDentCounts(repaired)) > 0
  if (!hasWork && !panel.neuTeil) return undefined

  const { vdRateUsed, calcRuleVersion } = payload
  const result = calculatePanelAw(
    repaired,
    tariff,
    tariffs,
    settings,
    texts,
    vdRateUsed,
    calcRuleVersion,
  )
  const aw = manualAW ?? result.finalAW
  return {
    panel: panel.customLabel || translatePanelName(panel, texts),
    panelData: panel,
    isCustomPanel: Boolean(panel.customLabel),
    aw,
    baseAW: result.baseAW,
    calculatedAW: result.calculatedAW,
    surcharges: result.surcharges,
    isManual: manualAW !== undefined,
    price: awToMoney(aw, terms.hourlyRate),
    zurichOutOfScope: result.zurichOutOfScope,
    outOfTariff: result.outOfTariff,
  }
}

function getPreparationAW(
  payload: HailJobInput,
  rows: readonly EstimateCalcRow[],
  rules: SwissTariffRules,
): number {
  const hasNoRule = Boolean(payload.pauschalMode) || payload.vorbereitungBelongsToCustomer === true
  const override = getPreparationOverride(payload)
  if (override !== undefined && (hasNoRule || payload.preparationManual === true)) return override
  if (hasNoRule) return 0
  const hasVordrucken = rows.some(({ panelData }) => panelData.vordrucken && !panelData.neuTeil)
  return hasVordrucken ? rules.preparationReducedAW : rules.preparationAW
}

/** Removal work units of the panels and the items. A flat-rate job bills its items at most. */
function getDemontageAW(payload: HailJobInput, panels: readonly PanelInput[]): number {
  const itemsAW = demontageItemsAwSum(payload)
  if (payload.pauschalMode) return billsDemontageInPauschalMode(payload) ? itemsAW : 0
  const panelsAW = panels.reduce(
    (sum, { demontageAW }) => sum + Math.max(numberOrZero(demontageAW), 0),
    0,
  )
  return panelsAW + itemsAW
}

/** The same bill, in which only the extras were rounded on the way. */
function getUnroundedTotals(calc: EstimateCalc, payload: HailJobInput) {
  const buckets = computeBucketFigures(payload, roundChf)
  const beforeDiscount =
    calc.laborCost +
    calc.demontageLaborCost +
    calc.consumables +
    buckets.teileTotal +
    buckets.fremdleistungenTotal +
    buckets.nebenkostenTotal
  const basis = beforeDiscount - sumNonDiscountableBuckets(buckets, roundChf)
  const discount = (basis * calc.discountPercent) / 100
  const subtotal = beforeDiscount - discount
  const vat = subtotal * (calc.effectiveVatRate / 100)
  return { discount, subtotal, vat, grandTotal: subtotal + vat }
}

/** A job priced by a Swiss tariff. The tariffs are in francs, so they round so in every region. */
export function calculateTariffEstimate(
  payload: HailJobInput,
  context: TariffContext,
): EstimateCalc {
  const { terms, tariff } = context
  const panels = [payload.panels, payload.customPanels].flatMap((list) =>
    sanitizeObjectArray<PanelInput>(list, []),
  )
  const breakdown = panels.flatMap((panel) => createRow(panel, payload, context) ?? [])
  const work = {
    panelPrices: breakdown.map(({ price }) => price),
    panelAW: breakdown.reduce((sum, { aw }) => sum + aw, 0),
    preparationAW: getPreparationAW(payload, breakdown, tariff.rules),
    demontageAW: getDemontageAW(payload, panels),
    billsDemontageItems: !payload.pauschalMode || billsDemontageInPauschalMode(payload),
  }
  const calc = billHailWork(payload, terms, work, roundChf, tariff.rules)
  return {
    ...calc,
    ...getUnroundedTotals(calc, payload),
    breakdown,
    currency: tariff.currency,
    zurichOutOfScope: breakdown.some((row) => row.zurichOutOfScope),
    hasOutOfTariff: breakdown.some((row) => row.outOfTariff?.isOutOfTariff),
  }
}
