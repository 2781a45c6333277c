/*
 * Turns the lines of an invoice into the columns, rows and totals that the invoice table prints. A
 * single line with a description switches the whole document to the layout for hand-written lines,
 * with quantity and unit price; otherwise the lines become job rows, or a rental line where a
 * replacement car is known. What stands under a job depends on the settings, on whether it is a
 * sub-invoice, and on whether the document is a credit note. The totals are taken from the input
 * as they are and not added up from the rows.
 */
import { formatDate, formatNumber } from '../../engine/format'
import { round2 } from '../../engine/money'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero, positiveRate } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { sentinelLineName } from '../../records/invoices/einvoiceTexts'
import { includesVat, isCreditNote, isOfSplit } from '../../records/invoices/invoiceFacts'
import { ISO_DAY_PATTERN } from '../../utils/days'
import type { TotalsRow } from '../page/Totals'
import { formatDiscountOnlyLines, formatInvoiceRowFigureLines } from './figureLines'
import type { InvoiceBody, InvoiceRow } from './InvoiceTable'
import { getRentalOf, type InvoicePdfInput, type PrintedLine } from './invoicePdfInput'
import { rentalLine } from './rentalLine'
import {
  DEFAULT_ROW_DETAIL_TEMPLATE,
  isRowDetailEnabled,
  renderInvoiceRowDetail,
} from './rowDetail'
import { splitVatRow } from './splitBody'
import { formatSwissPlate } from './swissPlate'

/** What the settings want to be told under each job. A credit note names its jobs only. */
function chooseDetails({ invoice, userSettings: settings }: InvoicePdfInput) {
  // The same switch has another default on a sub-invoice. With both figure settings undefined, a
  // sub-invoice prints its figures and an ordinary invoice does not. If only the general one is
  // false, the sub-invoice follows it, unless its own setting says true.
  const isSub = invoice.invoiceSubType === 'sub_invoice'
  const { invoiceRowFiguresEnabled: figures, invoiceRowFiguresSubEnabled: subFigures } = settings
  if (isCreditNote(invoice)) return { identity: false, figures: false, discount: false }
  return {
    identity: isSub ? settings.invoiceRowDetailEnabled !== false : isRowDetailEnabled(settings),
    figures: isSub ? (subFigures ?? figures !== false) : figures === true,
    discount: !isSub && settings.invoiceShowDiscount === true,
  }
}

/**
 * Collects what is printed under one job. The identity stays apart from the figures because
 * `jobRow` may need it as the name of the car.
 */
function detailsOf(line: PrintedLine, input: InvoicePdfInput, t: TextTable) {
  const { invoice, userSettings, currency } = input
  const { orderNo = '', rego = '', vin = '', figures } = line
  const shows = chooseDetails(input)
  // A template of nothing but spaces counts as none, hence `||` after the trim.
  const template = userSettings.invoiceRowDetailTemplate?.trim() || DEFAULT_ROW_DETAIL_TEMPLATE
  const identity = shows.identity && renderInvoiceRowDetail(template, { orderNo, rego, vin }, t)

  const amount = numberOrZero(line.amount)
  // The amount of a line is already lowered by its discount, so the price before it is found by
  // adding: 900 with a discount of 100 gives 1000. Without a shown, positive discount it stays
  // undefined.
  const discount = shows.discount && positiveRate(figures?.discountAmount)
  const preDiscountAmount = discount ? round2(amount + discount) : undefined
  // On a sub-invoice, figures count only where the line names its `subModelType`.
  const hasFigures = invoice.invoiceSubType !== 'sub_invoice' || figures?.subModelType
  const figureLines =
    shows.figures && hasFigures
      ? formatInvoiceRowFigureLines(figures, t, currency, { preDiscountAmount })
      : []
  // The discount gets lines of its own only if no figure lines came out, since those were already
  // handed the price before it.
  const discountLines =
    shows.discount && figureLines.length === 0
      ? formatDiscountOnlyLines(amount, figures, t, currency)
      : []
  return { identity: identity || '', figures: [...figureLines, ...discountLines] }
}

