/*
 * The actions that a row, or a selection of rows, offers on invoices. `describe` decides from the
 * row whether an action is there and how it looks, and undefined leaves it out; `run` or `open`
 * then gets just the id. Most of the work sits in modules that are imported when an action is
 * first used, which keeps them out of the initial load.
 */
import { Ban, FileMinus, History, RotateCcw, Stamp, Trash2 } from 'lucide-react'
import type { DocumentStatus } from '../../engine/documentTypes'
import { isEuEngineRegion } from '../../engine/regions/regions'
import type { InvoiceAction, InvoiceRow } from '../../jobs/invoiceActions'
import type { BatchAction } from '../../jobs/jobActions'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { historyTarget } from '../../state/historyTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { creditNoteTarget } from '../questions'
import { isUnverified } from './workFolderInUse'

/**
 * Cancelled or archived: such an invoice can no longer be issued, credited or cancelled from here.
 */
const isFinal = ({ invoice }: InvoiceRow) =>
  invoice.invoiceStatus === 'Storniert' || Boolean(invoice.isArchived)

/** Gives a draft its number, or verifies one that was given offline. */
export const issueStep: InvoiceAction = {
  // A number that was given offline brings the step back only while the work folder is in use; see
  // `isUnverified`.
  describe: (row, t) =>
    !isFinal(row) && (!row.invoice.invoiceNumber || isUnverified(row.invoice))
      ? { icon: Stamp, label: t.issueInvoiceButton, note: t.issueInvoiceTooltip }
      : undefined,
  run: async (id) => (await import('../issuing/issueInvoice')).issueInvoice(id),
}

/**
 * Makes one action for each status. It is offered on every row, since `describe` does not look at
 * it.
 */
export const changeInvoiceStatusTo = (status: DocumentStatus): InvoiceAction => ({
  describe: (_, t) => ({ icon: Stamp, label: t.status }),
  run: async (id) => (await import('../changeInvoiceStatus')).updateInvoiceStatus(id, status),
})

export const openInvoiceHistory: InvoiceAction = {
  describe: (_, t) => ({ icon: History, label: t.historie }),
  open: (id) => historyTarget.open({ id, entityType: 'invoice' }),
}

export const creditInvoice: InvoiceAction = {
  describe(row, t) {
    const { invoice } = row
    // Only an invoice that has a number, has got past "Rechnung erstellt" and has no credit note
    // yet can be credited. Credit notes themselves cannot.
    const isCreditable =
      !isCreditNote(invoice) &&
      !isFinal(row) &&
      !invoice.creditedByInvoiceId &&
      Boolean(invoice.invoiceNumber) &&
      invoice.invoiceStatus !== 'Rechnung erstellt'
    // Read from the store at the moment of the call, as this is no component and cannot use the
    // hook.
    const isEu = isEuEngineRegion(useSettings.getState().region)
    const label = isEu ? t.stornorechnungErstellen : t.gutschriftErstellen
    return isCreditable ? { icon: FileMinus, label, tone: 'accent' } : undefined
  },
  async run(id) {
    // The dialog gets the stored invoice, not the one in the list, which may be older. If it is
    // gone by now, no dialog opens.
    const invoice = await estimateRepo.getInvoice(id)
    if (invoice) creditNoteTarget.open(invoice)
  },
}

export const cancelInvoiceStep: InvoiceAction = {
  describe(row, t) {
    const label = isCreditNote(row.invoice) ? t.cancelCreditNoteAction : t.cancelInvoiceAction
    return isFinal(row) ? undefined : { icon: Ban, label, tone: 'danger' }
  },
  run: async (id) => (await import('../takingBack/cancelInvoice')).askToCancelInvoice(id),
}

export const restoreInvoice: InvoiceAction = {
  // The way back from the archive; afterwards the other steps are offered again, unless the
  // invoice is also cancelled.
  describe: ({ invoice }, t) =>
    invoice.isArchived ? { icon: RotateCcw, label: t.wiederherstellen } : undefined,
  run: async (id) => (await import('./restoreInvoice')).restoreArchivedInvoice(id),
}

/**
 * Takes a list, so that one invoice and a whole selection go the same way.
 */
const removeAll = async (ids: readonly string[]) =>
  (await import('../takingBack/deleteInvoices')).deleteInvoices(ids)

export const deleteInvoice: InvoiceAction = {
  describe: (_, t) => ({ icon: Trash2, label: t.delete, tone: 'danger' }),
  run: (id) => removeAll([id]),
}

export const deleteSelectedInvoices: BatchAction<InvoiceRow> = {
  describe: (_, t) => ({ icon: Trash2, label: t.delete }),
  run: removeAll,
}
