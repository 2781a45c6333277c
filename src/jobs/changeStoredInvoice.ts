/*
 * Ties invoices to the shared writeChange by handing it their read, write, policy, keep and
 * complete functions in one object. changeStoredInvoice passes that object on with the id and the
 * change, and turns an empty result into an error with a text for the user. Both the lock and the
 * question whether an old state is kept rest on getPolicyOfInvoice.
 */
import { isCreditNote, isWithCustomer } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { getDocumentPolicy, needsVersionOnStatusChange } from './documentPolicy'
import { fixNames, readJobNames } from './fixedNames'
import { type KeptState, type StoredChange, writeChange } from './writeChange'

export const getPolicyOfInvoice = (invoice: InvoiceRecord) =>
  getDocumentPolicy(
    isCreditNote(invoice) ? 'gutschrift' : 'rechnung',
    invoice.invoiceStatus,
    useSettings.getState().region,
    Boolean(invoice.emailSentAt),
    !invoice.invoiceNumber,
  )

/**
 * The status is looked at first, so a change of both status and content is kept as status_change.
 * Otherwise the policy of the state before decides, and only under the right canEdit: with always,
 * an unchanged status keeps nothing.
 */
function keepBefore(
  before: InvoiceRecord,
  after: InvoiceRecord,
  right: string,
): KeptState | undefined {
  const { invoiceStatus: from } = before
  const { invoiceStatus: to } = after
  if (from !== to && needsVersionOnStatusChange(from, to)) {
    return { trigger: 'status_change', metadata: { from, to } }
  }
  const isEdited = right === 'canEdit' && getPolicyOfInvoice(before).requiresVersion
  return isEdited ? { trigger: 'pre_edit', metadata: { status: from } } : undefined
}

/** It reads as the customer has it, or as it was cancelled. */
export const isFixed = (invoice: InvoiceRecord) =>
  isWithCustomer(invoice) || !getPolicyOfInvoice(invoice).canEdit

/**
 * The names are read up front, so the function returned here works without waiting.
 */
async function keepNames(id: string) {
  const names = await readJobNames(id)
  return (invoice: InvoiceRecord) => fixNames(invoice, names, isFixed(invoice))
}

export const STORED_INVOICES = {
  entityType: 'invoice',
  read: estimateRepo.getInvoice,
  write: estimateRepo.changeInvoice,
  getPolicy: getPolicyOfInvoice,
  keep: keepBefore,
  complete: keepNames,
} as const

/** Changes the invoice as it is stored by now. Throws what to tell the user when it is locked or gone. */
export async function changeStoredInvoice(id: string, change: StoredChange<InvoiceRecord>) {
  const written = await writeChange(STORED_INVOICES, id, change)
  if (!written) throw new Error(currentTexts().invoiceNotFound)
  return written
}
