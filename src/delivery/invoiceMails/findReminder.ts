import {
  dunningLevelOfEvent,
  getReminderStep,
  REMINDERS,
} from '../../records/invoices/dunningLevels'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { isReminderDue } from '../../records/invoices/invoiceTerms'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { useSettings } from '../../storage/stores/settings'

/**
 * Which letter the customer of an overdue invoice gets: that of its level, and once he has had that for
 * long enough the next one. The invoice takes the level when the mail is out, never by itself.
 */
export async function findReminder(invoice: InvoiceRecord) {
  const step = getReminderStep(invoice.invoiceStatus)
  const reminder = REMINDERS[step]
  if (!reminder || isCreditNote(invoice)) return undefined
  if (!isReminderDue(invoice, useSettings.getState())) return reminder
  const events = await auditService.getLogsForEntity('invoice', invoice.id)
  const isOut = events.some(
    (event) => event.eventName === 'email.sent' && dunningLevelOfEvent(event) === reminder,
  )
  return (isOut && REMINDERS[step + 1]) || reminder
}
