/*
 * Renders invoice samples from a table of labelled variants. For each entry, sampleInput turns
 * rows and overrides into the renderer's input, withQrBill adds the payment part where the entry
 * asks for it, and renderInvoice produces the document. The input is built anew on each render,
 * because the payment part needs the texts. The exported array keeps the order of the table, which
 * matters because documentSamples.ts names invoices by position.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import type { TranslationSet } from '../../locales/types'
import { computeInvoiceCoverTotals } from '../../records/invoices/invoiceTotals'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import type { InvoicePdfInput, PrintedLine } from '../invoice/invoicePdfInput'
import { renderInvoice } from '../invoice/renderInvoice'
import { buildQrBillData } from '../qrBill/billData'
import { SAMPLE_SETTINGS, sampleSeal } from './sampleRecords'

const CARS = [
  'Škoda Octavia Combi',
  'VW Golf',
  'Mercedes-Benz Sprinter 316 CDI Kastenwagen',
  'BMW X3',
]

/**
 * Everything but `figures` is derived from the index, so rows are repeatable. Index 0 gives
 * 01.06.2026, RA-1042, 487.5 and order number A-7700; only each third row has an order number. The
 * remainder of 28 keeps the day between 01 and 28, so index 28 starts again at 01. `figures` is
 * the same on each line and does not follow `amount`.
 */
const jobLine = (index: number): PrintedLine => ({
  date: `${String((index % 28) + 1).padStart(2, '0')}.06.2026`,
  vehicle: CARS[index % CARS.length] ?? '',
  reportNumber: `RA-${1042 + index}`,
  amount: 487.5 + index * 131.15,
  rego: `ZH${123456 + index}`,
  orderNo: index % 3 === 0 ? `A-${7700 + index}` : '',
  damageKind: 'hagel',
  figures: {
    ausbeulAW: 42.3,
    hourlyRate: 145,
    rateKind: 'ausbeul',
    awUnit: 'AW',
    awPerHour: 10,
    consumables: 22.75,
    discountAmount: 54.2,
    discountPercent: 10,
  },
})

type SampleInvoice = {
  rows?: number
  settings?: AppSettings
  fields?: Partial<InvoicePdfInput>
  invoice?: InvoiceRecord
}

/**
 * Lines, VAT rate and currency are read from `fields` before the totals are computed, so that
 * overriding them also changes the totals. The final spread of `fields` then puts the same values
 * in again and lets a given coverTotals replace the computed one.
 */
function sampleInput({ rows = 1, settings, fields, invoice }: SampleInvoice): InvoicePdfInput {
  const lines = fields?.lines ?? Array.from({ length: rows }, (_, index) => jobLine(index))
  // A line without an amount counts as 0. Fourteen generated rows give 14 × 487.5 + 91 × 131.15 =
  // 18759.65, and the lines in MANUAL give 200 - 5 = 195.
  const netTotal = round2(sum(lines.map(({ amount = 0 }) => amount)))
  // `??` lets a rate of 0 through, which the invoice abroad relies on; `||` would turn it back
  // into 8.1.
  const vatRate = fields?.vatRate ?? 8.1
  const currency = fields?.currency ?? getCurrencyFormat('CHF')
  const taxes = { vatRate, currency: currency.code, isMwstPflichtig: true }
  return {
    invoice: {
      id: 'sample',
      invoiceNumber: 'RE-1042',
      invoiceStatus: 'Rechnung erstellt',
      ...invoice,
    },
    invoiceDate: '23. Juni 2026',
    dueDate: '23.07.2026',
    customerCompany: 'Garage Seefeld GmbH',
    customerName: 'Frau Zoë Brändli',
    customerAddress: 'Seestrasse 140\n8008 Zürich',
    lines,
    netTotal,
    vatRate,
    coverTotals: computeInvoiceCoverTotals({ netTotal, ...taxes }),
    chargesVat: true,
    currency,
    userSettings: { ...SAMPLE_SETTINGS, ...settings },
    paymentTermsDays: 30,
    ...fields,
  }
}

