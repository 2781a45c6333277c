/*
 * Tests the merge of rows field by field, first with random weeks of work and then with fixed
 * cases. In the random part three devices save and exchange through one shared folder, under a
 * faked clock, until all lists must agree. A model of an earlier release, which replaces whole
 * rows, shows that mixed releases still settle. The fixed cases stamp two changes on one stored
 * row and merge them in both orders, since the result may not depend on which copy comes first.
 */
import fc from 'fast-check'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { patchFields } from '../../utils/patchFields'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { CustomerRecord } from '../types/customer'
import type { SubcontractorRecord } from '../types/subcontractor'
import { changedAt, type ListRow, stampRow } from './changedRow'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'
import { mergeRow } from './mergeRow'

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

type Release = {
  save: (row: CustomerRecord, changes: CustomerRecord) => CustomerRecord
  merge: (first: CustomerRecord[], second: CustomerRecord[]) => CustomerRecord[]
}

const today: Release = {
  save: (row, changes) => stampRow(patchFields(row, changes), row),
  merge: mergeByIdNewestWins,
}

/** Knows only whole rows, and keeps the times of others as they are. */
const earlier: Release = {
  save: (row, changes) => ({ ...patchFields(row, changes), updatedAt: Date.now() }),
  // Pairing by index is enough here: each list starts with the same three rows, and none is added,
  // removed or moved.
  merge: (first, second) =>
    first.map((row, index) => {
      const other = second[index] ?? row
      return changedAt(other) > changedAt(row) ? other : row
    }),
}

const FIELDS = ['company', 'mobile', 'notiz', 'hourlyRate', 'demontageAnsatz'] as const

/**
 * `exchange` stands twice among the eight actions, so about a quarter of the steps are exchanges.
 * Without the size `max`, fast-check would mostly try much shorter weeks than 60 steps.
 */
const steps = fc.array(
  fc.record({
    device: fc.nat(2),
    row: fc.nat(2),
    action: fc.constantFrom(...FIELDS, 'archivedAt', 'exchange', 'exchange'),
    /** Now and then two devices save within one millisecond. */
    wait: fc.nat(3),
  }),
  { maxLength: 60, size: 'max' },
)

/** No two devices have the same time. */
const CLOCKS = [0, 5, -5]

const START: CustomerRecord[] = ['a', 'b', 'c'].map((id) => ({ id, updatedAt: 1000 }))

function createDevices(releases: readonly Release[]) {
  let folder = START
  const devices = releases.map((release) => ({ release, list: START }))
  /** What somebody saw and wrote over, by row and field. */
  const replaced = new Set<string>()
  const entryOf = (row: CustomerRecord, name: keyof CustomerRecord) =>
    `${row.id} ${name} ${String(row[name])}`

  function exchange(device: (typeof devices)[number]) {
    const { merge } = device.release
    // The clone keeps folder and device from sharing row objects, as with a real file, so no merge
    // can lean on identity between them.
    folder = structuredClone(merge(folder, device.list))
    device.list = merge(device.list, folder)
  }

  function save(
    device: (typeof devices)[number],
    index: number,
    name: (typeof FIELDS)[number] | 'archivedAt',
    value: number,
  ) {
    device.list = device.list.map((row, place) => {
      if (place !== index) return row
      // Noted before the save, while the row still has its old value. Saved values are step
      // numbers and thus unique, so an old entry that turns up again can only be a lost change.
      replaced.add(entryOf(row, name))
      // A second `archivedAt` step on an archived row restores it, so both directions get tried.
      const isDeleted = name === 'archivedAt' && row.archivedAt !== undefined
      return device.release.save(row, { [name]: isDeleted ? undefined : value })
    })
  }

  return {
    devices,
    exchange,
    save,
    lists: () => [folder, ...devices.map(({ list }) => list)],
    /** Fields in which something stands again that had been replaced. */
    findLost: () =>
      folder.flatMap((row) =>
        FIELDS.map((name) => entryOf(row, name)).filter((entry) => replaced.has(entry)),
      ),
  }
}

