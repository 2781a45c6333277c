/*
 * Makes the hybrid PDF, a printed invoice with its ZUGFeRD data embedded, and words the notice for
 * when that fails. The data are described from the assembled invoice and not from the stored one,
 * so that page and data show the same lines, terms and open amount. Failures are thrown to the
 * caller, which explains them and prints a plain PDF instead.
 */
import { ownEntry } from '../../engine/values'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import { isZugferdApplicable, ZugferdValidationError } from '../../records/invoices/zugferd'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { errorText } from '../../utils/errorText'
import { buildZugferdEmbedInvoice } from '../einvoice/embedInvoice'
import { generateZugferdInvoice, persistZugferdSidecar } from '../einvoice/generate'
import { getZugferdSentinelLineLabels } from '../einvoice/lineTexts'
import type { ZugferdInput } from '../einvoice/xml'
import { writeLetterTexts } from '../invoice/invoiceWords'
import type { AssembledInvoice } from './assembleInvoice'
import type { InvoicePage } from './loadInvoicePage'

/** When to pay, and what was written by hand, with its places filled. */
function describeLetter({ input, texts }: AssembledInvoice): Partial<InvoiceRecord> {
  // A credit note asks for no payment and adds nothing. Otherwise a field is added only where it
  // has a value, so the spread in describeEinvoice does not blank out what the invoice already
  // has.
  const { invoice, userSettings } = input
  if (isCreditNote(invoice)) return {}
  const { termsDays, dueDateIso } = resolvePaymentTerms(invoice, userSettings)
  return {
    paymentTermsDays: termsDays,
    ...(dueDateIso && { dueDate: dueDateIso }),
    ...(invoice.manualClosingText && {
      manualClosingText: writeLetterTexts(input, texts.t).closing,
    }),
  }
}

/** The data of an invoice say what its page says. */
export function describeEinvoice(assembled: AssembledInvoice): ZugferdInput {
  const { input, customer, totals, texts } = assembled
  const invoice = buildZugferdEmbedInvoice(input.invoice, {
    ...input,
    printedLines: input.lines,
    useStoredTotals: totals.useStoredTotals,
  })
  // The letter's fields come last and win over those of the built invoice.
  return {
    invoice: { ...invoice, ...describeLetter(assembled) },
    userSettings: input.userSettings,
    customer,
    outstanding: input.outstanding,
    sentinelLineLabels: getZugferdSentinelLineLabels(texts.t, input.invoice),
  }
}

/**
 * The printed invoice with its data in it, which are kept in the work folder too. Nothing where none
 * are due.
 */
export async function makeEinvoicePdf({ assembled, html, filename }: InvoicePage) {
  const { input, customer } = assembled
  // The user's settings and the issuer's must both allow it, as they differ when a principal
  // issues the invoice.
  const isDue = [useSettings.getState(), input.userSettings].every((settings) =>
    isZugferdApplicable(settings, customer, input.invoice),
  )
  if (!isDue || input.isCopy) return undefined
  const einvoice = await generateZugferdInvoice(html, filename, describeEinvoice(assembled))
  // Awaited before the file is returned: if storing the data fails, this call fails too and the
  // caller falls back to the plain PDF.
  await persistZugferdSidecar(input.invoice, einvoice.xmlBlob)
  return new File([einvoice.pdfBlob], einvoice.filename, { type: 'application/pdf' })
}

export function explainEinvoiceFailure(failure: unknown) {
  const t = currentTexts()
  // This text does not mention the plain PDF; makeInvoicePdf appends that. The other one below
  // already ends with it.
  if (failure instanceof ZugferdValidationError) return listMissingData(failure.missing)
  console.error('[ZUGFeRD] hybrid PDF failed, falling back to plain PDF:', failure)
  return `${t.zugferdGenerationFailed}\n${errorText(failure)}\n\n${t.zugferdPlainPdfUsed}`
}

export function listMissingData(missing: readonly string[]) {
  const t = currentTexts()
  // A key without a translation is listed as it is, so no missing field goes unnamed.
  const items = missing.map((key) => `• ${ownEntry(t, key) ?? key}`)
  return `${t.zugferdValidationIntro}\n\n${items.join('\n')}`
}
