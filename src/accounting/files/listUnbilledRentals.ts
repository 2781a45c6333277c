import { compareInvoiceNumbers } from '../../records/invoices/invoiceFacts'
import { hasReplacementCarSurcharge } from '../../records/rentals/billRental'
import { findRentalBill } from '../../records/rentals/rentalLock'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBilling } from '../../storage/repository/rentalBills'
import { todayIso } from '../../utils/days'
import type { Period } from '../rows/selectPeriodRowsWithReversals'

/** When the car came back; while that isn't known, when it should, or when it was lent. */
const dayOf = ({ returnedAt, endDate, startDate }: RentalAgreementRecord) =>
  (returnedAt || endDate || startDate || '').slice(0, 10)

const isPaidFor = ({ status, kostenlos, dailyRateGross = 0 }: RentalAgreementRecord) =>
  status !== 'cancelled' && !kostenlos && dailyRateGross > 0

/**
 * The numbers of the agreements whose price stands on no invoice and no receipt, such as those that were
 * paid in cash: no file can have them.
 */
export async function listUnbilledRentals({ from = '', to = todayIso() }: Period) {
  const rentals = (await estimateRepo.listRentals()).filter(
    (rental) => isPaidFor(rental) && dayOf(rental) >= from && dayOf(rental) <= to,
  )
  if (rentals.length === 0) return []
  const billing = await readRentalBilling(rentals)
  const unbilled = rentals.filter((rental) => !findRentalBill(rental, billing))
  const jobs = await Promise.all(unbilled.map(({ rapportId = '' }) => estimateRepo.get(rapportId)))
  return unbilled
    .filter((_, index) => {
      const job = jobs[index]
      return !job || !hasReplacementCarSurcharge(job)
    })
    .map(({ rentalNumber, id }) => rentalNumber || id)
    .sort(compareInvoiceNumbers)
}
