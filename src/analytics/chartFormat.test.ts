import { expect, test } from 'vitest'
import { formatAnalyticsDate, formatAnalyticsMoney, formatMonthLabel } from './chartFormat'

test.each([
  [1234.5, 'AUD', 'AUD\u00a01,234.50'],
  [-1234.5, 'EUR', 'EUR\u00a0-1.234,50'],
])('%f %s', (amount, currency, text) => {
  expect(formatAnalyticsMoney(amount, currency)).toBe(text)
})

test('days and months', () => {
  expect(formatAnalyticsDate('2026-05-03')).toBe('03.05.2026')
  expect(formatAnalyticsDate('bald')).toBe('–')
  expect(formatMonthLabel('2025-01', 'en')).toBe('Jan 2025')
})
