/*
 * Moves settings from one region to another and looks at what follows and what stays. A value
 * follows when it equals the default of the old region, so the tests differ mainly in whether they
 * start from such defaults or from other values.
 */
import { expect, test } from 'vitest'
import { defaultSettings } from '../../records/defaultSettings'
import { setReportPrefix } from '../../records/numbering/reportNumbering'
import { changeRegion } from './changeRegion'

test('another region brings its rates, numbers, country and language', () => {
  // 'GS-' is the Swiss default and therefore turns into 'CN-' below, unlike the 'G' of the next
  // test.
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
  // Rates that the new region doesn't have must vanish, not linger from the old one.
  expect(australian).not.toHaveProperty('demontageAnsatz')
  const german = changeRegion(swiss, 'DE')
  expect(german).toMatchObject({ language: 'fr', bvatAwRate: 145, country: 'DE', vatRate: 19 })
  // Whoever wants to send e-invoices switches them on.
  expect(german).not.toHaveProperty('zugferdEnabled')
  expect(changeRegion(german, 'CH')).not.toHaveProperty('bvatAwRate')
})

test('what was typed by hand outlives another region', () => {
  const own = { ...defaultSettings(), country: 'LI', creditNotePrefix: 'G' }
  // Changes one prefix of the tree: it stays 'KV', while its neighbour PARKSCHADEN still follows
  // to 'PEST'.
  const reportPrefixes = setReportPrefix(own.reportPrefixes, 'kostenvoranschlag', 'HAGEL', 'KV')
  expect(changeRegion({ ...own, reportPrefixes }, 'AU')).toMatchObject({
    country: 'LI',
    creditNotePrefix: 'G',
    reportPrefixes: { kostenvoranschlag: { HAGEL: 'KV', PARKSCHADEN: 'PEST' }, quittung: 'REC' },
  })
})

test('a language of documents that somebody chose outlives another region', () => {
  // Without `documentLanguageOfRegion` a language counts as chosen by somebody, and so does
  // 'auto'.
  const chosen = { ...defaultSettings(), language: 'fr', documentLanguage: 'de' }
  expect(changeRegion(chosen, 'IT').documentLanguage).toBe('de')
  expect(changeRegion({ ...chosen, documentLanguage: 'auto' }, 'IT').documentLanguage).toBe('auto')
})
