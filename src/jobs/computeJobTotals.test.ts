/*
 * Prices whole jobs the way the app does and checks which rates a stored job keeps. The helper
 * `price` puts a job into the editor store, builds the pricing context from that store and the
 * given office, and returns the totals together with `pinned`, the payload as it looks once its
 * rates are written into it. Passing `pinned` back in with an open record plays a job that is read
 * again after a save. The tests then change settings or customers between the two calls and
 * compare.
 */
import { describe, expect, test } from 'vitest'
import { billsNewParts } from '../engine/hail/hailPanels'
import { de } from '../locales/de'
import type { CustomerRecord } from '../records/types/customer'
import type { EstimateRecord, JobPanel, JobPayload } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { putInEditor, useOpenJob } from '../state/openJob'
import { patchFields } from '../utils/patchFields'
import { computeJobTotals } from './computeJobTotals'
import { newJob } from './newJob'
import { getPricingContext } from './pricing/pricingContext'
import { getRatesToPin } from './saving/pinRates'

const swissGarage: AppSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1, vdRate: 20 }
/**
 * Country and VAT number together make this a business abroad; the VAT tests change only the
 * country to make it a domestic one.
 */
const garageInGermany = { id: 'de', country: 'Deutschland', kundeUstIdNr: 'DE123' }
/**
 * Discount and hourly rate differ from those of `swissGarage`, so a result shows whose terms were
 * used: 120 is the customer's, 145 the garage's.
 */
const regular = { id: 'ch', country: 'CH', standardrabatt: 10, hourlyRate: 120 }

type Office = { settings?: AppSettings; customers?: CustomerRecord[] }

function price(job: JobPayload, office: Office = {}, openRecord: EstimateRecord | null = null) {
  const { settings = swissGarage, customers = [garageInGermany, regular] } = office
  // The store has to be filled before `getPricingContext` reads it. All three fields are set on
  // every call, so no open record is left over from the call before.
  putInEditor({ currentEstimate: job, currentEstimateId: openRecord?.id ?? null, openRecord })
  const sources = { customers, settings, ownSettings: settings, texts: de.t }
  const context = getPricingContext(useOpenJob.getState(), sources)
  const totals = computeJobTotals(job, context)
  return { ...totals, pinned: patchFields(job, getRatesToPin(job, totals, context)) }
}

/**
 * One panel holds dents in three notations, so the same fixture can be priced under each of the
 * hail profiles.
 */
const roof = {
  id: 'roof',
  dentSizes: { small: 20, medium: 5, large: 0 },
  vordrucken: true,
  bvatDentCounts: { s20: 12 },
  upexBands: { c10: 20 },
}
/**
 * `fields` comes last, so a test can replace the panels as well as add a customer.
 */
const hailJob = (profileId: string, fields: JobPayload = {}): JobPayload => ({
  ...newJob('HAGEL', swissGarage),
  profileId,
  panels: [roof],
  demontageItems: [{ label: 'Himmel', aw: 10 }],
  ...fields,
})
const parkingJob = (fields: JobPayload): JobPayload => ({
  ...newJob('PARKSCHADEN', swissGarage),
  parkDamageItems: [{ panelName: 'Tür', bvatSize: 100, dentCount: 2, priceCHF: 200 }],
  parkDentItems: [{ panelName: 'Tür', sizeCm: 3 }],
  ...fields,
})

describe('a stored job keeps its price when rates, tables and customers change', () => {
  const own: AppSettings = {
    ...swissGarage,
    defaultDivider: 12,
    demontageAnsatz: 110,
    parkBvatSettings: { prepAwPerPanel: 4 },
    parkSmartSettings: { firstPanelAw: 9 },
    parkDentTableSettings: { sizeTable: { '3': 333 } },
  }
  // Each rate in `own` gets another value here, and `bvatAwRate` and `parkschadenAnsatz` are set
  // for the first time. A rate that was used but not pinned would therefore move the later total.
  const changed: AppSettings = {
    ...own,
    hourlyRate: 199,
    bvatAwRate: 188,
    vatRate: 9.5,
    vdRate: 45,
    demontageAnsatz: 77,
    parkschadenAnsatz: 177,
    defaultDivider: 10,
    parkBvatSettings: { prepAwPerPanel: 1 },
    parkSmartSettings: { firstPanelAw: 1 },
    parkDentTableSettings: { sizeTable: { '3': 1 } },
  }
  test.each([
    ['VFFS', hailJob('vffs-2025')],
    ['Zürich', hailJob('zurich-2024', { customerId: 'ch' })],
    ['flat rate', hailJob('pauschal', { pauschalMode: 'AW', pauschalAW: 50 })],
    ['Austrian', hailJob('austrian_2025')],
    ['BVAT', hailJob('bvat_2025')],
    ['UPEX', hailJob('upex_2026')],
    ['parking by list', parkingJob({ parkPricingMode: 'BVAT' })],
    ['parking, smart', parkingJob({ parkPricingMode: 'SMART' })],
    ['parking by table', parkingJob({ parkPricingMode: 'DENT_TABLE' })],
  ])('%s', (_name, job) => {
    const first = price(job, { settings: own })
    // Without this, a job priced at zero or not at all would pass, since it stays equal to itself.
    expect(first.total).toBeGreaterThan(100)
    const later = price(
      first.pinned,
      { settings: changed, customers: [{ ...regular, standardrabatt: 30, hourlyRate: 99 }] },
      { id: 'stored' },
    )
    expect(later.total).toBe(first.total)
    // Pricing again must pin the same values, or a second save would alter the job.
    expect(later.pinned).toEqual(first.pinned)
  })
})

