import { FolderOpen } from 'lucide-react'
import { isDesktopHost } from '../../host/detect'
import { invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { revealJobFolder } from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import type { VaultFolderPath } from '../../host/workFolder/vaultFs'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR, RECEIPTS_DIR, RENTALS_DIR } from '../../host/workFolder/workFolderLayout'
import type { InvoiceAction } from '../../jobs/invoiceActions'
import type { ReceiptAction, RentalAction, RowAction } from '../../jobs/jobActions'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { readReceipt } from '../readReceipt'
import { readRental } from '../readRental'

async function reveal(folder: VaultFolderPath | undefined) {
  const t = currentTexts()
  const missing = { success: false, code: 'NOT_FOUND', error: '' } as const
  const { success, code, error } = folder ? await revealJobFolder(folder) : missing
  if (success) return
  const text =
    code === 'NOT_FOUND' ? t.errorRevealFolderNotFound : `${t.errorRevealFolder}: ${error}`
  showToast({ text, tone: 'error' })
}

/** The folder of a stored job. */
export async function revealJob(id: string) {
  const job = await estimateRepo.get(id)
  await reveal(job && jobFolderOf(job))
}

/** All invoices of a year lie together. */
export const revealInvoiceFolder: InvoiceAction = {
  describe: ({ invoice }, t) =>
    isDesktopHost() && invoice.invoiceNumber
      ? { icon: FolderOpen, label: t.ordnerOeffnen }
      : undefined,
  async run(id) {
    const invoice = await estimateRepo.getInvoice(id)
    await reveal(invoice && { year: invoiceVaultYear(invoice), firma: INVOICES_DIR, jobFolder: '' })
  },
}

const describeReveal: RowAction<unknown>['describe'] = (_, t) =>
  isDesktopHost() ? { icon: FolderOpen, label: t.ordnerOeffnen } : undefined

/**
 * Record and PDF of such a paper lie in a folder of their own, which has another name where two devices
 * gave out one number.
 */
function revealPaper(firma: string, number = '', { createdAt, pdfRelativePath }: FiledPaper) {
  const jobFolder = pdfRelativePath ? baseNameOf(parentOf(pdfRelativePath)) : number
  return reveal({ year: (createdAt ?? new Date().toISOString()).slice(0, 4), firma, jobFolder })
}

type FiledPaper = { createdAt?: string; pdfRelativePath?: string }

export const revealReceiptFolder: ReceiptAction = {
  describe: describeReveal,
  async run(id) {
    const receipt = await readReceipt(id)
    await revealPaper(RECEIPTS_DIR, receipt.receiptNumber, receipt)
  },
}

export const revealRentalFolder: RentalAction = {
  describe: describeReveal,
  async run(id) {
    const rental = await readRental(id)
    await revealPaper(RENTALS_DIR, rental.rentalNumber, rental)
  },
}
