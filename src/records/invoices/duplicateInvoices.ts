import { groupBy } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import type { InvoiceRecord } from '../types/invoice'
import {
  compareInvoiceNumbers,
  invoiceGroupJobLabel,
  isCreditNote,
  isInvoiceCancelled,
  isWithCustomer,
  pickEarliestIssuedInvoice,
} from './invoiceFacts'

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
  const keeper = keeperLocked ? delivered : pickEarliestIssuedInvoice(active)
  const kind = isSameJob ? 'same_job' : 'number_clash'
  return [{ number, kind, invoices, active, defaultKeeperId: keeper.id, keeperLocked }]
}

/** Two devices that issue at the same moment can give one number to two invoices. */
export function findDuplicateInvoiceNumbers(invoices: Invoices): DuplicateNumberGroup[] {
  const byNumber = groupBy(invoices, ({ invoiceNumber }) => trimmedText(invoiceNumber))
  return [...byNumber]
    .filter(([number]) => number)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flatMap(([number, group]) => describeClash(number, group))
}

export type DoubleBilledGroup = {
  key: string
  signature: string
  jobLabel: string
  /** Those that can still be taken back, by number. */
  invoices: Invoices
  defaultKeeperId: string
}

/** A bill with all that belongs to it: two halves, or an invoice and the one in its place. */
const joinBills = (invoices: Invoices) =>
  invoices.reduce<InvoiceRecord[][]>((bills, invoice) => {
    const own = bills.find((bill) => bill.some((other) => areInvoicesRelated(other, invoice)))
    if (own) own.push(invoice)
    else bills.push([invoice])
    return bills
  }, [])

function describeDoubleBilling(signature: string, group: Invoices): DoubleBilledGroup[] {
  const sorted = group.toSorted((a, b) => compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber))
  // The first of each stands for all of it, and takes the others along when it is deleted.
  const invoices = joinBills(sorted).flatMap((bill) =>
    bill[0] && !bill.some(isWithCustomer) ? [bill[0]] : [],
  )
  const [first, second] = invoices
  if (!first || !second) return []
  const numbers = new Set(group.map(({ invoiceNumber }) => trimmedText(invoiceNumber)))
  if (numbers.size < group.length) return []
  const jobLabel = invoiceGroupJobLabel(invoices, signature)
  return [{ key: `job:${signature}`, signature, jobLabel, invoices, defaultKeeperId: first.id }]
}

/** The same jobs under different numbers. */
export function findDoubleBilledJobs(invoices: Invoices): DoubleBilledGroup[] {
  const live = invoices.filter(
    (invoice) => invoice.invoiceNumber && !isInvoiceCancelled(invoice) && !isCreditNote(invoice),
  )
  return [...groupBy(live, getInvoiceJobSignature)]
    .flatMap(([signature, group]) => (signature ? describeDoubleBilling(signature, group) : []))
    .sort((a, b) => (a.key < b.key ? -1 : 1))
}
