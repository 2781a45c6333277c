import { expect, test } from 'vitest'
import type { CustomerSnapshot } from '../../records/types/estimate'
import {
  localizeTemplatePlaceholders,
  tidyFilledTemplateText,
  withEnglishTemplateAliases,
} from '../../utils/templateVariables'
import { buildInvoicePdfFileBase } from './buildInvoicePdfFileBase'
import {
  buildJobFilenames,
  DEFAULT_FILENAME_TEMPLATE_RAPPORT,
  resolveFilenameTemplate,
} from './filenameTemplates'

const job = { Nr: 'ARB-001', Fahrzeug: 'Ford Kuga', Kennzeichen: 'ZH-123456' }

test.each<[string | undefined, { [name: string]: string | undefined }, string]>([
  [DEFAULT_FILENAME_TEMPLATE_RAPPORT, job, 'ARB-001 - Ford Kuga - ZH-123456'],
  [DEFAULT_FILENAME_TEMPLATE_RAPPORT, { ...job, Fahrzeug: '' }, 'ARB-001 - ZH-123456'],
  ['{No} - {Vehicle}', job, 'ARB-001 - Ford Kuga'],
  ['{Nr} {No}', { Nr: 'a', No: 'b' }, 'a b'],
  ['{Foo}{constructor}', job, 'Dokument'],
  ['', { Nr: 'A--B/C' }, 'A - B-C'],
  ['{Kunde}', { Kunde: '$& {Nr} Meier & Co.' }, '$& Meier & Co'],
  ['{Kunde}', { Kunde: 'Garage...Süd' }, 'Garage.Süd'],
  ['{Kunde}', { Kunde: '..' }, 'Dokument'],
])('the template %s with %o gives %s', (template, variables, name) => {
  expect(resolveFilenameTemplate(template, variables)).toBe(name)
})

test('a job has its PDF, one for the customer when there is a discount, and a backup', () => {
  const names = (nr: string, hasDiscount: boolean) =>
    buildJobFilenames('{Nr}', { Nr: nr }, hasDiscount).map(({ filename }) => filename)
  expect(names('A--1', true)).toEqual(['A - 1.pdf', 'A - 1 - Kunde.pdf', 'A--1 - Backup.json'])
  expect(names('', false)).toEqual(['Dokument.pdf', 'Dokument - Backup.json'])
})

const createdAt = '2025-03-01T12:00:00.000Z'

test.each<[CustomerSnapshot | null, string]>([
  [{ company: 'Garage A/B' }, 'RE-1 - Garage A-B'],
  [{ firstName: 'Eva', surname: 'Muster' }, 'RE-1 - Eva Muster'],
  [{ customerType: 'private' }, 'RE-1 - Privatkunde'],
  [null, 'RE-1 - Kein Kunde'],
])('the invoice for %o is %s', (customer, name) => {
  expect(buildInvoicePdfFileBase({ createdAt, invoiceNumber: 'RE-1' }, customer, {})).toBe(name)
})

test('an invoice without number is named by the template all the same', () => {
  const settings = { filenameTemplateInvoice: '{Date} {No}' }
  expect(buildInvoicePdfFileBase({ createdAt }, null, settings)).toBe('2025-03-01 Rechnung')
})

test('English names stand beside the German ones', () => {
  expect(withEnglishTemplateAliases({ Ort: '', Foo: 'x' })).toEqual({ Ort: '', City: '', Foo: 'x' })
  expect(localizeTemplatePlaceholders('{Nr} - {Kunde} {Foo}', 'en')).toBe('{No} - {Customer} {Foo}')
  expect(localizeTemplatePlaceholders('{Nr} - {Kunde}', 'fr')).toBe('{Nr} - {Kunde}')
})

test.each([
  ['Rechnung RE-1 – ', 'Rechnung RE-1'],
  ['Guten Tag  Meier ,\nIhr Auto / - \nbereit', 'Guten Tag Meier,\nIhr Auto /\nbereit'],
  ['Bahnhofstrasse 1, ', 'Bahnhofstrasse 1'],
  ['', ''],
])('%j is tidied to %j', (text, tidy) => {
  expect(tidyFilledTemplateText(text)).toBe(tidy)
})
