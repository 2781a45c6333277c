/*
 * Menu items for viewing, printing, downloading and copying invoices. Each item describes itself
 * for a given row, or returns undefined when it doesn't apply, and loads the code that does the
 * work only when it is run. Whether the invoice has a number decides most of this.
 */
import { Copy, Download, Eye, FileCode, Mail, Printer } from 'lucide-react'
import type { InvoiceAction, InvoiceRow } from '../../jobs/invoiceActions'
import type { BatchAction } from '../../jobs/jobActions'
import { isZugferdExcludedSubType } from '../../records/invoices/zugferd'
import { useSettings } from '../../storage/stores/settings'
import { downloadAll } from './downloadAll'

/** A draft leaves the house in no form. */
const isIssued = ({ invoice }: InvoiceRow) => Boolean(invoice.invoiceNumber)

export const previewInvoice: InvoiceAction = {
  describe: (_, t) => ({ icon: Eye, label: t.invoiceAnsehen }),
  run: async (id) => (await import('../preview/previewInvoice')).previewInvoicePDF(id),
}

/**
 * The original and the copy differ only in this flag, so one factory serves both.
 */
const print = (asCopy: boolean): InvoiceAction => ({
  describe: (row, t) => (isIssued(row) ? { icon: Printer, label: t.drucken } : undefined),
  run: async (id) => (await import('./printInvoicePDF')).printInvoicePDF(id, { asCopy }),
})

const download = (asCopy: boolean): InvoiceAction => ({
  describe: (row, t) => (isIssued(row) ? { icon: Download, label: t.download } : undefined),
  run: async (id) => (await import('./downloadInvoicePDF')).downloadInvoicePDF(id, { asCopy }),
})

export const downloadInvoices: BatchAction<InvoiceRow> = {
  // A single draft among the rows disables the whole batch: its files can't be made for some and
  // left out for others.
  describe: (rows, t) => ({
    icon: Download,
    label: t.downloadPDF,
    note: t.draftBadgeTooltip,
    disabled: !rows.every(isIssued),
  }),
  // No entries are stored here, since makeInvoiceFiles does that for each invoice.
  run: async (ids) => downloadAll(ids, (await import('./downloadInvoicePDF')).makeInvoiceFiles),
}

export const printInvoice = print(false)
export const downloadInvoice = download(false)

/**
 * Needs no check for drafts, because it appears only under copyInvoice, which has one.
 */
const mailCopy: InvoiceAction = {
  describe: (_, t) => ({ icon: Mail, label: t.emailAlsKopie }),
  run: async (id) =>
    (await import('../invoiceMails/emailInvoicePDF')).emailInvoicePDF(id, { asCopy: true }),
}

export const copyInvoice: InvoiceAction = {
  describe: (row, t) => (isIssued(row) ? { icon: Copy, label: t.kopieAction } : undefined),
  actions: [print(true), mailCopy, download(true)],
}

export const exportInvoiceXml: InvoiceAction = {
  describe({ invoice }, t) {
    // Read afresh on each call, outside React's subscriptions: a changed setting shows the next
    // time the item is described.
    const { region, zugferdEnabled } = useSettings.getState()
    const isOffered = region === 'DE' && zugferdEnabled && !isZugferdExcludedSubType(invoice)
    return isOffered ? { icon: FileCode, label: t.zugferdExportXmlAction } : undefined
  },
  run: async (id) => (await import('./exportZugferdXml')).exportZugferdXml(id),
}
