import { round2 } from '../money'
import { getCustomerHourlyRate } from '../regions/regionDefaults'
import type { CustomerInput, Maybe, PanelInput, Texts } from '../types'
import { numberOrZero, ownEntry, sanitizeObjectArray } from '../values'
import {
  type AustrianEstimateResult,
  type AustrianJobInput,
  type AustrianPanelResult,
  type AustrianSettingsInput,
  calculateAustrianEstimate,
  calculateAustrianPanelAW,
  hasManualHours,
  lookupAustrianAWInfo,
} from './austrianEngine'
import { getRepairedPanel } from './hailPanels'
import { countDents, getDentCounts } from './panelAw'

const PROFILE = { id: 'austrian_2025', name: 'Österreich 2025', currency: 'EUR' }

/** Only names: the aluminium column of the table already holds the surcharge. */
function listSurcharges({ aluminium, glueTech }: PanelInput) {
  const surcharges: { name: string; factor: number; _label: string }[] = []
  if (aluminium) surcharges.push({ name: 'Aluminium', factor: 0, _label: 'ALU' })
  if (glueTech) surcharges.push({ name: 'Klebetechnik', factor: 0, _label: 'Klebe' })
  return surcharges
}

function makeRow(panel: PanelInput, result: AustrianPanelResult, ansatz: number, texts: Texts) {
  const repaired = getRepairedPanel(panel)
  return {
    panel: ownEntry(texts, panel.nameKey) || panel.nameKey || panel.id || '',
    panelData: panel,
    aw: result.totalAW,
    price: result.totalAW * ansatz,
    surcharges: listSurcharges(repaired),
    isManual: hasManualHours(repaired),
    outOfTariff: result.outOfRange
      ? { isOutOfTariff: true, outOfTariffReasons: [], flags: {} }
      : null,
    zurichOutOfScope: false,
    dentTotal: countDents(getDentCounts(repaired)),
  }
}

function isListed(panel: PanelInput): boolean {
  const dents = countDents(getDentCounts(panel))
  return dents > 0 || Boolean(panel.neuTeil) || numberOrZero(panel.demontageAW) > 0
}

function makeBreakdown(payload: AustrianJobInput, result: AustrianEstimateResult, texts: Texts) {
  return sanitizeObjectArray<PanelInput>(payload.panels, []).flatMap((panel, index) => {
    const priced = result.panels[index]
    return priced && isListed(panel) ? [makeRow(panel, priced, result.ansatz, texts)] : []
  })
}

/**
 * An Austrian job in the shape of the Swiss calculation, so that both print on the same page. Its
 * work units are hours.
 */
export function toSwissCalcShim(
  payload: AustrianJobInput,
  settings: AustrianSettingsInput,
  texts: Texts,
  rateCustomer?: Maybe<CustomerInput>,
) {
  const customerRate = getCustomerHourlyRate(rateCustomer, payload.profileId)
  const hourlyRateUsed = numberOrZero(payload.hourlyRateUsed) || customerRate
  const result = calculateAustrianEstimate({ ...payload, hourlyRateUsed }, settings, rateCustomer)
  const calc = {
    breakdown: makeBreakdown(payload, result, texts),
    totalAW: result.totalPanelAW,
    preparationAW: result.vorrichtenStd,
    effectiveHourlyRate: result.ansatz,
    effectiveDiscountPercent: result.discountPercent,
    discountPercent: result.discountPercent,
    effectiveVatRate: result.vatRate,
    consumables: result.kleinmaterialAmount,
    teileTotal: result.teileTotal,
    fremdleistungenTotal: result.fremdleistungenTotal,
    nebenkostenTotal: result.nebenkostenTotal,
    demontageAW: result.totalDemontageAW,
    demontageLaborCost: result.demontageLaborCost,
    demontagePauschalTotal: result.demontagePauschalTotal,
    effectiveDemontageRate: result.demontageAnsatz,
    subtotalAfterDiscountRounded: round2(result.netAfterDiscount),
    vatAmount: result.vatAmount,
    grandTotalRounded: result.gross,
    zurichOutOfScope: false,
    hasOutOfTariff: result.hasOutOfRange,
  }
  return { profile: PROFILE, calc }
}

export const austrianTariffModule = {
  calculateAustrianEstimate,
  calculateAustrianPanelAW,
  lookupAustrianAWInfo,
  toSwissCalcShim,
}
