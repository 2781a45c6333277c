/*
 * Runs saves of the job in the editor against an in-memory IndexedDB and checks what ends up in
 * the store, the editor, the history and the navigation. A test typically puts a job in the
 * editor, saves it, changes it there or behind the editor's back through `estimateRepo.change`,
 * and saves again. Just the dialogs and the device name are replaced; the pricing stays real
 * unless a test makes it fail. The import of fake-indexeddb stands first so that IndexedDB exists
 * before the database module loads.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../dialogs/confirm'
import { noticeTarget } from '../dialogs/notice'
import { askWhichValues } from '../dialogs/valueQuestion'
import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import { calculateAustrianEstimate } from '../engine/hail/austrianEngine'
import { mergeCopies } from '../records/merging/mergeCopies'
import { isSubCorrectionPending } from '../records/subWork/subJobs'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import { showView, useNavigation } from '../state/navigation'
import { changeEstimate, changeOpenJob, putInEditor, useOpenJob } from '../state/openJob'
import { auditService } from '../storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../storage/audit/versionSnapshot'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useMasterLists } from '../storage/stores/masterLists'
import { editSettings, useSettings } from '../storage/stores/settings'
import { toastManager } from '../ui/toasts'
import { patchFields } from '../utils/patchFields'
import { issueReportNumber } from './issueReportNumber'
import { newJob } from './newJob'
import { openRecordInEditor } from './openRecord'
import {
  computeVonSubAmount,
  computeVonSubPaymentDelta,
  getVonSubDue,
} from './pricing/vonSubAmount'
import { saveCurrentEstimate } from './saveCurrentEstimate'

// The mocked question gives `undefined` unless a test supplies an answer, and a save that gets
// `undefined` for a conflict stores nothing.
vi.mock('../dialogs/valueQuestion', () => ({ askWhichValues: vi.fn() }))
vi.mock('../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
// With `spy: true` the real engine keeps calculating; a test can still replace a single call to
// make the pricing fail.
vi.mock('../engine/hail/austrianEngine', { spy: true })
// Answers with the same name for whatever device is asked about, which is where the 'Halle' in the
// conflict test comes from.
vi.mock('../host/sharedFiles/deviceNames', () => ({ nameOfDevice: async () => 'Halle' }))

// The report numbers expected below start at 001 in each test, which holds only if no earlier job
// is left in the store.
freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
})

// The `true` replaces the whole state instead of merging into it, so keys that a test added are
// gone as well. The open job is not reset here: each test puts its own in the editor.
afterEach(() => {
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useNavigation.setState(useNavigation.getInitialState(), true)
  noticeTarget.close()
})

/**
 * Gives back a change rather than a job, so the same helper serves the editor, a new job and a
 * change made elsewhere. It touches just the roof; a job without that panel keeps its price. More
 * small dents mean a higher total, which the tests use to move the price.
 */
const dents = (small: number) => (job: JobPayload) => ({
  ...job,
  panels: job.panels?.map((panel) =>
    panel.id === 'roof' ? { ...panel, dentSizes: { small, medium: 0, large: 0 } } : panel,
  ),
})

/**
 * The settings are read at the moment of the call, so a test has to edit them first. `change` is
 * spread last and therefore wins over the 20 dents, for instance when it brings panels of its own.
 * The job has no id yet, so its first save creates a new record.
 */
const openNewJob = (change: JobPayload = {}) =>
  putInEditor({
    currentEstimate: { ...dents(20)(newJob('HAGEL', useSettings.getState())), ...change },
  })

/**
 * Reads the job back from the store, so the tests see what was written and not what the editor
 * holds. A refused save gives no id; the lookup then finds nothing, and the text of the notice
 * becomes the error, which tells why the test failed.
 */
async function saveAndRead() {
  const id = await saveCurrentEstimate()
  const job = await estimateRepo.get(id ?? '')
  if (!job) throw new Error(noticeTarget.get()?.text ?? 'The job was not stored.')
  return job
}

