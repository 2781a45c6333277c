import { showAlert } from '../../dialogs/notice'
import { validateZugferdInput } from '../../documents/einvoice/validate'
import { buildZugferdXml } from '../../documents/einvoice/xml'
import { assembleInvoice } from '../../documents/invoicePdf/assembleInvoice'
import { describeEinvoice, listMissingData } from '../../documents/invoicePdf/einvoicePdf'
import { downloadText } from '../../host/downloads'
import { isZugferdExcludedSubType } from '../../records/invoices/zugferd'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** The data of an invoice alone, for programs that don't read them out of its PDF. */
export async function exportZugferdXml(invoiceId: string) {
  const t = currentTexts()
  const invoice = await estimateRepo.getInvoice(invoiceId)
  if (!invoice) return showToast({ text: t.invoiceNotFound, tone: 'error' })
  if (isZugferdExcludedSubType(invoice)) return showAlert(t.zugferdRowExportInactive)
  const einvoice = describeEinvoice(await assembleInvoice(invoice))
  const { ok, missing } = validateZugferdInput(einvoice)
  if (!ok) return showAlert(listMissingData(missing))
  const xml = buildZugferdXml(einvoice)
  await downloadText(xml, `${invoice.invoiceNumber}.xml`, 'application/xml;charset=utf-8')
}
