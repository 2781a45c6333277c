/*
 * Takes a job from the menu entry to a stored receipt. openReceipt prices the job and opens the
 * dialog with the result; issueReceipt prices it again and goes on only while the amounts are
 * those that were shown. The page is made before the billing queue is entered, and inside the
 * queue the job is read once more before a number is claimed. The chosen VAT status travels in the
 * target, so that later readings price the job the same way.
 */
import { RECEIPT } from '../delivery/counterPapers/receipt'
import { makePdf } from '../documents/makePdf'
import { enqueueCreation } from '../invoicing/billingQueue'
import { buildInvoiceDraft } from '../invoicing/fromJobs/buildInvoiceDraft'
import {
  chooseVatStatus,
  findToldPrice,
  type VatStatus,
  withVatStatus,
} from '../invoicing/fromJobs/chooseVatStatus'
import { logSkippedRentals } from '../invoicing/rentals/tellSkippedRentals'
import { readInsurerShare } from '../jobs/insurance/readInsurerShare'
import { findBlockerText } from '../jobs/lifecycle/findBlockerText'
import { refusePutAside } from '../jobs/lifecycle/statusHistory'
import { getBillingContext } from '../jobs/pricing/billingContext'
import { saveEntriesOf } from '../jobs/saveEntriesOf'
import { sameContent } from '../records/merging/fieldRules'
import type { ReceiptRecord } from '../records/types/receipt'
import { isSettledByReceipt } from '../storage/receipts/findReceipt'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { generateUUID } from '../utils/uuid'
import { claimReceiptNumber, findNextReceiptNumber } from './claimReceiptNumber'
import { describeBill, type ReceiptBill } from './describeBill'
import { logReceipt } from './logReceipt'
import { getOperatorSignature } from './operatorSignature'
import { quittungRapportTarget, type ReceiptTarget } from './receiptTarget'

/** What is entered at the counter. */
export type ReceiptFormValues = Pick<
  ReceiptRecord,
  | 'paymentMethod'
  | 'paymentMethodOther'
  | 'paymentDate'
  | 'signature'
  | 'signatureType'
  | 'signedBy'
  | 'place'
>

/** The job and what it costs, as they stand by now. Throws why it can't be settled. */
export async function readJobToSettle(id: string, status: VatStatus = {}): Promise<ReceiptTarget> {
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(t.estimateNotFound)
  refusePutAside(job)
  const blocked = await findBlockerText(job)
  if (blocked) throw new Error(blocked)
  // Checked at each reading and not just at the opening, because a receipt may be issued elsewhere
  // while the dialog is open.
  if (await isSettledByReceipt(job)) throw new Error(t.jobTransferBlockReceipted)
  const insurer = await readInsurerShare(job)
  const context = withVatStatus(getBillingContext(), status)
  return { job, insurer, status, ...(await describeBill(job, context)) }
}

export async function openReceipt(id: string) {
  // Must come before the job is read, or the price would miss entries that were still unsaved. A
  // false ends the opening without a dialog.
  if (!(await saveEntriesOf(id))) return
  const target = await readJobToSettle(id)
  const build = async () => buildInvoiceDraft([target.job], getBillingContext())
  const status = await chooseVatStatus(await findToldPrice([id], build))
  // An undefined status means that nothing was chosen, so the target read above still holds.
  // Otherwise the job is priced anew, as the choice can change the amounts.
  const isAsked = status.mwstPflichtig !== undefined
  quittungRapportTarget.open(isAsked ? await readJobToSettle(id, status) : target)
}

/**
 * One string makes the comparison go by content: 100 net at 8.1 % without a rental gives
 * "CHF,100,8.1,8.1,108.1,". A changed customer name passes unnoticed here, while another rental is
 * noticed even at the same total.
 */
const amountsOf = ({ currency, netTotal, vatRate, vatAmount, grossTotal, ...bill }: ReceiptBill) =>
  [currency, netTotal, vatRate, vatAmount, grossTotal, bill.rentalAgreementId].join()

/**
 * Gives nothing when the customer was shown other amounts: the dialog asks about the new ones. Throws
 * what to tell the user when there can be no receipt; then nothing is stored, and the number is free.
 */
export async function issueReceipt(
  shown: ReceiptTarget,
  values: ReceiptFormValues,
): Promise<ReceiptRecord | undefined> {
  const newest = await readJobToSettle(shown.job.id, shown.status)
  const { bill } = newest
  if (amountsOf(bill) !== amountsOf(shown.bill)) {
    // The dialog now holds the newest target, so the next attempt is compared with the new
    // amounts.
    quittungRapportTarget.open({ ...newest, staleAckRequired: true })
    return undefined
  }
  const now = new Date().toISOString()
  const receipt: ReceiptRecord = {
    ...bill,
    ...values,
    ...getOperatorSignature(),
    id: generateUUID(),
    status: 'active',
    createdAt: now,
    signedAt: now,
    paymentAmount: bill.grossTotal,
  }
  // Printing can take a minute: nobody else who bills or saves a new job waits for it.
  const { reportNumber: receiptNumber } = await findNextReceiptNumber()
  // The page needs a number before one is claimed, so it gets the next free one, while `receipt`
  // itself stays without. A failed print ends the attempt before the queue is entered.
  const pdf = await makePdf(await RECEIPT.loadPage({ ...receipt, receiptNumber }), {
    isSilent: true,
  })
  if (!pdf) throw new Error(currentTexts().receiptPdfApiFailed)
  const stored = await enqueueCreation(async () => {
    // The job may have changed during the print. Here the whole bill has to match and not only its
    // amounts, since a new customer name would make the printed page wrong too.
    const { bill: billed } = await readJobToSettle(shown.job.id, shown.status)
    return sameContent(billed, bill) ? claimReceiptNumber(receipt) : undefined
  })
  // Starts over from what the user was shown. If only a name changed, the amounts still agree and
  // a new page is made; if the amounts changed, the first comparison reopens the dialog.
  if (!stored) return issueReceipt(shown, values)
  logReceipt(stored)
  logSkippedRentals(newest.rentals.skipped, 'quittung')
  return stored
}
