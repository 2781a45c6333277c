/*
 * Runs the giving out of assignment numbers against an in-memory IndexedDB, with the settings
 * store set anew for each case. Every number goes through `add`, so lock, record and counter are
 * tested together.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../repository/estimateRepo'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { useSettings } from '../stores/settings'
import { withNextAssignmentNumber } from './assignmentNumbers'

freshDatabaseForEachTest()
// `true` replaces the whole state instead of merging, so a counter raised by one test can't reach
// the next.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const add = (estimateId: string) =>
  withNextAssignmentNumber((assignmentNumber) =>
    estimateRepo.addAssignment({ id: crypto.randomUUID(), estimateId, assignmentNumber }),
  )

// In the fifth row only "ABT7" counts: 7 + 1 gives 8, padded to three digits as "ABT-008", and the
// counter goes to 9. Neither the lower-case "abt-9" nor the shorter prefix "AB" belongs to the
// series.
test.each<[string, string[], AppSettings, string, number]>([
  ['the first one', [], {}, 'ABT-001', 2],
  ['a counter behind the records', ['ABT-275'], { assignmentNextNumber: 5 }, 'ABT-276', 277],
  ['a counter ahead of them', ['ABT-275'], { assignmentNextNumber: 300 }, 'ABT-300', 301],
  ['longer numbers', ['ABT-0042'], {}, 'ABT-0043', 44],
  ['numbers without hyphen, and those of others', ['ABT7', 'abt-9', 'AB-12'], {}, 'ABT-008', 9],
  ['a prefix typed with its hyphen', [], { assignmentPrefix: 'ABT-' }, 'ABT-001', 2],
])('%s: the next number, and the counter after it', async (_, stored, settings, next, counter) => {
  useSettings.setState(settings, true)
  for (const assignmentNumber of stored) {
    await estimateRepo.saveAssignment({ id: assignmentNumber, assignmentNumber })
  }
  expect(await add('job')).toMatchObject({ assignmentNumber: next })
  expect(useSettings.getState().assignmentNextNumber).toBe(counter)
})

test('two windows at once: a job gets one assignment, and two jobs never the same number', async () => {
  useSettings.setState({}, true)
  // The second `add('a')` is refused and leaves the counter alone, so the numbers have no gap:
  // "ABT-002" goes to job b.
  await Promise.all([add('a'), add('a'), add('b')])
  const stored = await estimateRepo.listAssignments()
  expect(stored.map(({ estimateId }) => estimateId).sort()).toEqual(['a', 'b'])
  expect(stored.map(({ assignmentNumber }) => assignmentNumber).sort()).toEqual([
    'ABT-001',
    'ABT-002',
  ])
})
