/*
 * Runs crediting, cancelling and deleting against an IndexedDB in memory, with dialogs and toasts
 * mocked. Many tests begin with the invoice `r` over 1081 francs and its job, change them through
 * the real functions, and read the stored records back. Questions to the user are checked through
 * `invoiceCancellation`, and freed numbers through the tombstones and the next number in the
 * settings. The fake database is imported first, so that it is in place when the storage modules
 * load.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../../storage/database'
import { setAppStorage } from '../../storage/repository/appStorage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { updateInvoiceStatus } from '../changeInvoiceStatus'
import { createInvoiceFromJobs } from '../fromJobs/createInvoice'
import { recordPayment } from '../payments/recordPayment'
import { invoiceCancellation } from '../questions'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { askToCancelInvoice, cancelInvoice } from './cancelInvoice'
import { createCreditNote } from './createCreditNote'
import { deleteInvoices } from './deleteInvoices'

// Vitest hoists these calls above the imports, so the functions under test get the mocks as well.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
vi.mock('../../dialogs/notice', () => ({ showAlert: vi.fn() }))
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })
beforeEach(() => {
  // Every confirmation is answered with yes unless a test says otherwise. The cancellation
  // question lives outside the database, so one left open would reach into the next test.
  vi.mocked(showConfirm).mockReset().mockResolvedValue(true)
  invoiceCancellation.close()
})

/**
 * 8.1 % of 1000 is 81, which makes 1081 gross.
 */
const totals = { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 }
const invoice: InvoiceRecord = {
  id: 'r',
  updatedAt: '2026-01-01',
  invoiceNumber: 'RE-041',
  invoiceStatus: 'Rechnung zugestellt',
  currency: 'CHF',
  jobIds: ['job'],
  lines: [{ jobId: 'job', amount: 1000 }],
  totals,
}
/**
 * `statusBeforeInvoiced` is what the job goes back to once its invoice is cancelled.
 */
const job: EstimateRecord = {
  id: 'job',
  reportNumber: 'ARB-1',
  invoiceId: 'r',
  status: 'Erledigt',
  statusBeforeInvoiced: 'In Arbeit',
  totalCHF: 1000,
  region: 'CH',
  estimatePayload: { documentType: 'arbeitsrapport', profileId: 'later', mwstRateUsed: 0 },
}
const get = (id: string) => estimateRepo.getInvoice(id)

// An amount within a cent of the gross credits the whole invoice, with its own totals. For a part,
// the expected net is rounded to five cents and the tax is what remains: 33.33 / 1.081 is 30.83,
// so the net is 30.85 and the tax 2.48.
test.each<[number | undefined, InvoiceRecord['totals']]>([
  [undefined, totals],
  [1080.995, totals],
  [540.5, { netTotal: 500, vatAmount: 40.5, gross: 540.5, vatRate: 8.1 }],
  [50, { netTotal: 46.25, vatAmount: 3.75, gross: 50, vatRate: 8.1 }],
  [33.33, { netTotal: 30.85, vatAmount: 2.48, gross: 33.33, vatRate: 8.1 }],
])('of 1081 francs %s are credited', async (partialGross, credited) => {
  await db.invoices.add(invoice)
  const creditNote = await createCreditNote('r', { reason: 'Kulanz', partialGross })
  expect(creditNote).toMatchObject({
    invoiceNumber: 'GS-001',
    invoiceStatus: 'Gutschrift erstellt',
    totals: credited,
    lines: [{ amount: credited?.netTotal }],
  })
  expect(await get('r')).toMatchObject({
    creditedByInvoiceId: creditNote.id,
    creditedByInvoiceNumber: 'GS-001',
  })
  // The invoice names its credit note by now, so a second one is refused.
  await expect(createCreditNote('r', { reason: 'again' })).rejects.toThrow('Bereits')
})

