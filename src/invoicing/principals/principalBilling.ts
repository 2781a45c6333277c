/*
 * Provides the mails to principals with the bill for a job. If the job already has a numbered
 * invoice, that one is enclosed together with open reports of the other jobs on it. Otherwise a
 * draft is built in memory and attached, and the real invoice is created when the attachment's
 * `issue` is called. The VAT status chosen for the draft is kept for that moment, so the user
 * isn't asked again. Where no mail goes out, the bill is created at once and the job is finished.
 */
import { attachInvoice, readBilledJobs } from '../../delivery/invoiceMails/invoiceAttachments'
import type { MailAttachment } from '../../delivery/mailAttachment'
import { type Enclosed, encloseReports } from '../../delivery/principalMails/encloseReports'
import type { PrincipalBilling } from '../../delivery/principalMails/principalBilling'
import { renderInvoice } from '../../documents/invoice/renderInvoice'
import { assembleInvoice } from '../../documents/invoicePdf/assembleInvoice'
import { generateInvoicePdfFile } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { getInvoicePdfName } from '../../documents/invoicePdf/invoiceFileName'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { makePdf } from '../../documents/makePdf'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { logHistory } from '../../jobs/writeChange'
import { isReportOpen } from '../../records/subWork/subJobs'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readJobs } from '../fromJobs/billedJobs'
import {
  chooseVatStatus,
  findToldPrice,
  type VatStatus,
  withVatStatus,
} from '../fromJobs/chooseVatStatus'
import { buildSubInvoiceDraft } from './buildSubInvoiceDraft'
import { createSubInvoice } from './createSubInvoice'
import { ensureSubLinesBillable } from './ensureSubLinesBillable'
import { finishBilled } from './finishBilled'

/**
 * Drafts have an empty number and are passed over, so a bill whose issue did not end well doesn't
 * count as found.
 */
const findBill = async (jobId: string) =>
  (await estimateRepo.findInvoicesForJobs([jobId])).find(({ invoiceNumber }) => invoiceNumber)

/** Nobody could pay it yet. */
async function printDraft(draft: InvoiceRecord, filename: string) {
  // The draft is handed over as a record because it isn't in the database yet. `qrBill` has to be
  // overwritten after the spread, or the payment part would be printed.
  const { input, texts } = await assembleInvoice(draft, { isAsStored: true })
  return makePdf({ html: renderInvoice({ ...input, qrBill: undefined }, texts), filename })
}

/** A mail that could not be sent leaves its bill behind: the next one takes that. */
async function issueBill(jobId: string, status: VatStatus) {
  // The search comes first so that a second attempt doesn't bill the job twice. `createSubInvoice`
  // gives undefined when the user gave up and an unnumbered draft when issuing failed; both end as
  // null below.
  const bill = (await findBill(jobId)) ?? (await createSubInvoice(jobId, status))
  if (!bill?.invoiceNumber) return null
  const made = await generateInvoicePdfFile(bill.id)
  if (!made) throw new Error(currentTexts().subInvoiceAttachFailed)
  return made.file
}

/** Beside a report, its file and the bill: more than ten files are refused by many servers. */
const MAX_OTHER_REPORTS = 7

/**
 * The job that the mail is about is left out of the other reports, as its own is enclosed already.
 * With nine others open, the first seven are taken and two stay behind. The bill is placed before
 * the reports, and without its page the result is undefined, even if there are reports to send.
 */
async function attachIssued(invoice: InvoiceRecord, jobId: string) {
  const page = await loadInvoicePage(invoice.id)
  const open = (await readBilledJobs(invoice)).filter(
    (job) => job.id !== jobId && isReportOpen(job),
  )
  const jobs = open.slice(0, MAX_OTHER_REPORTS)
  const reports = await encloseReports(page && jobs.length > 0 ? [{ invoice, jobs }] : [])
  return page && reports
    ? { ...reports, files: [attachInvoice(page), ...reports.files] }
    : undefined
}

async function attachBill(jobId: string): Promise<Enclosed | undefined> {
  const bill = await findBill(jobId)
  return bill ? attachIssued(bill, jobId) : { files: [await attachNew(jobId)] }
}

/**
 * The draft is built with an empty status to find out whether another price was told before, and
 * again with the status that was chosen. Both use the jobs as read once here, while issuing reads
 * them anew.
 */
async function attachNew(jobId: string): Promise<MailAttachment> {
  const t = currentTexts()
  const jobs = await readJobs([jobId])
  const build = (status: VatStatus) =>
    buildSubInvoiceDraft(jobs, withVatStatus(getSubPricing(), status))
  const status = await chooseVatStatus(await findToldPrice([jobId], async () => build({})))
  const draft = build(status)
  const filename = getInvoicePdfName({ ...draft, invoiceNumber: t.draftBadge })
  return {
    id: `bill_${jobId}`,
    filename,
    label: `${t.rechnung} · ${formatMoney(draft.totals?.gross ?? 0, getCurrencyFormat(draft.currency))}`,
    sizeBytes: 0,
    isTicked: true,
    isLocked: true,
    // Opening the attachment prints the draft and issues nothing; sending goes through `issue`,
    // which gives the file of the numbered invoice instead.
    getFile: () => printDraft(draft, filename),
    issue: () => issueBill(jobId, status),
  }
}

/**
 * The job is finished after the bill exists, because `finishBilled` does nothing for a job without
 * an `invoiceId`. A job that is already billed is left as it is, with no second entry in the
 * history.
 */
async function billWithoutMail(jobId: string) {
  if (await findBill(jobId)) return
  const invoice = await createSubInvoice(jobId)
  if (!invoice) return
  await finishBilled(jobId)
  const { customerName: auftraggeber = '' } = invoice
  logHistory(STORED_JOBS, jobId, () => ({
    eventCategory: 'lifecycle',
    eventName: 'document.invoiced',
    severity: 'info',
    summary: `${currentTexts().auditInvoiceCreatedForSub} ${auftraggeber}`,
    metadata: { auftraggeber },
  }))
}

export const PRINCIPAL_BILLING: PrincipalBilling = {
  // A bill is sent again as it is, whatever the job would give by now.
  ensureBillable: async (jobId) =>
    (await findBill(jobId)) !== undefined || ensureSubLinesBillable([jobId]),
  attachBill,
  billWithoutMail,
}
