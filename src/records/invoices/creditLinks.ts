import type { InvoiceRecord } from '../types/invoice'
import { computeInvoiceBalance } from './invoiceBalance'
import { isInvoicePaid } from './invoiceFacts'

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

/** What was paid only because of a credit or a write-off is owed again once that is taken back. */
export function reopenRest(
  before: InvoiceRecord,
  after: InvoiceRecord,
  creditNotes: readonly InvoiceRecord[],
): InvoiceRecord {
  const wasSettled = computeInvoiceBalance(before, creditNotes).outstanding <= 0
  const isOwedAgain = isInvoicePaid(after) && computeInvoiceBalance(after, []).outstanding > 0
  return wasSettled && isOwedAgain ? { ...after, invoiceStatus: 'Rechnung zugestellt' } : after
}

/** What is open again after a payment was taken out has its status of before. */
export function reopenUnpaid(
  before: InvoiceRecord,
  after: InvoiceRecord,
  creditNotes: readonly InvoiceRecord[],
  region: string | undefined,
): InvoiceRecord {
  const [was, is] = [before, after].map(
    (invoice) => computeInvoiceBalance(invoice, creditNotes, region).outstanding,
  ) as [number, number]
  if (!isInvoicePaid(after) || is <= 0 || is <= was) return after
  const { paidPriorStatus, ...owed } = after
  const invoiceStatus = paidPriorStatus ?? after.writeOffPriorStatus ?? 'Rechnung zugestellt'
  return { ...owed, invoiceStatus }
}
