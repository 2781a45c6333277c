import { describe, expect, it } from 'vitest'
import type { PanelInput } from '../types'
import {
  type AustrianJobInput,
  calculateAustrianEstimate,
  lookupAustrianAWInfo,
} from './austrianEngine'
import { toSwissCalcShim } from './toSwissCalcShim'

const hood: PanelInput = { id: 'hood', nameKey: 'panelHood', dentSizes: { small: 12, medium: 3 } }

function repaired(count: number): PanelInput[] {
  return Array.from({ length: count }, () => hood)
}

describe('lookupAustrianAWInfo', () => {
  it.each([
    [1, 'leicht', false, 0.14, false],
    [1, 'leicht', true, 0.17, false],
    [0, 'schwer', false, 0, false],
    [3.5, 'mittel', false, 0.72, false],
    [600, 'leicht', false, 5.3, false],
    [601, 'leicht', false, 5.3, true],
    [300, 'schwer', true, 14.95, false],
    [301, 'schwer', false, 0, true],
    [700, 'schwer', false, 0, true],
  ] as const)('%d dents, %s, alu %s: %d hours', (count, column, alu, aw, outOfRange) => {
    expect(lookupAustrianAWInfo(count, column, alu)).toEqual({ aw, outOfRange })
  })
})

describe('calculateAustrianEstimate', () => {
  it('prices a job', () => {
    const result = calculateAustrianEstimate({ panels: [hood] }, {})
    expect(result).toMatchObject({ totalPanelAW: 1.22, vorrichtenStd: 0.2, vatAmount: 46.35 })
    expect(result.laborCost).toBeCloseTo(227.2, 9)
    expect(result.kleinmaterialAmount).toBeCloseTo(4.544, 9)
    expect(result.netAfterDiscount).toBeCloseTo(231.744, 9)
    expect(result.gross).toBe(278.09)
  })

  it.each<[string, AustrianJobInput, number]>([
    ['at most an hour', { panels: repaired(6) }, 1],
    ['none when set to 0', { panels: repaired(6), vorrichtenStd: 0 }, 0],
    ['none by the customer', { panels: [hood], vorbereitungBelongsToCustomer: true }, 0],
    ['as set', { panels: [hood], vorbereitungBelongsToCustomer: true, vorrichtenStd: 0.5 }, 0.5],
    ['none for panels billed at 0', { panels: [{ ...hood, manualAW: 0 }] }, 0],
  ])('prepares: %s', (_, payload, hours) => {
    expect(calculateAustrianEstimate(payload, {}).vorrichtenStd).toBe(hours)
  })

  it.each<[string, AustrianJobInput, object]>([
    ['a pinned VAT rate of 0 as not set', { mwstRateUsed: 0 }, { vatRate: 19 }],
    ['an hourly rate of 0 as not set', { hourlyRateUsed: 0 }, { ansatz: 150 }],
    ['small material of 0 as a value', { kleinmaterialPercent: 0 }, { kleinmaterialAmount: 0 }],
    [
      'a flat figure in units of 6 minutes',
      { pauschalMode: 'AW', pauschalAW: 25 },
      { totalAW: 2.5 },
    ],
  ])('takes %s', (_, payload, expected) => {
    const settings = { vatRate: 19, hourlyRate: 150, kleinmaterialPercent: 3 }
    expect(calculateAustrianEstimate({ panels: [], ...payload }, settings)).toMatchObject(expected)
  })

  it('bills only the removal of a panel that is replaced', () => {
    const newHood = { ...hood, neuTeil: true, demontageAW: 1 }
    const panels = [newHood, { ...newHood, manualAW: 2 }, { ...newHood, dentSizes: { large: 301 } }]
    expect(calculateAustrianEstimate({ panels }, {})).toMatchObject({
      totalPanelAW: 0,
      totalDemontageAW: 3,
      vorrichtenStd: 0,
      laborCost: 480,
      hasOutOfRange: false,
    })
  })

  it('reads manual hours as a number', () => {
    const manual = (manualAW: unknown) => JSON.parse(JSON.stringify({ ...hood, manualAW }))
    const panels = [manual('1.5'), manual('viel'), manual(null)]
    const { panels: results } = calculateAustrianEstimate({ panels }, {})
    expect(results.map((panel) => panel.totalAW)).toEqual([1.5, 0, 1.22])
  })

  it('skips what an import left between the panels', () => {
    const panels = [JSON.parse('null'), hood]
    expect(calculateAustrianEstimate({ panels }, {}).totalPanelAW).toBe(1.22)
    expect(toSwissCalcShim({ panels }, {}, {}).calc.breakdown).toMatchObject([{ aw: 1.22 }])
  })

  it('bills removal at its own rate', () => {
    const payload: AustrianJobInput = {
      panels: [{ ...hood, manualAW: 2, demontageAW: 1 }],
      demontageItems: [{ aw: 0.5 }, { amount: 30 }],
      demontageRateUsed: 100,
      vorrichtenStd: 0,
    }
    const result = calculateAustrianEstimate(payload, {})
    expect(result).toMatchObject({ totalDemontageAW: 1.5, demontageLaborCost: 180, laborCost: 500 })
    const atOneRate = calculateAustrianEstimate({ ...payload, demontageRateUsed: null }, {})
    expect(atOneRate.laborCost).toBe(590)
  })

  it('keeps extras out of the discount and bills them in every job', () => {
    const payload: AustrianJobInput = {
      pauschalMode: 'CHF',
      pauschalCHF: 1000,
      kleinmaterialPercent: 0,
      nebenkosten: [{ label: 'Fahrt', price: 100 }],
      discountUsed: 10,
    }
    const settings = { mwstPflichtig: false, vatRate: 20 }
    expect(calculateAustrianEstimate(payload, settings)).toMatchObject({
      subtotal: 1100,
      discountAmount: 100,
      vatAmount: 0,
      gross: 1000,
    })
  })
})

describe('toSwissCalcShim', () => {
  const texts = { panelHood: 'Motorhaube' }

  it('lists panels with dents, new parts and removal, in hours', () => {
    const panels: PanelInput[] = [
      { ...hood, aluminium: true, glueTech: true },
      { id: 'roof', nameKey: 'panelRoof', manualAW: 2 },
      { id: 'doorFL', nameKey: 'panelDoorFL', neuTeil: true },
      { id: 'doorFR', dentSizes: { large: 301 } },
    ]
    const { profile, calc } = toSwissCalcShim({ panels }, {}, texts)
    expect(profile.currency).toBe('EUR')
    expect(calc.totalAW).toBe(3.49)
    expect(calc.breakdown).toMatchObject([
      { panel: 'Motorhaube', aw: 1.49, dentTotal: 15, outOfTariff: null, isManual: false },
      { panel: 'panelDoorFL', aw: 0 },
      { panel: 'doorFR', aw: 0, outOfTariff: { isOutOfTariff: true } },
    ])
    expect(calc.breakdown[0]?.surcharges).toEqual([
      { name: 'Aluminium', factor: 0, _label: 'ALU' },
      { name: 'Klebetechnik', factor: 0, _label: 'Klebe' },
    ])
  })

  it("takes the customer's hourly rate unless the job has one", () => {
    const customer = { hourlyRateByProfile: { austrian_2025: 130 } }
    const payload = { profileId: 'austrian_2025', panels: [hood] }
    const rate = (job: AustrianJobInput) =>
      toSwissCalcShim(job, {}, texts, customer).calc.effectiveHourlyRate
    expect(rate(payload)).toBe(130)
    expect(rate({ ...payload, hourlyRateUsed: 170 })).toBe(170)
  })
})
