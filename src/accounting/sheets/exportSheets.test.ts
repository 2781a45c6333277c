/*
 * Runs the three exports over small sets of bills and compares whole tables, as a bookkeeper would
 * read them. The sums of the journal, the open debtors and the VAT summary come from the same
 * bills, so they can be checked against each other. Further cases cover a cancellation in a later
 * quarter, a quarter without bills and two currencies.
 */
import { expect, test } from 'vitest'
import type { ReceiptRecord } from '../../records/types/receipt'
import { bill, buildBills, cancelledOn, contextOf, creditNote } from '../testBills'
import { EXPORT_DEFINITIONS, type ExportId, type ExportParams } from './exportDefinitions'
import type { ExportBills, ExportSheet } from './exportSheet'

const QUARTER = { dateFrom: '2026-01-01', dateTo: '2026-03-31' }

/**
 * Goes through EXPORT_DEFINITIONS, so that the link between an id and its generator is tested too.
 */
const generate = (id: ExportId, bills: ExportBills, params: ExportParams, region = 'CH') =>
  EXPORT_DEFINITIONS[id].generate(bills, params, contextOf(region))

/** What stands in its columns, without those that are empty. */
const read = ({ columns, rows, summaryRows = [] }: ExportSheet) =>
  [...rows, ...summaryRows].map((row) =>
    columns
      .map(({ key }) => row[key])
      .filter((value) => value !== undefined && value !== null && value !== ''),
  )

const receipt: ReceiptRecord = {
  id: 'q',
  receiptNumber: 'QUT-1',
  status: 'active',
  createdAt: '2026-03-05T09:00:00.000Z',
  updatedAt: '2026-03-05T09:00:00.000Z',
  isMwstPflichtig: true,
  currency: 'CHF',
  netTotal: 365.4,
  vatAmount: 29.6,
  grossTotal: 395,
  vatRate: 8.1,
}

/**
 * At 8.1% the gross amounts give round nets: 1081 is 1000 + 81, 540.50 is 500 + 40.50, 324.30 is
 * 300 + 24.30 and 108.10 is 100 + 8.10.
 */
const QUARTER_BILLS = buildBills(
  [
    bill('RE-1', 1081, '2026-01-10', {
      invoiceStatus: 'Rechnung bezahlt',
      actualPaymentAmount: 1081,
      paymentReceivedAt: '2026-01-20',
    }),
    bill('RE-2', 540.5, '2026-01-15', {
      actualPaymentAmount: 200,
      paymentReceivedAt: '2026-02-01',
    }),
    bill('RE-4', 324.3, '2026-02-01', cancelledOn('2026-02-20')),
    creditNote('GS-1', 324.3, '2026-02-10', 'RE-4'),
    creditNote('GS-2', 108.1, '2026-02-12', 'RE-1'),
  ],
  { region: 'CH' },
  [receipt],
)

test('the journal adds up what was billed, less credit notes and cancellations', () => {
  const { sheets, count } = generate('invoices_by_period', QUARTER_BILLS, QUARTER)
  const rows = sheets.flatMap(read)
  // Three invoices and two credit notes. RE-4 was credited as a whole before its cancellation, so
  // no reversal is added, and the receipt is not part of the journal.
  expect(count).toBe(5)
  expect(rows.map(([number]) => number)).toEqual([
    'RE-1',
    'RE-2',
    'RE-4',
    'GS-1',
    'GS-2',
    '5 Belege',
  ])
  // Net: 1000 + 500 + 300 - 300 - 100 = 1400. VAT: 81 + 40.50 + 24.30 - 24.30 - 8.10 = 113.40.
  expect(rows.at(-1)).toEqual(['5 Belege', 'Total', 1400, 113.4, 1513.4])
  // The amounts of a credit note are positive in its row and turn negative in the journal.
  expect(rows[3]).toEqual(
    expect.arrayContaining(['10.02.2026', 'Gutschrift', -300, '8.1%', -24.3, -324.3]),
  )
  expect(rows[1]?.slice(-4)).toEqual(['Zugestellt', 200, '01.02.2026', 'Normalsatz'])
})

test('open debtors are owed only what has not come in', () => {
  const { sheets, count } = generate('open_invoices', QUARTER_BILLS, { cutoffDate: '2026-03-31' })
  // RE-1 is paid and RE-4 cancelled, which leaves RE-2 with 540.50 - 200 = 340.50.
  expect(count).toBe(1)
  expect(sheets.flatMap(read)).toEqual([
    ['RE-2', '15.01.2026', '14.02.2026', 'Anna Müller', 340.5],
    ['Total offene Debitoren', 340.5],
  ])
  const detailed = generate('open_invoices', QUARTER_BILLS, {
    cutoffDate: '2026-03-31',
    detailLevel: 'detailed',
  })
  // The VAT shrinks with the open part: 40.50 * 340.50 / 540.50 = 25.51, and the net is the rest,
  // 314.99. From 14 February to 31 March it is 45 days overdue.
  expect(detailed.sheets.flatMap(read)[0]?.slice(4)).toEqual([
    314.99,
    25.51,
    340.5,
    'Zugestellt',
    45,
  ])
})

