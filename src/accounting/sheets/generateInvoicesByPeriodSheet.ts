/*
 * Builds one sheet that lists the bills of a period, with a summary row for each currency. The
 * selected rows are sorted first, because both the listing and the order of the currencies follow
 * from that order. Each row is then turned into cells: signed amounts from the shared summing
 * helper, the payment from the invoice's balance and the credit notes linked to it. The same
 * signed amounts go into the summary, so the listed net, VAT and gross figures and their totals
 * follow one rule.
 */
import { getStatusLabel } from '../../engine/documentTypes'
import { formatDate } from '../../engine/format'
import { round2 } from '../../engine/money'
import { getVatLabel } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import { EXPORT_TAX_LABEL_KEYS } from '../../records/invoices/exportTaxTreatment'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { byDayThenNumber } from '../rows/byDayThenNumber'
import { linkCreditNotes } from '../rows/creditNotes'
import type { InvoiceExportRow } from '../rows/exportRow'
import { selectPeriodRowsWithReversals } from '../rows/selectPeriodRowsWithReversals'
import type { ExportParams } from './exportDefinitions'
import {
  currencyColumn,
  type ExportBills,
  type ExportContext,
  type ExportSheetRow,
  type GeneratedExport,
  stringColumn,
} from './exportSheet'
import { getSignedAmounts, groupByCurrency, sumExportRows, writeRate } from './sumExportRows'

/** The journal of all invoices and credit notes, with what was cancelled in the period. */
export function generateInvoicesByPeriodSheet(
  { invoices }: ExportBills,
  { dateFrom: from, dateTo: to }: ExportParams,
  { region, t }: ExportContext,
): GeneratedExport {
  // Cancellation reversals come as rows of their own, marked by isCancellationReversal, and are
  // told apart by that flag below.
  const rows = selectPeriodRowsWithReversals(invoices, { from, to })
  // Sorts in place, and must do so before the grouping: the currencies appear in the order of
  // their first row.
  rows.sort(byDayThenNumber)
  // The links are built from all invoices and not from the selected rows, so a credit note from
  // outside the period still counts in the payment of an invoice inside it.
  const { listCreditNotes } = linkCreditNotes(invoices)
  const currencies = [...groupByCurrency(rows)]
  const tax = getVatLabel(t, region)
  // The count leaves out reversals, so it can be smaller than the number of rows listed.
  return {
    count: sumExportRows(rows).count,
    sheets: [
      {
        name: t.rechnungen,
        headerText: `${t.rechnungen} ${formatDate(from)} – ${formatDate(to)}`,
        columns: [
          stringColumn('invoiceNumber', t.exportColInvoiceNumber, 14),
          stringColumn('invoiceDate', t.exportColDate, 12),
          stringColumn('dueDate', t.exportColDueDate, 12),
          stringColumn('docType', t.exportColDocType, 16),
          stringColumn('customerName', t.exportColCustomer, 28),
          currencyColumn('netTotal', t.exportColNetTotal, 14),
          stringColumn('vatRate', fillPlaceholders(t.exportColVatRate, { tax }), 10),
          currencyColumn('vatAmount', t.exportColVatAmount, 12),
          currencyColumn('gross', t.exportColGross, 14),
          stringColumn('currency', t.exportColCurrency, 8),
          stringColumn('status', t.exportColStatus, 20),
          currencyColumn('actualPaymentAmount', t.exportColActualPayment, 14),
          currencyColumn('paymentShortfall', t.exportColShortfall, 12),
          stringColumn('paymentDate', t.exportColPaymentDate, 12),
          stringColumn('taxTreatment', t.exportColTaxTreatment, 20),
        ],
        rows: rows.map((row) => describeRow(row, listCreditNotes(row), t)),
        summaryRows: currencies.map(([currency, own]) => {
          // The count is taken out because it is written as text in the document type cell; what
          // remains are netTotal, vatAmount and gross, which match the column keys.
          const { count, ...amounts } = sumExportRows(own)
          return {
            docType: `${count} ${writeCount(t, 'exportDocuments', count)}`,
            customerName: t.exportTotal,
            ...amounts,
            currency: currencies.length > 1 ? currency : '',
          }
        }),
      },
    ],
  }
}

/**
 * The reversal is asked for first, since such a row also has a kind and would otherwise be named
 * like the bill it cancels.
 */
function nameKind({ kind, isCancellationReversal }: InvoiceExportRow, t: TextTable) {
  if (isCancellationReversal) return t.exportCancellation
  return kind === 'credit_note' ? t.exportCreditNote : t.exportInvoice
}

type Rows = readonly InvoiceExportRow[]

/**
 * Makes the cells under the same keys as the columns above. For a credit note over 50.00 the gross
 * cell holds -50.00, while its payment cells are missing.
 */
function describeRow(row: InvoiceExportRow, creditNotes: Rows, t: TextTable): ExportSheetRow {
  const { invoice, vatDerivedFromGross, taxTreatment } = row
  const treatment = t[EXPORT_TAX_LABEL_KEYS[taxTreatment]]
  return {
    invoiceNumber: row.number,
    invoiceDate: formatDate(row.day),
    dueDate: formatDate(row.dueDate),
    docType: nameKind(row, t),
    customerName: row.shownName,
    ...getSignedAmounts(row),
    vatRate: writeRate(row.vatRate),
    currency: row.currency,
    status: getStatusLabel(invoice.invoiceStatus ?? '', t),
    ...describePayment(row, creditNotes),
    paymentDate: formatDate(invoice.paymentReceivedAt),
    taxTreatment: vatDerivedFromGross ? `${treatment} — ${t.exportVatDerivedSuffix}` : treatment,
  }
}

/**
 * The money came in once, however often the invoice is listed, and stands where it counts. Beside it stands
 * what nobody will pay any more; the rest is still owed.
 */
function describePayment(row: InvoiceExportRow, creditNotes: Rows) {
  // The currency comes from the row and replaces the one in the invoice record, so the balance is
  // computed in the currency that is listed.
  const { invoice, currency, isCancellationReversal } = row
  // Reversals and credit notes get no payment cells; otherwise a payment would be listed a second
  // time beside the reversal.
  if (isCancellationReversal || row.kind === 'credit_note') return {}
  const { received, writtenOff } = computeInvoiceBalance(
    { ...invoice, currency },
    creditNotes.map((credit) => credit.invoice),
  )
  // This credit note stands for a write-off, so its gross is added to the shortfall: 5.00 written
  // off and a credit note over 20.00 give 25.00. Without one, 0 is added. A result of 0 becomes
  // null, here as with the payment.
  const credit = creditNotes.find(({ id }) => id === invoice.writeOffCreditNoteId)
  return {
    actualPaymentAmount: received || null,
    paymentShortfall: round2(writtenOff + (credit?.gross ?? 0)) || null,
  }
}
