/*
 * Saves jobs through the editor and checks what becomes of their invoices: whether they follow in
 * price, customer and plate, or stay and say why. A test opens a stored job, changes its entries
 * and saves, and the save reaches invoicing through the port set with attachBilling. Confirmations
 * and toasts are mocked, so a test answers a question through showConfirm and reads its text from
 * the last call. Facts such as a payment are often written straight into the table, to put an
 * invoice into a state without going through the steps that lead there.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { noticeTarget } from '../../dialogs/notice'
import { loadPrintedLines } from '../../documents/invoicePdf/printedLines'
import { getCurrencyFormat } from '../../engine/currencies'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { newJob } from '../../jobs/newJob'
import { openRecordInEditor } from '../../jobs/openRecord'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { attachBilling } from '../../jobs/saving/billingPort'
import type { CustomerRecord } from '../../records/types/customer'
import type { JobPayload } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { changeEstimate, putInEditor } from '../../state/openJob'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { createInvoiceQuestion, invoiceCancellation } from '../questions'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { freshBillingForEachTest } from '../testBilling'
import { billingOfSaves } from './billingOfSaves'
import { createSingleInvoice } from './billJob'
import { createInvoiceFromJobs } from './createInvoice'

// Vitest lifts these mocks above the imports, so the modules under test get them too.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

freshBillingForEachTest({ region: 'CH', vatRate: 8.1, hourlyRate: 145 })
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // The reset also drops single answers that an earlier test queued but never used. From here on
  // the user says yes unless a test queues a no.
  vi.mocked(showConfirm).mockReset().mockResolvedValue(true)
  // Attached anew for each test, because the last one swaps it for a loader that fails.
  attachBilling(async () => billingOfSaves)
  // The notice and the pending replacement are module state and would otherwise reach into the
  // next test.
  noticeTarget.close()
  pendingReplacementInvoice.close()
})

/**
 * Just the roof changes, and medium and large go to 0, so the price depends on the number of small
 * dents: 20 in a new job, 60 for a dearer one.
 */
const dents = (small: number) => (job: JobPayload) => ({
  ...job,
  panels: job.panels?.map((panel) =>
    panel.id === 'roof' ? { ...panel, dentSizes: { small, medium: 0, large: 0 } } : panel,
  ),
})

/**
 * Also serves to leave a job: it puts another one into the editor in its place.
 */
async function saveNewJob() {
  const entries = dents(20)(newJob('HAGEL', useSettings.getState()))
  putInEditor({ currentEstimate: { ...entries, documentType: 'arbeitsrapport' } })
  return (await saveCurrentEstimate()) ?? ''
}

async function billNewJob() {
  const jobId = await saveNewJob()
  const invoice = await createInvoiceFromJobs([jobId])
  return { jobId, invoiceId: invoice?.id ?? '' }
}

/**
 * Gives the id of the job, or undefined when the save was stopped.
 */
async function saveWith(jobId: string, change: (job: JobPayload) => JobPayload) {
  await openRecordInEditor(jobId)
  changeEstimate(change)
  return saveCurrentEstimate()
}

const totalOf = async (jobId: string) => (await estimateRepo.get(jobId))?.totalCHF
const grossOf = async (id: string) => (await estimateRepo.getInvoice(id))?.totals?.gross

test('the invoice asks for the total of the job, and follows its price', async () => {
  const { jobId, invoiceId } = await billNewJob()
  const first = await totalOf(jobId)
  expect(await grossOf(invoiceId)).toBe(first)

  // A note doesn't touch the price, so the user isn't asked.
  await saveWith(jobId, (job) => ({ ...job, notiz: 'Rost am Dach' }))
  expect(showConfirm).not.toHaveBeenCalled()

  // Now the customer has the invoice, so the change of price needs a yes and is marked as made
  // after sending.
  await db.invoices.update(invoiceId, { emailSentAt: '2026-01-05' })
  await saveWith(jobId, dents(60))
  expect(showConfirm).toHaveBeenCalledOnce()
  expect(await totalOf(jobId)).toBeGreaterThan(first ?? 0)
  expect(await grossOf(invoiceId)).toBe(await totalOf(jobId))
  expect(await estimateRepo.getInvoice(invoiceId)).toMatchObject({
    currentVersion: 2,
    changedAfterSend: true,
  })
})

