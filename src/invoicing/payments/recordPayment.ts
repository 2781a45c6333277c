import { formatMoney } from '../../engine/format'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import type { HistoryLine } from '../../jobs/writeChange'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { patchFields } from '../../utils/patchFields'
import { enqueueCreation } from '../billingQueue'
import { formatOfInvoice } from '../formatOfInvoice'
import type { OwedInvoice } from './paymentTargets'

export type Payment = {
  /** All that came in so far. */
  amount: number
  /** Of the last payment. */
  day: string | undefined
  note: string | undefined
}

export const withPayment = (
  invoice: InvoiceRecord,
  payment: Payment | undefined,
  paymentRecordedAt: string,
) =>
  patchFields(invoice, {
    actualPaymentAmount: payment?.amount,
    paymentReceivedAt: payment?.day,
    paymentNote: payment?.note,
    paymentRecordedAt: payment && paymentRecordedAt,
  })

/** Below a centime it is a matter of rounding. */
export const LEAST_DIFFERENCE = 0.01

export const getExpected = ({ invoiced, credited, writtenOff }: OwedInvoice['balance']) =>
  invoiced - credited - writtenOff

/** The payment of a cancelled invoice goes to the one that replaces it: none may come after that. */
export function refusePaymentOfCancelled(invoice: InvoiceRecord) {
  if (!isInvoiceCancelled(invoice)) return
  const { paymentOfCancelled } = currentTexts()
  throw new Error(paymentOfCancelled.replace('{nummer}', invoice.invoiceNumber ?? ''))
}

/**
 * Without a payment, the recorded one is taken out. The status stays as it is. The amount was added to
 * what the dialog knew, so another payment since then refuses it.
 */
export async function recordPayment(
  { id, invoice, balance }: OwedInvoice,
  payment: Payment | undefined,
) {
  const now = new Date().toISOString()
  await enqueueCreation(() =>
    changeStoredInvoice(id, {
      right: 'always',
      check(newest) {
        refusePaymentOfCancelled(newest)
        if (newest.actualPaymentAmount !== invoice.actualPaymentAmount) {
          throw new Error(currentTexts().invoiceChangedSince)
        }
      },
      change: (newest) => withPayment(newest, payment, now),
      event: (before) => describePayment(before, payment, getExpected(balance)),
    }),
  )
}

export function describePayment(
  before: InvoiceRecord,
  payment: Payment | undefined,
  expected: number,
): HistoryLine {
  const t = currentTexts()
  const { id, invoiceNumber } = before
  const write = (amount: number) => formatMoney(amount, formatOfInvoice(before))
  const shortfall = payment ? expected - payment.amount : 0
  const isShort = Math.abs(shortfall) >= LEAST_DIFFERENCE
  const summary = payment
    ? [
        `${invoiceNumber}: ${t.auditPaymentRecorded} ${write(payment.amount)}`,
        isShort && `(${t.paymentShortfall} ${write(shortfall)})`,
        payment.note && `— ${payment.note}`,
      ]
    : [`${invoiceNumber}: ${t.auditPaymentCleared}`]
  const wasRecorded = before.actualPaymentAmount !== undefined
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
      actualPaymentAmount: payment?.amount,
      shortfall,
      paymentNote: payment?.note,
      paymentDate: payment?.day,
    },
  }
}
