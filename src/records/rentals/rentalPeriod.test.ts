/*
 * Pins down the rental arithmetic with fixed inputs: day counts, the split of a price into net and
 * VAT, the state shown in the list, and the clock times on offer. Rows of a table share one test
 * body, so a new edge case is a new row. The current day is passed in, which keeps the states
 * independent of the day of the run.
 */
import { expect, test } from 'vitest'
import {
  countRentalDays,
  listDatesInRange,
  rentalDisplayState,
  splitRentalGross,
} from './rentalPeriod'
import {
  buildTimeSlots,
  defaultRentalEndTime,
  formatHalfHourDuration,
  formatMinutesOfDay,
  parseTimeOfDay,
  rentalEndTimeSlots,
  rentalStartTimeSlots,
} from './rentalTimes'

// Times behind a date are cut off, so 23:30 on the 29th still counts as that whole day.
test.each([
  ['2025-01-01', '2025-01-01', 1],
  ['2024-02-28', '2024-03-01', 3],
  ['2025-03-29T23:30:00', '2025-03-31', 3],
  ['2025-01-02', '2025-01-01', undefined],
  ['2025-01-02', undefined, undefined],
  ['', '2025-01-01', undefined],
])('from %s to %s it is %s days', (start, end, days) => {
  expect(countRentalDays(start, end)).toBe(days)
  expect(listDatesInRange(start, end ?? '')).toHaveLength(days ?? 0)
})

test('the days of a rental end after a year', () => {
  // With both ends the span has 731 days, so a length of 366 shows the default cap at work.
  const days = listDatesInRange('2025-12-31', '2027-12-31')
  expect([days[0], days[1], days.length]).toEqual(['2025-12-31', '2026-01-01', 366])
})

// In CHF 25 / 1.081 is 23.127 and becomes 23.15, leaving 1.85 as VAT; in EUR 99.99 / 1.19 becomes
// 84.03, to the cent.
test.each([
  [3, 80, 8.1, 'CHF', [222, 18, 240]],
  [3, 33.33, 19, 'EUR', [84.03, 15.96, 99.99]],
  [1, 25, 8.1, 'CHF', [23.15, 1.85, 25]],
  [3, 90, 0, 'CHF', [270, 0, 270]],
])('%s days at %s with %s %% in %s', (days, rate, vat, currency, [net, tax, gross]) => {
  const amounts = splitRentalGross(days, rate, vat, currency)
  expect(amounts).toEqual({ netTotal: net, vatAmount: tax, grossTotal: gross })
})

// The order of the checks shows here: cancelled wins over a return, and a late return is no longer
// overdue.
test.each([
  [{ status: 'cancelled', returnedAt: '2025-06-01' }, 'cancelled'],
  [{ returnedAt: '2025-06-09', endDate: '2025-06-05' }, 'returned'],
  [{ startDate: '2025-06-11' }, 'planned'],
  [{ startDate: '2025-06-01', endDate: '2025-06-09' }, 'overdue'],
  [{ startDate: '2025-06-01', endDate: '2025-06-10' }, 'running'],
  [{ startDate: '2025-06-10' }, 'running'],
] as const)('%o is %s', (agreement, state) => {
  expect(rentalDisplayState(agreement, '2025-06-10')).toBe(state)
})

test.each([
  ['7:30', 450],
  [' 07:30 ', 450],
  ['24:00', null],
  ['7:5', null],
  ['', null],
])('"%s" is minute %s of the day', (text, minutes) => {
  expect(parseTimeOfDay(text)).toBe(minutes)
})

test('a car is picked up and returned at times that the workshop is there', () => {
  expect([formatMinutesOfDay(-30), formatMinutesOfDay(1440)]).toEqual(['23:30', '00:00'])
  expect(rentalStartTimeSlots()).toHaveLength(26)
  expect(buildTimeSlots(450, 1200, 0)).toEqual([])
  expect(rentalEndTimeSlots('21:30', true)).toEqual(['22:00'])
  expect(rentalEndTimeSlots('09:10', true).at(-1)).toBe('21:40')
  expect(rentalEndTimeSlots('09:10', false)[0]).toBe('07:30')
  expect([defaultRentalEndTime('21:30'), defaultRentalEndTime('?')]).toEqual(['22:00', undefined])
  expect([90, 30, 120, 45, 0].map(formatHalfHourDuration)).toEqual(['1½', '½', '2', null, null])
})
