/*
 * Runs the mails about finished work from the job to the stored invoice, against an in-memory
 * IndexedDB and a stubbed `fetch`. A test receives jobs as a principal would hand them over,
 * starts the sending, takes the mails from `shownMail` one after the other and sends or skips
 * them. It then looks at the stored jobs and invoices, at the printed pages or at the questions
 * that were asked. The tests share the server switch and the list of printed pages, so hooks and
 * helpers have to be used in the order shown.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeMail, shownMail } from '../../delivery/compose/openMails'
import { emailInvoicePDF } from '../../delivery/invoiceMails/emailInvoicePDF'
import { emailInvoices } from '../../delivery/invoiceMails/emailInvoices'
import { openNextMail } from '../../delivery/openNextMail'
import { changeNoteQuestion } from '../../delivery/principalMails/changeNoteQuestion'
import { markPrincipalTold } from '../../delivery/principalMails/markPrincipalTold'
import { sendDraft } from '../../delivery/sendDraft'
import { showConfirm } from '../../dialogs/confirm'
import { closeNotice } from '../../dialogs/notice'
import { formatDate } from '../../engine/format'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { db } from '../../storage/database'
import { readPackage } from '../../storage/jobFiles/readPackage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { addDaysIso, todayIso } from '../../utils/days'
import { createSingleInvoice } from '../fromJobs/billJob'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { payInFull } from '../payments/payInFull'
import { createInvoiceQuestion, vatStatusQuestion } from '../questions'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { freshBillingForEachTest } from '../testBilling'
import { runDualSend } from './runDualSend'

// Each confirmation is declined. Tests that expect nothing to go out rely on this, and they count
// the calls to prove that the question was put.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn(async () => false) }))

const SMTP = { smtpEnabled: true, smtpHost: 'mail', smtpUser: 'us@example.com', smtpPass: 'x' }
// The rate of 8.1 explains the totals below: 425 × 1.081 = 459.425, which becomes 459.40 in steps
// of five centimes.
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, company: 'Dellen Meier', ...SMTP })

/**
 * An object, so that a test can switch it in the middle and the stub sees the new value at its
 * next call.
 */
const server = { isUp: true }

/**
 * The bodies of all print requests, oldest first. It isn't emptied between tests, so they look at
 * its end and don't count from its start.
 */
const printed: string[] = []

/**
 * Whatever isn't a mail is taken for a print request and gets a PDF, also while the server is
 * down. That way a test can let the sending alone fail.
 */
const answer = async (url: string, { body }: { body: string }) => {
  if (!url.includes('send-email')) {
    printed.push(body)
    return answerWithPdf()
  }
  // `Response.error()` resolves to a response with status 0 and `ok` false; `fetch` itself doesn't
  // reject.
  return server.isUp ? Response.json({ success: true }) : Response.error()
}

