import { groupBy } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { InvoiceRecord } from '../../records/types/invoice'
import { db } from '../database'
import { iterateNewestFirst, listNewestFirst } from './newestFirst'
import { removeFiled } from './noteRemoval'
import { putStamped, type SaveKind } from './stampedPut'

/** Newest first. */
export const listInvoices = async () =>
  (await listNewestFirst(db.invoices, 'updatedAt')).map(normalizeInvoiceOnRead)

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

async function findInvoices(isWanted: (invoice: InvoiceRecord) => boolean) {
  return (await db.invoices.toArray()).map(normalizeInvoiceOnRead).filter(isWanted)
}

export async function listInvoicesForRentalAgreement(rentalAgreementId: string) {
  if (!rentalAgreementId) return []
  return findInvoices((invoice) => invoice.rentalAgreementId === rentalAgreementId)
}

/** The live invoices of any of the jobs, without credit notes. */
export async function findInvoicesForJobs(jobIds: readonly string[]) {
  if (jobIds.length === 0) return []
  const wanted = new Set(jobIds)
  return findInvoices(
    (invoice) =>
      !isInvoiceCancelled(invoice) &&
      !isCreditNote(invoice) &&
      Boolean(invoice.jobIds?.some((id) => wanted.has(id))),
  )
}

/** Those that lower what is owed by the invoice, cancelled ones too. */
export async function listCreditNotesFor(invoiceId: string) {
  const invoices = await db.invoices.toArray()
  return invoices
    .filter(({ creditNoteForInvoiceId }) => creditNoteForInvoiceId === invoiceId)
    .map(normalizeInvoiceOnRead)
}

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
