/*
 * Reads and writes receipts in the local database. What the reading functions give back has passed
 * through fitReceiptShape, so callers, and the function handed to changeReceipt, work with the
 * fitted shape instead of the bare stored row. Saving and changing both end in putStamped.
 */
import { fitReceiptShape } from '../../records/sanitizing/receiptShape'
import type { ReceiptRecord } from '../../records/types/receipt'
import { db } from '../database'
import { iterateNewestFirst, listNewestFirst } from './newestFirst'
import { removeFiled } from './noteRemoval'
import { putStamped, type SaveKind } from './stampedPut'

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
  // Without this, an empty id would match receipts whose link is an empty string.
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

export const saveReceipt = (receipt: ReceiptRecord) => putStamped(db.receipts, receipt)

/** Changes the receipt as it is stored by now. Nothing when it is gone. */
export const changeReceipt = (
  id: string,
  change: (receipt: ReceiptRecord) => ReceiptRecord,
  kind: SaveKind = {},
) =>
  db.transaction('rw', db.receipts, async () => {
    // getReceipt joins the running transaction, so no other write to receipts can come between
    // this read and the put.
    const receipt = await getReceipt(id)
    return receipt && putStamped(db.receipts, change(receipt), kind)
  })

/** Not what names it. */
export const removeReceipt = (id: string) => removeFiled(db.receipts, id)
