/*
 * Pins down the decisions behind an invoice: its currency, its VAT treatment, whether it still
 * follows its jobs, the net amount of a job and the language of the document. Most cases call
 * plain functions with small literal records. The last one saves a job and an invoice through the
 * repository, because the language is found by following ids from credit note to invoice to job.
 */
import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { CURRENCY_FORMAT_CHF } from '../../engine/currencies'
import {
  resolveCurrencyForJobs,
  resolveInvoiceCurrency,
} from '../../records/invoices/invoiceCurrency'
import { isInvoiceLiveRecalcEligible } from '../../records/invoices/invoiceFacts'
import { resolveCounterpartyVatTreatment } from '../../records/invoices/invoiceTaxes'
import { computeJobAfterDiscount } from '../../records/invoices/jobAfterDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../repository/estimateRepo'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { resolveInvoiceDocumentLanguage } from './invoiceDocumentLanguage'

freshDatabaseForEachTest()

// The customer's country decides, whether it stands on the customer or in the billing address. A
// British customer of a Swiss workshop is billed in francs, not in a third currency.
test.each([
  ['CH', { country: 'Deutschland' }, 'EUR'],
  ['CH', { billingAddress: { country: 'Italien' } }, 'EUR'],
  ['CH', { country: 'Schweiz' }, 'CHF'],
  ['CH', { country: 'GB', kundeUstIdNr: 'GB1' }, 'CHF'],
  ['AU', { country: 'AU' }, 'AUD'],
  ['AU', { country: 'FR' }, 'EUR'],
])('a workshop in %s bills %o in %s', (region, customer, currency) => {
  expect(resolveInvoiceCurrency(customer, region)).toBe(currency)
})

/**
 * Neither job has a region, so the price list in the payload tells the currency: francs for the
 * first, euros for the second.
 */
const swissJob: EstimateRecord = { id: 'ch', estimatePayload: { profileId: 'vffs-2025' } }
const germanList: EstimateRecord = { id: 'de', estimatePayload: { profileId: 'bvat_2025' } }

test('jobs of several currencies are found out', () => {
  const mixed = { mixed: true, currencies: ['CHF', 'EUR'] }
  expect(resolveCurrencyForJobs([swissJob, germanList], null, 'CH')).toEqual(mixed)
  // With no jobs and no customer, the region of the business decides.
  expect(resolveCurrencyForJobs([], null, 'CH')).toEqual({ mixed: false, currency: 'CHF' })
})

test('a job is billed in its own currency after the business has moved', () => {
  // The region on the job outweighs 'DE', where the business is now.
  const jobs = [{ ...swissJob, region: 'CH' }]
  expect(resolveCurrencyForJobs(jobs, { country: 'CH' }, 'DE')).toMatchObject({ currency: 'CHF' })
})

// A business that is not liable charges no VAT, and only the German one gets an exemption type
// here. The Austrian one is liable, but its principal in another EU country has a VAT number, so
// the rate drops to 0.
test.each([
  ['DE', false, 'DE', { chargesVat: false, vatExemptionType: 'small_business' }],
  ['CH', false, 'CH', { chargesVat: false, vatExemptionType: undefined }],
  ['CH', true, 'CH', { chargesVat: true, effectiveVatRate: 8.1 }],
  ['AT', true, 'DE', { effectiveVatRate: 0, vatExemptionType: 'reverse_charge' }],
])('a subcontractor in %s, liable: %s, bills a principal in %s', (...row) => {
  const [region, mwstPflichtig, country, expected] = row
  const partner = { country, vatNumber: 'X1' }
  const treatment = resolveCounterpartyVatTreatment({ region, mwstPflichtig }, partner, 8.1)
  expect(treatment).toMatchObject(expected)
})

test('an invoice follows its jobs until it has been sent', () => {
  const issued: InvoiceRecord = { id: 'a', invoiceStatus: 'Rechnung erstellt' }
  expect(isInvoiceLiveRecalcEligible(issued)).toBe(true)
  // Each field is laid alone over an eligible invoice, so any one of them is enough to stop the
  // recalculation.
  const settled: Partial<InvoiceRecord>[] = [
    { emailSentAt: '2026-01-05' },
    { splitPairInvoiceId: 'b' },
    { invoiceType: 'manual' },
    { creditNoteForInvoiceId: 'b' },
    { creditedByInvoiceId: 'b' },
    { invoiceStatus: 'Entwurf' },
  ]
  for (const fields of settled) {
    expect(isInvoiceLiveRecalcEligible({ ...issued, ...fields })).toBe(false)
  }
})

/**
 * The spread is shallow: a case that brings its own estimatePayload loses the rate of 7.7.
 */
const gross = (fields: Partial<EstimateRecord>): EstimateRecord => ({
  ...swissJob,
  totalCHF: 107.72,
  estimatePayload: { mwstRateUsed: 7.7 },
  ...fields,
})

// 107.72 / 1.077 is 100.0186: francs round to 0.05 and give 100, euros to the cent and give
// 100.02. The German list has no stored rate, so the 8.1 passed in applies: 107.75 / 1.081 gives
// 99.68. For the business abroad no VAT is taken out, only rounding to 107.7. A job without a
// payload counts 0, whatever its total.
test.each([
  ['in francs', gross({}), 100],
  ['in euros', gross({ region: 'DE' }), 100.02],
  ['by the German list', gross({ ...germanList, region: 'CH', totalCHF: 107.75 }), 99.68],
  [
    'for a business abroad',
    gross({ customerSnapshot: { country: 'DE', kundeUstIdNr: 'DE1' } }),
    107.7,
  ],
  [
    'forced to francs',
    gross({ region: 'DE', totalCHF: 100, currencyOverride: CURRENCY_FORMAT_CHF }),
    92.85,
  ],
  ['without entries', { id: 'x', totalCHF: 100 }, 0],
])('the net of a job %s', (_, job, net) => {
  expect(computeJobAfterDiscount(job, 8.1)).toBe(net)
})

test('the net of parking damage comes from its items', () => {
  const estimatePayload = {
    jobType: 'PARKSCHADEN',
    parkDamageItems: [{ panelName: 'Tür', priceCHF: 200 }],
    parkDiscountPercent: 10,
  }
  // 200 less 10 percent is 180; the stored total of 1 plays no part.
  expect(computeJobAfterDiscount({ id: 'p', totalCHF: 1, region: 'CH', estimatePayload })).toBe(180)
})

test('a credit note speaks the language of the job that it credits', async () => {
  const subJobOrigin = { auftraggeberId: 7, senderBranding: { senderLanguage: 'fr' } }
  await estimateRepo.save({ id: 'job', subJobOrigin, estimatePayload: {} })
  await estimateRepo.saveInvoice({
    id: 'invoice',
    lines: [{ reportNumber: 'RENTAL' }, { jobId: 'job' }],
  })
  // Its line names no job, so the search goes on in the credited invoice, where the line without a
  // jobId is passed over.
  const credit = { id: 'credit', creditNoteForInvoiceId: 'invoice', lines: [{ amount: 1 }] }
  const settings = { language: 'de', documentLanguage: 'it' }
  expect(await resolveInvoiceDocumentLanguage(credit, settings)).toBe('fr')
  expect(await resolveInvoiceDocumentLanguage({ id: 'manual' }, settings)).toBe('it')
})
