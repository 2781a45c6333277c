/*
 * Checks how jobs become the rows of one technician, and how these rows fall into weeks. Jobs are
 * built in memory and go through the real filter and share rules. Two tests also run the team
 * statistics over the same jobs, because both ways of counting must agree on the number of jobs,
 * and one of them on the money too.
 */
import { expect, test } from 'vitest'
import { createFollowDerivedMarker } from '../../engine/technicians/technicianShares'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { ALL, figuresOf } from '../testing/figuresOf'
import { buildTechnicianPayoutRows, groupTechnicianRowsByWeek } from './payoutRows'

/**
 * A total of 1081 with 8.1 percent tax gives a net of 1000, from which the expected values below
 * follow.
 */
const job = (payload: JobPayload, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id: 'j',
  status: 'Erledigt',
  totalCHF: 1081,
  estimatePayload: { documentType: 'arbeitsrapport', mwstRateUsed: 8.1, ...payload },
  ...fields,
})

const rowsOf = (jobs: EstimateRecord[], name: string, kind: 'pdr' | 'rr' = 'pdr', ownName = '') =>
  buildTechnicianPayoutRows(jobs, ALL, name, kind, ownName)

// Rounding each part on its own could lose or add a cent per job. Over a thousand jobs such cents
// would show in the sum.
test('the technicians of a job are worth its net to the cent, after any change of shares', async () => {
  const names = ['Anna', 'Ben', 'Carla', 'Dan']
  // A fixed seed gives the same jobs on each run, so a failure can be repeated. The product stays
  // far below 2^53, so the remainder is exact.
  let seed = 7
  const dice = (sides: number) => {
    seed = (seed * 48_271) % 2_147_483_647
    return seed % sides
  }
  // One to four people share a total below 5000. Their shares are whole numbers from 0 to 99, so
  // they seldom add up to 1 and may all be 0, and still the whole net has to be handed out.
  const jobs = Array.from({ length: 1000 }, () => {
    const team = names.slice(0, 1 + dice(4))
    return job(
      { techniker: team.join(', '), profileId: 'austrian_2025' },
      {
        totalCHF: dice(500_000) / 100,
        technicianShareOverride: Object.fromEntries(
          team.map((name) => [name.toLowerCase(), dice(100)]),
        ),
      },
    )
  })
  const { technicians } = await figuresOf({ jobs })
  // Compared in whole cents, since sums of fractions would differ in their last digits.
  const nets = jobs.map(({ totalCHF = 0 }) => Math.round((totalCHF / 1.081) * 100))
  const earned = technicians.map(({ revenueByCurrency }) =>
    Math.round((revenueByCurrency.get('CHF') ?? 0) * 100),
  )
  expect(earned.reduce((a, b) => a + b)).toBe(nets.reduce((a, b) => a + b))
  // The rows behind a technician must give the same count and the same sum as his line in the
  // statistics.
  for (const { name, jobCount, revenueByCurrency } of technicians) {
    const rows = rowsOf(jobs, name)
    const value = rows.reduce((sum, row) => sum + row.value, 0)
    expect([rows.length, value.toFixed(2)]).toEqual([
      jobCount,
      revenueByCurrency.get('CHF')?.toFixed(2),
    ])
  }
})

// An empty override means an even split and wins over the derived map, while the marker lets the
// derived map decide. Entries set by hand win over both, yet hasDerivedMap still tells that the
// other choice exists.
test.each<[string, Partial<EstimateRecord>, object]>([
  ['evenly', {}, { value: 500, shareOverridden: false, shareDerived: false }],
  [
    'as set by hand',
    { technicianShareOverride: { ben: 0.3, anna: 0.7 }, technicianShareDerived: { ben: 1 } },
    { value: 300, shareOverridden: true, shareDerived: false, hasDerivedMap: true },
  ],
  [
    'evenly, though panels are assigned',
    { technicianShareOverride: {}, technicianShareDerived: { ben: 1 } },
    { value: 500, shareOverridden: false, shareDerived: false, hasDerivedMap: true },
  ],
  [
    'by the assigned panels',
    {
      technicianShareOverride: createFollowDerivedMarker(),
      technicianShareDerived: { ben: 0.2, anna: 0.8 },
    },
    { value: 200, shareOverridden: false, shareDerived: true },
  ],
])('a job is shared %s', (_, fields, row) => {
  // The repeated name counts once, so an even split gives 500 and not a third of 1000. The name
  // asked for matches despite its case and spaces.
  const shared = job({ techniker: 'Anna, Ben, anna' }, fields)
  expect(rowsOf([shared], ' BEN ')).toMatchObject([{ ...row, multiTech: true, jobNetTotal: 1000 }])
})

