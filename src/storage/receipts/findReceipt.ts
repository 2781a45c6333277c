import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../repository/estimateRepo'

const readLinked = async ({ quittungId }: EstimateRecord) =>
  quittungId ? estimateRepo.getReceipt(quittungId) : undefined

/** The receipt that settles the job, as it is stored by now: lists in memory may lag. */
export async function findReceipt(job: EstimateRecord) {
  const linked = await readLinked(job)
  const receipts = [
    ...(linked ? [linked] : []),
    ...(await estimateRepo.listReceiptsForRapport(job.id)),
  ]
  return receipts.find((receipt) => !isReceiptCancelled(receipt))
}

/** Also by a receipt that is missing here: the customer may have paid. */
export const isSettledByReceipt = async (job: EstimateRecord) =>
  Boolean(job.quittungId && !(await readLinked(job))) || Boolean(await findReceipt(job))
