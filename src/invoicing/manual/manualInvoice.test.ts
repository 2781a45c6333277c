/*
 * Checks the pricing, describing and reading back of invoices written by hand, without storage or
 * dialogs. The `write` helper starts from a new empty invoice and swaps in lines given as pairs;
 * `inCountry` gives it a named customer in a chosen country. The result of one
 * `describeManualInvoice` call is handed to the next as the earlier state, which is how edits of a
 * stored invoice are played through.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import {
  describeManualInvoice,
  type ManualInvoiceInput,
  priceManualInvoice,
  readManualInvoice,
} from './manualInvoice'

const texts = { intro: 'Guten Tag', closing: 'Freundliche Grüsse' }
const swiss: AppSettings = { region: 'CH', vatRate: 8.1 }
const german: AppSettings = { region: 'DE', vatRate: 19 }

/** The lines as quantity and price. */
const write = (
  settings: AppSettings,
  lines: [number, number][],
  changes: Partial<ManualInvoiceInput> = {},
): ManualInvoiceInput => ({
  ...readManualInvoice(undefined, settings, texts),
  lines: lines.map(([quantity, unitPrice]) => ({
    date: '2026-03-02',
    description: 'Werkzeug',
    quantity,
    unitPrice,
  })),
  ...changes,
})

/**
 * Gives back a customer, not an input, so it has to be put under `customer`. The VAT id is empty
 * unless given, which leaves a customer in the EU without what a reverse charge needs.
 */
const inCountry = ({ customer }: ManualInvoiceInput, country: string, vatId = '') => ({
  ...customer,
  name: 'Erika Muster',
  country,
  vatId,
})

test('every line is rounded as the country rounds', () => {
  // In Swiss francs 3 × 12.34 = 37.02 becomes 37.00, as sums go to five centimes. VAT on 32 is
  // 2.592 and becomes 2.60.
  const discounted: [number, number][] = [
    [3, 12.34],
    [1, -5],
  ]
  expect(priceManualInvoice(write(swiss, discounted), swiss)).toMatchObject({
    perLine: [37, -5],
    netTotal: 32,
    vatAmount: 2.6,
    gross: 34.6,
  })
  // In Germany cents stay: 37.02 + 200 = 237.02, and 19 % of it is 45.0338, stored as 45.03.
  const broken: [number, number][] = [
    [3, 12.34],
    [2.5, 80],
  ]
  expect(priceManualInvoice(write(german, broken), german)).toMatchObject({
    netTotal: 237.02,
    vatAmount: 45.03,
    gross: 282.05,
  })
  // The step of five centimes belongs to the franc, not to the Swiss region: in euros 12.34 stays.
  const inEuros = write(swiss, [[1, 12.34]], { currency: 'EUR' })
  expect(priceManualInvoice(inEuros, swiss).perLine).toEqual([12.34])
})

test('a customer abroad pays in his currency and no VAT, until he moves home', () => {
  const home = write(german, [[1, 100]])
  const abroad = { ...home, customer: inCountry(home, 'AT', 'ATU12345678') }
  const sent = describeManualInvoice(abroad, german, [])
  expect(sent).toMatchObject({
    vatExemptionType: 'reverse_charge',
    totals: { netTotal: 100, vatAmount: 0, gross: 100, vatRate: 0 },
  })
  // `sent` was stored with a VAT rate of 0. That must not count as the rate to keep, else the
  // customer at home would go on paying 100 instead of 119.
  const moved = describeManualInvoice(
    { ...home, customer: inCountry(home, 'DE') },
    german,
    [],
    sent,
  )
  expect(moved).toMatchObject({ vatExemptionType: undefined, totals: { gross: 119 } })

  const fromSwitzerland = write(swiss, [[1, 100]])
  const { currency } = priceManualInvoice(
    { ...fromSwitzerland, customer: inCountry(fromSwitzerland, 'DE') },
    swiss,
  )
  expect(currency).toBe('EUR')
})

test('cost centre and days to pay are those of the customer who was chosen', () => {
  const fleet = { id: 'a', company: 'Flotte', kostenStellNr: '4711', paymentTermsDays: 45 }
  const book = [fleet, { id: 'b', company: 'Garage' }]
  const written = write(swiss, [[1, 100]], { invoiceDate: '2026-01-01' })
  const sendTo = (customerId: string | null, before?: Partial<InvoiceRecord>, listed = book) => {
    const input = { ...written, customer: { ...written.customer, company: 'X', customerId } }
    return describeManualInvoice(input, { ...swiss, paymentTermsDays: 30 }, listed, before)
  }
  // 45 days after 1 January is 15 February; the 30 days of the settings would give another date.
  const terms = { kostenStellNr: '4711', paymentTermsDays: 45, dueDate: '2026-02-15' }
  const billed = sendTo('a')
  expect(billed).toMatchObject(terms)
  // The address book is empty here, so the terms can come only from the snapshot in `billed`.
  expect(sendTo('a', billed, [])).toMatchObject(terms)
  // `b` is listed without terms of his own, `null` is not listed at all; neither may inherit what
  // was agreed with `a`.
  for (const other of ['b', null]) {
    expect(sendTo(other, billed)).toMatchObject({ kostenStellNr: '', paymentTermsDays: 30 })
  }
})

test('a stored invoice comes back as it was written', () => {
  const written = write(swiss, [[2, 50]], { invoiceCategory: 'Ersatzwagen' })
  const input = { ...written, customer: inCountry(written, 'CH') }
  const stored: InvoiceRecord = {
    id: 'm',
    updatedAt: '',
    ...describeManualInvoice(input, swiss, []),
  }
  // The usual texts are empty here to show that the stored ones win. The currency was left open in
  // the input and comes back as CHF, since describing stores the one that was worked out.
  expect(readManualInvoice(stored, swiss, { intro: '', closing: '' })).toEqual({
    ...input,
    currency: 'CHF',
  })
})
