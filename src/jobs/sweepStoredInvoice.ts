/*
 * Applies to a stored invoice what sweepInvoice derives from it, its credit notes and the stored
 * settings. The result is worked out twice: first on the invoice passed in, to see whether
 * anything changes, then on the newest stored row, which is what gets written.
 */
import { sweepInvoice } from '../records/invoices/sweepInvoice'
import type { InvoiceRecord } from '../records/types/invoice'
import { buildSystemActor } from '../storage/audit/auditActors'
import { readStoredSettings } from '../storage/stores/settings'
import { changeStoredInvoice } from './changeStoredInvoice'
import type { HistoryLine } from './writeChange'

/** Notes what time alone has changed on the invoice. */
export async function sweepStoredInvoice(
  invoice: InvoiceRecord,
  creditNotes: readonly InvoiceRecord[],
) {
  // Not those in memory: whoever types 14 days begins with 1.
  const settings = readStoredSettings()
  const sweep = (one: InvoiceRecord) => sweepInvoice(one, creditNotes, settings)
  // An empty patch ends here, so an invoice that nothing has changed on is not written again.
  if (Object.keys(sweep(invoice)).length === 0) return
  await changeStoredInvoice(invoice.id, {
    right: 'always',
    isAutomatic: true,
    // It may have been paid since it was read.
    change: (newest) => ({ ...newest, ...sweep(newest) }),
    // Only the step into 'Zahlungserinnerung' gets a history line. Other swept fields, or an
    // invoice that already had this status, change without one.
    event: (before, after) =>
      after.invoiceStatus === 'Zahlungserinnerung' && before.invoiceStatus !== after.invoiceStatus
        ? describeReminder(before, after)
        : undefined,
  })
}

/**
 * These actor fields replace the user that logHistory puts in by default.
 */
const describeReminder = (
  { invoiceNumber, invoiceStatus: from }: InvoiceRecord,
  { invoiceStatus: to }: InvoiceRecord,
): HistoryLine => ({
  ...buildSystemActor(),
  eventCategory: 'status',
  eventName: 'status.changed',
  severity: 'audit',
  summary: `${invoiceNumber}: ${from} → ${to}`,
  metadata: { from, to, trigger: 'overdue_sweep' },
})
