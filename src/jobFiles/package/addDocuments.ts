/*
 * Prints the report, the bills and the assignment of a job into the package. Each is built as an
 * HTML page, rendered by print and added by addPrinted, which also keeps the readme lines and the
 * PDF count. A document that fails leaves a note in the shared JobPackage, and the export goes on
 * with the next one.
 */
import { handOut, readPaper } from '../../delivery/files/handOut'
import { renderAssignmentForRecord } from '../../documents/claims/assignmentPdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { buildJobPage } from '../../documents/jobPdf/buildJobPage'
import type { NamedBlob } from '../../host/android/androidSharing'
import { renderHtmlToPdf } from '../../host/renderHtmlToPdf'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { type JobPackage, listBills, type PackageContent } from './jobPackage'
import { labelJob, nameInvoice, nameReport, sanitizePackageSegment } from './packageNames'

/** Without the PDF service the page itself goes in: every browser can print it. */
async function print(name: string, html: string): Promise<NamedBlob> {
  // Any failure of the rendering ends here as undefined and leads to the HTML page.
  const blob = await renderHtmlToPdf(html, `${name}.pdf`).catch(() => undefined)
  if (blob) return { blob, filename: `${name}.pdf` }
  return { blob: new Blob([html], { type: 'text/html' }), filename: `${name}.html` }
}

async function addPrinted(files: JobPackage, { blob, filename }: NamedBlob, kind?: string) {
  await files.add(filename, blob)
  // The ending tells which way print went. A page that went in as HTML does not count as a PDF.
  if (filename.endsWith('.pdf')) {
    files.lines.push(`✓ ${filename}`)
    files.counts.pdfCount++
  } else {
    files.lines.push(`⚠ ${filename}  — ${currentTexts().jobPackageReadmePdfFallback}`)
    // The assignment passes no kind, so its fallback is told in the readme line alone.
    if (kind) files.notes.push(`${kind}: PDF API unavailable, HTML fallback used`)
  }
}

export async function addReport(files: JobPackage, { job, printedPhotos }: PackageContent) {
  try {
    const html = await buildJobPage(job, { withDiscount: true, photos: printedPhotos })
    await addPrinted(files, await print(nameReport(job), html), 'Rapport')
  } catch (failure) {
    const detail = errorText(failure)
    // Unlike bills and the assignment, a failed report also gets a line in the table of contents.
    files.lines.push(`✗ ${currentTexts().jobPackageReadmeReportFailed}: ${detail}`)
    files.notes.push(`Rapport generation failed: ${detail}`)
  }
}

/** A draft leaves the house in no form. Who gets the package has the invoice. */
async function addInvoice(files: JobPackage, invoice: InvoiceRecord) {
  if (!invoice.invoiceNumber) return
  try {
    const name = nameInvoice(invoice, useSettings.getState().region)
    // The page is loaded and printed within the callback, and only what handOut gives back is
    // added.
    const printed = await handOut(async () => {
      const page = await loadInvoicePage(invoice.id, { isSilent: true })
      return page && { ...readPaper(page), files: [await print(name, page.html)] }
    }, 'download')
    // The kind is the middle of the name: '02_Rechnung_RE-1' gives 'Rechnung'.
    for (const file of printed) await addPrinted(files, file, name.split('_')[1])
  } catch (failure) {
    files.notes.push(`Invoice generation failed: ${errorText(failure)}`)
  }
}

export async function addBills(files: JobPackage, content: PackageContent) {
  // addInvoice catches its own failures, so one bill cannot keep the next from being added.
  for (const bill of listBills(content)) await addInvoice(files, bill)
}

export async function addAssignment(files: JobPackage, { assignment, job }: PackageContent) {
  if (!assignment) return
  try {
    // An assignment without a number takes the label of the job. Either is cleaned, as it becomes
    // part of a file name.
    const number = sanitizePackageSegment(assignment.assignmentNumber || labelJob(job))
    const html = await renderAssignmentForRecord(assignment, job, useSettings.getState())
    await addPrinted(files, await print(`03_Abtretungserklaerung_${number}`, html))
  } catch (failure) {
    files.notes.push(`Abtretung generation failed: ${errorText(failure)}`)
  }
}
