/*
 * Checks which rates a stored job is priced with: those of its customer, listed or known only from
 * the snapshot on the job, or those of the business. The tests compare prices with each other
 * instead of fixed amounts, so they don't depend on the tariff's figures.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { newJob } from '../newJob'
import { netOfJob } from './netOfJob'
import { priceStoredJob } from './priceStoredJob'

const userSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
const panels = [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }]
const entries: JobPayload = { ...newJob('HAGEL', userSettings), panels }
/**
 * 200 an hour against 145 in the settings, so that a price shows whose rate was used.
 */
const garage = { company: 'Garage', hourlyRate: 200, pricingUnitVersion: 2 }

const price = (job: EstimateRecord, payload = entries, customers: CustomerRecord[] = []) =>
  priceStoredJob(job, payload, { customers, userSettings, t: de.t }).total

test('an imported job is billed with the rates of its customer, also when no address book has him', () => {
  const listed = price({ id: 'a' }, { ...entries, customerId: 'c' }, [{ ...garage, id: 'c' }])
  expect(price({ id: 'a', customerSnapshot: garage })).toBe(listed)
  // Without this, the equality above would also hold if both prices ignored the customer.
  expect(listed).toBeGreaterThan(price({ id: 'a' }) ?? 0)
})

test('work for another workshop is priced without the rates of a customer', () => {
  // An empty `subJobOrigin` is enough to mark such work; the snapshot with its higher rate is
  // there to be ignored.
  const job = { id: 'a', customerSnapshot: garage, subJobOrigin: {} }
  expect(price(job)).toBe(price({ id: 'a' }))
})

test('an imported parking job is billed at the rate of the business', () => {
  const estimatePayload: JobPayload = {
    ...newJob('PARKSCHADEN', userSettings),
    parkPricingMode: 'AW_BASED',
    parkDamageItems: [{ id: 'd', panelName: 'Dach', awValue: 12 }],
  }
  const job: EstimateRecord = { id: 'a', region: 'CH', estimatePayload }
  // The job has no labour rate of its own, so the one in the settings decides, and doubling it
  // must double the net.
  const netAt = (parkschadenAnsatz: number) =>
    netOfJob(job, 8.1, {
      customers: [],
      userSettings: { ...userSettings, parkschadenAnsatz },
      t: de.t,
    })
  expect(netAt(200)).toBe(2 * netAt(100))
})