beforeEach(() => {
  server.isUp = true
  vi.stubGlobal('fetch', answer)
})
afterEach(() => {
  // Closing one mail may bring up the next, so this goes on until none is shown. A leftover would
  // be taken for the first mail of the following test.
  while (shownMail.get()) closeMail(shownMail.get()?.id ?? '')
  closeNotice()
  vi.mocked(showConfirm).mockClear()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

/**
 * The job has two prices on purpose: 900 for the customer and 425 agreed with the principal, so a
 * mix-up shows in the totals. `origin` is spread last and replaces whole fields, such as all of
 * `assignmentTerms`.
 */
function receivedJob(id: string, origin: SubJobOrigin = {}): EstimateRecord {
  const subJobOrigin: SubJobOrigin = {
    ...{ auftraggeberId: 4, senderCompany: 'Beulen AG', senderEmail: 'office@beulen.example' },
    ...{ senderTax: { region: 'CH', vatRate: 8.1 }, originalReportNumber: `ARB-${id}` },
    assignmentTerms: { currency: 'CHF', paymentModel: { type: 'fixed', fixedAmount: 425 } },
    ...origin,
  }
  const estimatePayload: JobPayload = {
    ...{ documentType: 'sub_arbeitsrapport', jobType: 'PARKSCHADEN', parkPricingMode: 'FLAT' },
    ...{ parkFlatPriceCHF: 900, status: 'In Arbeit', subJobOrigin },
  }
  // The origin stands both in the record and in its payload; a test that changes the terms has to
  // change both.
  return {
    ...{ id, reportNumber: `SUB-${id}`, status: 'In Arbeit', subJobOrigin, estimatePayload },
    customerSnapshot: { company: 'Garage Huber', email: 'huber@example.com' },
  }
}

/** As it came, unless `change` says otherwise. */
async function receive(job: EstimateRecord, change: Partial<EstimateRecord> = {}) {
  // The hash is taken from the job as the repository gives it back, so that it fits what later
  // comparisons read. `change` comes after it, and a test passes another hash there to make the
  // job count as changed since it came.
  await db.estimates.add(job)
  const { estimatePayload } = (await estimateRepo.get(job.id)) ?? {}
  const importPayloadHash = computeAssignmentBlindPayloadHash(estimatePayload)
  await db.estimates.update(job.id, { importPayloadHash, ...change })
}

/**
 * Waits for the mail with this badge, closes it and hands out its draft. Closing doesn't send: the
 * draft can still be sent by the test, and a test that leaves it alone has cancelled the mail.
 */
const shown = async (badge: string) => {
  await vi.waitFor(() => expect(shownMail.get()?.draft.badge).toBe(badge))
  const mail = shownMail.get()
  if (!mail) throw new Error('no mail')
  closeMail(mail.id)
  return mail.draft
}

test('the customer learns of it first, then his principal, and the bill is issued with that mail', async () => {
  await receive(receivedJob('1'))
  await runDualSend('1', { withInvoice: true })
  const notice = await shown('Kunde · 1/2')
  expect(notice).toMatchObject({ to: 'huber@example.com', subject: 'Parkschadenrapport ARB-1' })
  expect(notice.body).toMatch(/Freundliche Grüsse\nDellen Meier\nim Auftrag von Beulen AG$/)
  expect(await sendDraft(notice)).toBe(true)

  const report = await shown('Auftraggeber · 2/2')
  // The principal's mail names whom the customer mail reached, so that sending must be stored
  // before this one is written.
  expect(await estimateRepo.get('1')).toMatchObject({ customerNotifiedTo: 'huber@example.com' })
  expect(report.to).toBe('office@beulen.example')
  expect(report.subject).toBe('Auftrag abgeschlossen ARB-1 - Garage Huber')
  expect(report.body).toMatch(/Kunde informiert: .* — huber@example.com/)
  // The value of the work to the customer, 900 × 1.081 = 972.90, while the bill below asks for the
  // agreed 425 plus VAT, 459.40.
  expect(report.body).toMatch(/Gesamttotal: .*972[.,]90/)
  const bill = report.attachments.at(-1)
  expect(bill?.label).toMatch(/^Rechnung · CHF.459\.40$/)
  // Looking at the bill prints it with the right sum but must not issue it, hence no invoice in
  // the database before the mail is sent.
  await bill?.getFile()
  expect(printed.at(-1)).toContain('459.40')
  expect(await db.invoices.count()).toBe(0)

  expect(await sendDraft(report)).toBe(true)
  const [invoice] = await estimateRepo.listInvoices()
  expect(invoice).toMatchObject({
    ...{ invoiceNumber: 'RE-001', invoiceStatus: 'Rechnung zugestellt' },
    emailSentTo: 'office@beulen.example',
  })
  expect(await estimateRepo.get('1')).toMatchObject({
    ...{ status: 'Erledigt', estimatePayload: { status: 'Erledigt' }, invoiceId: invoice?.id },
    ...{ completionReportSentTo: 'office@beulen.example', completionSentFinal: true },
  })
})

// The papers already name today while the stored job keeps its planned day, which is 15 days
// ahead. The stored day moves once the principal's mail is sent, so a cancelled mail changes
// nothing.
test('all papers of work that is done before its planned day name the day on which it is', async () => {
  const today = todayIso()
  const planned = addDaysIso(today, 15)
  const job = receivedJob('1')
  await receive({
    ...job,
    estimatePayload: { ...job.estimatePayload, repairDate: planned ?? '' },
  })
  await runDualSend('1', { withInvoice: true })
  const notice = await shown('Kunde · 1/2')
  await notice.attachments[0]?.getFile()
  await openNextMail(notice)
  const mail = await shown('Auftraggeber · 2/2')
  const [file] = await Promise.all(mail.attachments.map(({ getFile }) => getFile()))
  // The last three pages are the customer's report and the two papers for the principal. Their
  // order doesn't matter, as each must pass the same checks.
  for (const page of printed.slice(-3)) {
    expect(page).toContain(formatDate(today))
    expect(page).not.toContain(formatDate(planned))
  }
  // The first attachment is a package, and the job inside it has to name the same day as the
  // printed pages.
  const { readRecord } = await readPackage(new Uint8Array((await file?.arrayBuffer()) ?? []))
  expect(await readRecord('estimate.json')).toMatchObject({
    estimatePayload: { repairDate: today },
  })
  expect((await estimateRepo.get('1'))?.estimatePayload?.repairDate).toBe(planned)

  await sendDraft(mail)
  expect((await estimateRepo.get('1'))?.estimatePayload?.repairDate).toBe(today)
})

// The work is planned for 2099-01-09 and the mail was sent on 2026-03-10. Received work takes the
// day of the mail, billed or not, while the job with `sub_originated` keeps its planned day.
test.each<[string, string, boolean, SubJobOrigin]>([
  ['with its bill', '2026-03-10', true, {}],
  ['and is billed later', '2026-03-10', false, {}],
  ['before it is begun', '2099-01-09', false, { subOriginKind: 'sub_originated' }],
])(
  'work that a principal is told of %s was done on %s, also where the mail is noted days later',
  async (_, repairDate, withInvoice, origin) => {
    const job = receivedJob('1', origin)
    await receive({
      ...job,
      estimatePayload: { ...job.estimatePayload, repairDate: '2099-01-09' },
    })
    const mail = { sentAt: '2026-03-10T10:00:00.000Z', to: 'office@beulen.example' }
    // A sending time in the past shows that the day comes from the mail and not from the clock at
    // the time of noting.
    const sent = { ...mail, channel: 'smtp', subject: '', body: '', attachments: [] } as const
    await markPrincipalTold('1', sent, { changeNote: '', withInvoice })
    expect((await estimateRepo.get('1'))?.estimatePayload).toMatchObject({ repairDate })
  },
)

test('a principal without an address is billed all the same, and the job is done', async () => {
  await receive(receivedJob('1', { senderEmail: '' }))
  const telling = { auftraggeberOnly: true, withInvoice: true }
  // The missing address makes the call fail, yet the bill has been created and the job finished by
  // then.
  await expect(runDualSend('1', telling)).rejects.toThrow('E-Mail-Adresse')
  const [invoice] = await estimateRepo.listInvoices()
  expect(await estimateRepo.get('1')).toMatchObject({ status: 'Erledigt', invoiceId: invoice?.id })
})

test('who skips the customer or cancels leaves no trace', async () => {
  await receive(receivedJob('1'))
  // Taken after the job was received and compared as a whole, so a change to any stored field
  // fails the test.
  const before = await estimateRepo.get('1')
  await runDualSend('1', { withInvoice: true })
  // `openNextMail` goes on without sending the customer's mail, and `shown` closes the principal's
  // unsent.
  await openNextMail(await shown('Kunde · 1/2'))
  await shown('Auftraggeber · 2/2')
  expect(await estimateRepo.get('1')).toEqual(before)
  expect(await db.invoices.count()).toBe(0)
})

test('a mail that fails leaves its bill to the next one', async () => {
  await receive(receivedJob('1'))
  const telling = { auftraggeberOnly: true, withInvoice: true }
  await runDualSend('1', telling)
  const mail = await shown('Auftraggeber · 1/1')
  server.isUp = false
  await expect(sendDraft(mail)).rejects.toThrow()
  // The failed mail leaves the report unsent in the records, though its bill has been issued.
  expect((await estimateRepo.get('1'))?.completionReportSentAt).toBeUndefined()

  server.isUp = true
  await runDualSend('1', telling)
  expect(await sendDraft(await shown('Auftraggeber · 1/1'))).toBe(true)
  const invoices = await estimateRepo.listInvoices()
  // One number after two attempts: the second mail took the bill of the first and made no new one.
  expect(invoices.map(({ invoiceNumber }) => invoiceNumber)).toEqual(['RE-001'])
  expect(invoices[0]?.emailSentAt).toBeDefined()
})

// With VAT the bill is 459.40, without it 425. `as before` follows the liability at the first bill
// and `as today` the present setting, which is the opposite in each case.
test.each([
  { wasLiable: true, answer: 'as before', gross: 459.4 },
  { wasLiable: true, answer: 'as today', gross: 425 },
  { wasLiable: false, answer: 'as before', gross: 425 },
  { wasLiable: false, answer: 'as today', gross: 459.4 },
] as const)(
  'VAT at first: $wasLiable: the bill in place of a paid one is shown and issued $answer',
  async ({ wasLiable, answer, gross }) => {
    const ask = vi.spyOn(vatStatusQuestion, 'ask').mockResolvedValue(answer)
    useSettings.setState({ mwstPflichtig: wasLiable })
    await receive(receivedJob('1'))
    // The first bill is issued, paid and cancelled before the setting is switched, so that the new
    // one stands against a price that was already told.
    const first = await createInvoiceFromJobs(['1'])
    await payInFull([first?.id ?? ''])
    await cancelInvoice(first?.id ?? '', 'Falscher Name', 'nothing')
    useSettings.setState({ mwstPflichtig: !wasLiable })
    await runDualSend('1', { auftraggeberOnly: true, withInvoice: true })
    const mail = await shown('Auftraggeber · 1/1')
    expect(ask).toHaveBeenCalledOnce()
    const bill = mail.attachments.at(-1)
    expect(bill?.label).toContain(gross.toFixed(2))
    await bill?.getFile()
    expect(printed.at(-1)).toContain(gross.toFixed(2))
    await sendDraft(mail)
    const { invoiceId = '' } = (await estimateRepo.get('1')) ?? {}
    expect((await estimateRepo.getInvoice(invoiceId))?.totals).toMatchObject({ gross })
    // Still one call after sending: the answer given for the preview is used for the issued bill
    // too.
    expect(ask).toHaveBeenCalledOnce()
  },
)

// Three separate reasons to leave the customer out. The badge 1/1 proves that no mail to him comes
// first.
test.each<[string, Partial<EstimateRecord>, SubJobOrigin]>([
  ['must not hear from us', {}, { permissions: { noCustomerContact: true } }],
  ['has no address', { customerSnapshot: { company: 'Garage Huber' } }, {}],
  ['has been told', { customerNotifiedAt: '2026-07-01T08:00:00.000Z' }, {}],
])('where the customer %s, the principal alone gets a mail', async (_, job, origin) => {
  await receive(receivedJob('1', origin), job)
  await runDualSend('1')
  expect((await shown('Auftraggeber · 1/1')).attachments).toHaveLength(2)
})

// Billing such a job starts the mails instead of issuing at once. The customer's comes first, and
// there is no invoice until the principal's is sent.
test('a changed job that its principal knows nothing of is billed with its report', async () => {
  await receive(receivedJob('1'), { importPayloadHash: 'another' })
  vi.spyOn(createInvoiceQuestion, 'ask').mockResolvedValue(true)
  await createSingleInvoice('1')
  await shown('Kunde · 1/2')
  expect(await db.invoices.count()).toBe(0)
})

test('a change is explained before the principal learns of it', async () => {
  await receive(receivedJob('1'), { importPayloadHash: 'another' })
  // The first answer stands for a user who gives up, which must stop the mail altogether; the
  // second attempt gets a note.
  const ask = vi.spyOn(changeNoteQuestion, 'ask').mockResolvedValueOnce(undefined)
  await runDualSend('1', { auftraggeberOnly: true })
  expect(shownMail.get()).toBeUndefined()

  ask.mockResolvedValueOnce('Delle am Dach')
  await runDualSend('1', { auftraggeberOnly: true })
  const mail = await shown('Auftraggeber · 1/1')
  expect(mail.subject).toMatch(/^Abweichung ARB-1/)
  expect(mail.body).toContain('Änderungen: Delle am Dach')
  await sendDraft(mail)
  // Telling of a change without a bill leaves the job open: not final, and still in its old
  // status.
  expect(await estimateRepo.get('1')).toMatchObject({
    ...{ completionChangeNote: 'Delle am Dach', completionSentFinal: false, status: 'In Arbeit' },
  })
})

// Ten open reports are refused, and the error names their number. Once one job has been told of,
// nine remain, which makes ten locked attachments with the bill.
test('a bill brings the reports that are still missing, up to nine of them', async () => {
  const jobs = Array.from({ length: 10 }, (_, index) => receivedJob(String(index)))
  for (const job of jobs) await receive(job)
  const bill = await createInvoiceFromJobs(jobs.map(({ id }) => id))
  await expect(emailInvoicePDF(bill?.id ?? '')).rejects.toThrow('(10)')

  const told = { completionReportSentAt: '2026-07-01T08:00:00.000Z', completionSentFinal: true }
  await db.estimates.update('0', told)
  await emailInvoicePDF(bill?.id ?? '')
  const draft = shownMail.get()?.draft
  const locked = draft?.attachments.filter(({ isLocked }) => isLocked)
  expect(locked).toHaveLength(10)
  if (draft) await sendDraft(draft)
  const stored = await estimateRepo.list()
  expect(stored.filter(({ completionSentFinal }) => completionSentFinal)).toHaveLength(10)
  // The report that was sent earlier keeps its own date; sending the bill must not overwrite it.
  expect(await estimateRepo.get('0')).toMatchObject(told)
})

// The agreed price rises from 425 to 500 after billing. The question names both, net of VAT, and
// because the mocked dialog declines, no mail opens.
test('a bill that its changed report has outrun goes out only when that is wanted', async () => {
  await receive(receivedJob('1'))
  const bill = await createInvoiceFromJobs(['1'])
  const terms = { currency: 'CHF', paymentModel: { type: 'fixed', fixedAmount: 500 } } as const
  const { subJobOrigin, estimatePayload } = receivedJob('1', { assignmentTerms: terms })
  const change = { subJobOrigin, estimatePayload, changedAfterInvoice: true }
  await estimateRepo.change('1', (job) => ({ ...job, ...change }))
  await emailInvoicePDF(bill?.id ?? '')
  expect(showConfirm).toHaveBeenCalledOnce()
  expect(vi.mocked(showConfirm).mock.lastCall?.[0].message).toMatch(/CHF.425\.00.*CHF.500\.00/)
  expect(shownMail.get()).toBeUndefined()
})

// The question about changes is put for job 2, whose hash differs. Giving up there stops the mail
// for both bills.
test('several bills in one mail bring the reports of all their jobs, each with what was changed', async () => {
  await receive(receivedJob('1'))
  await receive(receivedJob('2'), { importPayloadHash: 'another' })
  const bills = [await createInvoiceFromJobs(['1']), await createInvoiceFromJobs(['2'])]
  const ids = bills.map((bill) => bill?.id ?? '')
  const ask = vi.spyOn(changeNoteQuestion, 'ask').mockResolvedValueOnce(undefined)
  await emailInvoices(ids)
  expect(shownMail.get()).toBeUndefined()

  ask.mockResolvedValueOnce('Delle am Dach')
  await emailInvoices(ids)
  expect(ask.mock.lastCall?.[0]).toEqual({ jobId: '2', reportNumber: 'SUB-2' })
  const draft = shownMail.get()?.draft
  expect(draft?.to).toBe('office@beulen.example')
  if (draft) await sendDraft(draft)
  expect(await estimateRepo.get('1')).toMatchObject({ completionSentFinal: true })
  // With its bill the changed job counts as final, unlike the changed job above that was told of
  // without one.
  expect(await estimateRepo.get('2')).toMatchObject({
    ...{ completionSentFinal: true, completionChangeNote: 'Delle am Dach' },
  })
})

test('the bill for several jobs, sent from one of them, brings the reports of the others', async () => {
  for (const id of ['1', '2']) await receive(receivedJob(id))
  await createInvoiceFromJobs(['1', '2'])
  await runDualSend('1', { auftraggeberOnly: true, withInvoice: true })
  const draft = await shown('Auftraggeber · 1/1')
  // The report of job 2 comes last, after the papers of job 1 and the bill. Sending this one mail
  // finishes both jobs.
  expect(draft.attachments.map(({ ownerId }) => ownerId).slice(-1)).toEqual(['2'])
  await sendDraft(draft)
  for (const { status, completionSentFinal } of await estimateRepo.list()) {
    expect([status, completionSentFinal]).toEqual(['Erledigt', true])
  }
})

// The question about billing is answered with yes, so the confirmation is what holds things back.
// It comes up twice, for telling and for billing, and declining leaves neither mail nor invoice.
test('a job that another workshop has taken over is told of and billed only when that is wanted', async () => {
  await receive(receivedJob('1', { forwardedTo: { subCompany: 'Keller' } }))
  vi.spyOn(createInvoiceQuestion, 'ask').mockResolvedValue(true)
  await runDualSend('1', { auftraggeberOnly: true })
  await createSingleInvoice('1')
  expect(showConfirm).toHaveBeenCalledTimes(2)
  expect(shownMail.get()).toBeUndefined()
  expect(await db.invoices.count()).toBe(0)
})
