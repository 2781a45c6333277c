/*
 * Shows how stored numbering maps of several shapes are read, migrated to nested slots, changed
 * and flattened again for older devices. The cases feed flat, nested, half nested and damaged
 * maps, and take the defaults as the base of what they expect, so that each case spells out only
 * what differs. The last test covers the marks that a forced counter leaves beside the numbers.
 */
import { expect, test } from 'vitest'
import { readForcedReportMarkers } from './forcedReportCounters'
import {
  flatCountersViewForLegacyPeers,
  flatPrefixesViewForLegacyPeers,
  rebuildLegacyReportCountersView,
} from './legacyReportSlots'
import { defaultNestedCounters, defaultNestedPrefixes } from './reportNumberDefaults'
import {
  getReportCounter,
  getReportPrefix,
  migrateReportCountersToNested,
  migrateReportPrefixesToNested,
  setReportCounter,
  setReportPrefix,
} from './reportNumbering'

const defaults = defaultNestedPrefixes()

// An empty text stored for a whole type stays (quittung), but inside a nested type it counts as a
// gap, so HAGEL '' becomes KOST. The old parkschadenrapport fills the parking slot only where
// arbeitsrapport is not nested: beside { HAGEL: 'AR' } the slot takes PARK, and 'old' just stays
// under its own key.
test.each([
  { what: 'nothing', stored: undefined, nested: defaults },
  {
    what: 'a flat map',
    stored: {
      kostenvoranschlag: 'KV',
      arbeitsrapport: 'AR',
      parkschadenrapport: 'PS',
      quittung: '',
    },
    nested: {
      ...defaults,
      kostenvoranschlag: { HAGEL: 'KV', PARKSCHADEN: 'PKOST' },
      arbeitsrapport: { HAGEL: 'AR', PARKSCHADEN: 'PS' },
      quittung: '',
    },
  },
  {
    what: 'a nested map with gaps',
    stored: {
      kostenvoranschlag: { HAGEL: '', PARKSCHADEN: 'P' },
      arbeitsrapport: { HAGEL: 'AR' },
      parkschadenrapport: 'old',
      own: 'X',
    },
    nested: {
      ...defaults,
      kostenvoranschlag: { HAGEL: 'KOST', PARKSCHADEN: 'P' },
      arbeitsrapport: { HAGEL: 'AR', PARKSCHADEN: 'PARK' },
      parkschadenrapport: 'old',
      own: 'X',
    },
  },
  {
    what: 'a map that is nested by half',
    stored: { kostenvoranschlag: 'KV', arbeitsrapport: { HAGEL: 'AR', PARKSCHADEN: 'AP' } },
    nested: {
      ...defaults,
      kostenvoranschlag: { HAGEL: 'KV', PARKSCHADEN: 'PKOST' },
      arbeitsrapport: { HAGEL: 'AR', PARKSCHADEN: 'AP' },
    },
  },
])('prefixes from $what', ({ stored, nested }) => {
  expect(migrateReportPrefixesToNested(stored)).toEqual(nested)
})

// A stored 0 is a number and stays, while the text '7' is none and gives way to 1. The marks
// survive because kostenvoranschlag is already nested; from a map with both types flat, an object
// such as _forcedAtMs would be dropped.
test('counters keep their values, and the marks of a forced one', () => {
  const stored = {
    kostenvoranschlag: { HAGEL: 0, PARKSCHADEN: '7' },
    arbeitsrapport: 12,
    _forcedAtMs: { quittung: 5 },
  }
  expect(migrateReportCountersToNested(stored)).toEqual({
    ...defaultNestedCounters(),
    kostenvoranschlag: { HAGEL: 0, PARKSCHADEN: 1 },
    arbeitsrapport: { HAGEL: 12, PARKSCHADEN: 1 },
    _forcedAtMs: { quittung: 5 },
  })
})

