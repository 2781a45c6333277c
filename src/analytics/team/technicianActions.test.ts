/*
 * Runs the share and payment actions against an IndexedDB held in memory. That import stands first
 * so the database finds it when it is loaded. The share arithmetic is tested directly on a job,
 * while storing goes through the real write path and is read back afterwards. The last test walks
 * one job through payments and later changes, so its steps depend on each other's order.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { isFollowDerivedMarker } from '../../engine/technicians/technicianShares'
import { readTechnicianPart } from '../../records/statistics/technicianPart'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { changeShares, setTechnicianShare, toggleTechnicianPaid } from './technicianActions'

// Tests add a job with the same id, which would fail if the one before were still there. The spy
// records the calls and lets them through.
beforeEach(async () => {
  await db.estimates.clear()
  vi.spyOn(auditService, 'logActivity')
})

/**
 * No tax rate is given, and the tests count with a net of 1000, so an amount of 600 is a share of
 * 0.6.
 */
const job: EstimateRecord = {
  id: 'j',
  reportNumber: 'ARB-1',
  updatedAt: '2026-01-05T10:00:00.000Z',
  totalCHF: 1000,
  technicianShareOverride: { anna: 0.5, ben: 0.3, carla: 0.2 },
  estimatePayload: { documentType: 'arbeitsrapport', techniker: 'Anna, Ben, Carla' },
}

const ROW = { id: 'j', value: 300, payoutBaseHours: 0 }

const read = () => db.estimates.get('j')

// In the first case 0.4 is left and goes 3 to 2, as before, to Ben and Carla. Where both had 0
// there is no ratio to keep, so 0.3 is halved. An amount of 2000 is cut to the whole job and
// leaves them nothing.
test.each<[string, Partial<EstimateRecord>, number, object]>([
  ['three', {}, 600, { anna: 0.6, ben: 0.24, carla: 0.16 }],
  [
    'others without any part',
    { technicianShareOverride: { anna: 1, ben: 0, carla: 0 } },
    700,
    { anna: 0.7, ben: 0.15, carla: 0.15 },
  ],
  ['more than the job', {}, 2000, { anna: 1, ben: 0, carla: 0 }],
])(
  'of %s, the one who is changed gets his part and the others share the rest',
  (_, fields, amount, shares) => {
    const changed = changeShares({ ...job, ...fields }, ' ANNA', amount) ?? {}
    for (const [name, share] of Object.entries(shares)) expect(changed[name]).toBeCloseTo(share)
  },
)

test('nobody shares a job with himself', () => {
  // Both spellings are one person, so there is nobody to take the rest. Dora does not work on the
  // job at all.
  const alone = { ...job, estimatePayload: { techniker: 'Anna, anna' } }
  expect(changeShares(alone, 'Anna', 500)).toBeUndefined()
  expect(changeShares(job, 'Dora', 500)).toBeUndefined()
})

test('a share is stored with what it came from', async () => {
  await db.estimates.add(job)
  await setTechnicianShare('j', 'Ben', 'derived')
  expect(isFollowDerivedMarker((await read())?.technicianShareOverride)).toBe(true)
  // Even shares are stored as an empty map and not by removing the field, because without an
  // override the shares by panel would apply.
  await setTechnicianShare('j', 'Ben', null)
  expect((await read())?.technicianShareOverride).toEqual({})
})

test('a paid mark belongs to one technician and does not count as work on the job', async () => {
  await db.estimates.add({ ...job, technicianPaid: { anna: '2026-01-01' } })
  // The trailing space must not reach the key, or the mark could not be found under "ben" when it
  // is taken back below.
  await toggleTechnicianPaid(ROW, 'pdr', 'Ben ', true)
  expect(await read()).toMatchObject({
    updatedAt: job.updatedAt,
    technicianPaid: { anna: '2026-01-01', ben: expect.any(String) },
  })
  expect(vi.mocked(auditService.logActivity).mock.lastCall?.[0]).toMatchObject({
    eventName: 'document.technician_paid',
    summary: 'ARB-1 Techniker bezahlt | Ben',
  })
  await toggleTechnicianPaid(ROW, 'pdr', 'ben', false)
  expect((await read())?.technicianPaid).toEqual({ anna: '2026-01-01' })
  await expect(toggleTechnicianPaid({ ...ROW, id: 'gone' }, 'rr', 'Ben', true)).rejects.toThrow()
})

test('what he earned by a job after he was paid is still to be paid, or was too much', async () => {
  // The empty override splits evenly among three, so Ben has a third of whatever the total is.
  const ofBen = { ...job, technicianShareOverride: {}, status: 'Erledigt', totalCHF: 300 } as const
  // Changes the stored job and then reads Ben's part of it, as a page would after the change.
  // Index 1 is his place in the names.
  const read = async (kind: 'pdr' | 'rr', fields: Partial<EstimateRecord>) => {
    await db.estimates.update('j', fields)
    const stored = (await db.estimates.get('j')) as EstimateRecord
    const names = ['Anna', 'Ben', 'Carla']
    return { ...readTechnicianPart(stored, kind, names, 1), id: 'j' }
  }
  await db.estimates.add(ofBen)
  await toggleTechnicianPaid(await read('pdr', {}), 'pdr', 'Ben', true)
  expect(await read('pdr', {})).toMatchObject({ value: 100, paid: true })
  // A third of 600 is 200, and 100 were paid, so the mark no longer covers the work.
  const risen = await read('pdr', { totalCHF: 600 })
  expect(risen).toMatchObject({ value: 200, paid: false, paidBefore: { value: 100 } })
  // A third of 150 is 50, less than he got. The note has to stay, so that the 50 too much can be
  // told.
  expect(await read('pdr', { totalCHF: 150 })).toMatchObject({ paidBefore: { value: 100 } })
  // The row still says 200 while the stored job is down to 150. The 200 are noted, and so the job
  // counts as paid once its total is 600 again.
  await toggleTechnicianPaid(risen, 'pdr', 'Ben', true)
  expect(await read('pdr', { totalCHF: 600 })).toMatchObject({ paid: true })
  // An earlier release has taken the mark away and set it again, and leaves the note as it was.
  const unnoted = { totalCHF: 900, technicianPaid: { ben: '2026-02-02' } }
  // The date of this mark is not the one in the note, so the note is ignored and the mark covers
  // the full 300.
  expect(await read('pdr', unnoted)).toMatchObject({ value: 300, paid: true })

  const panels = (demontageAW: number) => ({
    estimatePayload: { ...ofBen.estimatePayload, panels: [{ id: 'roof', demontageAW }] },
  })
  // A third of 30 units is 10, or one hour. After the change it is two hours, and the units paid
  // before are worked out from the noted hour.
  await toggleTechnicianPaid(await read('rr', panels(30)), 'rr', 'Ben', true)
  expect(await read('rr', panels(60))).toMatchObject({
    payoutBaseHours: 2,
    paidBefore: { payoutBaseHours: 1, demontageAW: 10 },
  })
})
