import { formatMoney } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'
import { isFiniteNumber } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinSearchDetails } from '../../utils/joinTexts'
import { formatSwissPlate } from './swissPlate'

export const formatRentalRowLabel = (t: TextTable, rentalNumber: string | undefined) =>
  fillPlaceholders(t.pdfRentalRowLabel, { nummer: rentalNumber ?? '' })

/** The first and the last day stand on both sides of a dash, but not of a hyphen. */
export function formatRentalPeriod(t: TextTable, periodLabel: string | undefined): string {
  const label = periodLabel?.trim() ?? ''
  const days = label.split(/[–—]/).map((day) => day.trim())
  const [von, bis, ...others] = days.filter(Boolean)
  return von && bis && others.length === 0
    ? fillPlaceholders(t.pdfRentalPeriodBis, { von, bis })
    : label
}

export type RentalRow = {
  vehicleStr?: string | undefined
  plate?: string | undefined
  /** The table has no column for it. */
  includePlate: boolean
  periodLabel?: string | undefined
  days?: number | undefined
  dailyRateGross?: number | undefined
  grossTotal?: number | undefined
  /** As printed in the row. */
  rowAmount: number
  chargesVat: boolean
  taxLabel: string
  currency: CurrencyFormat
}

/** What stands under the row of a replacement car. */
export const formatRentalRowSubline = (t: TextTable, row: RentalRow) =>
  joinSearchDetails([
    row.vehicleStr,
    row.includePlate ? formatSwissPlate(row.plate) : '',
    formatRentalPeriod(t, row.periodLabel),
    formatDailyRate(t, row),
  ])

/** Days times rate give the gross; beside a net amount that has to be said. */
function formatDailyRate(t: TextTable, row: RentalRow) {
  const { days, dailyRateGross, grossTotal, rowAmount, currency } = row
  if (!isFiniteNumber(days) || !isFiniteNumber(dailyRateGross) || !isFiniteNumber(grossTotal)) {
    return ''
  }
  const rate = { tage: days, tagessatz: formatMoney(dailyRateGross, currency) }
  if (Math.abs(grossTotal - rowAmount) <= 0.005)
    return fillPlaceholders(t.pdfRentalRowSubline, rate)
  if (!row.chargesVat) return ''
  const brutto = formatMoney(grossTotal, currency)
  return fillPlaceholders(t.pdfRentalRowSublineGross, { ...rate, brutto, steuer: row.taxLabel })
}
