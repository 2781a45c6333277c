/*
 * Collects the completion files that have to go along with bills to principals. It narrows the
 * bills to those of subcontracted work, logs how their jobs stand, checks the number of files, has
 * outdated amounts confirmed and then makes one file for each open job. The limit comes before the
 * questions, so nobody answers them for a mail that can't be made. Undefined means that the user
 * stopped, while empty lists mean that nothing is lacking.
 */
import { showConfirm } from '../../dialogs/confirm'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { findOutdatedAmount, isCreditedToReports } from '../../jobs/pricing/outdatedBill'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { logHistory } from '../../jobs/writeChange'
import { isReportOpen } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { attachCompletionFile } from './attachCompletionFile'
import { describeChange } from './describeChange'

/** Beside the bill: many servers refuse mails with more than ten files. */
const MAX_REPORTS = 9

/** Why a bill brought these files and no others can be looked up later. */
function logEnclosing({ id, invoiceNumber }: InvoiceRecord, jobs: readonly EstimateRecord[]) {
  // Counted with the same test by which encloseReports picks the jobs, so the summary fits the
  // files: 2 open of 5 jobs means two files.
  const open = jobs.filter(isReportOpen).length
  logHistory(STORED_INVOICES, id, (t) => ({
    eventCategory: 'system',
    eventName: 'email.sub_invoice_zvx_gate',
    severity: 'info',
    summary: fillPlaceholders(t.auditReportsOpen, { open, all: jobs.length }),
    metadata: {
      invoiceNumber,
      jobs: jobs.map((job) => ({
        id: job.id,
        nr: job.reportNumber || '?',
        hasOrigin: Boolean(job.subJobOrigin),
        sentAt: job.completionReportSentAt,
        final: job.completionSentFinal,
      })),
    },
  }))
}

type Bill = { invoice: InvoiceRecord; jobs: readonly EstimateRecord[] }

/** The principal would get a bill for one amount with a report that gives another. */
async function isOutdatedBillWanted({ invoice, jobs }: Bill) {
  const t = currentTexts()
  const write = (money: number) => formatMoney(money, getCurrencyFormat(invoice.currency))
  const invoices = await estimateRepo.listCreditNotesFor(invoice.id)
  // The credit notes are weighed for the bill as a whole; when this holds, none of its jobs is
  // asked about.
  if (isCreditedToReports(invoice, { jobs, invoices }, getSubPricing())) return true
  for (const job of jobs) {
    const found = findOutdatedAmount(job, invoice, getSubPricing())
    const message =
      found &&
      fillPlaceholders(t.subBillOutdated, {
        ...{ number: invoice.invoiceNumber ?? '', report: job.reportNumber ?? '' },
        ...{ old: write(found.billed), new: write(found.amount) },
      })
    const question = { title: t.subCorrectionInvoiceTitle, confirmLabel: t.subSendOldBill } as const
    // One refusal ends it for the whole bill, and the jobs after it are no longer asked about.
    if (message && !(await showConfirm({ ...question, message, variant: 'warning' }))) return false
  }
  return true
}

/** What goes along for a principal, and the reports among it. */
export type Enclosed = {
  files: MailAttachment[]
  enclosedReports?: MailedDocuments['enclosedReports']
}

/**
 * The completion files that a principal still lacks go along with his bills. Nothing when the user
 * stopped; throws when there are too many.
 */
export async function encloseReports(bills: readonly Bill[]): Promise<Enclosed | undefined> {
  const ofPrincipal = bills.filter(({ invoice }) => invoice.invoiceSubType === 'sub_invoice')
  // Logged before anything can stop the sending, so an entry is there even when the limit throws
  // or the user gives up.
  for (const { invoice, jobs } of ofPrincipal) logEnclosing(invoice, jobs)
  const t = currentTexts()
  const jobs = ofPrincipal.flatMap((bill) => bill.jobs)
  const open = jobs.filter(isReportOpen)
  const n = open.length
  // Nine open reports pass, the tenth makes it throw.
  if (n > MAX_REPORTS) throw new Error(fillPlaceholders(t.subBatchTooManyUnsent, { n }))
  for (const bill of ofPrincipal) if (!(await isOutdatedBillWanted(bill))) return undefined
  const files = []
  const enclosedReports = []
  // One after the other, because describeChange may open a dialog for a job.
  for (const job of open) {
    const change = await describeChange(job)
    // Without a change the user gave up, and no file is written. One job given up stops the whole
    // mail.
    const file = change && (await attachCompletionFile(job.id, { ...change, withInvoice: true }))
    if (!file) return undefined
    files.push(file)
    // Keeps the job with the note that went into its file, so that both can be noted once the mail
    // is out.
    enclosedReports.push({ jobId: job.id, changeNote: change.changeNote })
  }
  const text =
    n > 0 ? fillPlaceholders(t.subInvoiceZvxBundledToast, { n }) : t.subInvoiceZvxAllSentToast
  // Bills of other kinds leave no jobs here, so they pass without a message.
  if (jobs.length > 0) showToast({ text })
  return { files, enclosedReports }
}