test('work that names nobody is that of the owner, unless a subcontractor did it', () => {
  // Each job after the first differs from it in one point that keeps it out: a subcontractor, a
  // status other than finished, the archive, or being an offer.
  const jobs = [
    job({}, { id: 'own' }),
    job({}, { id: 'of a sub', subcontractorAssignmentId: 'x' }),
    job({}, { id: 'cancelled', status: 'Storniert' }),
    job({}, { id: 'begun', status: 'In Arbeit' }),
    job({}, { id: 'archived', isArchived: true }),
    job({ documentType: 'kostenvoranschlag' }, { id: 'offer' }),
  ]
  expect(rowsOf(jobs, 'Eva Frei', 'pdr', 'Eva Frei').map(({ id }) => id)).toEqual(['own'])
  // Without an owner's name, work that names nobody falls to nobody.
  expect(rowsOf(jobs, '')).toEqual([])
})

test('a job counts in the period of the day that stands beside it', async () => {
  // The first job was created before January and the second within it, but their display dates say
  // the opposite. Choosing by createdAt would return the wrong one.
  const january = { dateRange: 'custom', customFrom: '2026-01-01', customTo: '2026-01-31' } as const
  const panels = [{ id: 'roof', demontageAW: 45 }]
  const work = { techniker: 'Ben', demontageTechniker: 'Ben', panels }
  const jobs = [
    job({ ...work, listDisplayDate: '2026-01-31' }, { id: 'done', createdAt: '2025-12-01' }),
    job({ ...work, listDisplayDate: '2026-02-01' }, { id: 'later', createdAt: '2026-01-15' }),
  ]
  const rows = buildTechnicianPayoutRows(jobs, { ...ALL, ...january }, 'Ben', 'pdr', '')
  expect(rows.map(({ id }) => id)).toEqual(['done'])
  const { technicians, demontageTechnicians } = await figuresOf({ jobs }, january)
  expect([technicians[0]?.jobCount, demontageTechnicians[0]?.jobCount]).toEqual([1, 1])
})

test('removal is shared evenly among people, and paid by the hour', () => {
  // "Kunde" takes no part, so Ben keeps all 45 units and multiTech is false. Ten units make an
  // hour here, which gives 4.5.
  const panels = [{ id: 'roof', demontageAW: 45 }]
  const [swiss] = rowsOf([job({ demontageTechniker: 'Kunde, Ben', panels })], 'Ben', 'rr')
  expect(swiss).toMatchObject({ demontageAW: 45, payoutBaseHours: 4.5, multiTech: false })
  // With this profile a unit is an hour: 4.5 split between two people leaves 2.25 units and 2.25
  // hours.
  const austrian = { demontageTechniker: 'Ben, Anna', panels: [{ id: 'roof', demontageAW: 4.5 }] }
  const [hours] = rowsOf([job({ ...austrian, profileId: 'austrian_2025' })], 'Ben', 'rr')
  expect(hours).toMatchObject({ demontageAW: 2.25, payoutBaseHours: 2.25, multiTech: true })
})

test('weeks begin on Monday, the newest comes first and what has no date last', () => {
  // 4 January 2026 is a Sunday and closes the week before. The 5th and the 11th are the Monday and
  // the Sunday of one week.
  const days = ['2026-01-04', '', '2026-01-05', '2026-01-11']
  const jobs = days.map((day) => job({ techniker: 'Ben', listDisplayDate: day }, { id: day }))
  const weeks = groupTechnicianRowsByWeek(rowsOf(jobs, 'Ben'))
  expect(weeks.map(({ rows }) => rows.map(({ id }) => id))).toEqual([
    ['2026-01-11', '2026-01-05'],
    ['2026-01-04'],
    [''],
  ])
  expect(weeks[0]).toMatchObject({
    weekStart: new Date(2026, 0, 5),
    count: 2,
    totalsByCurrency: new Map([['CHF', 2000]]),
  })
  expect(weeks[2]?.weekStart.getTime()).toBeNaN()
})
