/*
 * Words the history entries for rental agreements that are new or changed. Small functions
 * describe one aspect of an agreement each; a change is found by running them on both versions and
 * comparing the texts. `logNewRental` hands its entry to `logHistory` itself, whereas
 * `tellChangedRental` returns the entry, or undefined if there is nothing to tell, and leaves the
 * logging to its caller.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { STORED_RENTALS } from '../../jobs/changeStoredReceipt'
import { tellRental } from '../../jobs/tellRental'
import { logHistory } from '../../jobs/writeChange'
import { formatRentalPeriodLabel, formatRentalVehicleLabel } from '../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { currentTexts } from '../../storage/stores/currentTexts'
import { joinSearchDetails } from '../../utils/joinTexts'

type Rental = RentalAgreementRecord

const describeCar = (rental: Rental) => {
  const { make, model, plate } = rental.vehicleSnapshot ?? {}
  // Without make and model the plate stands alone, and without a plate the result is undefined.
  return make || model ? joinSearchDetails([formatRentalVehicleLabel(rental), plate]) : plate
}

function describeAmount({ grossTotal, kostenlos, currency }: Rental) {
  const t = currentTexts()
  // This comes before the total, because a free car without a total would otherwise be told as
  // open.
  if (kostenlos) return t.rentalKostenlosShort
  return grossTotal === undefined
    ? t.rentalOpenShort
    : formatMoney(grossTotal, getCurrencyFormat(currency))
}

const describePeriod = (rental: Rental) =>
  formatRentalPeriodLabel(rental) + (rental.endDate ? '' : `–${currentTexts().rentalOpenShort}`)

/**
 * A missing rate reads as 0, so going from undefined to 0 is no change.
 */
const describeRate = ({ dailyRateGross = 0, currency }: Rental) =>
  formatMoney(dailyRateGross, getCurrencyFormat(currency))

export function logNewRental(rental: Rental) {
  const { startDate, startTime, endDate, endTime, days, grossTotal, replacesRentalId } = rental
  logHistory(STORED_RENTALS, rental.rapportId ?? '', () =>
    tellRental(
      rental,
      ['mietvertrag_issued', 'auditMietvertragIssued'],
      ` (${[formatRentalVehicleLabel(rental), describeAmount(rental)].filter(Boolean).join(' · ')})`,
      {
        vehicle: describeCar(rental),
        startDate,
        startTime,
        endDate,
        endTime,
        days,
        grossTotal,
        signed: rental.signatureType !== 'none',
        replacesRentalId,
      },
    ),
  )
}

const describeRenter = ({ customerCompany, customerName }: Rental) =>
  customerCompany || customerName || '—'

/**
 * The order here is the order in the entry. What none of these describes, such as place or payment
 * method, changes without an entry.
 */
const CHANGES = [describeRenter, describeCar, describePeriod, describeRate, describeAmount]

/** What somebody has signed is never changed in silence. */
export function tellChangedRental(before: Rental, after: Rental) {
  const changes = CHANGES.flatMap((describe) => {
    // Texts are compared, not values, so a difference that formatting hides is not reported. Each
    // pair that differs reads like "CHF 240.00 → CHF 400.00".
    const [from, to] = [describe(before), describe(after)]
    return from === to ? [] : `${from} → ${to}`
  })
  if (changes.length === 0) return undefined
  return tellRental(
    after,
    ['mietvertrag_changed', 'auditMietvertragChanged'],
    ` (${changes.join(' · ')})`,
    { changes },
  )
}
