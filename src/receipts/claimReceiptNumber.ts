import { workFolderMirror } from '../host/workFolder/workFolderMirror'
import { findCustomer } from '../invoicing/fromJobs/buildInvoiceDraft'
import { refusePutAside } from '../jobs/lifecycle/statusHistory'
import { linkRental } from '../jobs/linkRental'
import { getBillingContext } from '../jobs/pricing/billingContext'
import { taxAsInvoiced } from '../jobs/pricing/taxAsInvoiced'
import { storeBilling } from '../jobs/storeBilling'
import { finishBilledJob } from '../records/invoices/jobInvoiceLinks'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import { nextReportNumber } from '../storage/numbering/nextReportNumber'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { useSettings } from '../storage/stores/settings'
import { claimPaperNumber } from './claimPaperNumber'

export const findNextReceiptNumber = () => nextReportNumber(useSettings.getState(), 'quittung')

/** From now on the job is taxed as its receipt. */
function settle(job: EstimateRecord, { id, vatRate }: ReceiptRecord): EstimateRecord {
  const context = getBillingContext()
  const bill = { id, totals: { vatRate }, customerSnapshot: findCustomer(job, context) }
  return { ...finishBilledJob(taxAsInvoiced(job, bill, context)), quittungId: id }
}

/** A crash leaves either all of it or nothing: a receipt that is out, a job and a car that are paid. */
async function storeNew(receipt: ReceiptRecord) {
  const { id: receiptId, rentalAgreementId: rentalId } = receipt
  const rental = rentalId && (await estimateRepo.getRental(rentalId))
  return storeBilling({
    added: { receipts: [receipt] },
    rentals: rental ? [linkRental(rental, { receiptId })] : [],
    jobs: [
      {
        id: receipt.rapportId ?? '',
        check: refusePutAside,
        change: (job) => settle(job, receipt),
        keep: () => undefined,
      },
    ],
  })
}

/** The work folder is asked while nobody waits for a number: it can be slow. */
export async function claimReceiptNumber(receipt: ReceiptRecord): Promise<ReceiptRecord> {
  const folder = await workFolderMirror()
  return claimPaperNumber<ReceiptRecord>({
    documentType: 'quittung',
    folder: {
      read: folder.readReceiptRecordFromVault,
      write: folder.mirrorReceipt,
      remove: folder.removeReceiptFromVault,
    },
    numbered: (receiptNumber) => ({ ...receipt, receiptNumber }),
    store: async (row) => (await storeNew(row)).receipts,
    async renumber({ id, receiptNumber }) {
      const change = (row: ReceiptRecord) => ({ ...row, receiptNumber })
      return (await storeBilling({ receipts: [{ id, change }] })).receipts
    },
  })
}