test('a bill that a principal has stays, and nobody is told that it follows', async () => {
  const { jobId, invoiceId } = await billNewJob()
  // As a sub_invoice it is left alone by recalculateLinkedInvoice, which returns before it works
  // out an amount and gives no reason to show.
  await db.invoices.update(invoiceId, { invoiceSubType: 'sub_invoice', emailSentAt: '2026-01-05' })
  const billed = await grossOf(invoiceId)
  vi.mocked(showToast).mockClear()
  await saveWith(jobId, dents(60))
  expect(await grossOf(invoiceId)).toBe(billed)
  // Toasts without an action are dropped, which leaves the labels of the buttons that were
  // offered.
  const offers = vi.mocked(showToast).mock.calls.flatMap(([{ action }]) => action?.label ?? [])
  expect(offers).not.toContain('Erneut senden')
})

test('a job that was changed and left is billed at its new price', async () => {
  const jobId = await saveNewJob()
  const first = await totalOf(jobId)
  await openRecordInEditor(jobId)
  changeEstimate(dents(60))
  // The 60 dents were never saved. Another job takes over the editor, and billing has to bring the
  // entries left behind into the stored job first.
  await saveNewJob()
  vi.spyOn(createInvoiceQuestion, 'ask').mockResolvedValue(true)
  await createSingleInvoice(jobId)
  const { invoiceId = '' } = (await estimateRepo.get(jobId)) ?? {}
  expect(await totalOf(jobId)).toBeGreaterThan(first ?? 0)
  expect(await grossOf(invoiceId)).toBe(await totalOf(jobId))
})

test('its invoice goes out at the new price too, and not at all where nobody wants that', async () => {
  const { jobId, invoiceId } = await billNewJob()
  const billed = await grossOf(invoiceId)
  await openRecordInEditor(jobId)
  changeEstimate(dents(60))
  await saveNewJob()
  // This no holds for one question, so the second attempt below gets the usual yes.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  expect(await saveEntriesOfInvoices(invoiceId)).toBe(false)
  expect(await grossOf(invoiceId)).toBe(billed)
  expect(await saveEntriesOfInvoices(invoiceId)).toBe(true)
  expect(await grossOf(invoiceId)).toBeGreaterThan(billed ?? 0)
})

test('the price of a paid job stays, and a credited invoice says why it does not follow', async () => {
  const { jobId, invoiceId } = await billNewJob()
  const first = await totalOf(jobId)
  await db.invoices.update(invoiceId, { invoiceStatus: 'Rechnung bezahlt' })
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  // Without a yes the save of a paid job stops, and the job itself keeps its old price.
  expect(await saveWith(jobId, dents(60))).toBeUndefined()
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].message).toContain('RE-001 gesperrt')
  expect(await totalOf(jobId)).toBe(first)

  await db.invoices.update(invoiceId, {
    invoiceStatus: 'Rechnung erstellt',
    creditedByInvoiceId: 'g',
  })
  // Unlike the paid case the job is saved here. Its invoice stays at the old amount, and a notice
  // gives the reason.
  expect(await saveWith(jobId, dents(60))).toBe(jobId)
  expect(noticeTarget.get()?.text).toContain('gutgeschrieben')
  expect(await grossOf(invoiceId)).toBe(first)
})

test('a billed report never becomes an estimate', async () => {
  const { jobId } = await billNewJob()
  const toEstimate = (job: JobPayload) =>
    ({ ...job, documentType: 'kostenvoranschlag' }) satisfies JobPayload
  // Stopped with a notice that names the invoice; the job keeps its report number.
  expect(await saveWith(jobId, toEstimate)).toBeUndefined()
  expect(noticeTarget.get()?.text).toContain('mit Rechnung RE-001 verrechnet')
  expect((await estimateRepo.get(jobId))?.reportNumber).toBe('ARB-001')
})

test('a draft that can not follow its jobs says why', async () => {
  const { jobId, invoiceId } = await billNewJob()
  // A row with nothing but a currency is enough to disagree with the job in francs.
  await db.estimates.add({ id: 'abroad', currencyOverride: getCurrencyFormat('EUR') })
  // Without its number the invoice is a draft, whose currency is found from its jobs anew. An
  // issued one would keep its own currency and not run into the conflict.
  await db.invoices.update(invoiceId, { invoiceNumber: '', jobIds: [jobId, 'abroad'] })
  await saveWith(jobId, dents(60))
  expect(noticeTarget.get()?.text).toContain('unterschiedlichen Währungen')
})

