import { hasDiscount } from '../../data/jobs/jobDiscount'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { makeInvoicePdf } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { offerDocuments } from '../jobMails/offeredAttachments'
import { offerReport } from '../jobMails/offerReport'
import type { MailAttachment } from '../mailAttachment'
import { makeAhead } from '../makeAhead'
import { nameSentInvoice } from './nameSentInvoice'

export async function readBilledJobs({ jobIds = [] }: InvoiceRecord) {
  const jobs = await Promise.all(jobIds.map((jobId) => estimateRepo.get(jobId)))
  return jobs.filter((job) => job !== undefined)
}

/**
 * What goes out is what the invoice says at that moment: it, or a job that it follows, may have
 * changed in another window while the mail was on screen.
 */
function printNewest(first: InvoicePage) {
  let page = first
  let getFile = makeAhead(() => makeInvoicePdf(first))
  return async () => {
    const { invoice, isCopy } = page.assembled.input
    const newest = await loadInvoicePage(invoice.id, { isCopy })
    if (!newest) return null
    if (newest.html !== page.html) getFile = makeAhead(() => makeInvoicePdf(newest))
    page = newest
    return getFile()
  }
}

export function attachInvoice(page: InvoicePage): MailAttachment {
  const { invoice, qrBill } = page.assembled.input
  const name = `${nameSentInvoice(invoice)} ${invoice.invoiceNumber}`
  return {
    id: `invoice_${invoice.id}`,
    filename: page.filename,
    getFile: printNewest(page),
    isBeingMade: true,
    sizeBytes: 0,
    label: qrBill ? `${name} · ${currentTexts().qrAttachedToPdf}` : name,
    historyLabel: name,
    ownerId: invoice.id,
    isTicked: true,
    // Without it, an invoice that nobody has got would count as delivered.
    isLocked: true,
  }
}

/** Its reports and documents, which the user may add. */
export const offerOfJob = async (job: EstimateRecord, customer: CustomerSnapshot | null) => [
  offerReport(job, customer, false),
  ...(hasDiscount(job) ? [offerReport(job, customer, true)] : []),
  ...(await offerDocuments({ job })),
]
