import type { InvoiceRecord } from '../records/invoice'

/** The invoice is owed as it was before its rest was written off. */
export function withoutWriteOff({
  writeOffAmount,
  writeOffReason,
  writeOffTreatment,
  writeOffNote,
  writeOffAt,
  writeOffCreditNoteId,
  writeOffPriorStatus,
  ...invoice
}: InvoiceRecord): InvoiceRecord {
  const isSettledByIt = writeOffPriorStatus && invoice.invoiceStatus === 'Rechnung bezahlt'
  return isSettledByIt ? { ...invoice, invoiceStatus: writeOffPriorStatus } : invoice
}

/** A credit note that no longer counts leaves the invoice as it was, and open to another one. */
export function releaseCredit(invoice: InvoiceRecord, creditNoteId: string): InvoiceRecord {
  if (invoice.creditedByInvoiceId !== creditNoteId) return invoice
  const { creditedByInvoiceId, creditedByInvoiceNumber, ...released } = invoice
  return released.writeOffCreditNoteId === creditNoteId ? withoutWriteOff(released) : released
}
