/*
 * Checks which name and place are proposed for a signature, with jobs that say less and less about
 * the customer. The rows differ in which fallback supplies the answer.
 */
import { expect, it } from 'vitest'
import type { EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'
import { getSigningDefaults } from './getSigningDefaults'

const anna = { firstName: 'Anna', surname: 'Muster' }
const company = { company: 'Garage Seeblick AG', surname: 'Huber' }

it.each<[string, Partial<EstimateRecord>, string, string]>([
  [
    'a person of a company',
    { customerSnapshot: { ...company, ...anna, billingAddress: { city: ' Zug ' } } },
    'Anna Muster',
    'Zug',
  ],
  ['a company', { customerSnapshot: company, city: 'Horgen' }, company.company, 'Horgen'],
  [
    'the name typed on an older job',
    { customerSnapshot: null, estimatePayload: { privateCustomer: { name: 'Meier' } } },
    'Meier',
    'Bern',
  ],
  ['nobody but a name on the job', { customerName: 'Walk-in' }, 'Walk-in', 'Bern'],
  ['nobody', {}, '', 'Bern'],
])('%s signs', (_who, job, signedBy, place) => {
  // The workshop's city is the last resort: the rows that expect Bern have no city on the customer
  // or the job.
  useSettings.setState({ city: 'Bern' })
  expect(getSigningDefaults({ id: 'job', ...job })).toEqual({ signedBy, place })
})