test('the first save numbers the job and keeps its price, the next ones keep both', async () => {
  openNewJob()
  const first = await saveAndRead()
  expect(first).toMatchObject({ reportNumber: 'KOST-001', status: 'Entwurf', region: 'CH' })
  expect(first.totalCHF).toBeGreaterThan(100)
  expect(first.estimatePayload).toMatchObject({ hourlyRateUsed: 145, mwstRateUsed: 8.1 })

  // Either change would move the total if the job were priced by the current settings. The hourly
  // rate of 145 and the VAT rate of 8.1 stored with the first save have to keep it where it was.
  editSettings((now) => ({ ...now, hourlyRate: 190, vatRate: 10 }))
  changeEstimate((job) => ({ ...job, notiz: 'Rost am Dach' }))
  const second = await saveAndRead()
  expect(second).toMatchObject({ id: first.id, reportNumber: 'KOST-001', totalCHF: first.totalCHF })
  expect(second.estimatePayload?.notiz).toBe('Rost am Dach')

  openNewJob()
  expect((await saveAndRead()).reportNumber).toBe('KOST-002')
})

test('whoever types the price of a work unit is shown, stores and reads the same total', async () => {
  openNewJob({ hourlyRateUsed: 160 })
  const { totalCHF } = await saveAndRead()
  // A 16 typed here is taken as the price of one work unit. With ten units to the hour it is
  // stored as 160 and has to give the total of the job above.
  openNewJob({ hourlyRateUsed: 16 })
  const byHour = { totalCHF, estimatePayload: { hourlyRateUsed: 160 } }
  expect(await saveAndRead()).toMatchObject(byHour)
  // Typed once more on a job that is already stored, 16 must again turn into 160, and the total
  // must not move.
  changeEstimate((job) => ({ ...job, hourlyRateUsed: 16, notiz: 'again' }))
  expect(await saveAndRead()).toMatchObject(byHour)
})

test('a price that is no longer that of the receipt is told once, and stored', async () => {
  const add = vi.spyOn(toastManager, 'add')
  const told = () => add.mock.calls.map(([{ title }]) => title)
  openNewJob()
  const { id, totalCHF = 0 } = await saveAndRead()
  // The receipt points to the job by `rapportId` and keeps the total of the first save, so the 30
  // dents that follow make the two differ.
  const receipt = { id: 'receipt', receiptNumber: 'QU-001', rapportId: id, currency: 'CHF' }
  await db.receipts.add({ ...receipt, grossTotal: totalCHF })
  changeEstimate(dents(30))
  expect((await saveAndRead()).totalCHF).toBeGreaterThan(totalCHF)
  const amount = formatMoney(totalCHF, getCurrencyFormat('CHF'))
  expect(told()).toContainEqual(expect.stringContaining(`QU-001 lautet auf ${amount}`))
  // Forgets the toasts so far, so that the last check sees just those of the two saves below. The
  // first leaves the price apart from the receipt, which was told already; the second brings it
  // back to the receipt's amount.
  add.mockClear()
  changeEstimate((job) => ({ ...job, notiz: 'Rost am Dach' }))
  await saveAndRead()
  changeEstimate(dents(20))
  await saveAndRead()
  expect(told().join()).not.toContain('QU-001')
})

test('an imported job without a number gets one with its first save', async () => {
  // Written straight to the repository, so the record has no report number, as after an import.
  await estimateRepo.save({ id: 'old', estimatePayload: newJob('HAGEL', {}) })
  await openRecordInEditor('old')
  expect(await saveAndRead()).toMatchObject({ id: 'old', reportNumber: 'KOST-001' })
})

test('of two quick saves the second does nothing', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  openNewJob()
  // Both calls start before either has finished. The second has to give up with `undefined`, or
  // the same new job would be stored twice under two ids.
  const saves = await Promise.all([saveCurrentEstimate(), saveCurrentEstimate()])
  expect(saves[1]).toBeUndefined()
  expect(await estimateRepo.list()).toHaveLength(1)
})

test('a document that is numbered during a save gets a number of its own', async () => {
  openNewJob()
  // The other document is stored inside the callback that receives its number, while the save is
  // still under way. Both draw from the same series of numbers.
  const store = async (reportNumber: string) => estimateRepo.save({ id: 'accepted', reportNumber })
  const [id, other] = await Promise.all([
    saveCurrentEstimate(),
    issueReportNumber('kostenvoranschlag', 'HAGEL', store),
  ])
  const numbers = [(await estimateRepo.get(id ?? ''))?.reportNumber, other.reportNumber]
  // Sorted because it does not matter which of the two comes first, only that no number is given
  // out twice.
  expect(numbers.sort()).toEqual(['KOST-001', 'KOST-002'])
})