test('a cancelled credit note leaves the invoice open, and its write-off undone', async () => {
  await db.invoices.add(invoice)
  const { id } = await createCreditNote('r', {
    reason: 'Rest',
    partialGross: 50,
    // The write-off is put on the credited invoice while the credit note is created, as it needs
    // the id of that note. `writeOffPriorStatus` keeps the status that the cancellation has to
    // bring back.
    change: (credited, writeOffCreditNoteId) => ({
      ...credited,
      writeOffCreditNoteId,
      writeOffTreatment: 'credit_note',
      writeOffPriorStatus: credited.invoiceStatus,
      invoiceStatus: 'Rechnung bezahlt',
    }),
  })
  await cancelInvoice(id, 'Irrtum', 'nothing')
  expect(await get(id)).toMatchObject({ invoiceStatus: 'Storniert', cancellationReason: 'Irrtum' })
  const left = await get('r')
  // Everything is as before except the time of the change, which is therefore compared with
  // itself. `toMatchObject` ignores additional fields, so the loop below checks that the links are
  // really gone.
  expect(left).toMatchObject({ ...invoice, updatedAt: left?.updatedAt })
  for (const field of ['creditedByInvoiceId', 'writeOffCreditNoteId', 'writeOffTreatment']) {
    expect(left).not.toHaveProperty(field)
  }
})

test('the rest that a cancelled credit note had covered is owed again', async () => {
  await db.invoices.add(invoice)
  const { id } = await createCreditNote('r', { reason: 'Rabatt', partialGross: 50 })
  // 1031 paid and 50 credited cover the 1081. Without the credit note 50 are missing, and the
  // invoice can't stay paid.
  await db.invoices.update('r', { actualPaymentAmount: 1031, invoiceStatus: 'Rechnung bezahlt' })
  await cancelInvoice(id, 'Irrtum', 'nothing')
  expect(await get('r')).toHaveProperty('invoiceStatus', 'Rechnung zugestellt')
})

test('a cancelled invoice frees its job, and takes the credit note for a part along', async () => {
  await db.estimates.add(job)
  await db.invoices.add(invoice)
  const credit = await createCreditNote('r', { reason: 'Rabatt', partialGross: 50 })
  // Only `r` is named here. The credit note over 50 has to follow by its link, or it would go on
  // counting for a cancelled invoice.
  await cancelInvoice('r', 'Falscher Kunde', 'nothing')
  expect(await get('r')).toMatchObject({ invoiceStatus: 'Storniert' })
  expect(await get(credit.id)).toHaveProperty('invoiceStatus', 'Storniert')
  const freed = await estimateRepo.get('job')
  expect(freed).toHaveProperty('status', 'In Arbeit')
  expect(freed).not.toHaveProperty('invoiceId')
})

test('a replacement bills the same job, and is paid as the cancelled invoice was', async () => {
  await db.estimates.add(job)
  const paid = { invoiceStatus: 'Rechnung bezahlt', paymentReceivedAt: '2026-01-05' } as const
  // Paid by its status alone, with no amount recorded: the replacement is expected to carry the
  // full 1081 and the same day.
  await db.invoices.add({ ...invoice, ...paid })
  await cancelInvoice('r', 'Falscher Kunde', 'replace')
  const [replacement] = await estimateRepo.findInvoicesForJobs(['job'])
  expect(replacement).toMatchObject({
    invoiceNumber: 'RE-042',
    replacesInvoiceNumber: 'RE-041',
    actualPaymentAmount: 1081,
    paymentReceivedAt: '2026-01-05',
  })
  expect(await get('r')).toMatchObject({
    replacedByInvoiceId: replacement?.id,
    replacedByInvoiceNumber: 'RE-042',
  })
  expect(await estimateRepo.get('job')).toHaveProperty('invoiceId', replacement?.id)
})

