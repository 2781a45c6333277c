import { countRentalDays, listDatesInRange } from '../../records/rentals/rentalPeriod'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { addDaysIso } from '../../utils/days'

type Rental = RentalAgreementRecord

/** Nobody knows how long a car stays away whose agreement has no end. */
const OPEN_RENTAL_BLOCK_DAYS = 90

/** Two years tell enough. */
const RENTAL_RANGE_DAY_CAP = 732

const plateOf = ({ vehicleSnapshot }: Pick<Rental, 'vehicleSnapshot'>) =>
  vehicleSnapshot?.plate?.trim() ?? ''

/** Back is back, however long it was to stay away; a late car is away at least until today. */
function findLastDay({ startDate = '', endDate, returnedAt }: Rental, today: string) {
  if (returnedAt) return returnedAt.slice(0, 10)
  const agreed = endDate?.slice(0, 10) || addDaysIso(startDate.slice(0, 10), OPEN_RENTAL_BLOCK_DAYS)
  return agreed && agreed > today ? agreed : today
}

/** By plate, on which days each car is lent already. */
export function listBookedDays(rentals: readonly Rental[], today: string, exceptId?: string) {
  const booked = new Map<string, Set<string>>()
  for (const rental of rentals) {
    const plate = plateOf(rental)
    const { id, status, startDate } = rental
    if (!plate || !startDate || status === 'cancelled' || id === exceptId) continue
    const days = booked.get(plate) ?? new Set()
    const range = [startDate, findLastDay(rental, today)] as const
    for (const day of listDatesInRange(...range, RENTAL_RANGE_DAY_CAP)) days.add(day)
    booked.set(plate, days)
  }
  return booked
}

export type BookedDays = ReturnType<typeof listBookedDays>

/** Of a car without a plate nobody knows. */
export const bookedDaysOf = (booked: BookedDays, car: Pick<Rental, 'vehicleSnapshot'>) =>
  booked.get(plateOf(car)) ?? new Set<string>()

/** Whether the car is lent already on one of these days; without an end only the first one counts. */
export const isTaken = (
  booked: BookedDays,
  { startDate = '', endDate, ...car }: Pick<Rental, 'vehicleSnapshot' | 'startDate' | 'endDate'>,
) => {
  const days = bookedDaysOf(booked, car)
  const isRange = countRentalDays(startDate, endDate) !== undefined
  const wanted = isRange ? listDatesInRange(startDate, endDate ?? '', RENTAL_RANGE_DAY_CAP) : []
  return days.has(startDate) || wanted.some((day) => days.has(day))
}
