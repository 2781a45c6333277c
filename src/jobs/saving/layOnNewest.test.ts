/*
 * Checks how edits in an open job combine with a newer stored state of the same job. Each case
 * builds three states from one starting payload: as opened, as edited here, and as stored
 * elsewhere. The table holds merges that must go through without a clash. The two tests after it
 * tie rates to the customer they belong to.
 */
import { expect, test } from 'vitest'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { layOnNewest } from './layOnNewest'

/**
 * The spread is shallow: a `vehicle` or `panels` in `own` replaces the opened one whole, so a row
 * has to repeat what stays, such as the colour beside a new plate.
 */
const openJob = (opened: JobPayload, own: JobPayload) => ({
  ...useOpenJob.getInitialState(),
  openRecord: { id: 'job', estimatePayload: opened },
  currentEstimate: { ...opened, ...own },
})

/** Changes made here and elsewhere in a job, and what then stands without a question. */
test.each<[string, JobPayload, JobPayload, JobPayload, JobPayload]>([
  [
    'a note here, a rate there',
    { hourlyRateUsed: 145 },
    { notiz: 'Rost' },
    { hourlyRateUsed: 130 },
    { notiz: 'Rost', hourlyRateUsed: 130 },
  ],
  [
    'a technician here, a discount there',
    { discountUsed: 0 },
    { techniker: 'Anna Keller' },
    { discountUsed: 10 },
    { techniker: 'Anna Keller', discountUsed: 10 },
  ],
  [
    'a panel each',
    { panels: [{ id: 'roof' }] },
    { panels: [{ id: 'roof' }, { id: 'hood' }] },
    { panels: [{ id: 'roof', aluminium: true }] },
    { panels: [{ id: 'roof', aluminium: true }, { id: 'hood' }] },
  ],
  [
    'a discount here, while another save pinned the rate',
    {},
    { discountUsed: 5 },
    { hourlyRateUsed: 145 },
    { discountUsed: 5, hourlyRateUsed: 145 },
  ],
  [
    'the same plate',
    { vehicle: { color: 'rot' } },
    { vehicle: { color: 'rot', licensePlate: 'ZH 1' } },
    { vehicle: { color: 'blau', licensePlate: 'ZH 1' } },
    { vehicle: { color: 'blau', licensePlate: 'ZH 1' } },
  ],
])('%s', (_, opened, own, other, expected) => {
  const newest = { id: 'job', estimatePayload: { ...opened, ...other } }
  const { job, clashes } = layOnNewest(openJob(opened, own), newest)
  expect(clashes).toEqual([])
  // Compares only the fields named in the row; others may be there too.
  expect(job.currentEstimate).toMatchObject(expected)
})

test('a customer who was chosen here is not billed by a rate that was pinned for the one before', () => {
  // Neither the opened nor the edited payload has a rate, so 145 counts as pinned by another save.
  // As the customer went from a to b here, `settleRates` takes the rate out of all three states
  // instead of adding it.
  const newest = { id: 'job', estimatePayload: { customerId: 'a', hourlyRateUsed: 145 } }
  const { job } = layOnNewest(openJob({ customerId: 'a' }, { customerId: 'b' }), newest)
  expect(job.currentEstimate).toMatchObject({ customerId: 'b' })
  expect(job.currentEstimate.hourlyRateUsed).toBeUndefined()
})

test('of two customers the rates go with the one who is chosen', () => {
  const job = openJob({ customerId: 'a', hourlyRateUsed: 145 }, { customerId: 'b' })
  const newest = { id: 'job', estimatePayload: { customerId: 'c', hourlyRateUsed: 99 } }
  const { job: own, clashes } = layOnNewest(job, newest)
  // The rate changed only elsewhere, from 145 to 99, and would be taken over by itself. Grouped
  // with the customer it makes one clash, so b stays with 145.
  expect(clashes).toHaveLength(1)
  expect(own.currentEstimate).toMatchObject({ customerId: 'b', hourlyRateUsed: 145 })
  // Handing the clashes back as the third argument takes the other side of the whole group: c with
  // 99.
  const { job: other } = layOnNewest(job, newest, clashes)
  expect(other.currentEstimate).toMatchObject({ customerId: 'c', hourlyRateUsed: 99 })
})
