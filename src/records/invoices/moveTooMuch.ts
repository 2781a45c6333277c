import { round2 } from '../../engine/money'
import { ascending } from '../../utils/ascending'
import { patchFields } from '../../utils/patchFields'
import type { InvoicePayment, InvoiceRecord } from '../types/invoice'
import { computeInvoiceBalance, getWaitingAmount } from './invoiceBalance'
import { getInvoiceCurrency, isCreditNote, isInvoiceCancelled } from './invoiceFacts'
import { isForPayerOf, listJobsOfInvoice, placePayments, takesPlaceOf } from './paymentPlaces'
import {
  joinPayments,
  listCounting,
  movedPaymentIds,
  movedPaymentPrefix,
  sumPayments,
  withPayments,
} from './payments'

type Invoices = readonly InvoiceRecord[]

/** One of two entries: what is taken from one bill comes to another. */
export type MovedPayment = {
  payment: InvoicePayment
  /** The invoice on which it counts. */
  placeId: string
  /** They list it too, as all that was paid for them: so it stays when that invoice is deleted. */
  cancelledIds: readonly string[]
}

type Facts = Pick<InvoicePayment, 'recordedAt' | 'recordedByDeviceId'> & {
  region: string | undefined
  /** Their money comes as a whole. */
  replacedIds: readonly string[]
}

function getTooMuch(invoice: InvoiceRecord, invoices: Invoices, region: string | undefined) {
  const balance = computeInvoiceBalance(invoice, invoices, region)
  return isInvoiceCancelled(invoice) ? getWaitingAmount(invoice, balance) : -balance.outstanding
}

/**
 * Of a cancelled bill over several cars, the first one that is billed anew takes all the money. What is too
 * much there pays the next one. `bill` has what it takes over; `invoices` are all near it.
 */
export function moveTooMuch(bill: InvoiceRecord, invoices: Invoices, facts: Facts): MovedPayment[] {
  const { region, replacedIds, ...entered } = facts
  const currency = getInvoiceCurrency(bill, region)
  const near = invoices.filter(
    (one) =>
      one.id !== bill.id && !isCreditNote(one) && getInvoiceCurrency(one, region) === currency,
  )
  const cancelled = near.filter((one) => isInvoiceCancelled(one) && takesPlaceOf(bill, one))
  const jobIds = listJobsOfInvoice(bill)
  const billed = jobIds.length > 0 ? jobIds.toSorted().join() : (bill.rentalAgreementId ?? bill.id)
  const known = new Set(near.flatMap(({ payments = [] }) => payments.map(({ id }) => id)))
  const numbers = (bill.lines ?? []).flatMap(({ jobId, reportNumber }) =>
    jobId && reportNumber ? reportNumber : [],
  )
  const place = placePayments(invoices)
  let { outstanding: rest } = computeInvoiceBalance(bill, [], region)
  return near
    .filter(({ id, payments }) => payments && !replacedIds.includes(id))
    .toSorted((a, b) => ascending(a.id, b.id))
    .flatMap((stored) => {
      const cameBy = cancelled.filter(
        (one) => one.payments && takesPlaceOf(stored, one) && isForPayerOf(bill, stored),
      )
      const ids = cameBy.flatMap(({ payments = [] }) => payments.map(({ id }) => id))
      const other = place(stored)
      const came = sumPayments(listCounting(other).filter(({ id }) => ids.includes(id)))
      const amount = round2(Math.min(rest, came, getTooMuch(other, invoices, region)))
      if (amount <= 0) return []
      rest = round2(rest - amount)
      const prefix = movedPaymentPrefix(other.id, billed)
      const before = [...known].filter((id) => id.startsWith(prefix)).length
      const [fromId, toId] = movedPaymentIds(other.id, billed, before)
      const enter = (id: string, moved: number, note: string | undefined) =>
        // Else what had come in long ago would count as paid today.
        patchFields<InvoicePayment>(
          { id, amount: moved },
          { ...entered, note, day: other.paymentReceivedAt },
        )
      const cancelledIds = cameBy.map(({ id }) => id)
      return [
        {
          payment: enter(fromId, -amount, numbers.join(', ') || undefined),
          placeId: other.id,
          cancelledIds,
        },
        { payment: enter(toId, amount, other.invoiceNumber), placeId: bill.id, cancelledIds },
      ]
    })
}

/** Each invoice with those that it lists. Gives the same one where that is none, or done before. */
export function withMoved(invoice: InvoiceRecord, moved: readonly MovedPayment[]): InvoiceRecord {
  const { id, payments, paymentsElsewhere = [] } = invoice
  const listed = moved.filter(
    ({ placeId, cancelledIds }) => placeId === id || cancelledIds.includes(id),
  )
  if (listed.length === 0) return invoice
  const elsewhere = listed.flatMap((one) => (one.placeId === id ? [] : one.payment.id))
  return withPayments(
    invoice,
    joinPayments(
      payments,
      listed.map(({ payment }) => payment),
    ),
    [...new Set([...paymentsElsewhere, ...elsewhere])],
  )
}
