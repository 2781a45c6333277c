/*
 * Checks what changeRegion replaces and what it keeps. Standard values give way to those of the
 * new region, what somebody typed or chose stays, and rates that the new region doesn't have are
 * removed. Most tests pass plain settings objects; the one on customer languages goes through the
 * store.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { defaultSettings } from '../../data/defaultSettings'
import { resolveDocumentLanguage } from '../../data/documentLanguage'
import { setReportPrefix } from '../../data/numbering/reportNumbering'
import { editSettings, useSettings } from '../../data/state/settings'
import { chooseFirstLanguage } from '../language/askLanguage'
import { changeRegion } from './changeRegion'

afterEach(() => vi.unstubAllGlobals())

test('another region brings its rates, numbers, country and language', () => {
  // 'GS-' gives way to 'CN-' here, while the typed 'G' in the next test stays.
  const swiss = {
    ...defaultSettings(),
    language: 'fr',
    demontageAnsatz: 90,
    creditNotePrefix: 'GS-',
  }
  const australian = changeRegion(swiss, 'AU')
  expect(australian).toMatchObject({
    region: 'AU',
    language: 'en',
    country: 'AU',
    vatRate: 10,
    hourlyRate: 100,
    parkschadenAnsatz: 120,
    creditNotePrefix: 'CN-',
    reportPrefixes: { kostenvoranschlag: { HAGEL: 'EST' } },
  })
  expect(australian).not.toHaveProperty('demontageAnsatz')
  // French stays in Germany, although Australia turned it into English.
  const german = changeRegion(swiss, 'DE')
  expect(german).toMatchObject({ language: 'fr', bvatAwRate: 145, country: 'DE', vatRate: 19 })
  // Whoever wants to send e-invoices switches them on.
  expect(german).not.toHaveProperty('zugferdEnabled')
  // Starts from the German result, so the AW rate of 145 that Germany brought has to go again.
  expect(changeRegion(german, 'CH')).not.toHaveProperty('bvatAwRate')
})

test('what was typed by hand outlives another region', () => {
  const own = { ...defaultSettings(), country: 'LI', creditNotePrefix: 'G' }
  // Prefixes are judged one by one: HAGEL keeps the typed 'KV', while PARKSCHADEN beside it takes
  // 'PEST'.
  const reportPrefixes = setReportPrefix(own.reportPrefixes, 'kostenvoranschlag', 'HAGEL', 'KV')
  expect(changeRegion({ ...own, reportPrefixes }, 'AU')).toMatchObject({
    country: 'LI',
    creditNotePrefix: 'G',
    reportPrefixes: { kostenvoranschlag: { HAGEL: 'KV', PARKSCHADEN: 'PEST' }, quittung: 'REC' },
  })
})

// French stays in BE, but German there gives way to Dutch, as English does to German in DE.
test.each([
  ['it', 'IT', 'it'],
  ['fr', 'BE', 'fr'],
  ['nl', 'BE', 'nl'],
  ['de', 'BE', 'nl'],
  ['en', 'DE', 'de'],
  ['en', 'AU', 'en'],
] as const)('who reads %s in region %s writes to customers in %s', (language, region, expected) => {
  // A storage that holds nothing and drops what is written, so no row sees a choice of an earlier
  // one.
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => undefined })
  // The store outlives a single row, so each starts again from the defaults.
  editSettings(defaultSettings)
  chooseFirstLanguage(language)
  const settings = changeRegion(useSettings.getState(), region)
  expect(resolveDocumentLanguage(settings)).toBe(expected)
})

test('a language of documents that somebody chose outlives another region', () => {
  const chosen = { ...defaultSettings(), language: 'fr', documentLanguage: 'de' }
  expect(changeRegion(chosen, 'IT').documentLanguage).toBe('de')
  // 'auto' counts as a choice too and isn't replaced by a language of the region.
  expect(changeRegion({ ...chosen, documentLanguage: 'auto' }, 'IT').documentLanguage).toBe('auto')
})
