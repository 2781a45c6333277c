/*
 * Turns an invoice into its printable page: it is assembled, recalculated figures are stored if
 * the totals ask for it, and only then is it rendered. Both exported functions take this path
 * through assembleStored. One starts from a record at hand, the other from an id, and the latter
 * refuses an invoice that is missing or has no number.
 */
import { storeRecalculation } from '../../jobs/storeRecalculation'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { patchFields } from '../../utils/patchFields'
import { hasRowFigures } from '../invoice/figureLines'
import type { InvoicePdfInput } from '../invoice/invoicePdfInput'
import { renderInvoice } from '../invoice/renderInvoice'
import { type AssembledInvoice, assembleInvoice } from './assembleInvoice'
import { getInvoicePdfName } from './invoiceFileName'

/** What is printed is what is stored: an invoice that follows its jobs is brought up to date first. */
async function assembleStored(invoice: InvoiceRecord, isCopy?: boolean) {
  const assembled = await assembleInvoice(invoice, { isCopy })
  const { input, totals } = assembled
  if (!totals.shouldPersistRecalc) return assembled
  // What is stored comes from the input about to be printed, and the stored record then takes the
  // place of the old one in that input, so page and database show the same figures.
  const { after } = await storeRecalculation(invoice, describeRecalculation(input))
  return { ...assembled, input: { ...input, invoice: after } }
}

function describeRecalculation({ invoice, lines, ...input }: InvoicePdfInput) {
  const { vatAmount, gesamttotal: gross } = input.coverTotals
  // A rate of 0 is stored where no VAT is charged, and getInvoiceTaxes reads a billed rate of 0 as
  // just that. An exemption is added only if there is one, so the patch carries no empty reason.
  return {
    lines: invoice.lines?.map((line, index) => {
      // Lines are matched by position, so the assembled lines must keep the order of the invoice.
      // One without a counterpart falls back to its own values.
      const { amount, vatOfReport, figures: printed } = lines[index] ?? line
      const figures = hasRowFigures(printed) ? printed : undefined
      return patchFields(line, { amount, vatOfReport, figures })
    }),
    totals: {
      netTotal: input.netTotal,
      vatAmount,
      gross,
      vatRate: input.chargesVat ? input.vatRate : 0,
    },
    ...(input.vatExemptionType && { vatExemptionType: input.vatExemptionType }),
  }
}

export async function renderStoredInvoice(invoice: InvoiceRecord) {
  const { input, texts } = await assembleStored(invoice)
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
  // The missing number is what makes a draft. With isSilent only the message is dropped; the
  // result is null all the same.
  if (!invoice?.invoiceNumber) {
    const { invoiceNotFound, draftActionBlocked } = currentTexts()
    const text = invoice ? draftActionBlocked : invoiceNotFound
    if (!isSilent) showToast({ text, tone: 'error' })
    return null
  }
  const assembled = await assembleStored(invoice, isCopy)
  const html = renderInvoice(assembled.input, assembled.texts)
  return { assembled, html, filename: getInvoicePdfName(invoice, isCopy) }
}
