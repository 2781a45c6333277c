import {
  dunningLevelOfEvent,
  getReminderStep,
  REMINDERS,
  type Reminder,
} from '../../records/invoices/dunningLevels'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'

/** A recorded payment leaves the status as it is: whoever has paid gets no reminder for it. */
export async function isSettled(invoice: InvoiceRecord) {
  const creditNotes = await estimateRepo.listCreditNotesFor(invoice.id)
  const { region } = useSettings.getState()
  const { invoiced, outstanding } = computeInvoiceBalance(invoice, creditNotes, region)
  return invoiced > 0 && outstanding <= 0
}

/**
 * Which letter is proposed for an overdue invoice: that of its level, and once its customer has had that
 * the next one. The invoice takes the level when the mail is out, never by itself.
 */
export async function findReminder(invoice: InvoiceRecord) {
  const step = getReminderStep(invoice.invoiceStatus)
  const reminder = REMINDERS[step]
  if (!reminder || isCreditNote(invoice) || (await isSettled(invoice))) return undefined
  const isNoted = invoice.mahnstufe === step && Boolean(invoice.firstReminderSentAt)
  const isOut = isNoted || (await isInHistory(invoice, reminder))
  return (isOut && REMINDERS[step + 1]) || reminder
}

/** Earlier releases note it nowhere else. What another device has sent reaches the history late. */
async function isInHistory({ id }: InvoiceRecord, reminder: Reminder) {
  const events = await auditService.getLogsForEntity('invoice', id)
  return events.some(
    (event) => event.eventName === 'email.sent' && dunningLevelOfEvent(event) === reminder,
  )
}
