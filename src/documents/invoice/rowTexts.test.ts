/*
 * Pins down the small texts of an invoice row: plates, the line that names the job, and the row of
 * a replacement car. The formatters are called directly with the German texts, without pricing a
 * job.
 */
import { expect, test } from 'vitest'
import { CURRENCY_FORMAT_CHF } from '../../engine/currencies'
import { de } from '../../locales/de'
import { formatRentalPeriod, formatRentalRowLabel, formatRentalRowSubline } from './rentalRow'
import {
  DEFAULT_ROW_DETAIL_TEMPLATE,
  isRowDetailEnabled,
  renderInvoiceRowDetail,
} from './rowDetail'
import { formatSwissPlate } from './swissPlate'

const { t } = de

// The space goes in after a known prefix and the letters keep their case. An unknown prefix or a
// seventh digit leaves the plate as typed.
test.each([
  ['ZH123456', 'ZH 123456'],
  [' zh123 ', 'zh 123'],
  ['FL1234', 'FL 1234'],
  ['XY123', 'XY123'],
  ['ZH 123', 'ZH 123'],
  ['ZH1234567', 'ZH1234567'],
])('the plate %s is printed as %s', (typed, printed) => {
  expect(formatSwissPlate(typed)).toBe(printed)
})

const job = { rego: 'ZH123', orderNo: '77', vin: 'WVWZZZ1JZXW000001' }

// In the mixed template {VIN} is no known name and is passed over, the comma and the word before
// {OrderNo} go with the order number, and the ending is dropped because no value follows it.
test.each([
  [DEFAULT_ROW_DETAIL_TEMPLATE, job, 'Kennzeichen: ZH 123 - Auftrags Nr: 77'],
  [DEFAULT_ROW_DETAIL_TEMPLATE, { ...job, rego: '' }, 'VIN 000001 - Auftrags Nr: 77'],
  [DEFAULT_ROW_DETAIL_TEMPLATE, { ...job, rego: '', vin: '' }, 'Auftrags Nr: 77'],
  [DEFAULT_ROW_DETAIL_TEMPLATE, { ...job, orderNo: '' }, 'Kennzeichen: ZH 123'],
  ['{Rego} {VIN}, Auto {OrderNo} (Ende)', job, 'Kennzeichen: ZH 123 , Auto Auftrags Nr: 77'],
  ['  ', job, ''],
])('the template "%s" for %o', (template, values, line) => {
  expect(renderInvoiceRowDetail(template, values, t)).toBe(line)
})

test('a template of old turns the line on, the switch decides', () => {
  const invoiceRowDetailTemplate = '{Rego}'
  expect(isRowDetailEnabled({ invoiceRowDetailTemplate })).toBe(true)
  expect(isRowDetailEnabled({ invoiceRowDetailTemplate: ' ' })).toBe(false)
  expect(isRowDetailEnabled({ invoiceRowDetailTemplate, invoiceRowDetailEnabled: false })).toBe(
    false,
  )
})

test('the period of a rental', () => {
  expect(formatRentalPeriod(t, '01.03.2025 – 05.03.2025')).toBe('01.03.2025 bis 05.03.2025')
  expect(formatRentalPeriod(t, '01.03. - 05.03.')).toBe('01.03. - 05.03.')
  expect(formatRentalPeriod(t, '1 – 2 – 3')).toBe('1 – 2 – 3')
})

// Neither the replacement pattern nor the placeholder inside the typed number may be expanded.
test('a rental number is printed as it was typed', () => {
  expect(formatRentalRowLabel(t, '$&{nummer}')).toBe('Ersatzwagen (Mietvertrag $&{nummer})')
})

// 3 days at 80 make 240. An amount of 222 differs from that, so the gross is spelled out with VAT,
// and the rate is left out without it.
test.each([
  ['the gross', 240, true, 'Golf · ZH 123 · 3 × CHF 80.00/Tag'],
  ['the net', 222, true, 'Golf · ZH 123 · 3 × CHF 80.00/Tag = CHF 240.00 inkl. MWST'],
  ['the net without VAT', 222, false, 'Golf · ZH 123'],
])('a rental row with %s', (_, rowAmount, chargesVat, expected) => {
  const rental = { vehicleStr: 'Golf ', plate: 'ZH123', includePlate: true, taxLabel: 'MWST' }
  const money = { days: 3, dailyRateGross: 80, grossTotal: 240, currency: CURRENCY_FORMAT_CHF }
  const line = formatRentalRowSubline(t, { ...rental, ...money, rowAmount, chargesVat })
  expect(line.replaceAll('\u00a0', ' ')).toBe(expected)
})
