/*
 * Leads from an invoice to the documents it is tied to: its replacement, the one it replaces, the
 * one it credits, its credit note, and the job it bills. One table of readers serves both the
 * links for display and the actions on a card. Actions are handed only an id when they are opened,
 * so they look the row up again in the stores.
 */
import { ArrowLeft, ArrowRight, FileText, type LucideIcon } from 'lucide-react'
import type { InvoiceAction, InvoiceRow } from '../../jobs/invoiceActions'
import { useInvoiceList } from '../../lists/invoiceList'
import { useJobList } from '../../lists/loadEstimatesList'
import { navigateToDocument, showJob } from '../../lists/switchDocumentTab'
import type { TextTable } from '../../locales/types'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { listInvoiceRows } from './invoiceRows'

type Invoice = InvoiceRow['invoice']

type Link = { id: string | undefined; number: string | undefined; icon: LucideIcon; title: string }

/** The documents that this one replaces or credits, or that do so to it. */
const LINKS: readonly ((invoice: Invoice, t: TextTable) => Link)[] = [
  ({ replacedByInvoiceId: id, replacedByInvoiceNumber: number }, t) => ({
    id,
    number,
    icon: ArrowRight,
    title: `${t.invoiceCancelledReplacedBy} ${number}.`,
  }),
  ({ replacesInvoiceId: id, replacesInvoiceNumber: number }, t) => ({
    id,
    number,
    icon: ArrowLeft,
    title: `${t.invoiceReplacesOther} ${number}.`,
  }),
  ({ creditNoteForInvoiceId: id, creditNoteForInvoiceNumber: number }, t) => ({
    id,
    number,
    icon: ArrowLeft,
    title: `${t.creditNoteForInvoice} ${number}`,
  }),
  (invoice, t) => ({
    id: invoice.creditedByInvoiceId,
    number: isCreditNote(invoice) ? undefined : invoice.creditedByInvoiceNumber,
    icon: ArrowRight,
    title: t.bereitsGutschrift,
  }),
]

/**
 * A reader builds its title even when the invoice has no such document, and the text then contains
 * "undefined". Filtering by number drops these entries before anyone sees them.
 */
export const listInvoiceLinks = (invoice: Invoice, t: TextTable) =>
  LINKS.map((describe) => describe(invoice, t)).filter(({ number }) => number)

/**
 * A link can have a number but no id; then nothing happens.
 */
export const showLinkedInvoice = (id: string | undefined) =>
  id && navigateToDocument(id, 'rechnung')

/** As it is listed by now. */
function findRow(id: string) {
  // Undefined stands for a list that has not been read yet. The row is then not found, and the
  // callers do nothing.
  const { invoices = [] } = useInvoiceList.getState()
  const { jobs = [] } = useJobList.getState()
  return listInvoiceRows(invoices, jobs, useSettings.getState()).find((row) => row.id === id)
}

export const showInvoicedJob: InvoiceAction = {
  describe({ job }, t) {
    // Without a job the action is not offered, for example on an invoice for several cars.
    if (!job) return undefined
    const number = job.reportNumber ?? ''
    // A function as replacement puts the number in as it is; in a plain string, signs such as "$&"
    // would be read as a pattern.
    return { icon: FileText, label: t.showInvoicedJob.replace('{number}', () => number) }
  },
  open(id) {
    const job = findRow(id)?.job
    if (job) showJob(job)
  },
}

/** One for each, since they are text on a card. */
export const showLinkedInvoices = LINKS.map(
  (read): InvoiceAction => ({
    // Stricter than the list of links: the id is needed too, since an action that leads nowhere
    // should not be offered.
    describe({ invoice }, t) {
      const { id, number, icon } = read(invoice, t)
      if (!id || !number) return undefined
      return { icon, label: t.showLinkedInvoice.replace('{number}', () => number) }
    },
    open(id) {
      const row = findRow(id)
      // The texts are passed only because the reader also builds a title; just the id is used.
      if (row) showLinkedInvoice(read(row.invoice, currentTexts()).id)
    },
  }),
)