test('a job opened during a save takes nothing over from the saved one', async () => {
  openNewJob({ notiz: 'first' })
  const saving = saveCurrentEstimate()
  // Replaces the job in the editor while the first save is still running. When that save ends, its
  // id and number must not be written into the new job: it would then overwrite the first record
  // at its next save.
  openNewJob({ notiz: 'second' })
  const firstId = await saving
  expect(useOpenJob.getState()).toMatchObject({
    currentEstimateId: null,
    currentEstimate: { notiz: 'second', reportNumber: '' },
  })

  const second = await saveAndRead()
  expect(second.id).not.toBe(firstId)
  expect((await estimateRepo.get(firstId ?? ''))?.estimatePayload?.notiz).toBe('first')
})

test('what is typed during a save stays, and the next save stores it', async () => {
  openNewJob()
  const saving = saveCurrentEstimate()
  // Here the job stays the same while the save runs, so the editor takes over the new id and
  // number but keeps the late entries. Putting the saved state back into the editor would lose
  // them.
  changeEstimate((job) => ({ ...job, notiz: 'typed late', discountUsed: 15 }))
  const id = await saving
  expect(useOpenJob.getState()).toMatchObject({
    currentEstimateId: id,
    currentEstimate: { reportNumber: 'KOST-001', notiz: 'typed late', discountUsed: 15 },
  })
  expect((await saveAndRead()).estimatePayload).toMatchObject({
    notiz: 'typed late',
    discountUsed: 15,
  })
})

test('what others keep on a job survives, also when it came after the job was opened', async () => {
  // The cast is needed because the type does not know this field. It stands for entries that this
  // program cannot interpret and still has to carry along.
  openNewJob({ futureField: 'kept' } as JobPayload)
  const { id } = await saveAndRead()
  const others = { quittungId: 'receipt', futureMark: { a: 1 } }
  // Written behind the editor's back, so the open job knows nothing of these fields. A save that
  // wrote just the editor's state would erase them.
  await estimateRepo.change(id, (job) => ({ ...job, ...others }))

  changeEstimate((job) => ({ ...job, notiz: 'x' }))
  const job = await saveAndRead()
  expect(job).toMatchObject(others)
  expect(job.estimatePayload).toMatchObject({ futureField: 'kept', notiz: 'x' })
})

test('a deductible that was taken out is gone', async () => {
  const session = putInEditor({ currentEstimate: newJob('HAGEL', {}), selbstbehalt: 500 })
  expect((await saveAndRead()).selbstbehalt).toBe(500)
  changeOpenJob(session, { selbstbehalt: undefined })
  // The key itself has to be gone; a stored `undefined` would still count as a property here.
  expect(await saveAndRead()).not.toHaveProperty('selbstbehalt')
})

test('a job that cannot be priced is stored with its last total, and the user is told', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  openNewJob({ profileId: 'austrian_2025' })
  const { totalCHF } = await saveAndRead()
  expect(totalCHF).toBeGreaterThan(0)

  // Throws in place of the Austrian engine. It is installed for one call at a time, so the saves
  // before and after are priced normally.
  const fail = () => {
    throw new Error('an entry that no engine expects')
  }
  vi.mocked(calculateAustrianEstimate).mockImplementationOnce(fail)
  changeEstimate((job) => ({ ...job, notiz: 'kept' }))
  const job = await saveAndRead()
  expect(job).toMatchObject({ totalCHF, estimatePayload: { notiz: 'kept' } })
  expect(noticeTarget.get()?.text).toContain('Preis')

  vi.mocked(calculateAustrianEstimate).mockImplementationOnce(fail)
  // A new job has no last total to fall back on, so it is stored with 0.
  openNewJob({ profileId: 'austrian_2025' })
  expect((await saveAndRead()).totalCHF).toBe(0)
})

test('an estimate that becomes a work report is numbered and begins anew', async () => {
  openNewJob()
  await saveCurrentEstimate()
  // Changing the document type of a stored job draws a number from the other series and sets the
  // status back to the first one of a report. The old number is kept as `previousDocumentNumber`,
  // and a further save must not draw again.
  changeEstimate((job) => ({ ...job, documentType: 'arbeitsrapport' }))
  const report = await saveAndRead()
  expect(report).toMatchObject({ reportNumber: 'ARB-001', status: 'Neu' })
  expect(report.estimatePayload?.previousDocumentNumber).toBe('KOST-001')
  expect((await saveAndRead()).reportNumber).toBe('ARB-001')
})

