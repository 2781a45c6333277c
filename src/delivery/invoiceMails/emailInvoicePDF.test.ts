/*
 * Checks the mail that is proposed for a single invoice: its recipient, subject, attachments and
 * reminder level. Most tests go through `mail`, which stores an invoice under the id 're', runs
 * emailInvoicePDF on it and returns the draft that then stands in shownMail. The invoice bills the
 * job 'job', which is stored before each test, while fetch is replaced by a fake that answers with
 * a PDF. The shown mail is shared state, so it is closed after each test; otherwise the next test
 * could read a draft that is not its own.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import type { Reminder } from '../../records/invoices/dunningLevels'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editMasterList } from '../../storage/stores/masterLists'
import { closeMail, shownMail } from '../compose/openMails'
import { recordSentDocuments } from '../mailedDocuments'
import { deliveredTo } from '../testing/deliveredTo'
import { emailInvoicePDF } from './emailInvoicePDF'

freshDatabaseForEachTest()

/**
 * Has two addresses, so that a test sees which of them is preferred for bills.
 */
const CUSTOMER = {
  surname: 'Müller',
  email: 'anna@example.com',
  billingEmail: 'rechnung@example.com',
  attachRapportVersicherung: true,
}

/**
 * Fields in `invoice` override the defaults. The job 'gone' is stored nowhere, so that
 * readBilledJobs has to drop it in tests that keep these jobIds. The result is undefined where no
 * mail was proposed.
 */
const mail = async (invoice: Partial<InvoiceRecord>) => {
  await estimateRepo.saveInvoice({
    id: 're',
    invoiceNumber: 'RE-1',
    invoiceStatus: 'Rechnung erstellt',
    jobIds: ['job', 'gone'],
    customerSnapshot: CUSTOMER,
    createdAt: '2025-03-01T10:00:00Z',
    ...invoice,
  })
  await emailInvoicePDF('re')
  return shownMail.get()?.draft
}

beforeEach(async () => {
  vi.stubGlobal('fetch', answerWithPdf)
  // With its discount the job has a report in two variants, which is why offerReports adds two
  // attachments for it. The sender's address in subJobOrigin is the principal's: it receives a
  // sub_invoice, and is never recalled as the customer's own.
  await estimateRepo.save({
    id: 'job',
    reportNumber: 'R-1',
    subJobOrigin: { senderEmail: 'principal@example.com' },
    estimatePayload: {
      documentType: 'arbeitsrapport',
      discountUsed: 10,
      vehicle: { insurance: 'Helvetia' },
    },
  })
})
afterEach(() => {
  // After a test that proposes nothing no mail is shown, hence the fallback to an empty id.
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
})

test('an invoice goes to the address for bills, with the reports that the customer always gets', async () => {
  const draft = await mail({})
  expect(draft?.to).toBe('rechnung@example.com')
  // The order counts as well: the invoice comes first, then the main variant of the report, then
  // the other one.
  expect(draft?.attachments.map(({ label, isTicked }) => [label, isTicked])).toEqual([
    ['Rechnung RE-1', true],
    ['Arbeitsrapport R-1 (Versicherung)', true],
    ['Arbeitsrapport R-1 (Kunde)', false],
  ])
})

