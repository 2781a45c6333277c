/*
 * Follows an insurance case from opening it to its bills, against an in-memory database. The first
 * tests deal with the customer's discount: opening must not touch it, billing removes it after a
 * question, and giving up leaves the job as it was. The others check which jobs can have a case
 * and which action a finished job is offered. The stores and the target live outside the database,
 * so they are set or closed by the tests themselves.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { billJob, billSelected } from '../../invoicing/fromJobs/billJob'
import * as invoiceNumberGap from '../../invoicing/issuing/invoiceNumberGap'
import { createInvoiceQuestion } from '../../invoicing/questions'
import { createSplitInvoices } from '../../invoicing/split/createSplitInvoices'
import { orderSplit, splitAsShown, splitJob } from '../../invoicing/split/testSplit'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { useAssignedJobs } from '../../jobs/insurance/assignedJobs'
import { useCaseStates } from '../../jobs/insurance/caseStates'
import { priceForInsurer } from '../../jobs/insurance/priceForInsurer'
import { newJob } from '../../jobs/newJob'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { readJobToSettle } from '../../receipts/issueReceipt'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { insureDirectly, insureNext } from './caseActions'
import { insuranceTarget } from './insuranceTarget'
import { openInsuranceCase } from './openInsuranceCase'

vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
const CH: AppSettings = { region: 'CH', vatRate: 8.1, hourlyRate: 145 }
freshBillingForEachTest(CH)
beforeEach(() => void vi.mocked(showConfirm).mockReset().mockResolvedValue(true))
// The target outlives a test, so a case left open would be seen by the next one.
afterEach(insuranceTarget.close)

/**
 * The discount of 12.5 is what the tests turn on; the 20 dents give the job something to be priced
 * by.
 */
const DISCOUNTED: JobPayload = {
  ...newJob('HAGEL', CH),
  documentType: 'arbeitsrapport',
  discountUsed: 12.5,
  panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 20 } }],
  vehicle: { insurance: 'Helvetia' },
}

/**
 * The payload replaces that of `splitJob` as a whole, it is not merged into it.
 */
const addJob = (payload: JobPayload = {}, fields: Partial<EstimateRecord> = {}) =>
  db.estimates.add({ ...splitJob(1000), ...fields, estimatePayload: payload })

/**
 * The first question only, and undefined when nothing was asked.
 */
const askedWith = () => vi.mocked(showConfirm).mock.calls[0]?.[0].message

