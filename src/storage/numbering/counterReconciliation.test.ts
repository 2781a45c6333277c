/*
 * Checks how a numbering series is inferred from existing numbers, and how the settings catch up
 * with the records in a fresh database. The cases cover invoices, credit notes and report slots,
 * and expect an empty patch where the settings are already right.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { defaultNestedPrefixes } from '../../records/numbering/reportNumberDefaults'
import { db } from '../database'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { reconcileDocumentCounters } from './counterReconciliation'
import { inferNumberSeries } from './inferNumberSeries'

freshDatabaseForEachTest()
beforeEach(() => {
  // Year rollover depends on today, so the date is fixed to 1 June 2025 (months count from 0).
  // Only `Date` is faked, because the database needs real timers to finish its work.
  vi.useFakeTimers({ now: new Date(2025, 5, 1), toFake: ['Date'] })
})

// The first row has its highest number in year 24, so the series starts again at 1 under "RE-25".
// In the second, 0042 is of the current year and goes on with 43, four digits wide. In the third,
// "Y" wins with two numbers against one. The last keeps one of the two hyphens in its stem and
// skips entries without a counter.
test.each([
  {
    numbers: ['RE-24-005', 'RE-24-017', 'RE-001'],
    series: {
      stem: 'RE-25',
      counter: 1,
      padWidth: 3,
      yearRolledOver: true,
      sampleObserved: 'RE-24-017',
    },
  },
  {
    numbers: ['RE-25-0042', 'RE-24-003'],
    series: { stem: 'RE-25', counter: 43, padWidth: 4, observedMax: 42, yearRolledOver: false },
  },
  { numbers: ['X-1', 'Y-2', 'Y-3'], series: { stem: 'Y', counter: 4, sampleObserved: 'Y-3' } },
  { numbers: ['SUB--004', undefined, 'ABC'], series: { stem: 'SUB-', counter: 5 } },
])('$numbers go on', ({ numbers, series }) => {
  expect(inferNumberSeries(numbers, 2025)).toMatchObject(series)
})

test('texts without a counter are no series', () => {
  expect(inferNumberSeries(['ABC', ''], 2025)).toBeNull()
})

test('invoices and credit notes each follow their own numbers', async () => {
  // The cancelled 090 and the archived 091 don't count, so 010 is the highest invoice and 011
  // comes next. "GS-0004" moves only the credit notes, and its four digits are kept in "0005".
  await db.invoices.bulkPut([
    { id: 'a', updatedAt: '1', invoiceNumber: 'RE-2025-009' },
    { id: 'b', updatedAt: '2', invoiceNumber: 'RE-2025-010' },
    { id: 'c', updatedAt: '3', invoiceNumber: 'RE-2025-090', invoiceStatus: 'Storniert' },
    { id: 'd', updatedAt: '4', invoiceNumber: 'RE-2025-091', isArchived: true },
    { id: 'e', updatedAt: '5', invoiceNumber: 'GS-0004', invoiceType: 'credit_note' },
  ])
  const { patch, changes } = await reconcileDocumentCounters({
    invoicePrefix: 'RE-',
    invoiceNextNumber: 3,
  })
  expect(patch).toEqual({
    invoicePrefix: 'RE-2025-',
    invoiceNextNumber: 11,
    invoiceCounter: 11,
    invoiceNextNumberStr: '011',
    creditNotePrefix: 'GS-',
    creditNoteNextNumber: 5,
    creditNoteNextNumberStr: '0005',
  })
  expect(changes).toMatchObject([
    { family: 'invoice', oldPrefix: 'RE-', oldCounter: 3, nextNumber: 'RE-2025-011' },
    { family: 'creditNote', newCounter: 5, nextNumber: 'GS-0005' },
  ])
  // An invoice counter of 20 is ahead of the 11 that the records ask for, and is not pulled back.
  // The credit note counter already stands at 5.
  const ahead = { invoicePrefix: 'RE-2025-', invoiceNextNumber: 20, creditNoteNextNumber: 5 }
  expect(await reconcileDocumentCounters(ahead)).toEqual({ patch: {}, changes: [] })
})

// `told` is the number announced, or undefined where the settings stay. A two-digit year rolls
// over ("RE-24-008" to "RE-25-001"), a four-digit one is carried on ("RE-2024-108" to
// "RE-2024-109"), and the "02" of "FIL-02-" is no year. A prefix for 2026 isn't set back by
// numbers of 2025, and one stray "RE-24-005" doesn't outweigh two plain "RE-" numbers.
test.each([
  { prefix: 'RE-2025-', next: 3, numbers: ['RE-2024-108', 'RE-2025-004'], told: 'RE-2025-005' },
  { prefix: 'RE-2026-', next: 1, numbers: ['RE-2025-108'], told: undefined },
  { prefix: 'RE-', next: 102, numbers: ['RE-2024-108'], told: 'RE-2024-109' },
  { prefix: 'RE-A-', next: 102, numbers: ['RE-2024-108', 'RE-A-101'], told: undefined },
  { prefix: 'FIL-02-', next: 4, numbers: ['FIL-02-004'], told: 'FIL-02-005' },
  { prefix: 'RE-24-', next: 9, numbers: ['RE-24-008'], told: 'RE-25-001' },
  { prefix: 'RE-24-', next: 9, numbers: ['R-23-1', 'R-23-2', 'RE-24-008'], told: 'RE-25-001' },
  { prefix: 'RE-', next: 3, numbers: ['RE-001', 'RE-002', 'RE-24-005'], told: undefined },
  { prefix: 'RE25', next: 1, numbers: ['RE25014', 'X-9'], told: 'RE25015' },
])(
  'invoices of $prefix go on with $told after $numbers',
  async ({ prefix, next, numbers, told }) => {
    await db.invoices.bulkPut(
      numbers.map((invoiceNumber, id) => ({ id: String(id), updatedAt: `${id}`, invoiceNumber })),
    )
    const settings = { invoicePrefix: prefix, invoiceNextNumber: next }
    const { patch, changes } = await reconcileDocumentCounters(settings)
    expect(changes.map(({ nextNumber }) => nextNumber)).toEqual(told ? [told] : [])
    // Prefix and padded counter are stored apart, but joined they must give the very number that
    // was announced.
    if (told) expect(`${patch.invoicePrefix}${patch.invoiceNextNumberStr}`).toBe(told)
  },
)

test('slots whose prefixes begin alike keep to their own numbers', async () => {
  // The third job has its number only in the payload, which must count too. Its year 24 is over,
  // so that slot starts again with "JOB-P-25-001", while "JOB-H-004" simply goes on with 5.
  await db.estimates.bulkPut([
    { id: 'a', updatedAt: '1', reportNumber: 'JOB-H-004' },
    { id: 'b', updatedAt: '2', reportNumber: 'JOB-P-007' },
    { id: 'c', updatedAt: '3', estimatePayload: { reportNumber: 'JOB-P-24-009' } },
  ])
  await db.rentalAgreements.put({ id: 'r', createdAt: '1', rentalNumber: 'MV-002' })
  const reportPrefixes = defaultNestedPrefixes('AU')
  const { patch, changes } = await reconcileDocumentCounters({ region: 'AU', reportPrefixes })
  expect(patch.reportPrefixes).toMatchObject({
    arbeitsrapport: { HAGEL: 'JOB-H', PARKSCHADEN: 'JOB-P-25' },
  })
  expect(patch.reportCounters).toMatchObject({
    arbeitsrapport: { HAGEL: 5, PARKSCHADEN: 1 },
    mietvertrag: 3,
  })
  // The changes come in the order of the reconciled slots, and slots without numbers of their own
  // add none.
  expect(changes.map(({ family, nextNumber }) => [family, nextNumber])).toEqual([
    ['arbeitsrapport/HAGEL', 'JOB-H-005'],
    ['arbeitsrapport/PARKSCHADEN', 'JOB-P-25-001'],
    ['mietvertrag', 'MV-003'],
  ])
})

test('jobs that cannot be listed change nothing', async () => {
  // The jobs are read without `softRead`, so a failure rejects the whole call. Taken for an empty
  // list, it would look as if there were no numbers to follow.
  vi.spyOn(db.estimates, 'orderBy').mockImplementation(() => {
    throw new Error('unreadable')
  })
  await expect(reconcileDocumentCounters({})).rejects.toThrow('unreadable')
})
