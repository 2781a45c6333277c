/*
 * Runs assigning, changing terms and taking back against an in-memory IndexedDB, from the open job
 * to the stored rows. A test puts a job in the editor, calls one of these actions and then reads
 * the job, its delegation and the counter of the subcontractor. Editor, settings and master lists
 * are shared module state, so the hooks seed them before a test and put lists and settings back
 * after it. Within a test the order of steps matters, because a number given in one step decides
 * which number the next step may give.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { noticeTarget } from '../../dialogs/notice'
import { newJob } from '../../jobs/newJob'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { changeSubAssignment } from '../../jobs/subWork/changeSubAssignment'
import { reserveWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import { loadEstimatesList } from '../../lists/loadEstimatesList'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate, putInEditor, useOpenJob } from '../../state/openJob'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { assignSubcontractor } from './assignSubcontractor'
import { changeTerms } from './changeAssignment'
import { removeAssignment } from './removeAssignment'

// The user agrees to whatever is asked, so a removal runs through without a dialog. Vitest hoists
// this call above the imports, which is why removeAssignment already gets the replacement.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => true) }))

freshDatabaseForEachTest()

beforeEach(() => {
  // The stub offers scrollTo and nothing else; code that reaches for another member of window
  // fails here.
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // Subcontractor 7 has a prefix and a counter at 4, so his next number is SUB-QWE-005.
  // Subcontractor 8 has neither prefix, counter nor contact person.
  editMasterList('subcontractors', () => [
    {
      id: 7,
      companyName: 'Dellen Meier',
      contactPerson: 'Urs Meier',
      assignedRapportPrefix: 'SUB-QWE-',
      assignedRapportCounter: 4,
    },
    { id: 8, companyName: 'Beulen Huber' },
  ])
})

afterEach(() => {
  // The second argument replaces the whole state. A merge would leave behind fields that a test
  // added.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  // A notice left open would let the next test find a text that its own code never showed.
  noticeTarget.close()
})

/**
 * Without "as const" the type of the payment model would widen to string and no longer fit the
 * order.
 */
const ORDER = {
  subId: 7,
  paymentModel: { type: 'percentage', percentage: 80, currency: 'CHF' },
  paymentTermsDays: 30,
} as const

/**
 * Sets the small dents of the roof and clears its other sizes, so the price depends on one figure.
 * Other panels stay as they are, and a job without panels stays without.
 */
const dents =
  (small: number) =>
  (job: JobPayload): JobPayload => ({
    ...job,
    panels: job.panels?.map((panel) =>
      panel.id === 'roof' ? { ...panel, dentSizes: { small, medium: 0, large: 0 } } : panel,
    ),
  })

/**
 * Puts an unstored job in the editor that can be given away as it stands: a work report with 20
 * small dents on the roof. The change is spread last, so a test can override the document type
 * too.
 */
const openNewJob = (change: JobPayload = {}) =>
  putInEditor({
    currentEstimate: {
      ...dents(20)(newJob('HAGEL', useSettings.getState())),
      documentType: 'arbeitsrapport',
      ...change,
    },
  })

/**
 * The id exists once the job has been saved. Before that this gives an empty string, and readJob
 * falls back to a bare record.
 */
const openId = () => useOpenJob.getState().currentEstimateId ?? ''
const readJob = async () => (await estimateRepo.get(openId())) ?? { id: '' }
const counterOf = (id: number) =>
  useMasterLists.getState().subcontractors.find((sub) => sub.id === id)?.assignedRapportCounter

/**
 * Takes the open job back and returns the message that the user would have had to confirm, read
 * from the last call of the mocked dialog.
 */
async function confirmRemoval() {
  await removeAssignment(openId())
  return vi.mocked(showConfirm).mock.lastCall?.[0].message
}

// The version of 1 shows that number, technician and link to the delegation went in with the first
// save, not with a second one. No previous number is kept, because the job never had one of its
// own.
test('a new job is stored once, with its delegation and its first number in the own series', async () => {
  openNewJob()
  expect(await assignSubcontractor(ORDER)).toBe(true)
  const job = await readJob()
  const [assignment] = await db.sub_assignments.toArray()
  expect(job).toMatchObject({
    reportNumber: 'SUB-QWE-005',
    subcontractorAssignmentId: assignment?.id,
    version: 1,
    estimatePayload: { reportNumber: 'SUB-QWE-005', techniker: 'Urs Meier' },
  })
  expect(job).not.toHaveProperty('previousDocumentNumber')
  expect(assignment).toMatchObject({
    estimateId: job.id,
    workStatus: 'Zugewiesen',
    currency: 'CHF',
  })
  expect(useOpenJob.getState().currentEstimate.reportNumber).toBe('SUB-QWE-005')
  expect(counterOf(7)).toBe(5)
})

