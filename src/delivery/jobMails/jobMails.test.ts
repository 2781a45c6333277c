/*
 * Runs the single and the bulk job mail against a fake IndexedDB and a stubbed fetch, up to the
 * draft that is shown. The tests save jobs, call emailJobPDF or emailBulkPDFs and read the draft
 * from shownMail; a report is printed when its getFile is called, so tests about print content
 * call it themselves. Draft, notice and stubbed fetch outlive a test, so afterEach clears them to
 * keep one test from seeing what another left.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeNotice, noticeTarget } from '../../dialogs/notice'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { CustomerSnapshot, EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { customerWanted } from '../../state/customerWanted'
import { useOpenJob } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings } from '../../storage/stores/settings'
import { closeMail, shownMail } from '../compose/openMails'
import { emailBulkPDFs } from './emailBulkPDFs'
import { emailJobPDF } from './emailJobPDF'

freshDatabaseForEachTest()

const ANNA = { surname: 'Müller', email: 'anna@example.com' }
const ORIGIN = { auftraggeberId: 'p', senderEmail: 'principal@example.com' }

type Job = Partial<EstimateRecord> & { payload?: JobPayload; customer?: CustomerSnapshot }

/**
 * The later spreads win, so a test can replace the report number or add to the payload while the
 * other defaults stay.
 */
const save = (id: string, { payload, customer = ANNA, ...job }: Job = {}) =>
  estimateRepo.save({
    id,
    reportNumber: `R-${id}`,
    customerSnapshot: customer,
    estimatePayload: { documentType: 'arbeitsrapport', documentDate: '2025-05-02', ...payload },
    ...job,
  })

beforeEach(() => vi.stubGlobal('fetch', answerWithPdf))
afterEach(() => {
  vi.useRealTimers()
  closeMail(shownMail.get()?.id ?? '')
  closeNotice()
  vi.unstubAllGlobals()
})

/**
 * '+' marks what goes along, '-' what is just offered.
 */
const listAttachments = () =>
  shownMail.get()?.draft.attachments.map(({ label, isTicked }) => (isTicked ? '+' : '-') + label)

const INSURED = { vehicle: { insurance: 'Helvetia' } }

test('the insurer report goes along; what else there is can be added', async () => {
  // An insurer on the job makes his report the main one; attachRapportKunde is what ticks the
  // customer's beside it.
  const customer = { ...ANNA, attachRapportKunde: true }
  await save('1', { customer, payload: { discountUsed: 10, ...INSURED } })
  const document = { estimateId: '1', filename: 'Police.pdf', blob: new Blob(['x']) }
  await estimateRepo.saveDocument({ id: 'd', category: 'insurance', ...document })
  await estimateRepo.savePhoto({ id: 'f', estimateId: '1', compressedDataUrl: 'data:,x' })
  await emailJobPDF('1')
  expect(listAttachments()).toEqual([
    '+Arbeitsrapport R-1',
    '+Arbeitsrapport R-1 (Kunde)',
    '-Alle Fotos (1) – ZIP',
    '-Versicherung',
  ])
  expect(shownMail.get()?.draft).toMatchObject({ to: 'anna@example.com' })
})

test('without an insurer the customer gets the price that he agreed to', async () => {
  // The main report's label names no variant, so the request body is searched for the word that
  // tells which one was printed.
  const printed: string[] = []
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    printed.push(/- (Kunde|Versicherung)/.exec(body)?.[1] ?? '')
    return answerWithPdf()
  })
  await save('1', { payload: { discountUsed: 10 } })
  await save('2', { payload: { discountUsed: 10, ...INSURED } })

  await emailJobPDF('1')
  expect(listAttachments()).toEqual(['+Arbeitsrapport R-1', '-Arbeitsrapport R-1 (Versicherung)'])
  await shownMail.get()?.draft.attachments[0]?.getFile()
  closeMail(shownMail.get()?.id ?? '')

  await emailBulkPDFs(['1', '2'])
  expect(listAttachments()).toEqual([
    '+Arbeitsrapport R-1',
    '-Arbeitsrapport R-1 (Versicherung)',
    '+Arbeitsrapport R-2',
    '-Arbeitsrapport R-2 (Kunde)',
  ])
  for (const { getFile } of shownMail.get()?.draft.attachments ?? []) await getFile()
  // The first 'Kunde' is from the single mail. The bulk mail then prints four: job 1 customer
  // before insurer, job 2 insurer before customer, as its insurer makes that report the main one.
  expect(printed).toEqual(['Kunde', 'Kunde', 'Versicherung', 'Versicherung', 'Kunde'])
})

test('an address that was typed by hand is proposed again', async () => {
  // The customer has no address, so the one that the job was last sent to is left to propose.
  await save('1', { customer: { surname: 'Müller' }, emailSentTo: 'typed@example.com' })
  await emailJobPDF('1')
  expect(shownMail.get()?.draft.to).toBe('typed@example.com')
})

test('a job that changes while its mail is on screen goes out as it is then', async () => {
  const printed: string[] = []
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    printed.push(/ZH \d/.exec(body)?.[0] ?? '')
    return answerWithPdf()
  })
  await save('1', { payload: { vehicle: { licensePlate: 'ZH 1' } } })
  await emailJobPDF('1')
  const [report] = shownMail.get()?.draft.attachments ?? []
  await report?.getFile()
  // printReport compares updatedAt, so the clock moves on a second to give the second save a
  // different one.
  vi.setSystemTime(Date.now() + 1000)
  await save('1', { payload: { vehicle: { licensePlate: 'ZH 2' } } })
  await report?.getFile()
  await report?.getFile()
  // Three calls, two prints: the third finds the job unchanged and reuses the file.
  expect(printed).toEqual(['ZH 1', 'ZH 2'])
})

