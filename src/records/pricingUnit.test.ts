/*
 * Checks how rates counted per work unit become rates per hour, first for single values and then
 * for settings, customers and jobs, whose region decides which rates are touched.
 */
import { expect, test } from 'vitest'
import {
  migrateCustomerPricingUnit,
  migrateJobPricingUnit,
  migrateSettingsPricingUnit,
  rescaleToPricingUnit,
} from './pricingUnit'

test.each([
  [15, 150],
  [19.5, 195],
  [1.5, 150],
  [20, 20],
  [399, 399],
  [400, 40],
  [1500, 150],
  [0, 0],
  [-5, -5],
  ['15', '15'],
])('a rate of %s becomes %s', (rate, hourly) => {
  expect(rescaleToPricingUnit(rate)).toBe(hourly)
})

// AT already counts its work by the hour, so only the parking rate grows there. For AU the
// settings keep all rates, yet a customer's parking rate still grows.
test('each region rescales the rates that it counted in work units', () => {
  const rates = { hourlyRate: 14.5, bvatAwRate: 13, parkschadenAnsatz: 12 }
  const hourly = { hourlyRate: 145, bvatAwRate: 130, parkschadenAnsatz: 120 }
  const done = { pricingUnitVersion: 2 }
  expect(migrateSettingsPricingUnit(rates)).toEqual({ ...hourly, ...done })
  expect(migrateSettingsPricingUnit({ ...rates, region: 'AT' })).toEqual({
    ...rates,
    ...done,
    region: 'AT',
    parkschadenAnsatz: 120,
  })
  expect(migrateSettingsPricingUnit({ ...rates, region: 'AU' })).toMatchObject(rates)
  expect(migrateCustomerPricingUnit({ parkschadenAnsatz: 12, hourlyRate: 14 }, 'AU')).toEqual({
    ...done,
    parkschadenAnsatz: 120,
    hourlyRate: 14,
  })
})

// Without a version 1450 shrinks to 145. With version 2 the 420 is taken as real, while 14.5 still
// grows to 145.
test('a migrated job keeps a high rate however often it is read', () => {
  const old = migrateJobPricingUnit({ hourlyRateUsed: 1450, notiz: 'x' })
  expect(old).toEqual({ hourlyRateUsed: 145, notiz: 'x', pricingUnitVersion: 2 })
  const high = { hourlyRateUsed: 420, parkAnsatz: 14.5, pricingUnitVersion: 2 }
  expect(migrateJobPricingUnit(migrateJobPricingUnit(high))).toEqual({ ...high, parkAnsatz: 145 })
})
