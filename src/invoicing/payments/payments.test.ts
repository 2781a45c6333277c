/*
 * Plays payments, credit notes, cancellations and write-offs through the real functions on an
 * in-memory IndexedDB, and reads the outcome back from storage. One invoice of 1081 francs is the
 * base, so the expected rests can be worked out by hand. The helpers read the stored row, enter a
 * payment and condense the result to payment state, rest and status. Toasts are mocked, and their
 * last action is called as a user would click undo.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { de } from '../../locales/de'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { showToast } from '../../ui/toasts'
import { addDaysIso, todayIso } from '../../utils/days'
import { updateInvoiceStatus } from '../changeInvoiceStatus'
import { listInvoiceRows } from '../tab/invoiceRows'
import { cancelInvoice } from '../takingBack/cancelInvoice'
import { createCreditNote } from '../takingBack/createCreditNote'
import { freshBillingForEachTest } from '../testBilling'
import { payInFull } from './payInFull'
import { enterPayment } from './paymentActions'
import { recordPayment, removePayment } from './recordPayment'
import { undoWriteOff, type WriteOff, writeOffRest } from './writeOff'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })
// Emptied before each test, so that lastCall cannot be the toast of an earlier one.
beforeEach(() => void vi.mocked(showToast).mockReset())

/**
 * 1000 net and 81 of VAT make the 1081 that the rests below are counted from.
 */
const invoice: InvoiceRecord = {
  id: 'r',
  updatedAt: '2026-01-01',
  invoiceNumber: 'RE-041',
  invoiceStatus: 'Rechnung zugestellt',
  deliveredAt: new Date().toISOString(),
  currency: 'CHF',
  lines: [{ amount: 1000 }],
  totals: { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 },
}

/**
 * Computes the balance from all stored invoices, as credit notes are among them and lower the
 * rest.
 */
async function readOwed() {
  const invoices = await estimateRepo.listInvoices()
  const stored = invoices.find(({ id }) => id === 'r') ?? invoice
  return { id: 'r', invoice: stored, balance: computeInvoiceBalance(stored, invoices, 'CH') }
}

async function receive(amount: number) {
  await recordPayment(await readOwed(), { amount, day: '2026-02-01', note: 'Kürzung' })
}

async function tellState() {
  const { invoice: stored, balance } = await readOwed()
  return [balance.paymentState, balance.outstanding, stored.invoiceStatus]
}

test('the rest is paid with one click, and a slip is taken back', async () => {
  await db.invoices.add(invoice)
  await receive(500)
  expect(await tellState()).toEqual(['partial', 581, 'Rechnung zugestellt'])
  await payInFull(['r'])
  expect(await tellState()).toEqual(['paid', 0, 'Rechnung bezahlt'])
  // Nothing is left to pay, so the check in settleRest refuses a second click.
  await expect(payInFull(['r'])).rejects.toThrow()

  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  // The click returns before the payment is taken out, hence the waiting. Just the 581 goes; the
  // 500 entered by hand stays.
  await vi.waitFor(async () =>
    expect(await tellState()).toEqual(['partial', 581, 'Rechnung zugestellt']),
  )
  expect((await readOwed()).invoice).toMatchObject({
    actualPaymentAmount: 500,
    paymentReceivedAt: '2026-02-01',
    paymentNote: 'Kürzung',
  })
  const [first] = (await readOwed()).invoice.payments ?? []
  await removePayment('r', first?.id ?? '')
  expect(await tellState()).toEqual(['open', 1081, 'Rechnung zugestellt'])
})

// The limit is looked at day by day, not on the total alone. 50 came in on the 10th and 300 on the
// 20th, which makes 350 today but just 50 on the 12th.
test('no more is paid back than had come in by that day, and what was paid back stays entered', async () => {
  await db.invoices.add(invoice)
  const enter = async (amount: number, day: string | undefined = todayIso()) =>
    recordPayment(await readOwed(), { amount, day })
  await enter(50, '2026-02-10')
  await enter(300, '2026-02-20')
  await expect(enter(-500)).rejects.toThrow('350.00')
  await expect(enter(-60, '2026-02-12')).rejects.toThrow('50.00')
  await enter(-320, '2026-02-25')
  // On the 12th there were 50, enough for these 40. But 320 went back on the 25th and left 30 of
  // the 350, so 30 is the most that an earlier day can still give.
  await expect(enter(-40, '2026-02-12')).rejects.toThrow('30.00')
  expect(await tellState()).toEqual(['partial', 1051, 'Rechnung zugestellt'])

  const [, second, back] = (await readOwed()).invoice.payments ?? []
  // Without the 300 there would be 50 in and 320 paid back. The repayment has to go first, then
  // the payment can follow.
  await expect(removePayment('r', second?.id ?? '')).rejects.toThrow('zurückbezahlt')
  await removePayment('r', back?.id ?? '')
  await removePayment('r', second?.id ?? '')
  expect(await tellState()).toEqual(['partial', 1031, 'Rechnung zugestellt'])

  // A day up to a week ahead is accepted, the eighth is not.
  await enter(10, addDaysIso(todayIso(), 7) ?? '')
  await expect(enter(10, addDaysIso(todayIso(), 8) ?? '')).rejects.toThrow('Woche')
})

