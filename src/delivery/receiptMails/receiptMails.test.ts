/*
 * Checks the mail for a receipt from the draft on screen to the line in the job's history. Receipt
 * 'r' and its job 'job' are stored before each test, and the tests change only what they are
 * about: rentals are added, the job is out of reach, or the receipt is cancelled. Printing is
 * answered by a stubbed fetch.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { closeMail, shownMail } from '../compose/openMails'
import { emailPaper } from '../counterPapers/emailPaper'
import { RECEIPT } from '../counterPapers/receipt'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'

freshDatabaseForEachTest()

/**
 * The two addresses differ so that a test can tell which one was picked.
 */
const ANNA = {
  surname: 'Müller',
  firstName: 'Anna',
  email: 'anna@example.com',
  billingEmail: 'rechnung@example.com',
}

/**
 * The rapportId has to match the id of the job saved below, as report, customer and rentals are
 * found through it.
 */
const STORED = {
  id: 'r',
  receiptNumber: 'QUT-007',
  createdAt: '2026-05-02T09:00:00.000Z',
  rapportId: 'job',
  rapportNumber: 'ARB-1',
  status: 'active',
} as const

beforeEach(async () => {
  vi.stubGlobal('fetch', answerWithPdf)
  await estimateRepo.saveReceipt(STORED)
  await estimateRepo.save({
    id: 'job',
    reportNumber: 'ARB-1',
    customerSnapshot: ANNA,
    estimatePayload: { documentType: 'arbeitsrapport', discountUsed: 10 },
  })
})
// The mail on screen outlives a test unless it is closed, and the next one would read the old
// draft.
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
})

// Two rentals belong to the job, but MV-2 is cancelled, so three attachments remain: the receipt,
// the report and MV-1. Only the receipt is ticked; the others wait for the user. The informal
// variant is checked too, as it has its own subject and greeting.
test('a receipt goes to the billing address, and can bring along the report and what was lent', async () => {
  const lent = { rapportId: 'job', createdAt: '2026-05-01' }
  await estimateRepo.saveRental({ ...lent, id: 'm', rentalNumber: 'MV-1' })
  await estimateRepo.saveRental({ ...lent, id: 'n', rentalNumber: 'MV-2', status: 'cancelled' })
  await emailPaper(RECEIPT, 'r')
  const { to, subject, body, attachments, toneVariants } = shownMail.get()?.draft ?? {}
  expect(to).toBe('rechnung@example.com')
  expect(subject).toBe('Ihre Quittung QUT-007')
  expect(body).toContain('Ihre Quittung QUT-007 vom 02.05.2026')
  expect(body?.match(/Grüsse/g)).toHaveLength(1)
  expect(toneVariants?.subjects.informal).toBe('Quittung QUT-007')
  expect(toneVariants?.informal).toMatch(/^Hoi Anna/)
  expect(attachments?.map(({ label, isTicked }) => [label, isTicked])).toEqual([
    ['Quittung QUT-007', true],
    ['Arbeitsrapport ARB-1 (Kunde)', false],
    ['Mietvertrag MV-1', false],
  ])
})

// The id 'elsewhere' matches no stored job, so there is neither a customer nor a report, and the
// receipt is the only attachment.
test('a receipt whose job is not on this device can be sent to an address that is typed', async () => {
  await estimateRepo.saveReceipt({ ...STORED, rapportId: 'elsewhere' })
  await emailPaper(RECEIPT, 'r')
  expect(shownMail.get()?.draft).toMatchObject({ to: '', availableEmails: [] })
  expect(shownMail.get()?.draft.attachments).toHaveLength(1)
})

test('nobody gets a receipt that was cancelled, also while its mail was on screen', async () => {
  await emailPaper(RECEIPT, 'r')
  // The attachment is taken while the receipt is still active and asked for its file after the
  // cancellation. It has to fail then, although its page was fine when the mail opened; proposing
  // a new mail fails likewise.
  const [file] = shownMail.get()?.draft.attachments ?? []
  await estimateRepo.saveReceipt({ ...STORED, status: 'cancelled' })
  await expect(file?.getFile()).rejects.toThrow('Quittung storniert')
  await expect(emailPaper(RECEIPT, 'r')).rejects.toThrow('Quittung storniert')
})

test('the job tells of the mail, but its own report does not count as sent', async () => {
  const mail = deliveredTo('anna@example.com', { subject: 'Ihre Quittung' })
  // The id 'gone' belongs to no receipt. It must be passed over without an error, and 'r' must
  // still be noted.
  await recordSentDocuments({ kind: 'receipts', ids: ['r', 'gone'] }, mail)
  const [line] = await auditService.getLogsForEntity('estimate', 'job')
  expect(line).toMatchObject({ eventName: 'email.sent', metadata: { receiptNumber: 'QUT-007' } })
  expect((await estimateRepo.get('job'))?.emailSentAt).toBeUndefined()
})
