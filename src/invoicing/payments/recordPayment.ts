import { formatMoney } from '../../engine/format'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import type { HistoryLine } from '../../jobs/writeChange'
import { reopenUnpaid } from '../../records/invoices/creditLinks'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled, isInvoicePaid } from '../../records/invoices/invoiceFacts'
import {
  addPayments,
  getReturnable,
  isStillHere,
  listReceived,
  listTogether,
  recordReceived,
  takeBackPayment,
} from '../../records/invoices/payments'
import type { InvoicePayment, InvoiceRecord } from '../../records/types/invoice'
import { getDeviceId } from '../../storage/deviceIdentity'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { addDaysIso, todayIso } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { enqueueCreation } from '../billingQueue'
import { formatOfInvoice } from '../formatOfInvoice'
import type { OwedInvoice } from './paymentTargets'

export type EnteredPayment = {
  /** Only for what has to be found again, or may be entered twice. */
  id?: string
  /** Below zero it was paid back. */
  amount: number
  day: string | undefined
  note?: string | undefined
}

export const stampPayment = (id: string, { amount, day, note }: EnteredPayment, now: string) =>
  patchFields<InvoicePayment>(
    { id, amount },
    { day, note, recordedAt: now, recordedByDeviceId: getDeviceId() },
  )

/** The payments of a cancelled invoice go to the one that replaces it: who meant this one is told. */
export function refusePaymentOfCancelled(invoice: InvoiceRecord) {
  if (!isInvoiceCancelled(invoice)) return
  const { paymentOfCancelled } = currentTexts()
  throw new Error(paymentOfCancelled.replace('{nummer}', invoice.invoiceNumber ?? ''))
}

/** `invoices` hold the credit notes of those that change. */
function changePaymentsOf(invoices: readonly InvoiceRecord[]) {
  const { region } = useSettings.getState()
  const list = (invoice: InvoiceRecord) =>
    listReceived(invoice, computeInvoiceBalance(invoice, invoices, region))
  const change = (
    invoice: InvoiceRecord,
    changePayments: (listed: InvoiceRecord) => InvoiceRecord,
  ) => reopenUnpaid(invoice, changePayments(list(invoice)), invoices, region)
  const getOpen = (invoice: InvoiceRecord) =>
    computeInvoiceBalance(invoice, invoices, region).outstanding
  /** With what its credit notes gave back. */
  const listAll = (invoice: InvoiceRecord) =>
    recordReceived(invoice, computeInvoiceBalance(invoice, invoices, region))
  return { change, getOpen, list, listAll }
}

/** The value date of a bank can lie ahead. */
export const getLatestPaymentDay = () => addDaysIso(todayIso(), 7) ?? ''

/** `told` lists all that came in and went back. Throws what can't be. */
function refuseMistyped(told: InvoiceRecord, { amount, day = todayIso() }: EnteredPayment) {
  const t = currentTexts()
  if (day > getLatestPaymentDay()) throw new Error(t.paymentDayAhead)
  const most = getReturnable(told, day)
  if (-amount <= most) return
  throw new Error(
    t.paymentReturnedTooMuch.replace('{amount}', formatMoney(most, formatOfInvoice(told))),
  )
}

/** Beside all that was recorded before. The status stays as long as nothing is open again. */
export async function recordPayment({ id, invoice }: OwedInvoice, entered: EnteredPayment) {
  const payment = stampPayment(entered.id ?? generateUUID(), entered, new Date().toISOString())
  const isCancelled = isInvoiceCancelled(invoice)
  await enqueueCreation(async () => {
    const { change, getOpen, listAll } = changePaymentsOf(await estimateRepo.listCreditNotesFor(id))
    await changeStoredInvoice(id, {
      right: 'always',
      check(newest) {
        if (!isCancelled) refusePaymentOfCancelled(newest)
        // The program itself enters what follows from a credit note.
        if (!entered.id) refuseMistyped(listAll(newest), entered)
      },
      change: (newest) => change(newest, (listed) => addPayments(listed, [payment])),
      event: (before, after) => describePayment(before, after, payment, getOpen(after)),
    })
    // It counts where the others of the cancelled invoice do.
    if (isCancelled) await relinkRecords([id], () => false)
  })
}

