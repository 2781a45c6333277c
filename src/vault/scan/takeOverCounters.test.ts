/*
 * Checks how the numbers of a device meet those of the work folder. Most tests call the local
 * helper, which hands the device's settings and the folder's counters to `takeOverCounters`, and
 * look at the patch that comes back. An empty patch means that the device goes on as before. Where
 * a forced number may count only once, the mark from the first call is handed into a second one.
 */
import { expect, test } from 'vitest'
import type { VaultCounters } from '../../host/workFolder/workFolderMirror'
import { migrateReportCountersToNested } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { type FolderCounters, takeOverCounters } from './takeOverCounters'

/**
 * No forced text is given, so the patch has to make one from the value: 5 becomes "005".
 */
const FORCED: VaultCounters = {
  invoiceNextNumber: 5,
  invoiceCounterForcedAt: '2026-06-01T00:00:00.000Z',
  invoiceCounterForcedValue: 5,
}

const takeOver = (own: AppSettings, counters: VaultCounters, known: Partial<FolderCounters> = {}) =>
  takeOverCounters(own, { counters, invoiceAppliedAt: undefined, reportsApplied: {}, ...known })

// The width comes from the digits of the device's own text, without its letters. One digit is too
// narrow for 43, which is then written in full, and without a text three digits are used.
test.each([
  [{ invoiceNextNumberStr: '0042' }, 43, '0043'],
  [{ invoiceNextNumberStr: 'R-0042' }, 43, '0043'],
  [{ invoiceNextNumberStr: '7' }, 43, '43'],
  [{}, 43, '043'],
])('after %j the next invoice is %i, as «%s»', (own, invoiceNextNumber, text) => {
  const { patch } = takeOver(own, { invoiceNextNumber })
  expect(patch).toEqual({
    invoiceNextNumber,
    invoiceCounter: invoiceNextNumber,
    invoiceNextNumberStr: text,
  })
})

test('a new device writes numbers as wide as the others, before it has given out any', () => {
  // The 9 counts under a prefix that this device doesn't have, so its own next number stays 1.
  // Only the width of "0009" is taken over.
  const inFolder = { invoicePrefix: 'RE-26-', invoiceNextNumber: 9, invoiceNextNumberStr: '0009' }
  expect(takeOver({}, inFolder).patch).toEqual({ invoiceNextNumberStr: '0001' })
})

test('a number that was given out here meanwhile is not given out again', () => {
  const own = { invoiceNextNumber: 9, creditNoteNextNumber: 4, assignmentNextNumber: 2 }
  expect(takeOver(own, { invoiceNextNumber: 8, creditNoteNextNumber: 3 }).patch).toEqual({})
})

test('a number that somebody set for all devices counts once, also when it is lower', () => {
  const first = takeOver({ invoiceNextNumber: 9 }, FORCED)
  expect(first.patch).toMatchObject({ invoiceNextNumber: 5, invoiceNextNumberStr: '005' })
  const { invoiceAppliedAt } = first
  expect(takeOver({ invoiceNextNumber: 9 }, FORCED, { invoiceAppliedAt }).patch).toEqual({})
})

test('a number that somebody has set under a new prefix leaves the one before alone', () => {
  // The device stands at 57 in both cases. Under RE-2026 the folder's 58 counts and the forced 500
  // must not leak in; under RE-2027 the 500 is the folder's own number.
  const nextByPrefix = { 'RE-2026': 58, 'RE-2027': 500 }
  const counters = { ...FORCED, invoiceCounterForcedValue: 500, nextByPrefix }
  const noted = { ...counters, invoiceNextNumber: 500, notedCounters: { invoice: 500 } }
  const next = (invoicePrefix: string) =>
    takeOver({ invoicePrefix, invoiceNextNumber: 57 }, noted).patch.invoiceNextNumber
  expect(next('RE-2026-')).toBe(58)
  expect(next('RE-2027-')).toBe(500)
})

test('the counters of reports rise by themselves, and each forced one counts once', () => {
  const reportCounters = migrateReportCountersToNested({
    kostenvoranschlag: { HAGEL: 20, PARKSCHADEN: 3 },
    quittung: 7,
  })
  // HAGEL is forced from 20 down to 10, PARKSCHADEN rises from 3 to 8 unforced, and the forced 2
  // of quittung is outdated, since the folder is at 12.
  const inFolder = {
    reportCounters: {
      ...migrateReportCountersToNested({
        kostenvoranschlag: { HAGEL: 10, PARKSCHADEN: 8 },
        quittung: 12,
      }),
      _forcedValues: { 'kostenvoranschlag.HAGEL': 10, quittung: 2 },
      _forcedAtMs: { 'kostenvoranschlag.HAGEL': 100, quittung: 100 },
    },
  }
  const { patch, reportsApplied } = takeOver({ reportCounters }, inFolder)
  expect(patch.reportCounters).toMatchObject({
    kostenvoranschlag: { HAGEL: 10, PARKSCHADEN: 8 },
    // The folder has counted beyond the forced value since.
    quittung: 12,
  })
  // The outdated one is noted too, or it would be looked at again on the next scan.
  expect(reportsApplied).toEqual({ 'kostenvoranschlag.HAGEL': 100, quittung: 100 })
  // The device is at 20 again, but the stamp 100 is known by now, so HAGEL isn't lowered a second
  // time.
  const again = takeOver({ reportCounters }, inFolder, { reportsApplied })
  expect(again.patch.reportCounters).toMatchObject({ kostenvoranschlag: { HAGEL: 20 } })
})
