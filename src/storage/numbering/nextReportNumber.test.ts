/*
 * Checks how numbers of reports and other documents are found and given out, against an in-memory
 * IndexedDB. The first tests cover the search for the highest stored number, which the repository
 * keeps between calls. The next ones cover the choice among settings, stored documents and other
 * devices, where the highest wins. The later ones cover giving numbers out one at a time,
 * failures, and what the marker of a deleted job says about its number.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { describeReportNumber } from '../../records/numbering/describeReportNumber'
import { setReportCounter } from '../../records/numbering/reportNumbering'
import type { JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../database'
import { estimateRepo } from '../repository/estimateRepo'
import { attachMirror, freshDatabaseForEachTest } from '../repository/testDatabase'
import { nextReportNumber, withNextReportNumber } from './nextReportNumber'

freshDatabaseForEachTest()

// Left out are 90 (a letter after the digits, which only the invoice KOST-12B may have here), 91
// (other text in front) and 92 (lower case). KOST-8 counts from the payload because the job's own
// field is empty. The width 4 comes from KOST0005, though the highest number is another one.
// Without cancelled and archived documents 60, 50 and 30 drop out, and 12 is left.
test('numbers in use are found among jobs, invoices and receipts', async () => {
  await db.estimates.bulkPut([
    { id: 'a', reportNumber: 'KOST-7' },
    { id: 'b', reportNumber: 'KOST0005' },
    { id: 'c', reportNumber: 'KOST-90X' },
    { id: 'd', reportNumber: 'XKOST-91' },
    { id: 'e', reportNumber: 'kost-92' },
    { id: 'f', reportNumber: '', estimatePayload: { reportNumber: 'KOST-8' } },
    { id: 'g', isArchived: true, estimatePayload: { reportNumber: 'KOST-30' } },
  ])
  await db.invoices.bulkPut([
    { id: 'a', invoiceNumber: 'KOST-12B' },
    { id: 'b', invoiceNumber: 'KOST-50', invoiceStatus: 'Storniert' },
  ])
  await db.receipts.put({ id: 'a', receiptNumber: 'KOST-60', status: 'cancelled' })
  // Called without its object, so the method must not rely on `this`.
  const query = estimateRepo.getMaxReportNumberWithPadding
  expect(await query('KOST')).toEqual({ max: 60, maxPadWidth: 4 })
  expect(await query('KOST', { excludeCancelledArchived: true })).toEqual({
    max: 12,
    maxPadWidth: 4,
  })
  expect(await query('K.ST')).toEqual({ max: 0, maxPadWidth: 0 })
  const numbers = await estimateRepo.getAllReportNumberNumerics('KOST')
  expect([...numbers].sort((a, b) => a - b)).toEqual([5, 7, 8, 12, 30, 50, 60])
})

test('the highest number is kept by whatever writes a document, and counted anew once it is free', async () => {
  const max = () => estimateRepo.getMaxReportNumber('RE')
  // Asking once on the empty database makes the repository keep a result, which the writes below
  // then have to bring up to date.
  expect(await max()).toBe(0)
  await db.transaction('rw', db.estimates, db.invoices, () =>
    Promise.all([
      db.invoices.bulkPut([
        { id: 'a', invoiceNumber: 'RE-7' },
        { id: 'b', invoiceNumber: 'RE-0012A' },
      ]),
      estimateRepo.save({ id: 'a', estimatePayload: { reportNumber: 'RE-3' } }),
    ]),
  )
  // The spy still calls through; it only shows whether the invoices are searched again.
  const index = vi.spyOn(db.invoices, 'where')
  expect(await estimateRepo.getMaxReportNumberWithPadding('RE')).toEqual({
    max: 12,
    maxPadWidth: 4,
  })
  await db.invoices.delete('b')
  // RE-0012A is gone, but a caller that already counts up to 12 needs no lower answer, so no new
  // search is made. `findNumber` passes its counter less one here.
  expect(await estimateRepo.getMaxReportNumber('RE', 12)).toBe(12)
  expect(index).not.toHaveBeenCalled()
  // Without that lower bound the maximum is counted anew: 7 from the other invoice, then 3 from
  // the job once the invoices are cleared.
  expect(await max()).toBe(7)
  await db.invoices.clear()
  expect(await max()).toBe(3)
})

// The three are too large to count on from, even the last one, which is still below the largest
// exact integer. The counter 2 ** 60 in the settings is passed over too, so the numbers begin at
// 1.
test.each(['ARB-12345678901234567890', 'ARB-9007199254740991', 'ARB-20260131120000'])(
  'an imported number %s gives nobody else the same one',
  async (reportNumber) => {
    await db.estimates.put({ id: 'a', reportNumber })
    const reportCounters = setReportCounter(undefined, 'arbeitsrapport', 'HAGEL', 2 ** 60)
    // The settings never advance here; "c" gets 002 only because "b" was stored with 001 before.
    for (const id of ['b', 'c']) {
      const next = await nextReportNumber({ reportCounters }, 'arbeitsrapport')
      await db.estimates.put({ id, reportNumber: next.reportNumber })
    }
    expect(await db.estimates.get('c')).toHaveProperty('reportNumber', 'ARB-002')
  },
)

// The stored 011 offers 12, while the settings and the other device name the next number directly.
// So the rows compare 1000, 12 and 7, then 4, 12 and 7, then 4, 12 and 31.
test.each([
  { what: 'the settings', counter: 1000, shared: 7, number: 'ARB-1000' },
  { what: 'a stored job', counter: 4, shared: 7, number: 'ARB-012' },
  { what: 'another device', counter: 4, shared: 31, number: 'ARB-031' },
])('the next number goes on from $what', async ({ counter, shared, number }) => {
  await db.estimates.put({ id: 'a', reportNumber: 'ARB-011' })
  attachMirror({ readVaultCounters: async () => ({ reportCounters: { arbeitsrapport: shared } }) })
  const settings = {
    reportCounters: setReportCounter(undefined, 'arbeitsrapport', 'HAGEL', counter),
  }
  expect(await nextReportNumber(settings, 'arbeitsrapport')).toEqual({
    reportNumber: number,
    safeCounter: Number(number.slice(4)),
    reused: false,
  })
})

// Rental agreements lie in a table of their own, which the search has to cover as well.
test('a rental agreement never gets the number of another one', async () => {
  await db.rentalAgreements.put({ id: 'a', rentalNumber: 'MV-001' })
  expect(await nextReportNumber({}, 'mietvertrag')).toMatchObject({ reportNumber: 'MV-002' })
  expect(await nextReportNumber({}, 'sub_arbeitsrapport')).toMatchObject({
    reportNumber: 'SUB--001',
  })
  expect(
    await nextReportNumber({ region: 'AU' }, 'kostenvoranschlag', 'PARKSCHADEN'),
  ).toMatchObject({ reportNumber: 'PEST-001' })
})

// The settings are handed over as a function, read only when a call has its turn; a copy taken at
// the start would show all four the same counter.
test('documents accepted at once get numbers of their own, also past a failure', async () => {
  let settings: AppSettings = {}
  const accept = (id: string) =>
    withNextReportNumber(
      'arbeitsrapport',
      'HAGEL',
      () => settings,
      async (next) => {
        // Fails before anything is stored, so 2 stays free and goes to "b", and the lock must be
        // released for those still waiting.
        if (id === 'broken') throw new Error('not stored')
        await estimateRepo.save({ id, reportNumber: next.reportNumber })
        const counter = next.safeCounter + 1
        const { reportCounters } = settings
        // The counter moves on inside the callback, before the next call gets its turn.
        settings = {
          reportCounters: setReportCounter(reportCounters, 'arbeitsrapport', 'HAGEL', counter),
        }
        return next.reportNumber
      },
    )
  const results = await Promise.allSettled(['a', 'broken', 'b', 'c'].map(accept))
  expect(results.map((result) => result.status === 'fulfilled' && result.value)).toEqual([
    'ARB-001',
    false,
    'ARB-002',
    'ARB-003',
  ])
})

// A failed search must reject. Taken for an empty table, it would give out 001 a second time.
test('numbers that cannot be read give no number', async () => {
  vi.spyOn(db.invoices, 'where').mockImplementation(() => {
    throw new Error('unreadable')
  })
  await expect(nextReportNumber({}, 'arbeitsrapport')).rejects.toThrow('unreadable')
})

test('the marker of a deleted job tells its number apart', () => {
  const payload: JobPayload = { documentType: 'arbeitsrapport', jobType: 'PARKSCHADEN' }
  const job = { id: 'a', reportNumber: 'PARK-012', estimatePayload: payload }
  expect(describeReportNumber(job, {}, true)).toEqual({
    reportNumber: 'PARK-012',
    documentType: 'arbeitsrapport',
    prefix: 'PARK',
    numericPart: 12,
    reusable: true,
  })
  // The payload still says PARKSCHADEN, whose prefix is PARK, so ARB-012 doesn't fit its series
  // and gets no numeric part.
  const renumbered = { ...job, reportNumber: 'ARB-012' }
  expect(describeReportNumber(renumbered, {}, false).numericPart).toBeUndefined()
})
