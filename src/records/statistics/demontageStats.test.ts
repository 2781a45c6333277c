/*
 * Checks how removal work is added up per technician: who counts, how units become hours and which
 * jobs are left out. The jobs go through the same chunks as in use, with a filter that lets
 * everything pass. No pay terms are given, so every payout stays undefined.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord, JobPayload } from '../types/estimate'
import { technicianDemontageStats } from './demontageStats'
import { inChunks } from './statsSources'

/**
 * Finished unless a test says otherwise, because only finished work is counted.
 */
const job = (
  estimatePayload: JobPayload,
  status: EstimateRecord['status'] = 'Erledigt',
): EstimateRecord => ({ id: 'j', status, estimatePayload })

const statsOf = (...jobs: EstimateRecord[]) =>
  technicianDemontageStats(
    { dateRange: 'all', currency: 'all', region: 'all', damageType: 'all' },
    { estimateChunks: inChunks(jobs) },
  )

test('whoever is named twice worked on the job once', async () => {
  const demontageItems = [{ label: 'Himmel', aw: 10 }]
  const panels = [{ id: 'roof', demontageAW: 20 }]
  // The roof's 20 units and the item's 10 make 30, which are 3 hours at ten units each. Counted as
  // two people, Anna would have two jobs.
  expect(await statsOf(job({ demontageTechniker: 'Anna, anna', demontageItems, panels }))).toEqual([
    { name: 'Anna', jobCount: 1, totalDemontageAW: 30, payoutBaseHours: 3, payout: undefined },
  ])
})

test('the customer is no technician, and the Austrian list counts hours', async () => {
  const stats = await statsOf(
    job({ demontageTechniker: 'Kunde, Ben', panels: [{ id: 'hood', demontageAW: 30 }] }),
    job({
      demontageTechniker: 'ben',
      profileId: 'austrian_2025',
      panels: [{ id: 'hood', demontageAW: 3 }],
    }),
    job({ demontageTechniker: 'Ben', panels: [{ id: 'hood', demontageAW: 99 }] }, 'Storniert'),
    job({ panels: [{ id: 'hood', demontageAW: 99 }] }),
  )
  // Ben gets all of the first job, as the customer takes no share: 30 units are 3 hours. The
  // Austrian job adds 3 units that are 3 hours, so 33 units make 6 hours. The cancelled job and
  // the one without a technician add nothing.
  expect(stats).toEqual([
    { name: 'Ben', jobCount: 2, totalDemontageAW: 33, payoutBaseHours: 6, payout: undefined },
  ])
})

test('hours that were typed on an Australian job are paid, and no units of another way to price it', async () => {
  const byHand = (hailPricingMode: string): JobPayload => ({
    demontageTechniker: 'Sione',
    hailPricingMode,
    hailRnRItems: [{ label: 'Headliner', hours: 1.5 }, { label: 'Antenna' }],
  })
  const panels = [{ id: 'hood', demontageAW: 99 }]
  // 1.5 hours become 15 units. The part without hours counts as 0, and the 99 units of the panel
  // are ignored.
  const [byHour] = await statsOf(job({ ...byHand('MANUAL_HOURS'), panels }))
  expect(byHour).toMatchObject({ totalDemontageAW: 15, payoutBaseHours: 1.5 })
  const [byPrice] = await statsOf(job(byHand('MANUAL_PRICE')))
  expect(byPrice).toMatchObject({ totalDemontageAW: 0, payoutBaseHours: 0 })
})