/**
 * The debtor repeats the customer of sampleInput in separate parts, since there the address is a
 * single text with a line break; change both together. The currency is fixed to CHF and nothing is
 * converted, so `hasQrBill` belongs only on entries that keep the default currency.
 */
function withQrBill(input: InvoicePdfInput, { t: texts }: TranslationSet): InvoicePdfInput {
  const debtor = { name: 'Garage Seefeld GmbH', street: 'Seestrasse 140', postalCode: '8008' }
  // An outstanding amount takes precedence over the total, so the partly paid invoice asks for
  // 126.95 and not for the full sum.
  const bill = buildQrBillData(
    {
      settings: input.userSettings,
      debtor: { ...debtor, city: 'Zürich' },
      amount: input.outstanding ?? input.coverTotals.gesamttotal,
      currency: 'CHF',
      invoiceNumber: 'RE-1042',
    },
    texts,
  )
  // When buildQrBillData gives no bill, that empty result is passed on as it is, rather than an
  // object wrapped around nothing.
  return { ...input, qrBill: bill && { bill, texts } }
}

const ALL_DETAILS: AppSettings = {
  invoiceRowDetailEnabled: true,
  invoiceRowFiguresEnabled: true,
  invoiceShowDiscount: true,
  invoiceShowDamageType: true,
}

/**
 * Sets no currency, whatever the name suggests: an entry using it must also pass
 * `getCurrencyFormat('EUR')` in its fields, or the invoice stays in CHF.
 */
const EURO: AppSettings = { region: 'DE', city: 'München', vatNumber: 'DE123456789' }

/**
 * Amounts are written out and not multiplied here, so keep them in step with quantity and price:
 * 2.5 × 80 = 200 and 1 × -5 = -5.
 */
const MANUAL: PrintedLine[] = [
  {
    date: '2026-06-02',
    description: 'Aufbereitung innen und aussen',
    quantity: 2.5,
    unitPrice: 80,
    amount: 200,
  },
  { date: '2026-06-03', description: 'Gutschein', quantity: 1, unitPrice: -5, amount: -5 },
]

/**
 * One repair bill shared by insurer and customer: of 2702.5 gross the customer bears 500, which
 * leaves 2202.5 for the insurer. Both shares are typed again as gesamttotal in SAMPLES, so a
 * change here must be carried over there. `as const` keeps the salutation a literal type when the
 * object is spread.
 */
const SPLIT = {
  claimNumber: '47-110-22',
  policyNumber: 'P 9001',
  grossTotal: 2702.5,
  deductibleAmount: 500,
  vehicleStr: 'VW Golf',
  licensePlate: 'ZH123456',
  reportNumber: 'RA-1042',
  dateStr: '02.06.2026',
  salutation: 'mrs' as const,
}

/** The insurer pays the net repair, the customer the rest and a replacement car. */
const WITH_RENTAL = {
  ...SPLIT,
  vatMode: 'full_vat' as const,
  repairNetTotal: 2500,
  repairVatRate: 8.1,
  repairVatAmount: 202.5,
  directInsurancePayment: 2000,
  directInsuranceInvoiceNumber: 'RE-1042A',
  rentalNumber: 'MV-17',
  rentalVehicleStr: 'Škoda Fabia',
  rentalPlate: 'ZH98765',
  rentalPeriodLabel: '02.06.2026 – 05.06.2026',
  rentalDays: 4,
  rentalDailyRateGross: 50,
  rentalGrossTotal: 200,
  rentalNetTotal: 185,
  rentalVatAmount: 15,
  rentalVatRate: 8.1,
  rentalBilledTo: 'customer' as const,
}

const AUSTRALIAN: AppSettings = {
  region: 'AU',
  city: 'Sydney',
  state: 'NSW',
  postalCode: '2000',
  abnNumber: '51 824 753 556',
  bsbNumber: '062-000',
  accountNumber: '1234 5678',
}