/**
 * The city is the id, so the address on an invoice tells whose it is.
 */
const fleet = (id: string, kostenStellNr: string): CustomerRecord => ({
  id,
  company: `Flotte ${id}`,
  kostenStellNr,
  billingAddress: { street: 'Ring 1', postalCode: '8000', city: id },
  paymentTermsDays: 45,
})
const goTo = (customerId: string) => (job: JobPayload) => ({ ...job, customerId })
const readQuestion = () => vi.mocked(showConfirm).mock.lastCall?.[0]

test('an invoice that nobody has yet goes to the customer who was meant', async () => {
  // The two differ in cost centre and city, so anything left over from Basel would show on the
  // invoice for Bern.
  useMasterLists.setState({ customers: [fleet('Basel', ''), fleet('Bern', '4711')] })
  const { jobId, invoiceId } = await billNewJob()
  await saveWith(jobId, goTo('Basel'))
  await saveWith(jobId, goTo('Bern'))
  expect(readQuestion()?.message).toContain('RE-001 geht danach an Flotte Bern')
  // The invoice goes along with the job, so there is no other way to offer.
  expect(readQuestion()).not.toHaveProperty('instead')
  const invoice = await estimateRepo.getInvoice(invoiceId)
  expect(invoice).toMatchObject({
    invoiceNumber: 'RE-001',
    customerId: 'Bern',
    customerName: 'Flotte Bern',
    customerSnapshot: { billingAddress: { city: 'Bern' } },
    kostenStellNr: '4711',
    paymentTermsDays: 45,
    totals: { gross: await totalOf(jobId) },
  })
  // takeNewRecipient clears the due date before it lays the details of the new customer over it,
  // so a date found here was set for Bern.
  expect(invoice?.dueDate).toBeDefined()

  // A job that has lost its customer names nobody to bill, so the invoice stays with the last one.
  await saveWith(jobId, (job) => ({ ...job, customerId: null }))
  expect(readQuestion()?.message).toContain('RE-001 bleibt auf Flotte Bern ausgestellt')
  expect((await estimateRepo.getInvoice(invoiceId))?.customerId).toBe('Bern')
})

// Each fact breaks one condition of takeNewRecipient: the customer has the invoice, its balance is
// no longer open, or its currency is not that of the job.
test.each<[string, Partial<InvoiceRecord>]>([
  ['was mailed', { emailSentAt: '2026-01-05' }],
  ['is paid in part', { actualPaymentAmount: 10 }],
  ['is in another currency', { currency: 'EUR' }],
])('an invoice that %s keeps its customer, and can be replaced', async (_, facts) => {
  useMasterLists.setState({ customers: [fleet('Basel', ''), fleet('Bern', '4711')] })
  const { jobId, invoiceId } = await billNewJob()
  // Has to come before the fact is stored, since the invoice can move to Basel just as long as it
  // is free.
  await saveWith(jobId, goTo('Basel'))
  await db.invoices.update(invoiceId, facts)
  await saveWith(jobId, goTo('Bern'))
  expect(readQuestion()?.message).toContain('RE-001 bleibt auf Flotte Basel ausgestellt')
  expect((await estimateRepo.getInvoice(invoiceId))?.customerId).toBe('Basel')

  readQuestion()?.instead?.onClick()
  // The cancellation opens some time after the click, so the test waits for it.
  await vi.waitFor(() => expect(invoiceCancellation.get()).toMatchObject({ after: 'edit' }))
  // Closed by hand, as beforeEach doesn't close this question.
  invoiceCancellation.close()
})

test('an invoice that was cancelled for a change is made anew by the save of its own job', async () => {
  const { jobId, invoiceId } = await billNewJob()
  await cancelInvoice(invoiceId, 'Falsche Dellen', 'edit')
  // Another job is saved while the replacement is pending. It must not set it off, so the count
  // stays at 1.
  await saveNewJob()
  expect(await db.invoices.count()).toBe(1)

  await saveWith(jobId, dents(60))
  const [replacement] = await estimateRepo.findInvoicesForJobs([jobId])
  expect(replacement).toMatchObject({
    invoiceNumber: 'RE-002',
    replacesInvoiceNumber: 'RE-001',
    totals: { gross: await totalOf(jobId) },
  })
  // Used up by the save, or the next one would replace the invoice again.
  expect(pendingReplacementInvoice.get()).toBeNull()
})