/** It was entered by mistake: so it counts nowhere, whichever invoice has it by now. */
export async function removePayment(id: string, paymentId: string) {
  const now = new Date().toISOString()
  const ids = listTogether(paymentId)
  await enqueueCreation(async () => {
    const invoices = await estimateRepo.listInvoices()
    const { change, getOpen } = changePaymentsOf(invoices)
    const takeBack = (invoice: InvoiceRecord) =>
      change(invoice, (listed) =>
        ids.reduce((one, each) => takeBackPayment(one, each, now), listed),
      )
    const check = (newest: InvoiceRecord) => refusePaidBack(newest, ids, invoices)
    const others = invoices.filter(
      (other) => other.id !== id && other.payments?.some((payment) => ids.includes(payment.id)),
    )
    await storeBilling({
      invoices: [
        {
          id,
          check,
          change: takeBack,
          event: (before, after) => describePayment(before, after, undefined, getOpen(after)),
        },
        ...others.map((other) => ({
          id: other.id,
          check,
          change: takeBack,
          keep: () => undefined,
        })),
      ],
    })
    // What was moved from a cancelled bill may pay the next one for the same work.
    if (ids.length > 1) await relinkRecords([id], () => false)
  })
}

/** Throws where the money is no longer there. The status of a credit note can tell so as well as an entry. */
function refusePaidBack(
  invoice: InvoiceRecord,
  ids: readonly string[],
  invoices: readonly InvoiceRecord[],
) {
  const { list, listAll } = changePaymentsOf(invoices)
  const isHere = (told: InvoiceRecord) => ids.every((id) => isStillHere(told, id))
  if (isHere(listAll(invoice))) return
  const t = currentTexts()
  const creditNote = invoices.find(
    (other) =>
      other.creditNoteForInvoiceId === invoice.id &&
      isInvoicePaid(other) &&
      !isInvoiceCancelled(other),
  )
  const [text, { invoiceNumber: nummer }] =
    creditNote && isHere(list(invoice))
      ? [t.paymentReturnedByCredit, creditNote]
      : [t.paymentReturnedSince, invoice]
  throw new Error(fillPlaceholders(text, { nummer }))
}

/** Without a payment, one was taken out. */
export function describePayment(
  before: InvoiceRecord,
  after: InvoiceRecord,
  payment: InvoicePayment | undefined,
  shortfall: number,
): HistoryLine {
  const t = currentTexts()
  const { id, invoiceNumber } = before
  const write = (amount: number) => formatMoney(amount, formatOfInvoice(before))
  const summary = [
    `${invoiceNumber}:`,
    payment ? `${t.auditPaymentRecorded} ${write(payment.amount)}` : t.auditPaymentCleared,
    shortfall !== 0 && `(${t.invoiceTableOutstanding} ${write(shortfall)})`,
    payment?.note && `— ${payment.note}`,
  ]
  const wasRecorded = Boolean(before.payments)
  return {
    eventCategory: 'document',
    eventName: !payment
      ? 'invoice.payment_cleared'
      : wasRecorded
        ? 'invoice.payment_updated'
        : 'invoice.payment_recorded',
    severity: 'audit',
    summary: summary.filter(Boolean).join(' '),
    metadata: {
      invoiceId: id,
      invoiceNumber,
      grossAmount: before.totals?.gross,
      actualPaymentAmount: after.actualPaymentAmount,
      shortfall,
      paymentAmount: payment?.amount,
      paymentNote: payment?.note,
      paymentDate: payment?.day,
    },
  }
}
