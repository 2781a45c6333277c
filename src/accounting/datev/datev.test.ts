import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import { bill, buildBills, cancelledOn, creditNote } from '../testBills'
import { buildDatevExport } from './buildDatevExport'
import { readDatevNumbers } from './datevNumbers'
import { selectDatevBills } from './selectDatevBills'

const NUMBERS = { adviser: 1001, client: 1, revenue: '8400', receivables: '1400' }

const germanBill = (
  number: string,
  gross: number,
  day: string,
  more: Partial<InvoiceRecord> = {},
) =>
  bill(number, gross, day, {
    currency: 'EUR',
    totals: { gross, netTotal: gross / 1.19, vatAmount: gross - gross / 1.19, vatRate: 19 },
    ...more,
  })

function select(invoices: InvoiceRecord[], receipts: ReceiptRecord[] = []) {
  const selected = selectDatevBills(buildBills(invoices, { region: 'DE' }, receipts))
  const numbersOf = (rows: typeof selected.booked) => rows.map(({ number }) => number)
  return {
    ...selected,
    numbers: numbersOf(selected.booked),
    leftOut: numbersOf(selected.leftOut),
    unsent: numbersOf(selected.unsent),
    cancelled: numbersOf(selected.cancelled),
  }
}

test('a file is written as DATEV reads it', () => {
  const { booked } = select(
    [
      germanBill('RE-0042', 1190, '2026-03-31', { customerName: 'Garage "Hofer"\nAG' }),
      creditNote('GS 0001', 119, '2026-04-01', 'RE-0042', {
        currency: 'EUR',
        customerName: 'Garage Hofer AG mit einem sehr langen Namen',
      }),
      germanBill('RE-0001', 50, '2025-12-31'),
    ],
    [
      {
        id: 'q',
        receiptNumber: 'QUT-1',
        status: 'active',
        createdAt: '2026-01-05T09:00:00.000Z',
        customerName: 'Anna',
        currency: 'EUR',
        grossTotal: 119,
        netTotal: 119,
        isMwstPflichtig: false,
      },
    ],
  )
  const now = new Date(2026, 11, 23, 10, 15, 1, 500)
  const { csv, count, filename } = buildDatevExport(booked, '2026', NUMBERS, now)
  expect([count, filename]).toEqual([3, 'EXTF_DATEV_2026-12_2026.csv'])
  const [header, titles, ...bookings] = csv.slice(1).split('\r\n')
  expect(csv[0]).toBe('\uFEFF')
  expect(header).toBe(
    '"EXTF";700;21;"Buchungsstapel";12;20261223101501500;;"RE";"";"";1001;1;20260101;4;20260101;20261231;"Rechnungen 2026";"";1;0;0;"EUR";;"";;;"";;;"";""',
  )
  expect(titles?.split(';')).toHaveLength(14)
  expect(bookings).toEqual([
    '1190,00;"S";"EUR";;;"";1400;8400;"";3103;"RE-0042";"";;"Garage ""Hofer"" AG"',
    '119,00;"H";"EUR";;;"";1400;8400;"";0104;"GS-0001";"";;"Gutschrift zu RE-0042 — Garage Hofer AG mit einem sehr lange"',
    '119,00;"S";"EUR";;;"";1400;8400;"40";0501;"QUT-1";"";;"Quittung QUT-1 — Anna"',
    '',
  ])
})

const withOldWord = (invoiceStatus: string) => ({ invoiceStatus }) as Partial<InvoiceRecord>

test('only what has left the house is booked, and nothing without its counterpart', () => {
  const { numbers, leftOut, unsent, cancelled } = select([
    germanBill('created', 10, '2026-01-09', { invoiceStatus: 'Rechnung erstellt' }),
    germanBill('created in francs', 10, '2026-01-10', {
      invoiceStatus: 'Rechnung erstellt',
      currency: 'CHF',
    }),
    germanBill('dunned', 10, '2026-01-08', withOldWord('3. Mahnung')),
    germanBill('old word', 10, '2026-01-07', withOldWord('Rechnung mahnen')),
    germanBill('archived', 10, '2026-01-06', { isArchived: true }),
    germanBill('free', 0, '2026-01-05'),
    germanBill('francs', 10, '2026-01-04', { currency: 'CHF' }),
    germanBill('cancelled unseen', 10, '2026-01-03', cancelledOn('2026-01-04')),
    germanBill('cancelled', 10, '2026-01-03', {
      ...cancelledOn('2026-01-04'),
      deliveredAt: '2026-01-03T09:00:00Z',
    }),
    germanBill('cancelled last', 10, '2026-01-02', {
      ...cancelledOn('2026-02-04'),
      paymentReceivedAt: '2026-01-03',
    }),
    creditNote('credit of cancelled', 10, '2026-01-04', 'cancelled', { currency: 'EUR' }),
  ])
  expect(numbers).toEqual(['archived', 'old word', 'dunned'])
  expect(leftOut).toEqual(['francs'])
  expect(unsent).toEqual(['created', 'created in francs'])
  expect(cancelled).toEqual(['cancelled last', 'cancelled'])
})

test('both halves of a taxed repair let DATEV find their VAT', () => {
  const half = (invoiceSubType: InvoiceRecord['invoiceSubType'], gross: number) =>
    germanBill(invoiceSubType ?? '', gross, '2026-01-01', {
      invoiceSubType,
      totals: { gross, netTotal: gross, vatAmount: 0, vatRate: 0 },
      customerSnapshot: {
        vatMode: 'full_vat',
        repairNetTotal: 1000,
        repairVatAmount: 190,
        repairVatRate: 19,
      },
    })
  const { booked } = select([half('insurance_direct', 800), half('customer_deductible', 390)])
  const keys = buildDatevExport(booked, '2026', NUMBERS).csv.match(/8400;"\d*"/g)
  expect(keys).toEqual(['8400;""', '8400;""'])
})

test.each([
  [{}, ['datevBeraterNr', 'datevMandantenNr']],
  [{ datevBeraterNr: '1000', datevMandantenNr: '100000' }, ['datevBeraterNr', 'datevMandantenNr']],
  [{ datevBeraterNr: ' 1001 ', datevMandantenNr: '1' }, []],
  [
    { datevBeraterNr: '1001', datevMandantenNr: '1', datevKontoErloes: '840' },
    ['datevKontoErloes'],
  ],
  [{ datevBeraterNr: '1001', datevMandantenNr: '1', datevKontoErloes: '84000' }, []],
  [
    { datevBeraterNr: '1001', datevMandantenNr: '1', datevKontoForderungen: '140000' },
    ['datevKontoForderungen'],
  ],
])('the numbers %o lack %o', (settings, missing) => {
  const { problems, numbers } = readDatevNumbers(settings)
  expect(Object.keys(problems)).toEqual(missing)
  expect(numbers !== undefined).toBe(missing.length === 0)
})
