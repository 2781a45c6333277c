import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { ascending } from '../../utils/ascending'
import { toIsoDay } from '../../utils/days'
import { fnv1aHex } from '../../utils/fnv1aHex'
import { canonicalJson } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import { sameContent } from '../merging/fieldRules'
import { changeOf, hasStamps, isOfThisForm, readStamps } from '../merging/stamps'
import type { InvoicePayment, InvoiceRecord } from '../types/invoice'
import { isCreditNote, isInvoiceCancelled } from './invoiceFacts'
import { getPaymentDay } from './paymentDay'

type Payments = readonly InvoicePayment[]

const EARLIER = ':earlier'

/** Stands for all that an invoice got from releases that know its sum alone. */
export const earlierPaymentId = (invoiceId: string) => invoiceId + EARLIER

const isEarlier = ({ id }: InvoicePayment) => id.endsWith(EARLIER)

const RETURNED = ':returned'

/** Of what went back by a credit note, once the payments have to tell it. */
export const returnedPaymentId = (invoiceId: string) => invoiceId + RETURNED

const CREDITED = ':credited'

const MOVED = /:(?:from|to)$/

/** Money that goes from one bill to another is an entry on each. Two devices that move the same enter it once. */
export const movedPaymentIds = (fromId: string, billed: string, before: number) => {
  const id = `${movedPaymentPrefix(fromId, billed)}-${before}`
  return [`${id}:from`, `${id}:to`] as const
}

export const movedPaymentPrefix = (fromId: string, billed: string) =>
  `${fromId}:moved-${fnv1aHex(billed)}`

/** One of the two alone would make money, or lose it. */
export const listTogether = (id: string) =>
  MOVED.test(id) ? [id.replace(MOVED, ':from'), id.replace(MOVED, ':to')] : [id]

/** It has the time of the payment of which it went back. */
const isPartOfAnother = ({ id }: InvoicePayment) => id.endsWith(RETURNED) || id.endsWith(CREDITED)

/** Two devices that enter the same rest enter one payment. Where one took something back before, it is another rest. */
export function idOfRest({ id, payments = [] }: InvoiceRecord) {
  const before = payments
    .map((payment) => payment.id + (payment.takenBackAt ? ' taken back' : ''))
    .sort()
  return `${id}:rest-${before.length}-${fnv1aHex(before.join())}`
}

const timesOf = ({ recordedAt, takenBackAt }: InvoicePayment) => [recordedAt, takenBackAt]

/** Whether an entry that stands for itself was made, or taken back, at this time. */
const isTimeOfAnother = (time: string | undefined, payments: Payments) =>
  time !== undefined &&
  payments.some((payment) => !isEarlier(payment) && timesOf(payment).includes(time))

/** Read from the sum of a copy that had lost its list: it holds that other payment too. */
const isMixed = (payment: InvoicePayment, payments: Payments) =>
  isEarlier(payment) &&
  isTimeOfAnother(
    payment.recordedAt,
    payments.filter((other) => !isPartOfAnother(other)),
  )

/** Those that count on this invoice. */
export const listCounting = ({ payments = [], paymentsElsewhere = [] }: InvoiceRecord): Payments =>
  payments.filter(
    (payment) =>
      !payment.takenBackAt &&
      !paymentsElsewhere.includes(payment.id) &&
      !isMixed(payment, payments),
  )

/** What went back by credit notes, as far as the payments tell it. */
export const sumReturned = (invoice: InvoiceRecord) =>
  -sumPayments(
    listCounting(invoice).filter(({ id }) => id.startsWith(returnedPaymentId(invoice.id))),
  )

export const sumPayments = (payments: Payments) => round2(sum(payments.map(({ amount }) => amount)))

const dayOf = ({ day, recordedAt }: InvoicePayment) => day ?? toIsoDay(recordedAt) ?? ''

/** What had come in by the end of a day. A sum of earlier releases has the day of its last payment alone. */
export const sumPaymentsBy = (invoice: InvoiceRecord, day: string) =>
  sumPayments(
    listCounting(invoice).filter((payment) => isEarlier(payment) || dayOf(payment) <= day),
  )

/** The most that can have gone back on a day: on no evening since then was more paid back than had come in. */
export function getReturnable(invoice: InvoiceRecord, day: string) {
  const payments = listCounting(invoice)
  const evenings = [day, ...payments.map(dayOf).filter((other) => other > day)]
  const left = evenings.map((evening) =>
    sumPayments(payments.filter((payment) => dayOf(payment) <= evening)),
  )
  return Math.max(0, Math.min(...left))
}