// Of the 1081 that came in, 200 went back by the paid credit note, so 881 is the most that can
// still be returned.
test('what a credit note has given back is paid back by then', async () => {
  await db.invoices.add(invoice)
  await receive(1081)
  const credit = await createCreditNote('r', { reason: 'Rabatt', partialGross: 200 })
  await updateInvoiceStatus(credit.id, 'Gutschrift bezahlt')
  const owed = await readOwed()
  const back = { amount: -1000, day: todayIso() }
  await expect(recordPayment(owed, back)).rejects.toThrow('881.00')
  const removeFirst = async () => removePayment('r', owed.invoice.payments?.[0]?.id ?? '')
  // The paid credit note rests on this payment. Once it is cancelled the payment can go, and the
  // whole 1081 is open again.
  await expect(removeFirst()).rejects.toThrow('Die Gutschrift GS-001 steht auf «Bezahlt»')
  await cancelInvoice(credit.id, 'Zahlung vertippt', 'nothing')
  await removeFirst()
  expect(await tellState()).toEqual(['open', 1081, 'Rechnung zugestellt'])
})

// The credit of 81 lowers the bill to 1000. The 1081 arrive three days after it was marked as
// paid, so the 81 too much still count as overpaid, not as given back.
test('a paid credit note gives back nothing of what came in later', async () => {
  await db.invoices.add(invoice)
  const credit = await createCreditNote('r', { reason: 'Rabatt', partialGross: 81 })
  await updateInvoiceStatus(credit.id, 'Gutschrift bezahlt')
  await recordPayment(await readOwed(), { amount: 1081, day: addDaysIso(todayIso(), 3) ?? '' })
  expect(await tellState()).toEqual(['overpaid', -81, 'Rechnung zugestellt'])
  expect((await readOwed()).balance).not.toHaveProperty('returned')
  await removePayment('r', (await readOwed()).invoice.payments?.[0]?.id ?? '')
  expect(await tellState()).toEqual(['open', 1000, 'Rechnung zugestellt'])
})

test('a payment can be entered and taken out until nothing is open and nothing came in', async () => {
  // Asks the same describe that decides on the action in the list, with rows built from what is
  // stored.
  const isOffered = async () => {
    const rows = listInvoiceRows(await estimateRepo.listInvoices(), [], { region: 'CH' })
    return rows.some((row) => row.id === 'r' && enterPayment.describe(row, de.t))
  }
  const credit = { id: 'g', invoiceType: 'credit_note', creditNoteForInvoiceId: 'r' } as const
  await db.invoices.bulkAdd([
    { ...invoice, creditedByInvoiceId: 'g' },
    {
      ...credit,
      updatedAt: '2026-01-02',
      invoiceNumber: 'GS-1',
      currency: 'CHF',
      totals: { gross: 81 },
    },
  ])
  expect(await isOffered()).toBe(true)
  await receive(1000)
  // 1081 less the credit of 81 is 1000, all of it paid. The action remains, so that the payment
  // can be taken out.
  expect([await tellState(), await isOffered()]).toEqual([['paid', 0, 'Rechnung zugestellt'], true])
  await removePayment('r', (await readOwed()).invoice.payments?.[0]?.id ?? '')
  // Raised to the full 1081, the credit note leaves nothing open, and with no payment either there
  // is nothing to enter.
  await db.invoices.update('g', { totals: { gross: 1081 } })
  expect([await tellState(), await isOffered()]).toEqual([
    ['open', 0, 'Rechnung zugestellt'],
    false,
  ])
})

// Choosing the status by hand adds the missing 581 to the 500, as payInFull does.
test('whoever chooses that an invoice is paid has got the rest of it too', async () => {
  await db.invoices.add(invoice)
  await receive(500)
  await updateInvoiceStatus('r', 'Rechnung bezahlt')
  expect(await tellState()).toEqual(['paid', 0, 'Rechnung bezahlt'])
})

test('the choice that an invoice is paid notes the day, for the figures of that month', async () => {
  await db.invoices.add(invoice)
  await updateInvoiceStatus('r', 'Rechnung bezahlt')
  expect((await readOwed()).invoice).toMatchObject({
    actualPaymentAmount: 1081,
    paymentReceivedAt: todayIso(),
  })
})

// Both bills belong to the same job. The 300 of the cancelled one are listed as used elsewhere
// while the next bill is paid; they come back to it when that status is withdrawn, and leave it
// again on undo.
test('what came in for a cancelled bill waits again once the next one is no longer said to be paid', async () => {
  const next: InvoiceRecord = { ...invoice, jobIds: ['job'], invoiceStatus: 'Rechnung bezahlt' }
  const payment = { id: 'a', amount: 300, day: '2026-01-03', wasInSum: true }
  const cancelled = { invoiceStatus: 'Storniert', cancelledAt: '2026-01-05' } as const
  await db.invoices.bulkAdd([
    { ...next, createdAt: '2026-01-06' },
    { ...next, ...cancelled, id: 'before', payments: [payment], paymentsElsewhere: ['a'] },
  ])
  const readWaiting = async () => (await estimateRepo.getInvoice('before'))?.actualPaymentAmount
  await updateInvoiceStatus('r', 'Rechnung zugestellt')
  expect(await readWaiting()).toBe(300)
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () => expect(await readWaiting()).toBe(0))
})

