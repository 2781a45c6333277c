/*
 * Exports one job as a zip archive. Open entries are saved first, then the content is read,
 * written part by part, downloaded, logged in the history of the job and, where something is
 * missing, followed by a warning. The parts share one JobPackage: they add files through it and
 * leave lines, counts and notes behind. The readme, the history entry and the warning are made
 * from these.
 */
import { loadPrintableJob } from '../../documents/jobPdf/loadPrintableJob'
import { downloadBlob } from '../../host/downloads'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { writeCount } from '../../locales/writeCount'
import { isValidCreditNote } from '../../records/invoices/creditNotes'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { addAttachedDocuments, addPhotos } from './addAttachments'
import { addBackup } from './addBackup'
import { addAssignment, addBills, addReport } from './addDocuments'
import type { JobPackage, PackageContent } from './jobPackage'
import { labelJob, nameRootFolder } from './packageNames'
import { writeReadme } from './writeReadme'

/**
 * This is also the order of the files in the archive and of the lines in the readme.
 */
const PARTS = [addReport, addBills, addAssignment, addPhotos, addAttachedDocuments, addBackup]

async function readBills({ invoiceId }: EstimateRecord) {
  const invoice = invoiceId ? await estimateRepo.getInvoice(invoiceId) : undefined
  const { splitPairInvoiceId: otherId } = invoice ?? {}
  const otherHalf = otherId ? await estimateRepo.getInvoice(otherId) : undefined
  // The job's own invoice stays first and its other half second; addBackup relies on these places.
  // Without the first there is no second, as only the first leads to it.
  const invoices = [invoice, otherHalf].filter((found) => found !== undefined)
  // Asked for each half, since a credit note belongs to one invoice and not to the pair.
  const credits = await Promise.all(invoices.map(({ id }) => estimateRepo.listCreditNotesFor(id)))
  return { invoices, creditNotes: credits.flat().filter(isValidCreditNote) }
}

/** Nothing when the user would rather look for missing photos first, or has been told why. */
async function readContent(jobId: string): Promise<PackageContent | undefined> {
  const printable = await loadPrintableJob(jobId)
  if (!printable) return undefined
  const { job, photos: printedPhotos } = printable
  // Two sets of photos: printedPhotos are for the report and must have a picture, while those from
  // readAttachments go into the photo folder and the backup.
  return {
    job,
    printedPhotos: printedPhotos.filter(({ compressedDataUrl }) => compressedDataUrl),
    ...(await readBills(job)),
    assignment: await estimateRepo.readAssignmentOfJob(jobId),
    ...(await estimateRepo.readAttachments(jobId)),
  }
}

async function writePackageOf(content: PackageContent) {
  // Loaded only when a package is written, so the application starts without it.
  const { BlobReader, BlobWriter, ZipWriter } = await import('@zip.js/zip.js')
  // Photos and PDFs are compressed already.
  const options = { level: 0, useWebWorkers: false }
  const zip = new ZipWriter(new BlobWriter('application/zip'), options)
  const root = nameRootFolder(content.job)
  const files: JobPackage = {
    // Each path is put below the root folder, so unpacking gives a single folder. The parts give
    // paths without it.
    async add(path, file) {
      await zip.add(`${root}/${path}`, new BlobReader(file))
    },
    async addFolder(path) {
      await zip.add(`${root}/${path}`, undefined, { directory: true })
    },
    lines: [],
    notes: [],
    counts: { pdfCount: 0, photoCount: 0, attachmentsIncluded: 0, attachmentsMissing: 0 },
  }
  // One after the other, as the parts write to the same archive and the same lists. Side by side,
  // their lines would get mixed up.
  for (const add of PARTS) await add(files, content)
  // Has to come last: the lines and notes it lists are complete only now.
  await files.add('README.txt', new Blob([writeReadme(content.job, files)]))
  return { ...files, blob: await zip.close(), filename: `${root}.zip` }
}

/**
 * The documents are given as a share: three included and one missing are written as '3/4'.
 */
function describeExport(job: EstimateRecord, { counts, notes }: JobPackage): HistoryLine {
  const { pdfCount, photoCount, attachmentsIncluded: included, attachmentsMissing } = counts
  const reportNumber = labelJob(job)
  const t = currentTexts()
  return {
    eventCategory: 'document',
    eventName: 'document.package_exported',
    severity: 'info',
    summary: fillPlaceholders(t.auditPackageExported, {
      nr: reportNumber,
      pdfs: writeCount(t, 'auditPackagePdfs', pdfCount),
      photos: writeCount(t, 'backupPhotos', photoCount),
      documents: fillPlaceholders(t.auditPackageDocuments, {
        n: `${included}/${included + attachmentsMissing}`,
      }),
    }),
    metadata: { reportNumber, ...counts, warnings: notes },
  }
}

function tellGaps({ counts, notes }: JobPackage) {
  const t = currentTexts()
  const missing = counts.attachmentsMissing
  // Missing attachments leave a note too, so without notes there is no gap to tell.
  if (notes.length === 0) return
  const text =
    missing > 0
      ? fillPlaceholders(t.jobPackageExportMissingAttachments, { n: missing })
      : t.jobPackageExportWithWarnings
  showToast({ text, tone: 'warning' })
}

/** Everything about one job in one archive, for the workshop's own records or for others. */
export async function exportJobPackage(jobId: string) {
  // The content is read from storage, so what is still being entered has to be saved before. If
  // that does not succeed, nothing is exported.
  if (!(await saveEntriesOf(jobId))) return
  try {
    const content = await readContent(jobId)
    if (!content) return
    const written = await writePackageOf(content)
    await downloadBlob(written.blob, written.filename)
    // Only after the download, so a failed one is not logged as an export. The history inside the
    // package was written earlier and does not contain this entry.
    logHistory(STORED_JOBS, jobId, () => describeExport(content.job, written))
    tellGaps(written)
  } catch (failure) {
    // The cause goes to the console; the user gets a translated sentence instead.
    console.error('[JobPackageExport] failed:', failure)
    throw new Error(currentTexts().jobPackageExportFailed)
  }
}
