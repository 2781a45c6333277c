import { groupBy, groupRepeated } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import { ascending } from '../../utils/ascending'
import { rememberLast } from '../../utils/rememberLast'
import type { InvoiceRecord } from '../types/invoice'
import { isFullyCredited, sumCreditNotesForInvoice } from './creditNotes'
import {
  compareInvoiceNumbers,
  hasGoneOut,
  hasPayments,
  invoiceGroupJobLabel,
  isCreditNote,
  isInvoiceCancelled,
  isWithCustomer,
  pickEarliestIssuedInvoice,
} from './invoiceFacts'
import { listJobsOfInvoice } from './paymentPlaces'

type Invoices = readonly InvoiceRecord[]

const joinSorted = (texts: readonly unknown[]) =>
  texts.map(trimmedText).filter(Boolean).sort().join('|')

/** The same for invoices that bill the same jobs; null where none are named. */
export function getInvoiceJobSignature(invoice: InvoiceRecord): string | null {
  const { invoiceSubType, jobIds = [], estimateId, lines = [] } = invoice
  const side = invoiceSubType === 'sub_invoice' ? 'sub:' : ''
  const ids = joinSorted(jobIds)
  if (ids) return `${side}ids:${ids}`
  if (estimateId) return `${side}est:${estimateId}`
  const reports = joinSorted(lines.map(({ reportNumber }) => reportNumber))
  return reports ? `${side}rpt:${reports}` : null
}

/** The two halves of a split, or an invoice and the one in its place. */
export const areInvoicesRelated = (a: InvoiceRecord, b: InvoiceRecord) =>
  [
    [a, b],
    [b, a],
  ].some(([one, other]) =>
    [one?.splitPairInvoiceId, one?.replacesInvoiceId, one?.replacedByInvoiceId].includes(other?.id),
  )

export type DuplicateNumberGroup = {
  number: string
  /** One job billed twice, or two jobs under one number. */
  kind: 'same_job' | 'number_clash'
  invoices: Invoices
  /** All but the cancelled ones. */
  active: Invoices
  /** Keeps the number. */
  defaultKeeperId: string
  /** Its customer has the number already. */
  keeperLocked: boolean
}

function describeClash(number: string, invoices: Invoices): DuplicateNumberGroup[] {
  const active = invoices.filter((invoice) => !isInvoiceCancelled(invoice))
  const [first, second] = active
  if (!first || !second) return []
  const isPair = active.length === 2 && first.splitPairInvoiceId === second.id
  if (isPair && second.splitPairInvoiceId === first.id) return []
  const signature = getInvoiceJobSignature(first)
  const isSameJob =
    signature !== null && active.every((one) => getInvoiceJobSignature(one) === signature)
  const [delivered, ...others] = active.filter(isWithCustomer)
  const keeperLocked = delivered !== undefined && others.length === 0
  const paid = active.filter(hasPayments)
  const keeper = keeperLocked
    ? delivered
    : pickEarliestIssuedInvoice(paid.length > 0 ? paid : active)
  const kind = isSameJob ? 'same_job' : 'number_clash'
  return [{ number, kind, invoices, active, defaultKeeperId: keeper.id, keeperLocked }]
}

/** Two devices that issue at the same moment can give one number to two invoices. */
export function findDuplicateInvoiceNumbers(invoices: Invoices): DuplicateNumberGroup[] {
  const byNumber = groupRepeated(invoices, ({ invoiceNumber }) => trimmedText(invoiceNumber))
  return [...byNumber]
    .filter(([number]) => number)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flatMap(([number, group]) => describeClash(number, group))
}

export type DoubleBilledGroup = {
  key: string
  jobLabel: string
  /** One of each bill, by number. */
  invoices: Invoices
  defaultKeeperId: string
  /** What goes with the other bills, as long as no customer has it. */
  surplus: Invoices
}

/** A bill with all that belongs to it: two halves, or an invoice and the one in its place. */
const joinBills = (invoices: Invoices) =>
  invoices.reduce<InvoiceRecord[][]>((bills, invoice) => {
    const own = bills.find((bill) => bill.some((other) => areInvoicesRelated(other, invoice)))
    if (own) own.push(invoice)
    else bills.push([invoice])
    return bills
  }, [])

/** Each job that it bills, by its id or else by its number. */
function listJobs(invoice: InvoiceRecord) {
  const jobIds = listJobsOfInvoice(invoice)
  if (jobIds.length > 0) return jobIds
  return (invoice.lines ?? []).flatMap(({ reportNumber }) => trimmedText(reportNumber) || [])
}

