/*
 * Follows one report from workshop S, the subcontractor, into workshop P, the business that owes
 * for it. S exports it twice, the second time with more dents, and P must owe exactly what S
 * billed each time. Along the way the test checks that the import closes the matching delegation
 * alone and that a payment survives a later, higher report.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { round2 } from '../../engine/money'
import {
  openTestWorkshop,
  readSentFile,
  TEST_KEY,
} from '../../jobs/partnerFiles/testing/testWorkshop'
import type { EstimateRecord } from '../../records/types/estimate'

// Vitest hoists this above the imports, so modules loaded later get a dialog that answers yes at
// once instead of waiting for a user.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))
afterEach(() => vi.unstubAllGlobals())

test('the report of a customer who was handed over is owed as it is billed, and its delegation is closed', async () => {
  const inS = await openTestWorkshop(
    'S',
    { region: 'CH', hourlyRate: 88, vatRate: 8.1 },
    async () => ({
      ...(await import('../../jobs/pricing/subAmountOfJob')),
      ...(await import('../../jobs/pricing/agreedShare')),
    }),
  )
  const [sent, more] = await inS(async (s) => {
    // S itself works at 88 an hour but holds a snapshot with the 190 that P is opened with, so a
    // mix-up of the two rates can show in the compared amounts.
    s.useMasterLists.setState({
      auftraggeber: [{ id: 5, rateSnapshot: { region: 'CH', hourlyRate: 190, vatRate: 8.1 } }],
    })
    const paymentModel = {
      type: 'percentage',
      percentage: 82.5,
      subGetsConsumables: false,
    } as const
    // The `delegationId` d1 is what P looks for at the import: of its pending d1 and d2, just d2
    // may remain.
    const job = await s.estimateRepo.save({
      id: 'own',
      reportNumber: 'SUB-ABC-001',
      subJobOrigin: {
        subOriginKind: 'sub_originated',
        auftraggeberId: 5,
        delegationId: 'd1',
        assignmentTerms: { paymentModel, currency: 'CHF' },
        senderTax: { region: 'CH', vatRate: 8.1 },
      },
      estimatePayload: {
        documentType: 'sub_arbeitsrapport',
        jobType: 'HAGEL',
        profileId: 'vffs-2025',
        discountUsed: 12,
        panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 60, medium: 12 } }],
      },
    })
    // File and billed amount come from the same record and pricing. The figure compared later is
    // thus S's own reckoning, not one read out of the file.
    const send = async (report: EstimateRecord) => {
      const pricing = s.getSubPricing()
      const jobExtras = s.computeSubManifestJobExtras(report, pricing)
      const order = { jobId: 'own', encryptionKey: TEST_KEY, jobExtras }
      const { file } = (await s.exportCompletionReport({ ...order, kind: 'sub_originated' })) ?? {}
      return { file, billed: s.computeBilledAmount(report, pricing).amount }
    }
    // The first file has to be written before the job changes. Small dents then rise from 60 to 95
    // under the same id, which makes the second file a later state of the same job.
    const first = await send(job)
    const panels = [{ id: 'roof', nameKey: 'roof', dentSizes: { small: 95, medium: 12 } }]
    const estimatePayload = { ...job.estimatePayload, panels }
    return [first, await send(await s.estimateRepo.save({ ...job, estimatePayload }))] as const
  })
  // Keeps the comparison from passing on zeros, on which both workshops would agree as well.
  expect(sent.billed).toBeGreaterThan(500)
  expect(more.billed).toBeGreaterThan(sent.billed)

  const inP = await openTestWorkshop(
    'P',
    { region: 'CH', hourlyRate: 190, vatRate: 8.1 },
    async () => ({
      ...(await import('./importSubReport')),
      ...(await import('./settleReport')),
      ...(await import('../../jobs/pricing/vonSubAmount')),
    }),
  )
  await inP(async (p) => {
    const other = { delegationId: 'd2', customerName: 'Anna Frei' }
    const pendingDelegations = [{ delegationId: 'd1' }, other]
    p.useMasterLists.setState({ subcontractors: [{ id: 7, pendingDelegations }] })
    expect(await p.importSubReport(await readSentFile(p, sent))).toBe(true)
    // Reads the job from storage each time, so the checks see what import and payment have saved
    // and not an older object.
    const readDue = async () => {
      const [job = { id: '' }] = await p.estimateRepo.list()
      return { id: job.id, ...p.getVonSubDue(job, 'CH') }
    }
    const { id, amount } = await readDue()
    expect(amount).toBe(sent.billed)
    expect(p.useMasterLists.getState().subcontractors[0]?.pendingDelegations).toEqual([other])

    // What was paid stays, and what a later report brings above it is owed.
    await p.markVonSubPayment(id, true, amount)
    expect(await p.importSubReport(await readSentFile(p, more))).toBe(true)
    // `paid` keeps the first amount while `amount` follows the later report: 600 paid and 800
    // billed leave 200 open. The difference is rounded because subtracting floats can leave stray
    // digits.
    const rest = { amount: more.billed, paid: sent.billed, open: round2(more.billed - sent.billed) }
    expect(await readDue()).toMatchObject(rest)
    await p.markVonSubPayment(id, true, more.billed)
    expect(await readDue()).toMatchObject({ paid: more.billed, open: 0 })
    // Taking back the second payment does not lead to zero paid; the first one still counts, so
    // the same rest is open again.
    await p.markVonSubPayment(id, false, 0)
    expect(await readDue()).toMatchObject(rest)
  })
})
