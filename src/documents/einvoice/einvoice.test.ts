/*
 * Checks the electronic invoice from its input to the answer of the host. One valid invoice is the
 * base, and each case changes a few fields of it, so that a failure points at that change. The
 * cases run through the validation, the XML, the names and dates of lines, the match with the
 * printed figures and, with a stubbed `fetch`, the request to the host. Where the official rules
 * are at hand, they judge the XML as well.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { germanTexts } from '../../locales/de'
import type { CustomerRecord } from '../../records/types/customer'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { buildZugferdEmbedInvoice, type ZugferdEmbedOptions } from './embedInvoice'
import { generateZugferdInvoice } from './generate'
import { getZugferdSentinelLineLabels, latestLineDate } from './lineTexts'
import { loadJudge } from './testJudge'
import { validateZugferdInput } from './validate'
import { buildZugferdXml } from './xml'

/**
 * The VAT id and the IBAN contain spaces, as people type them, and still have to pass.
 */
const seller: AppSettings = {
  region: 'DE',
  company: 'Dellenwerk Müller GmbH',
  firstName: 'Jan',
  surname: 'Müller',
  street: 'Hauptstraße 1',
  postalCode: '79539',
  city: 'Lörrach',
  vatNumber: 'DE 123 456 789',
  iban: 'DE89 3704 0044 0532 0130 00',
  email: 'post@dellenwerk.example',
}

/**
 * The name holds characters that XML must escape, the VAT id is in lower case with a space, and
 * the country is written out as a word.
 */
const buyer: CustomerRecord = {
  company: 'Autohaus <Süd> & "Söhne"',
  billingAddress: { street: 'Ring 2', postalCode: '1010', city: 'Wien' },
  country: 'Österreich',
  kundeUstIdNr: 'atu 12345678',
}

/**
 * `more` is spread last, so a case can override any default, even the amount.
 */
const jobLine = (amount: number, more: InvoiceLine = {}): InvoiceLine => ({
  reportNumber: 'ARB-001',
  vehicle: 'VW Golf',
  date: '15.01.2026',
  amount,
  ...more,
})

/**
 * The figures fit each other: 100 + 50.5 = 150.5 net, 19 % of it is 28.595, rounded to 28.6, and
 * the gross is 179.1. A case that changes lines or totals has to keep this sum, unless it wants to
 * be refused.
 */
const invoice: InvoiceRecord = {
  id: 'i',
  invoiceNumber: 'RE-042',
  createdAt: '2026-02-01T10:00:00.000Z',
  dueDate: '2026-03-03',
  paymentTermsDays: 30,
  currency: 'EUR',
  lines: [jobLine(100), jobLine(50.5)],
  totals: { netTotal: 150.5, vatAmount: 28.6, gross: 179.1, vatRate: 19 },
}

/**
 * The net total stays at 150.5, so the lines of the base invoice still add up.
 */
const untaxed = { netTotal: 150.5, vatAmount: 0, gross: 150.5, vatRate: 0 }

/**
 * Changes replace whole top-level fields. Whoever changes one total must therefore repeat the
 * others, or spread them in.
 */
type Changes = {
  invoice?: Partial<InvoiceRecord>
  seller?: Partial<AppSettings>
  buyer?: Partial<CustomerRecord>
  outstanding?: number
}

const inputOf = (changes: Changes = {}) => ({
  invoice: { ...invoice, ...changes.invoice },
  userSettings: { ...seller, ...changes.seller },
  customer: { ...buyer, ...changes.buyer },
  outstanding: changes.outstanding,
})

/**
 * Takes the options from the stored totals, as if the invoice were printed just as it is stored.
 * VAT counts as charged when the rate is above 0.
 */
