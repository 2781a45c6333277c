/*
 * Builds one sheet of the invoices that are open at a cutoff day, sorted by customer, with a total
 * for each currency. The detail level changes the columns and the place of the total's label,
 * while the selection and the rows stay the same. Sorting comes before grouping, so the totals
 * stand in the order in which the currencies first occur in the list.
 */
import { getStatusLabel } from '../../engine/documentTypes'
import { formatDate } from '../../engine/format'
import { daysBetween } from '../../utils/days'
import { byDayThenNumber } from '../rows/byDayThenNumber'
import type { InvoiceExportRow } from '../rows/exportRow'
import { selectOpenItemsAt } from '../rows/selectOpenItemsAt'
import type { ExportParams } from './exportDefinitions'
import {
  currencyColumn,
  type ExportBills,
  type ExportContext,
  type GeneratedExport,
  numberColumn,
  stringColumn,
} from './exportSheet'
import { groupByCurrency, sumExportRows } from './sumExportRows'

/**
 * Made once and kept, since building a collator costs far more than a comparison. Without a locale
 * it uses the default one of the runtime.
 */
const collator = new Intl.Collator()

/**
 * Compares customerName, although the sheet shows shownName. Names that the collator holds equal
 * give 0, and only then do day and number decide.
 */
const byCustomerThenDay = (a: InvoiceExportRow, b: InvoiceExportRow) =>
  collator.compare(a.customerName, b.customerName) || byDayThenNumber(a, b)

/** Who owed money on the evening of a day; with a first day, only by invoices since then. */
export function generateOpenInvoicesSheet(
  { invoices }: ExportBills,
  { dateFrom, cutoffDate: to = '', detailLevel }: ExportParams,
  { t }: ExportContext,
): GeneratedExport {
  // Without dateFrom the selection has no first day, and the header names only the cutoff day.
  const open = selectOpenItemsAt(invoices, { from: dateFrom, to }).sort(byCustomerThenDay)
  // Rows carry the cells for both levels; this picks the columns, so a new detail needs a cell
  // below and a column in the detailed branch.
  const isDetailed = detailLevel === 'detailed'
  const currencies = [...groupByCurrency(open)]
  // With a single currency its column is left out and the total's label doesn't name it.
  const hasSeveral = currencies.length > 1
  const label = t.exportTotalOpenDebtors
  return {
    count: open.length,
    sheets: [
      {
        name: t.exportOpenDebtors,
        headerText: dateFrom
          ? `${t.exportOpenDebtors} ${formatDate(dateFrom)} – ${formatDate(to)}`
          : `${t.exportOpenDebtors} ${t.exportAsOf} ${formatDate(to)}`,
        columns: [
          stringColumn('invoiceNumber', t.exportColInvoiceNumber, 14),
          stringColumn('invoiceDate', t.exportColDate, 12),
          stringColumn('dueDate', t.exportColDueDate, 12),
          stringColumn('customerName', t.exportColCustomer, 28),
          ...(isDetailed
            ? [
                currencyColumn('netTotal', t.exportColNetTotal, 14),
                currencyColumn('vatAmount', t.exportColVatAmount, 12),
                currencyColumn('gross', t.exportColGross, 14),
                stringColumn('status', t.exportColStatus, 20),
                numberColumn('ageDays', t.exportColAgeDays, 12),
              ]
            : [currencyColumn('gross', t.exportColInvoiceAmount, 16)]),
          ...(hasSeveral ? [stringColumn('currency', t.exportColCurrency, 10)] : []),
        ],
        rows: open.map((row) => ({
          invoiceNumber: row.number,
          invoiceDate: formatDate(row.day),
          dueDate: formatDate(row.dueDate),
          customerName: row.shownName,
          netTotal: row.netTotal,
          vatAmount: row.vatAmount,
          gross: row.gross,
          status: getStatusLabel(row.invoice.invoiceStatus ?? '', t),
          ageDays: daysBetween(row.dueDate, to),
          currency: row.currency,
        })),
        summaryRows: currencies.map(([currency, rows]) => {
          // The label goes into a text column left of the amounts: customerName in the detailed
          // sheet, dueDate in the short one. Net and VAT are added only where they have columns.
          const { netTotal, vatAmount, gross } = sumExportRows(rows)
          return {
            [isDetailed ? 'customerName' : 'dueDate']: hasSeveral
              ? `${label} (${currency})`
              : label,
            ...(isDetailed && { netTotal, vatAmount }),
            gross,
            currency,
          }
        }),
      },
    ],
  }
}
