import { estimateRepo } from '../../data/repository/estimateRepo'
import { keepPdfPath } from '../../data/repository/writtenFiles'
import { makeReceiptPdf } from '../../documents/receipt/receiptPdf'
import { receiptFolderPath, receiptPdfPath } from '../../host/jobFolders/documentFolders'
import type { FileOutcome } from '../waitingQueue'
import { keepSignedPaper } from './keepSignedPaper'

/** Nothing of a receipt that was signed ever changes. */
export async function writeReceiptPdf(id: string): Promise<FileOutcome> {
  const receipt = await estimateRepo.getReceipt(id)
  if (!receipt?.receiptNumber) return 'done'
  const place = [(receipt.createdAt ?? '').slice(0, 4), receipt.receiptNumber] as const
  const path = receiptPdfPath(...place)
  const outcome = await keepSignedPaper({
    folder: receiptFolderPath(...place),
    path,
    isOutdated: false,
    print: () => makeReceiptPdf(receipt, { isSilent: true }),
  })
  if (outcome === 'done') await keepPdfPath('receipts', receipt, path)
  return outcome
}