test('two payments that two windows enter at once both count', async () => {
  await db.invoices.add(invoice)
  // Read before the 500 are stored, like a dialog left open in a second window. The 81 must be
  // added to the stored row: 1081 - 500 - 81 leaves 500.
  const seen = await readOwed()
  await receive(500)
  await recordPayment(seen, { amount: 81, day: '2026-02-02' })
  expect(await tellState()).toEqual(['partial', 500, 'Rechnung zugestellt'])
})

test('a payment that is taken back is told with what is really missing', async () => {
  await db.invoices.add(invoice)
  await receive(500)
  await payInFull(['r'])
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  // The payment, the settling and the taking back are logged once each; the last entry must name
  // the 581 missing again, not a rest of 0.
  await vi.waitFor(() => expect(auditService.logActivity).toHaveBeenCalledTimes(3))
  expect(vi.mocked(auditService.logActivity).mock.lastCall?.[0]).toMatchObject({
    summary: expect.stringContaining('581.00'),
    metadata: { actualPaymentAmount: 500, shortfall: 581 },
  })
})

test('no payment lands on an invoice that was cancelled meanwhile', async () => {
  await db.invoices.add(invoice)
  const seen = await readOwed()
  // Written straight to the database, so the invoice read before still looks payable. Both ways of
  // paying must notice it from the stored row.
  await db.invoices.update('r', { invoiceStatus: 'Storniert' })
  const payment = { amount: 500, day: '2026-02-01', note: undefined }
  await expect(recordPayment(seen, payment)).rejects.toThrow('RE-041 wurde inzwischen storniert')
  await expect(payInFull(['r'])).rejects.toThrow('RE-041 wurde inzwischen storniert')
  expect((await readOwed()).invoice).not.toHaveProperty('actualPaymentAmount')
})

test('a slip is taken back on an invoice that was cancelled since, too', async () => {
  await db.invoices.add(invoice)
  await payInFull(['r'])
  await db.invoices.update('r', { invoiceStatus: 'Storniert' })
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () => expect((await readOwed()).balance.received).toBe(0))
  // Taking the payment out must not bring back the status from before it was paid, or the
  // cancellation would be lost.
  expect((await readOwed()).invoice.invoiceStatus).toBe('Storniert')
})

const expense = (amount: number): WriteOff => ({
  amount,
  reason: 'kulanz',
  treatment: 'expense',
  note: undefined,
})

// 1081 less 1031 leaves 50. After 30 are written off, another 30 exceed the 20 that remain; 20
// more settle it. One undo takes back both parts, and the 50 are owed again.
test('a rest is written off as an expense, in parts, and owed again', async () => {
  await db.invoices.add(invoice)
  await receive(1031)
  await writeOffRest('r', expense(30))
  expect(await tellState()).toEqual(['partial', 20, 'Rechnung zugestellt'])
  await expect(writeOffRest('r', expense(30))).rejects.toThrow('Restbetrag')
  await writeOffRest('r', expense(20))
  expect(await tellState()).toEqual(['written_off', 0, 'Rechnung bezahlt'])
  await undoWriteOff('r')
  expect(await tellState()).toEqual(['partial', 50, 'Rechnung zugestellt'])
})

test('a part written off by credit note and the rest as an expense are both taken back', async () => {
  await db.invoices.add(invoice)
  await receive(1031)
  await writeOffRest('r', { ...expense(30), treatment: 'credit_note' })
  expect(await tellState()).toEqual(['partial', 20, 'Rechnung zugestellt'])
  await writeOffRest('r', expense(20))
  expect(await tellState()).toEqual(['written_off', 0, 'Rechnung bezahlt'])
  // Read before the undo, to look up the credit note afterwards: it is cancelled and keeps its 30,
  // not deleted.
  const { writeOffCreditNoteId = '' } = (await readOwed()).invoice
  await undoWriteOff('r')
  expect(await tellState()).toEqual(['partial', 50, 'Rechnung zugestellt'])
  expect((await readOwed()).invoice).not.toHaveProperty('creditedByInvoiceId')
  expect(await estimateRepo.getInvoice(writeOffCreditNoteId)).toMatchObject({
    invoiceStatus: 'Storniert',
    totals: { gross: 30 },
  })
})

// With 1000 in and 30 credited, payInFull brings the last 51. Undoing the write-off leaves that
// payment in place, so just the 30 are open.
test('what was paid beside a write-off leaves it owed again when that is taken back', async () => {
  await db.invoices.add(invoice)
  await receive(1000)
  await writeOffRest('r', { ...expense(30), treatment: 'credit_note' })
  await payInFull(['r'])
  expect(await tellState()).toEqual(['written_off', 0, 'Rechnung bezahlt'])
  await undoWriteOff('r')
  expect(await tellState()).toEqual(['partial', 30, 'Rechnung zugestellt'])
})
