import { describe, expect, it } from 'vitest'
import { round2, roundChf } from '../money'
import { sum } from '../sum'
import { calculateParkBvat, computeBvatItemAw } from './parkBvat'
import { calculateParkDamage, calculateParkDamageForRecord, type ParkJobInput } from './parkDamage'
import type { ParkDamageItem } from './parkItems'
import {
  defaultParkBvatSettings,
  defaultParkSmartSettings,
  resolveEffectiveParkBvatSettings,
  resolveParkBvatSettings,
  resolveParkSmartSettings,
} from './parkSettings'
import {
  calculateParkSmart,
  calculateSmartPanel,
  computeSmartItemAw,
  smartPrepAwIncrement,
  smartRepairResultFactor,
} from './parkSmart'

const bvat = defaultParkBvatSettings()
const smart = defaultParkSmartSettings()

function price(
  payload: ParkJobInput,
  { discountPercent = 0, vatRatePct = 0, round = roundChf } = {},
) {
  return calculateParkDamage({ payload, roundFn: round, ansatz: 145, discountPercent, vatRatePct })
}

/** One damage on each of several panels. */
function damagedPanels(count: number): ParkDamageItem[] {
  return Array.from({ length: count }, (_, index) => ({ panelName: `P${index}`, dentCount: 1 }))
}

describe('mode BVAT', () => {
  const item: ParkDamageItem = {
    panelName: 'Motorhaube',
    bvatSize: 30,
    bvatMerkmale: ['KLEBE'],
    dentCount: 2,
    bvatPaintRequired: true,
  }

  it('prices size, features, paint and preparation', () => {
    const result = price({ parkPricingMode: 'BVAT', parkDamageItems: [item] })
    expect(result).toMatchObject({ totalAW: 14, itemsTotal: 203, prepAw: 2, prepCost: 29 })
  })

  it('reduces the whole panel when one line needs paint', () => {
    const other = { ...item, panelName: ' Motorhaube ', bvatPaintRequired: false, dentCount: 2.7 }
    const { perPanel } = calculateParkBvat([other, item], bvat)
    expect(perPanel).toEqual([
      { panelName: 'Motorhaube', rawAw: 40, netAw: 24, paintRequired: true },
    ])
  })

  it('bills each line as it shows it: paint of one line reduces all of its panel', () => {
    const plain = { panelName: 'Dach', bvatSize: 20, dentCount: 1 }
    const lines = [plain, { ...plain, bvatPaintRequired: true }]
    const shown = lines.map((line) => computeBvatItemAw(line, lines, bvat))
    expect(sum(shown)).toBeCloseTo(7.2, 10)
    expect(calculateParkBvat(lines, bvat).itemsAw).toBeCloseTo(7.2, 10)
  })

  it('counts features and sizes that it does not know as 0', () => {
    const odd = { dentCount: '3', bvatSize: 35, bvatMerkmale: ['RAND', 'constructor'] }
    expect(calculateParkBvat([odd], bvat).itemsAw).toBe(0)
  })

  it('caps the preparation', () => {
    expect(calculateParkBvat(damagedPanels(4), bvat).prepAw).toBe(6)
    expect(calculateParkBvat([{ panelName: 'Dach', dentCount: 0 }], bvat).prepAw).toBe(0)
  })
})

