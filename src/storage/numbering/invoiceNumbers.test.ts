/*
 * Checks how invoice and credit note numbers are picked, counted on and offered again once freed,
 * against an in-memory IndexedDB. Input reaches the code in three ways: settings put into the
 * store, documents and history rows written to the database, and an attached mirror that answers
 * for the shared work folder. All of it has to be in place before a number is asked for, because
 * the search reads the three at that moment and takes the highest candidate.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import type { Tombstone } from '../../records/types/tombstone'
import { APP_STORAGE_KEY_ARCHIVE_CUTOFF } from '../audit/archiveFiles'
import { db } from '../database'
import { setAppStorage } from '../repository/appStorage'
import { attachMirror, freshDatabaseForEachTest } from '../repository/testDatabase'
import { useSettings } from '../stores/settings'
import {
  buildInvoiceNumberTombstoneFields,
  findReusableInvoiceNumber,
  isFreedNumberStillFree,
} from './freedInvoiceNumbers'
import { advanceInvoiceCounter, invoiceCounterFields, parseInvoiceNumber } from './invoiceNumbers'
import { generateCreditNoteNumber, generateInvoiceNumber } from './nextInvoiceNumber'
import { countUnderPrefixes, followPrefix, INVOICE_SERIES } from './numberSeries'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('window', { zelvanoHost: {} }))
// The store outlives a test, and the tests replace its whole state; without this the counters of
// one would raise the numbers of the next.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

/**
 * The number doubles as the id, so one test can't store the same number twice.
 */
const storeNumbers = (...numbers: string[]) =>
  db.invoices.bulkAdd(numbers.map((invoiceNumber) => ({ id: invoiceNumber, invoiceNumber })))

// Two rows show what must not count. 9007199254740991 is no usable counter, so neither its value
// nor its sixteen digits of width reach the result, and RE-007 comes from the settings. The dot in
// "R26." is meant literally: "R26X60" is of another series, and the typed 51 stands.
test.each<[string, AppSettings, string | undefined, string]>([
  ['as typed', { invoiceNextNumberStr: '0042' }, undefined, 'RE-0042'],
  ['of the counter', { invoiceNextNumber: 42 }, undefined, 'RE-042'],
  ['above every stored one', { invoiceNextNumber: 7 }, 'RE-1000', 'RE-1001'],
  ['of its own series', { invoiceNextNumber: 7 }, 'RE-9007199254740991', 'RE-007'],
  ['above the other devices', { invoiceCounter: 12 }, 'RE-030', 'RE-050'],
  ['of an own prefix', { invoicePrefix: 'R26.', invoiceNextNumber: 51 }, 'R26X60', 'R26.051'],
])('the next invoice has the number %s', async (_, settings, stored, number) => {
  // Only the row with RE-030 gets a counter from another device. That 50 is already the next
  // number to issue, so it wins over 30 + 1 and 12 and is used as it is, not as 51.
  const counters = stored?.endsWith('030') ? { invoiceNextNumber: 50 } : null
  attachMirror({ readVaultCounters: async () => counters, readTombstones: async () => [] })
  useSettings.setState(settings, true)
  if (stored) await storeNumbers(stored)
  expect(await generateInvoiceNumber()).toMatchObject({ number })
})

// Both kinds lie in the same table, and only the prefix tells them apart: RE-090 is passed over,
// and SR-007 beats the counter 3, which gives 8.
test('credit notes count on their own, under the prefix of the region', async () => {
  await storeNumbers('RE-090', 'SR-007')
  useSettings.setState({ region: 'DE', creditNoteNextNumber: 3 }, true)
  expect(await generateCreditNoteNumber()).toMatchObject({ number: 'SR-008', safeCounter: 8 })
})

test('a counter never goes back, keeps its width, and counts nothing of another prefix', () => {
  useSettings.setState({ invoiceNextNumber: 41 }, true)
  // RE-0041 moves the counter to 42. RE-0020 would give 21, but the higher 42 is kept.
  // RE-2027-0090 doesn't parse under "RE-", so its 90 changes nothing.
  for (const number of ['RE-0041', 'RE-0020', 'RE-2027-0090']) {
    advanceInvoiceCounter({ number, safeCounter: Number(number.slice(-4)), padWidth: 4 })
  }
  const next = { invoiceNextNumber: 42, invoiceCounter: 42, invoiceNextNumberStr: '0042' }
  expect(useSettings.getState()).toMatchObject(next)
})

