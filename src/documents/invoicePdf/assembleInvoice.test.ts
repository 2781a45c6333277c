/*
 * Checks assembleInvoice against a real settings store, master lists and a fake IndexedDB, so that
 * jobs, customers and settings reach it as they do in the program. Most cases go through printed,
 * which assembles an invoice and lays its line amounts and three sums out flat for comparison. The
 * tests mainly change the job, the customer or the business after billing and check which figures
 * may still move. One table renders the whole page, because there the printed wording counts.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { renderInvoice } from '../invoice/renderInvoice'
import { assembleInvoice } from './assembleInvoice'

freshDatabaseForEachTest()

const SWISS: AppSettings = {
  region: 'CH',
  vatRate: 8.1,
  qrSlipEnabled: true,
  company: 'Dellen AG',
  postalCode: '8640',
  city: 'Rapperswil',
  iban: 'CH93 0076 2011 6238 5295 7',
}

/**
 * With true the state is replaced instead of merged, so no field of an earlier test, such as
 * mwstPflichtig: false, lives on in the next one.
 */
const useBusiness = (settings: AppSettings) => useSettings.setState(settings, true)

beforeEach(() => useBusiness(SWISS))
// Puts the lists back as they began; otherwise the customer that one test enters would be found by
// those after it.
afterEach(() => useMasterLists.setState(useMasterLists.getInitialState(), true))

/**
 * The given fields come last and so win over the defaults. Lines, totals and customer are absent
 * unless a test names them.
 */
const invoiceOf = (fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id: 'i',
  invoiceNumber: 'RE-042',
  invoiceStatus: 'Rechnung erstellt',
  createdAt: '2026-06-01T08:00:00Z',
  currency: 'CHF',
  ...fields,
})

/**
 * The three sums stand in the order net, VAT, gross. The rest of the input is spread beside them,
 * so a test can also ask for customerName or qrBill.
 */
async function printed(fields: Partial<InvoiceRecord>, options?: { isCopy: boolean }) {
  const { input } = await assembleInvoice(invoiceOf(fields), options)
  const { netTotal, coverTotals } = input
  const { vatAmount, gesamttotal } = coverTotals
  return {
    ...input,
    amounts: input.lines.map(({ amount }) => amount),
    sums: [netTotal, vatAmount, gesamttotal],
  }
}

/**
 * Stored totals are taken as given and are not worked out: a test may hand in sums that disagree
 * with its lines, or a rate of 0.
 */
const total = (netTotal: number, vatAmount: number, gross: number, vatRate = 8.1) => ({
  totals: { netTotal, vatAmount, gross, vatRate },
})

// The job costs 238 with 19 % VAT, which is 200 net, so its line rises from the stored 100 to 200.
// The second job is not in the database and its line keeps 10. Net is then 210, VAT 39.9 and gross
// 249.9, at the 19 % stored on the invoice and not the 8.1 % of the settings.
test('an invoice follows its job until it has left the house', async () => {
  const vehicle = { licensePlate: 'ZH 1' }
  await estimateRepo.save({
    id: 'job',
    totalCHF: 238,
    estimatePayload: { profileId: 'bvat_2025', mwstRateUsed: 19, vehicle },
  })
  const billed = {
    ...total(110, 20.9, 130.9, 19),
    currency: 'EUR',
    lines: [
      { jobId: 'job', amount: 100 },
      { jobId: 'gone', amount: 10 },
    ],
  }
  expect(await printed(billed)).toMatchObject({
    amounts: [200, 10],
    sums: [210, 39.9, 249.9],
    lines: [{ rego: 'ZH 1' }, {}],
  })
  // The job still says 238, yet an invoice that was mailed goes back to the sums it was stored
  // with.
  const sent = await printed({ ...billed, emailSentAt: '2026-06-02' })
  expect(sent.sums).toEqual([110, 20.9, 130.9])
})