describe('mode SMART', () => {
  const door: ParkDamageItem = {
    panelName: 'Tür VL',
    bvatSize: 20,
    bvatMerkmale: ['KANTE'],
    dentCount: 3,
    repairResult: 85,
  }

  it('prices further dents and incomplete repairs lower', () => {
    const payload = { parkPricingMode: 'SMART', parkDamageItems: [door] }
    const result = price(payload)
    expect(result.totalAW).toBeCloseTo(19.805, 10)
    expect(result).toMatchObject({ itemsTotal: 287.15, zwischentotal: 287.15, prepCost: 72.5 })
    expect(price({ ...payload, parkWholesale: true }).zwischentotal).toBe(215.35)
  })

  it('counts the dents of a panel across its lines', () => {
    const line = { panelName: 'Dach', bvatSize: 10, dentCount: 2 }
    const panel = calculateSmartPanel([line, { ...line, panelName: 'Dach ' }], smart)
    expect(panel.netAw).toBeCloseTo(3 * (1 + 0.7 + 0.65 + 0.6), 10)
  })

  it('bills each line as it shows it', () => {
    const pair = { bvatSize: 20, dentCount: 2 }
    expect(computeSmartItemAw(pair, [pair], smart)).toBeCloseTo(6.8, 10)
    const lines = [
      pair,
      { bvatSize: 40, dentCount: 3, repairResult: 85 },
      { ...pair, dentCount: 1 },
    ]
    for (const bvatPaintRequired of [false, true]) {
      const panel = lines.map((line) => ({ ...line, bvatPaintRequired }))
      const shown = panel.map((line) => computeSmartItemAw(line, panel, smart))
      expect(sum(shown)).toBeCloseTo(calculateSmartPanel(panel, smart).netAw, 10)
    }
  })

  it('survives a count of a trillion dents', () => {
    const panel = calculateSmartPanel([{ bvatSize: 10, dentCount: 1e12 }], smart)
    expect(panel.rawAw).toBe(3e12)
    expect(panel.netAw).toBeCloseTo(3 * (1 + 0.7 + 0.65 + 0.6 * (1e12 - 3)), -1)
  })

  it.each([
    [95, 0.95],
    [80, 0.9],
    [75, 0.8],
    [40, 0.8],
    [0, 1],
    [undefined, 1],
  ])('takes a repair result of %s as factor %s', (repairResult, factor) => {
    expect(smartRepairResultFactor({ repairResult }, smart)).toBe(factor)
  })

  it('prepares the first panel in full and further ones for less', () => {
    const prep = (panels: number) => calculateParkSmart(damagedPanels(panels), smart).prepAw
    expect([0, 1, 2, 3, 4, 6].map(prep)).toEqual([0, 5, 7, 9, 10, 10])
    const shares = [-1, 0, 1, 2, 3, 4, 5].map((index) => smartPrepAwIncrement(index, 5, smart))
    expect(shares).toEqual([0, 5, 2, 2, 1, 0, 0])
  })

  it('takes a preparation typed by the user, also one of 0', () => {
    const prep = (typed: number) => calculateParkSmart(damagedPanels(1), smart, typed).prepAw
    expect([prep(0), prep(3.5), prep(-1)]).toEqual([0, 3.5, 5])
  })
})

describe('the other modes', () => {
  const items = [
    { priceCHF: 100, awValue: 10 },
    { priceCHF: '50.5', awValue: '2' },
    { priceCHF: ' ' },
  ]
  const surcharges = [
    { type: 'Vorbereitung', priceCHF: 50 },
    { type: 'Anfahrt', priceCHF: '20' },
  ]
  const job = { parkDamageItems: items, parkSurcharges: surcharges, parkFlatPriceCHF: '300' }

  it.each([
    [undefined, 150.5, 70, 0],
    ['anything', 150.5, 70, 0],
    ['FLAT', 300, 70, 0],
    ['AW_BASED', 174, 70, 12],
    ['BVAT', 0, 20, 0],
    ['SMART', 0, 20, 0],
  ])('prices mode %s', (parkPricingMode, itemsTotal, surchargesTotal, totalAW) => {
    const result = price({ ...job, parkPricingMode, parkWholesale: parkPricingMode !== 'SMART' })
    expect(result).toMatchObject({ itemsTotal, surchargesTotal, totalAW })
    expect(result.zwischentotal).toBe(itemsTotal + surchargesTotal)
  })

  it('takes service lines in place of surcharges in the dent table', () => {
    const payload: ParkJobInput = {
      parkPricingMode: 'DENT_TABLE',
      parkSurcharges: surcharges,
      parkDentItems: [
        {
          sizeCm: 3.5,
          depthId: 'depth-medium',
          surchargeIds: ['other-aluminium', 'other-fabricated-access'],
        },
      ],
      parkDentPanelRR: [{ items: [{ hours: 0.3 }, { hours: 0.2 }] }],
      parkDentServices: [
        { serviceId: 'svc-mobile-repair', enabled: true },
        { serviceId: 'svc-estimate-fee', enabled: true },
      ],
    }
    const result = price(payload, { round: round2 })
    expect(result).toMatchObject({ itemsTotal: 365, surchargesTotal: -16, zwischentotal: 349 })
  })

  it('rounds discount and VAT step by step', () => {
    const payload = { parkPricingMode: 'FLAT', parkFlatPriceCHF: 333.33 }
    expect(price(payload, { discountPercent: 7, vatRatePct: 8.1 })).toMatchObject({
      zwischentotal: 333.35,
      roundedDiscount: 23.35,
      afterDiscount: 310,
      vat: 25.1,
      gross: 335.1,
      noDiscountVat: 27,
      noDiscountGross: 360.35,
    })
  })
})

