import { groupBy } from '../../engine/groupBy'
import { ascending } from '../../utils/ascending'
import { patchFields } from '../../utils/patchFields'
import { stampJoined } from '../merging/stamps'
import type { InvoicePayment, InvoiceRecord } from '../types/invoice'
import {
  compareInvoiceNumbers,
  getInvoiceCurrency,
  isCreditNote,
  isInsuranceHalfInvoice,
  isInvoiceCancelled,
  isInvoicePaid,
} from './invoiceFacts'
import { earlierPaymentId, joinPayments, listTogether, sumPayments, withPayments } from './payments'
import { isSameCustomer } from './sameCustomer'

type Invoices = readonly InvoiceRecord[]

/** After any time. */
const LATEST = '~'

export const listJobsOfInvoice = ({ jobIds = [], estimateId }: InvoiceRecord) =>
  jobIds.length > 0 || !estimateId ? jobIds : [estimateId]

/** Of a repair that an insurer pays in part, each has a bill of his own. */
export function getPayer(invoice: InvoiceRecord) {
  if (invoice.invoiceSubType === 'sub_invoice') return 'principal'
  return isInsuranceHalfInvoice(invoice) ? 'insurer' : 'customer'
}

export const billsSameJob = (one: InvoiceRecord, other: InvoiceRecord) => {
  const jobIds = listJobsOfInvoice(other)
  return one.id !== other.id && listJobsOfInvoice(one).some((id) => jobIds.includes(id))
}

/**
 * Two invoices that have one of these ids in common can bill the same: those of its jobs and of the lent
 * car, its own, and those of the invoices that it replaces.
 */
export const listBilled = (invoice: InvoiceRecord) => [
  ...listJobsOfInvoice(invoice),
  ...(invoice.rentalAgreementId ? [invoice.rentalAgreementId] : []),
  invoice.id,
  ...(invoice.replacesInvoiceIds ?? []),
]

/**
 * Also the bill for a lent car alone, by itself or beside its job, and one by hand, which names all that
 * it stands for.
 */
export const billsAnew = (invoice: InvoiceRecord, cancelled: InvoiceRecord) =>
  listJobsOfInvoice(cancelled).length > 0
    ? billsSameJob(invoice, cancelled)
    : invoice.id !== cancelled.id &&
      (invoice.replacesInvoiceIds?.includes(cancelled.id) ||
        (cancelled.rentalAgreementId !== undefined &&
          invoice.rentalAgreementId === cancelled.rentalAgreementId))

export const isForPayerOf = (invoice: InvoiceRecord, other: InvoiceRecord) =>
  getPayer(invoice) === getPayer(other) &&
  (getPayer(invoice) !== 'customer' || isSameCustomer(invoice, other))

/** What was paid on the cancelled one counts for the other once that takes its place. */
export const takesPlaceOf = (invoice: InvoiceRecord, cancelled: InvoiceRecord) =>
  billsAnew(invoice, cancelled) && isForPayerOf(invoice, cancelled)

const isLiving = (invoice: InvoiceRecord) => !isInvoiceCancelled(invoice)

const byNumber = (a: InvoiceRecord, b: InvoiceRecord) =>
  ascending(Number(!a.invoiceNumber), Number(!b.invoiceNumber)) ||
  compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber) ||
  ascending(a.id, b.id)

/** Issued by a release that takes over the sum of a cancelled invoice without naming its payments. */
export const knowsSumAlone = ({ id, replacesInvoiceIds, payments = [] }: InvoiceRecord) =>
  !replacesInvoiceIds && payments.some((payment) => payment.id === earlierPaymentId(id))

/** Whether a release that knows sums alone billed the job anew, with what had come in for it before. */
function hasTakenSum(later: InvoiceRecord, sum: InvoicePayment, cancelled: InvoiceRecord) {
  if (sum.id !== earlierPaymentId(later.id) || !billsSameJob(later, cancelled)) return false
  if ((getPayer(later) === 'principal') !== (getPayer(cancelled) === 'principal')) return false
  if (getInvoiceCurrency(later) !== getInvoiceCurrency(cancelled)) return false
  const { cancelledAt = cancelled.createdAt ?? '' } = cancelled
  if ((later.createdAt ?? '') <= cancelledAt) return false
  if (sum.takenFrom) return true
  if (getPayer(later) !== getPayer(cancelled)) return false
  // This release bills somebody else without it, whichever one records his payment.
  if (later.replacesInvoiceIds && !isSameCustomer(later, cancelled)) return false
  // Nothing tells whether the first ones had taken something over, or it was entered again.
  const before = (cancelled.payments ?? []).filter((one) => one.wasInSum && !one.takenBackAt)
  const isReplaced = !later.replacesInvoiceIds && Boolean(later.replacesInvoiceId)
  const isEnteredAgain = before.some(
    ({ day, amount }) => day !== undefined && day === sum.day && amount === sum.amount,
  )
  const least = isReplaced ? sumPayments(before) : (later.totals?.gross ?? Infinity)
  return isEnteredAgain || sum.amount >= least
}

type Sum = { later: InvoiceRecord; sum: InvoicePayment }

