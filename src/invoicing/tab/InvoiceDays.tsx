import { formatDate } from '../../engine/format'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { resolvePaymentTerms } from '../../records/invoices/invoiceTerms'
import { useSettings } from '../../storage/stores/settings'
import { cx } from '../../ui/cx'
import { parseIsoDayLocal } from '../../utils/days'

export const InvoiceDay = ({ invoice }: InvoiceRow) => (
  <span className="text-ink-soft whitespace-nowrap tabular-nums">
    {formatDate(invoice.createdAt ?? invoice.updatedAt)}
  </span>
)

/**
 * Counted from the day on which the customer got the invoice; as long as nobody noted that, it is the
 * printed one. Without a heading above it has a label.
 */
export function DueDay({ invoice, balance, isOverdue, label }: InvoiceRow & { label?: string }) {
  const settings = useSettings()
  const { deliveryDueDateIso, dueDateIso } = resolvePaymentTerms(invoice, settings)
  const day = deliveryDueDateIso ?? dueDateIso
  if (isCreditNote(invoice) || !invoice.invoiceNumber || !day) return null
  // Beside "Storniert" or "Bezahlt", a day that is called due reads as a demand.
  const isSettled = invoice.invoiceStatus === 'Storniert' || balance.outstanding === 0
  if (label && isSettled) return null
  return (
    <span
      className={cx('whitespace-nowrap tabular-nums', isOverdue && 'font-semibold text-red-700')}
    >
      {label} {formatDate(parseIsoDayLocal(day))}
    </span>
  )
}
