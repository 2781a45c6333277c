import { downloadBlobs } from '../../host/downloads'
import type { AppSettings } from '../../records/types/settings'
import { ascending } from '../../utils/ascending'
import { todayIso } from '../../utils/days'
import { listUnbilledRentals } from '../files/listUnbilledRentals'
import { readBills } from '../files/readBills'
import type { BillRow } from '../rows/exportRow'
import { buildDatevExport } from './buildDatevExport'
import type { DatevNumbers } from './datevNumbers'
import { selectDatevBills } from './selectDatevBills'

export type DatevOutcome = {
  count: number
  leftOut: readonly string[]
  /** Nobody has got them yet. */
  unsent: readonly string[]
  cancelled: readonly string[]
  unbilledRentals: readonly string[]
}

const numbersOf = (rows: readonly BillRow[]) => rows.map(({ number }) => number)

/** A file for each year that has bookings; none when nothing is to be booked. */
export async function exportDatev(
  settings: AppSettings,
  numbers: DatevNumbers,
): Promise<DatevOutcome> {
  const { booked, leftOut, unsent, cancelled } = selectDatevBills(await readBills(settings))
  const years = [...new Set(booked.map(({ day }) => day.slice(0, 4)))].sort(ascending)
  const files = years.map((year) => buildDatevExport(booked, year, numbers))
  await downloadBlobs(
    files.map(({ csv, filename }) => ({
      blob: new Blob([csv], { type: 'text/csv;charset=utf-8' }),
      filename,
    })),
  )
  return {
    count: booked.length,
    leftOut: numbersOf(leftOut),
    unsent: numbersOf(unsent),
    cancelled: numbersOf(cancelled),
    // Without any booking, those of this year.
    unbilledRentals: await listUnbilledRentals({ from: years[0] ?? todayIso().slice(0, 4) }),
  }
}
