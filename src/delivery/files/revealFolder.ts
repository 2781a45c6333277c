/*
 * Opens the folder that belongs to a job, an invoice or a counter paper. Each way in reads the
 * record, works out where its folder lies and leaves the rest to reveal, which asks the host to
 * open it and shows an error toast if that fails. A job or invoice that is not found reaches
 * reveal as undefined and is reported like a missing folder.
 */
import { FolderOpen } from 'lucide-react'
import { isDesktopHost } from '../../host/detect'
import { invoiceVaultYear } from '../../host/jobFolders/documentFolders'
import { revealJobFolder } from '../../host/jobFolders/jobFolderFiles'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import type { VaultFolderPath } from '../../host/workFolder/vaultFs'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import type { InvoiceAction } from '../../jobs/invoiceActions'
import { numberOfRecord } from '../../records/recordFacts'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { type CounterPaper, type CounterRecord, readPaper } from '../counterPapers/counterPaper'

async function reveal(folder: VaultFolderPath | undefined) {
  const t = currentTexts()
  // Has the shape of the host's answer, so that no folder to ask for and a folder not found end in
  // the same message.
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

/**
 * Record and PDF of such a paper lie in a folder of their own, which has another name where two devices
 * gave out one number.
 */
export async function revealPaper<Row extends CounterRecord>(paper: CounterPaper<Row>, id: string) {
  const row = await readPaper(paper, id)
  const { createdAt = new Date().toISOString(), pdfRelativePath } = row
  // The path of the stored PDF tells the real folder name: a file at "x/R-7_b/R-7.pdf" gives
  // "R-7_b". The number serves only while no path is stored.
  const jobFolder = pdfRelativePath
    ? baseNameOf(parentOf(pdfRelativePath))
    : numberOfRecord(paper.table, row)
  // The year is the first four characters of the ISO date.
  await reveal({ year: createdAt.slice(0, 4), firma: paper.folder, jobFolder })
}