// The three refusals come from different steps of findObstacle. A percentage of 0 gives no amount
// above 0, extra costs block the delegation before the amount is looked at, and the document type
// is asked for first. Since checkOpenJob runs ahead of saving, the estimates stay empty and the
// counter stays at 4.
test('a refused job is neither saved nor numbered', async () => {
  openNewJob()
  const nothing = { ...ORDER, paymentModel: { ...ORDER.paymentModel, percentage: 0 } }
  await expect(assignSubcontractor(nothing)).rejects.toThrow('Vergütungsbetrag')
  changeEstimate((job) => ({ ...job, nebenkosten: [{ label: 'Taxi', price: 20 }] }))
  await expect(assignSubcontractor(ORDER)).rejects.toThrow('Nebenkosten')
  changeEstimate((job) => ({ ...job, nebenkosten: [], documentType: 'kostenvoranschlag' }))
  await expect(assignSubcontractor(ORDER)).rejects.toThrow('Arbeitsrapporten')
  expect(await db.estimates.count()).toBe(0)
  expect(counterOf(7)).toBe(4)
})

test('of two that assign a stored job at once, one does, and no number is used twice', async () => {
  // A technician is entered already, so neither call changes the open job before it is delegated.
  openNewJob({ techniker: 'Urs Meier' })
  await saveCurrentEstimate({ suppressNavigation: true })
  // Both calls start before either has stored anything, and they name different subcontractors.
  // The second one still has to find the delegation of the first and throw.
  const results = await Promise.allSettled([
    assignSubcontractor(ORDER),
    assignSubcontractor({ ...ORDER, subId: 8 }),
  ])
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected'])
  expect(await db.sub_assignments.count()).toBe(1)
  expect(await readJob()).toMatchObject({
    reportNumber: 'SUB-QWE-005',
    previousDocumentNumber: 'ARB-001',
  })
  // The refused call used up nothing: the counter went from 4 to 5 for the first job, so this one
  // gets 006.
  openNewJob()
  await assignSubcontractor(ORDER)
  expect((await readJob()).reportNumber).toBe('SUB-QWE-006')
})

test('a job that nobody has seen gets an own number again, a paid one the next of its series', async () => {
  openNewJob()
  await assignSubcontractor(ORDER)
  // A work order whose mail was called off.
  const [given] = await db.sub_assignments.toArray()
  // Reserving a number for the work order does not count as sending it. The job stays unknown
  // outside, and the removal below gives it an own number.
  await reserveWorkOrder({ assignmentId: given?.id ?? '', number: 'AA-001', agreedAmount: 425 })
  expect((await readJob()).estimatePayload?.techniker).toBe('Urs Meier')
  await confirmRemoval()
  expect(await readJob()).toMatchObject({ reportNumber: 'ARB-001' })
  expect((await readJob()).estimatePayload?.techniker ?? '').toBe('')
  expect(useOpenJob.getState().currentEstimate.techniker ?? '').toBe('')
  expect(await readJob()).not.toHaveProperty('subcontractorAssignmentId')
  expect(await db.sub_assignments.count()).toBe(0)

  await assignSubcontractor(ORDER)
  const { reportNumber } = await readJob()
  const [row] = await db.sub_assignments.toArray()
  // Export sent and payment begun are the two conditions under which takeBackKnown moves the job
  // on to the next number of the series.
  await changeSubAssignment(row?.id ?? '', {
    right: 'always',
    change: (now) => ({
      ...now,
      jobExportSentAt: '2026-05-01T08:00:00Z',
      paymentStatus: 'Bezahlt',
      paidAmount: 425,
    }),
    event: () => undefined,
  })
  // The dots after CHF stand for whatever space the money format puts there. No statement was
  // issued, so its number is missing from the first line and the second paragraph speaks of the
  // paid amount alone.
  expect(await confirmRemoval()).toMatch(
    /^Dellen Meier · CHF.425.00 · Bezahlt\n\nBezahlt sind CHF.425.00/,
  )
  const settled = await readJob()
  expect(settled).toMatchObject({ previousDocumentNumber: reportNumber })
  expect(settled.reportNumber).toMatch(/^SUB-QWE-/)
  expect(settled.reportNumber).not.toBe(reportNumber)
  expect(settled.estimatePayload?.reportNumber).toBe(settled.reportNumber)
  // Also where it is taken back before anybody has got it.
  await assignSubcontractor(ORDER)
  await confirmRemoval()
  await assignSubcontractor(ORDER)
  // The number from the settlement was kept for good. Taking back an unsent delegation therefore
  // leaves it on the job, and the next assignment finds it there.
  expect((await readJob()).reportNumber).toBe(settled.reportNumber)
  openNewJob()
  await assignSubcontractor(ORDER)
  // A new job must get neither the number that was paid nor the one that waits on the settled job.
  expect([reportNumber, settled.reportNumber]).not.toContain((await readJob()).reportNumber)
})

