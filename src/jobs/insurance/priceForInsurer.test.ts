/*
 * Checks the insurer's price of a job: no discount, the right VAT rate, and a net that agrees with
 * the gross. The jobs go through the real pricing with hail defaults from `newJob`, so a change to
 * a tariff can move the expected totals.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { newJob } from '../newJob'
import { priceForInsurer } from './priceForInsurer'

const CH: AppSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
const panels = [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }]

/**
 * The payload of a test is spread last and can replace the panels or a default; `fields` can
 * replace the region but not the payload.
 */
function price(payload: JobPayload, userSettings = CH, fields: Partial<EstimateRecord> = {}) {
  const estimatePayload = { ...newJob('HAGEL', userSettings), panels, ...payload }
  const job = { id: 'a', region: 'CH', ...fields, estimatePayload }
  return priceForInsurer(job, { customers: [], userSettings, t: de.t })
}

test('the insurer knows no discount', () => {
  const { grossTotal } = price({})
  expect(price({ discountUsed: 20 }).grossTotal).toBe(grossTotal)
  expect(grossTotal).toBeGreaterThan(0)
})

// A rate kept in the job (7.7) goes before that of the settings (8.1), but a workshop without VAT
// or an exempt customer brings it to 0 regardless.
test.each<[string, JobPayload, AppSettings, Partial<EstimateRecord>, number]>([
  ['as today', {}, CH, {}, 8.1],
  ['a job from before the rate rose', { mwstRateUsed: 7.7 }, CH, {}, 7.7],
  ['a workshop that may charge none', {}, { ...CH, mwstPflichtig: false }, {}, 0],
  [
    'one that no longer may, as the job still says',
    { mwstRateUsed: 8.1 },
    { ...CH, mwstPflichtig: false },
    {},
    0,
  ],
  ['a company abroad', {}, CH, { customerSnapshot: { country: 'DE', kundeUstIdNr: 'DE1' } }, 0],
])('VAT: %s', (_, payload, settings, fields, vatRate) => {
  const priced = price(payload, settings, fields)
  expect(priced.vatRate).toBe(vatRate)
  expect(priced.netTotal + priced.vatAmount).toBeCloseTo(priced.grossTotal, 6)
})

test('a job that this release cannot price stays at its total', () => {
  // With no price, the net is taken out of the stored total: 1654.05 / 1.077 = 1535.79, which
  // becomes 1535.80 when rounded to five cents.
  const unknown = { profileId: 'tariff-2040', mwstRateUsed: 7.7 }
  expect(price(unknown, CH, { totalCHF: 1654.05 })).toMatchObject({
    grossTotal: 1654.05,
    netTotal: 1535.8,
    vatRate: 7.7,
  })
})

test('a tariff that rounds its VAT to five cents has the net of its report', () => {
  const settings = { region: 'DE', hourlyRate: 145, vatRate: 19 }
  const dents = [{ id: 'roof', dentSizes: { small: 7 } }]
  // Taken out of the gross, the net would be 308.05 / 1.19 = 258.87. The expected 258.85 proves
  // that it comes from the tariff's own figures.
  const priced = price({ profileId: 'vffs-2025', panels: dents }, settings, { region: 'DE' })
  expect(priced).toMatchObject({ grossTotal: 308.05, netTotal: 258.85, vatAmount: 49.2 })
})
