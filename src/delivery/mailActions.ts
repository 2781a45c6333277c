/*
 * Offers the mails that can be sent from lists of jobs and invoices. In each entry `describe`
 * decides from the row, without changing anything, whether and how it is shown, and `run` gets
 * only ids and loads the code that prepares the mail when it is first needed. Entries for the same
 * row are split by opposite conditions, so that a job or a numbered invoice gets one plain mail
 * entry and not two. The batch entries stay in sight when something is wrong and carry the reason
 * as their note.
 */
import { ClipboardCheck, FileText, Mail } from 'lucide-react'
import type { DocumentStatus } from '../engine/documentTypes'
import type { InvoiceAction, InvoiceRow } from '../jobs/invoiceActions'
import type { BatchAction, JobAction } from '../jobs/jobActions'
import { isReminderDue } from '../records/invoices/invoiceTerms'
import { isAuftraggeberBilledJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'
import { resolveInvoiceCustomer } from './invoiceMails/invoiceRecipients'
import { findBulkMailFault, findRecipientsFault } from './jobMails/bulkMailFault'

/** The mails with their texts in all languages are loaded with the first one. */
const loadJobMail = () => import('./jobMails/emailJobPDF')

const mailReport = async (id: string) => (await loadJobMail()).emailJobPDF(id)

/** What the customer signed when he collected his car. A principal's customer signs for him. */
const hasProtocol = (job: EstimateRecord) =>
  job.abnahmeProtokoll !== undefined && !isAuftraggeberBilledJob(job)

/** The report; where there is a protocol too, the user chooses. */
export const mailJob: readonly JobAction[] = [
  {
    // The next entry asks the opposite, so a job gets exactly one of the two. That is why both can
    // have the key `m`: without a protocol it starts the mail at once, with one it belongs to the
    // entry that holds the choice.
    describe: (job, t) => (hasProtocol(job) ? undefined : { icon: Mail, label: t.emailSenden }),
    key: 'm',
    run: mailReport,
  },
  {
    describe: (job, t) => (hasProtocol(job) ? { icon: Mail, label: t.emailSenden } : undefined),
    key: 'm',
    actions: [
      {
        describe: (_, t) => ({ icon: FileText, label: t.abnahmeEmailMenuRapport }),
        run: mailReport,
      },
      {
        describe: (_, t) => ({ icon: ClipboardCheck, label: t.abnahmePdfTitle }),
        run: async (id) => (await import('./protocolMails/emailProtocol')).emailProtocol(id),
      },
    ],
  },
]

export const mailSelected: BatchAction = {
  describe(jobs, t) {
    // The note is the reason and the switch in one: any text disables the entry, and only
    // `undefined` lets it run.
    const note = findBulkMailFault(jobs, t)
    return { icon: Mail, label: t.emailSenden, note, disabled: note !== undefined }
  },
  run: async (ids) => (await import('./jobMails/emailBulkPDFs')).emailBulkPDFs(ids),
}

const sendInvoice = async (id: string) =>
  (await import('./invoiceMails/emailInvoicePDF')).emailInvoicePDF(id)

/**
 * `undefined` is part of the type so that an invoice without a status can be looked up too. It
 * isn't in the list, so such an invoice counts as not new and falls to `mailInvoice`.
 */
const NEW: readonly (DocumentStatus | undefined)[] = ['Rechnung erstellt', 'Gutschrift erstellt']

const isNew = ({ invoice }: InvoiceRow) => NEW.includes(invoice.invoiceStatus)

/**
 * The number is asked for first: a draft without one gets no entry, whatever `isOffered` says.
 * With a number, `isNew` and its negation share out the rows between the two entries below.
 */
const offerInvoiceMail = (isOffered: (row: InvoiceRow) => boolean): InvoiceAction => ({
  describe: (row, t) =>
    row.invoice.invoiceNumber && isOffered(row) ? { icon: Mail, label: t.emailSenden } : undefined,
  run: sendInvoice,
})

/** The next step of an invoice that nobody has got yet. */
export const mailNewInvoice = offerInvoiceMail(isNew)

/** Again, or as a reminder. */
export const mailInvoice = offerInvoiceMail((row) => !isNew(row))

/** The next step once the time to pay is over. */
export const remindCustomer: InvoiceAction = {
  // Being overdue is not enough: `isReminderDue` must agree as well. The settings are read at each
  // call with `getState`, since this is no component and can't use the hook.
  describe: ({ invoice, isOverdue }, t) =>
    isOverdue && isReminderDue(invoice, useSettings.getState())
      ? { icon: Mail, label: t.remindCustomer }
      : undefined,
  run: sendInvoice,
}

export const mailInvoices: BatchAction<InvoiceRow> = {
  describe(rows, t) {
    const invoices = rows.map(({ invoice }) => invoice)
    // One invoice without a number holds up the whole batch. Its note goes before any fault of the
    // recipients, who are looked at only when all invoices are numbered.
    const draft = invoices.every(({ invoiceNumber }) => invoiceNumber)
      ? undefined
      : t.draftBadgeTooltip
    const note = draft ?? findRecipientsFault(invoices.map(resolveInvoiceCustomer), t)
    return { icon: Mail, label: t.emailSenden, note, disabled: note !== undefined }
  },
  run: async (ids) => (await import('./invoiceMails/emailInvoices')).emailInvoices(ids),
}
