import { expect, test } from 'vitest'
import type { EstimateRecord } from '../records/types/estimate'
import { nameUnpaidTechnicians } from './unpaidTechnicians'

const SETTINGS = {
  region: 'CH',
  firstName: 'Eva',
  surname: 'Frei',
  technicianPayoutPercent: { ben: 50, carla: 50, 'eva frei': 50 },
  demontageHourlyRate: { ben: 80 },
}

const job = (fields: Partial<EstimateRecord>): EstimateRecord => ({
  id: 'j',
  status: 'Erledigt',
  totalCHF: 1000,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    techniker: 'Ben, Carla, Dan, Eva Frei',
    demontageTechniker: 'Ben',
    panels: [{ id: 'roof', demontageAW: 10 }],
  },
  ...fields,
})

const at = '2026-01-01'
const ALL = [job({ technicianPaid: { ben: at, dan: at, 'eva frei': at } })]

const namesOf = (...jobs: EstimateRecord[]) =>
  nameUnpaidTechnicians(jobs, ALL, SETTINGS).map((line) => line.replaceAll(/\s/g, ' '))

test('only who is usually ticked and has terms is still owed something by a finished job', () => {
  expect(namesOf(job({}), job({}))).toEqual(['Ben · CHF 250.00'])
  expect(namesOf(job({ status: 'In Arbeit' }))).toEqual([])
  expect(namesOf(job({ technicianPaid: { ben: at } }))).toEqual([])
  const technicianPaidWork = { ben: { markedAt: at, work: 100 } }
  expect(namesOf(job({ technicianPaid: { ben: at }, technicianPaidWork }))).toEqual([
    'Ben · CHF 75.00',
  ])
})
