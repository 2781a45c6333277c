import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { normalizeDunningLevel } from './dunningLevels'
import { computeInvoiceBalance } from './invoiceBalance'
import { isCreditNote, isInvoiceCancelled, isInvoiceDelivered, isInvoicePaid } from './invoiceFacts'
import { isRestOverdue } from './invoiceTerms'

type Patch = Partial<InvoiceRecord>

/** Of older invoices only the status tells that they were delivered. */
export function dateDelivery(invoice: InvoiceRecord): Patch {
  const { deliveredAt, emailSentAt, updatedAt } = invoice
  const isUndated = isInvoiceDelivered(invoice) && !deliveredAt && !emailSentAt
  return isUndated && updatedAt ? { deliveredAt: updatedAt } : {}
}

/** They also have a status that no choice offers any more. */
function modernize(invoice: InvoiceRecord): Patch {
  const { invoiceStatus } = invoice
  const isOldWord =
    invoiceStatus !== '1. Mahnung' && normalizeDunningLevel(invoiceStatus) === '1. Mahnung'
  return { ...(isOldWord && { invoiceStatus: '1. Mahnung' }), ...dateDelivery(invoice) }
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
