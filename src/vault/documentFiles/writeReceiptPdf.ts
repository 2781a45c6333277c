/*
 * Looks up a receipt by its id, has keepSignedPaper see to its PDF, and notes the path on the
 * record only after the outcome 'done'.
 */
import { makeReceiptPdf } from '../../documents/receipt/receiptPdf'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepPdfPath } from '../../storage/repository/writtenFiles'
import type { FileOutcome } from '../waitingQueue'
import { findPaperPath, keepSignedPaper } from './keepSignedPaper'

/** Nothing of a receipt that was signed ever changes. */
export async function writeReceiptPdf(id: string): Promise<FileOutcome> {
  const receipt = await estimateRepo.getReceipt(id)
  // A receipt that is gone or has no number yet counts as done, so nothing is printed.
  if (!receipt?.receiptNumber) return 'done'
  const path = await findPaperPath('receipts', receipt)
  const outcome = await keepSignedPaper({
    path,
    isOutdated: false,
    print: () => makeReceiptPdf(receipt, { isSilent: true }),
  })
  if (path && outcome === 'done') await keepPdfPath('receipts', receipt, path)
  return outcome
}
