/*
 * Checks what a new job gets from its settings and that reading it back leaves its rate alone.
 */
import { expect, test } from 'vitest'
import { defaultSettings } from '../records/defaultSettings'
import { migrateJobPricingUnit } from '../records/pricingUnit'
import { newJob } from './newJob'

test('a high hourly rate on a new job is still the same when it is read back', () => {
  // It passes through the migration unchanged because `newJob` stamps the pricing unit version.
  const job = { ...newJob('HAGEL', defaultSettings()), hourlyRateUsed: 450 }
  expect(migrateJobPricingUnit(job).hourlyRateUsed).toBe(450)
})

test('a new hail job starts on the tariff of the region, or on another one that is switched on', () => {
  const settings = defaultSettings()
  expect(newJob('HAGEL', settings)).toMatchObject({
    documentType: 'kostenvoranschlag',
    profileId: 'vffs-2025',
  })
  // With only this tariff enabled, the usual default isn't on offer.
  const enabledHailMatrices = ['zurich-2024']
  expect(newJob('HAGEL', { ...settings, enabledHailMatrices }).profileId).toBe('zurich-2024')
})