// The single number 12 answers for parking jobs too, but a single prefix does not: parking reports
// read parkschadenrapport, and parking estimates have no prefix at all. The name 'constructor'
// must not reach what every object inherits.
test('a flat map serves both kinds of job where it can', () => {
  expect(getReportCounter({ arbeitsrapport: 12 }, 'arbeitsrapport', 'PARKSCHADEN')).toBe(12)
  const flat = { kostenvoranschlag: 'KV', arbeitsrapport: 'AR', parkschadenrapport: 'PS' }
  expect(getReportPrefix(flat, 'arbeitsrapport', 'PARKSCHADEN')).toBe('PS')
  expect(getReportPrefix(flat, 'kostenvoranschlag', 'PARKSCHADEN')).toBeUndefined()
  expect(getReportPrefix(flat, 'constructor')).toBeUndefined()
  // Parsed JSON gets past the types, as damaged storage would. The 7 is not replaced by 'AR', and
  // the object under quittung is not handed out as a prefix.
  const broken = JSON.parse('{"arbeitsrapport":"AR","parkschadenrapport":7,"quittung":{"x":1}}')
  expect(getReportPrefix(broken, 'arbeitsrapport', 'PARKSCHADEN')).toBeUndefined()
  expect(getReportPrefix(broken, 'quittung')).toBeUndefined()
})

// Setting migrates first, so 12 becomes { HAGEL: 12, PARKSCHADEN: 1 } before 40 takes the parking
// slot. Without a job type the hail slot is written, as 'A' shows.
test('setting a slot leaves the map that was given alone', () => {
  const stored = { arbeitsrapport: 12, quittung: 3 }
  const counters = setReportCounter(stored, 'arbeitsrapport', 'PARKSCHADEN', 40)
  expect(counters).toMatchObject({ arbeitsrapport: { HAGEL: 12, PARKSCHADEN: 40 }, quittung: 3 })
  expect(setReportCounter(counters, 'quittung', undefined, 4)).toMatchObject({ quittung: 4 })
  expect(stored).toEqual({ arbeitsrapport: 12, quittung: 3 })
  expect(setReportPrefix(undefined, 'arbeitsrapport', undefined, 'A')).toMatchObject({
    arbeitsrapport: { HAGEL: 'A', PARKSCHADEN: 'PARK' },
  })
})

// A flat map has room for one number, and the larger one keeps an older device from issuing a
// number again: 9 of 5 and 9, 20 of 20 and 7. In both views parkschadenrapport is taken anew from
// the parking slot, 7 instead of the stale 1, and the marks are left out.
test('older devices see one counter for both kinds of job, the larger one', () => {
  const counters = {
    ...defaultNestedCounters(),
    kostenvoranschlag: { HAGEL: 5, PARKSCHADEN: 9 },
    arbeitsrapport: { HAGEL: 20, PARKSCHADEN: 7 },
    parkschadenrapport: 1,
    _forcedAtMs: { quittung: 5 },
  }
  const plain = { quittung: 1, rechnung: 1, sub_arbeitsrapport: 1, mietvertrag: 1 }
  expect(flatCountersViewForLegacyPeers(counters)).toEqual({
    ...plain,
    kostenvoranschlag: 9,
    arbeitsrapport: 20,
    parkschadenrapport: 7,
  })
  expect(rebuildLegacyReportCountersView(counters)).toEqual({
    ...plain,
    kostenvoranschlag: { HAGEL: 5, PARKSCHADEN: 9 },
    arbeitsrapport: { HAGEL: 20, PARKSCHADEN: 7 },
    parkschadenrapport: 7,
  })
  // Prefixes can't be compared by size, so the flat entry takes the hail text and the parking text
  // of work reports goes to parkschadenrapport.
  expect(flatPrefixesViewForLegacyPeers(defaults)).toMatchObject({
    kostenvoranschlag: 'KOST',
    arbeitsrapport: 'ARB',
    parkschadenrapport: 'PARK',
  })
})

// A mark needs a value and a time: mietvertrag has no time, and without _forcedAtMs nothing is
// left. The 0 is dropped although it has a time, and so is the 5 of rechnung.
test('only sound marks of forced counters count', () => {
  const _forcedValues = { quittung: 40, rechnung: 5, 'arbeitsrapport.HAGEL': 0, mietvertrag: 2 }
  const _forcedAtMs = { quittung: 7, rechnung: 7, 'arbeitsrapport.HAGEL': 7 }
  expect(readForcedReportMarkers({ _forcedValues, _forcedAtMs })).toEqual({
    quittung: { value: 40, atMs: 7 },
  })
  expect(readForcedReportMarkers({ _forcedValues })).toEqual({})
})
