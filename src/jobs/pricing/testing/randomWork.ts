/*
 * Makes random but repeatable jobs and payment models for tests. A test creates one generator from
 * a seed and passes it to the builders, which all advance the same state, so the order of the
 * calls decides what each of them returns. Payloads are filled for several pricing modes or
 * tariffs at once, and the mode or profile decides which fields count.
 */
import type { JobPayload } from '../../../records/types/estimate'
import type { PaymentModel } from '../../../records/types/paymentModel'

/** The same reports in each run. */
export function createRandom(seed: number) {
  // Has to start above 0, because 0 would repeat itself forever.
  let state = seed
  return (limit: number) => {
    state = (state * 48271) % 2147483647
    return state % limit
  }
}

export type Random = ReturnType<typeof createRandom>

/**
 * Takes one draw. The list must not be empty: the cast would hide the undefined that comes back.
 */
export const pick = <Item>(random: Random, items: readonly Item[]) =>
  items[random(items.length)] as Item

export const REGIONS = [
  { region: 'CH', currency: 'CHF', vatRate: 8.1, tariffs: ['xqb', 'bvat_2025'] },
  { region: 'DE', currency: 'EUR', vatRate: 19, tariffs: ['bvat_2025', 'upex_2026', 'xqb'] },
  { region: 'AT', currency: 'EUR', vatRate: 20, tariffs: ['austrian_2025', 'bvat_2025'] },
] as const

const PARK_MODES = ['FLAT', 'ITEMIZED', 'AW_BASED', 'BVAT', 'SMART', 'DENT_TABLE'] as const

export function createParking(random: Random): JobPayload {
  // Drops none, one or two from the front, so at least the item with id 3 remains.
  const parkDamageItems = [1, 2, 3].slice(random(3)).map((id) => ({
    id: String(id),
    panelName: 'Dach',
    awValue: random(500) / 10,
    priceCHF: random(50000) / 100,
    dentCount: random(5) + 1,
    bvatSize: pick(random, [10, 20, 30]),
  }))
  return {
    parkPricingMode: pick(random, PARK_MODES),
    parkFlatPriceCHF: random(200000) / 100,
    parkDamageItems,
    parkSurcharges: random(2) ? [{ id: 's', type: 'other', priceCHF: random(9000) / 100 }] : [],
    parkDentItems: [{ id: 'd', panelName: 'Dach', sizeCm: random(9) + 1, depthId: 'medium' }],
    parkDiscountPercent: random(3) * 7.5,
    parkAnsatz: 90 + random(90),
  }
}

export function createHail(random: Random, profileId: string): JobPayload {
  // Counts for each tariff are drawn whatever the profile is. Two thirds of the panels have no
  // manual units, and 0 is a possible entry too.
  const panels = ['roof', 'hood', 'doorFL'].map((id) => ({
    id,
    nameKey: id,
    dentSizes: { small: random(90), medium: random(30), large: random(9) },
    bvatDentCounts: { s10: random(40), s20: random(20), s30: random(8) },
    upexBands: { c10: random(40), c20: random(20) },
    aluminium: random(4) === 0,
    vordrucken: random(5) === 0,
    manualAW: random(3) === 0 ? random(900) / 10 : null,
    manualHours: random(3) === 0 ? random(900) / 100 : null,
    demontageAW: random(2) * (random(120) / 10),
  }))
  // Repeated entries weigh the choice: no discount in two of five jobs, and a flat figure in units
  // or in francs in one of six each.
  return {
    ...(profileId !== 'xqb' && { profileId }),
    panels,
    discountUsed: pick(random, [0, 0, 5, 12.5, 33]),
    hourlyRateUsed: 90 + random(9000) / 100,
    demontageItems: random(3) ? [] : [{ label: 'Dachhimmel', aw: random(200) / 10 }],
    pauschalMode: pick(random, ['', '', '', '', 'AW', 'CHF'] as const),
    pauschalAW: random(4000) / 10,
    pauschalCHF: random(400000) / 100,
  }
}

/**
 * Percentage is listed twice and so makes up half of the models. The share of the consumables is
 * an absent key when it isn't drawn, not an undefined one.
 */
export const createModel = (random: Random): PaymentModel => ({
  type: pick(random, ['aw_rate', 'percentage', 'percentage', 'fixed'] as const),
  awRate: 60 + random(8000) / 100,
  percentage: 30 + random(7000) / 100,
  fixedAmount: random(90000) / 100,
  subGetsConsumables: random(2) === 0,
  subGetsVorbereitung: random(2) === 0,
  ...(random(2) === 0 && { consumablesSharePct: random(100) }),
})