test('what a credit note paid back keeps its day, also once the invoice is cancelled', async () => {
  const paid = { actualPaymentAmount: 1081, paymentReceivedAt: '2025-12-10' }
  // The payment is stored as an amount and a day, without a list of payments. The list expected at
  // the end has it as its first entry.
  await db.invoices.add({ ...invoice, ...paid, paymentRecordedAt: '2025-12-10T10:00:00.000Z' })
  const { id } = await createCreditNote('r', { reason: 'Rabatt', partialGross: 50 })
  await updateInvoiceStatus(id, 'Gutschrift bezahlt')
  expect(await get(id)).toHaveProperty('paidBackOn', todayIso())
  // A day other than today shows that choosing the same status again doesn't date the repayment
  // anew.
  await db.invoices.update(id, { paidBackOn: '2026-01-15' })
  await updateInvoiceStatus(id, 'Gutschrift bezahlt')
  await cancelInvoice('r', 'Falscher Kunde', 'nothing')
  const { payments = [], actualPaymentAmount } = (await get('r')) ?? invoice
  // 1081 received less the 50 paid back. The repayment is an entry of its own with a negative
  // amount, so both days are kept.
  expect(actualPaymentAmount).toBe(1031)
  expect(payments.map(({ amount, day }) => [amount, day])).toEqual([
    [1081, '2025-12-10'],
    [-50, '2026-01-15'],
  ])
})

test.each(['replace', 'nothing'] as const)(
  'money that goes back by the credit note of a cancelled invoice pays no other bill (%s)',
  async (after) => {
    await db.estimates.add(job)
    // More than was asked for.
    await db.invoices.add({ ...invoice, actualPaymentAmount: 1131 })
    // Credits the whole 1081, while 1131 were received. Until the credit note is paid, the new
    // bill counts all the money: 1081 - 1131 = -50. Once 1081 went back, only 50 are left for it,
    // and 1031 are open.
    const credit = await createCreditNote('r', { reason: 'Falscher Kunde' })
    await cancelInvoice('r', 'Falscher Kunde', after)
    // The cancelled invoice and its successor bill the same job, so the caller tells by the id
    // which of them is meant.
    const readBalance = async (isMeant: (id: string) => boolean) => {
      const invoices = await estimateRepo.listInvoices()
      const bill = invoices.find(({ jobIds, id }) => jobIds?.includes('job') && isMeant(id))
      return bill && computeInvoiceBalance(bill, invoices, 'CH')
    }
    const readOpen = async () => (await readBalance((id) => id !== 'r'))?.outstanding
    if (after === 'replace') expect(await readOpen()).toBe(-50)
    await updateInvoiceStatus(credit.id, 'Gutschrift bezahlt')
    if (after === 'nothing') {
      // With no new bill yet, the 50 that remain are still held by the cancelled invoice. The bill
      // created next takes them over.
      expect(await readBalance((id) => id === 'r')).toHaveProperty('received', 50)
      await createInvoiceFromJobs(['job'])
    }
    expect(await readOpen()).toBe(1031)

    // A slip is taken back, and chosen again.
    await updateInvoiceStatus(credit.id, 'Gutschrift zugestellt')
    // Taking the status back has to undo the repayment on the new bill too. Choosing it twice
    // afterwards must not take off the 1081 a second time.
    expect(await readOpen()).toBe(-50)
    await updateInvoiceStatus(credit.id, 'Gutschrift bezahlt')
    await updateInvoiceStatus(credit.id, 'Gutschrift bezahlt')
    expect(await readOpen()).toBe(1031)
  },
)

test('the next bill of a job has the payment of the cancelled one, and only the next', async () => {
  await db.estimates.add(job)
  // The 900 move from bill to bill: the second has them, and once that is cancelled the third has
  // 900 again, not 1800.
  await db.invoices.add({ ...invoice, createdAt: '2026-01-01', actualPaymentAmount: 900 })
  await cancelInvoice('r', 'Falscher Kunde', 'nothing')
  const next = await createInvoiceFromJobs(['job'])
  expect(next).toMatchObject({ actualPaymentAmount: 900, replacesInvoiceNumber: 'RE-041' })
  expect(await get('r')).toHaveProperty('replacedByInvoiceNumber', next?.invoiceNumber)

  await cancelInvoice(next?.id ?? '', 'Falscher Betrag', 'nothing')
  expect(await createInvoiceFromJobs(['job'])).toHaveProperty('actualPaymentAmount', 900)
})

