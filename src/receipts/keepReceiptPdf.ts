/*
 * Files the PDF of a receipt in the work folder and then notes its path on the stored receipt. A
 * write that fails or throws ends in a warning for the user and not in an error for the caller.
 */
import type { ReceiptRecord } from '../data/records/receipt'
import { currentTexts } from '../data/state/currentTexts'
import { makeReceiptPdf } from '../documents/receipt/receiptPdf'
import { receiptPdfPath } from '../host/jobFolders/documentFolders'
import { isWorkFolderInUse } from '../host/workFolder/isWorkFolderInUse'
import { jobFolders } from '../host/workFolder/workFolderMirror'
import { changeStoredReceipt } from '../jobs/changeStoredReceipt'
import { showToast } from '../ui/toasts'

/** The receipt as it was issued. It counts without its file too, which can be made again. */
export async function keepReceiptPdf(receipt: ReceiptRecord, printed: File | undefined) {
  if (!(await isWorkFolderInUse())) return
  const pdf = printed ?? (await makeReceiptPdf(receipt, { isSilent: true }))
  const isKept = pdf && (await writePdf(receipt, pdf).catch(tellFailure))
  if (!isKept) showToast({ text: currentTexts().quittungPdfVaultWriteFailed, tone: 'warning' })
}

/**
 * Gives the same false as a refused write, so that the caller has a single case to handle.
 */
function tellFailure(failure: unknown) {
  console.warn('[receipts] the PDF was not kept', failure)
  return false
}

async function writePdf({ id, createdAt = '', receiptNumber = '' }: ReceiptRecord, pdf: File) {
  // The folder goes by the year, the first four characters of the ISO time: "2025-05-02T08:00:00Z"
  // gives "2025".
  const pdfRelativePath = receiptPdfPath(createdAt.slice(0, 4), receiptNumber)
  const { writeVaultRelative } = await jobFolders()
  const bytes = new Uint8Array(await pdf.arrayBuffer())
  // The file comes first and its path second: the other way round, a failed write would leave a
  // receipt that points to nothing.
  if (!(await writeVaultRelative(pdfRelativePath, bytes, { atomic: true }))) return false
  await changeStoredReceipt(id, {
    right: 'always',
    change: (receipt) => ({ ...receipt, pdfRelativePath }),
    event: () => undefined,
  })
  return true
}
