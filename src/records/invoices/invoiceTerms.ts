import { DEFAULT_REMINDER_INTERVAL_DAYS, type ShownStatus } from '../../engine/documentTypes'
import { isFiniteNumber, positiveRate } from '../../engine/values'
import { addDaysIso, daysBetween, toIsoDay } from '../../utils/days'
import type { JobWithInvoice } from '../jobs/jobListFacts'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import type { InvoiceBalance } from './invoiceBalance'

type TermsSource = Pick<
  InvoiceRecord,
  'paymentTermsDays' | 'dueDate' | 'createdAt' | 'deliveredAt' | 'emailSentAt'
> & { customerSnapshot?: { paymentTermsDays?: number } | null }

export type PaymentTerms = {
  termsDays: number
  /** The invoice carries its own terms. */
  isFrozen: boolean
  /** Calendar days. */
  dueDateIso: string | null
  deliveryDueDateIso: string | null
}

/** 0 days on the invoice itself mean due at once; anywhere else they mean that none are set. */
export function resolvePaymentTerms(
  invoice: TermsSource,
  settings: { paymentTermsDays?: number },
): PaymentTerms {
  const own = invoice.paymentTermsDays
  const isFrozen = isFiniteNumber(own) && own >= 0
  const usual =
    positiveRate(invoice.customerSnapshot?.paymentTermsDays) ??
    positiveRate(settings.paymentTermsDays) ??
    30
  const termsDays = Math.trunc(isFrozen ? own : usual)
  return {
    termsDays,
    isFrozen,
    dueDateIso: invoice.dueDate
      ? toIsoDay(invoice.dueDate)
      : addDaysIso(invoice.createdAt, termsDays),
    deliveryDueDateIso: addDaysIso(invoice.deliveredAt || invoice.emailSentAt, termsDays),
  }
}

/** Nobody waits for money here, or the customer has not got the invoice yet. */
const OVERDUE_EXEMPT_STATUSES: readonly string[] = [
  'Rechnung erstellt',
  'Rechnung bezahlt',
  'Storniert',
  'Archiviert',
  'Gutschrift erstellt',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
] satisfies ShownStatus[]

/** An invoice, or a row of a list that stands for one. */
export type OverdueCheckInput = TermsSource &
  Pick<InvoiceRecord, 'invoiceStatus' | 'invoiceType' | 'creditedByInvoiceId'> & {
    status?: string
    _isCreditNote?: boolean
    _creditedByInvoiceId?: string
  }

export function toOverdueCheckInput(job: JobWithInvoice): OverdueCheckInput {
  return {
    status: job._invoiceStatus,
    deliveredAt: job._deliveredAt,
    emailSentAt: job._emailSentAt,
    customerSnapshot: job._customerSnapshot,
    paymentTermsDays: job._paymentTermsDays,
    creditedByInvoiceId: job._creditedByInvoiceId,
  }
}

/** The customer's time runs from the delivery; on the due day itself nothing is overdue yet. */
export function isInvoiceOverdue(
  item: OverdueCheckInput,
  defaultTermsDays?: number,
  now: Date | number = new Date(),
) {
  const status = item.status || item.invoiceStatus || ''
  const isCreditNote =
    item._isCreditNote || item.invoiceType === 'credit_note' || status.startsWith('Gutschrift')
  const isCredited = item.creditedByInvoiceId || item._creditedByInvoiceId
  if (isCreditNote || isCredited || OVERDUE_EXEMPT_STATUSES.includes(status)) return false
  const terms = resolvePaymentTerms(item, { paymentTermsDays: defaultTermsDays })
  return (daysBetween(terms.deliveryDueDateIso, now) ?? 0) > 0
}

/** The customer has it and still owes something. */
export const isAwaitingPayment = (
  { invoiceStatus = 'Rechnung erstellt', isArchived }: InvoiceRecord,
  { outstanding }: Pick<InvoiceBalance, 'outstanding'>,
) => outstanding > 0 && !isArchived && !OVERDUE_EXEMPT_STATUSES.includes(invoiceStatus)

/** Nobody is reminded of what he has paid, and a credit note for a part leaves the rest to be paid. */
export const isRestOverdue = (
  invoice: InvoiceRecord,
  balance: Pick<InvoiceBalance, 'outstanding'>,
  defaultTermsDays?: number,
  now?: Date | number,
) =>
  isAwaitingPayment(invoice, balance) &&
  isInvoiceOverdue({ ...invoice, creditedByInvoiceId: undefined }, defaultTermsDays, now)

/** From one reminder to the next; 0 days mean that no other one follows. */
export const getReminderInterval = ({ reminderIntervalDays: own }: AppSettings) =>
  isFiniteNumber(own) && own >= 0 ? own : DEFAULT_REMINDER_INTERVAL_DAYS

/** Whether the customer of an overdue invoice is to be written to by now. */
export function isReminderDue(
  invoice: InvoiceRecord,
  settings: AppSettings,
  now: Date | number = new Date(),
) {
  const { deliveryDueDateIso } = resolvePaymentTerms(invoice, settings)
  const daysSinceMail = daysBetween(invoice.emailSentAt, now)
  const isReminded = (daysBetween(deliveryDueDateIso, invoice.emailSentAt) ?? 0) > 0
  if (!isReminded || daysSinceMail === null) return true
  const interval = getReminderInterval(settings)
  return interval > 0 && daysSinceMail >= interval
}

/** For the age of open items, which counts from the stated due date. */
export function getDaysOverdue(
  invoice: TermsSource,
  defaultTermsDays?: number,
  now: Date | number = new Date(),
): number | null {
  const terms = resolvePaymentTerms(invoice, { paymentTermsDays: defaultTermsDays })
  const days = daysBetween(terms.dueDateIso, now)
  return days !== null && days > 0 ? days : null
}
