import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { buildInvoiceExportRows, listJobsToAsk } from '../rows/buildInvoiceExportRows'
import { buildReceiptRows } from '../rows/buildReceiptRows'
import type { ExportBills } from '../sheets/exportSheet'

/** All that was ever billed: what was cancelled or paid later tells how things stood on a day. */
export async function readBills(settings: AppSettings): Promise<ExportBills> {
  const [invoices, receipts] = await Promise.all([
    estimateRepo.listInvoices(),
    estimateRepo.listReceipts(),
  ])
  const jobs = await Promise.all(listJobsToAsk(invoices).map(estimateRepo.get))
  const known = new Map(jobs.flatMap((job) => (job ? [[job.id, job]] : [])))
  return {
    invoices: buildInvoiceExportRows({ invoices, settings, jobs: known }),
    receipts: buildReceiptRows(receipts, settings),
  }
}
