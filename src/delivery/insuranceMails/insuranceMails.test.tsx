/*
 * Follows the mails of an insurance case from proposal to record, on an in-memory IndexedDB. Each
 * test starts with one job and its assignment, proposes a mail and reads the draft from shownMail;
 * most then send it and look at what the case, the job and the invoices hold. The shown mail is
 * shared state, so it is closed after each test.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { splitAsShown, splitJob } from '../../invoicing/split/testSplit'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'
import { closeMail, shownMail } from '../compose/openMails'
import { emailInvoicePDF } from '../invoiceMails/emailInvoicePDF'
import { sendDraft } from '../sendDraft'
import { emailCaseCustomer } from './emailCaseCustomer'
import { emailInsurer } from './emailInsurer'

const SMTP = { smtpEnabled: true, smtpHost: 'mail', smtpUser: 'us@example.com', smtpPass: 'x' }
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, ...SMTP })

/**
 * A request to send mail succeeds, and any other gets a PDF, so papers can be made without a
 * server.
 */
const answer = async (url: string) =>
  url.includes('send-email') ? Response.json({ success: true }) : answerWithPdf()

beforeEach(async () => {
  vi.stubGlobal('fetch', answer)
  // Insurer and customer have different addresses, so the "to" of a draft tells whom it is meant
  // for.
  useMasterLists.setState({
    insuranceCompanies: [{ companyName: 'Helvetia', email: 'claims@example.com' }],
  })
  const customer = { customerSnapshot: { surname: 'Meier', email: 'anna@example.com' } }
  await db.estimates.add(splitJob(1500, customer))
  // The estimateId ties it to the job under test, whose id is "job"; that puts it among the stored
  // papers.
  await db.assignments.add({ id: 'abt', assignmentNumber: 'ABT-001', estimateId: 'job' })
})
afterEach(() => {
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
})

/**
 * Shortens each attachment to tick and label, such as "+Deckblatt", so that one comparison covers
 * choice, wording and order.
 */
const shown = () => {
  const draft = shownMail.get()?.draft
  if (!draft) throw new Error('no mail was proposed')
  const attachments = draft.attachments.map(({ label, isTicked }) => (isTicked ? '+' : '-') + label)
  return { draft, attachments }
}

// Without an office the typed address lands on the company, with "ge" on that office.
test.each([
  [undefined, { email: 'schaden@example.com' }],
  ['ge', { offices: [{ id: 'ge', email: 'schaden@example.com' }] }],
])(
  'an address typed for an insurer stands in his contact, with office %s',
  async (officeId, kept) => {
    const helvetia = { id: 'h', companyName: 'Helvetia', offices: [{ id: 'ge' }] }
    useMasterLists.setState({ insuranceCompanies: [helvetia] })
    await estimateRepo.changeInsuranceCase('job', (stored) => ({ ...stored, officeId }))
    await emailInsurer('job', { letter: true, report: false, assignment: false, invoice: false })
    const { draft } = shown()
    // This insurer has no address yet, which is the condition for keeping a typed one.
    expect(draft.to).toBe('')
    await sendDraft({ ...draft, to: 'schaden@example.com' })
    // The list must still have one entry with the same id: the contact is changed, not added a
    // second time.
    expect(useMasterLists.getState().insuranceCompanies).toMatchObject([{ id: 'h', ...kept }])
  },
)

const ALL = { letter: true, report: true, assignment: true, invoice: true }

test('the insurer gets all papers of the claim, and the case says when', async () => {
  // The split gives the insurer's invoice first and the customer's second; the tests below rely on
  // that order.
  const [insurance] = await splitAsShown({ selbstbehalt: 500 })
  await emailInsurer('job', ALL)
  const { draft, attachments } = shown()
  expect(attachments).toEqual([
    '+Deckblatt',
    '+Arbeitsrapport ARB-1',
    '+Abtretungserklärung',
    expect.stringContaining('+Rechnung RE-001A'),
  ])
  expect(draft).toMatchObject({
    to: 'claims@example.com',
    subject: 'Schadenmeldung S-1 – VW Golf',
  })
  // Catches a closing that is added twice. With no closing at all, match gives null and the check
  // fails as well.
  expect(draft.body.match(/Freundliche Grüsse/g)).toHaveLength(1)

  await sendDraft(draft)
  const stored = await estimateRepo.readInsuranceCase('job')
  // These are the history labels, which carry the number of the assignment where the label in the
  // mail does not.
  expect(stored).toMatchObject({
    steps: { sentToInsurance: true, splitInvoiceCreated: true },
    insuranceSentAttachments: [
      'Deckblatt',
      'Arbeitsrapport ARB-1',
      'Abtretungserklärung ABT-001',
      'Rechnung RE-001A',
    ],
  })
  // Both dates come from the one sentAt of the mail.
  expect(stored?.sentToInsuranceAt).toBe(stored?.insuranceInvoiceSentAt)
  expect(await estimateRepo.getInvoice(insurance?.id ?? '')).toMatchObject({
    invoiceStatus: 'Rechnung zugestellt',
  })
})