// Three rows rest on more than their status. The delivered invoice is long overdue, so
// bringUpToDate raises it before its letter is chosen. With mahnstufe 1 and a firstReminderSentAt
// the first dunning letter counts as sent, so findReminder moves on to the second. The paid one
// has 100 invoiced and 0 outstanding, so it is settled and goes out as a plain invoice in spite of
// its status.
test.each<[string, Partial<InvoiceRecord>]>([
  ['Rechnung RE-1', {}],
  ['Zahlungserinnerung', { invoiceStatus: 'Zahlungserinnerung' }],
  [
    'Zahlungserinnerung',
    { invoiceStatus: 'Rechnung zugestellt', deliveredAt: '2025-03-01', totals: { gross: 100 } },
  ],
  ['2. Mahnung', { invoiceStatus: '2. Mahnung' }],
  // Sent by another device, whose history comes later.
  ['2. Mahnung', { invoiceStatus: '1. Mahnung', mahnstufe: 1, firstReminderSentAt: '2025-04-01' }],
  // Of earlier releases.
  ['1. Mahnung', { invoiceStatus: 'Rechnung mahnen' as DocumentStatus }],
  ['2. Mahnung', { invoiceStatus: '3. Mahnung' as DocumentStatus }],
  [
    'Rechnung RE-1',
    { invoiceStatus: '2. Mahnung', totals: { gross: 100 }, actualPaymentAmount: 100 },
  ],
  ['Gutschrift RE-1', { invoiceType: 'credit_note', invoiceStatus: 'Gutschrift erstellt' }],
])('the mail with "%s" says what it is', async (subject, invoice) => {
  expect((await mail(invoice))?.subject).toContain(subject)
})

test('the next letter is proposed at once, and who sends the last one again raises no level', async () => {
  // Records the shown mail as sent, without sending it, and returns the proposed letter with the
  // status that the invoice has afterwards. `chosen` plays the user who picks another letter than
  // the proposed one.
  const send = async (chosen?: Reminder) => {
    const { id = '', draft } = shownMail.get() ?? {}
    if (!draft?.documents) throw new Error('No mail')
    const { reminder = chosen } = draft.documents
    const mail = deliveredTo('anna@example.com', { attachments: [] })
    await recordSentDocuments({ ...draft.documents, reminder: chosen ?? reminder }, mail)
    // Makes room for the mail of the second click, which the next `send` then finds in shownMail.
    closeMail(id)
    return [reminder, (await estimateRepo.getInvoice('re'))?.invoiceStatus]
  }
  await mail({ invoiceStatus: 'Zahlungserinnerung' })
  // Of a second click, before the first mail was out.
  await emailInvoicePDF('re')
  // Both mails were written while the history was still empty, so both propose the same letter,
  // and sending it twice leaves the level where it is.
  expect(await send()).toEqual(['Zahlungserinnerung', 'Zahlungserinnerung'])
  expect(await send()).toEqual(['Zahlungserinnerung', 'Zahlungserinnerung'])
  await emailInvoicePDF('re')
  // The history now holds the first letter, so the next is proposed. Since the user sends the old
  // one again, the status stays, and the following mail proposes '1. Mahnung' once more.
  expect(await send('Zahlungserinnerung')).toEqual(['1. Mahnung', 'Zahlungserinnerung'])
  await emailInvoicePDF('re')
  expect(await send()).toEqual(['1. Mahnung', '1. Mahnung'])

  await estimateRepo.changeInvoice('re', (invoice) => ({
    ...invoice,
    invoiceStatus: '3. Mahnung' as DocumentStatus,
  }))
  await emailInvoicePDF('re')
  // The old status is treated like the last level that still exists, yet sending that letter does
  // not lower what is stored.
  expect(await send()).toEqual(['2. Mahnung', '3. Mahnung'])
})

test('work for a principal is billed to him, whoever the customer is', async () => {
  const draft = await mail({ invoiceSubType: 'sub_invoice' })
  expect(draft?.to).toBe('principal@example.com')
  // The customer's addresses stay on offer behind the principal's.
  expect(draft?.availableEmails.map(({ email }) => email)).toContain('anna@example.com')
})

