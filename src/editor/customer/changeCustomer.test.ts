import { afterEach, beforeEach, expect, test } from 'vitest'
import { getUnlistedCustomer } from '../../jobs/jobCustomer'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { onSelectCustomer, removeCustomer } from './changeCustomer'

const customers: CustomerRecord[] = [
  { id: 'plain' },
  { id: 'terms', standardrabatt: 10, hourlyRate: 120, demontageAnsatz: 90 },
  { id: 'abroad', country: 'DE', kundeUstIdNr: 'DE123456789' },
  { id: 'prepares', hagelVorbereitungBelongsToCustomer: true },
  { id: 'parks', country: 'DE', parkschadenRabattProzent: 15, parkschadenAnsatz: 120 },
]

beforeEach(() => editMasterList('customers', () => customers))
afterEach(() => {
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
})

const hail: JobPayload = { jobType: 'HAGEL', profileId: 'vffs-2025', calcRuleVersion: 6 }
const job = () => useOpenJob.getState().currentEstimate

test.each([
  {
    name: 'the rates of the new customer are pinned again at the next save',
    before: { customerId: 'plain', hourlyRateUsed: 145, demontageRateUsed: null },
    chosen: 'terms',
    after: { customerId: 'terms', discountUsed: 10 },
  },
  {
    name: 'what the customer before brought along goes with him',
    before: {
      customerId: 'terms',
      discountUsed: 10,
      hourlyRateUsed: 120,
      demontageRateUsed: 90,
    },
    chosen: 'plain',
    after: { customerId: 'plain' },
  },
  {
    name: 'what was typed for this job stays',
    before: { customerId: 'terms', discountUsed: 15, hourlyRateUsed: 130 },
    chosen: 'plain',
    after: { customerId: 'plain', discountUsed: 15, hourlyRateUsed: 130 },
  },
  {
    name: 'a job saved without VAT is taxed for a customer at home',
    before: { customerId: 'abroad', mwstRateUsed: 0 },
    chosen: 'plain',
    after: { customerId: 'plain' },
  },
  {
    name: 'a job billed without VAT before stays so where nobody was exempt',
    before: { customerId: 'plain', mwstRateUsed: 0 },
    chosen: 'terms',
    after: { customerId: 'terms', discountUsed: 10, mwstRateUsed: 0 },
  },
])('$name', ({ before, chosen, after }) => {
  putInEditor({ currentEstimate: { ...hail, ...before }, currentEstimateId: 'stored' })
  onSelectCustomer(chosen)
  expect(job()).toStrictEqual({ ...hail, privateCustomer: null, ...after })
})

test('a removed customer comes back with all his terms, whoever was chosen meanwhile', () => {
  const before = { ...hail, customerId: 'terms', discountUsed: 10, hourlyRateUsed: 120 }
  putInEditor({ currentEstimate: before })
  const restore = removeCustomer()
  onSelectCustomer('abroad')
  changeEstimate((now) => ({ ...now, notiz: 'Dachbox' }))
  restore()
  expect(job()).toEqual({ ...before, notiz: 'Dachbox' })
})

test.each([undefined, null, 'deleted'])(
  'a customer whom the job alone names is removed with his terms and comes back (id %s)',
  (customerId) => {
    const before = { ...hail, ...(customerId !== undefined && { customerId }), discountUsed: 10 }
    const customerSnapshot = { company: 'Garage Meier', standardrabatt: 10 }
    const openRecord = { id: 'old', customerSnapshot, estimatePayload: before }
    putInEditor({ currentEstimate: before, currentEstimateId: 'old', openRecord })
    const restore = removeCustomer()
    expect(getUnlistedCustomer(useOpenJob.getState())).toBeUndefined()
    expect(job()).not.toHaveProperty('discountUsed')
    restore()
    expect(getUnlistedCustomer(useOpenJob.getState())).toBe(openRecord)
    expect(job()).toEqual(before)
  },
)

test('a business without VAT keeps its rate 0 when an exempt customer leaves', () => {
  editSettings((now) => ({ ...now, mwstPflichtig: false }))
  putInEditor({ currentEstimate: { ...hail, customerId: 'abroad', mwstRateUsed: 0 } })
  removeCustomer()
  expect(job()).toMatchObject({ customerId: null, mwstRateUsed: 0 })
})

test('who prepares the car follows the customer until the job is stored', () => {
  const prepared = { preparationManual: true, preparationAWOverride: 3 }
  putInEditor({ currentEstimate: { ...hail, ...prepared } })
  onSelectCustomer('plain')
  expect(job()).toMatchObject(prepared)
  onSelectCustomer('prepares')
  expect(job().vorbereitungBelongsToCustomer).toBe(true)
  expect(job()).not.toHaveProperty('preparationAWOverride')

  putInEditor({ currentEstimate: { ...hail, ...prepared }, currentEstimateId: 'stored' })
  onSelectCustomer('prepares')
  expect(job()).toMatchObject(prepared)
  expect(job()).not.toHaveProperty('vorbereitungBelongsToCustomer')
})

test('parking damage takes discount, rate and currency of its customer, and gives them back', () => {
  const parking: JobPayload = { jobType: 'PARKSCHADEN', parkCurrencyCode: 'CHF', parkAnsatz: 145 }
  putInEditor({ currentEstimate: parking })
  onSelectCustomer('parks')
  const terms = { parkDiscountPercent: 15, parkAnsatz: 0, parkCurrencyCode: 'EUR' }
  expect(job()).toMatchObject(terms)
  changeEstimate((now) => ({ ...now, parkAnsatz: 120 }))
  onSelectCustomer('plain')
  expect(job()).toMatchObject({ parkDiscountPercent: 0, parkAnsatz: 0, parkCurrencyCode: 'CHF' })

  editSettings((now) => ({ ...now, region: 'DE' }))
  putInEditor({ currentEstimate: { ...parking, parkCurrencyCode: 'EUR', parkDiscountPercent: 5 } })
  onSelectCustomer('plain')
  expect(job()).toMatchObject({ parkDiscountPercent: 5, parkCurrencyCode: 'EUR', parkAnsatz: 145 })
})