describe('stored parking jobs', () => {
  const context = { defaultVatRate: 8.1, region: 'CH', vatLiable: true }
  const job: ParkJobInput = { parkPricingMode: 'AW_BASED', parkDamageItems: [{ awValue: 10 }] }

  it('takes the pinned rates; a VAT of 0 is one, an hourly rate of 0 is none', () => {
    const gross = (pinned: ParkJobInput) =>
      calculateParkDamageForRecord({ ...job, ...pinned }, context).gross
    expect(gross({})).toBe(156.75)
    expect(gross({ parkAnsatz: 0 })).toBe(156.75)
    expect(gross({ parkAnsatz: 100 })).toBe(108.1)
    expect(gross({ mwstRateUsed: 0 })).toBe(145)
  })

  it('charges no VAT where none is due, and the rate of the region without any other', () => {
    expect(calculateParkDamageForRecord(job, { ...context, vatLiable: false }).vat).toBe(0)
    const german = { defaultVatRate: Number.NaN, region: 'DE', vatLiable: true }
    expect(calculateParkDamageForRecord(job, german).gross).toBe(172.55)
  })

  it('rounds by currency and region', () => {
    const flat = { parkPricingMode: 'FLAT', parkFlatPriceCHF: 10.02, mwstRateUsed: 0 }
    const gross = (parkCurrencyCode: string) =>
      calculateParkDamageForRecord({ ...flat, parkCurrencyCode }, context).gross
    expect([gross('EUR'), gross('CHF')]).toEqual([10.02, 10])
  })

  it('prices by the pinned settings, else by the defaults', () => {
    const payload: ParkJobInput = { parkPricingMode: 'SMART', parkDamageItems: damagedPanels(1) }
    const prepAw = (pinned: ParkJobInput) =>
      calculateParkDamageForRecord({ ...payload, ...pinned }, context).prepAw
    expect([prepAw({}), prepAw({ parkSmartSettings: { firstPanelAw: 8 } })]).toEqual([5, 8])
  })
})

describe('settings of the feature modes', () => {
  it('lays an override over the defaults but keeps the repair thresholds', () => {
    const override = JSON.parse(
      '{"sizeAw":{"30":9},"merkmalAw":{"RAND":4},"prepAwCap":"x","dent2DiscountPct":0,"repairTier1ThresholdPct":50}',
    )
    const resolved = resolveParkSmartSettings({ parkSmartSettings: override })
    expect(resolved).toEqual({
      ...smart,
      sizeAw: { ...smart.sizeAw, 30: 9 },
      merkmalAw: { ...smart.merkmalAw, RAND: 4 },
      dent2DiscountPct: 0,
    })
    expect(resolveParkBvatSettings('DE', { parkBvatSettings: null })).toEqual(bvat)
  })

  it('uses the settings of the business for new jobs only', () => {
    const user = { parkBvatSettings: { prepAwCap: 20 } }
    const cap = (pinned: { prepAwCap: number } | undefined, isStored: boolean) =>
      resolveEffectiveParkBvatSettings('CH', pinned, user, isStored).prepAwCap
    expect([cap({ prepAwCap: 8 }, false), cap(undefined, true), cap(undefined, false)]).toEqual([
      8, 6, 20,
    ])
  })

  it('counts every SMART feature one unit below the catalogue', () => {
    expect(smart.merkmalAw).toEqual({
      HOCHFEST: 3,
      KLEBE: 2,
      GREIFZONE: 1,
      KANTE: 3,
      SPITZE: 1,
      UEBERDEHNT: 3,
      POLIERT: 1,
      RAND: 1,
      KERBE: 2,
      ZUGANG: 2,
      INDUKTION: 3,
    })
  })
})
