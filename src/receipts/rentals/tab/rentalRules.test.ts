/*
 * Checks the order and the counts of RENTAL_RULES with one rental for each case. All days are
 * relative to today, so the expected states hold on whichever day the tests run.
 */
import { expect, test } from 'vitest'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { addDaysIso, todayIso } from '../../../utils/days'
import { RENTAL_RULES } from './rentalRules'

const day = (fromToday: number) => addDaysIso(todayIso(), fromToday) ?? ''

const rental = (id: string, fields: Partial<RentalAgreementRecord>): RentalAgreementRecord => ({
  id,
  startDate: day(-5),
  paymentMethod: 'invoice_renter',
  ...fields,
})

/**
 * The pair at the end marks the border: ending today still counts as running, ending yesterday is
 * overdue.
 */
const RENTALS = [
  rental('planned', { startDate: day(1) }),
  rental('open', {}),
  rental('billed', { returnedAt: day(-2), invoiceId: 'i' }),
  rental('free', { returnedAt: day(-2), kostenlos: true }),
  rental('cancelled', { status: 'cancelled', returnedAt: day(-2) }),
  rental('back', { returnedAt: day(-1) }),
  rental('last day', { endDate: day(0) }),
  rental('late', { endDate: day(-1) }),
]

test('late cars come first, then those that wait for a bill', () => {
  // Rentals of equal rank keep their order from RENTALS, as the sort is stable: 'open' before
  // 'last day', 'billed' before 'free'.
  const ids = RENTAL_RULES.sort(RENTALS, RENTAL_RULES.start).map(({ id }) => id)
  expect(ids).toEqual([
    'late',
    'back',
    'open',
    'last day',
    'planned',
    'billed',
    'free',
    'cancelled',
  ])
})

test('each state tells its number, and a car that waits for a bill has come back too', () => {
  // The counts add up to 9 for 8 rentals, since 'back' is in both 'unbilled' and 'returned'.
  expect(RENTAL_RULES.countStatuses(RENTALS)).toEqual([
    ['overdue', 1],
    ['unbilled', 1],
    ['running', 2],
    ['planned', 1],
    ['returned', 3],
    ['cancelled', 1],
  ])
  const unbilled = RENTALS.filter((one) => RENTAL_RULES.hasStatus(one, 'unbilled'))
  expect(unbilled.map(({ id }) => id)).toEqual(['back'])
})
