/*
 * Adds up the credit notes that stand against an invoice and tells whether they cover it. Amounts
 * are taken without their sign, so it makes no difference whether a credit note is stored as
 * negative.
 */
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import type { InvoiceRecord } from '../types/invoice'
import { isInvoiceCancelled } from './invoiceFacts'

const grossOf = ({ totals }: InvoiceRecord) => Math.abs(totals?.gross ?? 0)

/** One that is issued and stands. */
export const isValidCreditNote = (invoice: InvoiceRecord | null | undefined) =>
  invoice?.invoiceType === 'credit_note' &&
  Boolean(invoice.invoiceNumber) &&
  !isInvoiceCancelled(invoice)

export const sumCreditNotesForInvoice = (invoiceId: string, invoices: readonly InvoiceRecord[]) =>
  sum(
    invoices
      .filter((other) => other.creditNoteForInvoiceId === invoiceId && isValidCreditNote(other))
      .map(grossOf),
  )

/**
 * Half a cent of tolerance absorbs floating-point remainders: 99.99 doesn't cover 100. An unknown
 * gross is never covered.
 */
export const isFullyCredited = (gross: number | undefined, credited: number) =>
  gross !== undefined && round2(credited) >= round2(Math.abs(gross)) - 0.005

export async function isFullyCreditedByCreditNote(
  { id, totals, creditedByInvoiceId }: InvoiceRecord,
  getInvoice: (id: string) => Promise<InvoiceRecord | undefined>,
) {
  const creditNote = creditedByInvoiceId ? await getInvoice(creditedByInvoiceId) : undefined
  const credited = sumCreditNotesForInvoice(id, creditNote ? [creditNote] : [])
  // An invoice over 0 would otherwise count as covered by no credit at all.
  return credited > 0 && isFullyCredited(totals?.gross, credited)
}
