/*
 * Works out what the history notes about a reminder from the status of the invoice, its payment
 * terms and the interval in the settings. An invoice without a dunning level, or a credit note,
 * gives an empty object.
 */
import { normalizeDunningLevel } from '../../records/invoices/dunningLevels'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { getReminderInterval, resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import type { InvoiceRecord } from '../../records/types/invoice'
import { useSettings } from '../../storage/stores/settings'
import { addDaysIso, todayIso } from '../../utils/days'
import type { MailStory } from '../logMail'

/** What the history keeps of a reminder: its level, what it was about and when the next one is due. */
export function describeReminder(invoice: InvoiceRecord): Pick<MailStory, 'logged' | 'metadata'> {
  const dunningLevel = normalizeDunningLevel(invoice.invoiceStatus)
  if (!dunningLevel || isCreditNote(invoice)) return {}
  const settings = useSettings.getState()
  const { deliveryDueDateIso, dueDateIso } = resolvePaymentTerms(invoice, settings)
  const days = getReminderInterval(settings)
  // The due date that goes by delivery wins if there is one.
  const originalDueDateIso = deliveryDueDateIso ?? dueDateIso
  // Counts from today, not from the due date: ten days on the 1st give the 11th. An interval of 0
  // gives no next date.
  const nextNoticeDateIso = days > 0 ? addDaysIso(todayIso(), days) : undefined
  return {
    logged: { dunningLevel },
    metadata: { dunningLevel, originalDueDateIso, nextNoticeDateIso },
  }
}
