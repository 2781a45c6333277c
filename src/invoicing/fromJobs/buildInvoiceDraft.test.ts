/*
 * Compares the draft of an invoice with the report of the same job over many random combinations
 * of job, settings and customer. Each run prices a payload, composes the record as a save would,
 * and hands that one record to both getReportContext and buildInvoiceDraft. Both have to arrive at
 * the same currency and, but for the rounding of francs, the same total.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { getReportContext } from '../../documents/report/reportContext'
import { getRoundFnForCurrency } from '../../engine/money'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { newJob } from '../../jobs/newJob'
import { composeRecord } from '../../jobs/saving/composeRecord'
import { getRatesToPin } from '../../jobs/saving/pinRates'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { buildInvoiceDraft } from './buildInvoiceDraft'

const hail = fc.record({
  jobType: fc.constant('HAGEL' as const),
  profileId: fc.constantFrom(
    ...['vffs-2025', 'zurich-2024', 'pauschal', 'austrian_2025', 'bvat_2025', 'upex_2026'],
  ),
  discountUsed: fc.constantFrom(0, 7.5),
})
const parking = fc.record({
  jobType: fc.constant('PARKSCHADEN' as const),
  parkPricingMode: fc.constant('FLAT'),
  parkFlatPriceCHF: fc.integer({ min: 1, max: 90_000 }).map((cents) => cents / 100),
  parkCurrencyCode: fc.constantFrom(undefined, 'EUR'),
})
const dents = fc.integer({ min: 1, max: 60 })
const settings = fc
  .record({
    region: fc.constantFrom('CH', 'DE', 'AT', 'BE', 'NL', 'IT', 'AU'),
    hourlyRate: fc.constantFrom(87.5, 145, 162.35),
    swissHailBillingCurrency: fc.constantFrom(undefined, 'CHF', 'EUR'),
  })
  .map((own): AppSettings => ({ ...own, vatRate: getDefaultVatRate(own.region) }))
/**
 * Countries come as names, as codes and not at all, with and without a VAT id, to reach different
 * tax treatments.
 */
const customer = fc.record({
  id: fc.constant('c'),
  country: fc.constantFrom('Schweiz', 'Deutschland', 'FR', 'AU', 'GB', ''),
  kundeUstIdNr: fc.constantFrom(undefined, 'X123456789'),
})

const roundToFive = getRoundFnForCurrency('CHF', 'CH')

const texts = { ...de, locale: 'de' } as const

test('an invoice asks for what the report of its job says, in the same currency', () => {
  fc.assert(
    fc.property(
      fc.oneof(hail, parking),
      dents,
      settings,
      customer,
      (entries, small, own, listed) => {
        // The same number of dents in each notation, so that every profile drawn finds some.
        const panels = [
          {
            id: 'roof',
            dentSizes: { small },
            bvatDentCounts: { s20: small },
            upexBands: { c10: small },
          },
        ]
        // The drawn entries come after the defaults of newJob and therefore win.
        const payload: JobPayload = {
          ...newJob(entries.jobType, own),
          panels,
          ...entries,
          customerId: 'c',
        }
        const terms = { customer: listed, rateCustomer: listed, settings: own, ownSettings: own }
        const unstored = { unlistedCustomer: undefined, isStored: false }
        const pricing = { ...terms, ...unstored, texts: de.t }
        const totals = computeJobTotals(payload, pricing)
        // The rates are pinned into the payload, where buildInvoiceDraft looks for a VAT rate
        // before it turns to the settings.
        const job: EstimateRecord = composeRecord(undefined, {
          id: 'job',
          payload: { ...payload, ...getRatesToPin(payload, totals, pricing) },
          totals,
          pricing,
          selbstbehalt: undefined,
          isTypeChanged: false,
        })
        const report = getReportContext(job, { ...terms, texts, withDiscount: true }, {})
        // The customer has the id that the payload names, so the draft finds the same one as the
        // report.
        const context = { customers: [listed], userSettings: own, t: de.t }
        const invoice = buildInvoiceDraft([job], context)
        expect(invoice.currency).toBe(report.currency.code)
        const { total = 0 } = report.totals
        // Francs have no single centimes, which some tariffs don't know.
        const isRounded = invoice.currency === 'CHF'
        // For francs, the report's total is rounded first: 100.02 there has to be 100.00 on the
        // invoice. Other currencies have to match to the cent.
        expect(invoice.totals?.gross).toBe(isRounded ? roundToFive(total) : total)
      },
    ),
    { numRuns: 500 },
  )
})
