/*
 * Checks which of a job's stored fields gives the customer, vehicle and repair day in a list, and
 * what stands in when none is usable. Each table row is a partial job spread over a bare id, so it
 * names just the fields that decide its case.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import { dashboardCustomerLabel, dashboardVehicleLabel, formatRepairDate } from './dashboardLabels'

const TEXTS = { privateCustomer: 'Privatkunde' }

// A private snapshot without a name gives the default text, not 'Alt'. With customerId 7 the
// payload's 'Hans' is passed over for 'Hofer'.
test.each<[Partial<EstimateRecord>, string]>([
  [
    { customerSnapshot: { customerType: 'private', firstName: 'Eva', surname: 'Muster' } },
    'Eva Muster',
  ],
  [{ customerSnapshot: { customerType: 'private' }, customerName: 'Alt' }, 'Privatkunde'],
  [{ estimatePayload: { privateCustomer: { name: 'Hans' } } }, 'Hans'],
  [
    {
      estimatePayload: { privateCustomer: { name: 'Hans' }, customerId: 7 },
      customerName: 'Hofer',
    },
    'Hofer',
  ],
  [{ customerSnapshot: { company: 'Hofer AG' }, customerName: 'Alt' }, 'Hofer AG'],
  [{}, '–'],
])('%j belongs to %s', (job, label) => {
  expect(dashboardCustomerLabel({ id: 'j', ...job }, TEXTS)).toBe(label)
})

test('what a job lacks is a dash', () => {
  const job = (estimatePayload: EstimateRecord['estimatePayload']) => ({ id: 'j', estimatePayload })
  // The blank after 'VW' is trimmed, and the missing model adds nothing.
  expect(dashboardVehicleLabel(job({ vehicle: { make: 'VW ' } }))).toBe('VW')
  expect(dashboardVehicleLabel(job({}))).toBe('–')
  expect(formatRepairDate(job({ repairDate: '2026-05-03' }))).toBe('03.05.2026')
  expect(formatRepairDate(job({ repairDate: 'bald' }))).toBe('–')
})