test.each(['nothing', 'replace'] as const)(
  'money of a garage pays no car of somebody else, and waits for her next bill (%s)',
  async (after) => {
    // The same job under another id and for another customer. The company is what tells the two
    // payers apart.
    const jobOf = (id: string, company: string): EstimateRecord => ({
      ...{ ...job, id },
      customerSnapshot: { company },
    })
    // With a replacement, the job has its right customer before.
    await db.estimates.bulkAdd([jobOf('hers', 'Garage Meier'), jobOf('his', 'Hofer')])
    // The replacement bills only his job, although the money came from the garage. Without a
    // replacement both jobs are freed, and the test bills them one after the other.
    const jobIds = after === 'replace' ? ['his'] : ['his', 'hers']
    await db.invoices.add({
      ...invoice,
      ...{ jobIds, customerName: 'Garage Meier', actualPaymentAmount: 900 },
    })
    await cancelInvoice('r', 'Falscher Kunde', after)
    if (after === 'nothing') await createInvoiceFromJobs(['his'])
    const [his] = await estimateRepo.findInvoicesForJobs(['his'])
    // His bill gets nothing and the 900 stay on `r`. It counts as the replacement of `r` only
    // where it was asked for as one.
    expect(his).not.toHaveProperty('actualPaymentAmount')
    expect(his?.replacesInvoiceNumber).toBe(after === 'replace' ? 'RE-041' : undefined)
    expect(await get('r')).toHaveProperty('actualPaymentAmount', 900)
    const texts = vi.mocked(showToast).mock.calls.map(([{ text }]) => text)
    expect(texts).toContainEqual(expect.stringMatching(/RE-041 .*900.* an einen anderen Zahler/))
    if (after === 'replace') return
    expect(await createInvoiceFromJobs(['hers'])).toMatchObject({
      ...{ actualPaymentAmount: 900, replacesInvoiceNumber: 'RE-041' },
    })
    // Her bill took the money over, so the cancelled invoice must not count it any longer.
    expect(await get('r')).toHaveProperty('actualPaymentAmount', 0)
  },
)

test('of two cancelled bills for a job the later one keeps the payment, wherever it was cancelled first', async () => {
  await db.invoices.add(invoice)
  const balance = computeInvoiceBalance(invoice, [], 'CH')
  const payment = { amount: 500, day: '2026-02-01', note: undefined }
  await recordPayment({ id: 'r', invoice, balance }, payment)
  const { payments = [], ...paid } = (await get('r')) ?? invoice
  // Both invoices list the same payment of 500. Its id in `paymentsElsewhere` says that it counts
  // on another invoice, which is why `later` begins with an amount of 0.
  const paymentsElsewhere = payments.map(({ id }) => id)
  const number = { id: 'later', invoiceNumber: 'RE-042', invoiceStatus: 'Storniert' } as const
  await db.invoices.add({ ...paid, ...number, payments, paymentsElsewhere, actualPaymentAmount: 0 })
  await cancelInvoice('r', 'Doppelt', 'nothing')
  // Cancelling `r` moves the money to the later bill, although that one had been cancelled before.
  // It counts once: 0 here and 500 there.
  expect(await get('r')).toHaveProperty('actualPaymentAmount', 0)
  expect(await get('later')).toHaveProperty('actualPaymentAmount', 500)
})

test('what was paid in another currency does not count, and the user is told', async () => {
  await db.estimates.add(job)
  // The invoice is in euros and its replacement in francs. The 900 are not carried over as if they
  // were francs, and a toast names them instead.
  await db.invoices.add({ ...invoice, currency: 'EUR', actualPaymentAmount: 900 })
  await cancelInvoice('r', 'Falscher Kunde', 'replace')
  const [replacement] = await estimateRepo.findInvoicesForJobs(['job'])
  expect(replacement).toMatchObject({ currency: 'CHF', replacesInvoiceNumber: 'RE-041' })
  expect(replacement).not.toHaveProperty('actualPaymentAmount')
  const texts = vi.mocked(showToast).mock.calls.map(([{ text }]) => text)
  expect(texts).toContainEqual(expect.stringMatching(/RE-041 sind .*900.* eingegangen/))
})