/** Whether what came in is still there: else it can't be taken out. */
export function isStillHere(invoice: InvoiceRecord, id: string) {
  const payment = listCounting(invoice).find((one) => one.id === id)
  return !payment || payment.amount <= getReturnable(invoice, dayOf(payment))
}

const inOrder = (payments: Payments) =>
  payments.toSorted(
    (a, b) => ascending(a.recordedAt ?? '', b.recordedAt ?? '') || ascending(a.id, b.id),
  )

/** What lists, papers and earlier releases read of the payments. */
function describeSum(invoice: InvoiceRecord): Partial<InvoiceRecord> {
  const { payments = [] } = invoice
  const counting = listCounting(invoice)
  const last = counting.toSorted((a, b) => ascending(a.day ?? '', b.day ?? '')).at(-1)
  return {
    actualPaymentAmount: payments.length > 0 ? sumPayments(counting) : undefined,
    paymentReceivedAt: last?.day,
    paymentNote: last?.note,
    paymentRecordedAt: payments.flatMap(timesOf).filter(Boolean).sort().at(-1),
  }
}

/** Nothing else sets the sum. Gives the same invoice where nothing changes. */
export function withPayments(
  invoice: InvoiceRecord,
  payments: Payments,
  paymentsElsewhere: readonly string[] = invoice.paymentsElsewhere ?? [],
): InvoiceRecord {
  const known = payments.map(({ id }) => id)
  const elsewhere = known.filter((id) => paymentsElsewhere.includes(id)).sort()
  const listed = patchFields<InvoiceRecord>(invoice, {
    payments: payments.length > 0 ? inOrder(payments) : undefined,
    paymentsElsewhere: elsewhere.length > 0 ? elsewhere : undefined,
  })
  const summed = patchFields(listed, describeSum(listed))
  return sameContent(summed, invoice) ? invoice : summed
}

/**
 * An earlier release that mixes two copies can leave out the list. Its sum then stands for all payments,
 * or for none where they count elsewhere: the smaller one that tells something is the entry itself.
 */
const compareSums = (a: InvoicePayment, b: InvoicePayment) =>
  ascending(Number(a.amount === 0), Number(b.amount === 0)) || ascending(a.amount, b.amount)

/** Two copies of one entry: what was entered first stands, and a mark on either of them. */
function joinEntry(a: InvoicePayment, b: InvoicePayment): InvoicePayment {
  const [first, second] =
    (ascending(a.recordedAt ?? '', b.recordedAt ?? '') ||
      (isEarlier(a) && compareSums(a, b)) ||
      ascending(canonicalJson(a), canonicalJson(b))) > 0
      ? [b, a]
      : [a, b]
  const takenFrom = first.takenFrom ?? second.takenFrom
  // It stands for a sum, and the later one holds all of that.
  if (isEarlier(first) && first.recordedAt !== second.recordedAt) {
    return { ...second, ...(takenFrom && { takenFrom }) }
  }
  const takenBackAt = [first.takenBackAt, second.takenBackAt].filter(Boolean).sort()[0]
  return {
    ...first,
    ...(takenFrom && { takenFrom }),
    ...(takenBackAt && { takenBackAt }),
    ...((first.wasInSum || second.wasInSum) && { wasInSum: true }),
  }
}

/** All that any of the copies holds: nothing that was entered goes. */
export function joinPayments(...lists: readonly (Payments | undefined)[]): InvoicePayment[] {
  const joined = new Map<string, InvoicePayment>()
  const payments = lists.flatMap((list) => list ?? [])
  for (const payment of payments) {
    const known = joined.get(payment.id)
    const wasMixed = known && isMixed(known, payments)
    const isAlsoMixed = isMixed(payment, payments)
    if (!known || (wasMixed && !isAlsoMixed)) joined.set(payment.id, payment)
    else if (wasMixed === isAlsoMixed) joined.set(payment.id, joinEntry(known, payment))
  }
  return [...joined.values()]
}

export const addPayments = (invoice: InvoiceRecord, payments: Payments) =>
  withPayments(invoice, joinPayments(invoice.payments, payments))

export const takeBackPayment = (invoice: InvoiceRecord, id: string, takenBackAt: string) =>
  withPayments(
    invoice,
    (invoice.payments ?? []).map((payment) =>
      payment.id === id ? { takenBackAt, ...payment } : payment,
    ),
  )

/** What an invoice got, without what a paid credit note has given back of it. */
type Received = { received: number; returned?: { amount: number; day: string | undefined } }

