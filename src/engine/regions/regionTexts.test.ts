import { expect, test } from 'vitest'
import {
  formatCityLine,
  getInvoiceTitle,
  getOutOfScopeExportNotice,
  getSmallBusinessNotice,
  getVatLabel,
  nameVat,
} from './regionTexts'

test('the small-business notice names the law of the region', () => {
  const generic = 'Kein Ausweis von Umsatzsteuer (Kleinunternehmerregelung).'
  expect(getSmallBusinessNotice({}, 'BE')).toBe(generic)
  expect(getSmallBusinessNotice({}, 'constructor')).toBe(generic)
  expect(getSmallBusinessNotice({}, 'DE')).toContain('gemäß § 19 UStG.')
  expect(getSmallBusinessNotice({}, undefined)).toContain('§ 19 UStG')
  const texts = { pdfKleinunternehmerHinweis: 'Vrijgesteld: {law}' }
  expect(getSmallBusinessNotice(texts, 'NL')).toBe('Vrijgesteld: artikel 25 Wet OB 1968')
})

test('only Germany has an export notice of its own', () => {
  const texts = { pdfOutOfScopeExportNotice: 'own', pdfOutOfScopeExportNoticeGeneric: 'generic' }
  expect(getOutOfScopeExportNotice(texts, 'DE')).toBe('own')
  expect(getOutOfScopeExportNotice(texts, 'AT')).toBe('generic')
  expect(getOutOfScopeExportNotice({ pdfOutOfScopeExportNotice: 'own' }, 'AT')).toBe('own')
  expect(getOutOfScopeExportNotice({}, 'AT')).toBe('')
})

test.each([
  ['AU', 'en', true, 'TAX INVOICE'],
  ['AU', 'en', false, 'INVOICE'],
  ['AU', 'fr', true, 'Facture'],
  ['CH', 'en', true, 'Facture'],
  [undefined, undefined, true, 'Facture'],
])('invoice title in %s, language %s, tax invoice %s: %s', (region, language, isTax, title) => {
  expect(getInvoiceTitle(region, language, isTax, 'Facture')).toBe(title)
})

test.each([
  ['AU', 'NSW', 'Perth NSW 6000'],
  ['AU', '', 'Perth 6000'],
  ['CH', 'NSW', '6000 Perth'],
])('city line in %s with state "%s": %s', (region, state, line) => {
  expect(formatCityLine('Perth', '6000', state, region)).toBe(line)
})

test('a city line has no stray blanks', () => {
  expect(formatCityLine('Bern', '', '', 'CH')).toBe('Bern')
})

test('the VAT word falls back from the region to the general one', () => {
  expect(getVatLabel({ 'vat.gst': 'GST', mwst: 'MwSt' }, 'AU')).toBe('GST')
  expect(getVatLabel({ mwst: 'MwSt' }, 'AU')).toBe('MwSt')
  expect(getVatLabel({}, 'AU')).toBe('VAT')
})

test.each([
  [{ mwst: 'MwSt', 'vat.ust': 'USt' }, 'AT', 'MwSt-Satz', 'USt-Satz'],
  [{ mwst: 'Btw', 'vat.tva': 'btw' }, 'BE', 'Btw-tarief', 'Btw-tarief'],
  [{ mwst: 'Btw', 'vat.iva': 'IVA' }, 'IT', 'Btw-tarief', 'IVA-tarief'],
])('with %j, %s calls %s %s', (texts, region, text, named) => {
  expect(nameVat(text, texts, region)).toBe(named)
})
