/*
 * Tests the rules behind the rental form that need neither storage nor a screen: which days a car
 * is taken, which cars are offered, how taps set a period, and what the form corrects, refuses or
 * leaves out. Each table row overrides a few fields of a shared valid record, so a failing row
 * points to the one rule it changes.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { bookedDaysOf, isTaken, listBookedDays } from './bookedDays'
import { type PickedPeriod, pickRentalDay } from './pickRentalDay'
import { listCars, type RentalForm, readRentalForm, settleReturnTime } from './rentalForm'

const { t } = de
/**
 * Passed in place of the real date, so the late car gives the same count on every run.
 */
const TODAY = '2025-03-10'
const POLO = { make: 'VW', model: 'Polo', plate: 'ZH 1' }
/**
 * The first and last day both count: 1 to 3 March makes 3 days.
 */
const rental: RentalAgreementRecord = {
  id: 'r',
  vehicleSnapshot: POLO,
  startDate: '2025-03-01',
  endDate: '2025-03-03',
  returnedAt: '2025-03-03',
}

// The late car counts from 1 March to today, 10 days. Without end or return, 90 days are added to
// 1 March, which gives 30 May and 91 days with both ends.
test.each<[string, Partial<RentalAgreementRecord>, number, string | undefined]>([
  ['back in time', {}, 3, '2025-03-03'],
  ['back a day later', { returnedAt: '2025-03-04' }, 4, '2025-03-04'],
  ['back before its open end', { endDate: undefined, returnedAt: '2025-03-02' }, 2, '2025-03-02'],
  ['late', { returnedAt: undefined }, 10, TODAY],
  ['out until nobody knows when', { endDate: undefined, returnedAt: undefined }, 91, '2025-05-30'],
  ['cancelled', { status: 'cancelled' }, 0, undefined],
  ['the one that is corrected', { id: 'own' }, 0, undefined],
  ['without a plate', { vehicleSnapshot: { make: 'VW', plate: ' ' } }, 0, undefined],
])('a car %s is taken', (_, fields, count, last) => {
  // The excepted id is `own`, so only the row that takes this id is skipped for it.
  const lent = { ...rental, ...fields }
  const days = [...bookedDaysOf(listBookedDays([lent], TODAY, 'own'), lent)]
  expect([days.length, days.at(-1)]).toEqual([count, last])
})

// The plate is asked for with a trailing blank and still has to match, as both sides are trimmed.
test('a car is taken where one of the wanted days is', () => {
  const booked = listBookedDays([rental], TODAY)
  const wanted = (startDate: string, endDate?: string) =>
    isTaken(booked, { vehicleSnapshot: { plate: 'ZH 1 ' }, startDate, endDate })
  // Only the last wanted day, 1 March, meets the booking, and that is enough.
  expect(wanted('2025-02-27', '2025-03-01')).toBe(true)
  // Without an end only 27 February is looked at, which is free; the other period begins the day
  // after the car came back.
  expect([wanted('2025-02-27'), wanted('2025-03-04', '2025-03-05')]).toEqual([false, false])
})

test('the car of an agreement stays in the list when it has left the fleet', () => {
  const fleet = [
    { id: '1', ...POLO, colour: '', dailyRateGross: 90 },
    { id: '2', make: 'Fiat' },
    { id: 'not yet described', dailyRateGross: 0 },
  ]
  // The plate decides whether the agreed car is found in the fleet or stands beside it.
  const cars = (plate: string) => {
    const agreed = { ...rental, vehicleSnapshot: { ...POLO, plate }, dailyRateGross: 80 }
    return listCars({ mietfahrzeug: { vehicles: fleet } }, agreed).map(
      ({ vehicleSnapshot, dailyRateGross }) => [vehicleSnapshot?.plate, dailyRateGross],
    )
  }
  // The agreed rate of 80 wins over the 90 of the fleet for the same car. The Fiat stays without
  // plate or rate, and the entry that has neither make nor model is dropped.
  expect(cars('ZH 1')).toEqual([
    ['ZH 1', 80],
    [undefined, undefined],
  ])
  // With another plate the agreed car is no longer the Polo of the fleet, which moves to second
  // place and keeps its own rate of 90.
  expect(cars('ZH 9')[1]).toEqual(['ZH 1', 90])
})

// Days are compared as text, so month and day suffice here. A new start keeps an end that is not
// before it, as with 03-06 and 03-07; a start on 03-09 drops that end and lets the next tap set a
// new one.
test.each<[PickedPeriod['field'], string, string | undefined, string, object]>([
  ['end', '03-05', undefined, '03-07', { startDate: '03-05', endDate: '03-07', field: 'end' }],
  ['end', '03-05', '03-07', '03-02', { startDate: '03-02', endDate: undefined, field: 'end' }],
  ['start', '03-05', '03-07', '03-06', { startDate: '03-06', endDate: '03-07', field: 'start' }],
  ['start', '03-05', '03-07', '03-09', { startDate: '03-09', endDate: undefined, field: 'end' }],
])('as the %s, with %s to %s, a tap on %s', (field, startDate, endDate, day, picked) => {
  expect(pickRentalDay(day, { startDate, endDate, field })).toEqual(picked)
})

/**
 * Valid as it stands, with start and return on the same day, so the order of the times matters.
 */
const FORM: RentalForm = {
  vehicleSnapshot: POLO,
  startDate: '2025-03-10',
  startTime: '08:00',
  endDate: '2025-03-10',
  endTime: '12:00',
  dailyRateGross: 80,
  paymentMethod: 'cash',
}

// On a single day the return is moved to an hour after the start when it is missing or too close:
// 08:00 gives 09:00, and 11:30 turns 12:00 into 12:30. On a later day 07:30 may stay, and without
// a start time nothing is filled in.
test.each<[Partial<RentalForm>, string | undefined]>([
  [{}, '12:00'],
  [{ endTime: undefined }, '09:00'],
  [{ startTime: '11:30' }, '12:30'],
  [{ endDate: '2025-03-11', endTime: '07:30' }, '07:30'],
  [{ startTime: undefined, endTime: undefined }, undefined],
])('of a day with %j the return is at %s', (fields, time) => {
  expect(settleReturnTime({ ...FORM, ...fields }).endTime).toBe(time)
})

// Each row breaks one rule. A return at 08:00 equals the start on the same day and is refused too.
test.each<[Partial<RentalForm>, string]>([
  [{ vehicleSnapshot: undefined }, t.rentalErrorNoVehicle],
  [{ startDate: undefined }, t.rentalErrorNoStart],
  [{ endDate: '2025-03-09' }, t.rentalErrorEndBeforeStart],
  [{ endTime: '08:00' }, t.rentalErrorEndTimeBeforeStart],
  [{ dailyRateGross: undefined }, t.rentalErrorRate],
  [{ paymentMethod: 'other', paymentMethodOther: ' ' }, t.rentalErrorPaymentOther],
])('an agreement with %j is refused', (fields, reason) => {
  expect(() => readRentalForm({ ...FORM, ...fields }, t)).toThrow(reason)
})

// A free car gets the rate 0 despite the 80 in the form, the return time goes with its day, and
// the typed payment text goes because the method is cash.
test('what does not go with the rest is left out', () => {
  const free = { kostenlos: true, endDate: undefined, paymentMethodOther: 'Tausch' } as const
  expect(readRentalForm({ ...FORM, ...free }, t)).toMatchObject({
    dailyRateGross: 0,
    endTime: undefined,
    paymentMethodOther: undefined,
  })
})
