/*
 * Checks the wording of rental contracts in two stages: first the helpers that write period, price
 * and terms, then the whole page, parsed again with DOMParser. A Swiss contract over three days is
 * the base, and each table row names the fields that differ from it. Results that may hold
 * no-break spaces pass through plain, so expected texts use ordinary ones. A rendered page comes
 * back as a reader for selectors, which lets one rendering answer several questions.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { LANGUAGE_NAMES } from '../../locales/languages'
import { getTranslations } from '../../records/getTranslations'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { AppSettings } from '../../records/types/settings'
import { renderRentalAgreementHtml } from './renderRental'
import { fillRentalTerms, writeRentalPeriod, writeRentalPrice } from './rentalTexts'

// In March Sydney is eleven hours ahead, so 23:00 UTC on the 2nd is 10:00 on the 3rd. The expected
// signing day depends on this zone.
process.env.TZ = 'Australia/Sydney'

type Fields = Partial<RentalAgreementRecord>

const { t } = de
const SETTINGS: AppSettings = { region: 'CH', company: 'Dellen & Co', city: 'Bern' }
/**
 * Three days at 80 make the gross total of 240, which is also the sum of 222 net and 18 VAT.
 */
const RENTAL: RentalAgreementRecord = {
  id: 'r',
  rentalNumber: 'MV-007',
  // In Sydney the next day has begun.
  signedAt: '2025-03-02T23:00:00Z',
  vehicleSnapshot: { make: 'VW', model: 'Polo', plate: 'ZH 1', colour: 'Silber' },
  startDate: '2025-03-03',
  endDate: '2025-03-05',
  days: 3,
  dailyRateGross: 80,
  currency: 'CHF',
  vatRate: 8.1,
  netTotal: 222,
  vatAmount: 18,
  grossTotal: 240,
  paymentMethod: 'cash',
}

/**
 * A missing text is passed through instead of throwing, so the comparison itself reports it.
 */
const plain = (text: string | null | undefined) => text?.replace(/\u00a0/g, ' ')

// The inner rows share one date and a count of one day, which the map adds to each. From 08:00 to
// 10:30 are 150 minutes, written as 2½ hours; 20 minutes make no half hour and fall back to the
// day. A lone end time moves behind the date.
test.each<[Fields, string]>([
  [{ startTime: '08:00', endTime: '17:30' }, '03.03.2025, 08:00 – 05.03.2025, 17:30 (3 Tage)'],
  [{ endDate: undefined, days: undefined }, '03.03.2025 – offen'],
  ...[
    [{ startTime: '8:00', endTime: '10:30' }, '03.03.2025, 08:00 – 10:30 (2½ Stunden)'],
    [{ startTime: '08:00', endTime: '09:00' }, '03.03.2025, 08:00 – 09:00 (1 Stunde)'],
    [{ startTime: '08:00', endTime: '08:30' }, '03.03.2025, 08:00 – 08:30 (½ Stunden)'],
    [{ startTime: '08:00', endTime: '08:20' }, '03.03.2025, 08:00 – 08:20 (1 Tag)'],
    [{ endTime: '17:00' }, '03.03.2025, 17:00 (1 Tag)'],
    [{}, '03.03.2025 (1 Tag)'],
  ].map(([times, text]): [Fields, string] => [
    { endDate: '2025-03-03', days: 1, ...(times as Fields) },
    text as string,
  ]),
])('the days of %j: %s', (fields, text) => {
  // The default replaces undefined only. An empty end stays empty and is filtered out, so both
  // cases remain distinguishable.
  const { start, end = 'offen' } = writeRentalPeriod({ ...RENTAL, ...fields }, t)
  expect([start, end].filter(Boolean).join(' – ')).toBe(text)
})

// The region changes the name of the tax, as the row for AT shows. The included items follow the
// order of the options and not of the snapshot, and one stored as false is left out.
test.each<[Fields, string, string?]>([
  [
    { includedSnapshot: { vollkasko: true } },
    'Der Mietpreis beträgt CHF 80.00 pro Tag inkl. 8.1% USt. Im Mietpreis eingeschlossen sind: Vollkaskoversicherung.',
    'AT',
  ],
  [
    { includedSnapshot: { vollkasko: true, unlimitedKm: true, insassen: false } },
    'Der Mietpreis beträgt CHF 80.00 pro Tag inkl. 8.1% MwSt. Im Mietpreis eingeschlossen sind: Unbegrenzte Kilometer, Vollkaskoversicherung.',
  ],
  [{ vatRate: 0 }, 'Der Mietpreis beträgt CHF 80.00 pro Tag.'],
  [{ kostenlos: true }, 'Das Ersatzfahrzeug wird kostenlos zur Verfügung gestellt.'],
])('the price of %j', (fields, text, region = 'CH') => {
  expect(plain(writeRentalPrice({ ...RENTAL, ...fields }, t, region))).toBe(text)
})

