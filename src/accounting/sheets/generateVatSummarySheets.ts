/*
 * Builds the two sheets of a VAT summary from invoices and receipts together: an overview with
 * sections for revenue, taxed and untaxed bills, and a detail sheet with one row for each
 * combination that occurs. Both get the same rows, grouped by currency once, so amounts of
 * different currencies are never added up. The sums come from the shared helper, in which credit
 * notes count as negative. Headings and totals in the overview are remembered as objects in a set,
 * which the sheet carries along to mark them bold.
 */
import { formatDate } from '../../engine/format'
import { groupBy } from '../../engine/groupBy'
import { round2 } from '../../engine/money'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { sum } from '../../engine/sum'
import type { TextTable } from '../../locales/types'
import { EXPORT_TAX_LABEL_KEYS, type TaxTreatment } from '../../records/invoices/exportTaxTreatment'
import { ascending } from '../../utils/ascending'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { BillRow } from '../rows/exportRow'
import { selectPeriodRowsWithReversals } from '../rows/selectPeriodRowsWithReversals'
import type { ExportParams } from './exportDefinitions'
import {
  currencyColumn,
  type ExportBills,
  type ExportContext,
  type ExportSheet,
  type ExportSheetRow,
  type GeneratedExport,
  numberColumn,
  stringColumn,
} from './exportSheet'
import { groupByCurrency, sumExportRows, writeRate } from './sumExportRows'

type Words = { t: TextTable; tax: string }

/** What the VAT return asks for: all that was billed, by how it is taxed. */
export function generateVatSummarySheets(
  { invoices, receipts }: ExportBills,
  { dateFrom: from, dateTo: to }: ExportParams,
  { region, currency, t }: ExportContext,
): GeneratedExport {
  // The type is given explicitly so that invoice and receipt rows can stand in one list.
  const rows = selectPeriodRowsWithReversals<BillRow>([...invoices, ...receipts], { from, to })
  // Spread into an array because the length is asked for and a pair may be pushed. In an empty
  // period the pushed pair gives an overview with an invoice line of 0 and a total of 0, while the
  // detail sheet has no rows.
  const currencies = [...groupByCurrency(rows)]
  // An empty period is declared too.
  if (currencies.length === 0) currencies.push([currency.code, []])
  const words = { t, tax: getVatLabel(t, region) }
  const period = `${formatDate(from)} – ${formatDate(to)}`
  return {
    count: sumExportRows(rows).count,
    sheets: [writeOverview(currencies, period, words), writeDetails(currencies, period, words)],
  }
}

type ByCurrency = readonly [currency: string, rows: readonly BillRow[]][]

/**
 * One object serves as every blank line. It must stay out of boldRows, which knows rows by
 * identity: marking it once would mark them all.
 */
const BLANK: ExportSheetRow = {}

const writeHeading = (text: string): ExportSheetRow => ({ label: `── ${text} ──` })

function writeOverview(currencies: ByCurrency, period: string, words: Words): ExportSheet {
  const { t, tax } = words
  // Holds the row objects themselves, so a row must reach the sheet uncopied; a spread copy would
  // no longer be found in the set.
  const boldRows = new Set<ExportSheetRow>()
  // Returns the row it has recorded, so that it can wrap a row right where that is listed.
  const toBold = (row: ExportSheetRow) => {
    boldRows.add(row)
    return row
  }
  // Each currency gets a complete block. The blank line stands before all blocks but the first,
  // and the heading with the currency appears only when there are several.
  const sections = currencies.map(([currency, rows], index) => [
    ...(index > 0 ? [BLANK] : []),
    ...(currencies.length > 1 ? [toBold(writeHeading(`${t.exportColCurrency}: ${currency}`))] : []),
    ...writeRevenue(rows, words, toBold),
    BLANK,
    ...writeTaxes(rows, words, toBold),
    ...writeUntaxed(rows, words, toBold),
  ])
  return {
    name: fillPlaceholders(t.exportSheetVatOverview, { tax }),
    headerText: `${fillPlaceholders(t.exportVatSummaryGeneric, { tax })} ${period}`,
    columns: [
      stringColumn('label', t.exportColPosition, 38),
      numberColumn('count', t.exportColCount, 10),
      currencyColumn('amount', t.exportColAmount, 16),
    ],
    rows: sections.flat(),
    boldRows,
  }
}

type ToBold = (row: ExportSheetRow) => ExportSheetRow

function writeRevenue(rows: readonly BillRow[], { t }: Words, toBold: ToBold) {
  // Gives a list of one row or none, so that the caller can spread it.
  const write = (name: string, kind: BillRow['kind']) => {
    // The gross is signed: invoices of 200.00 and credit notes of 50.00 give lines of 200.00 and
    // -50.00, and the total below is 150.00.
    const { count, gross: amount } = sumExportRows(rows.filter((row) => row.kind === kind))
    // The amount is asked for as well, because reversals aren't counted: a kind with nothing but
    // reversals has a count of 0 and may still have an amount. The invoice line stands even at 0.
    const isShown = kind === 'invoice' || count > 0 || amount !== 0
    return isShown ? [{ label: `${name} (${t.exportLabelGross})`, count, amount }] : []
  }
  return [
    toBold(writeHeading(t.exportVatRevenue)),
    ...write(t.exportInvoice, 'invoice'),
    ...write(`./. ${t.exportCreditNote}`, 'credit_note'),
    ...write(t.tabQuittungen, 'receipt'),
    toBold({
      label: `${t.exportVatRevenue} (${t.exportLabelGross})`,
      amount: sumExportRows(rows).gross,
    }),
  ]
}

