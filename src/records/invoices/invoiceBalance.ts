import { groupBy } from '../../engine/groupBy'
import { getRoundFnForCurrency } from '../../engine/money'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import { isFiniteNumber, numberOrZero } from '../../engine/values'
import { ascending } from '../../utils/ascending'
import { rememberLast } from '../../utils/rememberLast'
import type { InvoiceRecord } from '../types/invoice'
import { isCreditNote, isInvoiceCancelled, isInvoicePaid } from './invoiceFacts'
import { getReturnDay } from './paymentDay'
import { sumPaymentsBy, sumReturned } from './payments'

export type PaymentState = 'open' | 'partial' | 'paid' | 'overpaid' | 'written_off'

/** Amounts in the currency of the invoice. */
export type InvoiceBalance = {
  invoiced: number
  received: number
  /** What a paid credit note has given back of the money, and when. */
  returned?: { amount: number; day: string | undefined }
  credited: number
  writtenOff: number
  /** Negative when overpaid. */
  outstanding: number
  paymentState: PaymentState
  currency: string
}

/**
 * Under reverse charge the customer owes the net; credit notes then count by theirs, whatever its
 * sign. Of an older invoice by hand below zero nobody owes anything: the customer gets it.
 */
function amountReader(invoice: InvoiceRecord) {
  const countsNet =
    invoice.vatExemptionType === 'reverse_charge' && isFiniteNumber(invoice.totals?.netTotal)
  return (counted: InvoiceRecord) => {
    const { netTotal, gross } = counted.totals ?? {}
    const amount = numberOrZero((countsNet ? netTotal : undefined) ?? gross)
    return isCreditNote(counted) ? Math.abs(amount) : amount
  }
}

/** What the customer owes by it, or gets back. */
export const getOwedAmount = (invoice: InvoiceRecord) => amountReader(invoice)(invoice)

function getPaymentState(
  invoice: InvoiceRecord,
  {
    writtenOff,
    outstanding,
    received,
  }: Pick<InvoiceBalance, 'writtenOff' | 'outstanding' | 'received'>,
): PaymentState {
  const isWrittenOff = writtenOff > 0 || invoice.writeOffCreditNoteId || invoice.writeOffAt
  if (isWrittenOff && outstanding === 0) return 'written_off'
  if (outstanding < 0) return 'overpaid'
  if (received !== 0) return outstanding === 0 ? 'paid' : 'partial'
  return 'open'
}

/** By its status alone all of it was paid, also what was credited later. */
function wasPaidBefore(invoice: InvoiceRecord) {
  const { paymentReceivedAt, paymentRecordedAt, updatedAt = '' } = invoice
  const isByStatus =
    isInvoicePaid(invoice) &&
    !isFiniteNumber(invoice.actualPaymentAmount) &&
    !invoice.writeOffAt &&
    !invoice.writeOffCreditNoteId
  const paidAt = paymentReceivedAt || paymentRecordedAt || updatedAt
  return ({ createdAt = '' }: InvoiceRecord) => isByStatus && paidAt < createdAt
}

/** What had come in later was not there to be given back. Without a list of payments nobody knows. */
function sumReturnable(
  invoice: InvoiceRecord,
  credits: readonly { day: string | undefined; amount: number }[],
  getTooMuch: (received: number) => number,
) {
  if (!invoice.payments) return Infinity
  return credits.reduce((returned, { day = '~', amount }) => {
    const left = getTooMuch(sumPaymentsBy(invoice, day)) - returned
    return returned + Math.max(0, Math.min(amount, left))
  }, 0)
}

