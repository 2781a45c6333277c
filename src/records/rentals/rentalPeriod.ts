import { round2, roundChf } from '../../engine/money'
import { addDaysIso, daysBetween } from '../../utils/days'
import type { RentalAgreementRecord } from '../types/rental'

const dayOf = (value: string | undefined) => (value ? value.slice(0, 10) : undefined)

/** The first and the last day count both. Nothing for an open end, or one before the start. */
export function countRentalDays(startDate: string | undefined, endDate: string | undefined) {
  const days = daysBetween(dayOf(startDate), dayOf(endDate))
  return days === null || days < 0 ? undefined : days + 1
}

/** Each day of a rental. More than a year of them tells nothing new. */
export function listDatesInRange(startDate: string, endDate: string, max = 366): string[] {
  const count = Math.min(countRentalDays(startDate, endDate) ?? 0, max)
  return Array.from({ length: count }, (_, day) => addDaysIso(dayOf(startDate), day) ?? '')
}

/** The price of a day includes VAT, so the net follows from the gross. */
export function splitRentalGross(
  days: number,
  dailyGross: number,
  vatPercent: number,
  currency: string | undefined,
) {
  const round = currency === 'CHF' ? roundChf : round2
  const gross = days * dailyGross
  const grossTotal = round(gross)
  const netTotal = vatPercent > 0 ? round(gross / (1 + vatPercent / 100)) : grossTotal
  return { netTotal, vatAmount: round(grossTotal - netTotal), grossTotal }
}

/**
 * Without an agreed end, the return ends the rental: by it the price is known, too. Where an end was
 * agreed, the return changes nothing.
 */
export function endWithReturn(rental: RentalAgreementRecord): RentalAgreementRecord {
  const { startDate, endDate, returnedAt, dailyRateGross = 0, vatRate = 0, currency } = rental
  const days = endDate ? undefined : countRentalDays(startDate, returnedAt)
  if (!days || !returnedAt) return rental
  const price = rental.kostenlos ? {} : splitRentalGross(days, dailyRateGross, vatRate, currency)
  return { ...rental, endDate: returnedAt, days, ...price }
}

export type RentalDisplayState = 'cancelled' | 'returned' | 'planned' | 'overdue' | 'running'

/** As the list shows it on that day. */
export function rentalDisplayState(
  agreement: Pick<RentalAgreementRecord, 'status' | 'returnedAt' | 'startDate' | 'endDate'>,
  today: string,
): RentalDisplayState {
  const { status, returnedAt, startDate = '', endDate } = agreement
  if (status === 'cancelled') return 'cancelled'
  if (returnedAt) return 'returned'
  if (startDate.slice(0, 10) > today) return 'planned'
  return endDate && endDate.slice(0, 10) < today ? 'overdue' : 'running'
}