test('a payment and a credit note of another window go with the invoice that is cancelled', async () => {
  await db.estimates.add(job)
  await db.invoices.add(invoice)
  const balance = computeInvoiceBalance(invoice, [], 'CH')
  const payment = { amount: 900, day: '2026-02-01', note: undefined }
  // All three start before any of them has finished, and the payment is given the invoice as it
  // was at the beginning. Whatever the others store must still reach the cancellation: the credit
  // note is cancelled too, and the 900 end up on the replacement.
  const [credit] = await Promise.all([
    createCreditNote('r', { reason: 'Rabatt', partialGross: 50 }),
    recordPayment({ id: 'r', invoice, balance }, payment),
    cancelInvoice('r', 'Falscher Kunde', 'replace'),
  ])
  expect(await get(credit.id)).toHaveProperty('invoiceStatus', 'Storniert')
  const [replacement] = await estimateRepo.findInvoicesForJobs(['job'])
  expect(replacement).toHaveProperty('actualPaymentAmount', 900)
})

test('whoever cancels an invoice learns that the new one asks for what was credited', async () => {
  await db.invoices.add(invoice)
  await createCreditNote('r', { reason: 'Rabatt', partialGross: 50 })
  // Asking cancels nothing. It only fills `invoiceCancellation`, from which the test reads the
  // amount that the dialog would show.
  const readCredited = async () => {
    await askToCancelInvoice('r')
    return invoiceCancellation.get()?.credited
  }
  // `\s` also matches the non-breaking space that number formats may put after the currency.
  expect(await readCredited()).toMatch(/^CHF\s50\.00$/)
  // Half of a split: the insurer is billed anew by hand.
  const half = { ...invoice, invoiceSubType: 'insurance_direct', splitPairInvoiceId: 'b' } as const
  await db.invoices.update('r', half)
  await db.invoices.add({ ...half, id: 'b', splitPairInvoiceId: 'r' })
  expect(await readCredited()).toMatch(/^CHF\s50\.00$/)
  await db.invoices.add({ ...invoice, id: 'other', invoiceNumber: 'RE-042' })
  expect(await readCredited()).toBe('')
})

test('an invoice for a job that another one bills too is cancelled without a new one', async () => {
  await db.invoices.add(invoice)
  await askToCancelInvoice('r')
  expect(invoiceCancellation.get()).toMatchObject({ isReplaceable: true, after: 'replace' })
  // The second invoice bills the same job, so a replacement would bill it once more. The question
  // then offers only to cancel.
  await db.invoices.add({ ...invoice, id: 'other', invoiceNumber: 'RE-042' })
  await askToCancelInvoice('r')
  expect(invoiceCancellation.get()).toMatchObject({ isReplaceable: false, after: 'nothing' })
})

test('both halves of a split are cancelled together', async () => {
  // Each half names the other in `splitPairInvoiceId`, so cancelling `b` finds `r`. The exact list
  // below also proves that no third invoice was made, although a replacement was asked for.
  const half = { ...invoice, invoiceSubType: 'insurance_direct', splitPairInvoiceId: 'b' } as const
  await db.invoices.bulkAdd([
    half,
    { ...half, id: 'b', invoiceSubType: 'customer_deductible', splitPairInvoiceId: 'r' },
  ])
  await cancelInvoice('b', 'Falscher Versicherer', 'replace')
  expect((await db.invoices.toArray()).map(({ invoiceStatus }) => invoiceStatus)).toEqual([
    'Storniert',
    'Storniert',
  ])
})

/**
 * The id is the bare number, so the tests can name an invoice by it: `numbered(10)` has the id 10
 * and the number RE-010. It bills no jobs, which keeps them out of the numbering tests.
 */