// Both rows are paid but keep their number for different reasons. In the first the subcontractor
// is no longer in the list, so there is no series to take a next number from. In the second
// jobExportSentAt is missing, so the job does not count as settled.
test.each([
  ['whose subcontractor is gone', { jobExportSentAt: '2026-05-01T08:00:00Z' }, true],
  ['that went out on paper', { workOrderSentAt: '2026-05-01T08:00:00Z' }, false],
])('a paid job %s is taken back with its number', async (_, sent, isGone) => {
  openNewJob()
  await assignSubcontractor(ORDER)
  const { reportNumber, subcontractorAssignmentId = '' } = await readJob()
  await estimateRepo.changeSubAssignment(subcontractorAssignmentId, (row) => ({
    ...row,
    ...sent,
    paymentStatus: 'Bezahlt',
  }))
  if (isGone) editMasterList('subcontractors', () => [])
  await confirmRemoval()
  expect(await db.sub_assignments.count()).toBe(0)
  expect((await readJob()).reportNumber).toBe(reportNumber)
})

// Follows one job from 7 to 8 and back. It is sent but not paid, so taking it back leaves the
// number on it, and assigning it to 7 again finds 005 instead of taking 006. The number it had
// with 8 then becomes the previous one.
test('a job that comes back to somebody has the number by which he knows it, for good', async () => {
  openNewJob()
  const assign = (subId: number) => assignSubcontractor({ ...ORDER, subId })
  const noteSent = async () => {
    const { subcontractorAssignmentId = '' } = await readJob()
    await estimateRepo.changeSubAssignment(subcontractorAssignmentId, (row) => ({
      ...row,
      jobExportSentAt: '2026-05-01T08:00:00Z',
    }))
  }
  await assign(7)
  await noteSent()
  await confirmRemoval()
  await assign(8)
  await noteSent()
  const { reportNumber: ofOther } = await readJob()
  await confirmRemoval()
  await assign(7)
  const known = { reportNumber: 'SUB-QWE-005', previousDocumentNumber: ofOther }
  expect(await readJob()).toMatchObject({
    ...known,
    estimatePayload: { reportNumber: 'SUB-QWE-005' },
  })
  await confirmRemoval()
  expect(await readJob()).toMatchObject(known)
  // Neither the return to 7 nor the removal after it moved the counter: 005 was used again, and 5
  // is still the last number given.
  expect(counterOf(7)).toBe(5)

  await assign(8)
  // A second record now carries 005. The number no longer belongs to this job alone, so the last
  // assignment has to take 006 although 7 knows the job by the old one.
  await estimateRepo.save({ id: 'copy', reportNumber: 'SUB-QWE-005' })
  await loadEstimatesList('all')
  await confirmRemoval()
  await assign(7)
  expect((await readJob()).reportNumber).toBe('SUB-QWE-006')
})

test('the assignment of another device takes over, and the user is told', async () => {
  openNewJob()
  await assignSubcontractor(ORDER)
  // A second live delegation of the same job, to somebody else. Removing the winner deletes the
  // rows of his subcontractor and leaves this one, to which the job is then linked.
  const other = { id: 'other', estimateId: openId(), subcontractorId: 8 }
  await estimateRepo.saveSubAssignment({
    ...other,
    subcontractorSnapshot: { companyName: 'Beulen Huber' },
  })
  await estimateRepo.changeSubAssignment(
    (await readJob()).subcontractorAssignmentId ?? '',
    (row) => ({
      ...row,
      workStatus: 'In Arbeit',
    }),
  )
  await confirmRemoval()
  expect((await readJob()).subcontractorAssignmentId).toBe('other')
  expect(noticeTarget.get()?.text).toContain('Beulen Huber')
})