const asPrinted = (stored: InvoiceRecord, changes: Partial<ZugferdEmbedOptions> = {}) => {
  const { netTotal = 0, vatAmount = 0, gross = 0, vatRate = 0 } = stored.totals ?? {}
  return buildZugferdEmbedInvoice(stored, {
    useStoredTotals: true,
    netTotal,
    coverTotals: { vatAmount, gesamttotal: gross },
    vatRate,
    chargesVat: vatRate > 0,
    ...changes,
  })
}

/**
 * The empty VAT id is deliberate: it overrides that of the base seller and leaves the tax number
 * alone to identify him.
 */
const small = { mwstPflichtig: false, vatNumber: '', steuernummer: '11/222/33333' }

/**
 * Each case must pass both our own validation and the official rules. Some sit on an edge: the
 * reason of the credit note has a line break and a control character that XML 1.0 doesn't allow,
 * and the VAT rounded by line is 28.62 where the net total gives 28.6. The replacement car brings
 * 15.96 of its own, which with 19.00 for the other line makes 34.96.
 */
const VALID: { [name: string]: Changes } = {
  'a plain invoice': {},
  'a credit note': {
    invoice: {
      invoiceType: 'credit_note',
      creditNoteReason: 'Falscher\nBetrag\u0007',
      creditNoteForInvoiceNumber: 'RE-041',
    },
  },
  'a small business with a tax number only': { seller: small, invoice: { totals: untaxed } },
  'a small business whose VAT id has no country': {
    seller: { ...small, vatNumber: '123456789' },
    invoice: { totals: untaxed },
  },
  'reverse charge': { invoice: { totals: untaxed, vatExemptionType: 'reverse_charge' } },
  'an export': {
    invoice: { totals: untaxed, vatExemptionType: 'out_of_scope_export' },
    buyer: { country: 'Schweiz' },
  },
  'VAT that was rounded line by line': {
    invoice: { totals: { netTotal: 150.5, vatAmount: 28.62, gross: 179.12, vatRate: 19 } },
  },
  'a buyer whose VAT id has no country': { buyer: { kundeUstIdNr: '12345678' } },
  'a line with VAT of its own': {
    invoice: { lines: [jobLine(100), jobLine(50.5, { vatRate: 7, vatCategoryCode: 'E' })] },
  },
  // Of the net amount it would be a cent more.
  'a replacement car with the VAT of its agreement': {
    invoice: {
      lines: [
        jobLine(100),
        {
          reportNumber: 'RENTAL',
          vehicle: 'VW Polo',
          date: '12.01.2026–14.01.2026',
          amount: 84.03,
          vatAmount: 15.96,
          vatRate: 19,
        },
      ],
      totals: { netTotal: 184.03, vatAmount: 34.96, gross: 218.99, vatRate: 19 },
    },
  },
  'an invoice that is paid in part': { outstanding: 79.1 },
  'an invoice that is paid': { outstanding: 0 },
  'neither terms nor a due date': {
    invoice: { dueDate: '', paymentTermsDays: undefined as never },
  },
}

/**
 * Loaded while the file is read, because `skipIf` and the test's name need to know at once whether
 * there is a judge.
 */
const judge = loadJudge()

test.skipIf(!judge)(
  `the official rules accept every kind of invoice${judge ? '' : ' (left out: the rules are not beside this checkout)'}`,
  () => {
    // The test is skipped in this case anyway; the check tells TypeScript that `judge` is there.
    if (!judge) return
    // Each verdict holds the name of the case, the missing keys and the broken rules. All are
    // compared at once, so one run shows every case that fails and why.
    const verdicts = Object.entries(VALID).map(([name, changes]) => {
      const input = inputOf(changes)
      const printed = { ...input, invoice: asPrinted(input.invoice) }
      return [name, validateZugferdInput(printed).missing, judge(buildZugferdXml(printed))]
    })
    expect(verdicts).toEqual(Object.keys(VALID).map((name) => [name, [], []]))
    // A judge that accepts everything would be none.
    const wrong = inputOf({ invoice: { lines: [jobLine(100)] } })
    // One line of 100 doesn't add up to the net total of 150.5. The XML is built directly, since
    // our own validation would refuse this input first.
    expect(judge(buildZugferdXml(wrong))).toContain('BR-CO-10')
  },
)

