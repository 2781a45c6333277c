/*
 * Makes the attachments of an invoice mail: the invoice itself, which is always ticked and locked,
 * and the reports of its jobs, which are offered beside it. The file of the invoice is not made
 * with the mail but when getFile is called, and before that the stored invoice is compared with
 * the one the letter was written for. So a mail that stays open for long follows later changes, or
 * refuses to deliver.
 */
import { makeInvoicePdf } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import type { Reminder } from '../../records/invoices/dunningLevels'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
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
import { isSettled } from './findReminder'

export async function readBilledJobs({ jobIds = [] }: InvoiceRecord) {
  const jobs = await Promise.all(jobIds.map((jobId) => estimateRepo.get(jobId)))
  // A job may have been deleted since it was billed. The order of jobIds is kept, which matters
  // because callers take the first job for the recipient.
  return jobs.filter((job) => job !== undefined)
}

/** As it stands when somebody asks: it may follow its jobs. */
export const printInvoice = (id: string, isCopy: boolean | undefined, first?: InvoicePage) =>
  printNewest(first, {
    reload: () => loadInvoicePage(id, { isCopy }),
    print: (page) => makeInvoicePdf(page),
  })

/** Another window may have cancelled it, or entered its payment, since the letter was written. */
async function refuseOutdated(written: InvoiceRecord, isReminder: boolean) {
  const invoice = await estimateRepo.getInvoice(written.id)
  if (!invoice) return
  // An invoice that was cancelled when its mail was written may still go out; what counts is a
  // change since then.
  const isCancelledSince = isInvoiceCancelled(invoice) && !isInvoiceCancelled(written)
  if (isCancelledSince || (isReminder && (await isSettled(invoice)))) {
    throw new Error(currentTexts().invoiceChangedSince)
  }
}

export function attachInvoice(page: InvoicePage, reminder?: Reminder): MailAttachment {
  const { invoice, qrBill, isCopy } = page.assembled.input
  const t = currentTexts()
  const print = printInvoice(invoice.id, isCopy, page)
  // Whatever the letter above it says.
  const name = `${isCreditNote(invoice) ? t.gutschrift : t.rechnung} ${invoice.invoiceNumber}`
  return {
    id: `invoice_${invoice.id}`,
    filename: page.filename,
    async getFile() {
      // Comes before printing on each call, so a file that was already made is refused as well.
      await refuseOutdated(invoice, reminder !== undefined)
      return print()
    },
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
    // The main variant comes first and gets isMainReport below. With a discount and 'mit' as main
    // variant this gives [true, false], otherwise [false, true]; without a discount there is a
    // single report.
    const variants = hasDiscount(job) ? [withDiscount, !withDiscount] : [false]
    return variants.map((variant, index) => ({
      ...offerReport(job, customer, variant),
      isMainReport: index === 0,
    }))
  })