function jobRow(line: PrintedLine, input: InvoicePdfInput, t: TextTable): InvoiceRow {
  const { date = '', vehicle = '', reportNumber = '' } = line
  const amount = numberOrZero(line.amount)
  // A credit note gets an empty rental from `getRentalOf`, so its rental line falls through and is
  // only named below, with the period left in the date column.
  if (reportNumber === 'RENTAL' && getRentalOf(input.invoice).rentalNumber) {
    return rentalLine(input, t, { amount, periodLabel: date, chargesVat: input.chargesVat })
  }
  // Stays nullish for a real report number, which is then printed itself. For a deduction or the
  // like it is the name to print, and it also keeps the plate of the repaired car out of that row.
  const noJob = sentinelLineName(reportNumber, {
    rental: t.rentalInvoiceLineLabel,
    deduction: t.pdfLineDeduction,
    insuranceCover: t.pdfLineInsuranceCover,
  })
  const { identity, figures } = detailsOf(line, input, t)
  // Of some cars nothing but the plate is known.
  const car = vehicle || (noJob ? '' : identity || formatSwissPlate(line.rego))
  // The identity goes below only if the vehicle fills the car column. Without a vehicle it already
  // stands in that column and would be printed twice.
  return {
    cells: [date, car, noJob ?? reportNumber],
    amount,
    details: vehicle && identity ? [identity, ...figures] : figures,
  }
}

function manualRow(line: PrintedLine, { currency }: InvoicePdfInput): InvoiceRow {
  // `amount` has to be read before `unitPrice`, which falls back to it. A line with nothing but
  // the amount 200 thus reads as 1 at 200.
  const { date = '', description = '', quantity = 1, amount = 0, unitPrice = amount } = line
  // Rounded first, so that 2.0000001 prints as 2, while 2.5 keeps its decimals.
  const count = round2(quantity)
  return {
    cells: [
      ISO_DAY_PATTERN.test(date) ? formatDate(date) : date,
      description,
      Number.isInteger(count) ? String(count) : formatNumber(count, currency),
      formatNumber(unitPrice, currency),
    ],
    amount,
    details: [],
  }
}

/**
 * `isBare` reaches the net and VAT rows but not the grand total, which keeps its currency in both
 * layouts.
 */
function totalsOf(input: InvoicePdfInput, t: TextTable, isBare: boolean): TotalsRow[] {
  const { invoice, userSettings, vatRate, chargesVat, coverTotals } = input
  const vatLabel = getVatLabel(t, userSettings.region)
  const creditLabel = isEuEngineRegion(userSettings.region) ? t.stornoBetrag : t.gutschriftBetrag
  // Split halves are sent to `getSplitBody` by the letter, so this branch words its total as a
  // credit. It shows one gross sum, with the VAT in it below.
  if (isOfSplit(invoice)) {
    const vat = includesVat(invoice) && `${t.pdfInklPrefix} ${vatLabel}`
    const label = [creditLabel, vat].filter(Boolean).join(' ')
    return [{ label, amount: coverTotals.gesamttotal, tone: 'grand' }, ...splitVatRow(input, t)]
  }
  return [
    { label: t.total, amount: input.netTotal, isBare },
    chargesVat
      ? { label: `${vatLabel} (${vatRate}%)`, amount: coverTotals.vatAmount, isBare }
      : { label: vatLabel, text: t.mwstKein },
    {
      label: isCreditNote(invoice) ? creditLabel : t.gesamttotal,
      amount: coverTotals.gesamttotal,
      tone: 'grand',
    },
  ]
}

/** The jobs of an invoice, or what was written on it by hand. */
export function getLineBody(input: InvoicePdfInput, t: TextTable): InvoiceBody {
  const { lines } = input
  const amount = { label: t.betrag, isFigure: true }
  // One description is enough. Lines without one are then printed by `manualRow` too, and their
  // vehicle and report number do not appear.
  if (lines.some(({ description }) => description)) {
    return {
      columns: [
        { label: t.datum, width: '24mm' },
        { label: t.manualInvoiceColBeschreibung },
        { label: t.manualInvoiceColMenge, width: '18mm', isFigure: true },
        { label: t.manualInvoiceColPreis, width: '25mm', isFigure: true },
        { ...amount, width: '30mm' },
      ],
      rows: lines.map((line) => manualRow(line, input)),
      totals: totalsOf(input, t, true),
      hasBareAmounts: true,
    }
  }
  // The order has to match the cells of `jobRow`: three cells, then the amount as the last column.
  return {
    columns: [
      { label: t.leistungsdatum, width: '35mm' },
      { label: t.fahrzeug },
      { label: t.rapportNr, width: '35mm' },
      { ...amount, width: '38mm' },
    ],
    rows: lines.map((line) => jobRow(line, input, t)),
    totals: totalsOf(input, t, false),
  }
}
