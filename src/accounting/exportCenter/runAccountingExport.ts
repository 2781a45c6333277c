/*
 * Turns an order into a downloaded file. Every bill is read first, the definition that belongs to
 * the order's id makes sheets of them, and the format picks the writer. Region and currency come
 * from the settings and are handed to the generator. Rentals that stand on no bill are looked up
 * beside this and returned with the count, so the caller learns of them whether or not a file was
 * written.
 */
import { getRegionCurrency } from '../../engine/regions/regions'
import { downloadBlob, downloadText } from '../../host/downloads'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { todayIso } from '../../utils/days'
import { listUnbilledRentals } from '../files/listUnbilledRentals'
import { readBills } from '../files/readBills'
import { writeExportCsvText } from '../files/writeExportCsvText'
import { writeExportXlsx } from '../files/writeExportXlsx'
import { EXPORT_DEFINITIONS, type ExportId, type ExportParams } from '../sheets/exportDefinitions'

export type ExportFormat = 'xlsx' | 'csv'

export type ExportOrder = { id: ExportId; params: ExportParams; format: ExportFormat }

export function buildExportFileName({ id, params, format }: ExportOrder, region: string) {
  const { cutoffDate, dateFrom, dateTo } = params
  // A cutoff date wins over a period, and a period needs both ends: 2025-01-01 and 2025-03-31 give
  // "2025-01-01_2025-03-31". With one end alone the name carries today's date.
  const period = cutoffDate || (dateFrom && dateTo ? `${dateFrom}_${dateTo}` : todayIso())
  return `${EXPORT_DEFINITIONS[id].fileName}_${period}_${region}.${format}`
}

export type ExportOutcome = {
  /** So many documents went into the file. Missing when there was nothing to write. */
  count: number | undefined
  /** What was earned in the period, and stands on no document. */
  unbilledRentals: readonly string[]
}

export async function runAccountingExport(
  order: ExportOrder,
  settings: AppSettings,
  t: TextTable,
): Promise<ExportOutcome> {
  const { id, params, format } = order
  const region = settings.region || 'CH'
  const currency = getRegionCurrency(region)
  const bills = await readBills(settings)
  const { sheets, count } = EXPORT_DEFINITIONS[id].generate(bills, params, { region, currency, t })
  const { dateFrom: from, dateTo: to } = params
  // Without an end date no rentals are looked up. A missing start leaves the period open towards
  // the past.
  const unbilledRentals = to ? await listUnbilledRentals({ from, to }) : []
  // Sheets that hold headings but no rows count as empty too, and so does an empty list of sheets.
  if (sheets.every(({ rows }) => rows.length === 0)) return { count: undefined, unbilledRentals }
  const fileName = buildExportFileName(order, region)
  if (format === 'xlsx') await downloadBlob(await writeExportXlsx(sheets), fileName)
  else {
    const text = writeExportCsvText(sheets, currency.decimalSep)
    await downloadText(text, fileName, 'text/csv;charset=utf-8')
  }
  return { count, unbilledRentals }
}
