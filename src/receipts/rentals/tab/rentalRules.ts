import { UNBILLED } from '../../../lists/filterJobs'
import { compareInvoiceNumbers } from '../../../records/invoices/invoiceFacts'
import { isUnbilledInvoiceRental } from '../../../records/rentals/billRental'
import { type RentalDisplayState, rentalDisplayState } from '../../../records/rentals/rentalPeriod'
import { rentalRule } from '../../../records/search/searchRules'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { todayIso } from '../../../utils/days'
import type { PaperRules } from '../../tab/usePaperPage'

type Rental = RentalAgreementRecord

/** The car is back, and nobody has asked for the money yet. */
export const waitsForBill = (rental: Rental) =>
  Boolean(rental.returnedAt) && isUnbilledInvoiceRental(rental)

/** First what somebody has to do: a car that should be back by now, then a bill to write. */
const URGENCY: readonly (RentalDisplayState | typeof UNBILLED)[] = [
  'overdue',
  UNBILLED,
  'running',
  'planned',
  'returned',
  'cancelled',
]

const isAtPlace = (rental: Rental, place: string, today: string) =>
  place === UNBILLED ? waitsForBill(rental) : place === rentalDisplayState(rental, today)

function sortByUrgency(rentals: readonly Rental[]) {
  const today = todayIso()
  return rentals
    .map((rental) => ({
      rental,
      rank: URGENCY.findIndex((place) => isAtPlace(rental, place, today)),
    }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ rental }) => rental)
}

/** How the list of replacement cars is searched, sorted and chosen from. */
export const RENTAL_RULES: PaperRules<Rental> = {
  search: rentalRule,
  start: { by: 'state', descending: false },
  sort(rentals, { by, descending }) {
    if (by === 'date') return descending ? rentals : rentals.toReversed()
    const sorted =
      by === 'nr'
        ? rentals.toSorted((a, b) => compareInvoiceNumbers(a.rentalNumber, b.rentalNumber))
        : sortByUrgency(rentals)
    return descending ? sorted.toReversed() : sorted
  },
  hasStatus: (rental, status) => isAtPlace(rental, status, todayIso()),
  countStatuses(found) {
    const today = todayIso()
    return URGENCY.map(
      (place) => [place, found.filter((one) => isAtPlace(one, place, today)).length] as const,
    ).filter(([, count]) => count > 0)
  },
}