test('the VAT summary declares receipts too, and takes back cancelled ones', () => {
  const { sheets } = generate('vat_summary', QUARTER_BILLS, QUARTER)
  // Turnover is 1945.80 - 432.40 + 395 = 1908.40. The VAT owed is the 113.40 of the journal and
  // the 29.60 of the receipt, 143 together.
  expect(sheets.map(read)).toEqual([
    [
      ['── Umsatz ──'],
      ['Rechnung (brutto)', 3, 1945.8],
      ['./. Gutschrift (brutto)', 2, -432.4],
      ['Quittungen (brutto)', 1, 395],
      ['Umsatz (brutto)', 1908.4],
      [],
      ['── MwSt-Berechnung ──'],
      ['Steuerbarer Umsatz (netto, 8.1%)', 6, 1765.4],
      ['Geschuldete MwSt (8.1%)', 143],
    ],
    [
      ['Normalsatz', 'Rechnung', 3, 1800, '8.1%', 145.8, 1945.8],
      ['Normalsatz', 'Gutschrift', 2, -400, '8.1%', -32.4, -432.4],
      ['Normalsatz', 'Quittung', 1, 365.4, '8.1%', 29.6, 395],
    ],
  ])
  // Issued in March and cancelled in April: the second quarter has to take it back, though the
  // receipt itself belongs to the first.
  const gone = { ...receipt, status: 'cancelled', cancelledAt: '2026-04-02T09:00:00.000Z' } as const
  const { sheets: next } = generate('vat_summary', buildBills([], { region: 'CH' }, [gone]), {
    dateFrom: '2026-04-01',
    dateTo: '2026-06-30',
  })
  // The amount is taken back, but the number of receipts stays 0, as a reversal is no new
  // document.
  expect(next.map(read)[0]?.slice(1, 4)).toEqual([
    ['Rechnung (brutto)', 0, 0],
    ['Quittungen (brutto)', 0, -395],
    ['Umsatz (brutto)', -395],
  ])
})

test('an empty quarter is declared as well, with the tax by its own name', () => {
  const { sheets, count } = generate('vat_summary', buildBills([]), QUARTER, 'DE')
  // No documents, yet both sheets are still made, with their headings and sums of 0.
  expect(count).toBe(0)
  expect(sheets.map(({ name, headerText }) => [name, headerText])).toEqual([
    ['USt Übersicht', 'USt-Zusammenfassung 01.01.2026 – 31.03.2026'],
    ['Detail nach Steuerart', 'USt-Detail 01.01.2026 – 31.03.2026'],
  ])
  expect(sheets.map(read)).toEqual([
    [
      ['── Umsatz ──'],
      ['Rechnung (brutto)', 0, 0],
      ['Umsatz (brutto)', 0],
      [],
      ['── USt-Berechnung ──'],
    ],
    [],
  ])
})

test('each currency is added up by itself, and what is free of VAT stands apart', () => {
  const abroad = {
    currency: 'EUR',
    vatExemptionType: 'reverse_charge',
    totals: { gross: 700, netTotal: 700, vatAmount: 0, vatRate: 0 },
  } as const
  // RE-2 is dated a day before RE-1, and the sums in EUR are expected ahead of those in CHF.
  const bills = buildBills([
    bill('RE-1', 108.1, '2026-01-02'),
    bill('RE-2', 700, '2026-01-01', abroad),
  ])
  const [journal, debtors, vat] = [
    generate('invoices_by_period', bills, QUARTER),
    generate('open_invoices', bills, { cutoffDate: '2026-03-31' }),
    generate('vat_summary', bills, QUARTER),
  ].map(({ sheets }) => sheets.map(read)[0])
  // With two currencies each total names its own; 700 and 108.10 are never added together.
  expect(journal?.slice(-2)).toEqual([
    ['1 Beleg', 'Total', 700, 0, 700, 'EUR'],
    ['1 Beleg', 'Total', 100, 8.1, 108.1, 'CHF'],
  ])
  expect(debtors?.slice(-2)).toEqual([
    ['Total offene Debitoren (EUR)', 700, 'EUR'],
    ['Total offene Debitoren (CHF)', 108.1, 'CHF'],
  ])
  // The block for EUR comes first. Its VAT section stays empty, and the 700 appear under reverse
  // charge instead.
  expect(vat?.slice(-5)).toEqual([
    ['── MwSt-Berechnung ──'],
    [],
    ['── Nicht steuerbarer Umsatz ──'],
    ['Reverse Charge', 1, 700],
    ['Ohne MwSt total', 700],
  ])
})