/** The highest rate first. */
const groupByRate = (rows: readonly BillRow[]) =>
  [...groupBy(rows, ({ vatRate }) => Math.max(0, vatRate))].sort(([a], [b]) => ascending(b, a))

/**
 * Writes two rows for each rate, the net revenue and the tax on it, with the highest rate first:
 * 8.1% comes before 2.6%. Rates below 0 fall into the group of 0.
 */
function writeTaxes(rows: readonly BillRow[], { t, tax }: Words, toBold: ToBold) {
  const taxed = rows.filter(({ taxTreatment }) => taxTreatment === 'standard')
  return [
    toBold(writeHeading(fillPlaceholders(t.exportVatCalculation, { tax }))),
    ...groupByRate(taxed).flatMap(([vatRate, own]) => {
      // The tax is the sum of the bills' own VAT amounts and isn't computed anew from the net
      // total, which could differ by rounding.
      const { count, netTotal, vatAmount } = sumExportRows(own)
      const rate = writeRate(vatRate)
      return [
        {
          label: `${t.exportVatTaxableRevenue} (${t.exportLabelNet}, ${rate})`,
          count,
          amount: netTotal,
        },
        toBold({
          label: `${fillPlaceholders(t.exportVatOwed, { tax })} (${rate})`,
          amount: vatAmount,
        }),
      ]
    }),
  ]
}

/**
 * The order here is the order of the lines. The satisfies clause makes the compiler demand an
 * entry for each new treatment, which would otherwise be missing from the overview; as const keeps
 * the keys literal, so that they can index the texts.
 */
const UNTAXED = {
  reverse_charge: 'exportVatReverseCharge',
  exempt: 'exportTaxExempt',
  out_of_scope: 'exportTaxOutOfScope',
} as const satisfies { [treatment in Exclude<TaxTreatment, 'standard'>]: string }

/**
 * Takes the gross for each treatment that isn't standard. Treatments with neither bills nor an
 * amount get no line.
 */
function writeUntaxed(rows: readonly BillRow[], { t, tax }: Words, toBold: ToBold) {
  const lines = Object.entries(UNTAXED).flatMap(([treatment, key]) => {
    const own = rows.filter(({ taxTreatment }) => taxTreatment === treatment)
    const { count, gross: amount } = sumExportRows(own)
    return count > 0 || amount !== 0 ? [{ label: t[key], count, amount }] : []
  })
  // With no lines the blank row, heading and total are dropped too.
  if (lines.length === 0) return []
  return [
    BLANK,
    toBold(writeHeading(t.exportVatNonStandard)),
    ...lines,
    toBold({
      label: fillPlaceholders(t.exportVatNonStandardTotal, { tax }),
      amount: round2(sum(lines.map(({ amount }) => amount))),
    }),
  ]
}

/**
 * The order here is the order of the kinds within a rate. A new kind of bill won't compile until
 * it has a label here.
 */
const KIND_KEYS = {
  invoice: 'exportInvoice',
  credit_note: 'exportCreditNote',
  receipt: 'quittungPdfTitle',
} as const satisfies { [kind in BillRow['kind']]: string }

/**
 * Groups by currency, then treatment, then rate, then kind. Invoices and receipts that are both
 * taxed at 8.1% thus give two rows with the same treatment and rate.
 */
function writeDetails(currencies: ByCurrency, period: string, { t, tax }: Words): ExportSheet {
  const hasSeveral = currencies.length > 1
  return {
    name: t.exportSheetVatDetail,
    headerText: `${fillPlaceholders(t.exportVatDetailHeader, { tax })} ${period}`,
    columns: [
      ...(hasSeveral ? [stringColumn('currency', t.exportColCurrency, 10)] : []),
      stringColumn('treatment', t.exportColTaxTreatment, 26),
      stringColumn('type', t.exportColDocType, 14),
      numberColumn('count', t.exportColCount, 10),
      currencyColumn('netTotal', t.exportColNetTotal, 14),
      stringColumn('vatRate', fillPlaceholders(t.exportColVatRate, { tax }), 10),
      currencyColumn('vatAmount', t.exportColVatAmount, 14),
      currencyColumn('gross', t.exportColGross, 14),
    ],
    rows: currencies.flatMap(([currency, rows]) =>
      [...groupBy(rows, ({ taxTreatment }) => taxTreatment)].flatMap(([treatment, alike]) =>
        groupByRate(alike).flatMap(([vatRate, own]) =>
          Object.entries(KIND_KEYS).flatMap(([kind, key]) => {
            // Reversals keep their kind and are summed here with the bills of that kind, though
            // they don't raise the count.
            const listed = own.filter((row) => row.kind === kind)
            // Combinations that don't occur are left out, so no row consists only of zeros for
            // want of bills.
            if (listed.length === 0) return []
            return [
              {
                currency,
                treatment: t[EXPORT_TAX_LABEL_KEYS[treatment]],
                type: t[key],
                vatRate: writeRate(vatRate),
                ...sumExportRows(listed),
              },
            ]
          }),
        ),
      ),
    ),
  }
}
