import { expect, test } from 'vitest'
import { round2, roundChf } from './money'
import { type BilledJob, getMoneyRules } from './moneyRules'

const job = (region: string | undefined, payload: BilledJob['estimatePayload']): BilledJob => ({
  region,
  estimatePayload: payload,
})
const principal = { subJobOrigin: { senderTax: { region: 'DE' } } }

test.each<[string, BilledJob, string, typeof round2, typeof round2]>([
  ['a Swiss table', job('CH', { profileId: 'vffs-2025' }), 'CHF', roundChf, roundChf],
  ['a Swiss table in Germany', job('DE', { profileId: 'zurich-2024' }), 'EUR', roundChf, round2],
  ['the Austrian table', job('CH', { profileId: 'austrian_2025' }), 'CHF', round2, roundChf],
  ['the German list', job('CH', { profileId: 'bvat_2025' }), 'EUR', round2, round2],
  ['the Belgian grid', job('CH', { profileId: 'upex_2026' }), 'CHF', round2, roundChf],
  ['a flat rate', job('CH', { profileId: 'pauschal' }), 'CHF', roundChf, roundChf],
  ['a flat rate in Germany', job('DE', { profileId: 'pauschal' }), 'EUR', round2, round2],
  [
    'a flat rate for a German principal',
    job('DE', { profileId: 'pauschal', ...principal }),
    'EUR',
    round2,
    round2,
  ],
  [
    'Australian hours',
    job('AU', { profileId: 'vffs-2025', hailPricingMode: 'MANUAL_HOURS' }),
    'AUD',
    round2,
    round2,
  ],
  ['parking damage', job('CH', { jobType: 'PARKSCHADEN' }), 'CHF', roundChf, roundChf],
  [
    'parking damage under a hail tariff',
    job('CH', { jobType: 'PARKSCHADEN', profileId: 'bvat_2025' }),
    'CHF',
    roundChf,
    roundChf,
  ],
  ['an old job without region', job(undefined, { profileId: 'upex_2026' }), 'CHF', round2, round2],
])('%s', (_, billed, currency, ofJob, ofInvoice) => {
  expect(getMoneyRules(billed, 'job').currency.code).toBe(currency)
  expect(getMoneyRules(billed, 'job').round).toBe(ofJob)
  expect(getMoneyRules(billed, 'invoice').round).toBe(ofInvoice)
})
