/*
 * Decides which rows the user's choices let through, and counts them by status. Customer, type and
 * search text are applied first by `filterInvoices`; the status comes after it, so that the counts
 * can cover rows which the chosen status hides. Some status choices are worked out from the
 * balance instead of being read from the invoice, so one row can count under several of them.
 */
import { DOCUMENT_TYPE_DEFS } from '../../engine/documentTypes'
import { trimmedText } from '../../engine/values'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { DELIVERED, OPEN, OVERDUE } from '../../lists/invoiceList'
import { getCategory } from '../../lists/invoiceTypes'
import type { ListFilters } from '../../lists/listChoices'
import { isPaidBesideStatus } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { isAwaitingPayment } from '../../records/invoices/invoiceTerms'
import { matchesWords } from '../../records/search/matchesWords'
import { listInvoiceTexts } from '../../records/search/searchRules'
import { isPutAway } from './invoiceRows'

type Rows = readonly InvoiceRow[]

export function matchesInvoiceTypeFilter({ invoice, damage }: InvoiceRow, choice: string) {
  // Undefined unless the choice stands for a category, which only invoices by hand can match. Both
  // sides are trimmed, so " Glas " on the invoice is found under "Glas".
  const category = getCategory(choice)
  const isManual = invoice.invoiceType === 'manual'
  if (category !== undefined) {
    return isManual && trimmedText(invoice.invoiceCategory) === category.trim()
  }
  if (choice === 'all') return true
  if (choice === 'manual') return isManual
  if (choice === 'credit_note') return invoice.invoiceType === 'credit_note'
  // What is left is a kind of damage. An invoice by hand is found here too if it carries one.
  return damage === choice
}

/** All but the status: the list counts the invoices of each. */
export const filterInvoices = (rows: Rows, filters: ListFilters) =>
  rows.filter(
    (row) =>
      (filters.filterCustomer === 'all' || filters.filterCustomer === row.invoice.customerName) &&
      matchesInvoiceTypeFilter(row, filters.filterInvoiceType) &&
      (!filters.documentSearchQuery ||
        matchesWords(listInvoiceTexts(row.invoice, row.job), filters.documentSearchQuery)),
  )

const DRAFT = 'Entwurf'

const isOpen = (row: InvoiceRow) =>
  row.balance.outstanding > 0 && !isInvoiceCancelled(row.invoice) && !isPutAway(row)

const PAID = 'Rechnung bezahlt'

/**
 * Without a number it is a draft, whatever status is stored with it.
 */
const statusOf = ({ invoice }: InvoiceRow) =>
  invoice.invoiceNumber ? (invoice.invoiceStatus ?? '') : DRAFT

export function matchesStatus(row: InvoiceRow, choice: string): boolean {
  if (choice === 'all') return true
  if (choice === OPEN) return isOpen(row)
  if (choice === DELIVERED) return isAwaitingPayment(row.invoice, row.balance)
  // Only a yes ends here; otherwise the stored status still decides below. An invoice of 300 with
  // 350 received counts as paid although its status is still "Rechnung zugestellt".
  if (choice === PAID && isPaidBesideStatus(row.invoice, row.balance)) return true
  return choice === OVERDUE ? row.isOverdue : statusOf(row) === choice
}

/** What people ask for most; every status stands among the filters. */
const USUAL = [OPEN, OVERDUE, DRAFT, PAID]

/** Of the usual choices, those that find something, and of the one that is made. */
export const countStatuses = (rows: Rows, chosen: string): ReadonlyMap<string, number> =>
  new Map([
    ['all', rows.length],
    ...[...new Set([...USUAL, chosen])]
      .map((choice) => [choice, rows.filter((row) => matchesStatus(row, choice)).length] as const)
      .filter(([choice, count]) => count > 0 || choice === chosen),
  ])

/** Those that there are, in the order of an invoice's life. */
export function listStatuses(rows: Rows): string[] {
  const known: readonly string[] = DOCUMENT_TYPE_DEFS.rechnung?.allowedStatuses ?? []
  // Drafts and empty statuses are left out.
  const found = new Set<string>(rows.map(statusOf).filter((status) => status && status !== DRAFT))
  // `delete` tells whether the status was there and takes it out at the same time, so the second
  // spread adds just the ones that are not known. With A, B, C known and X, C, A found, the result
  // is A, C, X. The order of the two spreads matters.
  return [...known.filter((status) => found.delete(status)), ...found]
}
