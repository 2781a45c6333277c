/*
 * Prices one job for each of five tariffs and checks that the figures for the screen agree with
 * the total that is stored. The jobs share discount and VAT rate, so one set of expectations fits
 * them all.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { JobPayload } from '../../records/types/estimate'
import { computeJobTotals } from '../computeJobTotals'
import { newJob } from '../newJob'
import { getJobFigures } from './jobFigures'

const SETTINGS = { region: 'CH', vatRate: 8.1, hourlyRate: 152 }

const HAIL: JobPayload = {
  ...newJob('HAGEL', SETTINGS),
  panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 37, medium: 5, large: 1 } }],
  discountUsed: 7.5,
}

/**
 * Parking jobs hold their discount in a field of their own, yet it has to come out as the same
 * `discountPercent`.
 */
const PARKING: JobPayload = {
  ...newJob('PARKSCHADEN', SETTINGS),
  parkPricingMode: 'AW_BASED',
  parkDamageItems: [{ id: 'd', panelName: 'Dach', awValue: 13 }],
  parkDiscountPercent: 7.5,
}

test.each([
  ['Swiss', HAIL],
  ['Austrian', { ...HAIL, profileId: 'austrian_2025' }],
  ['German', { ...HAIL, profileId: 'bvat_2025', panels: [{ id: 'roof', manualAW: 37 }] }],
  ['UPEX', { ...HAIL, profileId: 'upex_2026', panels: [{ id: 'roof', upexBands: { c10: 37 } }] }],
  ['parking', PARKING],
])('net and VAT of a %s job add up to the total that is stored', (_, payload) => {
  const totals = computeJobTotals(payload, {
    customer: undefined,
    rateCustomer: undefined,
    unlistedCustomer: undefined,
    settings: SETTINGS,
    ownSettings: SETTINGS,
    texts: de.t,
    isStored: true,
  })
  const { before, after, discountPercent, vatPercent } = getJobFigures(totals)
  // Exact, since the gross must be the stored total itself; only the sum below may differ by
  // floating point residue.
  expect(after.gross).toBe(totals.total)
  expect(after.net + after.vat).toBeCloseTo(after.gross, 6)
  // Rules out the zeros that `getJobFigures` gives when no result was found, which would also add
  // up.
  expect(after.net).toBeGreaterThan(100)
  expect(after.net).toBeLessThan(before.net)
  expect({ discountPercent, vatPercent }).toEqual({ discountPercent: 7.5, vatPercent: 8.1 })
})