// Each row breaks one thing and expects that key and no other. The first two are a single cent
// off, 150.49 against 150.5 and 179.11 against 179.1, so a tolerance of a cent would fail here.
test.each<[string, Changes, string[]]>([
  ['lines that miss the net total', { invoice: { lines: [jobLine(150.49)] } }, ['Totals']],
  [
    'a gross that is not net and VAT',
    { invoice: { totals: { ...invoice.totals, gross: 179.11 } } },
    ['Totals'],
  ],
  ['a VAT rate that is missing', { invoice: { totals: untaxed } }, ['Totals']],
  ['no lines', { invoice: { lines: [] } }, ['Lines']],
  ['a seller without the country of his VAT id', { seller: { vatNumber: '123' } }, ['SellerVatId']],
  [
    'a small business without any id',
    { seller: { ...small, steuernummer: ' ' }, invoice: { totals: untaxed } },
    ['SellerTaxId'],
  ],
  [
    'reverse charge without the VAT id of the buyer',
    {
      invoice: { totals: untaxed, vatExemptionType: 'reverse_charge' },
      buyer: { kundeUstIdNr: '12345678' },
    },
    ['BuyerVatId'],
  ],
  ['a seller known by his own name only', { seller: { company: ' ' } }, ['SellerName']],
  ['a Swiss seller', { seller: { region: 'CH' } }, ['SellerCountryDE']],
  ['no country', { buyer: { country: '' } }, ['BuyerCountry']],
])('%s: refused', (_, changes, missing) => {
  // The table leaves out the common start of the keys: "Totals" stands for `zugferdMissingTotals`.
  const keys = missing.map((name) => `zugferdMissing${name}`)
  expect(validateZugferdInput(inputOf(changes))).toEqual({ ok: false, missing: keys })
})

// Two negative lines give one key, not two. They also miss the net total, but that isn't reported
// on top.
test('wrong amounts are named once', () => {
  const { missing } = validateZugferdInput(
    inputOf({ invoice: { lines: [jobLine(-1), jobLine(-2)] } }),
  )
  expect(missing).toEqual(['zugferdInvalidLineAmount'])
})

/**
 * Returns the text as it stands in the XML, still escaped, which is why an expected name below
 * contains `&amp;`.
 */
const textsOf = (xml: string, name: string) =>
  [...xml.matchAll(new RegExp(`<${name}[^>]*>([^<]*)</${name}>`, 'g'))].map(([, text]) => text)

