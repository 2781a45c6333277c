import { computeBucketFigures } from '../bucketFigures'
import { computeDemontagePauschalTotal, demontageItemsAwSum } from '../extras'
import { round2 } from '../money'
import { getDemontageRate } from '../regions/regionDefaults'
import { sum } from '../sum'
import type { CustomerInput, JobInput, Maybe, PanelInput, SettingsInput } from '../types'
import { numberOrZero, readNumber, sanitizeObjectArray } from '../values'
import { AUSTRIAN_2025_BANDS, type AustrianColumn } from './austrianTables'
import { getRepairedPanel } from './hailPanels'
import { getDentCounts } from './panelAw'

/** This tariff counts in hours. Fields that say "AW" hold hours too. */

export type AustrianJobInput = JobInput & {
  /** Hours of preparation, set by hand. */
  vorrichtenStd?: number | null
  /** The customer prepares the car himself. */
  vorbereitungBelongsToCustomer?: boolean
  kleinmaterialPercent?: number | null
}

export type AustrianSettingsInput = SettingsInput & { kleinmaterialPercent?: number | null }

export type AustrianPanelResult = {
  panelId: string | undefined
  awLeicht: number
  awMittel: number
  awSchwer: number
  /** Hours billed. */
  totalAW: number
  demontageAW: number
  isAlu: boolean
  outOfRange: boolean
}

const DEFAULT_HOURLY_RATE = 160
const DEFAULT_VAT_RATE = 20
const DEFAULT_KLEINMATERIAL_PERCENT = 2
export const VORRICHTEN_PER_PANEL = 0.2
export const VORRICHTEN_MAX = 1

/** Counts beyond the table cost what its last band says and are flagged. */
export function lookupAustrianAWInfo(
  dentCount: number,
  column: AustrianColumn,
  alu: boolean,
): { aw: number; outOfRange: boolean } {
  if (!(dentCount > 0)) return { aw: 0, outOfRange: false }
  const band = AUSTRIAN_2025_BANDS.find(({ max }) => max >= dentCount)
  const hours = (band ?? AUSTRIAN_2025_BANDS.at(-1))?.[column]
  if (!hours) return { aw: 0, outOfRange: true }
  return { aw: alu ? hours.alu : hours.base, outOfRange: !band }
}

export function hasManualHours(panel: PanelInput): boolean {
  return (panel.manualAW ?? null) !== null
}

export function calculateAustrianPanelAW(panel: PanelInput): AustrianPanelResult {
  const isAlu = Boolean(panel.aluminium || panel.glueTech)
  const repaired = getRepairedPanel(panel)
  const { small, medium, large } = getDentCounts(repaired)
  const leicht = lookupAustrianAWInfo(small, 'leicht', isAlu)
  const mittel = lookupAustrianAWInfo(medium, 'mittel', isAlu)
  const schwer = lookupAustrianAWInfo(large, 'schwer', isAlu)
  return {
    panelId: panel.id,
    awLeicht: leicht.aw,
    awMittel: mittel.aw,
    awSchwer: schwer.aw,
    totalAW: hasManualHours(repaired)
      ? numberOrZero(repaired.manualAW)
      : round2(leicht.aw + mittel.aw + schwer.aw),
    demontageAW: numberOrZero(panel.demontageAW),
    isAlu,
    outOfRange: leicht.outOfRange || mittel.outOfRange || schwer.outOfRange,
  }
}

function countPanelHours(payload: AustrianJobInput, panels: AustrianPanelResult[]): number {
  if (payload.pauschalMode === 'AW') return numberOrZero(payload.pauschalAW) / 10
  return payload.pauschalMode === 'CHF' ? 0 : sum(panels.map((panel) => panel.totalAW))
}

function countHours(payload: AustrianJobInput, panels: AustrianPanelResult[]) {
  const repairedPanelCount = panels.filter((panel) => panel.totalAW > 0).length
  const computedVorrichten = payload.vorbereitungBelongsToCustomer
    ? 0
    : Math.min(repairedPanelCount * VORRICHTEN_PER_PANEL, VORRICHTEN_MAX)
  const totalPanelAW = countPanelHours(payload, panels)
  const totalDemontageAW =
    sum(panels.map((panel) => panel.demontageAW)) + demontageItemsAwSum(payload)
  return {
    totalPanelAW,
    totalDemontageAW,
    repairedPanelCount,
    vorrichtenStd: readNumber(payload.vorrichtenStd) ?? computedVorrichten,
    totalAW: totalPanelAW + totalDemontageAW,
  }
}

