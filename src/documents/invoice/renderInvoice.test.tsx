/*
 * Renders whole invoices to HTML, parses them and compares the text on the page with what a reader
 * should find there. `open` lays the changes of a test over one plain Swiss invoice, and `rowsOf`
 * flattens a table into one string per row. The expected words are German, taken partly from the
 * locale and partly written out. The cases cover titles, totals, replacement cars, split invoices,
 * VAT notices, closing texts and the escaping of typed text.
 */
import { expect, test } from 'vitest'
import { CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from '../../engine/currencies'
import { de } from '../../locales/de'
import { deriveExportVatFromGross } from '../../records/invoices/deriveExportVatFromGross'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { tidyAddress } from '../page/AddressWindow'
import type { InvoicePdfInput } from './invoicePdfInput'
import { renderInvoice } from './renderInvoice'

/**
 * The whole translation set goes to the renderer, while `t` holds the same words for the
 * expectations.
 */
const texts = { ...de, locale: 'de' } as const
const { t } = de

/**
 * Invoice and settings may be given in part, as `open` merges them. Other fields replace the
 * default whole, so `coverTotals` needs both its figures.
 */
type Changes = Omit<Partial<InvoicePdfInput>, 'invoice' | 'userSettings'> & {
  invoice?: Partial<InvoiceRecord>
  userSettings?: AppSettings
}

/**
 * Nothing is recalculated here. A test that changes the lines keeps a net total of 1000 and a
 * grand total of 1081 unless it gives others, so rows and totals need not add up.
 */
function open({ invoice, userSettings, ...fields }: Changes) {
  const html = renderInvoice(
    {
      invoice: { id: 'i', invoiceNumber: 'RE-7', ...invoice },
      invoiceDate: '1. Juni 2026',
      lines: [{ date: '01.06.2026', vehicle: 'VW Golf', reportNumber: 'RA-1', amount: 1000 }],
      netTotal: 1000,
      vatRate: 8.1,
      coverTotals: { vatAmount: 81, gesamttotal: 1081 },
      chargesVat: true,
      currency: CURRENCY_FORMAT_CHF,
      userSettings: { region: 'CH', ...userSettings },
      paymentTermsDays: 30,
      ...fields,
    },
    texts,
  )
  // Parsing turns escaped characters back into text, so the tests compare what a reader sees and
  // not the markup.
  return new DOMParser().parseFromString(html, 'text/html')
}

/**
 * Joins the cells of each row with a bar, so an empty cell shows as a gap between bars. The row
 * that holds the closing block is left out, and non-breaking spaces become plain ones to keep the
 * expected strings readable.
 */
const rowsOf = (page: Document, table: 'rows' | 'totals') =>
  [...page.querySelectorAll(`.${table} > tbody > tr`)]
    .filter((row) => !row.querySelector('.closing'))
    .map((row) => [...row.children].map(({ textContent }) => textContent).join(' | '))
    .map((row) => row.replace(/\u00a0/g, ' '))

test('an invoice tells its jobs, what they cost, and how to pay', () => {
  const page = open({ dueDate: '01.07.2026', userSettings: { iban: 'CH93' } })
  expect(page.title).toBe('Rechnung RE-7')
  expect(page.querySelector('h1')?.textContent).toBe('Rechnung Nr. RE-7')
  expect(rowsOf(page, 'rows')).toEqual(["01.06.2026 | VW Golf | RA-1 | CHF1'000.00"])
  expect(rowsOf(page, 'totals')).toEqual([
    "Total | CHF1'000.00",
    'MwSt (8.1%) | CHF81.00',
    "Gesamttotal | CHF1'081.00",
  ])
  // `textContent` puts nothing between label and value, hence the words that run together.
  expect(page.querySelector('.closing dl')?.textContent).toBe('Fällig bis01.07.2026IBANCH93')
})

// Each case gives a name, the changes, the heading, and the label of the last total. The amount
// stays at 1081 in all three, as only the wording differs.
test.each<[string, Changes, string, string]>([
  ['a draft', { invoice: { invoiceNumber: '' } }, 'Rechnung Nr. ENTWURF', t.gesamttotal],
  [
    'a Swiss credit note',
    { invoice: { invoiceType: 'credit_note' } },
    'Gutschrift Nr. RE-7',
    t.gutschriftBetrag,
  ],
  [
    'a German credit note',
    { invoice: { invoiceType: 'credit_note' }, userSettings: { region: 'DE' } },
    'Stornorechnung Nr. RE-7',
    t.stornoBetrag,
  ],
])('%s', (_, changes, heading, total) => {
  // The grand total is the last row here because no case sets `outstanding` or `splitVat`.
  const page = open(changes)
  expect(page.querySelector('h1')?.textContent).toBe(heading)
  expect(rowsOf(page, 'totals').at(-1)).toBe(`${total} | CHF1'081.00`)
})

test('a car of which only the plate is known is named by it, beside its job alone', () => {
  // The deduction is copied from the job and so carries the plate as well. Its car column must
  // stay empty all the same, whether the row detail is on or off.
  const line = { date: '01.06.2026', vehicle: '', rego: 'ZH 1', reportNumber: 'RA-1', amount: 1000 }
  const lines = [line, { ...line, reportNumber: 'DEDUCTION', amount: -500 }]
  const rowsWith = (invoiceRowDetailEnabled: boolean) =>
    rowsOf(open({ lines, userSettings: { invoiceRowDetailEnabled } }), 'rows')
  const deductible = '01.06.2026 |  | Selbstbehalt | -CHF500.00'
  // With the detail off the bare plate names the car; with it on, the filled template does, and it
  // is not repeated below.
  expect(rowsWith(false)).toEqual(["01.06.2026 | ZH 1 | RA-1 | CHF1'000.00", deductible])
  expect(rowsWith(true)).toEqual([
    "01.06.2026 | Kennzeichen: ZH 1 | RA-1 | CHF1'000.00",
    deductible,
  ])
})

test('nobody is asked to pay a cancelled invoice', () => {
  // The list is still on the page but empty. Were it missing, the text would be undefined and the
  // test would fail.
  const page = open({ invoice: { invoiceStatus: 'Storniert' } })
  expect(page.querySelector('.closing dl')?.textContent).toBe('')
})

test('a business abroad is told why it pays no VAT', () => {
  const page = open({
    chargesVat: false,
    vatExemptionType: 'reverse_charge',
    customerCountry: 'DE',
    customerVatId: 'DE123456789',
  })
  // The second row is the VAT row. It prints a word in place of an amount.
  expect(rowsOf(page, 'totals')[1]).toBe('MwSt | Keine')
  // The VAT number comes after the country, on the last line of the address.
  expect(page.querySelector('address')?.textContent).toBe('Deutschland\nUSt-IdNr.: DE123456789')
  expect(page.querySelector('.notice')?.textContent).toBe(t.pdfReverseChargeNotice)
})

test('a line written by hand tells quantity and price, and only the total its currency', () => {
  // The line amounts to 200 while the totals keep their defaults, which shows that the totals are
  // printed as given.
  const page = open({
    currency: CURRENCY_FORMAT_EUR,
    lines: [
      { date: '2026-06-01', description: 'Politur', quantity: 2.5, unitPrice: 80, amount: 200 },
    ],
  })
  // `textContent` also reads text in elements marked as unseen, so they are removed before the
  // visible figures are compared.
  for (const unseen of page.querySelectorAll('.unseen')) unseen.remove()
  expect(rowsOf(page, 'rows')).toEqual(['01.06.2026 | Politur | 2,50 | 80,00 | 200,00'])
  expect(rowsOf(page, 'totals')).toEqual([
    'Total | 1.000,00',
    'MwSt (8.1%) | 81,00',
    'Gesamttotal | 1.081,00 €',
  ])
})

test('a replacement car is named with its period, but not on a credit note', () => {
  // Two days at 50 make the 100 that the line bills.
  const rental = {
    rentalAgreementId: 'm',
    rentalNumber: 'MV-3',
    rentalPlate: 'ZH123',
    rentalDays: 2,
    rentalDailyRateGross: 50,
    rentalGrossTotal: 100,
  }
  const changes: Changes = {
    lines: [{ date: '01.06. – 02.06.', reportNumber: 'RENTAL', amount: 100 }],
    invoice: { customerSnapshot: rental },
  }
  // One rental line gives two table rows. The period leaves the date column and stands below with
  // plate, days and daily rate.
  expect(rowsOf(open(changes), 'rows')).toEqual([
    ' | Ersatzwagen (Mietvertrag MV-3) | CHF100.00',
    ' | ZH 123 · 01.06. bis 02.06. · 2 × CHF 50.00/Tag',
  ])
  const credit: Changes = {
    ...changes,
    invoice: { ...changes.invoice, invoiceType: 'credit_note' },
  }
  // The credit note keeps the period as it was written in the date column and tells neither
  // contract nor rate.
  expect(rowsOf(open(credit), 'rows')).toEqual(['01.06. – 02.06. |  | Ersatzwagen | CHF100.00'])
})

/**
 * Of 1081 the customer bears 200, which leaves 881 to the insurer.
 */
const SPLIT: InvoiceCustomerSnapshot = {
  grossTotal: 1081,
  deductibleAmount: 200,
  licensePlate: 'ZH7',
  salutation: 'mrs',
}
/**
 * Here the insurer pays without VAT: 1000 less 200 is 800. The customer bears the remaining 281,
 * made up of the deductible of 200 and 81 of VAT.
 */
const FULL_VAT: InvoiceCustomerSnapshot = {
  ...SPLIT,
  vatMode: 'full_vat',
  repairNetTotal: 1000,
  repairVatAmount: 81,
  repairVatRate: 8.1,
  directInsurancePayment: 800,
  directInsuranceInvoiceNumber: 'RE-7A',
}
/**
 * The plate is stored as ZH7 and printed with a space.
 */
const REPAIR = '01.06.2026 | VW Golf | RA-1 | ZH 7'

// Each case gives a name, the kind of half, the snapshot, the grand total, the expected rows and
// the expected totals.
test.each<
  [string, InvoiceRecord['invoiceSubType'], InvoiceCustomerSnapshot, number, string[], string[]]
>([
  [
    'the insurer pays all but the deductible',
    'insurance_direct',
    SPLIT,
    881,
    [`${REPAIR} | CHF1'081.00`],
    [
      "Gesamttotal gemäss Rapport | CHF1'081.00",
      'Selbstbehalt zu Lasten Versicherungsnehmerin | -CHF200.00',
      'Gesamttotal inkl. MwSt | CHF881.00',
    ],
  ],
  [
    'the insurer pays no VAT to a business',
    'insurance_full',
    FULL_VAT,
    800,
    [`${REPAIR} | CHF1'000.00`],
    [
      "Gesamttotal gemäss Rapport | CHF1'000.00",
      'Selbstbehalt zu Lasten Versicherungsnehmerin | -CHF200.00',
      'Zu bezahlen | CHF800.00',
      'Selbstbehalt und MwSt zu Lasten Versicherungsnehmerin | ',
    ],
  ],
  [
    'the customer pays the deductible',
    'customer_deductible',
    SPLIT,
    200,
    ['01.06.2026 | VW Golf | ZH 7 | CHF200.00'],
    ['Selbstbehalt | CHF200.00'],
  ],
  [
    'the customer pays the deductible and his replacement car',
    'customer_deductible',
    { ...SPLIT, rentalBilledAmount: 90, rentalNumber: '3' },
    290,
    ['01.06.2026 | VW Golf | ZH 7 | CHF200.00', ' | Ersatzwagen (Mietvertrag 3) | CHF90.00'],
    ['Selbstbehalt | CHF200.00', 'Ersatzwagen | CHF90.00', 'Zu bezahlen | CHF290.00'],
  ],
  [
    'a business pays the deductible and all VAT',
    'customer_deductible',
    FULL_VAT,
    281,
    [`${REPAIR} | CHF1'081.00`],
    [
      "Gesamttotal gemäss Rapport inkl. MwSt | CHF1'081.00",
      'Zahlung Versicherung Nr. RE-7A | -CHF800.00',
      'Zu bezahlen | CHF281.00',
      'davon Selbstbehalt | CHF200.00',
      'davon MwSt 8,1% | CHF81.00',
    ],
  ],
])('%s', (_, invoiceSubType, customerSnapshot, gesamttotal, rows, totals) => {
  // The VAT row of a half comes from `splitVat`, not from `coverTotals`, whose VAT is 0 here. A
  // snapshot without a rate passes 0, and those cases expect no row with a VAT amount.
  const page = open({
    invoice: { invoiceSubType, customerSnapshot },
    coverTotals: { vatAmount: 0, gesamttotal },
    splitVat: deriveExportVatFromGross(
      { gross: gesamttotal, splitGross: gesamttotal },
      invoiceSubType,
      customerSnapshot,
      customerSnapshot.repairVatRate ?? 0,
    ),
  })
  expect(rowsOf(page, 'rows')).toEqual(rows)
  expect(rowsOf(page, 'totals')).toEqual(totals)
})

test('both halves of a split name VAT as their country does', () => {
  for (const invoiceSubType of ['customer_deductible', 'insurance_full'] as const) {
    // Both halves get the same 281, as only the words are looked at.
    const page = open({
      invoice: { invoiceSubType, customerSnapshot: FULL_VAT },
      coverTotals: { vatAmount: 0, gesamttotal: 281 },
      userSettings: { region: 'AT' },
    })
    // The rows are joined into one text, so that the Swiss word is ruled out in all the totals at
    // once.
    const words = rowsOf(page, 'totals').join()
    expect(words).toContain('USt')
    expect(words).not.toContain('MwSt')
  }
})

test.each<[string, Changes['invoice']]>([
  ['the customer', { invoiceSubType: 'customer_deductible' }],
  ['the insurer', { invoiceSubType: 'insurance_direct' }],
  ['a credit note', { invoiceType: 'credit_note', customerSnapshot: { deductibleAmount: 300 } }],
])('the VAT in a half of a split stands on it, for %s', (_, invoice) => {
  // The net 250 and the VAT of 50 make up the total of 300. The credit note counts as part of a
  // split through the deductible in its snapshot, without a sub type.
  const page = open({
    invoice,
    coverTotals: { vatAmount: 0, gesamttotal: 300 },
    splitVat: { netTotal: 250, vatAmount: 50, vatRate: 20 },
    currency: CURRENCY_FORMAT_EUR,
    userSettings: { region: 'AT' },
  })
  expect(rowsOf(page, 'totals').at(-1)).toBe('davon USt 20% | 50,00 €')
})

test('the business has a closing text of its own or the usual one; an invoice may have none', () => {
  // An absent paragraph and an empty one both read as an empty string here.
  const closingOf = (changes: Changes) =>
    open(changes).querySelector('.letter-end p')?.textContent ?? ''
  // An empty text in the settings counts as none, so the usual one appears with its 30 days filled
  // in.
  expect(closingOf({ userSettings: { invoiceClosingText: '' } })).toContain(
    'innerhalb von 30 Tagen',
  )
  // The sample has no customer name. The place is filled with nothing, and the space before it
  // remains.
  expect(closingOf({ userSettings: { invoiceClosingText: 'Danke {Kunde}' } })).toBe('Danke ')
  // An empty text on the invoice itself is kept and does not fall back to the settings.
  expect(closingOf({ customClosingText: '' })).toBe('')
})

test.each<[string, Changes, boolean]>([
  ['open', { outstanding: 20 }, true],
  ['paid', { outstanding: 0 }, false],
  [
    'paid, where the business wrote the days itself',
    { outstanding: 0, customClosingText: 'Zahlbar innerhalb von 10 Tagen.' },
    false,
  ],
  ['cancelled', { invoice: { invoiceStatus: 'Storniert' } }, false],
])(
  'an invoice that is %s names a term and an account only if it has to be paid',
  (_, changes, isAsked) => {
    const text = open({ userSettings: { iban: 'CH1' }, dueDate: '01.02.2026', ...changes }).body
      .textContent
    // Shows that a closing text is still there. Without this check, a letter with no closing at
    // all would pass as one that asks for nothing.
    expect(text).toContain('Für Rückfragen')
    for (const asking of ['innerhalb von', '01.02.2026'])
      expect(text?.includes(asking), asking).toBe(isAsked)
  },
)

test('typed text stands there as it is and fills no further places', () => {
  // Holds markup, quotes, the `$&` that `String.replace` would expand, and a place that
  // `fillPlaceholders` knows. All of it has to come out unchanged.
  const typed = `<img src=x onerror=alert(1)>&"' $& {Betrag}`
  const page = open({
    customerCompany: typed,
    introText: 'Guten Tag {Kunde}\n{Amount}',
    lines: [{ vehicle: typed, amount: 1 }],
    invoice: { invoiceStatus: 'Storniert', cancellationReason: typed },
  })
  expect(page.querySelector('address')?.textContent).toBe(typed)
  // Only the first line of the intro is the greeting. The {Betrag} that came in with the
  // customer's name is not filled in a second pass.
  expect(page.querySelector('.greeting')?.textContent).toBe(`Guten Tag ${typed}`)
  expect(page.querySelector('.cancelled p')?.textContent).toBe(`Stornogrund: ${typed}`)
  // The settings hold no seal image, so an image on the page could only come from the typed text.
  expect(page.querySelectorAll('img')).toHaveLength(0)
})

// A postcode at the end of the street line moves down to its town. Without a town below it stays
// where it is, and blank lines are dropped.
test.each([
  ['Seeweg 12a 8001\nZürich', 'Seeweg 12a\n8001 Zürich'],
  ['Seeweg 12 8001\n', 'Seeweg 12 8001'],
  ['Seeweg 12\n\n8001 Zürich', 'Seeweg 12\n8001 Zürich'],
])('the address %j', (typed, printed) => {
  expect(tidyAddress(typed)).toBe(printed)
})