test('a cancelled job is not written, and the user is told', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  // The cancellation reaches the store after the job was opened, so the editor still holds it as a
  // draft. The save has to go by the stored status.
  await estimateRepo.change(id, (job) => ({ ...job, status: 'Storniert' }))
  // The new document type would call for an ARB number, so the unchanged KOST-001 at the end also
  // shows that no renumbering took place.
  changeEstimate((job) => ({ ...job, notiz: 'x', documentType: 'arbeitsrapport' }))
  expect(await saveCurrentEstimate()).toBeUndefined()
  expect(noticeTarget.get()?.text).toContain('gesperrt')
  expect(await estimateRepo.get(id)).toMatchObject({ reportNumber: 'KOST-001' })
})

test('whoever typed a price that was billed meanwhile saves the rest', async () => {
  openNewJob()
  const { id, totalCHF } = await saveAndRead()
  // The invoice is both sent and paid, and the job points to it, so its price is fixed while the
  // editor still shows the open state.
  await estimateRepo.saveInvoice({
    ...{ id: 'i', invoiceNumber: 'RE-1', jobIds: [id], invoiceStatus: 'Rechnung bezahlt' },
    emailSentAt: '2026-01-01',
  })
  await estimateRepo.change(id, (job) => ({ ...job, invoiceId: 'i', status: 'Erledigt' }))
  // Mixes entries that move the price, the dents and the hourly rate, with a note that does not.
  // Once the user confirms, just the note is stored, and the editor goes back to the rate of 145
  // as well.
  changeEstimate((job) => ({ ...dents(40)(job), notiz: 'x', hourlyRateUsed: 190 }))
  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  expect(await saveAndRead()).toMatchObject({
    totalCHF,
    status: 'Erledigt',
    estimatePayload: { notiz: 'x' },
  })
  expect(useOpenJob.getState().currentEstimate).toMatchObject({ notiz: 'x', hourlyRateUsed: 145 })
})

test('a changed price is marked for all who know the old one, a note is not', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  // Each field stands for someone who knows the old price: who got the mail, the invoice, and the
  // customer who approved. Each leads to a mark of its own once the price moves.
  const sent = { emailSentAt: 'a', invoiceId: 'b', customerApprovedAt: 'c' }
  await estimateRepo.change(id, (job) => ({ ...job, ...sent }))
  changeEstimate((job) => ({ ...job, notiz: 'x' }))
  expect(await saveAndRead()).not.toHaveProperty('changedAfterSend')

  changeEstimate(dents(40))
  expect(await saveAndRead()).toMatchObject({
    changedAfterSend: true,
    changedAfterInvoice: true,
    changedAfterApproval: true,
  })
})

test('a job keeps the customer who was deleted from the address book', async () => {
  const customer = { id: 'c', company: 'Garage Meier', deliveryAddress: { city: 'Chur' } }
  useMasterLists.setState({ customers: [customer] })
  openNewJob({ customerId: 'c' })
  await saveCurrentEstimate()
  // The job still carries the customer's id, but the address book no longer resolves it. Name,
  // city and snapshot must then come from the stored job instead of being emptied.
  useMasterLists.setState({ customers: [] })
  expect(await saveAndRead()).toMatchObject({
    customerName: 'Garage Meier',
    city: 'Chur',
    customerSnapshot: customer,
  })
})

test.each<[string, EstimateRecord['customerSnapshot'], JobPayload]>([
  ['a snapshot alone', { company: 'Garage Meier', standardrabatt: 10 }, {}],
  ['a name alone', null, {}],
  ['a typed name', null, { privateCustomer: { name: 'Meier' } }],
])(
  'an imported job with %s keeps its customer until he is removed',
  async (_, snapshot, fields) => {
    const customer = { customerName: 'Meier', city: 'Chur', customerSnapshot: snapshot }
    // Taken out of the new job for two reasons: the imported record then has no link to a
    // customer, and the two blank values serve below to remove him.
    const { customerId, privateCustomer, ...entries } = dents(20)(newJob('HAGEL', {}))
    await estimateRepo.save({ id: 'old', ...customer, estimatePayload: { ...entries, ...fields } })
    await openRecordInEditor('old')
    const stored = await saveAndRead()
    expect(stored).toMatchObject(customer)
    // The standard discount of 10 is taken from the snapshot where there is one; a bare name
    // brings no discount.
    expect(stored.estimatePayload?.discountUsed).toBe(snapshot ? 10 : 0)
    expect(await saveAndRead()).toMatchObject(customer)

    // With both fields back at the values of a new job the customer counts as removed, and the
    // copied name, city and snapshot have to go too.
    changeEstimate((job) => ({ ...job, customerId, privateCustomer }))
    expect(await saveAndRead()).toMatchObject({
      customerName: '',
      city: '',
      customerSnapshot: null,
    })
  },
)

