import { expect, test } from 'vitest'
import {
  getEffectiveHourlyRate,
  getHailCurrencyFormat,
  getRateCustomer,
  usesChfForSwissHail,
} from './rates'

test('work for another workshop is not priced with the rates of its customer', () => {
  const customer = { id: 'c1', hourlyRate: 180 }
  const payload = { customerId: 'c1' }
  expect(getRateCustomer({}, payload, [customer])).toBe(customer)
  expect(getRateCustomer({ subJobOrigin: {} }, payload, [customer])).toBeUndefined()
  expect(getRateCustomer({}, { ...payload, originatedBySub: true }, [customer])).toBeUndefined()
  const subReport = { ...payload, documentType: 'sub_arbeitsrapport' } as const
  expect(getRateCustomer({}, subReport, [customer])).toBeUndefined()
  expect(getRateCustomer({}, {}, [{ hourlyRate: 180 }])).toBeUndefined()
})

test.each([
  [{ hourlyRateUsed: 99 }, { hourlyRate: 150 }, {}, 99],
  [{}, { hourlyRate: 150 }, { hourlyRate: 130 }, 150],
  [{ profileId: 'bvat_2025' }, undefined, { bvatAwRate: 110, hourlyRate: 120 }, 110],
  [{ profileId: 'bvat_2025' }, undefined, { bvatAwRate: 0, hourlyRate: 120 }, 120],
  [{ profileId: 'vffs-2025' }, undefined, { bvatAwRate: 110, hourlyRate: 120 }, 120],
  [{ profileId: 'bvat_2025' }, undefined, { bvatAwRate: 0, hourlyRate: 0, region: 'AT' }, 160],
])('job %o, customer %o, settings %o: %d an hour', (payload, customer, settings, rate) => {
  expect(getEffectiveHourlyRate(payload, customer, settings)).toBe(rate)
})

test('a business in a euro region may bill the Swiss tariffs in francs', () => {
  const settings = { region: 'DE', swissHailBillingCurrency: 'CHF' }
  expect(getHailCurrencyFormat('vffs-2025', settings).code).toBe('CHF')
  expect(getHailCurrencyFormat('bvat_2025', settings).code).toBe('EUR')
  expect(getHailCurrencyFormat('vffs-2025', { region: 'DE' }).code).toBe('EUR')
  expect(usesChfForSwissHail('vffs-2025', { ...settings, region: 'AU' })).toBe(false)
  expect(usesChfForSwissHail('vffs-2025', { ...settings, region: 'CH' })).toBe(false)
})