/**
 * The keys are the labels shown. The split invoices bring their own coverTotals because their net
 * total still comes from the one default row of 487.5. With the rental car the customer owes
 * 2702.5 - 2000 + 200 = 902.5: the gross repair less the insurer's payment, plus four days at 50.
 * Entries under `invoice` are merged over the sample invoice, so what they leave out, such as the
 * status, keeps its default.
 */
const SAMPLES: { [label: string]: SampleInvoice & { hasQrBill?: boolean } } = {
  'Rechnung, 1 Auftrag': {
    settings: { firstName: 'Łukasz', surname: 'Müller', invoiceCertImage: sampleSeal },
    hasQrBill: true,
  },
  'Rechnung, 14 Aufträge': { rows: 14, settings: { ...ALL_DETAILS, logo: '' }, hasQrBill: true },
  'Rechnung, 40 Aufträge': { rows: 40, invoice: { id: 'draft', invoiceNumber: '' } },
  'Rechnung von Hand, in Euro': {
    settings: EURO,
    fields: { lines: MANUAL, currency: getCurrencyFormat('EUR'), vatRate: 19 },
  },
  'Stornierte Rechnung, Kopie': {
    fields: { isCopy: true },
    invoice: {
      id: 'cancelled',
      invoiceStatus: 'Storniert',
      cancelledAt: '2026-07-01T08:00:00Z',
      cancellationReason: 'Falscher Empfänger',
      replacedByInvoiceNumber: 'RE-1043',
    },
  },
  Gutschrift: {
    invoice: {
      id: 'credit',
      invoiceNumber: 'GS-1042',
      invoiceType: 'credit_note',
      creditNoteForInvoiceNumber: 'RE-1042',
    },
    fields: {
      introText: 'Guten Tag\nHiermit erhalten Sie die Gutschrift zu unserer Rechnung RE-1042.',
      customClosingText: 'Freundliche Grüsse',
    },
  },
  'Rechnung ins Ausland, ohne Mehrwertsteuer': {
    settings: EURO,
    fields: {
      currency: getCurrencyFormat('EUR'),
      vatRate: 0,
      chargesVat: false,
      vatExemptionType: 'reverse_charge',
      customerCountry: 'AT',
      customerVatId: 'ATU12345678',
    },
  },
  'Rechnung an die Versicherung': {
    invoice: {
      id: 'a',
      invoiceNumber: 'RE-1042A',
      invoiceSubType: 'insurance_direct',
      customerSnapshot: SPLIT,
    },
    fields: { coverTotals: { vatAmount: 0, gesamttotal: 2202.5 } },
  },
  'Rechnung über den Selbstbehalt': {
    invoice: {
      id: 'b',
      invoiceNumber: 'RE-1042B',
      invoiceSubType: 'customer_deductible',
      customerSnapshot: SPLIT,
    },
    fields: { coverTotals: { vatAmount: 0, gesamttotal: 500 } },
  },
  'Rechnung über Selbstbehalt, Mehrwertsteuer und Ersatzwagen': {
    invoice: {
      id: 'full-vat',
      invoiceNumber: 'RE-1042B',
      invoiceSubType: 'customer_deductible',
      customerSnapshot: WITH_RENTAL,
    },
    fields: { coverTotals: { vatAmount: 0, gesamttotal: 902.5 } },
  },
  'Rechnung in Australien': {
    rows: 3,
    settings: AUSTRALIAN,
    fields: { currency: getCurrencyFormat('AUD'), vatRate: 10 },
  },
  'Rechnung, zum Teil bezahlt': { fields: { outstanding: 126.95 }, hasQrBill: true },
}

/**
 * Taking `hasQrBill` out of the entry leaves exactly what sampleInput accepts.
 */
export const INVOICE_SAMPLES = Object.entries(SAMPLES).map(([label, { hasQrBill, ...sample }]) => ({
  label,
  render(texts: TranslationSet) {
    const input = sampleInput(sample)
    return renderInvoice(hasQrBill ? withQrBill(input, texts) : input, texts)
  },
}))