// In the first row the lines make 20.02 against a net of 20, so the last one gives up 0.02 and
// prints 9.99. In the second they exceed the net by 200, far more than rounding can cause, and
// stay untouched. The third has a gross of 33.33, which must not be rounded to five centimes.
test.each<[string, Partial<InvoiceRecord>, number[], number[]]>([
  [
    'the last line takes the rest of the rounding',
    { lines: [{ amount: 10.01 }, { amount: 10.01 }], ...total(20, 1.6, 21.6) },
    [10.01, 9.99],
    [20, 1.6, 21.6],
  ],
  [
    'what no rounding explains is printed as it was billed',
    {
      emailSentAt: '2026-06-02',
      lines: [{ amount: 600 }, { amount: 600 }],
      ...total(1000, 81, 1081),
    },
    [600, 600],
    [1000, 81, 1081],
  ],
  [
    'a part credit keeps its centimes',
    { invoiceType: 'credit_note', lines: [{ amount: 30.85 }], ...total(30.85, 2.48, 33.33) },
    [30.85],
    [30.85, 2.48, 33.33],
  ],
])('%s', async (_, invoice, amounts, sums) => {
  expect(await printed(invoice)).toMatchObject({ amounts, sums })
})

/**
 * Serves both as an entry of the address book and as the snapshot on an invoice.
 */
const ABROAD = { id: 'c', country: 'DE', kundeUstIdNr: 'DE123456789' }

// At the new rate of 19 % the VAT would be 69.43 instead of 29.6.
test('an invoice keeps its VAT after the business has moved to another country', async () => {
  const billed = { ...total(365.4, 29.6, 395), customerSnapshot: { country: 'CH' } }
  useBusiness({ ...SWISS, region: 'DE', vatRate: 19 })
  expect((await printed({ ...billed, emailSentAt: '2026-06-02' })).sums).toEqual([365.4, 29.6, 395])
})

test('an old invoice that does not tell its rate keeps its VAT after the business has given it up', async () => {
  // No vatRate here, so the rate has to come from elsewhere, while the settings now say that no
  // VAT is charged. The stored sums must win over both.
  const totals = { netTotal: 1000, vatAmount: 81, gross: 1081 }
  useBusiness({ ...SWISS, mwstPflichtig: false })
  const old = { emailSentAt: '2026-06-02', lines: [{ amount: 1000 }], totals }
  expect((await printed(old)).sums).toEqual([1000, 81, 1081])
})

test('a VAT id that the customer gets later makes no invoice cheaper', async () => {
  useMasterLists.setState({ customers: [ABROAD] })
  // The address book is asked before the snapshot, so the customer found does have a VAT id,
  // though he had none when billed. Taken at its word, that would mean reverse charge and a VAT of
  // 0.
  const billed = {
    customerId: 'c',
    customerSnapshot: { country: 'DE' },
    lines: [{ amount: 1000 }],
    ...total(1000, 81, 1081),
  }
  expect((await printed(billed)).sums).toEqual([1000, 81, 1081])
  // Once more as paid, since an open invoice and a settled one may take their totals from
  // different sides.
  expect((await printed({ ...billed, invoiceStatus: 'Rechnung bezahlt' })).sums).toEqual([
    1000, 81, 1081,
  ])
})

// These invoices have no stored totals, so business and customer alone decide on the exemption.
test.each<[AppSettings, InvoiceRecord['customerSnapshot'], string]>([
  [{ region: 'DE' }, { country: 'CH', kundeUstIdNr: 'CHE-1' }, 'out_of_scope_export'],
  [{ region: 'CH' }, ABROAD, 'reverse_charge'],
  [{ region: 'DE', mwstPflichtig: false }, { country: 'DE' }, 'small_business'],
])('a business %o charges %o no VAT', async (settings, customerSnapshot, vatExemptionType) => {
  useBusiness(settings)
  const sale = await printed({ customerSnapshot, lines: [{ amount: 1000 }] })
  expect(sale).toMatchObject({ vatExemptionType, chargesVat: false, sums: [1000, 0, 1000] })
})

/**
 * A half of a split is stored without VAT, while its snapshot keeps the tax of the whole repair.
 * The rate handed in decides how the page is worded: the last row below passes 0 and counts as
 * untaxed, although repairVatAmount stays 90.
 */
const half = (invoiceSubType: InvoiceRecord['invoiceSubType'], repairVatRate: number) => ({
  ...total(300, 0, 300, 0),
  invoiceSubType,
  customerSnapshot: {
    vatMode: 'full_vat',
    repairVatRate,
    repairNetTotal: 900,
    repairVatAmount: 90,
  } as const,
})