function priceLabour(
  payload: AustrianJobInput,
  hours: ReturnType<typeof countHours>,
  ansatz: number,
  demontageAnsatz: number,
) {
  const vorrichtenCost = hours.vorrichtenStd * ansatz
  const demontagePauschalTotal = computeDemontagePauschalTotal(payload, round2)
  const demontageLaborCost = hours.totalDemontageAW * demontageAnsatz + demontagePauschalTotal
  const work =
    demontageAnsatz === ansatz
      ? hours.totalAW * ansatz + demontagePauschalTotal
      : hours.totalPanelAW * ansatz + demontageLaborCost
  const pauschal = payload.pauschalMode === 'CHF' ? numberOrZero(payload.pauschalCHF) : 0
  return {
    vorrichtenCost,
    demontagePauschalTotal,
    demontageLaborCost,
    laborCost: work + vorrichtenCost + pauschal,
  }
}

/** Small material is charged on all labour. */
function priceKleinmaterial(
  payload: AustrianJobInput,
  settings: AustrianSettingsInput,
  laborCost: number,
) {
  const kleinmaterialPercent =
    readNumber(payload.kleinmaterialPercent) ??
    readNumber(settings.kleinmaterialPercent) ??
    DEFAULT_KLEINMATERIAL_PERCENT
  return { kleinmaterialPercent, kleinmaterialAmount: (laborCost * kleinmaterialPercent) / 100 }
}

/** A stored rate of 0 counts as not set. Callers bill sales without VAT from the net. */
function addAustrianVat(
  payload: AustrianJobInput,
  settings: AustrianSettingsInput,
  netAfterDiscount: number,
) {
  const vatRate =
    numberOrZero(payload.mwstRateUsed) || numberOrZero(settings.vatRate) || DEFAULT_VAT_RATE
  const isLiable = settings.mwstPflichtig !== false
  const vatAmount = isLiable ? round2((netAfterDiscount * vatRate) / 100) : 0
  return { vatRate, vatAmount, gross: round2(netAfterDiscount + vatAmount) }
}

export type AustrianEstimateResult = ReturnType<typeof calculateAustrianEstimate>

/** Prices a hail job on the Austrian table. Only VAT and gross are rounded. */
export function calculateAustrianEstimate(
  payload: AustrianJobInput,
  settings: AustrianSettingsInput,
  customer?: Maybe<CustomerInput>,
) {
  const panels = sanitizeObjectArray<PanelInput>(payload.panels, []).map(calculateAustrianPanelAW)
  const hours = countHours(payload, panels)
  const ansatz =
    numberOrZero(payload.hourlyRateUsed) || numberOrZero(settings.hourlyRate) || DEFAULT_HOURLY_RATE
  const demontageAnsatz = getDemontageRate(payload, customer, settings, ansatz)
  const labour = priceLabour(payload, hours, ansatz, demontageAnsatz)
  const material = priceKleinmaterial(payload, settings, labour.laborCost)
  const buckets = computeBucketFigures(payload, round2)
  const { teileTotal, fremdleistungenTotal, nebenkostenTotal } = buckets
  const subtotal =
    labour.laborCost +
    material.kleinmaterialAmount +
    teileTotal +
    fremdleistungenTotal +
    nebenkostenTotal
  const discountPercent = numberOrZero(payload.discountUsed)
  const discountBasis =
    subtotal -
    (buckets.teileDiscountable ? 0 : teileTotal) -
    (buckets.fremdleistungenDiscountable ? 0 : fremdleistungenTotal) -
    (buckets.nebenkostenDiscountable ? 0 : nebenkostenTotal)
  const discountAmount = (discountBasis * discountPercent) / 100
  const netAfterDiscount = subtotal - discountAmount
  return {
    panels,
    ...hours,
    ansatz,
    demontageAnsatz,
    ...labour,
    ...material,
    teileTotal,
    fremdleistungenTotal,
    nebenkostenTotal,
    subtotal,
    discountPercent,
    discountAmount,
    netAfterDiscount,
    ...addAustrianVat(payload, settings, netAfterDiscount),
    hasOutOfRange: panels.some((panel) => panel.outOfRange),
  }
}
