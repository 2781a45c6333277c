/*
 * Saves the structured data of an invoice as an XML file. It turns away invoices that are missing
 * or excluded from the format, stores pending entries, and then lets handOut make and record the
 * file as for any other download. Missing mandatory data end in a notice and no file.
 */
import { showAlert } from '../../dialogs/notice'
import { validateZugferdInput } from '../../documents/einvoice/validate'
import { buildZugferdXml } from '../../documents/einvoice/xml'
import { describeEinvoice, listMissingData } from '../../documents/invoicePdf/einvoicePdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { downloadBlobs } from '../../host/downloads'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { isZugferdExcludedSubType } from '../../records/invoices/zugferd'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { handOut, readPaper } from './handOut'

/** The data of an invoice alone, for programs that don't read them out of its PDF. */
export async function exportZugferdXml(invoiceId: string) {
  const t = currentTexts()
  const invoice = await estimateRepo.getInvoice(invoiceId)
  if (!invoice) return showToast({ text: t.invoiceNotFound, tone: 'error' })
  if (isZugferdExcludedSubType(invoice)) return showAlert(t.zugferdRowExportInactive)
  if (!(await saveEntriesOfInvoices(invoiceId))) return
  // Recorded like a PDF download, with a version of its own, but no snapshot is kept: handOut
  // keeps only files whose type contains "pdf".
  await downloadBlobs(await handOut(() => makeXml(invoiceId), 'download'))
}

async function makeXml(invoiceId: string) {
  const page = await loadInvoicePage(invoiceId)
  if (!page) return undefined
  const { invoice } = page.assembled.input
  const einvoice = describeEinvoice(page.assembled)
  const { ok, missing } = validateZugferdInput(einvoice)
  if (!ok) {
    showAlert(listMissingData(missing))
    // handOut takes this as nothing to hand over, so the invoice isn't marked as printed or
    // logged.
    return undefined
  }
  const blob = new Blob([buildZugferdXml(einvoice)], { type: 'application/xml;charset=utf-8' })
  return { ...readPaper(page), files: [{ blob, filename: `${invoice.invoiceNumber}.xml` }] }
}
