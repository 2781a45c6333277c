/*
 * Checks the contact import from the bytes of a file to the finished customers. The first tests
 * take decoding, parsing and the cleaning of cells one by one; the later ones send small exports
 * through `read` and look at the candidates. The last one checks who counts as known in the
 * address book.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { fnv1aHex } from '../../utils/fnv1aHex'
import { customerDisplayName } from '../contacts/customerNames'
import type { CustomerRecord } from '../types/customer'
import { cleanCsvValue, decodeCsvBytes, parseCsv } from './csvText'
import { createKnownContacts } from './knownContacts'
import { parseContactsExport } from './parseContactsExport'

/**
 * One byte for each letter, which holds only for letters up to U+00FF.
 */
const latin = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0))
/**
 * The mark of little-endian UTF-16 comes first; the high byte is fixed at 0, so this too is
 * limited to letters up to U+00FF.
 */
const utf16 = (text: string) =>
  Uint8Array.from([0xff, 0xfe, ...[...text].flatMap((one) => [one.charCodeAt(0), 0])])

// In the last case the single byte of "ü" is not valid UTF-8, so the strict decoder throws and the
// letters of Windows are tried. The mark in the second case must not show up in the text.
test.each([
  ['UTF-8', new TextEncoder().encode('Müller')],
  ['UTF-8 with its mark', new TextEncoder().encode('\ufeffMüller')],
  ['UTF-16', utf16('Müller')],
  ['the letters of Windows', latin('Müller')],
])('a file in %s is read', (_, bytes) => expect(decodeCsvBytes(bytes)).toBe('Müller'))

// The sign itself is valid UTF-8. Were the file read with the letters of Windows instead, "ü"
// would come out as two signs.
test('one sign that was lost before does not spoil all others', () => {
  expect(decodeCsvBytes(new TextEncoder().encode('Müller �'))).toBe('Müller �')
})

// In the first case two commas outweigh one semicolon. A quote inside an unquoted cell, as in 5",
// is an ordinary letter. A text that ends with a line break yields one more row with a single
// empty cell, which the expectation adds.
test.each([
  ['a,b;c,d\n', [['a', 'b;c', 'd']]],
  [
    '"a;b";c\r\n1;2\r3;4',
    [
      ['a;b', 'c'],
      ['1', '2'],
      ['3', '4'],
    ],
  ],
  ['sep=;\na;b\n', [['a', 'b']]],
  ['a\tb\n', [['a', 'b']]],
  [
    'a,b\nRohr 5" dick,c\nd,e\n',
    [
      ['a', 'b'],
      ['Rohr 5" dick', 'c'],
      ['d', 'e'],
    ],
  ],
  [
    'a,b\n"Weg 1\nHaus ""B""",c',
    [
      ['a', 'b'],
      ['Weg 1\nHaus "B"', 'c'],
    ],
  ],
])('%j is read as %j', (text, rows) =>
  expect(parseCsv(text)).toMatchObject({
    rows: text.endsWith('\n') ? [...rows, ['']] : rows,
    brokenLine: undefined,
  }),
)

test.each([
  ['a,b\nc,d\n"open,c\nd,e\n', 3],
  ['sep=,\r\na,b\r\n"Huber" AG,c\r\nd,e\r\n"f",g\r\n', 3],
  ['a,b\n"never closed,c\n"d",e\n', 2],
])('in %j a quote of line %d swallows rows', (text, line) =>
  expect(parseCsv(text).brokenLine).toBe(line),
)

// It is dropped before a digit or a sign such as +, but kept before a letter.
test('an apostrophe goes only where a spreadsheet has put it', () => {
  expect(["'079 1", "'+41", "'s-Hertogenbosch"].map(cleanCsvValue)).toEqual([
    '079 1',
    '+41',
    "'s-Hertogenbosch",
  ])
})

/**
 * The 5 is the time of the import and comes back as `updatedAt`.
 */