test.each<[string, Release[], boolean]>([
  ['no entry is lost to a change of another field', [today, today, today], true],
  ['an earlier release agrees with the others', [today, today, earlier], false],
])('three devices with one folder: %s', (_, releases, isKept) => {
  fc.assert(
    fc.property(steps, (week) => {
      const { devices, exchange, save, lists, findLost } = createDevices(releases)
      let now = 2000
      for (const [index, { device: number, row, action, wait }] of week.entries()) {
        const device = devices[number]
        if (!device) continue
        // The earlier release knows only `updatedAt`, so its steps are 20 ms apart on equal
        // clocks. Otherwise steps are 0 to 3 ms apart while clocks differ by up to 10 ms, so a
        // later save may well read an earlier time.
        now += isKept ? wait : 20
        vi.setSystemTime(now + (isKept ? (CLOCKS[number] ?? 0) : 0))
        if (action === 'exchange') exchange(device)
        else save(device, row, action, index + 1)
      }
      // One round brings all news to the folder, but early devices miss what later ones add. A
      // merge can also make a mixed row with a new `updatedAt`, which has to go round again.
      for (let round = 0; round < 3; round += 1) devices.forEach(exchange)
      const [folder, ...others] = lists()
      for (const list of others) expect(list).toEqual(folder)
      // Once all agree, another round must change nothing; a merge that kept raising `updatedAt`
      // would never settle.
      devices.forEach(exchange)
      expect(lists()[0]).toEqual(folder)
      if (isKept) expect(findLost()).toEqual([])
    }),
    { numRuns: 300 },
  )
})

const at = <Row extends ListRow>(time: number, row: Row, stored?: Row) => {
  vi.setSystemTime(time)
  return stampRow(row, stored)
}

type Row = CustomerRecord & AuftraggeberRecord & SubcontractorRecord

test.each<[string, Row, Row, Row, Row]>([
  [
    'a contact whom somebody went on with comes back',
    { id: 1, company: 'Huber' },
    { archivedAt: 20 },
    { mobile: '079' },
    { id: 1, company: 'Huber', mobile: '079' },
  ],
  [
    'a rate stays with the unit in which it counts',
    { id: 1, hourlyRate: 14, demontageAnsatz: 12, pricingUnitVersion: 1 },
    { hourlyRate: 140, demontageAnsatz: 120, pricingUnitVersion: 2 },
    { hourlyRate: 15 },
    { id: 1, hourlyRate: 15, demontageAnsatz: 12, pricingUnitVersion: 1 },
  ],
  [
    'numbers go on after the highest',
    { id: 1, subRapportCounter: 3, assignedRapportCounter: 3 },
    { subRapportCounter: 9 },
    { subRapportCounter: 4, assignedRapportCounter: 5 },
    { id: 1, subRapportCounter: 9, assignedRapportCounter: 5 },
  ],
  [
    'a new prefix begins its own count',
    { id: 1, actualRapportPrefix: 'SUB-ABC-', subRapportCounter: 9 },
    { actualRapportPrefix: 'SUB-XYZ-', subRapportCounter: 1 },
    { subRapportCounter: 10 },
    { id: 1, actualRapportPrefix: 'SUB-XYZ-', subRapportCounter: 1 },
  ],
])('%s', (_, stored, earlierChange, laterChange, expected) => {
  // Both changes start from the row of time 10, as on two devices that have not exchanged since.
  // In the rate case the hourly rate of time 30 brings along 12 and version 1, although 120 and
  // version 2 are newer than those. In the prefix case the count of 10 loses to 1, because it
  // belongs to the old prefix.
  const before = at(10, stored)
  const first = at(20, { ...before, ...earlierChange }, before)
  const second = at(30, { ...before, ...laterChange }, before)
  for (const merged of [mergeRow(first, second), mergeRow(second, first)]) {
    const { updatedAt, times, ...fields } = merged
    expect(fields).toEqual(expected)
    expect(changedAt(merged)).toBeGreaterThanOrEqual(30)
  }
})

test('a row that an earlier release saved counts as changed in all its fields', () => {
  const before = at(10, { id: 1, company: 'Huber', mobile: '1', email: 'a' })
  const own = at(40, { ...before, mobile: '2' }, at(20, { ...before, email: 'b' }, before))
  // Spreading `before` keeps its times from 10 while `updatedAt` says 30. All fields therefore
  // count as changed at 30: that beats the company of 10 but not the phone number of 40.
  const other = { ...before, company: 'Huber AG', updatedAt: 30 }
  const merged = mergeRow(own, other)
  // A mix of both rows is newer than either, hence 40 + 1.
  expect(merged).toMatchObject({ company: 'Huber AG', mobile: '2', email: 'a', updatedAt: 41 })
  // Merging the result with one of its sources gives back the same object, from either side, so
  // repeated exchanges come to rest.
  expect(mergeRow(merged, own)).toBe(merged)
  expect(mergeRow(other, merged)).toBe(merged)
})
