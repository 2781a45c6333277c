import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { currentTexts } from '../../storage/stores/currentTexts'
import { closeMail, shownMail } from '../compose/openMails'
import { recordSentDocuments } from '../mailedDocuments'
import { emailInvoices } from './emailInvoices'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('fetch', answerWithPdf))
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
})

const PDF = new File(['%PDF'], 'Rechnung.pdf', { type: 'application/pdf' })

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

test('invoices of two customers never share a mail', async () => {
  await save('RE-1')
  await save('RE-2', 'info@meier.ch')
  await expect(emailInvoices(['RE-1', 'RE-2'])).rejects.toThrow(
    currentTexts().emailBulkMixedCustomers,
  )
})
