/*
 * Plays the way of ten jobs from one workshop to another and on to the bill. P saves the jobs,
 * exports each with its terms and notes what it expects to owe. S, which has rates of its own,
 * imports the files and puts them on one invoice. Line by line, the billed amount must equal what
 * P worked out.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import {
  openTestWorkshop,
  readSentFile,
  TEST_KEY,
} from '../../jobs/partnerFiles/testing/testWorkshop'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { SubAssignment } from '../../records/types/subAssignment'

// Questions that go through showConfirm are answered with yes, as nobody is there to click.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))
afterEach(() => vi.unstubAllGlobals())

const SHARE: PaymentModel = { type: 'percentage', percentage: 82.5 }
const RATE: PaymentModel = { type: 'aw_rate', awRate: 93, consumablesSharePct: 40 }
const FIXED: PaymentModel = { type: 'fixed', fixedAmount: 312.35 }
const PARKING = { jobType: 'PARKSCHADEN', parkPricingMode: 'AW_BASED' } as const

/**
 * Each row pairs the agreed payment model with the fields that set its job apart: tariff profile,
 * discount or a parking price.
 */
const CARS: readonly (readonly [PaymentModel, EstimateRecord['estimatePayload']])[] = [
  [SHARE, {}],
  [RATE, { discountUsed: 12 }],
  [FIXED, {}],
  [SHARE, { profileId: 'austrian_2025' }],
  [RATE, { profileId: 'austrian_2025' }],
  [SHARE, { profileId: 'bvat_2025' }],
  [RATE, { profileId: 'bvat_2025' }],
  [SHARE, { profileId: 'upex_2026' }],
  [SHARE, { ...PARKING, parkDamageItems: [{ id: 'd', panelName: 'Dach', awValue: 17 }] }],
  [SHARE, { jobType: 'PARKSCHADEN', parkPricingMode: 'FLAT', parkFlatPriceCHF: 480 }],
]

test('ten cars of all tariffs are billed on one invoice for what their principal expects', async () => {
  const inP = await openTestWorkshop('P', { region: 'CH', hourlyRate: 190, vatRate: 8.1 })
  const { computeAssignedAmount, getSubPricing } = await import('../../jobs/pricing/subAmountOfJob')
  const { newJob } = await import('../../jobs/newJob')
  const sent = await inP(async ({ estimateRepo, exportSubJob, useSettings }) => {
    const files = CARS.map(async ([paymentModel, fields], index) => {
      const id = `job-${index}`
      const start = newJob(
        fields?.jobType === 'PARKSCHADEN' ? 'PARKSCHADEN' : 'HAGEL',
        useSettings.getState(),
      )
      // The manual value grows from 30 to 39 with the index, so that cars with the same terms
      // still differ and a mix-up of two jobs can show.
      const panels = [{ id: 'roof', nameKey: 'roof', manualAW: 30 + index, demontageAW: 4 }]
      const job = await estimateRepo.save({
        ...{ id, reportNumber: `ARB-${index}`, region: 'CH' },
        estimatePayload: { ...start, documentType: 'arbeitsrapport', panels, ...fields },
      })
      const terms = { paymentModel, currency: 'CHF', paymentTermsDays: 30 }
      const assignment: SubAssignment = { ...terms, id: `to-${id}`, estimateId: id }
      const order = { jobId: id, assignment, permissions: {}, subRecord: {} }
      const { file } = (await exportSubJob({ ...order, encryptionKey: TEST_KEY })) ?? {}
      // The expected amount is worked out here, with the pricing of P, before S comes into play.
      return { file, owed: computeAssignedAmount(job, terms, getSubPricing()) }
    })
    // The order of CARS is kept, which the comparison needs: entry 3 of the result must belong to
    // ARB-3.
    return Promise.all(files)
  })

  // Hourly rate and other values differ from those of P, so an amount reckoned with the hourly
  // rate of S, 88 instead of 190, would not pass unnoticed.
  const own = {
    region: 'CH',
    hourlyRate: 88,
    demontageAnsatz: 70,
    defaultDivider: 12,
    vatRate: 8.1,
  }
  const inS = await openTestWorkshop('S', own)
  const { importReceivedJob } = await import('./importReceivedJob')
  const { createInvoiceFromJobs } = await import('../../invoicing/fromJobs/createInvoice')
  await inS(async (s) => {
    // The files go in one after another. The first one adds the principal and the later ones must
    // find him, hence the single entry expected below.
    for (const file of sent) await importReceivedJob(await readSentFile(s, file))
    const jobs = await s.estimateRepo.list()
    expect(s.useMasterLists.getState().auftraggeber).toHaveLength(1)
    const invoice = await createInvoiceFromJobs(jobs.map(({ id }) => id))
    const billed = invoice?.lines?.map(({ reportNumber, amount }) => [reportNumber, amount])
    // Both sides become objects keyed by report number, so the order of the lines on the invoice
    // does not matter.
    expect(Object.fromEntries(billed ?? [])).toEqual(
      Object.fromEntries(sent.map(({ owed }, index) => [`ARB-${index}`, owed])),
    )
  })
})