const withPlate = (licensePlate: string) => (job: JobPayload) => ({
  ...job,
  vehicle: { ...job.vehicle, licensePlate },
})

/**
 * Reads the plate as it would be printed, not as the job has it: after some changes the two must
 * differ.
 */
async function readPlate(invoiceId: string) {
  const invoice = await estimateRepo.getInvoice(invoiceId)
  const [line] = invoice ? await loadPrintedLines(invoice, undefined) : []
  return line?.stored.rego
}

/**
 * Goes through changeStoredInvoice, unlike the bare table updates elsewhere, so that what it keeps
 * with a mailed invoice is stored as well.
 */
const mail = (id: string) =>
  changeStoredInvoice(id, {
    right: 'always',
    change: (invoice) => ({ ...invoice, emailSentAt: '2026-01-05' }),
    event: () => undefined,
  })

test('a corrected plate is asked about, and reaches the invoice that the customer has as a whole', async () => {
  const { jobId, invoiceId } = await billNewJob()
  await saveWith(jobId, withPlate('ZH 1'))
  await mail(invoiceId)
  // mockClear forgets the calls but keeps the general yes, so the no counts for the first attempt
  // alone.
  vi.mocked(showConfirm).mockClear().mockResolvedValueOnce(false)
  expect(await saveWith(jobId, withPlate('ZH 2'))).toBeUndefined()
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].message).toContain('am 05.01.2026 per E-Mail')
  expect(await readPlate(invoiceId)).toBe('ZH 1')

  // The same change with a yes: the printed plate follows, and sending again is offered.
  await saveWith(jobId, withPlate('ZH 2'))
  expect(await readPlate(invoiceId)).toBe('ZH 2')
  expect(await estimateRepo.getInvoice(invoiceId)).toHaveProperty('changedAfterSend', true)
  expect(vi.mocked(showToast).mock.calls.map(([{ action }]) => action?.label)).toContain(
    'Erneut senden',
  )
})

test.each(['credited', 'cancelled', 'mailed by an earlier release'])(
  'an invoice that was %s keeps the plate that the customer has read',
  async (what) => {
    const { jobId, invoiceId } = await billNewJob()
    await saveWith(jobId, withPlate('ZH 1'))
    // The cancelled invoice was never mailed, so the cancellation alone has to hold the plate.
    if (what === 'cancelled') await cancelInvoice(invoiceId, 'Falscher Kunde', 'nothing')
    else await mail(invoiceId)
    const fields = { creditedByInvoiceId: 'g' }
    if (what === 'credited') await db.invoices.update(invoiceId, fields)
    if (what.startsWith('mailed')) {
      // Without fixedNames the old plate has to be found in another way. The invoice is credited
      // as well in this case.
      await db.invoices.update(invoiceId, { ...fields, fixedNames: undefined })
    }
    // The job takes the new plate in any case; just the invoice keeps the old one.
    expect(await saveWith(jobId, withPlate('ZH 2'))).toBe(jobId)
    expect(await readPlate(invoiceId)).toBe('ZH 1')
  },
)

test('a bill that can not follow its job because the program was renewed meanwhile says so', async () => {
  const { jobId, invoiceId } = await billNewJob()
  const billed = await grossOf(invoiceId)
  vi.spyOn(console, 'error').mockReturnValue()
  vi.spyOn(console, 'warn').mockReturnValue()
  // The port is loaded on demand, and here loading fails, as it does when a module is no longer on
  // the server.
  attachBilling(() => Promise.reject(new Error('404')))
  await saveWith(jobId, dents(40))
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ tone: 'error', text: 'Rechnung: Das hat nicht geklappt. 404' }),
  )
  expect(await grossOf(invoiceId)).toBe(billed)

  // The next save tries again.
  attachBilling(async () => billingOfSaves)
  // One dent more, so that this save has a new price to pass on. The invoice then catches up with
  // both changes.
  await saveWith(jobId, dents(41))
  expect(await grossOf(invoiceId)).toBe(await totalOf(jobId))
})