// The percentage is worked out again when the job is saved, so going from 20 to 60 dents raises
// the agreed amount. Fixed terms take the place of the percentage and get the currency of the job,
// though the form names none.
test('the amount follows the price of the job, and new terms the job file', async () => {
  openNewJob()
  await assignSubcontractor(ORDER)
  const readRow = async () => (await db.sub_assignments.toArray())[0] ?? { id: '' }
  const first = await readRow()
  changeEstimate(dents(60))
  await saveCurrentEstimate({ suppressNavigation: true })
  const second = await readRow()
  expect(second.agreedAmount).toBeGreaterThan(first.agreedAmount ?? 0)
  expect(second.figuresChangedAt).toBeDefined()

  const fixed = { ...ORDER, paymentModel: { type: 'fixed', fixedAmount: 100 } } as const
  await changeTerms(second, fixed)
  expect(await readRow()).toMatchObject({ agreedAmount: 100, paymentModel: { currency: 'CHF' } })
  // A fixed model without an amount yields nothing above 0 and is refused like a percentage of 0.
  const none = { ...ORDER, paymentModel: { type: 'fixed' } } as const
  await expect(changeTerms(second, none)).rejects.toThrow('Vergütungsbetrag')
  await estimateRepo.changeSubAssignment(second.id, (row) => ({
    ...row,
    workOrderSentAt: '2026-05-01T08:00:00Z',
  }))
  // These terms were accepted above, so what stops them now is the lock. The amount is checked
  // before the lock, and invalid terms would fail with the other message.
  await expect(changeTerms(second, fixed)).rejects.toThrow('bereits an den Subunternehmer gesendet')
})

test('a share is money of the job, also after that came to count in another currency', async () => {
  openNewJob()
  await assignSubcontractor(ORDER)
  const readRow = async () => (await db.sub_assignments.toArray())[0] ?? { id: '' }
  // Changes the price list of the open job and saves it, which is the moment at which the stored
  // delegation follows.
  const setGermanList = async (manualAW: number) => {
    changeEstimate((job) => ({
      ...job,
      profileId: 'bvat_2025',
      panels: [{ id: 'roof', manualAW }],
    }))
    await saveCurrentEstimate({ suppressNavigation: true })
  }
  await setGermanList(40)
  const share = await readRow()
  expect(share.currency).toBe('EUR')

  // A rate is money in itself, unlike a percentage. Once agreed in EUR it stays in EUR, even when
  // the job changes to another price list.
  const rate = { type: 'aw_rate', awRate: 95, currency: 'EUR' } as const
  await changeTerms(share, { ...ORDER, paymentModel: rate })
  changeEstimate((job) => ({ ...job, profileId: 'vffs-2025' }))
  await saveCurrentEstimate({ suppressNavigation: true })
  expect(await readRow()).toMatchObject({ currency: 'EUR' })
})

test('a share of a parking damage follows the currency that is chosen for it', async () => {
  openNewJob({
    jobType: 'PARKSCHADEN',
    parkPricingMode: 'AW_BASED',
    parkDamageItems: [{ id: 'd', awValue: 30 }],
  })
  await assignSubcontractor(ORDER)
  // The price list stays the same here; the currency field of the parking damage alone moves the
  // share from CHF to EUR.
  changeEstimate((job) => ({ ...job, parkCurrencyCode: 'EUR' }))
  await saveCurrentEstimate({ suppressNavigation: true })
  expect(await db.sub_assignments.toArray()).toMatchObject([{ currency: 'EUR' }])
})

test('on parking damage the terms are changed that count for it', async () => {
  openNewJob({
    jobType: 'PARKSCHADEN',
    parkPricingMode: 'AW_BASED',
    parkDamageItems: [{ id: 'd', awValue: 30 }],
  })
  await assignSubcontractor(ORDER)
  const [row] = await db.sub_assignments.toArray()
  const parkPaymentModel = { type: 'percentage', percentage: 90 } as const
  await estimateRepo.changeSubAssignment(row?.id ?? '', (now) => ({ ...now, parkPaymentModel }))
  // The row passed in was read before it had terms for parking damage. The new terms still land in
  // parkPaymentModel, because changeTerms lays them over the stored row and takes just the ids
  // from its argument. The 80 percent in paymentModel stay untouched.
  await changeTerms(row ?? { id: '' }, {
    ...ORDER,
    paymentModel: { type: 'fixed', fixedAmount: 100 },
  })
  expect(await db.sub_assignments.toArray()).toMatchObject([
    { agreedAmount: 100, paymentModel: { percentage: 80 }, parkPaymentModel: { fixedAmount: 100 } },
  ])
})
