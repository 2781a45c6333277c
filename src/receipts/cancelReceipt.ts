import { enqueueCreation } from '../invoicing/billingQueue'
import { refuseChangedSince } from '../jobs/lifecycle/statusHistory'
import { tellFreedJobs } from '../jobs/lifecycle/tellFreedJobs'
import { storeBilling } from '../jobs/storeBilling'
import { tellRental } from '../jobs/tellRental'
import type { HistoryLine } from '../jobs/writeChange'
import { isReceiptCancelled } from '../records/receipts/receiptFacts'
import { listRentalBills } from '../records/rentals/rentalLock'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import type { RentalAgreementRecord } from '../records/types/rental'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { readRentalBilling } from '../storage/repository/rentalBills'
import { currentTexts } from '../storage/stores/currentTexts'
import { showToast } from '../ui/toasts'

/** The job can be billed again at once. The receipt keeps its number and its PDF. */
export async function cancelReceipt(id: string, typedReason: string) {
  const reason = typedReason.trim()
  const cancelledAt = new Date().toISOString()
  const { receipts, jobs } = await enqueueCreation(async () => {
    const freed = await findJobToFree(id)
    const rental = await findRentalToFree(id)
    return storeBilling({
      receipts: [
        {
          id,
          check: (receipt) => isReceiptCancelled(receipt) && refuseChangedSince(),
          change: (receipt) => ({
            ...receipt,
            status: 'cancelled',
            cancelledAt,
            cancellationReason: reason,
          }),
          event: (receipt) => describe(receipt, reason),
        },
      ],
      jobs: freed ? [{ id: freed.id, change: freeJob(freed.other), keep: () => undefined }] : [],
      rentals: rental
        ? [{ id: rental.id, change: freeRental(id, rental.otherId), event: tellFreed(id) }]
        : [],
    })
  })
  const text = currentTexts().quittungStornoErfolgreich
  showToast({
    text: text.replace('{nummer}', () => receipts[0]?.receiptNumber ?? ''),
    tone: 'success',
  })
  await tellFreedJobs(jobs.map(({ id }) => id))
}

/** Another receipt may have settled the job since: then it stays as it is. */
async function findJobToFree(receiptId: string) {
  const receipt = await estimateRepo.getReceipt(receiptId)
  const job = receipt?.rapportId ? await estimateRepo.get(receipt.rapportId) : undefined
  if (job?.quittungId !== receiptId) return undefined
  // So may another device have done before: that one still settles it.
  const receipts = await estimateRepo.listReceiptsForRapport(job.id)
  const other = receipts.find((one) => one.id !== receiptId && !isReceiptCancelled(one))
  return { id: job.id, other }
}

async function findRentalToFree(receiptId: string) {
  const { rentalAgreementId: id } = (await estimateRepo.getReceipt(receiptId)) ?? {}
  const rental = id ? await estimateRepo.getRental(id) : undefined
  if (rental?.receiptId !== receiptId) return undefined
  const bills = listRentalBills(rental.id, await readRentalBilling([rental]))
  // Another device may have issued one too: that one still bills the car.
  const other = bills.find((bill) => bill.kind === 'receipt' && bill.id !== receiptId)
  return { id: rental.id, otherId: other?.id }
}

const freeRental =
  (freedBy: string, otherId: string | undefined) =>
  ({ receiptId, ...rental }: RentalAgreementRecord): RentalAgreementRecord => {
    const next = receiptId === freedBy ? otherId : receiptId
    return next ? { ...rental, receiptId: next } : rental
  }

const tellFreed = (receiptId: string) => (rental: RentalAgreementRecord) =>
  tellRental(rental, ['mietvertrag_receipt_unlinked', 'auditMietvertragReceiptUnlinked'], '', {
    receiptId,
  })

const freeJob =
  (other: ReceiptRecord | undefined) =>
  ({ quittungId, ...job }: EstimateRecord): EstimateRecord => ({
    ...job,
    status: 'Erledigt',
    ...(other && { quittungId: other.id }),
  })

function describe(receipt: ReceiptRecord, reason: string): HistoryLine {
  const { id: receiptId, receiptNumber, rapportId, rapportNumber } = receipt
  const what = `${currentTexts().auditQuittungCancelled} ${receiptNumber}`
  return {
    eventCategory: 'document',
    eventName: 'quittung_cancelled',
    severity: 'audit',
    summary: `${rapportNumber || receiptNumber}: ${what}${reason && ` — ${reason}`}`,
    metadata: { receiptId, receiptNumber, rapportId, rapportNumber, reason },
  }
}
