/*
 * Checks the opening text of an invoice for private customers, companies, manual invoices and
 * principals, using the German default texts. The last test puts an own greeting into the settings
 * store and asks for it in two languages.
 */
import { afterEach, expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { useSettings } from '../stores/settings'
import { resolveInvoiceIntroText } from './invoiceIntroText'

// The second argument replaces the whole state instead of merging, so an own greeting cannot leak
// into the next test.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const mrsKeller = { customerType: 'private', salutation: 'mrs', surname: 'Keller' } as const

const THANKS =
  'Besten Dank für Ihren Auftrag. Wir erlauben uns, Ihnen die erbrachte Leistung in Rechnung zu stellen.'
const LADIES_AND_GENTLEMEN = `Sehr geehrte Damen und Herren\n${THANKS}`

/**
 * Month 2 is March, as months count from zero. Fields passed in info may override the date.
 */
const completed = (info: InvoiceRecord['subCompletionInfo']): Partial<InvoiceRecord> => ({
  invoiceSubType: 'sub_invoice',
  subCompletionInfo: { sentAt: new Date(2025, 2, 4, 9).toISOString(), ...info },
})

// The surname '$& Huber' must come out literally, though $& means the matched text in a
// replacement string. An empty manual text stays empty, and a change note appears only when the
// report was modified.
test.each<[string, Partial<InvoiceRecord>, string]>([
  ['a woman', { customerSnapshot: mrsKeller }, `Sehr geehrte Frau Keller\n${THANKS}`],
  [
    'a man without a kind',
    { customerSnapshot: { salutation: 'mr', surname: '$& Huber' } },
    `Sehr geehrter Herr $& Huber\n${THANKS}`,
  ],
  ['somebody unknown', { customerSnapshot: { surname: 'Keller' } }, LADIES_AND_GENTLEMEN],
  [
    'a company',
    { customerSnapshot: { ...mrsKeller, customerType: 'company' } },
    LADIES_AND_GENTLEMEN,
  ],
  ['a manual invoice without words', { invoiceType: 'manual', manualIntroText: '' }, ''],
  [
    'a principal who was told of changes',
    completed({ rapportModified: true, changeNote: 'Dach +20 AW' }),
    `${LADIES_AND_GENTLEMEN}\n\nHinweis: Abweichung mit Änderungen an den Auftraggeber gesendet am 04.03.2025.\nÄnderungen: Dach +20 AW`,
  ],
  [
    'a principal who was told of the end',
    completed({ changeNote: 'not meant for him' }),
    `${LADIES_AND_GENTLEMEN}\n\nHinweis: Fertigmeldung an den Auftraggeber gesendet am 04.03.2025.`,
  ],
])('the invoice of %s', (_, invoice, text) => {
  expect(resolveInvoiceIntroText({ id: 'r', ...invoice })).toBe(text)
})

test('words of the own settings stand only on documents in their language', () => {
  useSettings.setState({ language: 'de', invoiceIntroPrivateFemale: 'Grüezi Frau {LastName}' })
  const invoice = { id: 'r', customerSnapshot: mrsKeller }
  expect(resolveInvoiceIntroText(invoice)).toBe('Grüezi Frau Keller')
  // The lookahead rejects the own German greeting, while the surname must still be filled in.
  expect(resolveInvoiceIntroText(invoice, 'fr')).toMatch(/^(?!Grüezi).*Keller/)
})
