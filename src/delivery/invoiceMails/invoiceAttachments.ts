import { makeInvoicePdf } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { getCaseStamp } from '../insuranceMails/caseStamps'
import { offerReport } from '../jobMails/offerReport'
import { getMainVariant } from '../jobVariant'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'

export async function readBilledJobs({ jobIds = [] }: InvoiceRecord) {
  const jobs = await Promise.all(jobIds.map((jobId) => estimateRepo.get(jobId)))
  return jobs.filter((job) => job !== undefined)
}

/** As it stands when somebody asks: it may follow its jobs. */
export const printInvoice = (id: string, isCopy: boolean | undefined, first?: InvoicePage) =>
  printNewest(first, {
    reload: () => loadInvoicePage(id, { isCopy }),
    print: (page) => makeInvoicePdf(page),
  })

export function attachInvoice(page: InvoicePage): MailAttachment {
  const { invoice, qrBill, isCopy } = page.assembled.input
  const t = currentTexts()
  // Whatever the letter above it says.
  const name = `${isCreditNote(invoice) ? t.gutschrift : t.rechnung} ${invoice.invoiceNumber}`
  return {
    id: `invoice_${invoice.id}`,
    filename: page.filename,
    getFile: printInvoice(invoice.id, isCopy, page),
    isBeingMade: true,
    sizeBytes: 0,
    label: qrBill ? `${name} · ${t.qrAttachedToPdf}` : name,
    historyLabel: name,
    ownerId: invoice.id,
    isTicked: true,
    // Without it, an invoice that nobody has got would count as delivered.
    isLocked: true,
    caseStamp: isCopy ? undefined : getCaseStamp(invoice),
  }
}

/** Those of the jobs, which the user may add. */
export const offerReports = (jobs: readonly EstimateRecord[], customer: CustomerSnapshot | null) =>
  jobs.flatMap((job) => {
    const withDiscount = getMainVariant(job) === 'mit'
    const variants = hasDiscount(job) ? [withDiscount, !withDiscount] : [false]
    return variants.map((variant, index) => ({
      ...offerReport(job, customer, variant),
      isMainReport: index === 0,
    }))
  })