const numbered = (number: number, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id: `${number}`,
  invoiceNumber: `RE-0${number}`,
  updatedAt: '2026-01-01',
  invoiceStatus: 'Rechnung erstellt',
  jobIds: [],
  ...fields,
})

// In Germany nothing is deleted if a later invoice stays, as 12 does in the second row. In
// Switzerland 10 and 11 may go, but the next number remains 13 because 12 was not freed. Where all
// three go, it steps back over 12, 11 and 10.
test.each([
  ['DE', ['10', '11', '12'], ['12', '11', '10'], 10],
  ['DE', ['10', '11'], [], 13],
  ['CH', ['10', '11'], ['11', '10'], 13],
  ['CH', ['12'], ['12'], 12],
])('in %s, of the invoices 10 to 12 %j are deleted: %j', async (region, ids, gone, next) => {
  const { readTombstones } = await attachTestFolder()
  useSettings.setState({ region, invoiceNextNumber: 13 })
  await db.invoices.bulkAdd([numbered(10), numbered(11), numbered(12)])
  expect(await deleteInvoices(ids)).toEqual(gone)
  const tombstones = await readTombstones()
  // The markers come in the order of deletion, newest first, and each one says that its number may
  // be used again.
  expect(tombstones.map(({ id, reusable }) => [id, reusable])).toEqual(gone.map((id) => [id, true]))
  expect(useSettings.getState().invoiceNextNumber).toBe(next)
})

test('a series that was told to go on further ahead keeps its next number', async () => {
  // Going back starts from the next number: 499 was not freed, so it stops at once and 500 stays,
  // although 11 is free.
  useSettings.setState({ invoiceNextNumber: 500 })
  await db.invoices.bulkAdd([numbered(10), numbered(11)])
  await deleteInvoices(['11'])
  expect(useSettings.getState().invoiceNextNumber).toBe(500)
})

// Each row sets a single field, and each alone is enough to bind the number.
test.each<[string, Partial<InvoiceRecord>]>([
  ['mailed', { emailSentAt: '2026-01-05' }],
  ['handed over', { deliveredAt: '2026-01-05' }],
  ['printed', { printedAt: '2026-01-05' }],
  ['marked as delivered by an earlier release', { invoiceStatus: 'Rechnung zugestellt' }],
  ['paid', { actualPaymentAmount: 900 }],
])('an invoice that was %s keeps its number for good, also cancelled', async (_, fields) => {
  useSettings.setState({ region: 'DE', invoiceNextNumber: 11 })
  await db.invoices.bulkAdd([numbered(9), numbered(10, fields)])
  // The invoice isn't deleted, and the question whether to cancel it is opened in its place.
  expect(await deleteInvoices(['10'])).toEqual([])
  expect(invoiceCancellation.get()).toMatchObject({ id: '10', numbers: 'RE-010' })
  await cancelInvoice('10', 'Falscher Kunde', 'nothing')
  invoiceCancellation.close()

  expect(await deleteInvoices(['10'])).toEqual([])
  // It is cancelled already, so there is nothing left to ask. An alert gives the reason with the
  // number.
  expect(invoiceCancellation.get()).toBeNull()
  expect(showAlert).toHaveBeenLastCalledWith(expect.stringContaining('oder bezahlt: RE-010.'))
  // Asked for together with 10, invoice 9 stays as well.
  expect(await deleteInvoices(['9', '10'])).toEqual([])
  expect(await get('10')).toHaveProperty('invoiceStatus', 'Storniert')
  expect(useSettings.getState().invoiceNextNumber).toBe(11)
})

