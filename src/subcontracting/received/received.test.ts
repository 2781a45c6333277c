/*
 * Checks how a received job is described and what its statement says, with one parking damage job
 * stored in a fake database. `receive` stores the job as it came in, and `look` reads it back and
 * describes it anew, so each expectation sees what was really saved. The cases cover terms left
 * open, terms fixed by the principal, and tax between two countries.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { storeAgreedAmount, storeAgreedShare } from '../../invoicing/principals/storeAgreedTerms'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { describeReceivedJob } from './describeReceivedJob'
import { buildSubSideBillingStatement } from './ownStatement'

freshDatabaseForEachTest()
vi.stubGlobal('window', { scrollTo: () => undefined })
// `true` replaces the whole state instead of merging, so the German region and rate of the last
// test do not leak into others.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

/** Parking damage at a flat price, as its principal sent it. */
async function receive(origin: SubJobOrigin, price = 480) {
  // The default sender comes first, so that a test can name another one in its origin.
  const subJobOrigin = { senderCompany: 'Beulen AG', ...origin }
  const estimatePayload = {
    documentType: 'sub_arbeitsrapport',
    jobType: 'PARKSCHADEN',
    parkPricingMode: 'FLAT',
    parkFlatPriceCHF: price,
    pricingUnitVersion: 2,
    subJobOrigin,
  } as const
  // The hash is taken from the payload as received. Entering an amount or a share later must not
  // make the job count as changed against it.
  const importPayloadHash = computeAssignmentBlindPayloadHash(estimatePayload)
  const job: EstimateRecord = { id: 'a', reportNumber: 'SUB-1', status: 'Neu', subJobOrigin }
  return estimateRepo.save({ ...job, estimatePayload, importPayloadHash })
}

async function look(invoices: Parameters<typeof describeReceivedJob>[1] = []) {
  // If nothing is stored, the bare record has no origin and the description is undefined.
  const job = (await estimateRepo.get('a')) ?? { id: '' }
  return describeReceivedJob(job, invoices, getSubPricing())
}

test('what the terms leave open is entered here, mended here, and is no change of the work', async () => {
  // The terms pay by work unit, but the job has a flat price, so they yield 0 and the amount stays
  // open for entry.
  await receive({
    assignmentTerms: { paymentModel: { type: 'aw_rate', awRate: 120 }, currency: 'CHF' },
  })
  expect(await look()).toMatchObject({ amount: 0, isAmountOpen: true, isChanged: false })
  // Amounts in CHF are rounded to steps of 0.05: 312.37 becomes 312.35.
  await storeAgreedAmount('a', 312.37)
  expect(await look()).toMatchObject({ amount: 312.35, isAmountOpen: true, isChanged: false })
  await storeAgreedAmount('a', 321)
  expect(await look()).toMatchObject({ amount: 321, isAmountOpen: true })
  // The share takes the place of the fixed 321: 80 percent of 480 is 384.
  await storeAgreedShare('a', 80)
  expect(await look()).toMatchObject({ amount: 384, isAmountOpen: true, isChanged: false })
  // It works the other way round too: a fixed amount replaces the share.
  await storeAgreedAmount('a', 400)
  expect(await look()).toMatchObject({ amount: 400, isAmountOpen: true })

  await estimateRepo.change('a', (job) => ({ ...job, invoiceId: 'bill' }))
  // The bill's line differs from the agreed 400 on purpose: the bill must report the 390 that it
  // really asks for.
  const lines = [{ jobId: 'a', amount: 390 }]
  expect(await look([{ id: 'bill', lines }])).toMatchObject({
    isAmountOpen: false,
    bill: { amount: 390 },
  })
})

test('the terms of the principal stand', async () => {
  // The result is the same 384 as with a share entered here, but these terms came from the
  // principal, so the amount is not open.
  const terms = { paymentModel: { type: 'percentage', percentage: 80 }, currency: 'CHF' } as const
  await receive({ assignmentTerms: terms })
  expect(await look()).toMatchObject({ amount: 384, isAmountOpen: false })
})

test('the statement names what the bill will ask for, with the tax of two countries', async () => {
  editSettings((now) => ({ ...now, region: 'DE', vatRate: 19 }))
  // Half of 333.33 is 166.665, which becomes 166.67: euros are rounded to the cent, not to 0.05.
  // With the user in DE and the principal in AT, no tax is added and gross equals net.
  const job = await receive(
    {
      senderBranding: { country: 'AT', vatNumber: 'ATU12345678' },
      assignmentTerms: { paymentModel: { type: 'percentage', percentage: 50 }, currency: 'EUR' },
    },
    333.33,
  )
  expect(buildSubSideBillingStatement(job, getSubPricing())).toMatchObject({
    statementNumber: 'SUB-1',
    subcontractorSnapshot: { companyName: 'Beulen AG', vatNumber: 'ATU12345678' },
    lines: [{ subAmount: 166.67, paymentModelDetail: expect.stringContaining('50% von Netto') }],
    totals: { netTotal: 166.67, vatAmount: 0, gross: 166.67, vatExemptionType: 'reverse_charge' },
  })
})