/** What was billed, what came in and what is still open. `allInvoices` hold the credit notes. */
export function computeInvoiceBalance(
  invoice: InvoiceRecord,
  allInvoices: readonly InvoiceRecord[],
  region?: string,
): InvoiceBalance {
  const currency = invoice.currency || getDefaultCurrencyCode(region)
  if (isCreditNote(invoice)) {
    const nothing = { invoiced: 0, received: 0, credited: 0, writtenOff: 0, outstanding: 0 }
    return { ...nothing, paymentState: 'paid', currency }
  }
  const amountOf = amountReader(invoice)
  const creditNotes = allInvoices.filter(
    (other) => other.creditNoteForInvoiceId === invoice.id && !isInvoiceCancelled(other),
  )
  const invoiced = amountOf(invoice)
  const credited = sum(creditNotes.map(amountOf)) * (invoiced < 0 ? -1 : 1)
  const writtenOff = numberOrZero(invoice.writeOffAmount)
  // A paid invoice without a recorded payment was paid in full, but for what nobody had to pay.
  const owed = Math.max(Math.min(0, invoiced), invoiced - credited - writtenOff)
  const assumed = isInvoicePaid(invoice) ? owed : 0
  const paid = isFiniteNumber(invoice.actualPaymentAmount) ? invoice.actualPaymentAmount : assumed
  const round = getRoundFnForCurrency(currency, region)
  // Adding 0 turns a rounded -0 into 0.
  const getRest = (amount: number) => round(invoiced - amount - credited - writtenOff) + 0
  const describe = (received: number): InvoiceBalance => {
    const outstanding = getRest(received)
    const paymentState = getPaymentState(invoice, { writtenOff, outstanding, received })
    return { invoiced, received, credited, writtenOff, outstanding, currency, paymentState }
  }
  const paidCredits = creditNotes.filter(isInvoicePaid)
  if (paidCredits.length === 0) return describe(paid)
  // Who was credited after he had paid gets his money back, and is then no longer overpaid.
  const due = sum(paidCredits.map(amountOf)) - sumReturned(invoice)
  const returns = paidCredits
    .map((credit) => ({ day: getReturnDay(credit), amount: amountOf(credit) }))
    .toSorted((a, b) => ascending(a.day ?? '~', b.day ?? '~'))
  const returnable = sumReturnable(invoice, returns, (received) => -getRest(received))
  const surplus = Math.max(0, Math.min(due, paid, -getRest(paid), returnable))
  const amount = surplus || sum(paidCredits.filter(wasPaidBefore(invoice)).map(amountOf))
  const day = returns.at(-1)?.day
  return { ...describe(paid - surplus), ...(amount > 0 && { returned: { amount, day } }) }
}

/** Came in for a cancelled invoice that nobody has billed anew: it is to be paid back, or billed. */
export const getWaitingAmount = (
  invoice: InvoiceRecord,
  { received }: Pick<InvoiceBalance, 'received'>,
) => (isInvoiceCancelled(invoice) && !isCreditNote(invoice) ? received : 0)

/** Nothing is left to do with it: cancelled without money that waits, archived, or credited as a whole. */
export const isInvoicePutAway = (invoice: InvoiceRecord, balance: InvoiceBalance) =>
  invoice.isArchived ||
  (isInvoiceCancelled(invoice) && getWaitingAmount(invoice, balance) === 0) ||
  (Boolean(invoice.creditedByInvoiceId) &&
    balance.outstanding <= 0 &&
    !invoice.writeOffCreditNoteId)

/** A recorded payment leaves the status as it is. */
export const isPaidBesideStatus = (
  invoice: InvoiceRecord,
  { paymentState }: Pick<InvoiceBalance, 'paymentState'>,
) =>
  (paymentState === 'paid' || paymentState === 'overpaid') &&
  !isCreditNote(invoice) &&
  !isInvoicePaid(invoice) &&
  !isInvoiceCancelled(invoice)

/** Of every invoice with all its credit notes. Several lists ask for them after each change. */
export const balanceInvoices = rememberLast(function balance(
  invoices: readonly InvoiceRecord[],
  region: string | undefined,
): ReadonlyMap<string, InvoiceBalance> {
  const creditNotes = groupBy(
    invoices.filter(isCreditNote),
    ({ creditNoteForInvoiceId }) => creditNoteForInvoiceId,
  )
  return new Map(
    invoices.map((invoice) => [
      invoice.id,
      computeInvoiceBalance(invoice, creditNotes.get(invoice.id) ?? [], region),
    ]),
  )
})
