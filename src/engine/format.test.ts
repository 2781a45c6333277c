import { afterEach, expect, test } from 'vitest'
import { CURRENCY_FORMAT_AUD, CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from './currencies'
import {
  escapeAttr,
  escapeHtml,
  formatAmount,
  formatDate,
  formatDateTime,
  formatMoney,
  formatMoneyParts,
  getDateSeparator,
  getPanelLabel,
  setDateLocale,
} from './format'

const timeZone = process.env.TZ

afterEach(() => {
  setDateLocale('')
  if (timeZone === undefined) delete process.env.TZ
  else process.env.TZ = timeZone
})

test.each([
  [1234.5, CURRENCY_FORMAT_CHF, "CHF\u00a01'234.50"],
  [-1234.5, CURRENCY_FORMAT_CHF, "CHF\u00a0-1'234.50"],
  [-1234.5, CURRENCY_FORMAT_EUR, '-1.234,50\u00a0€'],
  [0.125, CURRENCY_FORMAT_AUD, '$\u00a00.13'],
  [1234567.891, CURRENCY_FORMAT_AUD, '$\u00a01,234,567.89'],
])('%d in %o is written %s', (amount, format, text) => {
  expect(formatMoney(amount, format)).toBe(text)
})

test('an amount keeps its sign also when only zeros are left', () => {
  expect(formatAmount(-0.001, "'", '.')).toBe('-0.00')
  expect(formatAmount(1234567.891, '.', ',', 0)).toBe('1.234.568')
  expect(formatAmount(1.005, "'", '.')).toBe('1.00')
})

test('in a table the sign stands apart from the figures', () => {
  expect(formatMoneyParts(-12, CURRENCY_FORMAT_CHF)).toEqual({ prefix: '-CHF', number: '12.00' })
  expect(formatMoneyParts(-12, CURRENCY_FORMAT_EUR)).toEqual({
    prefix: '-',
    number: '12,00\u00a0€',
  })
})

test.each([
  ['de-CH', '31.12.2025', '.'],
  ['nl-NL', '31-12-2025', '-'],
  ['en-AU', '31/12/2025', '/'],
  ['fr-BE', '31/12/2025', '/'],
  ['it-IT', '31/12/2025', '/'],
  ['de-AT', '31.12.2025', '.'],
])('dates in %s look like %s', (tag, text, separator) => {
  setDateLocale(tag)
  expect(formatDate('2025-12-31')).toBe(text)
  expect(getDateSeparator()).toBe(separator)
})

test.each(['America/Los_Angeles', 'Pacific/Auckland'])(
  'a stored day stays that day in %s',
  (zone) => {
    process.env.TZ = zone
    expect(new Date(0).getTimezoneOffset()).not.toBe(0)
    expect(formatDate('2025-12-31')).toBe('31.12.2025')
    expect(formatDate(new Date(2025, 11, 31, 23, 59))).toBe('31.12.2025')
    expect(formatDate(new Date(2025, 11, 31, 0, 1))).toBe('31.12.2025')
  },
)

test('what is no date prints nothing', () => {
  for (const value of ['morgen', '', null, undefined]) expect(formatDate(value)).toBe('')
  expect(formatDateTime(new Date(2025, 0, 2, 3, 4))).toMatch(/^02\.01\.2025.*03:04$/)
})

test('text for documents is escaped', () => {
  expect(escapeHtml(`&<>"'`)).toBe('&amp;&lt;&gt;&quot;&#039;')
  expect(escapeAttr(`&<>"'`)).toBe(`&amp;&lt;&gt;&quot;'`)
  expect(escapeHtml(undefined)).toBe('')
})

test('a panel that the user named keeps its name', () => {
  expect(getPanelLabel({ customLabel: 'Spoiler', nameKey: 'roof' }, { roof: 'Dach' })).toBe(
    'Spoiler',
  )
  expect(getPanelLabel({ nameKey: 'roof' }, { roof: 'Dach' })).toBe('Dach')
  expect(getPanelLabel({ nameKey: 'roof' }, {})).toBe('roof')
})
