import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { normalizeDunningLevel } from './dunningLevels'
import { computeInvoiceBalance } from './invoiceBalance'
import { isCreditNote, isInvoiceCancelled, isInvoiceDelivered, isInvoicePaid } from './invoiceFacts'
import { isRestOverdue } from './invoiceTerms'

type Patch = Partial<InvoiceRecord>

/** Older invoices have a status that no choice offers any more, and no time of their delivery. */
function modernize({ invoiceStatus, deliveredAt, emailSentAt, ...invoice }: InvoiceRecord): Patch {
  const isUndated =
    isInvoiceDelivered({ ...invoice, invoiceStatus }) && !deliveredAt && !emailSentAt
  const isOldWord =
    invoiceStatus !== '1. Mahnung' && normalizeDunningLevel(invoiceStatus) === '1. Mahnung'
  return {
    ...(isOldWord && { invoiceStatus: '1. Mahnung' }),
    ...(isUndated && invoice.updatedAt && { deliveredAt: invoice.updatedAt }),
  }
}

function settle(
  invoice: InvoiceRecord,
  creditNotes: readonly InvoiceRecord[],
  { region, paymentTermsDays }: AppSettings,
): Patch {
  const { invoiceStatus, writeOffPriorStatus = invoiceStatus } = invoice
  const isSettled = isInvoiceCancelled(invoice) || isInvoicePaid(invoice) || invoice.isArchived
  const isDelivered = invoiceStatus === 'Rechnung zugestellt'
  const isWrittenOff = invoice.writeOffAmount || invoice.writeOffCreditNoteId || invoice.writeOffAt
  // All invoices pass here after every write, and a balance looks through all credit notes.
  if (isSettled || isCreditNote(invoice) || !(isDelivered || isWrittenOff)) return {}
  const balance = computeInvoiceBalance(invoice, creditNotes, region)
  if (balance.paymentState === 'written_off') {
    return { invoiceStatus: 'Rechnung bezahlt', writeOffPriorStatus }
  }
  const isLate = isDelivered && isRestOverdue(invoice, balance, paymentTermsDays)
  return isLate ? { invoiceStatus: 'Zahlungserinnerung' } : {}
}

/** What time alone changes on an invoice: it becomes overdue, or nothing of it is owed any more. */
export function sweepInvoice(
  invoice: InvoiceRecord,
  creditNotes: readonly InvoiceRecord[],
  settings: AppSettings,
): Patch {
  const patch = modernize(invoice)
  return { ...patch, ...settle({ ...invoice, ...patch }, creditNotes, settings) }
}
