/*
 * Checks the limits of dent counts and when the flag vordrucken may stay set.
 */
import { expect, test } from 'vitest'
import { normalizeVordrucken, sanitizeDentCount } from './panelRules'

test('counts from outside', () => {
  // 2.6 is rounded to 3, 9999 is the highest count accepted, and the text '5' isn't converted.
  const counts = [2.6, 0, 9999, -1, 10_000, Number.NaN, '5'].map(sanitizeDentCount)
  expect(counts).toEqual([3, 0, 9999, undefined, undefined, undefined, undefined])
})

test('Vordrücken needs damage', () => {
  expect(normalizeVordrucken({ vordrucken: true }).vordrucken).toBe(false)
  // Work units set by hand count as damage even when they are 0.
  expect(normalizeVordrucken({ vordrucken: true, manualAW: 0 }).vordrucken).toBe(true)
  expect(normalizeVordrucken({ vordrucken: true, dentSizes: { large: 1 } }).vordrucken).toBe(true)
})
