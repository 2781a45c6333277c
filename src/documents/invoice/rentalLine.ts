/*
 * Builds the table row for a replacement car from the rental stored with the invoice. The caller
 * sets the amount; the label, the line of details and the plate come from the rental and the
 * formatters beside it. The plate appears in a cell of its own or in the details, depending on the
 * table.
 */
import { getVatLabel } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { getRentalOf, type InvoicePdfInput } from './invoicePdfInput'
import { formatRentalRowLabel, formatRentalRowSubline } from './rentalRow'
import { formatSwissPlate } from './swissPlate'

type RentalLine = {
  amount: number
  /**
   * Undefined falls back to the stored period; an empty text does not.
   */
  periodLabel?: string | undefined
  /** The table has a column for it. */
  hasPlateColumn?: boolean
  /**
   * Unless set, an amount other than the stored gross leaves the daily rate out of the details.
   */
  chargesVat?: boolean
}

/** A replacement car has no date of repair; its name takes the place of vehicle and report. */
export function rentalLine(input: InvoicePdfInput, t: TextTable, line: RentalLine) {
  const { amount, hasPlateColumn = false, chargesVat = false } = line
  const rental = getRentalOf(input.invoice)
  const label = formatRentalRowLabel(t, rental.rentalNumber)
  const subline = formatRentalRowSubline(t, {
    vehicleStr: rental.rentalVehicleStr,
    plate: rental.rentalPlate,
    includePlate: !hasPlateColumn,
    periodLabel: line.periodLabel ?? rental.rentalPeriodLabel,
    days: rental.rentalDays,
    dailyRateGross: rental.rentalDailyRateGross,
    grossTotal: rental.rentalGrossTotal,
    rowAmount: amount,
    chargesVat,
    taxLabel: getVatLabel(t, input.userSettings.region),
    currency: input.currency,
  })
  const plate = hasPlateColumn ? [formatSwissPlate(rental.rentalPlate)] : []
  return {
    cells: ['', label, undefined, ...plate],
    amount,
    details: subline ? [subline] : [],
  }
}