test('lines are called as they are printed', () => {
  // One line for each way to get a name: a job, a free description, a replacement car, and nothing
  // but an amount, which is named by its position.
  const lines = [
    jobLine(1),
    { description: 'Politur', date: '2026-01-20', amount: 2 },
    { reportNumber: 'RENTAL', date: '10.01.2026–22.01.2026', amount: 3 },
    { amount: 4 },
  ]
  // `$&` has a meaning of its own in the replacement text of `String.replace`, where it inserts
  // the match. As a rental number it must come out unchanged.
  const stored = { ...invoice, lines, customerSnapshot: { rentalNumber: '$&' } }
  const namesIn = (record: InvoiceRecord) => {
    const sentinelLineLabels = getZugferdSentinelLineLabels(germanTexts, record)
    const xml = buildZugferdXml({ ...inputOf({ invoice: record }), sentinelLineLabels })
    // Names that come after those of the lines are cut off.
    return textsOf(xml, 'ram:Name').slice(0, lines.length)
  }
  expect(namesIn(stored)).toEqual([
    'ARB-001 VW Golf (15.01.2026)',
    'Politur',
    'Ersatzwagen (Mietvertrag $&amp;) (10.01.2026–22.01.2026)',
    'Position 4',
  ])
  // On a credit note for another invoice the replacement car is named without its rental number.
  expect(namesIn({ ...stored, creditNoteForInvoiceId: 'j' })[2]).toMatch(/^Ersatzwagen \(10/)
})

// Days may be written in three ways, with the day before the month in the first two. Of a range
// its end counts: 28.12.2025–03.01.2026 ends after 02.01.2026 and so gives 2026-01-03. Empty texts
// are passed over, and without any readable date there is no day.
test.each([
  [['15.01.2026', '2026-01-03', ''], '2026-01-15'],
  [['31/12/2025', '01/02/2026'], '2026-02-01'],
  [['28.12.2025–03.01.2026', '02.01.2026'], '2026-01-03'],
  [['bald'], undefined],
])('%j: the last delivery is on %s', (dates, day) => {
  expect(latestLineDate({ lines: dates.map((date) => ({ date })) })).toBe(day)
})

test('the data state what is printed, and a stored invoice that does so stays as it is', () => {
  // `toBe` asks for the same object, not an equal copy.
  expect(asPrinted(invoice)).toBe(invoice)
  // The stored reason says small business, but VAT is charged now, so it has to go. The printed
  // lines add up to 200, with 38 VAT to 238.
  const printed = asPrinted(
    { ...invoice, vatExemptionType: 'small_business' },
    {
      useStoredTotals: false,
      printedLines: [{ amount: 100 }, { amount: 60 }, { vehicle: 'Audi', amount: 40 }],
      netTotal: 200,
      coverTotals: { vatAmount: 38, gesamttotal: 238 },
    },
  )
  // Stored lines keep their job, car and date and take over the printed amount. The third has no
  // stored counterpart and gets empty fields.
  expect(printed.lines).toEqual([
    jobLine(100),
    jobLine(60),
    { jobId: '', date: '', vehicle: 'Audi', reportNumber: '', amount: 40 },
  ])
  expect(printed.totals).toEqual({ netTotal: 200, vatAmount: 38, gross: 238, vatRate: 19 })
  expect(printed).not.toHaveProperty('vatExemptionType')
})

// Done after each test, so that a failing one doesn't leave its `fetch` to the next.
afterEach(() => vi.unstubAllGlobals())

const generate = (changes?: Changes) =>
  generateZugferdInvoice('<p>', 'x.PDF.html', inputOf(changes))

test('the host makes the document; what it refuses is named', async () => {
  // Each request takes the next answer, so the calls below must stay in this order.
  const answers = [
    Response.json({ pdf: btoa('%PDF'), xml: btoa('<x/>') }),
    Response.json({ errors: ['BR-1'] }, { status: 400 }),
    new Response('', { status: 502 }),
    Response.json({ pdf: btoa('%PDF') }),
  ]
  const fetch = vi.fn(async (_path: string, _request: RequestInit) => answers.shift())
  vi.stubGlobal('fetch', fetch)
  // A missing IBAN is found before anything is sent, so this call uses up no answer.
  await expect(generate({ seller: { iban: '' } })).rejects.toMatchObject({
    missing: ['zugferdMissingIban'],
  })
  expect(fetch).not.toHaveBeenCalled()

  const { pdfBlob, xmlBlob, filename } = await generate()
  // The answer has no file name, so the one made from `x.PDF.html` is used.
  expect([await pdfBlob.text(), await xmlBlob.text(), filename]).toEqual(['%PDF', '<x/>', 'x.pdf'])
  const sent = JSON.parse(String(fetch.mock.calls[0]?.[1].body))
  // The umlaut shows that the XML was encoded as UTF-8 before base64.
  expect(Buffer.from(sent.xmlBase64, 'base64').toString()).toContain('Dellenwerk Müller GmbH')

  await expect(generate()).rejects.toMatchObject({ missing: ['BR-1'] })
  await expect(generate()).rejects.toThrow('ZUGFeRD endpoint returned 502')
  await expect(generate()).rejects.toThrow('ZUGFeRD endpoint returned malformed payload')
})