test('a restored job that is made whole again does not count as edited', async () => {
  openNewJob()
  const { id, updatedAt } = await saveAndRead()
  const restoreState = 'partial'
  // `preserveUpdatedAt` keeps the time of the first save, so the comparison below shows whether
  // the repair alone moved it.
  await estimateRepo.change(id, (job) => ({ ...job, restoreState }), { preserveUpdatedAt: true })
  expect(await saveAndRead()).toMatchObject({ restoreState: 'repaired', updatedAt })
})

test('the state of an accepted estimate is kept before its price changes', async () => {
  openNewJob()
  const { id, totalCHF } = await saveAndRead()
  await estimateRepo.change(id, (job) => ({ ...job, status: 'Akzeptiert' }))
  changeEstimate((job) => ({ ...job, notiz: 'x' }))
  await saveCurrentEstimate()
  // A note leaves the price alone, so no version is kept for it.
  expect(await auditService.getVersionsForEntity('estimate', id)).toEqual([])

  changeEstimate(dents(40))
  expect((await saveAndRead()).currentVersion).toBe(2)
  const [version] = await auditService.getVersionsForEntity('estimate', id)
  expect(version).toMatchObject({ trigger: 'pre_edit', metadata: { trigger: 'compliance_change' } })
  // The version holds the total from before the change, while the job itself already counts as
  // version 2.
  expect(await decodeDocumentVersionSnapshot(version)).toMatchObject({ totalCHF })
})

test('an old parking job saved as it was opened counts as unchanged', async () => {
  const parking = newJob('PARKSCHADEN', useSettings.getState())
  putInEditor({ currentEstimate: { ...parking, parkFlatPriceCHF: 100, parkPricingMode: 'FLAT' } })
  const { id } = await saveAndRead()
  // Blanks two fields so that the stored record looks like one from before they were kept. If what
  // opening fills in counted as an edit, the mere save below would already leave a version in the
  // history.
  await estimateRepo.change(id, ({ estimatePayload, ...job }) => ({
    ...job,
    status: 'Erledigt',
    estimatePayload: patchFields<JobPayload>(estimatePayload ?? {}, {
      parkCurrencyCode: undefined,
      documentDate: undefined,
    }),
  }))
  await openRecordInEditor(id)
  await saveCurrentEstimate()
  expect(await auditService.getVersionsForEntity('estimate', id)).toEqual([])

  // The counter-check: a currency chosen by the user is a real change and leaves exactly one
  // version.
  changeEstimate((job) => ({ ...job, parkCurrencyCode: 'EUR' }))
  await saveCurrentEstimate()
  expect(await auditService.getVersionsForEntity('estimate', id)).toHaveLength(1)
})

/** Another window stores other entries of the job that is open here. */
const changeElsewhere = (id: string, change: (job: JobPayload) => JobPayload) =>
  estimateRepo.change(id, (job) => ({
    ...job,
    estimatePayload: change(job.estimatePayload ?? {}),
  }))

/**
 * Spreads the existing vehicle first, so a conflict over the plate does not touch its other
 * fields.
 */
const setPlate = (licensePlate: string) => (job: JobPayload) => ({
  ...job,
  vehicle: { ...job.vehicle, licensePlate },
})

test('what others entered meanwhile stands unasked, and the price is that of all entries', async () => {
  openNewJob({ auftragsNr: '1' })
  const { id } = await saveAndRead()
  await changeElsewhere(id, dents(40))
  // The two sides changed different fields, so nothing has to be asked. The total must count the
  // 40 dents from there and the 10 % discount from here.
  changeEstimate((job) => ({ ...job, auftragsNr: '2', discountUsed: 10 }))
  const both = await saveAndRead()
  expect(askWhichValues).not.toHaveBeenCalled()
  expect(useOpenJob.getState().currentEstimate).toMatchObject({ auftragsNr: '2' })

  // The reference is a fresh job with both changes in it; its panels replace the 20 dents that
  // `openNewJob` would set.
  openNewJob({ ...dents(40)(newJob('HAGEL', useSettings.getState())), discountUsed: 10 })
  expect(both.totalCHF).toBe((await saveAndRead()).totalCHF)

  await openRecordInEditor(id)
  changeEstimate((job) => ({ ...job, notiz: 'x' }))
  expect(await saveAndRead()).toMatchObject({ totalCHF: both.totalCHF, rego: '' })
})