// The base contract includes no insurance, so the price must hold no colon and must end with a
// full stop. A translation whose announcement is not cut off keeps its colon and fails here.
test.each(Object.keys(LANGUAGE_NAMES))(
  'no list is announced that does not follow, in %s',
  (language) => {
    const texts = getTranslations(language).t
    for (const price of [{ kostenlos: true }, {}] as const) {
      expect(writeRentalPrice({ ...RENTAL, ...price }, texts, 'CH')).toMatch(/^[^:]+\.$/)
    }
  },
)

// The company name holds $&, which a plain string replacement would expand to the matched text; it
// has to arrive unchanged. An excess that is not stored becomes a dash, and an unknown placeholder
// stays as written.
test.each<[string, Fields, AppSettings, string]>([
  ['{firmaname}/{user company}', {}, { company: ' $& AG ' }, '$& AG/$& AG'],
  ['{firmaname}', {}, {}, 'Vermieter'],
  ['{selbstbehalt haftpflicht} {selbstbehalt unter25}', {}, {}, "Fr. 1'000.– –"],
  ['{selbstbehalt vollkasko}', {}, {}, "Fr. 1'234.50"],
  ['{selbstbehalt vollkasko}', { currency: 'EUR' }, {}, '1.234,50 €'],
  ['Vollgetankt {zurück}', {}, {}, 'Vollgetankt {zurück}'],
])('the terms "%s"', (termsSnapshot, fields, settings, text) => {
  const excessSnapshot = { haftpflicht: 1000, vollkasko: 1234.5 }
  const rental = { ...RENTAL, termsSnapshot, excessSnapshot, ...fields }
  expect(plain(fillRentalTerms(rental, settings, t))).toBe(text)
})

function open(fields: Fields = {}, settings: AppSettings = {}) {
  const texts = { ...de, locale: 'de' } as const
  const html = renderRentalAgreementHtml(
    { ...RENTAL, ...fields },
    { ...SETTINGS, ...settings },
    texts,
  )
  const page = new DOMParser().parseFromString(html, 'text/html')
  return (selector: string) =>
    [...page.querySelectorAll(selector)].map(({ textContent }) => plain(textContent))
}

test('a contract names the car, the price and the local day on which it was signed', () => {
  const read = open()
  // The blank after the number is the fixed space before the mark of a cancellation, which is not
  // printed here.
  expect(read('.rental-number p')).toEqual(['Nr. MV-007 ', 'Bern, 03.03.2025'])
  expect(read('.rental section p')).toContain('Fahrzeug VW Polo, Silber / ZH 1')
  expect(read('.totals tr')).toEqual([
    'TotalCHF222.00',
    'MwSt (8.1%)CHF18.00',
    'GesamttotalCHF240.00',
  ])
  // Nobody has signed: the line of the customer has no name, while that of the workshop falls back
  // to the company.
  expect(read('.signatures b')).toEqual(['', 'Dellen & Co'])
  expect(read('.cancelled')).toEqual([])
})

// The undefined values are passed explicitly, because the spread then overwrites those of the base
// contract. In the last row 18 of VAT is still stored, so it is the rate of 0 that decides.
test.each<[string, Fields, string[], string[]]>([
  ['without an end', { endDate: undefined, grossTotal: undefined }, [], [t.rentalOpenTotalNote]],
  ['free of charge', { kostenlos: true }, [], []],
  ['without VAT', { vatRate: 0 }, ['TotalCHF222.00', 'MwStKeine', 'GesamttotalCHF240.00'], []],
])('the amounts of a car %s', (_, fields, totals, notes) => {
  const read = open(fields)
  expect(read('.totals tr')).toEqual(totals)
  expect(read('.remark')).toEqual(notes)
})

test('a cancelled contract says so, and the business gives its terms their name', () => {
  const read = open(
    {
      status: 'cancelled',
      cancelledAt: '2025-03-03T23:00:00Z',
      cancellationReason: 'Doppelt',
      termsSnapshot: 'Vollgetankt',
    },
    { mietfahrzeug: { termsTitle: ' Regeln ' } },
  )
  expect(read('.cancelled, .alarm')).toEqual(['Storniert', '04.03.2025 — Doppelt'])
  // The terms are the last section with a heading; payment and signatures follow without an h2.
  expect(read('h2').at(-1)).toBe('Regeln')
})