/** Sums that nobody has entered by themselves. They have the time of the last payment. */
function addSum(
  invoice: InvoiceRecord,
  id: string,
  amount: number,
  day: string | null | undefined,
) {
  if (amount === 0) return invoice
  const { paymentRecordedAt, updatedAt } = invoice
  const facts = { day: day ?? undefined, recordedAt: paymentRecordedAt ?? updatedAt }
  return addPayments(invoice, [patchFields<InvoicePayment>({ id, amount }, facts)])
}

/** One that is paid by its status alone lists that too, before anything is added or taken out. */
export function listReceived(invoice: InvoiceRecord, { received, returned }: Received) {
  if (invoice.payments) return invoice
  const day = getPaymentDay(invoice)
  const listed = addSum(invoice, earlierPaymentId(invoice.id), received, day)
  return addSum(listed, invoice.id + CREDITED, returned?.amount ?? 0, day)
}

/**
 * The status alone may say that it was paid, and credit notes what was paid back. Where those go, the
 * payments have to tell it.
 */
export function recordReceived(invoice: InvoiceRecord, balance: Received): InvoiceRecord {
  const listed = listReceived(invoice, balance)
  const amount = round2(balance.received - sumPayments(listCounting(listed)))
  const day = balance.returned?.day ?? getPaymentDay(invoice)
  return addSum(listed, returnedPaymentId(invoice.id), amount, day)
}

/** One entry stands for all that an earlier release added to the sum or took out of it. */
function readSum(invoice: InvoiceRecord): InvoiceRecord {
  const { payments = [], actualPaymentAmount, paymentRecordedAt, updatedAt } = invoice
  const told = round2(actualPaymentAmount ?? 0)
  const isNone = payments.length === 0 && actualPaymentAmount === undefined
  const counting = listCounting(invoice)
  if (isNone || (payments.length > 0 && told === sumPayments(counting))) return invoice
  const { changes } = readStamps(invoice)
  const isSumNewer =
    !hasStamps(invoice) || changeOf(changes, 'state')[0] > changeOf(changes, 'payments')[0]
  // Whoever joined two copies may have taken the list from one and the sum from the other.
  const isOfOther = paymentRecordedAt
    ? isTimeOfAnother(paymentRecordedAt, payments)
    : payments.length > 0 && !isSumNewer
  if (isOfOther) return withPayments(invoice, payments)
  const id = earlierPaymentId(invoice.id)
  const others = counting.filter((payment) => payment.id !== id)
  const known = payments.find((payment) => payment.id === id)
  // The first releases had no stamps, and took nothing over.
  const isTaken = hasStamps(invoice) && !invoice.replacesInvoiceIds
  const entry = patchFields<InvoicePayment>(
    { id, amount: round2(told - sumPayments(others)) },
    {
      day: invoice.paymentReceivedAt,
      note: invoice.paymentNote,
      recordedAt: paymentRecordedAt ?? updatedAt,
      takenFrom: known?.takenFrom ?? (isTaken ? invoice.replacesInvoiceId : undefined),
    },
  )
  return withPayments(invoice, [...payments.filter((payment) => payment.id !== id), entry])
}

/**
 * An earlier release that has seen a payment takes it out of the sum. Where that is then what the list tells
 * anyway, nothing else tells of it.
 */
export function readCleared(invoice: InvoiceRecord, known: Payments): Payments {
  const id = earlierPaymentId(invoice.id)
  const own = invoice.payments?.find((payment) => payment.id === id)
  const isBehind = known.some(
    (payment) => payment.id === id && (payment.recordedAt ?? '') > (own?.recordedAt ?? ''),
  )
  if (!isBehind || !hasStamps(invoice) || isOfThisForm(invoice)) return []
  const isSumSaved = changeOf(readStamps(invoice).changes, 'state')[0] === invoice.version
  if (own && !isSumSaved) return []
  return [patchFields<InvoicePayment>(own ?? { id, amount: 0 }, { recordedAt: invoice.updatedAt })]
}

const markSummed = (invoice: InvoiceRecord) => {
  const counting = listCounting(invoice)
  return withPayments(
    invoice,
    (invoice.payments ?? []).map((payment) =>
      counting.includes(payment) ? { ...payment, wasInSum: true } : payment,
    ),
  )
}

/** An invoice that was last written by a release that keeps the sum of the payments alone. */
export function readEarlierInvoice(invoice: InvoiceRecord): InvoiceRecord {
  if (isCreditNote(invoice) || isOfThisForm(invoice)) return invoice
  const read = readSum(invoice)
  return isInvoiceCancelled(read) ? markSummed(read) : read
}

/** With each write: whoever stores an invoice without a list knows the sum alone. */
export const settlePayments = (invoice: InvoiceRecord) =>
  invoice.payments ? withPayments(invoice, invoice.payments) : readSum(invoice)
