/*
 * Checks the mail that carries several invoices at once: their order in the subject, the reminder
 * they share and the refusal to mix customers. The tests store invoices, call emailInvoices and
 * read the draft from shownMail; two of them then pass its documents to recordSentDocuments, as if
 * the mail had gone out, and look at the stored statuses. The shown mail is closed after each test
 * so that none is left for the next.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { currentTexts } from '../../storage/stores/currentTexts'
import { closeMail, shownMail } from '../compose/openMails'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'
import { emailInvoices } from './emailInvoices'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('fetch', answerWithPdf))
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
})

const PDF = new File(['%PDF'], 'Rechnung.pdf', { type: 'application/pdf' })

/**
 * The number serves as id too, and the address as company, so that another address makes another
 * customer.
 */
const save = (invoiceNumber: string, email = 'info@hofer.ch') =>
  estimateRepo.saveInvoice({
    id: invoiceNumber,
    invoiceNumber,
    invoiceStatus: 'Rechnung erstellt',
    customerSnapshot: { company: email, email },
  })

test('one mail delivers all invoices of a customer', async () => {
  await save('RE-10')
  await save('RE-9')
  await emailInvoices(['RE-10', 'RE-9'])
  const draft = shownMail.get()?.draft
  // Sorted by number: compared as plain text, RE-10 would come before RE-9.
  expect(draft?.subject).toContain('RE-9, RE-10')

  if (!draft?.documents) return
  await recordSentDocuments(draft.documents, {
    to: 'info@hofer.ch',
    subject: draft.subject,
    body: '',
    attachments: draft.attachments.map((attachment) => ({ ...attachment, file: PDF })),
    channel: 'smtp',
    sentAt: '2026-03-02T10:00:00Z',
  })
  const stored = await db.invoices.toArray()
  expect(stored.map(({ invoiceStatus, emailSentTo }) => [invoiceStatus, emailSentTo])).toEqual([
    ['Rechnung zugestellt', 'info@hofer.ch'],
    ['Rechnung zugestellt', 'info@hofer.ch'],
  ])
})

test('overdue invoices are reminded of in the friendliest letter that is due, and none is taken back', async () => {
  // Delivered in January 2025 with 100 open and nothing paid, so a reminder is due whatever the
  // status says.
  const overdue = (invoiceNumber: string, invoiceStatus: DocumentStatus) =>
    estimateRepo.saveInvoice({
      ...{ id: invoiceNumber, invoiceNumber, invoiceStatus, totals: { gross: 100 } },
      createdAt: '2025-01-01T08:00:00Z',
      deliveredAt: '2025-01-01T08:00:00Z',
      customerSnapshot: { email: 'info@hofer.ch' },
    })
  await overdue('RE-1', 'Rechnung zugestellt')
  await overdue('RE-2', '2. Mahnung')
  const levels = async () => {
    const stored = await db.invoices.toArray()
    return stored.map(({ invoiceStatus }) => invoiceStatus)
  }
  // One round of reminding: proposes the mail, records it as sent at the given time, and closes it
  // so that the next round finds its own.
  const remind = async (sentAt: string) => {
    await emailInvoices(['RE-1', 'RE-2'])
    const mail = shownMail.get()
    if (!mail?.draft.documents) throw new Error('No mail')
    const { subject, documents } = mail.draft
    await recordSentDocuments(documents, deliveredTo('info@hofer.ch', { sentAt, attachments: [] }))
    closeMail(mail.id)
    return subject
  }
  // RE-1 is due its first letter and RE-2 already its last, so the milder one goes out for both.
  // RE-1 takes that level, while RE-2 keeps its higher one.
  expect(await remind('2025-03-01')).toBe('Zahlungserinnerung — Rechnungen RE-1, RE-2')
  expect(await levels()).toEqual(['Zahlungserinnerung', '2. Mahnung'])
  // RE-1 has had the first letter by now, which moves the common one up by a step.
  expect(await remind('2025-04-01')).toBe('1. Mahnung — Rechnungen RE-1, RE-2')
  expect(await levels()).toEqual(['1. Mahnung', '2. Mahnung'])
  // He has the last letter since this moment.
  expect(await remind(new Date().toISOString())).toBe('2. Mahnung — Rechnungen RE-1, RE-2')
  // No letter follows the last, so it is proposed again.
  expect(await remind(new Date().toISOString())).toBe('2. Mahnung — Rechnungen RE-1, RE-2')
})

test('invoices of two customers never share a mail', async () => {
  await save('RE-1')
  await save('RE-2', 'info@meier.ch')
  // The error is thrown before any mail is proposed.
  await expect(emailInvoices(['RE-1', 'RE-2'])).rejects.toThrow(
    currentTexts().emailBulkMixedCustomers,
  )
})
