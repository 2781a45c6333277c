/*
 * Checks which of several assignments counts for a job and which duplicates are to go. The winner
 * must not depend on the order of reading, because each device has to reach the same row by
 * itself.
 */
import { expect, test } from 'vitest'
import type { SubAssignment } from '../types/subAssignment'
import {
  pickSubAssignmentPerEstimate,
  pickSubAssignmentWinner,
  resolveDuplicateSubAssignments,
} from './subAssignments'

const row = (id: string, fields: Partial<SubAssignment> = {}): SubAssignment => ({
  id,
  estimateId: 'job',
  subcontractorId: 17,
  ...fields,
})

// Each case lets a later criterion favour the loser or leaves the earlier ones equal. Version 9
// loses to finished work, for example. In the case of the later time, 00:30 at +01:00 is 23:30 UTC
// of the day before, so comparing the strings would pick the wrong row.
test.each<[string, Partial<SubAssignment>, Partial<SubAssignment>]>([
  [
    'work before version',
    { workStatus: 'Erledigt', version: 2 },
    { workStatus: 'In Arbeit', version: 9 },
  ],
  ['payment before work', { paymentStatus: 'Abrechnung erstellt' }, { workStatus: 'Erledigt' }],
  [
    'a cancelled row never while there is another',
    { workStatus: 'Erledigt' },
    { workStatus: 'Storniert', paymentStatus: 'Bezahlt' },
  ],
  [
    'among cancelled rows the best',
    { workStatus: 'Storniert', paymentStatus: 'Bezahlt' },
    { workStatus: 'Storniert', version: 5 },
  ],
  ['the higher version', { version: 3 }, { updatedAt: '2025-01-02T00:00:00Z' }],
  [
    'the later time',
    { updatedAt: '2025-01-02T00:00:00Z' },
    { updatedAt: '2025-01-02T00:30:00+01:00' },
  ],
  ['the larger device', { lastEditedByDeviceId: 'pdr-b' }, { lastEditedByDeviceId: 'pdr-a' }],
  ['the larger id', {}, {}],
])('%s wins, in whatever order the rows are read', (_rule, better, worse) => {
  // With no other fields set, the ids alone decide, and z beats a.
  const winner = row('z', better)
  const loser = row('a', worse)
  expect(pickSubAssignmentWinner([winner, loser])).toBe(winner)
  expect(pickSubAssignmentWinner([loser, winner])).toBe(winner)
})

test('one row for each job, in the order of the jobs', () => {
  const rows = [
    row('a', { estimateId: '2' }),
    row('b', { estimateId: '1' }),
    row('c', { estimateId: '2' }),
  ]
  // Job 2 is met first and so leads the result; its rows tie on everything but the id, where c
  // beats a.
  expect(pickSubAssignmentPerEstimate(rows).map(({ id }) => id)).toEqual(['c', 'b'])
  expect(pickSubAssignmentWinner([])).toBeUndefined()
})

test('double delegations to one subcontractor collapse; several subcontractors may stay', () => {
  const rows = [
    row('a', { workStatus: 'Erledigt' }),
    row('b', { subcontractorId: '17' }),
    row('c'),
    row('cancelled', { workStatus: 'Storniert' }),
    row('other', { subcontractorId: 18 }),
    row('homeless', { estimateId: undefined }),
    row('homeless too', { estimateId: undefined }),
  ]
  // The ids 17 and '17' are one subcontractor, since grouping goes by the string. Finished work
  // makes a the survivor of b and c. The cancelled row is neither removed nor kept as survivor,
  // and rows without a job are left out. Subcontractor 18 makes the job a conflict but loses
  // nothing.
  const { losers, loserToSurvivor, conflictEstimateIds } = resolveDuplicateSubAssignments(rows)
  expect(losers.map(({ id }) => id)).toEqual(['b', 'c'])
  expect([...loserToSurvivor]).toEqual([
    ['b', 'a'],
    ['c', 'a'],
  ])
  expect(conflictEstimateIds).toEqual(['job'])
})