test('a new prefix begins anew unless the next number was typed, and the one before goes on', () => {
  const stored: AppSettings = { invoicePrefix: 'RE-', ...invoiceCounterFields(45, 4) }
  const choose = (now: AppSettings, invoicePrefix: string) =>
    followPrefix(INVOICE_SERIES, { ...now, invoicePrefix }, stored)
  const begun = choose(stored, 'RE-2027-')
  expect(begun).toMatchObject({ invoiceNextNumber: 1, invoiceNextNumberStr: '0001' })
  // The 1 left by the new prefix counts as not typed, so going back restores 45 with its four
  // digits from the stored settings.
  expect(choose(begun, 'RE-')).toEqual(stored)
  // Two digits are widened to the usual three when the count begins anew; the four digits of
  // "0045" above are kept, as "0001".
  const narrow = { ...stored, ...invoiceCounterFields(58, 2) }
  const next = { invoiceNextNumberStr: '001' }
  expect(followPrefix(INVOICE_SERIES, { ...narrow, invoicePrefix: 'X' }, narrow)).toMatchObject(
    next,
  )
  // 500 is neither the stored 45 nor 1, so somebody must have typed it, and it survives the change
  // of prefix.
  const typed = { ...stored, ...invoiceCounterFields(500, 3) }
  expect(choose(typed, 'RE-2027-')).toMatchObject({ invoiceNextNumber: 500 })
})

test.each([
  ['RE-2026-', 58],
  ['RE-2027-', 4],
  ['RE-', 1],
])('settings put together of several ones go on under %s with %i', (invoicePrefix, next) => {
  const counted = [
    { invoicePrefix: 'RE-2026-', ...invoiceCounterFields(58, 3) },
    { invoicePrefix: 'RE-2027-', ...invoiceCounterFields(4, 3) },
  ]
  // The later spread wins, so the merged settings start with the counter 4 in all three rows.
  // Under "RE-2026-" it has to rise to 58, and under "RE-", where neither source has counted, it
  // has to fall to 1.
  const settings = { ...counted[0], ...counted[1], invoicePrefix }
  expect(countUnderPrefixes(settings, counted)).toMatchObject({ invoiceNextNumber: next })
})

// A letter after the digits and a missing hyphen are accepted, and the width is that of the digits
// as written. A dot in the prefix matches only a dot, and "26-001" is no counter of "RE-" but
// belongs to a series with a year.
test.each([
  ['RE-012A', 'RE-', { numeric: 12, padWidth: 3 }],
  ['RE12', 'RE-', { numeric: 12, padWidth: 2 }],
  ['RX-1', 'R.-', undefined],
  ['RE-26-001', 'RE-', undefined],
])('%s under the prefix %s', (number, prefix, parsed) => {
  expect(parseInvoiceNumber(number, prefix)).toEqual(parsed)
})

const freed = (number: string, reusable: boolean, id = number): Tombstone => ({
  type: 'invoice',
  id,
  deletedAt: '2026-01-01',
  label: number,
  ...buildInvoiceNumberTombstoneFields(number, 'RE-', reusable),
})

// RE-003, RE-004 and RE-007 are stored, so 5 and 6 are the gaps; 1 and 2 are free as well but lie
// below the lowest stored number and aren't offered. One marker that says "not reusable" outweighs
// another for the same number that says it is. In the last row 5 is barred that way and 4 is in
// use, which leaves 6.
test.each<[string, Tombstone[], boolean, number | undefined]>([
  ['the lowest free one', [freed('RE-006', true), freed('RE-005', true)], false, 5],
  [
    'none that was seen by somebody',
    [freed('RE-005', true), freed('RE-005', false)],
    false,
    undefined,
  ],
  ['none that is used again', [freed('RE-004', true)], false, undefined],
  ['none of another series', [{ ...freed('RE-005', true), prefix: 'X' }], false, undefined],
  ['a gap, if that is wanted', [], true, 5],
  ['a gap that nobody made', [freed('RE-005', false), freed('RE-004', true)], true, 6],
])('offered again: %s', async (_, tombstones, includeStructuralGaps, number) => {
  await storeNumbers('RE-003', 'RE-004', 'RE-007')
  attachMirror({ readTombstones: async () => tombstones })
  const search = { exclude: new Set<number>(), includeStructuralGaps, upperBound: 8 }
  expect((await findReusableInvoiceNumber('RE', search))?.numericPart).toBe(number)
})

