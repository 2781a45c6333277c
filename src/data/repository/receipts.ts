import { db } from '../database'
import type { ReceiptRecord } from '../records/receipt'
import { fitReceiptShape } from '../sanitizing/receiptShape'
import { iterateNewestFirst, listNewestFirst } from './newestFirst'
import { putStamped } from './stampedPut'
import { writeToWorkFolder } from './writeToWorkFolder'

/** Newest first. */
export const listReceipts = async () =>
  (await listNewestFirst(db.receipts, 'createdAt')).map(fitReceiptShape)

export async function* iterateReceiptsChunked(pageSize?: number) {
  for await (const page of iterateNewestFirst(db.receipts, 'createdAt', pageSize)) {
    yield page.map(fitReceiptShape)
  }
}

export const listReceiptsForRapport = async (jobId: string) =>
  (await db.receipts.where('rapportId').equals(jobId).toArray()).map(fitReceiptShape)

export async function listReceiptsForRentalAgreement(rentalAgreementId: string) {
  if (!rentalAgreementId) return []
  const receipts = await db.receipts.toArray()
  return receipts
    .filter((receipt) => receipt.rentalAgreementId === rentalAgreementId)
    .map(fitReceiptShape)
}

export async function getReceipt(id: string) {
  const receipt = await db.receipts.get(id)
  return receipt && fitReceiptShape(receipt)
}

export function mirrorReceipt(stored: ReceiptRecord) {
  void writeToWorkFolder((mirror) => mirror.mirrorReceipt(stored))
  return stored
}

export const saveReceipt = async (receipt: ReceiptRecord) =>
  mirrorReceipt(await putStamped(db.receipts, receipt))

/** Changes the receipt as it is stored by now. Nothing when it is gone. */
export async function changeReceipt(id: string, change: (receipt: ReceiptRecord) => ReceiptRecord) {
  const stored = await db.transaction('rw', db.receipts, async () => {
    const receipt = await getReceipt(id)
    return receipt && putStamped(db.receipts, change(receipt))
  })
  return stored && mirrorReceipt(stored)
}

/** The row alone. */
export const removeReceipt = (id: string) => db.receipts.delete(id)
