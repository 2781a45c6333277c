/*
 * Writes a rental agreement and its price for the user, with a dash for a price or number of days
 * that is missing. The period ends with the text for an open rental when there is no end date, and
 * missing days count as 0 for the choice of wording.
 */
import { getCurrencyFormat } from '../../../engine/currencies'
import { formatDate, formatMoney } from '../../../engine/format'
import type { TextTable } from '../../../locales/types'
import { writeCount } from '../../../locales/writeCount'
import { formatRentalVehicleLabel } from '../../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../../records/types/rental'

/**
 * Keeps the calendar day alone: "2026-03-01T08:00" becomes "2026-03-01" before it is formatted.
 */
const writeDay = (day: string | undefined) => formatDate(day?.slice(0, 10))

/** Nothing is said of a price that isn't known yet. */
export const writeRentalPrice = ({ grossTotal, currency }: RentalAgreementRecord) =>
  grossTotal === undefined ? '–' : formatMoney(grossTotal, getCurrencyFormat(currency))

/** An agreement on a replacement car, in one line. */
export const writeContractLine = (rental: RentalAgreementRecord, t: TextTable) =>
  writeCount(t, 'insuranceRentalContractLine', rental.days ?? 0, {
    nummer: rental.rentalNumber ?? '',
    fahrzeug: formatRentalVehicleLabel(rental),
    tage: rental.days ?? '–',
    periode: `${writeDay(rental.startDate)} – ${writeDay(rental.endDate) || t.rentalOpenShort}`,
    betrag: writeRentalPrice(rental),
  })
