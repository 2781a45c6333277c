import { renderAssignmentForRecord } from '../../documents/claims/assignmentPdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { buildJobPage } from '../../documents/jobPdf/buildJobPage'
import { renderHtmlToPdf } from '../../host/renderHtmlToPdf'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { type JobPackage, listBills, type PackageContent } from './jobPackage'
import { labelJob, nameInvoice, nameReport, sanitizePackageSegment } from './packageNames'

type Printed = { name: string; html: string; kind?: string }

/** Without the PDF service the page itself goes in: every browser can print it. */
async function addPrinted(files: JobPackage, { name, html, kind }: Printed) {
  const pdf = await renderHtmlToPdf(html, `${name}.pdf`).catch(() => undefined)
  if (pdf) {
    await files.add(`${name}.pdf`, pdf)
    files.lines.push(`✓ ${name}.pdf`)
    files.counts.pdfCount++
  } else {
    await files.add(`${name}.html`, new Blob([html], { type: 'text/html' }))
    files.lines.push(`⚠ ${name}.html  — ${currentTexts().jobPackageReadmePdfFallback}`)
    if (kind) files.notes.push(`${kind}: PDF API unavailable, HTML fallback used`)
  }
}

export async function addReport(files: JobPackage, { job, printedPhotos }: PackageContent) {
  try {
    const html = await buildJobPage(job, { withDiscount: true, photos: printedPhotos })
    await addPrinted(files, { name: nameReport(job), html, kind: 'Rapport' })
  } catch (failure) {
    const detail = errorText(failure)
    files.lines.push(`✗ ${currentTexts().jobPackageReadmeReportFailed}: ${detail}`)
    files.notes.push(`Rapport generation failed: ${detail}`)
  }
}

/** A draft leaves the house in no form. */
async function addInvoice(files: JobPackage, invoice: InvoiceRecord) {
  if (!invoice.invoiceNumber) return
  try {
    const page = await loadInvoicePage(invoice.id, { isSilent: true })
    const name = nameInvoice(invoice, useSettings.getState().region)
    if (page) await addPrinted(files, { name, html: page.html, kind: name.split('_')[1] })
  } catch (failure) {
    files.notes.push(`Invoice generation failed: ${errorText(failure)}`)
  }
}

export async function addBills(files: JobPackage, content: PackageContent) {
  for (const bill of listBills(content)) await addInvoice(files, bill)
}

export async function addAssignment(files: JobPackage, { assignment, job }: PackageContent) {
  if (!assignment) return
  try {
    const number = sanitizePackageSegment(assignment.assignmentNumber || labelJob(job))
    const html = await renderAssignmentForRecord(assignment, job, useSettings.getState())
    await addPrinted(files, { name: `03_Abtretungserklaerung_${number}`, html })
  } catch (failure) {
    files.notes.push(`Abtretung generation failed: ${errorText(failure)}`)
  }
}
