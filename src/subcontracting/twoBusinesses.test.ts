/*
 * Plays one job through two workshops: P gives it away, S works on it and reports, and P takes the
 * reports back, bills and pays. Only files pass between them, caught by the mocked download or
 * returned by the export. The steps build on each other and on the stored records, so their order
 * can't be changed. Dent counts drive the amounts, which are compared with each other instead of
 * with fixed figures.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import {
  openTestWorkshop,
  readSentFile,
  TEST_KEY,
  type Workshop,
} from '../jobs/partnerFiles/testing/testWorkshop'

/**
 * Hoisted, because vi.mock is moved above the imports and its factory needs this list.
 */
const downloads = vi.hoisted(() => [] as Blob[])

vi.mock('../host/downloads', () => ({
  downloadBlob: vi.fn(async (file: Blob) => void downloads.push(file)),
}))

afterEach(() => vi.unstubAllGlobals())

/**
 * The imports run only when the loader is called, not when this test file is read.
 */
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
  ...(await import('../jobs/subWork/storeStatement')),
})

const readRow = async ({ db }: Workshop) => (await db.sub_assignments.toArray())[0] ?? { id: '' }

/**
 * Only the small dents vary, so a higher count has to mean a higher amount.
 */
const countDents = (small: number) => ({
  panels: [{ id: 'roof', nameKey: 'roof', dentSizes: { small, medium: 4 } }],
})

test('both businesses reach one amount at every step, from the order to the payment', async () => {
  const inP = await openTestWorkshop(
    'P',
    { region: 'CH', hourlyRate: 152, vatRate: 8.1, vatNumber: 'CHE-123.456.789 MWST' },
    loadAssigning,
  )
  // Country, hourly rate and VAT differ from P on purpose: equal amounts then can't come from
  // equal settings.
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
    // Sending the file moves the job itself on, and not only the assignment row.
    expect((await p.estimateRepo.get(estimateId))?.status).toBe('In Arbeit')
    return { file: downloads.at(-1), agreedAmount, estimateId }
  })
  // Makes sure that the comparisons below aren't between empty or trivial amounts.
  expect(order.agreedAmount).toBeGreaterThan(100)

  const reports = await inS(async (s) => {
    const given = { reportNumber: 'SUB-1', auftraggeberId: 1 }
    const { estimateId: id = '' } =
      (await s.importSubJob(await readSentFile(s, order), given)) ?? {}
    // Reads the stored job anew each time, so it sees what the last save left.
    const readAmount = async () => {
      const job = (await s.estimateRepo.get(id)) ?? { id }
      return s.computeSubAmountFromTerms(job, s.getSubPricing()).subAmount
    }
    expect(await readAmount()).toBe(order.agreedAmount)
    // Without a count the job is reported as it came.
    const sendReport = async (small?: number) => {
      if (small) {
        await s.openRecordInEditor(id)
        s.changeEstimate((now) => ({ ...now, ...countDents(small) }))
        await s.saveCurrentEstimate({ suppressNavigation: true })
      }
      const changeNote = 'Mehr Dellen als gedacht'
      const job = (await s.estimateRepo.get(id)) ?? { id }
      const jobExtras = s.computeSubManifestJobExtras(job, s.getSubPricing())
      const order = { jobId: id, changeNote, encryptionKey: TEST_KEY, jobExtras }
      const sent = await s.exportCompletionReport(order)
      return { file: sent?.file, billed: await readAmount() }
    }
    // The calls run one after the other on the same stored job: 40 dents as ordered, then 90, then
    // 120.
    return [await sendReport(), await sendReport(90), await sendReport(120)] as const
  })
  const [asOrdered, changed, changedAgain] = reports
  expect(asOrdered.billed).toBe(order.agreedAmount)
  expect(changed.billed).toBeGreaterThan(asOrdered.billed)

  await inP(async (p) => {
    // Leaving out the discount sets it back to 0, which a later step relies on.
    const changeOwnCopy = async (small: number, discountUsed = 0) => {
      await p.openRecordInEditor(order.estimateId)
      p.changeEstimate((now) => ({ ...now, ...countDents(small), discountUsed }))
      await p.saveCurrentEstimate({ suppressNavigation: true })
    }
    await changeOwnCopy(150)
    // With 150 dents in P's copy the amount exceeds even that for 120.
    expect((await readRow(p)).agreedAmount).toBeGreaterThan(changedAgain.billed)
    // The report for 40 dents outweighs P's own 150 and brings the amount back.
    await p.importCompletion(await readSentFile(p, asOrdered))
    expect(await readRow(p)).toMatchObject({ agreedAmount: asOrdered.billed })
    expect(await readRow(p)).not.toHaveProperty('figuresChangedAt')

    // A discount stays the business of the principal, and he still has to tell of it.
    await changeOwnCopy(40, 10)
    await p.importCompletion(await readSentFile(p, asOrdered))
    expect((await readRow(p)).agreedAmount).toBeLessThan(asOrdered.billed)
    expect(await readRow(p)).toHaveProperty('figuresChangedAt')
    // Without the discount the same report leads to the agreed figures again, so nothing is left
    // to tell.
    await changeOwnCopy(40)
    await p.importCompletion(await readSentFile(p, asOrdered))
    expect(await readRow(p)).not.toHaveProperty('figuresChangedAt')

    // The statement for it has gone out by the time he reports more.
    await p.storeIssuedStatement((await p.draftStatement(order.estimateId)).statement)
    await p.importCompletion(await readSentFile(p, changed))
    // Kept for both payments below, though the stored row changes in between.
    const row = await readRow(p)
    expect(row).toMatchObject({ workStatus: 'Erledigt', agreedAmount: changed.billed })
    // He sends his own bill without VAT across the border, and the statement says the same.
    const { statement } = await p.draftStatement(order.estimateId)
    // Net and gross are the same, so no VAT was added.
    expect(statement.totals).toMatchObject({ netTotal: changed.billed, gross: changed.billed })
    await p.markAsPaid(row)
    const paid = { paymentStatus: 'Bezahlt', paidAmount: changed.billed }
    expect(await readRow(p)).toMatchObject(paid)

    // A change in P's own copy must not touch what is already paid.
    await changeOwnCopy(150)
    expect(await readRow(p)).toMatchObject(paid)
    await p.importCompletion(await readSentFile(p, changedAgain))
    // The amount for 90 dents is paid and that for 120 is now agreed, so a rest stays open.
    const partly = { ...paid, paymentStatus: 'Teilbezahlt', agreedAmount: changedAgain.billed }
    expect(await readRow(p)).toMatchObject(partly)
    // The row passed in still has the amount for 90 dents, yet the one for 120 has to be booked.
    await p.markAsPaid(row)
    const whole = { paymentStatus: 'Bezahlt', paidAmount: changedAgain.billed }
    expect(await readRow(p)).toMatchObject(whole)
    // One step back undoes the second payment only: the first stays, and the job is partly paid
    // again.
    await p.stepBack(await readRow(p))
    expect(await readRow(p)).toMatchObject(partly)
  })
})
