/*
 * Checks the bill from typed settings to the printed code. `build` makes a bill from valid sample
 * data with a test's changes laid over it, and `linesOf` splits its payload so that single lines
 * can be checked by index. Other tests call the helpers for references, accounts, streets and
 * eligibility directly. The last one renders the slip and reads the code back from the page.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { germanTexts } from '../../locales/de'
import type { AppSettings } from '../../records/types/settings'
import { hasValidCheckDigits } from './account'
import { buildQrBillData, type QrBillData, shouldAppendQrSlip } from './billData'
import { buildQrBillPayload, buildQrReference, splitStreetAndBuildingNumber } from './payload'
import { QrSlip } from './QrSlip'
import { readPrintedCode } from './testQrCode'

/**
 * Digits five to nine of the account are 31999, the last institution number that still calls for a
 * reference.
 */
const QR_IBAN = 'CH44 3199 9123 0008 8901 2'
/**
 * Here the institution number is 00762, outside that range, so the bill has no reference.
 */
const IBAN = 'CH93 0076 2011 6238 5295 7'

const settings: AppSettings = {
  region: 'CH',
  qrSlipEnabled: true,
  company: 'Dellenwerk Müller AG',
  street: 'Bahnhofstrasse 12a',
  postalCode: '8640',
  city: 'Rapperswil',
  qrIban: QR_IBAN,
  iban: IBAN,
}

const debtor = {
  name: 'Anna Kovač',
  street: 'Seeweg 3',
  postalCode: '9490',
  city: 'Vaduz',
  country: 'LI',
}

/**
 * `changes` go into the settings, `bill` replaces the other inputs, the debtor included.
 */
const build = (changes: Partial<AppSettings> = {}, bill: object = {}) =>
  buildQrBillData(
    {
      settings: { ...settings, ...changes },
      debtor,
      amount: 1234.5,
      currency: 'CHF',
      invoiceNumber: 'RE-042',
      ...bill,
    },
    germanTexts,
  )

/**
 * A refused bill gives an empty list, so any index into it is `undefined`. The table of account
 * cases below relies on this.
 */
const linesOf = (bill: QrBillData | undefined) =>
  bill ? buildQrBillPayload(bill).split('\r\n') : []

test('the code says all that the bank needs, in its fixed lines', () => {
  // There are 31 lines, counted from 0: creditor 4 to 10, the unused party 11 to 17, amount 18,
  // currency 19, debtor 20 to 26, reference type 27, reference 28, message 29 and the end mark 30.
  // Empty fields keep their line, or all later ones would move up.
  expect(linesOf(build())).toEqual([
    ...['SPC', '0200', '1', 'CH4431999123000889012'],
    ...['S', 'Dellenwerk Müller AG', 'Bahnhofstrasse', '12a', '8640', 'Rapperswil', 'CH'],
    ...Array(7).fill(''),
    ...['1234.50', 'CHF'],
    ...['S', 'Anna Kovač', 'Seeweg', '3', '9490', 'Vaduz', 'LI'],
    ...['QRR', '000000000000000000000000420', 'Rechnung RE-042', 'EPD'],
  ])
})

// The mistyped account is refused although the ordinary field still holds a valid one: a filled
// QR-IBAN field decides for francs, and only a blank one gives way.
test.each<[string, Partial<AppSettings>, object, string | undefined]>([
  ['a QR-IBAN needs a reference', {}, {}, 'QRR'],
  ['euros go to the ordinary account', {}, { currency: 'EUR' }, 'NON'],
  ['an ordinary account in the field of the other', { qrIban: IBAN }, {}, 'NON'],
  ['a QR-IBAN in the ordinary field', { qrIban: ' ', iban: QR_IBAN }, {}, 'QRR'],
  ['a QR-IBAN takes no euros', { qrIban: '', iban: QR_IBAN }, { currency: 'EUR' }, undefined],
  ['a mistyped account', { qrIban: 'CH44 3199 9123 0008 8901 3' }, {}, undefined],
  ['a German account', { qrIban: '', iban: 'DE89 3704 0044 0532 0130 00' }, {}, undefined],
  ['no town of the business', { city: ' ' }, {}, undefined],
  ['no name of the business', { company: '' }, {}, undefined],
  ['nothing to pay', {}, { amount: 0 }, undefined],
  ['dollars', {}, { currency: 'USD' }, undefined],
])('%s', (_, changes, bill, referenceType) => {
  expect(linesOf(build(changes, bill))[27]).toBe(referenceType)
})

