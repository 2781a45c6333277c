import { nextReportNumber, withNextReportNumber } from '../data/numbering/nextReportNumber'
import type { EstimateRecord } from '../data/records/estimate'
import type { ReceiptRecord } from '../data/records/receipt'
import { currentTexts } from '../data/state/currentTexts'
import { useSettings } from '../data/state/settings'
import { workFolderMirror } from '../host/workFolder/workFolderMirror'
import { type Claim, claimNumber } from '../invoicing/claimNumber'
import { findCustomer } from '../invoicing/fromJobs/buildInvoiceDraft'
import { countPast } from '../jobs/issueReportNumber'
import { refusePutAside } from '../jobs/lifecycle/statusHistory'
import { getBillingContext } from '../jobs/pricing/billingContext'
import { taxAsInvoiced } from '../jobs/pricing/taxAsInvoiced'
import { storeBilling } from '../jobs/storeBilling'

type Next = Awaited<ReturnType<typeof findNextReceiptNumber>>

export const findNextReceiptNumber = () => nextReportNumber(useSettings.getState(), 'quittung')

/** From now on the job is taxed as its receipt. */
function settle(job: EstimateRecord, { id, vatRate }: ReceiptRecord): EstimateRecord {
  const context = getBillingContext()
  const bill = { id, totals: { vatRate }, customerSnapshot: findCustomer(job, context) }
  return { ...taxAsInvoiced(job, bill, context), status: 'Erledigt', quittungId: id }
}

/** A crash leaves either all of it or nothing: a receipt that is out and a job that is paid. */
const storeNew = (receipt: ReceiptRecord) =>
  storeBilling({
    added: { receipts: [receipt] },
    jobs: [
      {
        id: receipt.rapportId ?? '',
        check: refusePutAside,
        change: (job) => settle(job, receipt),
        keep: () => undefined,
      },
    ],
  })

const renumber = (id: string, receiptNumber: string | undefined) =>
  storeBilling({ receipts: [{ id, change: (receipt) => ({ ...receipt, receiptNumber }) }] })

/**
 * Stores the receipt under the next number, and another one where that belongs to another device.
 * The work folder is asked while nobody waits for a number: it can be slow.
 */
export async function claimReceiptNumber(receipt: ReceiptRecord): Promise<ReceiptRecord> {
  const folder = await workFolderMirror()
  const numbered = ({ reportNumber }: Next) => ({ ...receipt, receiptNumber: reportNumber })
  let stored: ReceiptRecord | undefined
  const claim: Claim<Next, ReceiptRecord> = {
    folder: {
      read: folder.readReceiptRecordFromVault,
      write: folder.mirrorReceipt,
      remove: folder.removeReceiptFromVault,
    },
    numberRows: (next) => [numbered(next)],
    store: (wanted) =>
      withNextReportNumber('quittung', undefined, useSettings.getState, async (next) => {
        // A job whose numbers begin alike was quicker.
        if (next.reportNumber !== wanted.reportNumber) return undefined
        const row = numbered(next)
        const { receipts } = await (stored ? renumber(row.id, row.receiptNumber) : storeNew(row))
        countPast(next, 'quittung')
        stored = receipts[0]
        return receipts
      }),
    findNext(taken) {
      countPast(taken, 'quittung')
      return findNextReceiptNumber()
    },
  }
  await claimNumber(claim, await findNextReceiptNumber())
  if (!stored) throw new Error(currentTexts().issueVerifyFailedToast)
  return stored
}
