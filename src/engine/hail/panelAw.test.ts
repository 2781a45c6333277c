import { describe, expect, it, vi } from 'vitest'
import type { PanelInput } from '../types'
import { calculatePanelAw, getOutOfTariffFlags, lookupSwissAw } from './panelAw'
import { verifyVffsLookup, verifyZurichLookup } from './swissTariffChecks'
import { HAIL_PROFILES, type SwissTariffProfile } from './swissTariffs'

const vffs = HAIL_PROFILES['vffs-2025']
const zurich = HAIL_PROFILES['zurich-2024']
const texts = { aluminium: 'Alu', hfSteel: 'HF', glueTech: 'Kleben', vordrucken: 'Vordrücken' }

function dents(small = 0, medium = 0, large = 0): PanelInput {
  return { dentSizes: { small, medium, large } }
}

function panelAw(
  panel: PanelInput,
  { tariff = vffs, version = 6 }: { tariff?: SwissTariffProfile; version?: number } = {},
) {
  return calculatePanelAw(panel, tariff, HAIL_PROFILES, {}, texts, 20, version)
}

describe('lookupSwissAw', () => {
  it.each([
    ['no dents', 0, 'small', vffs, 0],
    ['the last small cell', 609, 'small', vffs, 95],
    ['beyond the small table', 5000, 'small', zurich, 83],
    ['the last medium cell', 199, 'medium', zurich, 88],
    ['beyond the medium table', 200, 'medium', vffs, 111],
    ['a negative count', -1, 'small', vffs, 0],
  ] as const)('%s', (_name, count, size, tariff, aw) => {
    expect(lookupSwissAw(count, size, tariff)).toBe(aw)
  })

  it('agrees with the published values, and the self-checks notice when it does not', () => {
    const log = vi.spyOn(console, 'log').mockReturnValue()
    const group = vi.spyOn(console, 'group').mockReturnValue()
    const warn = vi.spyOn(console, 'warn').mockReturnValue()
    expect(verifyVffsLookup(HAIL_PROFILES)).toBe(true)
    expect(verifyZurichLookup(HAIL_PROFILES)).toBe(true)
    expect(group.mock.calls.flat()).toEqual([
      'VFFS Klein AW Verification',
      'Zürich Klein AW Verification',
    ])
    expect(log).toHaveBeenCalledTimes(8 + 1 + 6 + 1)
    expect(verifyZurichLookup({ 'zurich-2024': vffs })).toBe(false)
    expect(verifyVffsLookup({})).toBe(false)
    expect(warn).toHaveBeenCalledWith('VFFS profile not found for verification')
    vi.restoreAllMocks()
  })
})

describe('calculatePanelAw', () => {
  it.each<[string, PanelInput, { tariff?: SwissTariffProfile; version?: number }, number]>([
    ['one size', dents(108), {}, 39],
    ['whole dents', dents(108.5), {}, 39],
    ['a further large size in full', dents(50, 20, 5), {}, 53.2],
    ['a further large size in part in old jobs', dents(50, 20, 5), { version: 1 }, 49.15],
    ['equal sizes in the order small, medium, large', dents(10, 0, 2), {}, 18],
    ['Zürich between its tables', dents(80, 20), { tariff: zurich }, 41.4],
    ['Zürich halves of a tenth upward', dents(6, 194), { tariff: zurich }, 87],
    ['Zürich with large dents on the VFFS tables', dents(80, 20, 1), { tariff: zurich }, 54.2],
  ])('prices %s', (_name, panel, options, aw) => {
    const result = panelAw(panel, options)
    expect(result).toMatchObject({ finalAW: aw, baseAW: aw, calculatedAW: aw, surcharges: [] })
    expect(result.zurichOutOfScope).toBe(options.tariff === zurich && panel.dentSizes?.large === 1)
  })

  it('compounds the surcharges in their order', () => {
    const panel = { ...dents(30), vordrucken: true, glueTech: true, hfSteel: true, aluminium: true }
    expect(panelAw(panel)).toMatchObject({
      baseAW: 18,
      finalAW: 28.13,
      surcharges: [
        { name: 'Alu', factor: 0.25 },
        { name: 'HF', factor: 0.25 },
        { name: 'Kleben', factor: 0.25 },
        { name: 'Vordrücken', factor: -0.2 },
      ],
    })
  })

  it.each([
    ['the pinned rate', 50, 30, 19.5],
    ['a pinned 0', 0, 30, 39],
    ['the rate of the settings', undefined, 30, 27.3],
    ['20 % without any', undefined, undefined, 31.2],
    ['20 % for a rate that is no number', Number.NaN, 30, 31.2],
    ['at most 100 %', 150, undefined, 0],
  ])('takes %s off for Vordrücken', (_name, pinned, vdRate, aw) => {
    const panel = { ...dents(108), vordrucken: true }
    const result = calculatePanelAw(panel, vffs, HAIL_PROFILES, { vdRate }, texts, pinned, 6)
    expect(result.finalAW).toBe(aw)
  })

  it('gives nothing for a panel without dents', () => {
    const nothing = { finalAW: 0, baseAW: 0, calculatedAW: 0, surcharges: [] }
    const result = panelAw({ aluminium: true })
    expect(result).toEqual({ ...nothing, zurichOutOfScope: false })
  })
})

it.each([
  [650, 0, []],
  [700, 0, ['small_over_699']],
  [0, 250, ['medium_over_199']],
  [700, 200, ['small_over_699', 'medium_over_199']],
])('flags %i small and %i medium dents as %j', (small, medium, outOfTariffReasons) => {
  expect(getOutOfTariffFlags(dents(small, medium, 999))).toEqual({
    isOutOfTariff: outOfTariffReasons.length > 0,
    outOfTariffReasons,
    flags: { small: small > 699, medium: medium > 199, large: false },
  })
})