test('what others entered also stays with what is typed during the save', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  await changeElsewhere(id, dents(40))
  changeEstimate((job) => ({ ...job, auftragsNr: '2' }))
  const saving = saveCurrentEstimate()
  changeEstimate((job) => ({ ...job, notiz: 'Rost' }))
  await saving
  const between = await estimateRepo.get(id)
  // The first save merges the dents from elsewhere but not the note typed while it ran. The next
  // save may add just that note; had the editor missed the merged dents, it would write the old
  // ones back.
  expect(between?.estimatePayload).toMatchObject({ auftragsNr: '2', notiz: '' })
  const { estimatePayload, totalCHF } = await saveAndRead()
  expect(estimatePayload).toEqual({ ...between?.estimatePayload, notiz: 'Rost' })
  expect(totalCHF).toBe(between?.totalCHF)
  expect(askWhichValues).not.toHaveBeenCalled()
})

test('where both changed the same, just that is asked, and the history tells the other value', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  // The note is changed only elsewhere and the plate on both sides, so the question may name the
  // plate alone.
  await changeElsewhere(id, (job) => setPlate('ZH 12354')({ ...job, notiz: 'Rost' }))
  changeEstimate(setPlate('ZH 12345'))

  vi.mocked(askWhichValues).mockResolvedValueOnce(undefined)
  expect(await saveCurrentEstimate()).toBeUndefined()
  expect(askWhichValues).toHaveBeenLastCalledWith([
    { label: 'Kennzeichen', own: 'ZH 12345', other: 'ZH 12354', who: 'anderes Fenster' },
  ])
  expect(await estimateRepo.get(id)).toMatchObject({ estimatePayload: { notiz: 'Rost' } })

  // Marks the last edit as coming from another device, so the question names that device instead
  // of another window.
  await db.estimates.update(id, { lastEditedByDeviceId: 'pdr-hall' })
  // The answer is a list, here with one entry for the one question asked.
  vi.mocked(askWhichValues).mockResolvedValueOnce(['own'])
  const { rego, estimatePayload } = await saveAndRead()
  expect(askWhichValues).toHaveBeenLastCalledWith([expect.objectContaining({ who: 'Halle' })])
  expect([rego, estimatePayload?.notiz]).toEqual(['ZH 12345', 'Rost'])
  // The log entry may arrive after the save has returned, hence the wait.
  await vi.waitFor(async () => {
    const logs = await auditService.getLogsForEntity('estimate', id)
    expect(logs.map(({ summary }) => summary)).toContain(
      'KOST-001 | Kennzeichen: «ZH 12345» statt «ZH 12354»',
    )
  })
  // The plate that lost is not gone: the version kept before the save still holds it.
  const [version] = await auditService.getVersionsForEntity('estimate', id)
  expect(await decodeDocumentVersionSnapshot(version)).toMatchObject({
    estimatePayload: { vehicle: { licensePlate: 'ZH 12354' } },
  })
})

test('a job that was deleted meanwhile comes back with its photos, and what was typed wins over old copies', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  await estimateRepo.change(id, (job) => ({ ...job, status: 'In Arbeit' }))
  await estimateRepo.savePhoto({ id: 'photo', estimateId: id })
  await openRecordInEditor(id)
  // The photos may arrive after the job has opened. Removing the record before they are in the
  // editor would leave nothing to bring back.
  await vi.waitFor(() => expect(useOpenJob.getState().attachedPhotos).toHaveLength(1))
  const old = await estimateRepo.get(id)
  await estimateRepo.remove(id)
  changeEstimate(setPlate('ZH 12345'))
  const back = await saveAndRead()
  expect(back).toMatchObject({ status: 'In Arbeit', rego: 'ZH 12345' })
  expect((await estimateRepo.readAttachments(id)).photos).toHaveLength(1)
  // An old copy from before the deletion may still be merged in later. The job that came back must
  // win in full, without a conflict.
  expect(old && mergeCopies('estimates', old, back)).toEqual({ record: back, conflicts: [] })
})