const read = (text: string) => parseContactsExport(parseCsv(text).rows, 5)

/** Written by another program, in the encodings and with the delimiters that are in use. */
test.each([
  [
    'bexio-windows-1252',
    'bexio',
    1,
    ['Garage Müller & Söhne AG, Winterthur', 'Zoë Keller, Chur', 'Rohr 5" dick GmbH, Bülach'],
  ],
  ['google-utf-8-bom', 'google', 0, ['Zoë Keller, ', 'Carrosserie Größe, Łódź, ']],
  ['outlook-utf-16', 'outlook', 0, ['Jörg Weiß, Konstanz']],
])('the file %s is read with all its letters', (file, format, skippedInvalid, contacts) => {
  // Read without an encoding, so that the decoding is tested too.
  const bytes = readFileSync(`${import.meta.dirname}/samples/${file}.csv`)
  const result = read(decodeCsvBytes(bytes))
  expect(result).toMatchObject({ format, skippedInvalid })
  // A contact without a city must have an empty one: "Zoë Keller, " would otherwise end in
  // "undefined".
  expect(
    result?.candidates.map(
      ({ customer }) => `${customerDisplayName(customer)}, ${customer.deliveryAddress?.city}`,
    ),
  ).toEqual(contacts)
})

test.each([
  ['Queensland', 'QLD'],
  ['qld', 'QLD'],
  ['Zürich', 'Zürich'],
])('the state %s is taken over as %s', (region, state) => {
  // The column `Labels` is there although it is empty, as in the other Google samples. A name that
  // is no Australian state is kept as written.
  const result = read(`First Name,Labels,Address 1 - Region\nAnn,,${region}`)
  expect(result?.candidates[0]?.customer.deliveryAddress?.state).toBe(state)
})

test('a contact of bexio comes with all that is known of it', () => {
  const result = read(
    'Kontaktart;Name 1;Name 2;Anrede;Adresse;PLZ;Land;Telefon 2;Mobile;Anredeform;Kategorie;Nr.\n' +
      'Firma;Huber AG;Anna;Frau.;"Weg 1\nHaus B";7000;Schweiz;081;4.17912E+10;Du;"Kunde; VIP";17\n',
  )
  // The ruined mobile number still counts as filled while the row is mapped, so 081 goes into the
  // note instead of taking its place. Only afterwards is the field emptied and the number added as
  // the last line of the note.
  expect(result).toMatchObject({
    format: 'bexio',
    candidates: [
      {
        categories: ['Kunde', 'VIP'],
        customer: {
          id: 'bexio-nr-17',
          customerType: 'company',
          company: 'Huber AG',
          firstName: 'Anna',
          salutation: 'mrs',
          country: 'CH',
          deliveryAddress: {
            street: 'Weg 1',
            addressExtra: 'Haus B',
            postalCode: '7000',
            city: '',
          },
          mobile: '',
          notiz: 'Telefon 2: 081\nTelefon: 4.17912E+10',
          perDu: true,
          pricingUnitVersion: 2,
          updatedAt: 5,
        },
      },
    ],
  })
})

test('the phones of Google go where they belong, the others into the note', () => {
  // Anna has a mobile number, so her number from home is not taken for the office. Beat has none,
  // so his number without a label becomes the office number. The label with a star is left out.
  const result = read(
    'First Name,Labels,Phone 1 - Label,Phone 1 - Value,Phone 2 - Label,Phone 2 - Value,E-mail 1 - Value\n' +
      'Anna,* myContacts ::: Kunden,Mobile,079,Home,081,a@b.ch ::: c@d.ch\n' +
      'Beat,,,044,,,\n',
  )
  expect(result?.candidates).toMatchObject([
    {
      categories: ['Kunden'],
      customer: {
        mobile: '079',
        officeTel: '',
        email: 'a@b.ch',
        notiz: 'E-Mail: c@d.ch\nHome: 081',
      },
    },
    { customer: { mobile: '', officeTel: '044' } },
  ])
})

