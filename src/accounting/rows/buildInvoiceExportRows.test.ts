/*
 * Checks which tax treatment an exported invoice gets, and how VAT is worked out for split bills
 * whose stored totals show none. Bills go through the shared builder with settings and, where
 * needed, jobs, and the first row is compared. The cases hold that the bill's own figures come
 * before today's settings, which serve only when neither bill nor job names a rate.
 */
import { expect, test } from 'vitest'
import type { TaxTreatment } from '../../records/invoices/exportTaxTreatment'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { bill, buildBills, creditNote } from '../testBills'
import { listJobsToAsk } from './buildInvoiceExportRows'

/**
 * Totals without VAT, to replace those that a case would otherwise bring along.
 */
const untaxed = { gross: 100, netTotal: 100, vatAmount: 0, vatRate: 0 }

/**
 * The same customer appears with and without charged VAT: with it the bill stays "standard",
 * whatever the settings or the VAT id say by now. Only an untaxed bill is sorted further by
 * country, VAT id and duty.
 */
const TREATMENTS: [string, Partial<InvoiceRecord>, AppSettings, TaxTreatment][] = [
  ['VAT is charged', {}, { region: 'DE' }, 'standard'],
  ['a small business', { totals: untaxed }, { region: 'DE', mwstPflichtig: false }, 'exempt'],
  ['billed before the business was exempt', {}, { region: 'DE', mwstPflichtig: false }, 'standard'],
  [
    'a company in another country of the EU',
    { totals: untaxed, customerSnapshot: { country: 'Deutschland', kundeUstIdNr: 'DE1' } },
    { region: 'AT' },
    'reverse_charge',
  ],
  [
    'one that got its VAT id after it was billed with VAT',
    { customerSnapshot: { country: 'Deutschland', kundeUstIdNr: 'DE1' } },
    { region: 'AT' },
    'standard',
  ],
  [
    'a company outside the EU',
    { totals: untaxed, customerSnapshot: { country: 'USA', kundeUstIdNr: '1' } },
    { region: 'DE' },
    'out_of_scope',
  ],
  [
    'somebody in America, from Switzerland',
    { totals: untaxed, customerSnapshot: { country: 'USA' } },
    { region: 'CH' },
    'out_of_scope',
  ],
  [
    'billed before the Swiss business had to charge any',
    { totals: untaxed, customerSnapshot: { country: 'Deutschland' } },
    { region: 'CH' },
    'exempt',
  ],
]

test.each(TREATMENTS)('%s: %#', (_, more, settings, treatment) => {
  const { invoices } = buildBills([bill('RE', 100, '2026-01-01', more)], settings)
  expect(invoices[0]?.taxTreatment).toBe(treatment)
})

/**
 * One half of a split. Its totals put the whole gross down as net with no VAT, so any VAT in the
 * exported row must have been derived.
 */
const half = (
  invoiceSubType: InvoiceRecord['invoiceSubType'],
  gross: number,
  customerSnapshot: InvoiceRecord['customerSnapshot'],
) =>
  bill('RE', gross, '2026-01-01', {
    invoiceSubType,
    customerSnapshot,
    jobIds: ['job'],
    totals: { gross, netTotal: gross, vatAmount: 0, vatRate: 0 },
  })

/**
 * The VAT of the whole repair, 8.1% of 2000 = 162, which the company owes through its own half.
 */
const company = {
  vatMode: 'full_vat',
  repairNetTotal: 2000,
  repairVatAmount: 162,
  repairVatRate: 8.1,
} as const

/**
 * Net and VAT expected of each half. The company's 500 holds all 162, which leaves 338; a bill of
 * 100 can't hold more than 100. A private part is divided by rate: 250 × 8.1 / 108.1 = 18.73. With
 * the car, 300 are set aside as net first, and the remaining 1081 gives 1000 and 81.
 */
const SPLITS: [string, InvoiceRecord, number, number][] = [
  ['the insurer of a company pays none', half('insurance_direct', 1000, company), 1000, 0],
  ['the company pays all of it', half('customer_deductible', 500, company), 338, 162],
  ['never more than its bill', half('customer_deductible', 100, company), 0, 100],
  [
    'anybody else pays his part',
    half('customer_deductible', 250, { vatMode: 'simplified', repairVatRate: 8.1 }),
    231.27,
    18.73,
  ],
  [
    'a replacement car has its own',
    half('insurance_full', 1381, {
      vatMode: 'simplified',
      repairVatRate: 8.1,
      rentalBilledAmount: 300,
      rentalNetTotal: 300,
    }),
    1300,
    81,
  ],
  ['the job knows the rate of an old bill', half('insurance_full', 1077, {}), 1000, 77],
]

test.each(SPLITS)('VAT of a bill that an insurer pays in part: %s', (_, split, net, vat) => {
  // Only the last case needs this rate, as its snapshot names none: 1077 at 7.7% is 1000 and 77.
  const jobs = [{ id: 'job', estimatePayload: { mwstRateUsed: 7.7 } }]
  // Today's rate and duty change nothing of what was billed.
  const settings = { region: 'CH', vatRate: 9, mwstPflichtig: false }
  const { invoices } = buildBills([split], settings, [], jobs)
  expect(invoices[0]).toMatchObject({
    netTotal: net,
    vatAmount: vat,
    taxTreatment: 'standard',
    vatDerivedFromGross: true,
  })
})

test('a credit note takes back the same part of the VAT as of the bill', () => {
  const split = half('customer_deductible', 500, company)
  const totals = { gross: 250, netTotal: 250, vatAmount: 0, vatRate: 0 }
  // Half of the 500 is credited, so half of the 162 goes back: 81, and 169 net. The credit note is
  // listed before its bill, which must be found all the same.
  const credit = creditNote('GS', 250, '2026-01-02', 'RE', { totals, customerSnapshot: company })
  const { invoices } = buildBills([credit, split])
  expect(invoices[0]).toMatchObject({ netTotal: 169, vatAmount: 81 })
})

test('only bills that tell no rate ask for their jobs, and the rate of today is the last resort', () => {
  // No job is handed over for this one below, so the 9% of the settings apply: 1090 is 1000 and
  // 90.
  const old = half('insurance_full', 1090, {})
  expect(
    listJobsToAsk([old, half('insurance_full', 1, company), bill('RE-2', 1, '2026-01-01')]),
  ).toEqual(['job'])
  const { invoices } = buildBills([old], { region: 'CH', vatRate: 9 })
  expect(invoices[0]).toMatchObject({ netTotal: 1000, vatAmount: 90 })
})
