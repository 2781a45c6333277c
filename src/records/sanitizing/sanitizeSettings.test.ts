/*
 * Pins down what damaged settings turn into: fallbacks that depend on region and pricing unit,
 * limits, dropped fields, and numbering maps cleaned slot by slot. Fields that the sanitizer
 * doesn't know have to come through unchanged.
 */
import { expect, test } from 'vitest'
import { sanitizeImportedSettings } from './sanitizeSettings'

// Without a version the Swiss fallback is that of a work unit, 145 / 10 = 14.5. AT and AU get a
// whole hour without one. A rate that is missing altogether stays missing.
test.each([
  [{ region: 'CH', hourlyRate: 'abc' }, 14.5],
  [{ region: 'CH', hourlyRate: 'abc', pricingUnitVersion: 2 }, 145],
  [{ region: 'AT', hourlyRate: Number.NaN }, 160],
  [{ region: 'AU', hourlyRate: null }, 100],
  [{ hourlyRate: 2000 }, 1500],
  [{ hourlyRate: -5 }, 0],
  [{ region: 'AT' }, undefined],
])('the hourly rate of %j is %s', (settings, rate) => {
  expect(sanitizeImportedSettings(settings).hourlyRate).toBe(rate)
})

test('wrong types are forced, dropped or take their fallback, and unknown fields stay', () => {
  const settings = {
    region: 'DE',
    vatRate: 'x',
    vdRate: 150,
    logoMaxHeight: 5,
    smtpPort: 587,
    company: null,
    hagelPanelOrder: ['roof', 3],
    enabledHailMatrices: { a: 1 },
    parkModesEnabled: 'smart',
    docScanProviderAccountId: { a: 1 },
    demontageParts: ['Spiegel'],
    fremdleistungenCatalog: { list: ['Lackierer'] },
    fremdleistungenEnabled: 'yes',
    docImportEnabled: false,
    ofLaterReleases: { a: 1 },
  }
  expect(sanitizeImportedSettings(settings)).toEqual({
    region: 'DE',
    vatRate: 19,
    vdRate: 100,
    logoMaxHeight: 20,
    smtpPort: '',
    company: '',
    fremdleistungenCatalog: { list: ['Lackierer'] },
    docImportEnabled: false,
    ofLaterReleases: { a: 1 },
  })
  // The sanitizer works on a copy, so the company of the caller is still null though the result
  // has ''.
  expect(settings.company).toBeNull()
  expect([null, 'text', [1]].map(sanitizeImportedSettings)).toEqual([{}, {}, {}])
})

test('a region of another kind counts as none', () => {
  // The object is dropped as region and must not upset the lookup of the default VAT rate, which
  // happens before that.
  expect(sanitizeImportedSettings({ region: { a: 1 }, vatRate: 19 })).toEqual({ vatRate: 19 })
})

test('numbering is cleaned slot by slot; the marks of counters set by hand stay', () => {
  // 1.7e12 lies above the highest counter, 999,999,999,999, so this time would be cut if the marks
  // were cleaned like slots.
  const forcedAt = { _forcedValues: { rechnung: 1_200_000 }, _forcedAtMs: { rechnung: 1.7e12 } }
  const { reportPrefixes, reportCounters } = sanitizeImportedSettings({
    reportPrefixes: { rechnung: 5, arbeitsrapport: { HAGEL: 'ARB', PARKSCHADEN: null } },
    reportCounters: {
      rechnung: 12.7,
      quittung: 'x',
      arbeitsrapport: { HAGEL: 2_000_000, PARKSCHADEN: -1 },
      ...forcedAt,
    },
  })
  expect(reportPrefixes).toEqual({
    rechnung: '',
    arbeitsrapport: { HAGEL: 'ARB', PARKSCHADEN: '' },
  })
  // Three different repairs: 12.7 is rounded down, 'x' takes the fallback 1, and -1 is raised to
  // the lower limit 0.
  expect(reportCounters).toEqual({
    rechnung: 12,
    quittung: 1,
    arbeitsrapport: { HAGEL: 2_000_000, PARKSCHADEN: 0 },
    ...forcedAt,
  })
})