// The last two columns are words that the page must have and words that it must not. The leading
// ">" ties a title to the start of its element, so ">INVOICE" does not match "TAX INVOICE".
test.each<[string, Partial<InvoiceRecord>, string, string]>([
  ['AT', total(100, 20, 120, 20), 'ATU1', '§ 6'],
  ['AT', { ...total(100, 0, 100, 0), vatExemptionType: 'reverse_charge' }, 'ATU1', '§ 6'],
  ['AT', { ...total(100, 0, 100, 0), vatExemptionType: 'small_business' }, '§ 6', 'ATU1'],
  ['AT', { ...half(undefined, 20), invoiceType: 'credit_note' }, 'ATU1', '§ 6'],
  ['CH', total(100, 8.1, 108.1), 'ATU1', 'nicht mehrwertsteuerpflichtig'],
  ['CH', total(100, 0, 100, 0), 'nicht mehrwertsteuerpflichtig', 'ATU1'],
  ['AU', total(100, 10, 110, 10), '>TAX INVOICE', 'Not registered'],
  ['AU', total(100, 0, 100, 0), 'Not registered', 'TAX INVOICE'],
  ['AU', half('customer_deductible', 10), '>TAX INVOICE', 'Not registered'],
  ['AU', half('insurance_direct', 10), '>INVOICE', 'Not registered'],
  ['AU', half('insurance_direct', 0), 'Not registered', 'TAX INVOICE'],
])(
  'what the business has become since changes no invoice: %s, %o',
  async (region, billed, told, left) => {
    // Both answers must give the same page, which shows that the stored tax decides and not the
    // present registration.
    for (const mwstPflichtig of [true, false]) {
      const language = region === 'AU' ? 'en' : 'de'
      useSettings.setState({ region, vatNumber: 'ATU1', mwstPflichtig, language }, true)
      const { input, texts } = await assembleInvoice(invoiceOf(billed))
      const page = renderInvoice(input, texts)
      expect(page).toContain(told)
      expect(page).not.toContain(left)
    }
  },
)

test('the letter reaches a customer of whom only the surname is known, and his post box', async () => {
  const customerSnapshot: InvoiceRecord['customerSnapshot'] = {
    salutation: 'mrs',
    surname: 'Meier',
    billingAddress: { addressExtra: 'Postfach 12', postalCode: '8640', city: 'Rapperswil' },
  }
  expect(await printed({ customerSnapshot })).toMatchObject({
    customerName: 'Frau Meier',
    customerAddress: 'Postfach 12\n8640 Rapperswil',
  })
  // A name that merely repeats the company is not printed a second time.
  const company = { company: 'Garage Nord', name: 'Garage Nord' }
  expect((await printed({ customerSnapshot: company })).customerName).toBeUndefined()
})

/**
 * The country is written out in full; the QR bill has to turn it into the code LI.
 */
const LIECHTENSTEIN: Partial<InvoiceRecord> = {
  customerSnapshot: {
    company: 'Garage Vaduz',
    country: 'Liechtenstein',
    billingAddress: { street: 'Städtle 1', postalCode: '9490', city: 'Vaduz' },
  },
  lines: [{ amount: 100 }],
  ...total(100, 8.1, 108.1),
}

test('the QR bill names the customer where he lives, but no insurer', async () => {
  expect((await printed(LIECHTENSTEIN)).qrBill?.bill).toMatchObject({
    amount: 108.1,
    debtor: { name: 'Garage Vaduz', city: 'Vaduz', country: 'LI' },
  })
  // An insurer's half asks for the net of 100, not for the stored gross of 108.1.
  const half = await printed({ ...LIECHTENSTEIN, invoiceSubType: 'insurance_direct' })
  expect(half.qrBill?.bill).toMatchObject({ amount: 100, debtor: undefined })
  expect((await printed(LIECHTENSTEIN, { isCopy: true })).qrBill).toBeUndefined()
})

test('words of the business are left out in another language, where the slip may be English', async () => {
  // The closing text is in German, the language of the settings, while the document is Dutch; the
  // Dutch standard wording has to take its place.
  useBusiness({ ...SWISS, language: 'de', documentLanguage: 'nl', invoiceClosingText: 'Danke!' })
  const dutch = await printed(LIECHTENSTEIN)
  expect(dutch.invoiceDate).toBe('1 juni 2026')
  expect(dutch.customClosingText).toContain('Met vriendelijke groet')
  // Dutch is not among the languages of the Swiss payment slip, so its labels turn to English.
  expect(dutch.qrBill?.texts.qrSlipReceipt).toBe('Receipt')
})