test('what is stored while the user is asked counts too, unless it has to be asked itself', async () => {
  openNewJob()
  const { id, totalCHF } = await saveAndRead()
  await changeElsewhere(id, setPlate('ZH 12354'))
  changeEstimate(setPlate('ZH 12345'))
  // Stores a further change while the question is open and then answers with 'own', so the answer
  // may rest on a state that is already outdated.
  const answerAfter = (change: (job: JobPayload) => JobPayload) =>
    vi.mocked(askWhichValues).mockImplementationOnce(async () => {
      await changeElsewhere(id, change)
      return ['own']
    })
  vi.spyOn(console, 'error').mockImplementationOnce(() => undefined)
  // The third plate is not the one the user was asked about, so his answer cannot settle it. The
  // save stops and tells him instead of overwriting it.
  answerAfter(setPlate('ZH 99999'))
  expect(await saveCurrentEstimate()).toBeUndefined()
  expect(noticeTarget.get()?.text).toContain('inzwischen geändert')

  // The dents do not conflict with anything typed here, so they are merged without a further
  // question, and the editor takes them over along with the store.
  answerAfter(dents(40))
  const saved = await saveAndRead()
  expect(saved.rego).toBe('ZH 12345')
  expect(saved.totalCHF).toBeGreaterThan(totalCHF ?? 0)
  expect(useOpenJob.getState().currentEstimate.panels).toEqual(saved.estimatePayload?.panels)
})

test('a note changes no customer on other devices, though the job takes over what is known of him', async () => {
  const knowCustomer = (city: string, updatedAt: number) => {
    const customer = { id: 'c', company: 'Garage', deliveryAddress: { city }, updatedAt }
    useMasterLists.setState({ customers: [customer] })
  }
  knowCustomer('Zug', 1)
  openNewJob({ customerId: 'c' })
  await saveAndRead()
  // The first round repeats the known customer, the second brings a new city with a later
  // `updatedAt`. The snapshot follows in both, but the stamps may name just the note: a stamped
  // customer would count as an edit made here and could win over other devices.
  for (const [index, city] of ['Zug', 'Bern'].entries()) {
    knowCustomer(city, index + 1)
    changeEstimate((job) => ({ ...job, notiz: city }))
    const { customerSnapshot, stamps } = await saveAndRead()
    expect(customerSnapshot?.deliveryAddress?.city).toBe(city)
    expect(Object.keys(stamps?.changes ?? {})).toEqual(['', 'notiz'])
  }
})

test('the value of the others can be taken over', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  await changeElsewhere(id, setPlate('ZH 12354'))
  changeEstimate((job) => setPlate('ZH 12345')({ ...job, notiz: 'Rost' }))
  // Choosing the other value settles the plate alone; the note typed here is still stored.
  vi.mocked(askWhichValues).mockResolvedValueOnce(['other'])
  const { rego, estimatePayload } = await saveAndRead()
  expect([rego, estimatePayload?.notiz]).toEqual(['ZH 12354', 'Rost'])
})

test('the history tells what was saved', async () => {
  openNewJob()
  const { id } = await saveAndRead()
  // A job that was mailed turns the later edit into a warning, with a remark in its summary.
  await estimateRepo.change(id, (job) => ({ ...job, emailSentAt: 'yesterday' }))
  changeEstimate(dents(40))
  await saveCurrentEstimate()
  // The entries are written apart from the save, so the test waits for both before it checks their
  // order, newest first.
  await vi.waitFor(async () => expect(await auditService.countLogs()).toBe(2))
  const logs = await auditService.getLogsForEntity('estimate', id)
  expect(logs.map(({ eventName, severity, summary }) => [eventName, severity, summary])).toEqual([
    [
      'document.edited',
      'warning',
      expect.stringMatching(/^KOST-001 bearbeitet \(nach Versand\) \| CHF [\d.]+ → CHF [\d.]+$/),
    ],
    ['document.created', 'info', expect.stringMatching(/^KOST-001 erstellt \| CHF [\d.]+$/)],
  ])
})

test('a saved job is shown in its list, unless there is more to do in the editor', async () => {
  // The callback runs after the save has started and before it ends, which is the moment when
  // typing or opening another job has to keep the editor in view.
  const saveInEditor = async (whileSaving?: () => void, suppressNavigation = false) => {
    showView('main')
    const saving = saveCurrentEstimate({ suppressNavigation })
    whileSaving?.()
    const id = await saving
    return { ...useNavigation.getState(), id }
  }
  openNewJob({ documentType: 'arbeitsrapport' })
  expect((await saveInEditor(undefined, true)).activeView).toBe('main')
  const typeOn = () => changeEstimate((job) => ({ ...job, notiz: 'x' }))
  expect((await saveInEditor(typeOn)).activeView).toBe('main')
  expect((await saveInEditor(openNewJob)).activeView).toBe('main')

  // Nothing happens during this save, so the view may change. The job is the one opened by the
  // call before, a cost estimate and no longer the work report, which is why that tab is expected.
  const { id, ...place } = await saveInEditor()
  expect(place).toMatchObject({
    activeView: 'documents',
    activeDocumentTab: 'kostenvoranschlag',
    highlightDocumentId: id,
  })
})