// With no marker to read, the deletion entry in the activity log alone has to bar 5, so the search
// goes on to 6.
test('a number that somebody has seen is no gap where the work folder with its marker was lost', async () => {
  await storeNumbers('RE-003', 'RE-004', 'RE-007')
  attachMirror({ readTombstones: async () => [] })
  const metadata = { invoiceNumber: 'RE-005', reusable: false }
  const deletion = { entityType: 'invoice', entityId: 'gone', eventName: 'document.deleted' }
  await db.table('activity_logs').add({ ...deletion, id: 'a', timestamp: '2026-01-05', metadata })
  const search = { exclude: new Set<number>(), includeStructuralGaps: true, upperBound: 8 }
  expect((await findReusableInvoiceNumber('RE', search))?.numericPart).toBe(6)
})

const CUTOFF = '2025-06-01T00:00:00.000Z'

// The marker alone doesn't settle whether the customer has the number, so the history must. It
// frees 5 only if it reaches back to the issue and shows no delivery. An issue before the cutoff,
// or no entries at all, proves nothing, and the number counts as used.
test.each<[string, string, [string, string, string?][], number]>([
  ['was never sent', '', [['invoice.issued', '2025-07-01']], 5],
  [
    'was mailed',
    '',
    [
      ['invoice.issued', '2025-07-01'],
      ['email.sent', '2025-07-02'],
    ],
    6,
  ],
  [
    'was handed over',
    '',
    [
      ['invoice.issued', '2025-07-01'],
      ['status.changed', '2025-07-02', 'Rechnung zugestellt'],
    ],
    6,
  ],
  ['is so old that its mails are archived', CUTOFF, [['invoice.issued', '2025-05-01']], 6],
  ['has no history here yet', '', [], 6],
])(
  'an earlier release has freed the number of an invoice that %s',
  async (_, cutoff, events, next) => {
    // Without `neverOut` the marker looks like one of an earlier release. Its id "gone" is what
    // ties it to the history rows below.
    const { neverOut, ...marker } = freed('RE-005', true, 'gone')
    attachMirror({ readVaultCounters: async () => null, readTombstones: async () => [marker] })
    // The counter stands on the freed number itself: 5 comes out if it may be used again, 6 if it
    // has to be skipped.
    useSettings.setState({ invoiceNextNumber: 5 }, true)
    await setAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF, cutoff)
    for (const [eventName, timestamp, to] of events) {
      const event = {
        entityType: 'invoice',
        entityId: 'gone',
        eventName,
        timestamp,
        metadata: { to },
      }
      await db.table('activity_logs').add({ id: eventName, ...event })
    }
    expect(await generateInvoiceNumber()).toMatchObject({ safeCounter: next })
  },
)

// The offer is tested again just before use. It fails if the next counter isn't above it, if the
// work folder holds the number for another invoice, or if the local database has it.
test('a freed number that another device has given out meanwhile is not free', async () => {
  const offer = { numericPart: 9, tombstoneId: 't', deletedAt: '2025-12-31T12:00:00Z' }
  const isFree = (safeCounter = 12) => isFreedNumberStillFree(offer, 'RE-009', safeCounter, 'own')
  // The file is found only under the year of the offer's `deletedAt` and with a letter after the
  // number, so RE-009B blocks RE-009 too.
  const files = new Map([['2025 RE-009B', { id: 'own' }]])
  attachMirror({
    readInvoiceRecordFromVault: async ({ createdAt, invoiceNumber }) =>
      files.get(`${createdAt} ${invoiceNumber}`) ?? null,
  })
  // The file found belongs to the invoice that asks, which doesn't make the number taken.
  expect(await isFree()).toBe(true)
  expect(await isFree(9)).toBe(false)
  files.set('2025 RE-009B', { id: 'of another device' })
  expect(await isFree()).toBe(false)
  files.clear()
  await storeNumbers('RE-009')
  expect(await isFree()).toBe(false)
})
