import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import {
  openTestWorkshop,
  readSentFile,
  TEST_KEY,
} from '../../jobs/partnerFiles/testing/testWorkshop'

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
  const sent = await inS(async (s) => {
    s.useMasterLists.setState({
      auftraggeber: [{ id: 5, rateSnapshot: { region: 'CH', hourlyRate: 190, vatRate: 8.1 } }],
    })
    const paymentModel = {
      type: 'percentage',
      percentage: 82.5,
      subGetsConsumables: false,
    } as const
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
    const pricing = s.getSubPricing()
    const jobExtras = s.computeSubManifestJobExtras(job, pricing)
    const order = {
      jobId: 'own',
      kind: 'sub_originated',
      encryptionKey: TEST_KEY,
      jobExtras,
    } as const
    const { file } = (await s.exportCompletionReport(order)) ?? {}
    return { file, billed: s.computeBilledAmount(job, pricing).amount }
  })
  expect(sent.billed).toBeGreaterThan(500)

  const inP = await openTestWorkshop(
    'P',
    { region: 'CH', hourlyRate: 190, vatRate: 8.1 },
    async () => ({
      ...(await import('./importSubReport')),
      ...(await import('../../jobs/pricing/vonSubAmount')),
    }),
  )
  await inP(async (p) => {
    const other = { delegationId: 'd2', customerName: 'Anna Frei' }
    const pendingDelegations = [{ delegationId: 'd1' }, other]
    p.useMasterLists.setState({ subcontractors: [{ id: 7, pendingDelegations }] })
    expect(await p.importSubReport(await readSentFile(p, sent))).toBe(true)
    const [job] = await p.estimateRepo.list()
    expect(job && p.getVonSubDue(job, 'CH').amount).toBe(sent.billed)
    expect(p.useMasterLists.getState().subcontractors[0]?.pendingDelegations).toEqual([other])
  })
})
