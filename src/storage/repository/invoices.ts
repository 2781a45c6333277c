import Dexie from 'dexie'
import { groupBy } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { InvoiceRecord } from '../../records/types/invoice'
import { ascending } from '../../utils/ascending'
import { db } from '../database'
import { byNewest, iterateNewestFirst } from './newestFirst'
import { removeFiled } from './noteRemoval'
import { putStamped, type SaveKind } from './stampedPut'

const PAGE_SIZE = 200

/**
 * Reads them all, as they stood at one moment. Between the pages the window gets its turn: nobody could
 * type meanwhile.
 */
export const findInvoices = (isWanted: (invoice: InvoiceRecord) => boolean) =>
  db.transaction('r', db.invoices, async () => {
    const found: InvoiceRecord[] = []
    let last: unknown = Dexie.minKey
    for (;;) {
      const page = await db.invoices.where('id').above(last).limit(PAGE_SIZE).toArray()
      found.push(...page.map(normalizeInvoiceOnRead).filter(isWanted))
      if (page.length < PAGE_SIZE) return found
      last = page.at(-1)?.id
    }
  })

/** Newest first. Rows without a time are left out. */
export const listInvoices = async () =>
  (await findInvoices(({ updatedAt }) => updatedAt !== undefined)).sort(byNewest('updatedAt'))

export async function* iterateInvoicesChunked(pageSize?: number) {
  for await (const page of iterateNewestFirst(db.invoices, 'updatedAt', pageSize)) {
    yield page.map(normalizeInvoiceOnRead)
  }
}

export async function getInvoice(id: string) {
  const invoice = await db.invoices.get(id)
  return invoice && normalizeInvoiceOnRead(invoice)
}

/** Two devices can have given out one. */
export const listInvoicesWithNumber = async (number: string) =>
  (await db.invoices.where('invoiceNumber').equals(number).toArray()).map(normalizeInvoiceOnRead)

/** The few that are asked for: to read all of them holds up whoever bills. */
export async function listInvoicesBy(
  index: 'id' | 'jobIds' | 'estimateId' | 'rentalAgreementId' | 'creditNoteForInvoiceId',
  ids: readonly string[],
) {
  // One for two of the jobs stands in the index twice.
  const found = await db.invoices.where(index).anyOf(ids).distinct().toArray()
  return found.map(normalizeInvoiceOnRead).sort((a, b) => ascending(a.id, b.id))
}

export const listInvoicesForRentalAgreement = async (rentalAgreementId: string) =>
  rentalAgreementId ? listInvoicesBy('rentalAgreementId', [rentalAgreementId]) : []

/** The live invoices of any of the jobs, without credit notes. */
export const findInvoicesForJobs = async (jobIds: readonly string[]) =>
  (await listInvoicesBy('jobIds', jobIds)).filter(
    (invoice) => !isInvoiceCancelled(invoice) && !isCreditNote(invoice),
  )

/** Those that lower what is owed by the invoices, cancelled ones too. */
export const listCreditNotesFor = (...invoiceIds: string[]) =>
  listInvoicesBy('creditNoteForInvoiceId', invoiceIds)

/** Numbers that stand on several invoices, each with those invoices. */
export async function findDuplicateInvoiceNumbers() {
  const numbered = await findInvoices((invoice) => trimmedText(invoice.invoiceNumber) !== '')
  const byNumber = groupBy(numbered, (invoice) => trimmedText(invoice.invoiceNumber))
  return new Map([...byNumber].filter(([, invoices]) => invoices.length > 1))
}

export const saveInvoice = (invoice: InvoiceRecord) => putStamped(db.invoices, invoice)

/** Nothing when there is an invoice with this id; then that one stays as it is. */
export const addInvoice = (invoice: InvoiceRecord) =>
  db.transaction('rw', db.invoices, async () =>
    (await db.invoices.get(invoice.id)) ? undefined : putStamped(db.invoices, invoice),
  )

/** Changes the invoice as it is stored by now. Nothing when it is gone: it is never brought back. */
export const changeInvoice = (
  id: string,
  change: (invoice: InvoiceRecord) => InvoiceRecord,
  kind: SaveKind = {},
) =>
  db.transaction('rw', db.invoices, async () => {
    const invoice = await getInvoice(id)
    return invoice && putStamped(db.invoices, change(invoice), kind)
  })

/** Not what names it. */
export const removeInvoice = (id: string) => removeFiled(db.invoices, id)