test('no typed text can shift the lines, and banks can read its signs', () => {
  // The line break becomes a blank, the long dash a hyphen and each of the four Cyrillic letters a
  // question mark. The street is cut from 80 signs to 70.
  const odd = { ...debtor, name: 'Anna\nMüller – Иван', street: 'A'.repeat(80) }
  const lines = linesOf(build({}, { debtor: odd }))
  expect(lines).toHaveLength(31)
  expect(lines[21]).toBe('Anna Müller - ????')
  expect(lines[22]).toHaveLength(70)
})

test('a customer without a town is left for the payer to fill in', () => {
  // The whole party is dropped, even its leading `S` and the name, because half an address would
  // not be accepted.
  expect(linesOf(build({}, { debtor: { ...debtor, city: '' } })).slice(20, 27)).toEqual(
    Array(7).fill(''),
  )
})

// For RE-042 the digits 042 are padded to 26. Leading zeros leave the carry at 0, the 4 makes it
// 8, and 8 + 2 gives 10, thus entry 0 of the table: the check digit is 0. A number without digits
// gives zeros throughout.
test.each([
  ['RE-042', '000000000000000000000000420'],
  ['ohne', '000000000000000000000000000'],
])('the reference of %s', (number, reference) => {
  expect(buildQrReference(number)).toBe(reference)
})

test('the halves of a split invoice have references of their own', () => {
  // The letter is not among the digits, so without the leading 1 or 2 both halves would have the
  // same reference. The `\d` at the end is the check digit.
  expect(buildQrReference('RE-017A')).toMatch(/^10+17\d$/)
  expect(buildQrReference('RE-017B')).toMatch(/^20+17\d$/)
})

// Blanks and small letters don't matter. The last account has 20 signs, and a Swiss one needs 21.
test.each([
  [IBAN, true],
  ['de89 3704 0044 0532 0130 00', true],
  ['AT611904300234573201', true],
  ['CH94 0076 2011 6238 5295 7', false],
  ['CH93 0076 2011 6238 5295', false],
])('the account %s is typed as banks know it: %s', (iban, isValid) => {
  expect(hasValidCheckDigits(iban)).toBe(isValid)
})

// Only what follows the last blank is taken, so "Hauptstrasse 1" keeps its own number.
test.each([
  ['Hauptstrasse 1 2', 'Hauptstrasse 1', '2'],
  ['Im Hof', 'Im Hof', ''],
])('the house number of %s', (street, name, buildingNumber) => {
  expect(splitStreetAndBuildingNumber(street)).toEqual({ street: name, buildingNumber })
})

test.each([
  ['an invoice to a neighbour', {}, true],
  ['a customer abroad', { customerCountry: 'DE' }, false],
  ['a copy', { isCopy: true }, false],
  ['a draft', { invoice: { id: 'i' } }, false],
  [
    'a credit note',
    { invoice: { id: 'i', invoiceNumber: 'G-1', invoiceType: 'credit_note' } },
    false,
  ],
  ['a German business', { settings: { ...settings, region: 'DE' } }, false],
])('%s', (_, changes, expected) => {
  // This base passes every condition, so each refused row fails through the one field that it
  // changes.
  const invoice = { id: 'i', invoiceNumber: 'RE-042' }
  const input = { settings, customerCountry: 'LI', invoice, currency: 'CHF', isCopy: false }
  expect(shouldAppendQrSlip({ ...input, ...changes } as typeof input)).toBe(expected)
})

test('the code can be read under the cross, and the page shows what it says', () => {
  const bill = build()
  if (!bill) throw new Error('There is no bill')
  const page = renderToStaticMarkup(<QrSlip bill={bill} texts={germanTexts} />)
  const code = readPrintedCode(new DOMParser().parseFromString(page, 'text/html'))
  // Comparing with the whole payload shows that the cross costs no part of the content.
  expect(code).toBe(buildQrBillPayload(bill))
  expect(page).toContain('CH44 3199 9123 0008 8901 2')
  // The 27 digits are grouped by fives from the right, which leaves two for the first group.
  expect(page).toContain('00 00000 00000 00000 00000 00420')
  expect(page).toContain('1 234.50')
})