describe('VAT', () => {
  test.each(['vffs-2025', 'austrian_2025', 'bvat_2025', 'upex_2026'])(
    'a business abroad is billed without, under %s',
    (profileId) => {
      const domestic = price(hailJob(profileId))
      const foreign = price(hailJob(profileId, { customerId: 'de' }))
      expect(foreign.pinned.mwstRateUsed).toBe(0)
      // At 8.1 % a domestic 108.10 is 100.00 abroad. One decimal is compared because the totals
      // are rounded.
      expect(foreign.total).toBeCloseTo((domestic.total ?? 0) / 1.081, 1)
    },
  )

  test('is due again once the customer turns out to be a domestic one', () => {
    const job = hailJob('vffs-2025', { customerId: 'de' })
    const { pinned } = price(job)
    // The snapshot still names Germany while the customer list says CH; the list has to win, and
    // the pinned rate of 0 must give way to 8.1.
    const stored = { id: 'job', estimatePayload: pinned, customerSnapshot: garageInGermany }
    const corrected = [{ ...garageInGermany, country: 'CH' }]
    const later = price(pinned, { customers: corrected }, stored)
    expect(later.pinned.mwstRateUsed).toBe(8.1)
    expect(later.total).toBe(price(hailJob('vffs-2025')).total)
  })

  test('that was pinned goes once the customer turns out to be a business abroad', () => {
    const { pinned } = price(hailJob('bvat_2025'))
    const later = price({ ...pinned, customerId: 'de' }, {}, { id: 'job' })
    expect(pinned.mwstRateUsed).toBe(8.1)
    expect(later.pinned.mwstRateUsed).toBe(0)
  })

  test('without a rate in the settings the Belgian grid adds 21 %', () => {
    // The explicit `undefined` overwrites the 8.1 that the spread brings in.
    const settings = { ...swissGarage, vatRate: undefined }
    expect(price(hailJob('upex_2026'), { settings }).pinned.mwstRateUsed).toBe(21)
  })
})

test('where a principal is billed, the customer has no discount and no rates of his own', () => {
  const own = price(hailJob('vffs-2025', { customerId: 'ch' })).pinned
  expect(own).toMatchObject({ discountUsed: 10, hourlyRateUsed: 120 })
  const documentType = 'sub_arbeitsrapport'
  // Same customer as above, but the document type bills a principal: the discount of 10 becomes 0,
  // and the rate is 145 instead of 120.
  const forPrincipal = price(hailJob('vffs-2025', { customerId: 'ch', documentType })).pinned
  expect(forPrincipal).toMatchObject({ discountUsed: 0, hourlyRateUsed: 145 })
})

test.each(['vffs-2025', 'zurich-2024', 'austrian_2025', 'bvat_2025', 'upex_2026'])(
  '%s bills the dents of a new part only where the row shows them',
  (profileId) => {
    // Both panels are new parts and only one has dents, so the totals differ exactly when those
    // dents are billed. The expectation comes from `billsNewParts`, which ties the price to that
    // rule for each profile.
    const total = (panel: JobPanel) => price(hailJob(profileId, { panels: [panel] })).total
    const areBilled = total({ ...roof, neuTeil: true }) !== total({ id: 'roof', neuTeil: true })
    expect(areBilled).toBe(billsNewParts(profileId))
  },
)

test('a tariff that is not known here prices nothing', () => {
  expect(price(hailJob('vffs-2031')).total).toBeUndefined()
})
