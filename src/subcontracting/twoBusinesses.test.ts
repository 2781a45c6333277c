import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import {
  openTestWorkshop,
  readSentFile,
  TEST_KEY,
  type Workshop,
} from '../jobs/partnerFiles/testing/testWorkshop'

const downloads = vi.hoisted(() => [] as Blob[])

vi.mock('../host/downloads', () => ({
  downloadBlob: vi.fn(async (file: Blob) => void downloads.push(file)),
}))

afterEach(() => vi.unstubAllGlobals())

const loadPricing = async () => ({
  ...(await import('../jobs/newJob')),
  ...(await import('../jobs/pricing/subAmountOfJob')),
  ...(await import('../state/openJob')),
})

const loadAssigning = async () => ({
  ...(await loadPricing()),
  ...(await import('./assigning/assignSubcontractor')),
  ...(await import('./sending/jobFile')),
  ...(await import('./takingBack/importCompletion')),
  ...(await import('./statements/draftStatement')),
  ...(await import('../jobs/subWork/changeProgress')),
})

const readRow = async ({ db }: Workshop) => (await db.sub_assignments.toArray())[0] ?? { id: '' }

const countDents = (small: number) => ({
  panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small, medium: 4 } }],
})

test('both businesses reach one amount at every step, from the order to the payment', async () => {
  const inP = await openTestWorkshop(
    'P',
    { region: 'CH', hourlyRate: 152, vatRate: 8.1 },
    loadAssigning,
  )
  const inS = await openTestWorkshop(
    'S',
    { region: 'DE', hourlyRate: 88, vatRate: 19 },
    loadPricing,
  )

  const order = await inP(async (p) => {
    const sub = { id: 5, companyName: 'S AG', encryptionKey: TEST_KEY, hasZelvano: true }
    p.useMasterLists.setState({ subcontractors: [sub] })
    const start = p.newJob('HAGEL', p.useSettings.getState())
    const entries = { ...start, ...countDents(40), documentType: 'arbeitsrapport' } as const
    p.putInEditor({ currentEstimate: entries })
    const paymentModel = { type: 'percentage', percentage: 80, currency: 'CHF' } as const
    await p.assignSubcontractor({ subId: 5, paymentModel, paymentTermsDays: 30 })
    const { estimateId = '', agreedAmount } = await readRow(p)
    await p.downloadJobFile(estimateId)
    expect(await readRow(p)).toMatchObject({
      workStatus: 'In Arbeit',
      exportPayloadHash: expect.any(String),
    })
    expect((await p.estimateRepo.get(estimateId))?.status).toBe('In Arbeit')
    return { file: downloads.at(-1), agreedAmount, estimateId }
  })
  expect(order.agreedAmount).toBeGreaterThan(100)

  const report = await inS(async (s) => {
    const given = { reportNumber: 'SUB-1', auftraggeberId: 1 }
    const { estimateId: id = '' } =
      (await s.importSubJob(await readSentFile(s, order), given)) ?? {}
    const readAmount = async () => {
      const job = (await s.estimateRepo.get(id)) ?? { id }
      return s.computeSubAmountFromTerms(job, s.getSubPricing()).subAmount
    }
    expect(await readAmount()).toBe(order.agreedAmount)
    await s.openRecordInEditor(id)
    s.changeEstimate((now) => ({ ...now, ...countDents(90) }))
    await s.saveCurrentEstimate({ suppressNavigation: true })
    const changeNote = 'Mehr Dellen als gedacht'
    const sent = await s.exportCompletionReport({ jobId: id, changeNote, encryptionKey: TEST_KEY })
    return { file: sent?.file, billed: await readAmount() }
  })
  expect(report.billed).toBeGreaterThan(order.agreedAmount ?? 0)

  await inP(async (p) => {
    await p.importCompletion(await readSentFile(p, report))
    const row = await readRow(p)
    expect(row).toMatchObject({ workStatus: 'Erledigt', agreedAmount: report.billed })
    const { statement } = await p.draftStatement(order.estimateId)
    expect(statement.totals?.netTotal).toBe(report.billed)
    await p.markAsPaid(row)
    expect(await readRow(p)).toMatchObject({ paidAmount: report.billed })
  })
})