/** All that can hold the sum of another one, wherever it stands by now. */
function listSums(later: InvoiceRecord): readonly Sum[] {
  const { id, payments = [], totals, writeOffAt, creditedByInvoiceId } = later
  // By its status alone, all of a bill was paid; what was written off or credited never came in.
  const isPaidByStatus =
    isInvoicePaid(later) && payments.length === 0 && !writeOffAt && !creditedByInvoiceId
  const own = earlierPaymentId(id)
  if (isPaidByStatus) return [{ later, sum: { id: own, amount: totals?.gross ?? 0 } }]
  return payments.flatMap((sum) => (sum.takenFrom || sum.id === own ? { later, sum } : []))
}

/** The first releases left it on the cancelled one. While nothing was entered since, it can't count twice. */
const takesWhatWasLeft = (bill: InvoiceRecord, cancelled: InvoiceRecord) =>
  bill.replacesInvoiceId === cancelled.id &&
  bill.customerName === cancelled.customerName &&
  !bill.payments &&
  !isInvoicePaid(bill)

/** Money that was moved goes back with both entries, also where a database was lost with one of the marks. */
function withMarkOfTwin(
  payment: InvoicePayment,
  entries: ReadonlyMap<string, readonly { payment: InvoicePayment }[]>,
): InvoicePayment {
  const twins = listTogether(payment.id).filter((id) => id !== payment.id)
  const copies = [{ payment }, ...twins.flatMap((id) => entries.get(id) ?? [])]
  const [takenBackAt] = copies.flatMap((copy) => copy.payment.takenBackAt ?? []).sort()
  return takenBackAt === payment.takenBackAt ? payment : { ...payment, takenBackAt }
}

/**
 * Where each payment counts, on one invoice only: the living one that took it over, of two that with the
 * lower number, else the cancelled one, where it waits for the next bill. Follows from the invoices, so
 * that all devices find the same. `invoices` are all that bill the same jobs and cars.
 */
export function placePayments(invoices: Invoices) {
  const bills = invoices.filter((invoice) => !isCreditNote(invoice)).sort(byNumber)
  const entries = groupBy(
    bills.flatMap((holder) => (holder.payments ?? []).map((payment) => ({ payment, holder }))),
    ({ payment }) => payment.id,
  )
  const allSums = bills.flatMap(listSums)
  const joined = new Map<string, InvoicePayment>()
  const places = new Map<string, InvoiceRecord>()
  const waiting: { payment: InvoicePayment; holder: InvoiceRecord; isLeft: boolean }[] = []
  for (const [id, copies] of entries) {
    const [entered] = joinPayments(
      // In which sum it was, each invoice tells for itself.
      copies.map((copy) => patchFields(copy.payment, { wasInSum: undefined })),
    )
    if (!entered) continue
    const payment = withMarkOfTwin(entered, entries)
    joined.set(id, payment)
    // The file with the other half of what was moved may be on its way: until then nothing was.
    if (listTogether(id).some((other) => !entries.has(other))) continue
    const living = copies.find(({ holder }) => isLiving(holder))
    const cancelled = copies.map(({ holder }) => holder).filter(isInvoiceCancelled)
    const summed = cancelled.filter((holder) =>
      copies.some((copy) => copy.holder === holder && copy.payment.wasInSum),
    )
    const sums = summed.flatMap((one) =>
      allSums.filter(({ later, sum }) => sum.takenFrom === one.id || hasTakenSum(later, sum, one)),
    )
    // What came in after the sum was taken over counts by itself.
    if (sums.some(({ sum }) => (payment.recordedAt ?? '') <= (sum.recordedAt ?? LATEST))) continue
    const last = cancelled.at(-1)
    if (living) places.set(id, living.holder)
    else if (last) {
      places.set(id, last)
      const isLeft = summed.length > 0 && sums.length === 0
      if (!payment.takenBackAt) waiting.push({ payment, holder: last, isLeft })
    }
  }
  for (const [holder, group] of groupBy(waiting, (one) => one.holder)) {
    // What was paid back is settled.
    if (sumPayments(group.map(({ payment }) => payment)) === 0) continue
    const heirs = bills.filter(
      (bill) =>
        isLiving(bill) &&
        bill.invoiceNumber &&
        takesPlaceOf(bill, holder) &&
        getInvoiceCurrency(bill) === getInvoiceCurrency(holder),
    )
    for (const { payment, isLeft } of group) {
      // What an earlier release has left there else moves with the next bill of ours, as it would have.
      const heir = heirs.find(
        (bill) => !isLeft || bill.replacesInvoiceIds || takesWhatWasLeft(bill, holder),
      )
      if (heir) places.set(payment.id, heir)
    }
  }

  /** Gives the same invoice where all is right. */
  return (invoice: InvoiceRecord): InvoiceRecord => {
    if (isCreditNote(invoice)) return invoice
    const { payments = [], paymentsElsewhere = [] } = invoice
    // It may have been recorded since.
    const isHere = (id: string) =>
      joined.has(id) ? places.get(id)?.id === invoice.id : !paymentsElsewhere.includes(id)
    const taken = [...joined.values()].filter(({ id }) => isHere(id))
    const known = payments.flatMap(({ id }) => joined.get(id) ?? [])
    const all = joinPayments(payments, known, taken)
    const elsewhere = all.flatMap(({ id }) => (isHere(id) ? [] : id))
    const listed = withPayments(invoice, all, invoice.paymentsElsewhere)
    const placed = withPayments(listed, all, elsewhere)
    // Other devices would take a copy without them for the same.
    const isSame = listed === invoice && placed.actualPaymentAmount === invoice.actualPaymentAmount
    return isSame ? placed : stampJoined(placed, [invoice])
  }
}
