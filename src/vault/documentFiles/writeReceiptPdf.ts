import { estimateRepo } from '../../data/repository/estimateRepo'
import { keepPdfPath } from '../../data/repository/writtenFiles'
import { areSettingsSaved } from '../../data/state/settings'
import { makeReceiptPdf } from '../../documents/receipt/receiptPdf'
import { receiptFolderPath, receiptPdfPath } from '../../host/jobFolders/documentFolders'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { listFolder } from '../../host/workFolder/vaultListing'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'

/** The receipt as it was signed: written once, and again only where the file is missing. */
export async function writeReceiptPdf(id: string): Promise<FileOutcome> {
  const receipt = await estimateRepo.getReceipt(id)
  if (!receipt?.receiptNumber) return 'done'
  const { createdAt = '', receiptNumber } = receipt
  const place = [createdAt.slice(0, 4), receiptNumber] as const
  const pdfRelativePath = receiptPdfPath(...place)
  const listing = await listFolder(receiptFolderPath(...place))
  if (!listing) return explainFailure()
  if (!listing.some(({ relativePath, size }) => relativePath === pdfRelativePath && size > 0)) {
    if (!areSettingsSaved()) return 'failed'
    const pdf = await makeReceiptPdf(receipt, { isSilent: true })
    if (!pdf) return 'failed'
    if (!(await writeVaultRelative(pdfRelativePath, pdf))) return explainFailure()
  }
  await keepPdfPath(id, pdfRelativePath)
  return 'done'
}
