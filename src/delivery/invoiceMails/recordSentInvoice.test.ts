/*
 * Checks what is stored once an invoice mail is out: the status and delivery dates of the invoice,
 * the marks on its jobs, and the history of both. Each test stores the invoice 're' and calls
 * recordSentInvoices with an invented delivery, so no mail is sent. That delivery carries the
 * report of 'job 1' but none of 'job 2', and the invoice also names a job that does not exist.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { deliveredTo } from '../testing/deliveredTo'
import { recordSentInvoices } from './recordSentInvoice'

freshDatabaseForEachTest()

const report = {
  ownerId: 'job 1',
  file: new File(['%PDF'], 'Rapport.pdf', { type: 'application/pdf' }),
}

/**
 * The given time is kept as it is, so the tests can compare it literally with what was stored.
 */
const sentAt = (time: string) =>
  deliveredTo('anna@example.com', {
    sentAt: time,
    subject: 'Rechnung',
    body: 'Guten Tag',
    attachments: [report],
  })

const invoice = (more: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id: 're',
  invoiceNumber: 'RE-1',
  invoiceStatus: 'Rechnung erstellt',
  jobIds: ['job 1', 'job 2', 'gone'],
  ...more,
})

const logsOf = async (entityType: string, id: string) => {
  const logs = await auditService.getLogsForEntity(entityType, id)
  // Turned round so that the oldest entry comes first and the expected lists read in the order of
  // events.
  return logs.map(({ eventName, summary }) => `${eventName}: ${summary}`).toReversed()
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue()
  // Just the Date is faked; the database needs real timers to finish its work.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2025-03-01T10:00:00Z') })
  for (const id of ['job 1', 'job 2']) {
    // Both marks are set beforehand, so that a test can see them cleared.
    await estimateRepo.save({ id, changedAfterSend: true, changedAfterInvoice: true })
  }
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a second mail keeps the first delivery and a payment from meanwhile', async () => {
  await estimateRepo.saveInvoice(invoice())
  await recordSentInvoices(['re'], sentAt('2025-03-01'))
  // Is entered between the two mails: the second has to build on the invoice as stored, or the
  // payment would be lost.
  await estimateRepo.changeInvoice('re', (now) => ({ ...now, actualPaymentAmount: 50 }))
  await recordSentInvoices(['re'], sentAt('2025-03-05'))
  // deliveredAt stays with the first mail, while emailSentAt and the count follow the second.
  expect(await estimateRepo.getInvoice('re')).toMatchObject({
    invoiceStatus: 'Rechnung zugestellt',
    deliveredAt: '2025-03-01',
    emailSentAt: '2025-03-05',
    emailSendCount: 2,
    actualPaymentAmount: 50,
  })
  // The status changes once, with the first mail; the second adds nothing but its own entry.
  expect(await logsOf('invoice', 're')).toEqual([
    'status.changed: RE-1: Rechnung erstellt → Rechnung zugestellt (automatisch nach Versand)',
    'email.sent: Rechnung RE-1 per E-Mail gesendet an anna@example.com (SMTP)',
    'email.sent: Rechnung RE-1 per E-Mail gesendet an anna@example.com (SMTP)',
  ])
})

test('each job tells whether its report went along', async () => {
  await estimateRepo.saveInvoice(invoice())
  await recordSentInvoices(['re'], sentAt('2025-03-01'))
  const cleared = { changedAfterSend: false, changedAfterInvoice: false }
  expect(await estimateRepo.get('job 1')).toMatchObject({ emailSentAt: '2025-03-01', ...cleared })
  // Its report was not in the mail, so it must not count as sent.
  expect(await estimateRepo.get('job 2')).not.toHaveProperty('emailSentAt')
  const sent = 'Rechnung RE-1 per E-Mail gesendet an anna@example.com'
  // The history of each job names the invoice mail, but under different events, depending on
  // whether its own report was attached.
  expect([await logsOf('estimate', 'job 1'), await logsOf('estimate', 'job 2')]).toEqual([
    [`email.sent: ${sent} (SMTP)`],
    [`email.viaInvoice: ${sent} — Rapport nicht angehängt (SMTP)`],
  ])
  const [mail] = await auditService.getEmailLogsForEntity('estimate', 'job 2')
  expect(mail).toMatchObject({ viaInvoiceNumber: 'RE-1', rapportAttached: false })
})

test('a reminder stays one, and says when the next is due', async () => {
  // The original due date follows from these: 10 January and 30 days make 9 February. The next
  // notice, 11 March, is counted from the reminder of 1 March instead.
  const terms = { deliveredAt: '2025-01-10T08:00:00Z', paymentTermsDays: 30 }
  await estimateRepo.saveInvoice(invoice({ invoiceStatus: '1. Mahnung', ...terms }))
  await recordSentInvoices(['re'], sentAt('2025-03-01'))
  expect((await estimateRepo.getInvoice('re'))?.invoiceStatus).toBe('1. Mahnung')
  const [event] = await auditService.getLogsForEntity('invoice', 're')
  expect(event?.metadata).toMatchObject({
    docKind: '1. Mahnung',
    dunningLevel: '1. Mahnung',
    originalDueDateIso: '2025-02-09',
    nextNoticeDateIso: '2025-03-11',
  })
})

test('a copy changes nothing but the history', async () => {
  await estimateRepo.saveInvoice(invoice())
  // Compared as a whole below, so that a changed date or count would show as well.
  const before = await estimateRepo.getInvoice('re')
  await recordSentInvoices(['re'], sentAt('2025-03-01'), { isCopy: true })
  expect(await estimateRepo.getInvoice('re')).toEqual(before)
  expect(await logsOf('invoice', 're')).toEqual([
    'invoice.email.copy: Rechnung RE-1 — Kopie per E-Mail versandt → anna@example.com (SMTP)',
  ])
  // The report went along here too, yet a copy leaves no trace with the job.
  expect(await logsOf('estimate', 'job 1')).toEqual([])
})