test('a claim without its bill leaves the bill unsent', async () => {
  const [insurance] = await splitAsShown({ selbstbehalt: 500 })
  await emailInsurer('job', { ...ALL, letter: false, invoice: false })
  await sendDraft(shown().draft)
  expect(await estimateRepo.readInsuranceCase('job')).not.toHaveProperty('insuranceInvoiceSentAt')
  expect(await estimateRepo.getInvoice(insurance?.id ?? '')).not.toHaveProperty('deliveredAt')
  // With no invoice among the papers sent, the mail is recorded on the job itself.
  expect(await estimateRepo.get('job')).toHaveProperty('emailSentAt')
})

test('the customer gets his bill with copies, and only the bill counts as delivered', async () => {
  const [insurance, own] = await splitAsShown({ selbstbehalt: 500 })
  await emailCaseCustomer('job', { report: true, insurerInvoice: true, ownInvoice: true })
  const { draft } = shown()
  expect(draft.to).toBe('anna@example.com')
  await sendDraft(draft)
  const stored = await estimateRepo.readInsuranceCase('job')
  // If the date were missing, "never" would match neither copy, so the test cannot pass by
  // comparing undefined with undefined.
  const { customerInvoiceSentAt: sentAt = 'never' } = stored ?? {}
  expect(stored).toMatchObject({ kopieRapportSentAt: sentAt, kopieRechnungSentAt: sentAt })
  expect(await estimateRepo.getInvoice(own?.id ?? '')).toMatchObject({ deliveredAt: sentAt })
  // The copy of the insurer's invoice went out with this mail, yet neither that invoice nor the
  // job may count as sent.
  expect(await estimateRepo.getInvoice(insurance?.id ?? '')).not.toHaveProperty('deliveredAt')
  expect(await estimateRepo.get('job')).not.toHaveProperty('emailSentAt')
})

test('the customer gets copies alone; those that are not ticked are offered', async () => {
  await splitAsShown({ selbstbehalt: 500 })
  await emailCaseCustomer('job', { report: true, insurerInvoice: false, ownInvoice: false })
  const { draft, attachments } = shown()
  // Other offers may follow the copies, so only the first two are compared.
  expect(attachments.slice(0, 2)).toEqual(['+Kopie Rapport', '-Kopie Versicherung Rechnung'])
  await sendDraft(draft)
  const stored = await estimateRepo.readInsuranceCase('job')
  expect(stored).toHaveProperty('kopieRapportSentAt')
  expect(stored).not.toHaveProperty('kopieRechnungSentAt')
})

test('a reminder to the insurer goes where the claim went', async () => {
  const [insurance] = await splitAsShown({ selbstbehalt: 500 })
  // No claim was sent in this test, so the address can only be the one in the insurer's contact.
  await emailInvoicePDF(insurance?.id ?? '')
  expect(shown().draft.to).toBe('claims@example.com')
})

/**
 * Replaces insurer and claim number; the spreads keep the rest of the payload and the vehicle,
 * which would otherwise be lost.
 */
const correctJob = (insurance: string, schadenNr: string) =>
  estimateRepo.change('job', (job) => ({
    ...job,
    estimatePayload: {
      ...job.estimatePayload,
      vehicle: { ...job.estimatePayload?.vehicle, insurance, schadenNr },
    },
  }))

test('a bill follows the claim until it has gone out, and then stays with whoever got it', async () => {
  const insuranceCompanies = [
    { companyName: 'Helvetia', email: 'claims@example.com' },
    { companyName: 'Alpina', email: 'alpina@example.com' },
  ]
  useMasterLists.setState({ insuranceCompanies })
  const [insurance] = await splitAsShown({ selbstbehalt: 500 })
  const readBill = () => estimateRepo.getInvoice(insurance?.id ?? '')
  // The bill was split for the former insurer and is now behind the job; emailInsurer has to bring
  // it up to date.
  await correctJob('Alpina', 'A-1')
  await emailInsurer('job', ALL)
  const bill = await readBill()
  // Name and claim number follow the job, while totals and lines stay as they were split.
  expect(bill).toMatchObject({
    customerName: 'Alpina',
    customerSnapshot: { claimNumber: 'A-1' },
    totals: insurance?.totals,
    lines: insurance?.lines,
  })
  const { draft } = shown()
  expect(draft.to).toBe('alpina@example.com')
  // No contact holds this address, so a later draft can have it only from the mail that was sent.
  await sendDraft({ ...draft, to: 'frau.keller@example.com' })
  // Closed so that shown() cannot read the old draft further down.
  closeMail(shownMail.get()?.id ?? '')

  // The job changes once more after the bill has gone out, and this time the bill must not follow.
  await correctJob('Helvetia', 'H-1')
  await emailInvoicePDF(insurance?.id ?? '')
  expect(shown().draft.to).toBe('frau.keller@example.com')
  expect(await readBill()).toMatchObject({
    customerName: 'Alpina',
    customerSnapshot: { claimNumber: 'A-1' },
  })
})
