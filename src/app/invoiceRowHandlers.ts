import {
  copyInvoice,
  downloadInvoice,
  downloadInvoices,
  exportInvoiceXml,
  previewInvoice,
  printInvoice,
} from '../delivery/files/invoiceFileActions'
import { revealInvoiceFolder } from '../delivery/files/revealFolder'
import { mailInvoice, mailInvoices, mailNewInvoice, remindCustomer } from '../delivery/mailActions'
import { documentsSign } from '../editor/documents/documentsSign'
import { categorizeInvoice } from '../invoicing/categories/categoryTarget'
import { editManualInvoice, replaceManualInvoice } from '../invoicing/manual/manualTarget'
import {
  enterHomeAmount,
  enterPayment,
  payInvoice,
  payInvoices,
  takeBackWriteOff,
  writeOffInvoice,
} from '../invoicing/payments/paymentActions'
import { showInvoicedJob, showLinkedInvoices } from '../invoicing/tab/invoiceLinks'
import type { InvoiceParts } from '../invoicing/tab/invoiceParts'
import {
  cancelInvoiceStep,
  creditInvoice,
  deleteInvoice,
  deleteSelectedInvoices,
  issueStep,
  openInvoiceHistory,
  restoreInvoice,
} from '../invoicing/tab/invoiceSteps'

/** The rows of the invoices, put together from the features: one line for each thing. */
export const invoiceRowHandlers: InvoiceParts = {
  main: previewInvoice,
  signs: [documentsSign],
  steps: [issueStep, mailNewInvoice, remindCustomer, payInvoice],
  menu: [
    editManualInvoice,
    replaceManualInvoice,
    categorizeInvoice,
    openInvoiceHistory,
    'separator',
    showInvoicedJob,
    ...showLinkedInvoices,
    'separator',
    mailInvoice,
    printInvoice,
    downloadInvoice,
    copyInvoice,
    exportInvoiceXml,
    revealInvoiceFolder,
    'separator',
    enterPayment,
    enterHomeAmount,
    writeOffInvoice,
    takeBackWriteOff,
    'separator',
    creditInvoice,
    cancelInvoiceStep,
    restoreInvoice,
    'separator',
    deleteInvoice,
  ],
  batch: [downloadInvoices, mailInvoices, payInvoices, deleteSelectedInvoices],
}