test('of two addresses in the cells of one, the first counts and the other is noted', () => {
  // The line break within the first street becomes a comma, while ":::" parts the two addresses.
  const result = read(
    'First Name,Labels,Address 1 - Street,Address 1 - City,Address 1 - Postal Code\n' +
      'Anna,,"Weg 1\nHaus B ::: Gasse 2",Chur ::: Bern,7000 ::: 3000\n',
  )
  expect(result?.candidates[0]?.customer).toMatchObject({
    deliveryAddress: { street: 'Weg 1, Haus B', postalCode: '7000', city: 'Chur' },
    notiz: 'Adresse: Gasse 2, 3000, Bern',
  })
})

test('a German Outlook file: any part of the business address goes before the home', () => {
  // Anna's city of business is enough to leave out her postal code from home, so hers stays empty.
  // Beat has nothing from business and gets 3000. Unknown headings give no result at all.
  const result = read(
    'Vorname;Nachname;E-Mail-Adresse;Ort geschäftlich;Ort privat;Postleitzahl privat;Telefon (privat)\n' +
      'Anna;Frei;a@b.ch;Chur;Bern;3000;081\nBeat;Frei;b@b.ch;;Bern;3000;',
  )
  expect(result?.format).toBe('outlook')
  expect(result?.candidates[0]?.customer).toMatchObject({
    deliveryAddress: { city: 'Chur', postalCode: '' },
    notiz: 'Telefon privat: 081',
  })
  expect(result?.candidates[1]?.customer.deliveryAddress?.postalCode).toBe('3000')
  expect(read('Name,Mail\nAnna,a@b.ch\n')).toBeUndefined()
})

test('two contacts with one hash are two, the same row twice is one', () => {
  // Ids are built from this hash, so a change to it would give the same contact a new id in the
  // next import.
  expect(fnv1aHex('abc')).toBe('1a47e90b')
  // Beat and Maria differ but share a hash, so the second id gets "-2". Maria's repeated row adds
  // no third customer.
  const result = read(
    'First Name,Labels,Organization Name,Address 1 - Postal Code,Address 1 - City,E-mail 1 - Value\n' +
      'Beat,,Carrosserie Huber,7000,Chur,\n' +
      'Maria,,Autohaus Moser GmbH,8180,Bülach,\n' +
      'Maria,,Autohaus Moser GmbH,8180,Bülach,\n' +
      ',,,,,only@mail.ch\n',
  )
  expect(result?.skippedInvalid).toBe(1)
  expect(result?.candidates.map(({ customer }) => customer.id)).toEqual([
    'gcsv-ffb57cda',
    'gcsv-ffb57cda-2',
  ])
})

/**
 * Only the first and the last are shown in the address book, and the last has no name.
 */
const stored: CustomerRecord[] = [
  { id: 'a', company: 'Mueller AG', email: 'info@mueller.ch' },
  { id: 'b', company: 'Once', omitFromAddressBook: true },
  { id: 'c', company: 'Gone', archivedAt: 1 },
  { id: 'd', email: 'nobody@mail.ch' },
]

// "Müller" meets "Mueller" by the folded name. A shared mail address is not enough when both have
// names, as with "Another AG", but it is for the stored contact without one, whatever the case of
// its letters.
test.each<[CustomerRecord, boolean]>([
  [{ id: 'a', company: 'Renamed' }, true],
  [{ company: 'Müller AG' }, true],
  [{ company: 'Another AG', email: 'info@mueller.ch' }, false],
  [{ company: 'Once' }, false],
  [{ id: 'c', company: 'Gone' }, false],
  [{ company: 'Named by now', email: 'Nobody@mail.ch' }, true],
])('%o stands in the address book: %s', (contact, isKnown) =>
  expect(createKnownContacts(stored)(contact)).toBe(isKnown),
)