test('no letter brings an estimate that another window has cancelled or accepted meanwhile', async () => {
  const payload: JobPayload = { documentType: 'kostenvoranschlag' }
  // The first change trips the check for a cancelled status, the second alters the number in the
  // label that refuseOutdated compares.
  for (const change of [{ status: 'Storniert' as const }, { reportNumber: 'ARB-1' }]) {
    await save('1', { status: 'Entwurf', payload })
    await emailJobPDF('1')
    const [report] = shownMail.get()?.draft.attachments ?? []
    // Passes before the change, so the refusal below comes from the change alone.
    expect(await report?.getFile()).toBeTruthy()
    await save('1', { status: 'Entwurf', payload, ...change })
    await expect(report?.getFile()).rejects.toThrow('inzwischen geändert')
    closeMail(shownMail.get()?.id ?? '')
  }
})

test('who has entered neither a company nor a name is told so before his papers go out', async () => {
  const readWarning = async (settings: AppSettings) => {
    editSettings((now) => ({ ...now, ...settings }))
    await emailJobPDF('1')
    const { warning } = shownMail.get()?.draft ?? {}
    closeMail(shownMail.get()?.id ?? '')
    return warning
  }
  await save('1')
  expect(await readWarning({ company: ' ' })).toContain(
    'Einstellungen › Betrieb › Unternehmensdaten',
  )
  // The blank company from the call before is still set, so a surname alone is enough.
  expect(await readWarning({ surname: 'Meier' })).toBeUndefined()
})

test('a job without a customer opens where he is chosen', async () => {
  // Saved without the helper, which would put in ANNA as the customer.
  await estimateRepo.save({ id: '1', estimatePayload: { documentType: 'arbeitsrapport' } })
  await emailJobPDF('1')
  expect(shownMail.get()).toBeUndefined()
  expect(customerWanted.get()).toBe('1')
  // Opening the job may finish after emailJobPDF has returned, hence the wait.
  await vi.waitFor(() => expect(useOpenJob.getState().currentEstimateId).toBe('1'))
})

test('a copy is marked and offers stored documents only', async () => {
  await save('1', { payload: { discountUsed: 10 } })
  await emailJobPDF('1', { asCopy: true, withDiscount: true })
  // The discount would otherwise bring a second report into the list; a copy leaves it out.
  expect(listAttachments()).toEqual(['+Arbeitsrapport R-1'])
  const { subject, badge, attachments } = shownMail.get()?.draft ?? {}
  expect([subject, badge]).toEqual(['Kopie: Arbeitsrapport R-1', 'KOPIE'])
  expect(attachments?.[0]?.filename).toBe('2025-05-02 - Kunde - Kopie.pdf')
})

test.each([
  ['may hear from us', {}, 'anna@example.com'],
  ['may not', { permissions: { noCustomerContact: true } }, ''],
])('a principal gets the copy of a report; his customer %s', async (_, more, cc) => {
  const payload: JobPayload = { documentType: 'sub_arbeitsrapport' }
  await save('1', { payload, subJobOrigin: { ...ORIGIN, ...more } })
  // Without asCopy a job billed to the principal goes to tellOfWork and does not reach this draft.
  await emailJobPDF('1', { asCopy: true })
  expect(shownMail.get()?.draft).toMatchObject({ to: 'principal@example.com', cc })
})

test('documents that can not be read are named, and the mail goes without them', async () => {
  await save('1')
  vi.spyOn(console, 'error').mockReturnValue()
  vi.spyOn(estimateRepo, 'getDocumentsForEstimate').mockRejectedValue(new Error('broken'))
  await emailJobPDF('1')
  expect(listAttachments()).toEqual(['+Arbeitsrapport R-1'])
  expect(shownMail.get()?.draft.warning).toMatch(/^Die gespeicherten Dokumente von R-1/)
})

test('a changed report says so before the mail says goodbye', async () => {
  // '$&' means the matched text in a String.replace replacement, so this note shows whether it is
  // put in literally.
  await save('1', { subDeviationRapportModified: true, subDeviationChangeNote: 'Dach $& Haube' })
  await emailJobPDF('1')
  const parts = shownMail.get()?.draft.body.split('\n\n') ?? []
  const notice = parts.findIndex((part) => part.includes('Dach $& Haube'))
  expect(parts[notice + 1]).toMatch(/^Freundliche Grüsse/)
})

test('several jobs go in one mail; those of principals stay behind and are named', async () => {
  await save('1')
  // Counted in the notice and left out of the mail, though it still takes part in the check for a
  // common customer.
  await save('2', { payload: { documentType: 'sub_arbeitsrapport' }, subJobOrigin: ORIGIN })
  await save('3')
  await emailBulkPDFs(['1', '2', '3'])
  expect(listAttachments()).toEqual(['+Arbeitsrapport R-1', '+Arbeitsrapport R-3'])
  expect(shownMail.get()?.draft.subject).toBe('Arbeitsrapport R-1, R-3')
  expect(noticeTarget.get()?.text).toMatch(/^1 Sub-Rapport/)
})

test('one mail never goes to two customers', async () => {
  await save('1')
  await save('2', { customer: { surname: 'Hofer', email: 'hofer@example.com' } })
  // The fault is thrown before a draft is proposed, so nothing may be on screen afterwards.
  await expect(emailBulkPDFs(['1', '2'])).rejects.toThrow('desselben Kunden')
  expect(shownMail.get()).toBeUndefined()
})