test('a discount goes with the bill, and the job as it was stays to be looked up', async () => {
  await addJob(DISCOUNTED, { customerApprovedAt: '2026-01-01' })
  const before = await readJob()
  // The expected price is worked out before anything is opened, so it can't be coloured by what
  // the split writes.
  const { grossTotal } = priceForInsurer(before, getBillingContext())
  await openInsuranceCase('job')
  expect(showConfirm).not.toHaveBeenCalled()
  expect(insuranceTarget.get()?.price.grossTotal).toBe(grossTotal)
  // Opening shows the price without the discount but stores nothing.
  expect(await readJob()).toEqual(before)

  const [insurance] = await splitAsShown({ selbstbehalt: 200 })
  // The space and the separators depend on the number format, so the pattern leaves them open.
  expect(askedWith()).toMatch(/12,5% \(CHF\s[\d'.]+\)/)
  // The deductible of 200 is the customer's, so the insurer is billed the rest.
  expect(insurance?.totals?.gross).toBe(grossTotal - 200)
  // The job now carries the price without discount. It had been approved by the customer, so the
  // new total marks it as changed since.
  expect(await readJob()).toMatchObject({
    totalCHF: grossTotal,
    selbstbehalt: 200,
    estimatePayload: { discountUsed: 0 },
    changedAfterApproval: true,
  })
  const versions = await auditService.getVersionsForEntity('estimate', 'job')
  // One version from before the edit is kept; more would mean that the job was rewritten in
  // several steps.
  expect(versions.filter(({ trigger }) => trigger === 'pre_edit')).toHaveLength(1)
})

async function readJob() {
  const job = await estimateRepo.get('job')
  if (!job) throw new Error('the job is gone')
  return job
}

test('who keeps the discount bills nothing, also at the question for a free number', async () => {
  await addJob(DISCOUNTED)
  const order = await orderSplit({ selbstbehalt: 200 })
  // First way out: the user says no to dropping the discount.
  vi.mocked(showConfirm).mockResolvedValue(false)
  expect(await createSplitInvoices(order)).toBeUndefined()

  // Second way out: the discount may go, but the question for a free invoice number is aborted.
  vi.mocked(showConfirm).mockResolvedValue(true)
  vi.spyOn(invoiceNumberGap, 'offerInvoiceNumberGap').mockResolvedValueOnce({ aborted: true })
  expect(await createSplitInvoices(order)).toBeUndefined()
  // The old total and the discount are both still there, so neither attempt wrote the job before
  // it was given up.
  expect(await readJob()).toMatchObject({ totalCHF: 1000, estimatePayload: { discountUsed: 12.5 } })
  expect(await db.invoices.count()).toBe(0)
})

test('a job that can not be priced keeps its discount, and the user learns why', async () => {
  // With this profile the price without discount can't be worked out, so opening throws before the
  // target gets any facts.
  await addJob({ ...DISCOUNTED, profileId: 'tariff-2040' })
  await expect(openInsuranceCase('job')).rejects.toThrow('kennt')
  expect(showConfirm).not.toHaveBeenCalled()
})

test('what is billed keeps its discount', async () => {
  await addJob(splitJob(1000).estimatePayload)
  await splitAsShown({ selbstbehalt: 200 })
  // The discount is put in after billing. Opening works the price out anew only for an open case,
  // so here it neither asks nor fails.
  await estimateRepo.change('job', (job) => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, discountUsed: 10 },
  }))
  await openInsuranceCase('job')
  expect(showConfirm).not.toHaveBeenCalled()
  expect(insuranceTarget.get()?.billing.state).toBe('billed')
})

test('a job that another workshop has a part in has no case', async () => {
  // The transfer link alone is enough to refuse, whatever the job holds.
  await addJob({}, { transferOrigin: { mode: 'shared' } })
  await expect(openInsuranceCase('job')).rejects.toThrow('Direkt-Versicherung nicht verfügbar')
})

test.each([
  [
    'an open case',
    async () => {
      await estimateRepo.changeInsuranceCase('job', (stored) => stored)
      // The actions read the store and not the database, so the new state has to be copied over by
      // hand.
      useCaseStates.setState({ caseStates: await estimateRepo.listCaseStates() })
    },
  ],
  [
    'a signed assignment',
    async () => {
      await estimateRepo.addAssignment({ id: 'a', estimateId: 'job', signedAt: '2026-03-01' })
      const assignedJobIds = new Set(await estimateRepo.listAssignedJobIds())
      useAssignedJobs.setState({ assignedJobIds })
    },
  ],
])(
  '%s is the next step of finished work, and bills over everything name the insurer',
  async (_, begin) => {
    // The first row leaves its case in the store; without this the second would begin with an open
    // case.
    useCaseStates.setState({ caseStates: new Map() })
    const job: EstimateRecord = { ...splitJob(1500), status: 'Erledigt', selbstbehalt: 500 }
    await db.estimates.add(job)
    const offered = () => {
      const t = currentTexts()
      return [billJob, insureNext, insureDirectly].map((action) => Boolean(action.describe(job, t)))
    }
    // Before anything has begun the usual bill is offered and the insurer is only a side way.
    expect(offered()).toEqual([true, false, true])
    expect((await readJobToSettle('job')).insurer).toBeUndefined()

    await begin()
    // Now the insurer is the next step, and the bill over everything is no longer offered.
    expect(offered()).toEqual([false, true, false])
    // 1500 less the deductible of 500.
    const insurer = { name: 'Helvetia', amount: 1000, currency: 'CHF' }
    expect((await readJobToSettle('job')).insurer).toEqual(insurer)
    // Answering no ends the run before a bill is made; what matters is what the question was told.
    const ask = vi.spyOn(createInvoiceQuestion, 'ask').mockResolvedValue(false)
    await billSelected.run(['job'])
    expect(ask).toHaveBeenCalledWith(expect.objectContaining({ insurers: [insurer] }))
    expect(await db.invoices.count()).toBe(0)
  },
)
