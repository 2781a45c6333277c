import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { showToast } from '../../ui/toasts'
import { renderInvoice } from '../invoice/renderInvoice'
import { type AssembledInvoice, assembleInvoice } from './assembleInvoice'
import { getInvoicePdfName } from './invoiceFileName'

export async function renderStoredInvoice(invoice: InvoiceRecord) {
  const { input, texts } = await assembleInvoice(invoice)
  return renderInvoice(input, texts)
}

export type InvoicePage = { assembled: AssembledInvoice; html: string; filename: string }

type Options = { isCopy?: boolean | undefined; isSilent?: boolean | undefined }

/** A draft leaves the house in no form. Gives nothing when the user has been told why. */
export async function loadInvoicePage(
  invoiceId: string,
  { isCopy, isSilent }: Options = {},
): Promise<InvoicePage | null> {
  const invoice = await estimateRepo.getInvoice(invoiceId)
  if (!invoice?.invoiceNumber) {
    const { invoiceNotFound, draftActionBlocked } = currentTexts()
    const text = invoice ? draftActionBlocked : invoiceNotFound
    if (!isSilent) showToast({ text, tone: 'error' })
    return null
  }
  const assembled = await assembleInvoice(invoice, { isCopy })
  const html = renderInvoice(assembled.input, assembled.texts)
  return { assembled, html, filename: getInvoicePdfName(invoice, isCopy) }
}