test.each<[string, () => Promise<unknown>]>([
  [
    'somebody has a copy',
    () => {
      // The invoice itself has no mark of the copy. Only the history knows of it, so deleting has
      // to look there too.
      const event = { entityType: 'invoice', entityId: '10', eventName: 'invoice.print.copy' }
      return db.table('activity_logs').add({ ...event, id: 'a', timestamp: '2026-01-05' })
    },
  ],
  [
    'may have been mailed when its window died',
    () => setAppStorage('mailUnderWay:a', { mail: { attachments: [{ ownerId: '10' }] } }),
  ],
])('an invoice stays when %s', async (_, prepare) => {
  // In both cases the record looks untouched, and what keeps it is stored elsewhere.
  await db.invoices.add(numbered(10))
  await prepare()
  expect(await deleteInvoices(['10'])).toEqual([])
  expect(invoiceCancellation.get()).toMatchObject({ id: '10' })
})

test('a payment that is typed while another window deletes its invoice is refused', async () => {
  const stored = numbered(10)
  const balance = computeInvoiceBalance(stored, [], 'CH')
  const payment = { amount: 900, day: '2026-02-01', note: undefined }
  let typed: Promise<unknown> | undefined
  await db.invoices.add(stored)
  // Taken before the spy is set, since the mock would otherwise call itself.
  const { listInvoices } = estimateRepo
  const list = vi.spyOn(estimateRepo, 'listInvoices').mockImplementation(async () => {
    const invoices = await listInvoices()
    // The second time, it is being deleted.
    if (list.mock.calls.length === 2) {
      // The payment starts in the middle of the deletion, with an invoice that is still stored.
      // The `catch` is attached at once and turns the refusal into its text, so that it isn't
      // reported as unhandled. The pause lets the payment run as far as it can before the deletion
      // goes on.
      typed = recordPayment({ id: '10', invoice: stored, balance }, payment).catch(errorText)
      await new Promise((resolve) => setTimeout(resolve, 50))
    }
    return invoices
  })
  expect(await deleteInvoices(['10'])).toEqual(['10'])
  expect(await typed).toBe(currentTexts().invoiceNotFound)
})

test('a cancelled invoice stays as long as its credit note counts', async () => {
  // The status is set to one that doesn't bind the number, so that the credit note alone decides
  // whether the invoice can be deleted.
  await db.invoices.add({ ...invoice, invoiceStatus: 'Rechnung erstellt' })
  const credit = await createCreditNote('r', { reason: 'Kulanz' })
  await cancelInvoice('r', 'Falscher Kunde', 'nothing')
  expect(await deleteInvoices(['r'])).toEqual([])
  await cancelInvoice(credit.id, 'Falscher Kunde', 'nothing')
  expect(await deleteInvoices(['r'])).toEqual(['r'])
})

test('of two invoices with one number, the other keeps it', async () => {
  const { readTombstones } = await attachTestFolder()
  await db.invoices.bulkAdd([numbered(10), numbered(10, { id: 'other' })])
  expect(await deleteInvoices(['10'])).toEqual(['10'])
  // One RE-010 is deleted but the other still has the number, so the marker must not release it.
  expect(await readTombstones()).toMatchObject([{ reusable: false }])
})

test('a deleted draft frees what it credited', async () => {
  // The two name each other. Deleting the draft has to clear the link on `r`, or the invoice would
  // count as credited by a record that is gone.
  await db.invoices.bulkAdd([
    { ...invoice, creditedByInvoiceId: 'draft', creditedByInvoiceNumber: '' },
    { ...numbered(10), id: 'draft', invoiceNumber: '', creditNoteForInvoiceId: 'r' },
  ])
  await deleteInvoices(['draft'])
  expect(await get('r')).not.toHaveProperty('creditedByInvoiceId')
})

test('who cancels the bill of an archived job hears that its work is unbilled now', async () => {
  await db.invoices.add(invoice)
  await db.estimates.add({ ...job, isArchived: true })
  // Drops the toasts of earlier tests, so that the last call can only come from this cancellation.
  vi.mocked(showToast).mockClear()
  await cancelInvoice('r', 'Falsch', 'nothing')
  expect(showToast).toHaveBeenLastCalledWith(
    expect.objectContaining({
      text: 'Nicht verrechnet · Archiviert: ARB-1',
      action: expect.anything(),
    }),
  )
})