test.each<[string, string, { invoice?: string; job?: string; insurance?: string }]>([
  [
    'the last mail of the invoice',
    'anna@example.com',
    { invoice: 'anna@example.com', job: 'b@x.ch' },
  ],
  ['the last mail of the job', 'anna@example.com', { job: 'anna@example.com' }],
  ['nobody when that may be the insurer', '', { job: 'anna@example.com', insurance: 'Helvetia' }],
  ['no insurer', 'anna@example.com', { invoice: 'anna@example.com, Schaden@Helvetia.ch' }],
  ['no principal', '', { invoice: 'principal@example.com', job: 'chef@example.com' }],
])('a customer without an address: proposed is %s', async (_, to, last) => {
  editMasterList('insuranceCompanies', () => [{ offices: [{ email: 'bern@helvetia.ch' }] }])
  editMasterList('auftraggeber', () => [{ email: 'chef@example.com' }])
  // Stored again because the insurance has to come from the row: the 'Helvetia' of the usual job
  // would keep its last address from being recalled.
  await estimateRepo.save({
    id: 'job',
    subJobOrigin: { senderEmail: 'principal@example.com' },
    estimatePayload: { vehicle: { insurance: last.insurance } },
    emailSentTo: last.job,
  })
  const draft = await mail({ customerSnapshot: { surname: 'Müller' }, emailSentTo: last.invoice })
  expect(draft?.to).toBe(to)
})

// The last mail went out on 8 April at 10:00. In the first row the contact still has the address
// of the snapshot, so the date does not matter. A new address from 9 April is younger than the
// mail and wins; one from 7 April was known by then, so the corrected address was meant and stays.
test.each([
  ['is proposed again', 'rechnung@example.com', '2025-04-09', 'buchhaltung@example.com'],
  [
    'gives way to one that the contact has got since',
    'neu@example.com',
    '2025-04-09',
    'neu@example.com',
  ],
  [
    'counts more than one that the contact got before',
    'neu@example.com',
    '2025-04-07',
    'buchhaltung@example.com',
  ],
])('an address that was corrected in the last mail %s', async (_, billingEmail, changedOn, to) => {
  const updatedAt = Date.parse(changedOn)
  editMasterList('customers', () => [{ ...CUSTOMER, id: 'anna', billingEmail, updatedAt }])
  const emailSentAt = '2025-04-08T10:00:00Z'
  const sent = { customerId: 'anna', emailSentTo: 'buchhaltung@example.com', emailSentAt }
  expect((await mail(sent))?.to).toBe(to)
})

test('a bill that changes while its mail is on screen goes out as it is then', async () => {
  const printed: string[] = []
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    // Notes the first amount with two decimals that follows the text of the line in the printed
    // page.
    printed.push(/\d+\.\d\d/.exec(body.slice(body.indexOf('Arbeit am Dach')))?.[0] ?? '')
    return answerWithPdf()
  })
  const priced = (amount: number): Partial<InvoiceRecord> => ({
    invoiceType: 'manual',
    jobIds: [],
    lines: [{ description: 'Arbeit am Dach', quantity: 1, unitPrice: amount, amount }],
    totals: { netTotal: amount, vatAmount: 0, gross: amount, vatRate: 0 },
  })
  const bill = (await mail(priced(100)))?.attachments[0]
  await bill?.getFile()
  await bill?.getFile()
  await estimateRepo.changeInvoice('re', (invoice) => ({ ...invoice, ...priced(250) }))
  await bill?.getFile()
  // Three calls print twice: the second finds the bill unchanged and reuses the file, the third
  // prints the new amount.
  expect(printed).toEqual(['100.00', '250.00'])
})

// The paid bill has to be a reminder, since refuseOutdated looks at payments just for those; a
// cancellation stops a plain invoice too.
test.each<[string, Partial<InvoiceRecord>, Partial<InvoiceRecord>]>([
  ['cancelled', {}, { invoiceStatus: 'Storniert' }],
  ['paid', { invoiceStatus: '1. Mahnung', totals: { gross: 100 } }, { actualPaymentAmount: 100 }],
])(
  'no letter goes out for a bill that another window has %s meanwhile',
  async (_, bill, change) => {
    const draft = await mail(bill)
    const getFile = () => draft?.attachments[0]?.getFile()
    // The same attachment works before the change, so the refusal below can come from nothing
    // else.
    expect(await getFile()).toBeTruthy()
    await estimateRepo.changeInvoice('re', (invoice) => ({ ...invoice, ...change }))
    await expect(getFile()).rejects.toThrow('inzwischen geändert')
  },
)

test('a draft goes nowhere', async () => {
  expect(await mail({ invoiceNumber: '' })).toBeUndefined()
})