// Each row gives the settings at the first save, the entries, the later settings and the total
// that has to stay. For the parking job 290 plus 8.1 % VAT is 313.49, rounded to 313.50; at the
// later 19 % it would be about 345.
test.each<[string, AppSettings, JobPayload, AppSettings, number]>([
  ['a Swiss hail job', {}, {}, { region: 'DE', vatRate: 19 }, 395],
  [
    'a Swiss parking job',
    {},
    { jobType: 'PARKSCHADEN', parkPricingMode: 'FLAT', parkFlatPriceCHF: 290 },
    { region: 'DE', vatRate: 19 },
    313.5,
  ],
  [
    'an Austrian job',
    { region: 'AT', hourlyRate: 160, vatRate: 20, kleinmaterialPercent: 2 },
    { profileId: 'austrian_2025' },
    { kleinmaterialPercent: 10 },
    223.26,
  ],
])('%s keeps its price and currency when the business changes', async (...row) => {
  const [, own, entries, change, totalCHF] = row
  editSettings((now) => ({ ...now, ...own }))
  openNewJob(entries)
  const { id, region } = await saveAndRead()
  editSettings((now) => ({ ...now, ...change }))
  await openRecordInEditor(id)
  changeEstimate((job) => ({ ...job, notiz: 'Rost am Dach' }))
  expect(await saveAndRead()).toMatchObject({ region, totalCHF })
})

test('a job that was sent in euros stays there when the Swiss tables are billed in francs', async () => {
  editSettings((now) => ({ ...now, region: 'DE', vatRate: 19 }))
  openNewJob({ profileId: 'vffs-2025' })
  const job = await saveAndRead()
  editSettings((now) => ({ ...now, swissHailBillingCurrency: 'CHF' }))
  const saveAgain = async (emailSentAt: string | undefined) => {
    // Both runs start from the same first record and differ just in `emailSentAt`, so the second
    // owes nothing to the outcome of the first.
    await estimateRepo.save({ ...job, emailSentAt })
    await openRecordInEditor(job.id)
    changeEstimate((entries) => ({ ...entries, notiz: 'Rost am Dach' }))
    return (await saveAndRead()).currencyOverride?.code
  }
  // A job that was mailed keeps its currency without an override; one that was not follows the new
  // setting to francs.
  expect(await saveAgain('2026-05-02T08:00:00Z')).toBeUndefined()
  expect(await saveAgain(undefined)).toBe('CHF')
})

test('the report of a subcontractor is paid as it stands after a change, and what was paid stays', async () => {
  useSettings.setState({ region: 'CH', hourlyRate: 145 })
  openNewJob({ documentType: 'arbeitsrapport' })
  const { id } = await saveAndRead()
  const importedAt = '2026-05-01T08:00:00.000Z'
  const originatedBySub = {
    ...{ importedAt, workWrittenAt: importedAt },
    assignmentTerms: { paymentModel: { type: 'percentage', percentage: 80 } as const },
  }
  await estimateRepo.change(id, (job) => ({ ...job, originatedBySub }))
  await openRecordInEditor(id)
  // Saving without an edit must not look like a correction of the subcontractor's work.
  const untouched = await saveAndRead()
  expect(isSubCorrectionPending(untouched)).toBe(false)

  changeEstimate(dents(60))
  const changed = await saveAndRead()
  const owed = computeVonSubAmount(changed).amount
  // One decimal of precision allows a gap of less than 0.05, enough for an amount rounded to five
  // centimes.
  expect(owed).toBeCloseTo(0.8 * (changed.originatedBySub?.jobExtras?.netAfterDiscount ?? 0), 1)
  expect(isSubCorrectionPending(changed)).toBe(true)

  await estimateRepo.change(id, (job) => ({
    ...job,
    originatedBySub: { ...job.originatedBySub, paidAt: importedAt, paidAmount: owed },
  }))
  // Opened again so that the editor knows of the payment before the next change.
  await openRecordInEditor(id)
  changeEstimate(dents(90))
  const afterPayment = await saveAndRead()
  // The amount due stays at what was paid, while the delta is worked out from the newer figures
  // that wait beside it.
  expect(getVonSubDue(afterPayment).amount).toBe(owed)
  expect(computeVonSubPaymentDelta(afterPayment)?.currentAmount).toBeGreaterThan(owed)
})