function listJobKeys(invoice: InvoiceRecord) {
  const side = invoice.invoiceSubType === 'sub_invoice' ? 'sub:' : ''
  const kind = listJobsOfInvoice(invoice).length > 0 ? 'id:' : 'rpt:'
  return [...new Set(listJobs(invoice))].map((job) => side + kind + job)
}

function labelJob(key: string, invoices: Invoices) {
  const name = key.replace(/^sub:/, '')
  const lines = invoices.flatMap((invoice) => invoice.lines ?? [])
  const own = lines.find(({ jobId, reportNumber }) => reportNumber && name === `id:${jobId}`)
  return own?.reportNumber ?? invoiceGroupJobLabel(invoices, name)
}

const countJobs = ([first]: Invoices) => (first ? listJobKeys(first).length : 0)

function describeDoubleBilling(
  key: string,
  group: Invoices,
  clashing: readonly string[],
): DoubleBilledGroup[] {
  const sorted = group.toSorted((a, b) => compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber))
  const bills = joinBills(sorted)
  const numbers = new Set(group.map(({ invoiceNumber }) => trimmedText(invoiceNumber)))
  // The last one must not go out too.
  const isLate = bills.every((bill) => bill.some(isWithCustomer))
  if (bills.length < 2 || isLate || numbers.size < group.length) return []
  // Another one with the number keeps it when this one goes.
  const countClashes = (bill: Invoices) =>
    bill.filter(({ invoiceNumber }) => clashing.includes(trimmedText(invoiceNumber))).length
  const keeper =
    bills.find((bill) => bill.some(hasPayments)) ??
    bills.find((bill) => bill.some(isWithCustomer)) ??
    // With a collective one, its other jobs would be unbilled again.
    bills.toSorted((a, b) => countJobs(b) - countJobs(a) || countClashes(a) - countClashes(b))[0]
  // The first of each stands for all of it, and takes the others along when it is deleted.
  const invoices = bills.flatMap(([first]) => first ?? [])
  const [{ id: defaultKeeperId = '' } = {}] = keeper ?? []
  const surplus = bills.flatMap((bill) => (bill === keeper || bill.some(hasGoneOut) ? [] : bill))
  return [{ key, jobLabel: labelJob(key, sorted), invoices, defaultKeeperId, surplus }]
}

/**
 * What customers, insurers and principals are asked for; none that was taken back in full. Several ask
 * after each change.
 */
export const listStandingBills = rememberLast((invoices: Invoices) => {
  const credits = groupBy(invoices.filter(isCreditNote), (credit) => credit.creditNoteForInvoiceId)
  const isTakenBack = ({ id, totals }: InvoiceRecord) => {
    const own = credits.get(id)
    const credited = own ? sumCreditNotesForInvoice(id, own) : 0
    return credited > 0 && isFullyCredited(totals?.gross, credited)
  }
  return invoices.filter(
    (invoice) =>
      invoice.invoiceNumber &&
      !isInvoiceCancelled(invoice) &&
      !isCreditNote(invoice) &&
      !isTakenBack(invoice),
  )
})

/** Those for the same jobs as one that no customer has yet: for the others a warning comes too late. */
function listAtStake(bills: Invoices) {
  const inHand = new Set(bills.filter((bill) => !isWithCustomer(bill)).flatMap(listJobs))
  return bills.filter((bill) => listJobs(bill).some((job) => inHand.has(job)))
}

/** The same job under different numbers, as long as somebody can still be kept from paying it twice. */
export function findDoubleBilledJobs(invoices: Invoices): DoubleBilledGroup[] {
  const pairs = listAtStake(listStandingBills(invoices)).flatMap((invoice) =>
    listJobKeys(invoice).map((key) => ({ key, invoice })),
  )
  const clashing = findDuplicateInvoiceNumbers(invoices).map(({ number }) => number)
  const groups = [...groupRepeated(pairs, ({ key }) => key)].flatMap(([key, own]) =>
    describeDoubleBilling(
      key,
      own.map(({ invoice }) => invoice),
      clashing,
    ),
  )
  // Two bills for the same jobs are told once.
  const byBills = groupBy(groups, (group) => group.invoices.map(({ id }) => id).join())
  return [...byBills.values()]
    .flatMap(([first, ...others]) =>
      first
        ? {
            ...first,
            jobLabel: [first, ...others]
              .map(({ jobLabel }) => jobLabel)
              .sort()
              .join(', '),
          }
        : [],
    )
    .sort((a, b) => ascending(a.key, b.key))
}
